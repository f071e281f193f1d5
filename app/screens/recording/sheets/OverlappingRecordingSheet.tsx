/*
 * Asks about an overlap as soon as the store's list of overlapping recordings is filled while this
 * screen is in front, and shows the overlapping recording next to what the open form would save.
 * That list drives the sheet: a new one that isn't empty opens it, and an answer, a dismissal or
 * leaving the screen dispatches its clearing. Saving clears the list first and then dispatches the
 * add or the update, with a callback that closes the screens. The proposed event isn't stored
 * anywhere; it is worked out from the form on each render, and from the clock if the form has no
 * start time.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { fontWeight } from '@/app/components/AppStyles';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { clearOverlappingRecordingsSheet, saveNewRecording, updateRecording } from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { writeDate } from '@/app/i18n/writeDate';
import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { useCloseScreen } from '@/app/screens/recording/form/useCloseScreen';
import { subscribeToSeconds } from '@/app/screens/recording/subscribeToSeconds';
import type { OverlappingPublishEvent } from '@/app/state/records/OverlappingPublishEvent';
import { DateUtil } from '@/app/state/rules/DateUtil';
import { getPrettyTime } from '@/app/state/rules/publishEventTexts';
import { getIsEditingRecording, getOpenForm } from '@/app/state/selectors/recordingForms';
import { getTeam } from '@/app/state/selectors/teams';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import Note from '@/sylvo/components/notifications/Note.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { QuestionSheet } from './QuestionSheet';

type OverlappingRecordingSheetProps = {
  /** The sheet is on a screen that was opened from the form. Saving closes both. */
  isAboveForm?: boolean;
};

/** Opens when the recording that is being saved overlaps another one, and asks whether to save it all the same. */
export function OverlappingRecordingSheet({ isAboveForm = false }: OverlappingRecordingSheetProps) {
  const dispatch = useAppDispatch();
  const closeScreen = useCloseScreen();
  const isFocused = useIsFocused();
  const isEditMode = useAppSelector(getIsEditingRecording);
  const newEvent = useProposedEvent();
  const overlaps = useAppSelector(({ newRecording }) => newRecording.overlappingRecordings);
  // What there is before the first check was found for another form.
  const [formerOverlaps] = useState(overlaps);
  // Lists are compared by identity, not by content. A list of one that was there on mounting gives
  // false for as long as it stays, while another array of one that is set later gives true, even
  // if it names the same recording.
  const isOpen = isFocused && overlaps.length > 0 && overlaps !== formerOverlaps;

  // The list is empty while the sheet slides away, and its content must not go first.
  const [shownEvent, setShownEvent] = useState(overlaps[0]);
  const existingEvent = overlaps[0] ?? shownEvent;
  // Setting state while rendering makes React render again at once, before the children are drawn.
  // The condition keeps this from looping: on the second pass both are the same. With an empty
  // list existingEvent is shownEvent itself, so nothing is set.
  if (existingEvent !== shownEvent) setShownEvent(existingEvent);

  // Another screen in front ends the question, and a full list would keep the next one from being asked.
  useEffect(() => {
    // The cleanup is what does the work: it runs when isFocused turns false and also when the
    // sheet is unmounted in front. While the screen is in the background no cleanup is registered,
    // so it can't clear a list that another screen is asking about.
    if (!isFocused) return;
    return () => {
      dispatch(clearOverlappingRecordingsSheet());
    };
  }, [dispatch, isFocused]);

  const texts = useI18n({
    title: 'recordingCrud.overlappingEvents',
    existingEvent: 'recordingCrud.existingEvent',
    eventsWillRecordUpload: 'recordingCrud.eventsWillRecordUpload',
  });
  const textsOfNew = useI18n({
    event: 'recordingCrud.newEvent',
    notice: 'recordingCrud.ifAddEvent',
    edit: 'recordingCrud.editNewEvent',
    save: 'recordingCrud.addNewEvent',
  });
  const textsOfEdited = useI18n({
    event: 'recordingCrud.updatedEvent',
    notice: 'recordingCrud.ifUpdateEvent',
    edit: 'recordingCrud.editEvent',
    save: 'recordingCrud.updateEvent',
  });
  // Both sets of texts are looked up on each render, as hooks may not be called conditionally, and
  // the choice is made only here.
  const own = isEditMode ? textsOfEdited : textsOfNew;

  /** Empties the list at once: saving removes the sheet before it has slid away. */
  function close(func: Func) {
    // Both events are those of the render that made this handler, so the clearing below can't
    // change what is logged. existingEvent is undefined as long as no overlap has been seen, hence
    // the optional chaining.
    logEvent(func, Op.OverlappingEventsSheet, {
      teamId: newEvent.team?.teamId,
      startTime: newEvent.userEnteredStartTime.toString(),
      stopTime: newEvent.userEnteredStopTime.toString(),
      isEditMode,
      overlappingTeamId: existingEvent?.team?.teamId,
      overlappingStartTime: existingEvent?.userEnteredStartTime,
      overlappingStopTime: existingEvent?.userEnteredStopTime,
    });
    dispatch(clearOverlappingRecordingsSheet());
  }

  function save() {
    // The screens are closed by the callback that goes along with the save, not by this function.
    // Above the form the count is 2, for this screen and the form below it; on the form itself it
    // is 1.
    const onSaved = () => closeScreen(isAboveForm ? 2 : 1);
    close(isEditMode ? Func.Updated : Func.Added);
    dispatch(isEditMode ? updateRecording(onSaved) : saveNewRecording(onSaved));
  }

  // Saving is the one answer that closes screens from here. The edit answer and leaving the sheet
  // both just clear the list, and differ only in the Func that is logged.
  return (
    <QuestionSheet
      isOpen={isOpen}
      height={540}
      title={texts.title}
      onLeave={() => close(Func.Dismissed)}
      answers={[
        { text: own.edit, buttonType: 'secondary', onPress: () => close(Func.Edit) },
        { text: own.save, buttonType: 'primary', onPress: save },
      ]}
    >
      <Note type="warning" style={styles.notice}>
        <Text color="warning" style={styles.bold}>
          {own.notice}
        </Text>
        {` + ${texts.eventsWillRecordUpload}`}
      </Note>
      {existingEvent && <EventDetails title={texts.existingEvent} event={existingEvent} />}
      <EventDetails title={own.event} event={newEvent} />
    </QuestionSheet>
  );
}

/**
 * Lets one component draw both events. The proposed one has nothing but a team and two times, so
 * no more than that is asked for, and the times may be Date objects or strings.
 */
type EventTimes = { userEnteredStartTime: Date | string; userEnteredStopTime: Date | string };

type EventDetailsProps = { title: string; event: Pick<OverlappingPublishEvent, 'team'> & EventTimes };

function EventDetails({ title, event }: EventDetailsProps) {
  // A missing team or school leaves its part of the line blank. Only the date of the start is
  // written, so an event from 23:00 to 01:00 stands under the day on which it began.
  const { team, userEnteredStartTime: start, userEnteredStopTime: stop } = event;
  return (
    <View style={styles.event}>
      <Text style={styles.bold}>{title}</Text>
      <Text>{`${team?.school?.shortName ?? ''} ${team?.teamName ?? ''}`}</Text>
      <Text>{writeDate(start, 'date')}</Text>
      <Text>{`${getPrettyTime(start)} - ${getPrettyTime(stop)}`}</Text>
    </View>
  );
}

/** What the open form would save. */
function useProposedEvent() {
  const { lengthInMinutes, selectedTeamId, startDateTime } = useAppSelector(getOpenForm);
  const team = useAppSelector(state => getTeam(state, selectedTeamId));
  // The snapshot is a whole number of minutes, so the check made every second leads to a new
  // render only when the minute changes. The time in milliseconds would differ at nearly every
  // check and render the sheet each second.
  const minute = useSyncExternalStore(subscribeToSeconds, getMinute);
  // Without a start time in the form the event starts at the current minute, rounded down: 125,000
  // ms gives minute 2, and so a start at 120,000 ms. The Date is then a new object on each render,
  // so don't compare it by identity.
  const start = startDateTime ?? new Date(minute * MS_PER_MINUTE);
  return {
    team,
    userEnteredStartTime: start,
    userEnteredStopTime: DateUtil.getEventEndDateTime(start, lengthInMinutes),
  };
}

const MS_PER_MINUTE = 60_000;
const getMinute = () => Math.floor(Date.now() / MS_PER_MINUTE);

const styles = StyleSheet.create({
  notice: {
    marginVertical: SylvoSpace.oneAndHalf,
    marginHorizontal: SylvoSpace.one,
    padding: SylvoSpace.half,
    backgroundColor: ColorsLight.utilityWarningBg,
  },
  bold: { fontWeight: fontWeight.bold },
  event: { marginHorizontal: SylvoSpace.one, marginBottom: SylvoSpace.oneAndHalf },
});
