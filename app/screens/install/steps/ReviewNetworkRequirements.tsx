/*
 * Ends the wizard for a camera whose network doesn't meet the requirements. One address, chosen by
 * the kind of installation, feeds both the link in the text and the share button, so the installer
 * reads the same page that he passes on. Closing dispatches closeInstallWizard as on the
 * successful last page. Failures to open or share are logged and change nothing on the screen.
 */
import { CreateBasicHeader } from '@/app/components/header/CreateBasicHeader';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { LayoutWithBottomButton } from '@/app/components/layout/LayoutWithBottomButton';
import { useI18n } from '@/app/i18n/useI18n';
import { getErrorMessage, logError } from '@/app/logging/logging';
import { closeInstallWizard } from '@/app/screens/install/closeInstallWizard';
import { LinkedText } from '@/app/screens/install/LinkedText';
import { getIsOutdoorInstallation } from '@/app/state/selectors/currentInstallation';
import {
  VEYRA_INDOOR_NETWORK_TROUBLESHOOTING,
  VEYRA_INDOOR_TECHNICAL_REQUIREMENTS_URL,
  VEYRA_OUTDOOR_NETWORK_TROUBLESHOOTING,
  VEYRA_OUTDOOR_TECHNICAL_REQUIREMENTS_URL,
} from '@/app/state/tables/helpLinks';
import { opener } from '@/platform/opener';
import Button from '@/sylvo/components/button/Button.component';
import { IconWarning } from '@/sylvo/components/icons/utility/IconWarning';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';

/**
 * The header's help leads to troubleshooting pages, while the page's own link leads to the
 * technical requirements.
 */
export const ReviewNetworkRequirementsOptions = () =>
  CreateBasicHeader(false, {
    withHelp: true,
    helpNavButtonProps: {
      url: { indoor: VEYRA_INDOOR_NETWORK_TROUBLESHOOTING, outdoor: VEYRA_OUTDOOR_NETWORK_TROUBLESHOOTING },
    },
  });

/** The installer is done, but the school's network keeps the camera from the cloud. */
export function ReviewNetworkRequirements() {
  const dispatch = useAppDispatch();
  const isOutdoor = useAppSelector(getIsOutdoorInstallation);
  const requirements = isOutdoor
    ? VEYRA_OUTDOOR_TECHNICAL_REQUIREMENTS_URL
    : VEYRA_INDOOR_TECHNICAL_REQUIREMENTS_URL;
  const texts = useI18n({
    title: 'buttons.shareNetworkIssuesButton.reviewNetworkRequirements',
    notMet: 'buttons.shareNetworkIssuesButton.networkRequirementsNotMet1',
    wait: 'buttons.shareNetworkIssuesButton.networkRequirementsNotMet2',
    share: 'buttons.shareNetworkIssuesButton.shareNetworkIssues',
    shareTitle: 'buttons.shareNetworkIssuesButton.veyraMinRequirements',
    close: 'buttons.shareNetworkIssuesButton.close',
    tapHere: 'initialization.setup.tapHere',
  });

  // The address is sent as the message. The one translated title is repeated as subject and dialog
  // title, as these are separate options of the share call.
  function share() {
    const title = texts.shareTitle;
    opener.share({ title, message: requirements }, { subject: title, dialogTitle: title }).catch(report);
  }

  // The linked phrase is the shared tapHere translation with its first character in upper case:
  // "tap here" becomes "Tap here". ConnectWifi uses the same translation unchanged, so the change
  // is made here and not in the table. An empty translation stays empty, as the pattern then
  // matches nothing.
  return (
    <LayoutWithBottomButton
      secondaryButton={
        <Button size="large" buttonStyle="minimal" buttonType="subtle" text={texts.share} onPress={share} />
      }
      primaryButton={
        <Button size="large" text={texts.close} onPress={() => dispatch(closeInstallWizard())} />
      }
    >
      <IconWarning size="large" color="warning" />
      <Headline level="3" alignment="center" space={['oneTop']}>
        {texts.title}
      </Headline>
      <LinkedText
        testID="review-network-requirements-help"
        alignment="center"
        space={['oneTop']}
        text={texts.notMet}
        phrase={texts.tapHere.replace(/^./, first => first.toUpperCase())}
        onPress={() => opener.open(requirements).catch(report)}
      />
      <Text alignment="center" space={['oneTop']}>
        {texts.wait}
      </Text>
    </LayoutWithBottomButton>
  );
}

/**
 * Declared below its users, which works because they read it at a press or a rejection, long after
 * the module has been evaluated.
 */
const report = (error: unknown) => logError(getErrorMessage(error), 'ReviewNetworkRequirements');
