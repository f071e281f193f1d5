import { DateUtil } from './DateUtil';

type Times = {
  /** ISO 8601, like the stop. */
  startTime: string;
  stopTime: string;
};

/** When a recording is to start and stop. Without a start, or with one that was missed, it starts now. */
export function getRecordingTimes(
  chosenStart: Date | null,
  lengthInMinutes: number,
  hasStarted = false,
): Times {
  const now = new Date();
  const start = chosenStart && (hasStarted || chosenStart >= now) ? chosenStart : now;
  return {
    startTime: start.toISOString(),
    stopTime: DateUtil.getEventEndDateTime(start, lengthInMinutes).toISOString(),
  };
}
