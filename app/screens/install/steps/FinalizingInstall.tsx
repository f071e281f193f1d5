/*
 * Runs the end of the installation once the page has focus, then moves on by its result. A ref
 * holds the stage of the run, and each gain of focus asks show what that stage calls for. A
 * finished run leaves through leave, which does nothing while another screen is in front. Success
 * leads to one of two last pages, failure to a modal that gets a callback to start the run again.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { CreateBasicHeader } from '@/app/components/header/CreateBasicHeader';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useGoOn } from '@/app/components/hooks/useGoOn';
import { JourneyComponentValidator } from '@/app/components/screen/JourneyComponentValidator';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { finishInstallation } from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { Op } from '@/app/logging/Op';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { openRoute } from '@/app/state/navigation/openRoute';
import { InstallationInstallRoutes, InstallationModalRoutes } from '@/app/state/navigation/routes';
import { getIsCameraStatusHealthy } from '@/app/state/selectors/cameraStatus';
import { WaitingPage } from './WaitingPage';

const {
  INSTALL_CAMERA_CHECK_PICTURES,
  INSTALL_CAMERA_COMPLETE_INSTALLATION,
  INSTALL_CAMERA_REVIEW_NETWORK_REQUIREMENTS,
} = InstallationInstallRoutes;

export const FinalizingInstallOptions = () => CreateBasicHeader(false);

/** Waits while the camera's installation is ended, on the camera and in the cloud. */
export function FinalizingInstall({
  navigation,
}: ScreenProps<typeof InstallationInstallRoutes.INSTALL_CAMERA_FINALIZING>) {
  const dispatch = useAppDispatch();
  const goOn = useGoOn();
  const isFocused = useIsFocused();
  const isHealthy = useAppSelector(getIsCameraStatusHealthy);
  // Goes from new to running, then to installed or failed, and from failed back to running on a
  // retry. A ref fits because nothing drawn depends on it and the asynchronous run has to see the
  // current value.
  const stage = useRef<'new' | 'running' | 'failed' | 'installed'>('new');
  const texts = useI18n({
    stay: 'installationInstall.stayOnScreen',
    wait: 'installationInstall.waitAFewMoments',
  });
  // Rebuilt on each render, so the camera's health at the time of leaving decides the last page,
  // not its health when the run began.
  const step: JourneyStepProps = {
    op: Op.UploadingPics,
    navigateNext: isHealthy
      ? INSTALL_CAMERA_COMPLETE_INSTALLATION
      : INSTALL_CAMERA_REVIEW_NETWORK_REQUIREMENTS,
  };

  const finish = useEffectEvent(async () => {
    // Set before the first await. When the failure page goes back and calls finish in the same
    // press, the focus effect finds running and not failed.
    stage.current = 'running';
    const isInstalled = await dispatch(finishInstallation());
    stage.current = isInstalled ? 'installed' : 'failed';
    leave();
  });

  const leave = useEffectEvent(() => {
    // What stands in front of it now is none of its business: it moves on when it shows again.
    if (!navigation.isFocused()) return;
    if (stage.current === 'installed') goOn(step);
    else {
      goOn({
        op: step.op,
        navigateNext: InstallationModalRoutes.INSTALL_CAMERA_UPLOAD_FAILED,
        navigationParams: { callbackFn: () => finish() },
      });
    }
  });

  // A running stage has no branch here, so coming back during a run doesn't start a second one.
  // Finding failed means that somebody went back without trying again, and that leads to the
  // pictures.
  const show = useEffectEvent(() => {
    if (stage.current === 'new') finish();
    else if (stage.current === 'installed') leave();
    else if (stage.current === 'failed') openRoute(navigation, INSTALL_CAMERA_CHECK_PICTURES);
  });
  // Depends on focus alone: a change of health or texts renders the page again but must not call
  // show.
  useEffect(() => {
    if (isFocused) show();
  }, [isFocused]);

  return (
    <JourneyComponentValidator componentJourneyProps={step}>
      <WaitingPage lines={[texts.stay, texts.wait]} />
    </JourneyComponentValidator>
  );
}
