import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/app/i18n/useI18n';
import type { NetworkDto } from '@/app/state/records/NetworkDto';
import { IconWiFiDisconnected } from '@/sylvo/components/icons/device/IconWiFiDisconnected';
import { IconCritical } from '@/sylvo/components/icons/utility/IconCritical';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';
import { type WifiLayoutProps, WifiLayoutWithBottomButton } from './WifiLayoutWithBottomButton';

export type WorkflowViewProps = Pick<WifiLayoutProps, 'onBackPress' | 'primaryButton'>;

export function ConnectingAppToDeviceView(props: WorkflowViewProps) {
  const { text } = useI18n({ text: 'connection.connecting' });
  return (
    <WifiLayoutWithBottomButton {...props}>
      <Waiting testID="connecting-app-to-device-view" text={text} />
    </WifiLayoutWithBottomButton>
  );
}

export function ConnectingDeviceToNetworkView({ onBackPress }: Pick<WorkflowViewProps, 'onBackPress'>) {
  const { text } = useI18n({ text: 'connection.checking' });
  return (
    <WifiLayoutWithBottomButton onBackPress={onBackPress}>
      <Waiting testID="connecting-to-network-view" text={text} />
    </WifiLayoutWithBottomButton>
  );
}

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
        icon={<IconWiFiDisconnected color="warning" size="large" />}
        title={texts.title}
        lines={[texts.details, texts.action]}
      />
    </WifiLayoutWithBottomButton>
  );
}

export function GenericNetworkErrorView({
  selectedNetwork,
  ...props
}: WorkflowViewProps & { selectedNetwork: NetworkDto | null }) {
  const networkName = selectedNetwork?.ssid ?? 'the network';
  const { title, details } = useI18n(
    { title: 'connection.errorHeader', details: ['connection.error', { networkName }] },
    [networkName],
  );
  return (
    <WifiLayoutWithBottomButton {...props}>
      <Message
        testID="generic-network-error-view"
        icon={<IconCritical color="critical" size="large" />}
        title={title}
        lines={[details]}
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

type MessageProps = { testID: string; icon: ReactNode; title: string; lines: string[] };

export const Message = ({ testID, icon, title, lines }: MessageProps) => (
  <View testID={testID} style={styles.message}>
    {icon}
    <Headline level="3" alignment="center">
      {title}
    </Headline>
    {lines.map(line => (
      <Text key={line} alignment="center">
        {line}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  waiting: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: SylvoSpace.one },
  message: { alignItems: 'center', gap: SylvoSpace.one, paddingTop: SylvoSpace.two },
});
