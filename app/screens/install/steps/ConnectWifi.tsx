/*
 * Renders one page in two states, before a connection attempt and after a failed one, told apart
 * by the connectionIssue flag in the store. Pressing the button logs the step and hands over to
 * startConnectionCheck, which gets the navigation object and does the rest. The flag decides the
 * headline, the button text, the help text and its linked phrase. The platform decides how the
 * phone's own question is worded and whether a picture goes with the failure.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { LayoutWithBottomButton } from '@/app/components/layout/LayoutWithBottomButton';
import { JourneyComponentValidator } from '@/app/components/screen/JourneyComponentValidator';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { useI18n } from '@/app/i18n/useI18n';
import { Op } from '@/app/logging/Op';
import { installHeader } from '@/app/screens/install/installHeader';
import { LinkedText } from '@/app/screens/install/LinkedText';
import { HelpPicture } from '@/app/screens/install/wifiErrors/HelpPicture';
import { startConnectionCheck } from '@/app/screens/install/wifiErrors/startConnectionCheck';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import { getIsOutdoorInstallation } from '@/app/state/selectors/currentInstallation';
import {
  VEYRA_ACTIVATE_INDOOR_HELP_URL,
  VEYRA_ACTIVATE_OUTDOOR_HELP_URL,
  VEYRA_INDOOR_NETWORK_TROUBLESHOOTING_WITH_UTM,
  VEYRA_OUTDOOR_TECHNICAL_REQUIREMENTS_URL_WITH_UTM,
} from '@/app/state/tables/helpLinks';
import localNetwork from '@/assets/local-network.png';
import { opener } from '@/platform/opener';
import { os } from '@/platform/os';
import Button from '@/sylvo/components/button/Button.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';

/**
 * One object serves the header, the journey validator and the logging in connect, so the op they
 * report can't drift apart.
 */
const step: JourneyStepProps = {
  op: Op.ConnectWifi,
  navigateNext: InstallationInstallRoutes.INSTALL_CHECK_CONNECTION,
  needsJourneyValidation: false,
};

/**
 * These help addresses belong to the header button. The link in the page text has its own pair,
 * chosen in openHelp.
 */
export const ConnectWifiOptions = () =>
  installHeader({
    op: step.op,
    help: {
      indoor: VEYRA_INDOOR_NETWORK_TROUBLESHOOTING_WITH_UTM,
      outdoor: VEYRA_OUTDOOR_TECHNICAL_REQUIREMENTS_URL_WITH_UTM,
    },
    stepNumber: 4,
  });

/** Prepares the installer for the phone's question whether to join the camera's Wi-Fi. */
export function ConnectWifi({
  navigation,
}: ScreenProps<typeof InstallationInstallRoutes.INSTALL_CONNECT_WIFI>) {
  // Strictly compared with true, so an undefined or null issue counts as no failure and the page
  // shows its first instruction.
  const hasFailed = useAppSelector(({ cameraStatus }) => cameraStatus.connectionIssue === true);
  const isOutdoor = useAppSelector(getIsOutdoorInstallation);
  // The three join texts are put together below without separators, so the spaces between them
  // have to come from the translations. The two platform choices have different defaults: any
  // platform but Android gets the join wording, and any platform but iOS gets the Android failure
  // texts.
  const texts = useI18n({
    connect: 'connection.buttonCondensedText',
    joinInstruction: 'initialization.connection.preConnectedNetwork1',
    joinButton: os.name === 'android' ? 'initialization.connection.allow' : 'initialization.connection.join',
    whenPrompted: 'initialization.connection.preConnectedNetwork2',
    help: 'initialization.connection.cantConnectString',
    tapHere: 'initialization.setup.tapHere',
    supportPages: 'words.supportPages',
    failed: 'initialization.connection.cameraConnectionError',
    retry: 'connection.buttonRetryConnection',
    ...(os.name === 'ios'
      ? {
          reason: 'initialization.connection.iosConnectionFailedString1',
          moreHelp: 'initialization.connection.iosConnectionFailedString2',
        }
      : {
          reason: 'initialization.connection.androidConnectionFailedString1',
          moreHelp: 'initialization.connection.androidConnectionFailedString2',
        }),
  });

  // Used for the first attempt and for the retry, since the button keeps this handler in both
  // states.
  function connect() {
    // Logged before the check starts, so the record of leaving this step comes ahead of whatever
    // the check itself does.
    NavigationService.navigationStartedAndLogDismissEvent(step);
    startConnectionCheck(navigation);
  }

  // Both linked phrases end here, the one before and the one after a failure. The address depends
  // on the kind of installation and not on the error.
  function openHelp() {
    // A phone without a browser has nothing to show.
    opener.open(isOutdoor ? VEYRA_ACTIVATE_OUTDOOR_HELP_URL : VEYRA_ACTIVATE_INDOOR_HELP_URL).catch(() => {});
  }

  // Three things hang on hasFailed at once: the join instruction disappears, the help text becomes
  // the reason and further help with an empty line between them, and the linked phrase changes
  // from tapHere to supportPages. Text and phrase belong together, so change them as a pair. The
  // picture needs a failure and iOS; otherwise fullWidthItem is false.
  return (
    <JourneyComponentValidator componentJourneyProps={step}>
      <LayoutWithBottomButton
        testID="connect-wifi-parent-layout"
        primaryButton={
          <Button
            size="large"
            testID="connect-wifi"
            text={hasFailed ? texts.retry : texts.connect}
            onPress={connect}
          />
        }
        fullWidthItem={
          hasFailed &&
          os.name === 'ios' && (
            <View style={styles.picture}>
              <HelpPicture source={localNetwork} />
            </View>
          )
        }
      >
        <Headline level="3" alignment="center" space={['oneTop']}>
          {hasFailed ? texts.failed : texts.connect}
        </Headline>
        {!hasFailed && (
          <Text alignment="center" space={['oneTop', 'oneBottom']}>
            {`${texts.joinInstruction}${texts.joinButton}${texts.whenPrompted}`}
          </Text>
        )}
        <LinkedText
          testID="connect-wifi-help"
          alignment="center"
          color="subtle"
          style={styles.help}
          text={hasFailed ? `${texts.reason}\n\n${texts.moreHelp}` : texts.help}
          phrase={hasFailed ? texts.supportPages : texts.tapHere}
          onPress={openHelp}
        />
      </LayoutWithBottomButton>
    </JourneyComponentValidator>
  );
}

const styles = StyleSheet.create({
  help: { marginTop: SylvoSpace.one },
  picture: { paddingVertical: SylvoSpace.oneAndQuarter },
});
