/*
 * Puts SetName on a settings page of its own and closes that page once SetName reports that it is
 * complete.
 */
import { useNavigation } from '@react-navigation/native';
import { SetName } from '@/app/components/cameraName/SetName';
import { CreateHeader, HeaderLeftType } from '@/app/components/header/CreateHeader';
import { closeRoute } from '@/app/state/navigation/closeRoute';
import { SettingsRoutes } from '@/app/state/navigation/routes';

/** Renames the current camera. */
export function CameraName() {
  const navigation = useNavigation();
  // Passes the page's own route along, so closeRoute is told which page is done.
  return <SetName onComplete={() => closeRoute(navigation, SettingsRoutes.CAMERA_NAME_SETTINGS)} />;
}

export const CameraNameOptions = () =>
  CreateHeader({ headerLeftConfig: { type: HeaderLeftType.BackButton } });
