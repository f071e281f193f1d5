/*
 * Lists a broadcast address for each stream that the recording form has switched on both for
 * recording and for RTMP. The streams come from the part of the store that belongs to the form in
 * use, for an edited or a new recording. Each address is then made from the camera's ethernet
 * address and the word for the stream. The page only reads the store, so changes made on the form
 * show up here by themselves.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppStyles } from '@/app/components/AppStyles';
import { CreateTitledHeader } from '@/app/components/header/CreateSettingsHeader';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import { getBroadcastUrlForStreamName } from '@/app/state/rules/recordedStreams';
import { getEthernetIpAddress } from '@/app/state/selectors/cameraNetworkInterfaces';
import { getIsEditingRecording } from '@/app/state/selectors/recordingForms';
import { getStreamWord } from '@/app/state/tables/cameraAngles';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { BroadcastUrlListItem } from './list/BroadcastUrlListItem';

/** The addresses of the angles that are chosen on the open recording form. */
export function BroadcastScreen() {
  // Added as padding below the page, so that the last address can be scrolled clear of the
  // system's bar at the bottom edge.
  const { bottom } = useSafeAreaInsets();
  const ethernetIpAddress = useAppSelector(getEthernetIpAddress);
  // Hands out the array as it is in the store and leaves the filtering to the line below. A filter
  // in here would make a new array on each call, which looks like a change to a hook that compares
  // results by identity.
  const recordingStreams = useAppSelector(
    state => (getIsEditingRecording(state) ? state.editRecording : state.newRecording).recordingStreams,
  );
  // Both switches are needed: a stream that is recorded without RTMP is left out, and so is one
  // that has RTMP on but isn't recorded.
  const streams = recordingStreams.filter(({ includeRtmp, shouldRecord }) => includeRtmp && shouldRecord);
  const texts = useI18n({
    streamUrl: 'settings.broadcast.streamUrl',
    streamUrls: 'settings.broadcast.streamUrls',
    explanation: 'settings.broadcast.streamUrlsExplanation',
  });
  // With no stream left the title is in the singular and no rows follow. A stream without an
  // address keeps its row, with an empty text for the address. The name is the key, so it has to
  // be unique among the streams.
  return (
    <EnvironmentProvider envOverride="light">
      <OstrelStatusBar contentType="transparent" />
      <ScrollView
        style={[styles.page, { paddingBottom: bottom }]}
        contentContainerStyle={[AppStyles.readableWidth, styles.content]}
      >
        <Headline level="3" style={styles.inset}>
          {streams.length > 1 ? texts.streamUrls : texts.streamUrl}
        </Headline>
        <Text level="small" color="subtle" style={styles.inset}>
          {texts.explanation}
        </Text>
        {streams.map(stream => (
          <BroadcastUrlListItem
            key={stream.name}
            broadcastUrl={getBroadcastUrlForStreamName(ethernetIpAddress, getStreamWord(stream)) ?? ''}
          />
        ))}
      </ScrollView>
    </EnvironmentProvider>
  );
}

/**
 * The alignment comes after the spread so that it wins over one from the shared header. `as const`
 * keeps the type at the literal 'center' instead of any string.
 */
export const BroadcastScreenOptions = () => ({
  ...CreateTitledHeader(OstrelI18n.t('settings.broadcast.broadcast')),
  headerTitleAlign: 'center' as const,
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorsLight.bgLevel1 },
  content: { gap: SylvoSpace.half, paddingVertical: SylvoSpace.oneAndHalf },
  inset: { marginHorizontal: SylvoSpace.one },
});
