import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import 'dayjs/locale/de';
import 'dayjs/locale/es';
import 'dayjs/locale/fr';
import 'dayjs/locale/it';
import 'dayjs/locale/pt';
import 'dayjs/locale/x-pseudo';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import calendar from 'dayjs/plugin/calendar';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import updateLocale from 'dayjs/plugin/updateLocale';

// "Do", which French needs for the first of a month: "1er janvier", but "2 janvier".
dayjs.extend(advancedFormat);
dayjs.extend(calendar);
dayjs.extend(localizedFormat);
dayjs.extend(updateLocale);
// Amounts are cut down to whole units: 119 minutes are "1 hour". Each limit counts in the unit `d`
// of its row or of the nearest row above that names one.
dayjs.extend(relativeTime, {
  rounding: Math.floor,
  thresholds: [
    { l: 's', r: 59, d: 'second' },
    { l: 'm', r: 119 },
    { l: 'mm', r: 59, d: 'minute' },
    { l: 'h', r: 119 },
    { l: 'hh', r: 23, d: 'hour' },
    { l: 'd', r: 47 },
    { l: 'dd', r: 29, d: 'day' },
    { l: 'M', r: 59 },
    { l: 'MM', r: 11, d: 'month' },
    { l: 'y', r: 23 },
    { l: 'yy', d: 'year' },
  ],
});
dayjs.updateLocale('en', {
  relativeTime: { m: '1 minute', h: '1 hour', d: '1 day', M: '1 month', y: '1 year' },
});

/**
 * A date that writes itself in the words of a locale. One whose words aren't imported above has English
 * dates, as most of its texts are.
 */
export function localDate(date: ConfigType, locale: string): Dayjs {
  // Asked for 'de-DE' while it only knows 'de', dayjs would turn every date of the app German.
  const known = [locale.toLowerCase(), locale.replace(/-.*/, '')].find(name => name in dayjs.Ls);
  return dayjs(date).locale(known ?? 'en');
}

/** The shortest wording that still tells when it was, or nothing for an unreadable date. */
export function timeAgo(date: Dayjs, now: Dayjs): string | undefined {
  if (!date.isValid()) return undefined;
  if (now.diff(date, 'minute') < 60) return date.from(now);
  if (date.isSame(now, 'day')) return date.format('LT');
  if (date.isSame(now.subtract(1, 'day'), 'day')) return date.calendar(now);
  if (date.isSame(now, 'week')) return date.format('dddd [at] LT');
  if (date.isSame(now, 'month')) return date.format('MMM D [at] LT');
  return date.format(date.isSame(now, 'year') ? 'MMM D' : 'MMM D[,] YYYY');
}
