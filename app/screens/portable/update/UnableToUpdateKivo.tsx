/*
 * Shows that an update didn't succeed, with a button to try again and one to call support. Where
 * the user goes next depends on whether this was the camera's first update: back to the start of
 * the set-up, or home. The header and the page both make that choice, the header from the route's
 * parameters and the page from the store's current installation, so a change to one usually
 * concerns the other.
 */
import { callOstrel } from '@/app/components/callOstrel';
import { CreateCameraUpdateHeader } from '@/app/components/header/CreateCameraUpdateHeader';
import { HeaderLeftType } from '@/app/components/header/CreateHeader';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useGoOn } from '@/app/components/hooks/useGoOn';
import { OrientationPreference } from '@/app/components/screen/OrientationPreference';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { useI18n } from '@/app/i18n/useI18n';
import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { openRoute } from '@/app/state/navigation/openRoute';
import {
  AppRoutes,
  InstallationInitializationRoutes,
  type InstallationUpdateRoutes,
} from '@/app/state/navigation/routes';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getSupportPhoneNumber } from '@/app/state/selectors/featurePrivileges';
import Button from '@/sylvo/components/button/Button.component';
import { OutcomePage } from './OutcomePage';
import { useBackKeyOff } from './useBackKeyOff';

type Props = ScreenProps<typeof InstallationUpdateRoutes.UPDATE_UNABLE_TO_UPDATE_KIVO>;

const { INIT_START } = InstallationInitializationRoutes;
/**
 * Used for the journey step as well as for the log entry about the support button.
 */
const op = Op.UnableToConnectToKivo;

/**
 * Runs outside the component, where hooks can't be used, so the installation has to come from the
 * route. With isFirstUpdate true and an id the header gets a back button to INIT_START; if either
 * is missing it gets a cancel button to the home screen.
 */
export const UnableToUpdateKivoOptions = ({ navigation, route }: Props) => {
  const { isFirstUpdate, installationId } = route.params ?? {};
  return CreateCameraUpdateHeader({
    headerLeftConfig:
      isFirstUpdate && installationId
        ? {
            type: HeaderLeftType.BackButton,
            // The start of the set-up does nothing without its camera.
            onPress: () => openRoute(navigation, INIT_START, { installationId }),
          }
        : { type: HeaderLeftType.CancelButton, onPress: () => openRoute(navigation, AppRoutes.HOME) },
  });
};

/** The update failed, was undone by the camera, or nobody heard of it any more. */
export const UnableToUpdateKivo = withNavigationEvents(({ route }: Props) => {
  const goOn = useGoOn();
  const installationId = useAppSelector(getCurrentInstallationId);
  const supportPhoneNumber = useAppSelector(getSupportPhoneNumber);
  const texts = useI18n({
    title: 'update.unableToUpdateKivoTitle',
    details: 'update.unableToUpdateKivoDetail',
    tryAgain: 'update.tryAgainButton',
    callSupport: 'update.callSupportButton',
  });
  // Keeps Android's back key from bypassing the destinations chosen for the header and for Try
  // Again.
  useBackKeyOff();

  // INIT_START needs an installation id, so a first update without a current installation leads
  // home too, just like a later update.
  const step: JourneyStepProps =
    route.params?.isFirstUpdate && installationId
      ? { op, navigateNext: INIT_START, navigationParams: { installationId }, needsJourneyValidation: false }
      : { op, navigateNext: AppRoutes.HOME, needsJourneyValidation: false };

  // The log call is handed to callOstrel as a callback rather than made in the press handler, so
  // callOstrel decides when it runs.
  return (
    <OutcomePage
      step={step}
      title={texts.title}
      details={texts.details}
      primaryButton={
        <Button
          size="large"
          testID="unable-to-update-kivo-continue-button"
          text={texts.tryAgain}
          onPress={() => goOn(step)}
        />
      }
      secondaryButton={
        <Button
          size="large"
          buttonType="secondary"
          space={['oneBottom']}
          testID="unable-to-update-kivo-call-support-button"
          text={texts.callSupport}
          onPress={() => callOstrel(supportPhoneNumber, () => logEvent(Func.ClickedContactSupport, op))}
        />
      }
    />
  );
});
UnableToUpdateKivo.orientationPreference = OrientationPreference.Portrait;
