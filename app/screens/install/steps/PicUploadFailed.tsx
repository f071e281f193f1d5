/*
 * Tells the installer that the installation couldn't be ended and offers one button to try again.
 * The page does no work of its own: the run belongs to the page below, which passes it in as
 * callbackFn among the route params. Pressing the button closes this page and then calls that
 * function.
 */
import { CreateBasicHeader } from '@/app/components/header/CreateBasicHeader';
import { LayoutWithBottomButton } from '@/app/components/layout/LayoutWithBottomButton';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { useI18n } from '@/app/i18n/useI18n';
import { Op } from '@/app/logging/Op';
import type { InstallationModalRoutes } from '@/app/state/navigation/routes';
import {
  VEYRA_ACTIVATE_INDOOR_HELP_URL,
  VEYRA_COMPLETE_YOUR_ACTIVATION_OUTDOOR_HELP_URL,
} from '@/app/state/tables/helpLinks';
import Button from '@/sylvo/components/button/Button.component';
import { IconWarning } from '@/sylvo/components/icons/utility/IconWarning';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';

/**
 * Reports the same op as FinalizingInstall, the step whose failure is shown here.
 */
export const PicUploadFailedOptions = () =>
  CreateBasicHeader(false, {
    withHelp: true,
    helpNavButtonProps: {
      url: {
        indoor: VEYRA_ACTIVATE_INDOOR_HELP_URL,
        outdoor: VEYRA_COMPLETE_YOUR_ACTIVATION_OUTDOOR_HELP_URL,
      },
      op: Op.UploadingPics,
    },
  });

/** The installation could not be ended. Mostly the phone has no internet after it has left the camera. */
export function PicUploadFailed({
  navigation,
  route,
}: ScreenProps<typeof InstallationModalRoutes.INSTALL_CAMERA_UPLOAD_FAILED>) {
  const texts = useI18n({
    title: 'installationInstall.unableToFinalize',
    advice: 'installationInstall.connectToWifi',
    tryAgain: 'installationInstall.tryAgain',
  });

  function tryAgain() {
    // In this order, or a run that fails at once would open this page while it is still in front.
    navigation.goBack();
    // Not awaited, because the page below handles the outcome and may open this route again. If
    // the route has no params or no callback, the button just goes back, and FinalizingInstall
    // then treats it as a plain return from a failed run.
    route.params?.callbackFn?.();
  }

  return (
    <LayoutWithBottomButton primaryButton={<Button size="large" text={texts.tryAgain} onPress={tryAgain} />}>
      <IconWarning size="large" color="warning" />
      <Headline level="3" alignment="center" space={['oneTop']}>
        {texts.title}
      </Headline>
      <Text alignment="center" space={['oneTop']}>
        {texts.advice}
      </Text>
    </LayoutWithBottomButton>
  );
}
