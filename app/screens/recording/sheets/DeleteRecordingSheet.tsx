/*
 * Asks for confirmation in a sheet that covers half the window, naming the recording, its date and
 * its times, and listing what is deleted along with it. The recording is read from the edit form
 * in the state, so the sheet makes sense only while that form is filled. Both answers, and leaving
 * the sheet in another way, close it through the same local flag. The parent hears of it only
 * after the sheet has closed, and can then unmount it.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { fontWeight } from '@/app/components/AppStyles';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { deleteRecording } from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { writeDate } from '@/app/i18n/writeDate';
import { useCloseScreen } from '@/app/screens/recording/form/useCloseScreen';
import type { LinkedScheduleEntryData } from '@/app/services/api/getLinkedScheduleEntryData';
import { DateUtil } from '@/app/state/rules/DateUtil';
import { getPrettyTime } from '@/app/state/rules/publishEventTexts';
import { getRecordingNameForSelectedOpponentTeam } from '@/app/state/rules/recordingNames';
import { getInstallation } from '@/app/state/selectors/installations';
import { getTeam } from '@/app/state/selectors/teams';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { QuestionSheet } from './QuestionSheet';

type DeleteRecordingSheetProps = {
  /** What goes with the recording when it belongs to a game. */
  linkedScheduleEntryData?: LinkedScheduleEntryData | null;
  /** Once the sheet has closed, however that came about. */
  onClose: () => void;
};

/** Asks before the recording that is being edited is deleted. Opens as soon as it is mounted. */
export function DeleteRecordingSheet({ linkedScheduleEntryData, onClose }: DeleteRecordingSheetProps) {
  const dispatch = useAppDispatch();
  // Obtained here because a hook can't be called inside a button's handler.
  const closeScreen = useCloseScreen();
  const { height } = useWindowDimensions();
  // Starts open, so the parent shows the sheet by mounting it. To ask a second time it has to be
  // mounted afresh, since nothing here sets the flag back to true.
  const [isOpen, setIsOpen] = useState(true);
  // Read straight from the edited recording and not from whichever form is open, as only an
  // existing recording can be deleted.
  const form = useAppSelector(({ editRecording }) => editRecording);
  const { lengthInMinutes, publishEventName, selectedOpponent, startDateTime } = form;
  // The camera may not be in the state, and the name is then built with an empty string.
  const installationName = useAppSelector(state => getInstallation(state, form.installationId)?.name ?? '');
  const team = useAppSelector(state => getTeam(state, form.selectedTeamId));
  // A name that the user gave comes first. An empty one falls through to a name made from the
  // camera, the team and the opponent.
  const name =
    publishEventName || getRecordingNameForSelectedOpponentTeam(installationName, team, selectedOpponent);
  const texts = useI18n({
    title: 'recordingCrud.deleteEventHeader',
    includes: 'recordingCrud.linkedScheduleEntryInfo',
    notice: 'recordingCrud.deleteEventNotice',
    cancel: 'recordingCrud.closeSheetButton',
    confirm: 'recordingCrud.deleteEventButton',
  });
  // Only starts the closing. The parent's onClose follows from onClosed, so calling it here as
  // well would report the same closing twice.
  const close = () => setIsOpen(false);
  // The form stores a start and a length, not an end. A recording that starts at 12:00 and lasts
  // 120 minutes is shown as ending at 14:00.
  const stopDateTime = DateUtil.getEventEndDateTime(startDateTime, lengthInMinutes);

  return (
    <QuestionSheet
      isOpen={isOpen}
      height={height / 2}
      title={texts.title}
      titleTestID="deleteRecordingSheetHeader"
      onLeave={close}
      onClosed={onClose}
      answers={[
        { testID: 'cancelButton', text: texts.cancel, buttonType: 'subtle', onPress: close },
        {
          testID: 'deleteButton',
          text: texts.confirm,
          buttonType: 'destroy',
          // The sheet closes at once and doesn't wait for the deletion. Leaving the edit screen is
          // handed to the deletion as a callback, so this handler doesn't close that screen
          // itself.
          onPress() {
            close();
            dispatch(deleteRecording(closeScreen));
          },
        },
      ]}
    >
      <View testID={`eventName-${publishEventName}`} style={styles.event}>
        <Text style={styles.bold}>{name}</Text>
        <Text>
          {writeDate(startDateTime, 'date')} {getPrettyTime(startDateTime)} - {getPrettyTime(stopDateTime)}
        </Text>
        {linkedScheduleEntryData && (
          <>
            <Text style={styles.includes}>{texts.includes}</Text>
            <View style={styles.list}>
              {linkedScheduleEntryData.associatedData?.map((entry, index) => (
                <Text key={entry} testID={`associatedData-${index}`}>
                  <Text style={styles.bold}>•</Text> {entry}
                </Text>
              ))}
            </View>
            <Text>{texts.notice}</Text>
          </>
        )}
      </View>
    </QuestionSheet>
  );
}

/**
 * The list has less space on its left than the event has around it, which sets the entries
 * slightly in from the text above them.
 */
const styles = StyleSheet.create({
  event: { marginVertical: SylvoSpace.oneAndHalf, marginHorizontal: SylvoSpace.one },
  bold: { fontWeight: fontWeight.bold },
  includes: { marginTop: SylvoSpace.one },
  list: { marginVertical: SylvoSpace.half, marginLeft: SylvoSpace.half },
});
