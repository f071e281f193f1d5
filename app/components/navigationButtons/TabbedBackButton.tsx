import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useBackKey } from '@/app/components/hooks/useBackKey';
import { leaveCamera, loadUserData } from '@/app/connectivity';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { type Environment, EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { BackButton } from './BackButton';

type TabbedBackButtonProps = {
  envOverride?: Environment;
  /** Takes the place of leaving the camera. */
  onBackPress?: () => void;
};

/** Leaves a portable camera's screens, and its Wi-Fi with them. Android's back key does the same. */
export function TabbedBackButton({ envOverride, onBackPress }: TabbedBackButtonProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { key } = useRoute();
  const installationId = useAppSelector(getCurrentInstallationId);

  function goBack() {
    if (onBackPress) onBackPress();
    else leaveInstallation();
  }

  async function leaveInstallation() {
    await dispatch(leaveCamera(installationId));
    // After a second press this screen is gone already, and another camera may be open.
    const isOpen = navigation.getState()?.routes.some(route => route.key === key);
    if (isOpen) navigation.dispatch(StackActions.popToTop());
    dispatch(loadUserData());
  }

  // Only in front: the screens that open above this one have their own way back.
  useBackKey(goBack);

  return (
    <EnvironmentProvider envOverride={envOverride}>
      <BackButton onPress={goBack} />
    </EnvironmentProvider>
  );
}
