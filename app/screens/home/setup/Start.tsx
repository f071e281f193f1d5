import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useGoOn } from '@/app/components/hooks/useGoOn';
import { useIsViewActive } from '@/app/components/hooks/useIsViewActive';
import { usePolling } from '@/app/components/hooks/usePolling';
import { LayoutWithBottomButton } from '@/app/components/layout/LayoutWithBottomButton';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import {
  forgetOtherCamera,
  getLatestVersion,
  leaveCamera,
  loadInstallation,
  startPollingInstallationHeartbeat,
  stopPollingInstallationHeartbeat,
} from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { Op } from '@/app/logging/Op';
import { navigateToInstallation } from '@/app/state/navigation/navigateToInstallation';
import { InstallationInitializationRoutes, InstallationUpdateRoutes } from '@/app/state/navigation/routes';
import type { RootState } from '@/app/state/RootState';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { isKivo } from '@/app/state/rules/installationKind';
import { doesInstallationNeedToBeInitialized } from '@/app/state/rules/setupStage';
import { getIsCameraAbleToUpdate } from '@/app/state/selectors/cameraUpdateReadiness';
import { getIsLatestDeviceVersionKnown } from '@/app/state/selectors/deviceVersion';
import { getInstallation } from '@/app/state/selectors/installations';
import { getIsLatestDeviceVersionNewer } from '@/app/state/selectors/installationVersion';
import { getIsInstallationAbleToUpdate } from '@/app/state/selectors/updateReadiness';
import logo from '@/assets/logo.png';
import Button from '@/sylvo/components/button/Button.component';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';
import { activationHelp, initialisationHeader } from './initialisationHeader';

export const InitStartOptions = () =>
  initialisationHeader({ url: activationHelp, omitFor: ['kivo'], op: Op.InstallStart });

/** Welcomes the owner of a new camera. */
export function Start({
  navigation,
  route,
}: ScreenProps<typeof InstallationInitializationRoutes.INIT_START>) {
  const { installationId } = route.params;
  const { getState } = useStore<RootState>();
  const goOn = useGoOn();
  const dispatch = useAppDispatch();
  const firstName = useAppSelector(({ auth }) => auth.user?.firstName);
  const texts = useI18n(
    {
      headline: ['initialization.start.headline', { name: firstName ?? '' }],
      details: 'initialization.start.details',
      start: 'initialization.start.button',
      notConnected: 'installation.issues.troubleshooting.WifiUnableToConnect.unableToConnect',
    },
    [firstName],
  );
  const isViewActive = useIsViewActive();
  // The phone stays off the camera's own Wi-Fi, also when the camera is offline.
  usePolling(
    id => startPollingInstallationHeartbeat(id, false),
    stopPollingInstallationHeartbeat,
    isViewActive,
  );

  const [isAsking, setIsAsking] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  /** Others may have set the camera up since the list was loaded, and how it begins depends on its software. */
  async function start() {
    if (!getInstallation(getState(), installationId)) return;
    setIsAsking(true);
    setHasFailed(false);
    // Who has looked at the camera's networks may still be on its own Wi-Fi.
    await dispatch(leaveCamera());
    let isLoaded = false;
    await Promise.all([
      dispatch(
        loadInstallation(installationId, {
          onSuccess() {
            isLoaded = true;
          },
        }),
      ),
      getIsLatestDeviceVersionKnown(getState()) || dispatch(getLatestVersion()),
    ]);
    setIsAsking(false);
    const installation = getInstallation(getState(), installationId);
    if (!installation || !navigation.isFocused()) return;
    if (isLoaded && (!isKivo(installation) || getIsLatestDeviceVersionKnown(getState()))) open(installation);
    else setHasFailed(true);
  }

  function open(installation: InstallationRecord) {
    if (!doesInstallationNeedToBeInitialized(installation)) {
      dispatch(navigateToInstallation(installation, { resetStack: true }));
      return;
    }
    // Whether the camera can be updated isn't told by the one before.
    dispatch(forgetOtherCamera());
    const op = Op.InitStart;
    if (isKivo(installation)) {
      goOn({
        op,
        navigateNext: getUpdateRoute(getState(), installationId),
        navigationParams: { isFirstUpdate: true },
      });
    } else {
      const navigateNext = InstallationInitializationRoutes.INIT_ALLOW_NOTIFICATIONS;
      goOn({ op, navigateNext, navigationParams: { installationId } });
    }
  }

  return (
    <LayoutWithBottomButton
      centerContent
      errorMessage={hasFailed ? texts.notConnected : undefined}
      primaryButton={
        <Button
          size="large"
          text={texts.start}
          testID="get-started-button"
          status={isAsking ? 'spinning' : undefined}
          isDisabled={isAsking}
          staysReadable
          onPress={start}
        />
      }
    >
      <Image source={logo} style={styles.logo} />
      <Headline level="1" alignment="center" style={styles.headline}>
        {texts.headline}
      </Headline>
      <Text alignment="center">{texts.details}</Text>
    </LayoutWithBottomButton>
  );
}

/** A portable camera needs the newest software before it is set up. */
function getUpdateRoute(state: RootState, installationId: string) {
  // One that has never been online can't tell, and must be able to record at the first game.
  if (!getIsLatestDeviceVersionNewer(state, installationId)) return InstallationUpdateRoutes.UPDATE_COMPLETE;
  // The store holds the status of one camera, perhaps of the one that was set up before.
  const isAbleToUpdate =
    getIsInstallationAbleToUpdate(state, installationId) ||
    (state.cameraStatus.installationId === installationId && getIsCameraAbleToUpdate(state));
  return isAbleToUpdate
    ? InstallationUpdateRoutes.UPDATE_CAMERA_IS_UPDATING
    : InstallationUpdateRoutes.UPDATE_CONFIRM_CAMERA_UPDATE_REQUIREMENTS;
}

const styles = StyleSheet.create({
  logo: { width: 72, height: 72, resizeMode: 'contain', tintColor: ColorsLight.brandOrange },
  headline: { marginTop: SylvoSpace.two, marginBottom: 24 },
});
