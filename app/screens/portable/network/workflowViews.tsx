/*
 * Draws the stages of joining a device to a network: waits with a spinner, and errors with an
 * icon, a headline and a sentence of detail. Each view hands its back handler, and where it takes
 * one its bottom button, to WifiLayoutWithBottomButton and fills that layout with either Waiting
 * or Message. None of them keeps state or moves on by itself, so whoever renders them chooses the
 * stage and supplies what the buttons do.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSpokenMessage } from '@/app/components/hooks/useSpoken';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import type { NetworkDto } from '@/app/state/records/NetworkDto';
import { IconWiFiDisconnected } from '@/sylvo/components/icons/device/IconWiFiDisconnected';
import { IconCritical } from '@/sylvo/components/icons/utility/IconCritical';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';
import { type WifiLayoutProps, WifiLayoutWithBottomButton } from './WifiLayoutWithBottomButton';

/**
 * Picked from the layout's own props, so a change to the type of either prop there reaches these
 * views without an edit here.
 */
export type WorkflowViewProps = Pick<WifiLayoutProps, 'onBackPress' | 'primaryButton'>;

export function ConnectingAppToDeviceView(props: WorkflowViewProps) {
  const { text } = useI18n({ text: 'connection.connecting' });
  return (
    <WifiLayoutWithBottomButton {...props}>
      <Waiting testID="connecting-app-to-device-view" text={text} />
    </WifiLayoutWithBottomButton>
  );
}

/**
 * Passes on nothing but onBackPress, so no primary button can reach the layout during this wait,
 * even if a caller spreads a wider object into it.
 */
export function ConnectingDeviceToNetworkView({ onBackPress }: Pick<WorkflowViewProps, 'onBackPress'>) {
  const { text } = useI18n({ text: 'connection.checking' });
  return (
    <WifiLayoutWithBottomButton onBackPress={onBackPress}>
      <Waiting testID="connecting-to-network-view" text={text} />
    </WifiLayoutWithBottomButton>
  );
}

/**
 * Gives Waiting no text, so the default empty string applies and the spinner has no words below
 * it.
 */
export const GoBackView = (props: WorkflowViewProps) => (
  <WifiLayoutWithBottomButton {...props}>
    <Waiting testID="go-back-view" />
  </WifiLayoutWithBottomButton>
);

export function DisconnectedFromDeviceErrorView(props: WorkflowViewProps) {
  const texts = useI18n({
    title: 'connection.apErrorHeadline',
    details: 'connection.apErrorDetail',
    action: 'connection.apErrorCta',
  });
  return (
    <WifiLayoutWithBottomButton {...props}>
      <Message
        testID="disconnected-from-device-error-view"
        headerIcon={<IconWiFiDisconnected color="warning" size="large" />}
        headerText={texts.title}
        descriptionText={texts.details}
      >
        <Text alignment="center">{texts.action}</Text>
      </Message>
    </WifiLayoutWithBottomButton>
  );
}

/**
 * selectedNetwork is taken out first, so that the rest holds only what the layout accepts and can
 * be spread into it.
 */
export function GenericNetworkErrorView({
  selectedNetwork,
  ...props
}: WorkflowViewProps & { selectedNetwork: NetworkDto | null }) {
  // A null network or a missing ssid becomes the translated general word. An ssid that is an empty
  // string is kept, because ?? replaces only null and undefined.
  const networkName = selectedNetwork?.ssid ?? OstrelI18n.t('words.network');
  // networkName appears twice: as the value for the sentence, and in the list of values that the
  // texts depend on. A further parameter belongs in both places.
  const { title, details } = useI18n(
    { title: 'connection.errorHeader', details: ['connection.error', { networkName }] },
    [networkName],
  );
  return (
    <WifiLayoutWithBottomButton {...props}>
      <Message
        testID="generic-network-error-view"
        headerIcon={<IconCritical color="critical" size="large" />}
        headerText={title}
        descriptionText={details}
      />
    </WifiLayoutWithBottomButton>
  );
}

export const Waiting = ({ testID, text = '' }: { testID: string; text?: string }) => (
  <View testID={testID} style={styles.waiting}>
    <Spinner />
    <Text alignment="center">{text}</Text>
  </View>
);

type ErrorDetails = { headerIcon: ReactNode; headerText: string; descriptionText: string };

type MessageProps = ErrorDetails & { testID: string; children?: ReactNode };

export function Message({ testID, headerIcon, headerText, descriptionText, children }: MessageProps) {
  // Headline and description are joined with a space into one message. Children are drawn below
  // them but are not part of what is spoken.
  useSpokenMessage(`${headerText} ${descriptionText}`);
  return (
    <View testID={testID} style={styles.message}>
      {headerIcon}
      <Headline level="3" alignment="center">
        {headerText}
      </Headline>
      <Text alignment="center">{descriptionText}</Text>
      {children}
    </View>
  );
}

/**
 * A wait grows to the free height, which is what lets it centre its spinner. A message keeps its
 * own height and starts near the top.
 */
const styles = StyleSheet.create({
  waiting: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: SylvoSpace.one },
  message: { alignItems: 'center', gap: SylvoSpace.one, paddingTop: SylvoSpace.two },
});
