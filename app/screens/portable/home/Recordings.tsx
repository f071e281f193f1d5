/*
 * Lists the completed recordings of the current camera, or tells that there are none once that is
 * certain. While the tab is in front it polls for publish events, and the selectors turn what
 * arrives in the store into the list. Above the list it may offer to connect the camera to Wi-Fi,
 * if that could help a recording that still has to be uploaded.
 */
import type { BottomTabNavigationOptions, BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useIsViewActive } from '@/app/components/hooks/useIsViewActive';
import { usePolling } from '@/app/components/hooks/usePolling';
import { DARK, LoadingContainer } from '@/app/components/layout/LoadingContainer';
import { startPollingPublishEvents, stopPollingPublishEvents } from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import { PublishEventListWrapper } from '@/app/screens/recording/list/PublishEventListWrapper';
import { doesAnyPublishEventNeedUploaded } from '@/app/state/rules/publishEvents';
import { getIsEthernetConnected } from '@/app/state/selectors/cameraNetwork';
import { deviceHasWifiInterface } from '@/app/state/selectors/cameraNetworkInterfaces';
import { getCamOSVersionSupportsKivoWifi } from '@/app/state/selectors/cameraSoftware';
import { getIsWifiConnected } from '@/app/state/selectors/cameraWirelessConnections';
import { getCurrentInstallation } from '@/app/state/selectors/currentInstallation';
import {
  getCompletedPublishEventsSelector,
  hasLoadedPublishEventsSelector,
} from '@/app/state/selectors/publishEvents';
import { IconUpload } from '@/sylvo/components/icons/application/IconUpload';
import Subhead from '@/sylvo/components/text/Subhead.component';
import Text from '@/sylvo/components/text/Text.component';
import type { HomeTabs } from './homeTabs';
import { TabIcon } from './TabIcon';
import { TabLayout } from './TabLayout';
import { WifiPrompt } from './WifiPrompt';

const POLLING_INTERVAL_MS = 1500;

/** What has been recorded, and whether it has arrived. */
export function Recordings({ route }: BottomTabScreenProps<HomeTabs, 'Recordings'>) {
  const installation = useAppSelector(getCurrentInstallation);
  // Completed ones only; those scheduled or in progress are listed on the Record tab.
  const publishEvents = useAppSelector(state => getCompletedPublishEventsSelector(state, installation));
  // Tells an empty list from one that hasn't arrived yet, which publishEvents alone can't.
  const hasLoaded = useAppSelector(state =>
    hasLoadedPublishEventsSelector(state, installation?.installationId),
  );
  // Concerns the camera's connections, not the phone's. The software and the hardware must both be
  // able to use Wi-Fi, and the camera must not be connected already: with a network cable plugged
  // in this is false, whatever the other three say.
  const canJoinWifi = useAppSelector(
    state =>
      getCamOSVersionSupportsKivoWifi(state) &&
      deviceHasWifiInterface(state) &&
      !getIsEthernetConnected(state) &&
      !getIsWifiConnected(state),
  );
  // The hook in the last argument is called on every render, as React demands. When it turns
  // false, polling is no longer wanted from this tab.
  usePolling(
    id => startPollingPublishEvents(id, POLLING_INTERVAL_MS),
    stopPollingPublishEvents,
    useIsViewActive(),
  );

  // Recordings that are already in the store show at once, even before hasLoaded is true. With
  // none, hasLoaded decides between the empty message and the loading sign.
  return (
    <TabLayout tab="Recordings">
      {publishEvents.length > 0 ? (
        <View testID="publishevent-list" style={styles.list}>
          {canJoinWifi && doesAnyPublishEventNeedUploaded(publishEvents) && <WifiPrompt />}
          <PublishEventListWrapper
            installation={installation}
            publishEvents={publishEvents}
            scrollToPublishEventId={route.params?.scrollToPublishEventId}
            sortDescending
          />
        </View>
      ) : hasLoaded ? (
        <NoPastRecordings />
      ) : (
        <LoadingContainer loading mode={DARK} />
      )}
    </TabLayout>
  );
}

/**
 * Called for each use, so the label is looked up then and not when the module loads.
 */
export const RecordingsOptions = (): BottomTabNavigationOptions => ({
  tabBarIcon: RecordingsIcon,
  tabBarLabel: OstrelI18n.t('tabbedInstallation.tabs.recordings'),
  tabBarButtonTestID: 'recordings-tab',
});

const RecordingsIcon = ({ focused }: { focused: boolean }) => <TabIcon icon={IconUpload} focused={focused} />;

function NoPastRecordings() {
  // The last key is also the label of the Record tab, so the bold word matches what stands on the
  // tab bar in any language.
  const texts = useI18n({
    header: 'tabbedInstallation.recordings.header',
    message: 'tabbedInstallation.recordings.message',
    record: 'tabbedInstallation.tabs.record',
  });
  // The nested Text continues the same line. Nothing is put between the message and the bold word,
  // so a space there has to come from the translation.
  return (
    <View style={styles.empty}>
      <Subhead>{texts.header}</Subhead>
      <Text level="small" alignment="center">
        {texts.message}
        <Text level="small" style={styles.bold}>
          {texts.record}
        </Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', margin: 32 },
  bold: { fontWeight: 'bold' },
});
