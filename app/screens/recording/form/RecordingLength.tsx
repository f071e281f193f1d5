/*
 * Edits two values it doesn't own, the start and the length. Each change goes out through a
 * callback and comes back as a prop, while only the picker's visibility and its earliest time are
 * state here. The switch, the pickers and the app's return to the foreground can all set a start,
 * and each ends in onStartDateTimeChange. Without canEdit the same values are grey text whose
 * presses are merely logged.
 */
import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, Switch, Text, TouchableOpacity, View } from 'react-native';
import { useI18n } from '@/app/i18n/useI18n';
import { writeDate } from '@/app/i18n/writeDate';
import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { useTimeZone } from '@/app/screens/recording/useTimeZone';
import type { OverlappingPublishEvent } from '@/app/state/records/OverlappingPublishEvent';
import { DateTimeSpinner } from '@/platform/dateTimePicker';
import { foreground } from '@/platform/foreground';
import type { LogAttributes } from '@/platform/nativeLogger.types';
import { os } from '@/platform/os';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { useColors } from '@/sylvo/components/theme/theme';
import { DateTimePickerAndroid } from './DateTimePickerAndroid';
import { DetailRow } from './DetailRow';
import { MinutesPicker } from './MinutesPicker';
import { OverlappingWarning } from './OverlappingWarning';

type RecordingLengthProps = {
  /** Null: at once. */
  startDateTime?: Date | null;
  lengthInMinutes: number;
  /** The lengths on offer. */
  optionsInMinutes: readonly number[];
  /**
   * Covers the time and the length. Whether the switch for starting at once is shown goes by
   * canStartNow.
   */
  canEdit: boolean;
  /** A recording that was planned for a time can't become one that starts at once. */
  canStartNow: boolean;
  overlappingEvents: readonly OverlappingPublishEvent[];
  /** Go with every usage event. */
  loggingAttributes?: LogAttributes;
  /**
   * Also called without a press, when the app returns to the foreground after the start has
   * passed.
   */
  onStartDateTimeChange: (start: Date | null) => void;
  onLengthChange: (minutes: number) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  testID?: string;
};

/** When a recording starts and how long it lasts. The form keeps both. */
export function RecordingLength(props: RecordingLengthProps) {
  // As the key, a new time zone mounts the editor afresh: the picker closes and the minimum is
  // taken again. The start and the length survive, because the form keeps them.
  const timeZone = useTimeZone();
  return <StartAndLength key={timeZone} {...props} />;
}

function StartAndLength({
  startDateTime,
  lengthInMinutes,
  optionsInMinutes,
  canEdit,
  canStartNow,
  overlappingEvents,
  loggingAttributes,
  onStartDateTimeChange,
  onLengthChange,
  onLayout,
  testID = 'recording-length-section',
}: RecordingLengthProps) {
  const { baseBlack, bgLevel0, bgLevel0Accent, contentNonessential } = useColors();
  const texts = useI18n({
    startNow: 'recordingCrud.recordingLength.startNow',
    time: 'recordingCrud.recordingLength.time',
    length: 'recordingCrud.recordingLength.length',
    minutes: 'recordingCrud.recordingLength.minutes',
  });
  // Derived from the date, so that the switch and the start can't disagree. Undefined counts as at
  // once, just like null.
  const startNow = !startDateTime;
  // Not enough by itself to show the picker, which also needs a start and canEdit.
  const [showDateTimePicker, setShowDateTimePicker] = useState(false);
  // The function form takes the time on the first render only. Later the minimum moves when the
  // switch is used or the app comes to the foreground, and not with each render.
  const [minimumDateTime, setMinimumDateTime] = useState(() => new Date());

  const log = (func: Func, op: Op) => logEvent(func, op, loggingAttributes);

  // Works from startNow as it was before the press. If it was on, the switch is going off:
  // Disabled is logged, and at 14:37:25 the start becomes 14:37:00. If it was off, the start
  // becomes null.
  function toggleStartNow() {
    // Taken once for both the minimum and the start, so that the new start can't lie before the
    // minimum.
    const minute = currentMinute();
    log(startNow ? Func.Disabled : Func.Enabled, Op.StartNow);
    // Otherwise a picker left open would be back as soon as the switch is turned off again.
    setShowDateTimePicker(false);
    setMinimumDateTime(minute);
    onStartDateTimeChange(startNow ? minute : null);
  }

  // Serves both pickers and moveOutOfPast, so on Android a start that is moved out of the past
  // also takes away the picker opened for the old one.
  function chooseStart(start: Date) {
    // Android's dialogs are over, while the spinner goes on turning.
    if (os.name !== 'ios') setShowDateTimePicker(false);
    onStartDateTimeChange(start);
  }

  // The phone may have lain in a pocket until after the start.
  const moveOutOfPast = useEffectEvent(() => {
    // With a start at 18:00, a return at 18:05:40 moves it to 18:05. A return at 18:00:40 gives
    // 18:00, which is not later than the start, so it stays.
    const minute = currentMinute();
    setMinimumDateTime(minute);
    // A start at once has nothing to move, and one that can't be edited is left alone even when it
    // has passed.
    if (canEdit && startDateTime && startDateTime < minute) chooseStart(minute);
  });
  // Subscribes once for as long as the editor is mounted, and passes what subscribe returns to
  // React as the cleanup. The effect event still sees the latest props, which a plain function
  // caught by the empty list would not.
  useEffect(() => foreground.subscribe(() => moveOutOfPast()), []);

  const greyText = [styles.value, { color: contentNonessential }];
  const startText =
    startDateTime && `${writeDate(startDateTime, 'date')}   ${writeDate(startDateTime, 'time')}`;

  return (
    <View
      testID={testID}
      onLayout={onLayout}
      style={[styles.block, { backgroundColor: bgLevel0, borderColor: bgLevel0Accent }]}
    >
      {canStartNow && (
        <DetailRow
          testID="startNowTestID"
          title={texts.startNow}
          valueComponent={
            <Switch
              accessibilityLabel={texts.startNow}
              testID="start-now-switch"
              value={startNow}
              onValueChange={toggleStartNow}
            />
          }
        />
      )}
      {startDateTime && (
        <DetailRow
          testID="dateTimeRowTestID"
          title={texts.time}
          valueComponent={
            canEdit ? (
              <TouchableOpacity
                accessibilityRole="button"
                aria-expanded={showDateTimePicker}
                testID="date-picker"
                onPress={() => setShowDateTimePicker(!showDateTimePicker)}
                style={styles.start}
              >
                <Text style={[styles.value, { color: baseBlack }]}>{startText}</Text>
              </TouchableOpacity>
            ) : (
              <Text onPress={() => log(Func.Clicked, Op.RecordingStartTime)} style={greyText}>
                {startText}
              </Text>
            )
          }
        />
      )}
      {startDateTime &&
        canEdit &&
        showDateTimePicker &&
        (os.name === 'ios' ? (
          <DateTimeSpinner
            testID="datePickerTestID"
            value={startDateTime}
            minimum={minimumDateTime}
            onChange={chooseStart}
          />
        ) : (
          <DateTimePickerAndroid
            dateTime={startDateTime}
            minimumDateTime={minimumDateTime}
            onChange={chooseStart}
          />
        ))}
      <View style={{ height: 1, backgroundColor: bgLevel0Accent }} />
      <DetailRow
        testID="lengthRowTestID"
        title={texts.length}
        style={styles.lengthRow}
        valueComponent={
          canEdit ? (
            <MinutesPicker
              lengthInMinutes={lengthInMinutes}
              optionsInMinutes={optionsInMinutes}
              onLengthChange={onLengthChange}
            />
          ) : (
            <Text onPress={() => log(Func.Clicked, Op.RecordingLength)} style={greyText}>
              {`${lengthInMinutes} ${texts.minutes}`}
            </Text>
          )
        }
      />
      <OverlappingWarning overlappingEvents={overlappingEvents} />
    </View>
  );
}

/**
 * Drops seconds and milliseconds, so that a start in the running minute doesn't count as past.
 */
function currentMinute(): Date {
  return dayjs().startOf('minute').toDate();
}

const styles = StyleSheet.create({
  block: { width: '100%', borderTopWidth: 1, borderBottomWidth: 1 },
  start: { flexShrink: 1, minHeight: 44, justifyContent: 'center' },
  value: { fontSize: 17, paddingVertical: SylvoSpace.quarter },
  lengthRow: { minHeight: 60, paddingVertical: SylvoSpace.half },
});
