import { DateUtil } from './DateUtil';

/** As hours, minutes and seconds of a day: "01:02:05". Longer times begin anew after 24 hours. */
export function formatTime(seconds: number): string {
  return new Date(seconds * 1000).toISOString().slice(11, 19);
}

/** The whole seconds since then; 0 for a time still to come. */
export function getElapsedSeconds(since: Date | string | number): number {
  const elapsedMs = Date.now() - DateUtil.convertToEpochTime(since);
  return elapsedMs > 0 ? Math.floor(elapsedMs / 1000) : 0;
}

export function getFormattedElapsedTime(since: Date | string | number): string {
  return formatTime(getElapsedSeconds(since));
}
