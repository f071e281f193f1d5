/*
 * A page of instructions that comes before the first live picture. Its step constant ties the
 * parts together: the header takes the op from it, the validator is given it, the button hands it
 * to goOn, and the back key uses it to log that the step was left. The texts are looked up in one
 * go, with one word chosen by the kind of installation.
 */
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useBackKey } from '@/app/components/hooks/useBackKey';
import { useGoOn } from '@/app/components/hooks/useGoOn';
import { LayoutWithBottomButton } from '@/app/components/layout/LayoutWithBottomButton';
import { JourneyComponentValidator } from '@/app/components/screen/JourneyComponentValidator';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { useI18n } from '@/app/i18n/useI18n';
import { Op } from '@/app/logging/Op';
import { installHeader } from '@/app/screens/install/installHeader';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { openRoute } from '@/app/state/navigation/openRoute';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import { getIsKivoInstallation, getIsOutdoorInstallation } from '@/app/state/selectors/currentInstallation';
import {
  VEYRA_WHAT_YOU_WILL_NEED_INDOOR_HELP_URL,
  VEYRA_WHAT_YOU_WILL_NEED_OUTDOOR_HELP_URL,
} from '@/app/state/tables/helpLinks';
import Button from '@/sylvo/components/button/Button.component';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';

/**
 * Lives outside the component because the header options need it too, and nothing in it depends on
 * the store.
 */
const step: JourneyStepProps = {
  op: Op.PositioningStart,
  navigateNext: InstallationInstallRoutes.INSTALL_CAMERA_POSITIONING_VERIFY_ANGLE,
};

/**
 * The header's way back names the same screen as the back key handler in Start, so a change to one
 * has to be made in the other.
 */
export const CameraPositioningStartOptions = () =>
  installHeader({
    op: step.op,
    help: {
      indoor: VEYRA_WHAT_YOU_WILL_NEED_INDOOR_HELP_URL,
      outdoor: VEYRA_WHAT_YOU_WILL_NEED_OUTDOOR_HELP_URL,
    },
    back: { navigationScreenKey: InstallationInstallRoutes.INSTALL_CONNECT_WIFI },
  });

/** Between the ladder and the pictures: is the camera where it should be at all? */
export function Start({
  navigation,
}: ScreenProps<typeof InstallationInstallRoutes.INSTALL_CAMERA_POSITIONING_START>) {
  const goOn = useGoOn();
  const isOutdoor = useAppSelector(getIsOutdoorInstallation);
  // Either flag is enough for the word "field"; "court" is left for an installation that is
  // neither outdoors nor of this kind.
  const isPortable = useAppSelector(getIsKivoInstallation);
  // The value of place is itself a key, chosen before the lookup. Its word is then joined directly
  // to the text of spot and closed with a full stop, so any space between the two has to come from
  // the translation of spot.
  const texts = useI18n({
    title: 'initialization.setup.prepareToAdjust',
    spot: 'initialization.setup.instructionsList1',
    lenses: 'initialization.setup.instructionsList2',
    goOn: 'initialization.setup.buttonConfirm',
    place: isOutdoor || isPortable ? 'words.field' : 'words.court',
  });

  // The phone's own way back leads past the connection check, which would only begin again.
  useBackKey(() => {
    // Comes before openRoute, so that the step is logged as left while it is still the open one.
    NavigationService.navigationStartedAndLogDismissEvent(step);
    openRoute(navigation, InstallationInstallRoutes.INSTALL_CONNECT_WIFI);
  });

  return (
    <JourneyComponentValidator componentJourneyProps={step}>
      <LayoutWithBottomButton
        primaryButton={<Button size="large" text={texts.goOn} onPress={() => goOn(step)} />}
      >
        <Headline level="3" alignment="center" space={['oneTop']}>
          {texts.title}
        </Headline>
        <Text alignment="center" space={['oneTop']}>{`${texts.spot}${texts.place}.`}</Text>
        <Text alignment="center" space={['oneTop']}>
          {texts.lenses}
        </Text>
      </LayoutWithBottomButton>
    </JourneyComponentValidator>
  );
}
