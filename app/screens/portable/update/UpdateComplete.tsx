/*
 * Confirms a finished update and decides what its single button does. After a first update it has
 * the cloud initialize the camera, then goes on to the notifications step, or to the failure page,
 * which can lead back here. After any other update it starts reloading the installation and
 * returns to the bottom of the stack. Both ways need a current installation id.
 */
import { useState } from 'react';
import { CreateCameraUpdateHeader } from '@/app/components/header/CreateCameraUpdateHeader';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useGoOn } from '@/app/components/hooks/useGoOn';
import { OrientationPreference } from '@/app/components/screen/OrientationPreference';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { initializeInstallation, loadInstallation } from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { Op } from '@/app/logging/Op';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { InstallationInitializationRoutes, InstallationUpdateRoutes } from '@/app/state/navigation/routes';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import Button from '@/sylvo/components/button/Button.component';
import { OutcomePage } from './OutcomePage';
import { useBackKeyOff } from './useBackKeyOff';

const { UPDATE_COMPLETE, UPDATE_UNABLE_TO_INITIALIZE_KIVO } = InstallationUpdateRoutes;
const { INIT_ALLOW_NOTIFICATIONS } = InstallationInitializationRoutes;
const op = Op.UpdateComplete;

export const UpdateCompleteOptions = () => CreateCameraUpdateHeader();

/** After the first update the camera's set-up goes on; any other ends here. */
export const UpdateComplete = withNavigationEvents(
  ({ navigation, route }: ScreenProps<typeof UPDATE_COMPLETE>) => {
    const dispatch = useAppDispatch();
    const goOn = useGoOn();
    const installationId = useAppSelector(getCurrentInstallationId);
    // Makes the button spin and has leave() ignore further presses until the request is answered.
    const [isLoading, setIsLoading] = useState(false);
    const isFirstUpdate = route.params?.isFirstUpdate ?? false;
    // The texts depend on the kind of update, so the flag is passed as a dependency too.
    const texts = useI18n(
      isFirstUpdate
        ? {
            title: 'update.firstUpdate.updateCompleteTitle',
            details: 'update.firstUpdate.updateCompleteDetail',
            button: 'update.continueButton',
          }
        : {
            title: 'update.updateCompleteTitle',
            details: 'update.updateCompleteDetail',
            button: 'update.closeButton',
          },
      [isFirstUpdate],
    );
    useBackKeyOff();

    // Serves the page's journey validation and is also the way on once the camera has been
    // initialized.
    const step: JourneyStepProps = {
      op,
      navigateNext: INIT_ALLOW_NOTIFICATIONS,
      navigationParams: { installationId: installationId ?? '' },
      needsJourneyValidation: false,
    };

    // Without a current installation there is nothing to load or initialize, so a press does
    // nothing.
    function leave() {
      if (!installationId || isLoading) return;
      setIsLoading(true);
      // Nothing waits for the reload: the page closes at once, and the spinner isn't reset because
      // the page goes away.
      if (!isFirstUpdate) {
        dispatch(loadInstallation(installationId));
        navigation.popToTop();
        return;
      }
      dispatch(
        initializeInstallation(installationId, {
          onSuccess() {
            setIsLoading(false);
            goOn(step);
          },
          // The spinner has to stop before moving on, or the button would stay blocked if this
          // same page came to the front again. isFirstUpdate goes along so that the failure page
          // can hand it back for the next try.
          onError() {
            setIsLoading(false);
            goOn({
              op,
              navigateNext: UPDATE_UNABLE_TO_INITIALIZE_KIVO,
              navigationParams: { installationId, isFirstUpdate },
            });
          },
        }),
      );
    }

    return (
      <OutcomePage
        step={step}
        isGood
        title={texts.title}
        details={texts.details}
        primaryButton={
          <Button
            size="large"
            testID="update-complete-continue-button"
            text={texts.button}
            status={isLoading ? 'spinning' : undefined}
            onPress={leave}
          />
        }
      />
    );
  },
);
UpdateComplete.orientationPreference = OrientationPreference.Portrait;
