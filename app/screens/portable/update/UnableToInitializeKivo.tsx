/*
 * Shows that the camera's set-up failed after its first update and offers another try. The page
 * sends no request itself: its button leads back to the page for a completed update, where
 * pressing Continue asks the cloud again. The first-update flag has to travel along, because that
 * page only initializes the camera when the flag is set.
 */
import { CreateCameraUpdateHeader } from '@/app/components/header/CreateCameraUpdateHeader';
import { HeaderLeftType } from '@/app/components/header/CreateHeader';
import { useGoOn } from '@/app/components/hooks/useGoOn';
import { OrientationPreference } from '@/app/components/screen/OrientationPreference';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { useI18n } from '@/app/i18n/useI18n';
import { Op } from '@/app/logging/Op';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { InstallationUpdateRoutes } from '@/app/state/navigation/routes';
import Button from '@/sylvo/components/button/Button.component';
import { OutcomePage } from './OutcomePage';

const { UPDATE_COMPLETE, UPDATE_UNABLE_TO_INITIALIZE_KIVO } = InstallationUpdateRoutes;

export const UnableToInitializeKivoOptions = () =>
  CreateCameraUpdateHeader({ headerLeftConfig: { type: HeaderLeftType.BackButton } });

/** The camera is up to date, but the cloud didn't take it as set up. */
export const UnableToInitializeKivo = withNavigationEvents(
  ({ route }: ScreenProps<typeof UPDATE_UNABLE_TO_INITIALIZE_KIVO>) => {
    const goOn = useGoOn();
    const texts = useI18n({
      title: 'update.unableToInitializeKivoTitle',
      details: 'update.unableToInitializeKivoDetail',
      tryAgain: 'update.tryAgainButton',
    });
    // UpdateComplete arrives here with isFirstUpdate true and gets the same value back, so its
    // next press initializes again. A missing parameter becomes false, and UpdateComplete would
    // then merely reload the installation and close.
    const step: JourneyStepProps = {
      op: Op.UnableToInitializeKivo,
      navigateNext: UPDATE_COMPLETE,
      navigationParams: { isFirstUpdate: route.params?.isFirstUpdate ?? false },
      needsJourneyValidation: false,
    };
    // Without isGood the page shows the warning icon.
    return (
      <OutcomePage
        step={step}
        title={texts.title}
        details={texts.details}
        primaryButton={
          <Button
            size="large"
            testID="unable-to-initialize-kivo-continue-button"
            text={texts.tryAgain}
            onPress={() => goOn(step)}
          />
        }
      />
    );
  },
);
UnableToInitializeKivo.orientationPreference = OrientationPreference.Portrait;
