/*
 * Draws a warning box with the team, date and times of each overlapping recording, and hands the
 * warning over to be spoken as well. With an empty list it draws nothing, so RecordingLength can
 * keep it in place and simply pass on what it has. Its colours are the light ones, whatever theme
 * surrounds it.
 */
import { StyleSheet, View } from 'react-native';
import { fontWeight } from '@/app/components/AppStyles';
import { useSpokenMessage } from '@/app/components/hooks/useSpoken';
import { useI18n } from '@/app/i18n/useI18n';
import { writeDate } from '@/app/i18n/writeDate';
import type { OverlappingPublishEvent } from '@/app/state/records/OverlappingPublishEvent';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import Note from '@/sylvo/components/notifications/Note.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

/** Names the other recordings at the same time. */
export function OverlappingWarning({
  overlappingEvents,
}: {
  /**
   * The ids serve as keys and must differ. An unknown team or school leaves its part of the name
   * blank. Only the day of the start is written, so a recording from 23:00 to 01:00 shows the
   * first day alone.
   */
  overlappingEvents: readonly OverlappingPublishEvent[];
}) {
  const texts = useI18n({
    overlaps: 'recordingCrud.thisEventOverlapsEvent',
    allAreRecorded: 'recordingCrud.eventsWillRecordUpload',
  });
  // Stands before the early return because hooks must run in the same order on each render.
  // Without an overlap it gets false in place of a text.
  useSpokenMessage(overlappingEvents.length > 0 && texts.overlaps);
  if (!overlappingEvents.length) return null;
  return (
    <EnvironmentProvider envOverride="light">
      <View style={styles.notice}>
        <Note type="warning">{texts.overlaps}</Note>
        <View style={styles.indented}>
          {overlappingEvents.map(({ id, team, userEnteredStartTime, userEnteredStopTime }) => (
            <View key={id}>
              <Text level="small" style={styles.team}>
                {`${team?.school?.shortName ?? ''} ${team?.teamName ?? ''}`}
              </Text>
              <Text level="small">{writeDate(userEnteredStartTime, 'date')}</Text>
              <Text level="small">
                {`${writeDate(userEnteredStartTime, 'tightTime')} - ${writeDate(userEnteredStopTime, 'tightTime')}`}
              </Text>
            </View>
          ))}
          <Text level="small">{texts.allAreRecorded}</Text>
        </View>
      </View>
    </EnvironmentProvider>
  );
}

const styles = StyleSheet.create({
  notice: { gap: SylvoSpace.half, padding: SylvoSpace.one, backgroundColor: ColorsLight.utilityWarningBg },
  /** As far as the note's text is from its icon's edge. */
  indented: { gap: SylvoSpace.half, marginLeft: SylvoSpace.two },
  team: { fontWeight: fontWeight.bold },
});
