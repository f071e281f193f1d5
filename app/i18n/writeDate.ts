import type { ConfigType } from 'dayjs';
import type { furtherTexts } from './furtherTexts';
import { localDate } from './localDates';
import { OstrelI18n } from './OstrelI18n';

type DateFormat = Exclude<keyof typeof furtherTexts.en.dates, 'locale'>;

/** A date in the language of the app's texts, which on some phones isn't the one of `formatDate`. */
export function writeDate(date: ConfigType, format: DateFormat): string {
  return localDate(date, OstrelI18n.t('dates.locale')).format(OstrelI18n.t(`dates.${format}`));
}
