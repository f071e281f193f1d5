/*
 * Decides between three views by whether the store knows of a newer software version for the
 * current camera. As long as that isn't known it shows a loading view, with a newer version it
 * hands over to the first screen of the update, and otherwise it confirms that the camera is up to
 * date. The component fetches nothing itself; it follows the store, so the answer may still change
 * while the page is open.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CreateCameraUpdateHeader } from '@/app/components/header/CreateCameraUpdateHeader';
import { HeaderLeftType } from '@/app/components/header/CreateHeader';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { LoadingContainer } from '@/app/components/layout/LoadingContainer';
import { OrientationPreference } from '@/app/components/screen/OrientationPreference';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { useI18n } from '@/app/i18n/useI18n';
import { InstallationUpdateRoutes, type SettingsRoutes } from '@/app/state/navigation/routes';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getLatestDeviceVersion } from '@/app/state/selectors/deviceVersion';
import { getIsLatestDeviceVersionNewer } from '@/app/state/selectors/installationVersion';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { IconConfirmation } from '@/sylvo/components/icons/utility/IconConfirmation';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

type Props = ScreenProps<typeof SettingsRoutes.CAMERA_VERSION_SETTINGS>;

/** Says that a portable camera runs the latest software, or leads to the update if that turns out only now. */
export const CameraUpdate = withNavigationEvents(({ navigation }: Props) => {
  const latest = useAppSelector(getLatestDeviceVersion);
  const hasUpdate = useAppSelector(state =>
    getIsLatestDeviceVersionNewer(state, getCurrentInstallationId(state)),
  );
  const { title } = useI18n({ title: 'settings.cameraUpdate.cameraSoftwareUpToDateTitle' });
  useEffect(() => {
    // Replacing takes this page out of the history. If the update were pushed on top, going back
    // would land here and, with hasUpdate still true, show the loading view. It is done in an
    // effect because navigating is a side effect and has no place in a render.
    if (hasUpdate) navigation.replace(InstallationUpdateRoutes.UPDATE_CONFIRM_CAMERA_UPDATE_REQUIREMENTS, {});
  }, [hasUpdate, navigation]);

  // Compared with false on purpose: a value that is neither true nor false means that the answer
  // isn't known yet, and `!hasUpdate` would let the page claim that the camera is up to date. True
  // ends up here as well, which covers the moment until the screen is replaced.
  if (hasUpdate !== false) return <LoadingContainer loading />;
  // The version may be missing even now, and its line is then blank.
  return (
    <EnvironmentProvider envOverride="light">
      <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.page}>
        <IconConfirmation size="large" color="confirmation" />
        <Headline level="3" alignment="center" testID="upToDateTitle">
          {title}
        </Headline>
        <Text alignment="center">{latest?.full ?? ''}</Text>
      </SafeAreaView>
    </EnvironmentProvider>
  );
});
// Set on the result of withNavigationEvents, since that is the component that gets exported, not
// the function inside.
CameraUpdate.orientationPreference = OrientationPreference.Portrait;

export const CameraUpdateOptions = () =>
  CreateCameraUpdateHeader({ headerLeftConfig: { type: HeaderLeftType.BackButton } });

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    gap: SylvoSpace.one,
    padding: SylvoSpace.two,
    backgroundColor: ColorsLight.bgLevel0,
  },
});
