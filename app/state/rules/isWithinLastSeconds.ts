import { DateUtil } from './DateUtil';

/** False for a missing time and for a text that is no time. */
export function isWithinLastSeconds(time: string | null | undefined, seconds: number): boolean {
  if (!time) return false;
  return DateUtil.convertToEpochTime(time) > Date.now() - seconds * 1000;
}
