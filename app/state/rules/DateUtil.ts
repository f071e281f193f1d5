/**
 * Converts between dates, texts and epoch milliseconds, and works out when an event ends from its
 * start and length.
 */
const MS_PER_MINUTE = 60_000;

type DateValue = Date | string | number;

export const DateUtil = {
  isDate(value: unknown): value is Date {
    return value instanceof Date;
  },

  convertToDate(value: DateValue): Date {
    // A Date comes back as the same object, not a copy, so changing the result changes the input.
    return DateUtil.isDate(value) ? value : new Date(value);
  },

  convertToEpochTime(value: DateValue): number {
    return DateUtil.convertToDate(value).getTime();
  },

  getEventEndDateTime(start: Date, lengthInMinutes: number): Date {
    return new Date(start.getTime() + lengthInMinutes * MS_PER_MINUTE);
  },
};
