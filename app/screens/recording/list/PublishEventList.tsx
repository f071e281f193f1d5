/*
 * Shows an installation's recordings by day, or in their place a loading sign or a text saying
 * that there are none. The outer component chooses between these three from the camera and the
 * sections it is given. The facts that every row needs are selected from the store once, above the
 * list, and handed down, so a row can skip drawing while they stay the same. A scrolling hook adds
 * its own props to the list to bring one wanted recording into view.
 */
import type { ReactElement } from 'react';
import { Text as PlainText, ScrollView, SectionList, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { DARK, LoadingContainer } from '@/app/components/layout/LoadingContainer';
import { useI18n } from '@/app/i18n/useI18n';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { isKivo } from '@/app/state/rules/installationKind';
import { getKey } from '@/app/state/rules/publishEvents';
import { restreamStatusValid } from '@/app/state/rules/restreams';
import { getIsRecordingNow } from '@/app/state/selectors/cameraRecording';
import { getInstallation } from '@/app/state/selectors/installations';
import {
  getLivestreamAccounts,
  getLivestreamLoading,
  getlivestreamAuthenticationIds,
  getYouTubeNeedsAttentionIds,
} from '@/app/state/selectors/livestreamAccounts';
import { getIsLivestreamingAvailable } from '@/app/state/selectors/livestreaming';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import type { DaySection } from './getOrderedPublishEventData';
import { PublishEventItem } from './PublishEventItem';
import { RowSeparator } from './RowSeparator';
import { useScrollToRecording } from './useScrollToRecording';

type PublishEventListProps = {
  installation: InstallationRecord | null;
  /** Null while the recordings aren't loaded. */
  orderedPublishEventData: readonly DaySection[] | null;
  /**
   * Passed on to the scrolling hook; without it the list has no recording to look for.
   */
  scrollToPublishEventId?: string | null;
  /**
   * Scrolls with the content, both above the days and above the text for an empty list. It isn't
   * shown while loading.
   */
  header?: ReactElement;
};

export function PublishEventList({
  installation,
  orderedPublishEventData: sections,
  scrollToPublishEventId,
  header,
}: PublishEventListProps) {
  // Null and empty differ here: null waits for the recordings, an empty array shows the text for
  // none. A Kivo doesn't wait, so with null it goes straight to its own text. An unknown camera
  // always waits, since its kind can't be told.
  if (!installation || (!sections && !isKivo(installation))) return <LoadingContainer loading mode={DARK} />;
  return (
    <EnvironmentProvider envOverride="dark">
      {sections?.length ? (
        <Days
          installationId={installation.installationId}
          installationName={installation.name ?? ''}
          sections={sections}
          scrollToPublishEventId={scrollToPublishEventId}
          header={header}
        />
      ) : (
        <NoRecordings isPortable={isKivo(installation)} header={header} />
      )}
    </EnvironmentProvider>
  );
}

type DaysProps = {
  installationId: string;
  installationName: string;
  sections: readonly DaySection[];
  scrollToPublishEventId?: string | null;
  header?: ReactElement;
};

/** Takes no more of the camera than it shows: the rest changes with every report. */
function Days({ sections, scrollToPublishEventId, header, ...installation }: DaysProps) {
  // The camera is looked up inside the selector and only a yes or no comes out. A new report that
  // doesn't change the answer therefore draws nothing again.
  const isInstallRecording = useAppSelector(state =>
    getIsRecordingNow(state, getInstallation(state, installation.installationId)),
  );
  const liveStreamEnabled = useAppSelector(getIsLivestreamingAvailable);
  // These ids and the ones below are used per row to judge whether its livestream accounts are in
  // order.
  const needAttentionRestreamIds = useAppSelector(getYouTubeNeedsAttentionIds);
  const livestreamAuthenticationIds = useAppSelector(getlivestreamAuthenticationIds);
  const livestreamAccounts = useAppSelector(getLivestreamAccounts);
  const livestreamLoading = useAppSelector(getLivestreamLoading);
  // Gets the sections too, as it has to find the recording among them. Its props are spread first,
  // so any prop of the same name written out below would replace them.
  const scrolling = useScrollToRecording(sections, scrollToPublishEventId);

  return (
    <SectionList
      {...scrolling}
      sections={sections}
      keyExtractor={publishEvent => getKey(publishEvent) ?? publishEvent.startTime}
      stickySectionHeadersEnabled
      renderSectionHeader={({ section }) => <DayHeader title={section.title} />}
      renderItem={({ item, index, section }) => {
        // Undefined for the last recording of a day, which thus gets no separator. With three
        // recordings in a day, lines follow the ones at index 0 and 1, and the next day's header
        // comes after index 2.
        const below = section.data[index + 1];
        return (
          <>
            <PublishEventItem
              {...installation}
              isInstallRecording={isInstallRecording}
              liveStreamEnabled={liveStreamEnabled}
              livestreamValid={restreamStatusValid(
                item,
                needAttentionRestreamIds,
                livestreamAuthenticationIds,
              )}
              publishEvent={item}
              livestreamAccounts={livestreamAccounts}
              livestreamLoading={livestreamLoading}
            />
            {/* The list's own separators keep the recordings that they were first drawn with. */}
            {below && <RowSeparator above={item} below={below} />}
          </>
        );
      }}
      ListHeaderComponent={header}
      ListFooterComponent={<View style={styles.end} />}
      style={styles.list}
    />
  );
}

/**
 * Needs an opaque background: the header sticks to the top while the rows pass beneath it.
 */
const DayHeader = ({ title }: { title: string }) => (
  <View style={styles.dayHeader}>
    <PlainText accessibilityRole="header" style={styles.day}>
      {title}
    </PlainText>
  </View>
);

/**
 * A portable camera has a fixed pair of texts. For other cameras the second text depends on
 * whether livestreaming is available. The header stays, and the content scrolls, so a tall header
 * can't push the text out of reach.
 */
function NoRecordings({ isPortable, header }: { isPortable: boolean; header?: ReactElement }) {
  const liveStreamEnabled = useAppSelector(getIsLivestreamingAvailable);
  // Comes from a hook, so it has to be called for both kinds of camera, even though each uses just
  // some of the texts.
  const texts = useI18n({
    kivoReady: 'installation.publishEventList.kivoReady',
    kivoPlaceholder: 'installation.publishEventList.kivoPlaceholder',
    noScheduledRecordings: 'installation.publishEventList.noScheduledRecordings',
    withLivestream: 'installation.publishEventList.automaticallyRecordLiveStreamEnabled',
    withoutLivestream: 'installation.publishEventList.automaticallyRecordLiveStreamDisabled',
  });
  const fixedText = liveStreamEnabled ? texts.withLivestream : texts.withoutLivestream;
  return (
    <ScrollView style={styles.list} contentContainerStyle={styles.fullHeight}>
      {header}
      <View style={styles.empty}>
        <Text level="small" color="subtle" alignment="center" accessibilityRole="header" style={styles.bold}>
          {isPortable ? texts.kivoReady : texts.noScheduledRecordings}
        </Text>
        <Text level="small" color="subtle" alignment="center">
          {isPortable ? texts.kivoPlaceholder : fixedText}
        </Text>
      </View>
    </ScrollView>
  );
}

/**
 * fullHeight and the flexGrow of the empty area work together: the content fills at least the
 * screen, and the text is centred in what the header leaves. With longer content both simply grow
 * and scroll.
 */
const styles = StyleSheet.create({
  list: { flex: 1, width: '100%', backgroundColor: ColorsDark.bgLevel1 },
  end: { height: 60 },
  dayHeader: { paddingVertical: 3, paddingHorizontal: SylvoSpace.one, backgroundColor: ColorsDark.bgLevel2 },
  day: { fontSize: 13, lineHeight: 21, color: ColorsDark.contentSubtle },
  fullHeight: { flexGrow: 1 },
  // The record button lies over the end.
  empty: { flexGrow: 1, justifyContent: 'center', padding: SylvoSpace.two, paddingBottom: 64 },
  bold: { fontWeight: 'bold' },
});
