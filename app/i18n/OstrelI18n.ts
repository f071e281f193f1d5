import type { ConfigType } from 'dayjs';
import { languages } from '@/platform/languages';
import { appLocaleTranslations } from './appLocaleTranslations';
import type { appTexts } from './appTexts.en';
import { frameworkLabels } from './frameworkLabels';
import type { frameworkTexts } from './frameworkTexts.en';
import { furtherTexts } from './furtherTexts';
import { localDate, timeAgo } from './localDates';
import { supportedLocaleTranslations } from './supportedLocaleTranslations';

/**
 * Every key that `t` knows. A key put together at run time is checked as well, if its parts are typed:
 * `calibration.pitchSizes.${size}.name` is one for a `size` of type '11v11' | '9v9'.
 */
export type TextKey =
  | KeyOf<typeof appTexts>
  | KeyOf<typeof frameworkTexts>
  | KeyOf<typeof frameworkLabels.en>
  | KeyOf<typeof furtherTexts.en>;

type KeyOf<Table> = {
  [Name in keyof Table & string]: Table[Name] extends string | { other: string }
    ? Name
    : `${Name}.${KeyOf<Table[Name]>}`;
}[keyof Table & string];

/** Values for the placeholders of a text. `count` picks the plural form too, `locale` another language. */
export type TextValues = {
  [placeholder: string]: string | number | undefined;
  count?: number;
  locale?: string;
};

type TextTable = { readonly [name: string]: string | TextTable };

type TextLookup = {
  initialized: boolean;
  /** For development: marks each text that goes through `t`, doubles its length or shows its key. */
  debugLocaleOverride?: 'pseudo' | 'pseudo-double-length' | 'keys';
  /** Once, with the first tables. */
  init(): void;
  /** Has no effect: only `debugLocaleOverride` switches a debug mode on. */
  setDebugLocale(locale: string): void;
  /**
   * Adds tables by locale, to be read when a text of theirs is asked for. A top-level group replaces the
   * locale's group of that name whole.
   */
  loadTranslations(translations: Record<string, TextTable>): void;
  /** Chooses the first of the phone's languages that has a table, even one without texts of the app. */
  refreshLocale(): void;
  t(key: TextKey, values?: TextValues): string;
  formatDate(date: ConfigType, format: string): string;
  dateFromNow(date: ConfigType): string;
  timeAgoDescription(date: ConfigType, now?: ConfigType): string | undefined;
};

/** What has been loaded for each locale, the latest first. */
const tables = new Map<string, Record<string, TextTable>[]>();
let currentLocale = 'en';
let dateLocale = 'en';

export const OstrelI18n: TextLookup = {
  initialized: false,

  init() {
    if (OstrelI18n.initialized) return;
    OstrelI18n.refreshLocale();
    OstrelI18n.initialized = true;
  },

  setDebugLocale() {},

  loadTranslations(translations) {
    OstrelI18n.init();
    for (const locale of Object.keys(translations)) {
      tables.set(locale, [translations, ...(tables.get(locale) ?? [])]);
    }
    OstrelI18n.refreshLocale();
  },

  refreshLocale() {
    const locale = languages
      .preferred()
      .flatMap(tagsFor)
      .find(tag => tables.has(tag));
    if (locale) currentLocale = locale;
    dateLocale = OstrelI18n.debugLocaleOverride?.startsWith('pseudo') ? 'x-pseudo' : (locale ?? 'en');
  },

  t(key, values = {}) {
    switch (OstrelI18n.debugLocaleOverride) {
      case 'keys':
        return key;
      case 'pseudo':
        return withAccents(lookUp(key, { ...values, locale: 'en' }));
      case 'pseudo-double-length':
        return withAccents(lookUp(key, { ...values, locale: 'en' })).repeat(2);
      default:
        return lookUp(key, values);
    }
  },

  formatDate: (date, format) => localDate(date, dateLocale).format(format),
  dateFromNow: date => localDate(date, dateLocale).fromNow(),
  timeAgoDescription: (date, now) => timeAgo(localDate(date, dateLocale), localDate(now, dateLocale)),
};

// Here, and not at the app's start, because some files look texts up while they load.
OstrelI18n.loadTranslations(supportedLocaleTranslations);
OstrelI18n.loadTranslations(frameworkLabels);
OstrelI18n.loadTranslations(appLocaleTranslations);
OstrelI18n.loadTranslations(furtherTexts);

/** The tags that may serve a language, best first: 'de-AT' and 'de'. */
function tagsFor(language: string): string[] {
  const withoutRegion = language.replace(/-([A-Z]{2}|\d{3})$/, '');
  // Phones name Simplified Chinese by its script, in any region ('zh-Hans-SG'); its table has a country.
  return [language, withoutRegion === 'zh-Hans' ? 'zh-CN' : withoutRegion];
}

function lookUp(key: string, values: TextValues): string {
  const locale = values.locale ?? currentLocale;
  for (const tag of [...shortened(locale), 'en']) {
    const text = textAt(key, tag, values.count);
    if (text !== undefined) {
      return text.replace(/{{(\w+)}}/g, (_placeholder, name: string) => String(values[name] ?? ''));
    }
  }
  return `[${locale}: ${key}]`;
}

/** 'es-MX' and 'es': a country's table holds only what differs from its language's. */
function shortened(locale: string): string[] {
  const parts = locale.split('-');
  return parts.map((_part, index) => parts.slice(0, parts.length - index).join('-'));
}

function textAt(key: string, locale: string, count?: number): string | undefined {
  const [group = '', ...names] = key.split('.');
  const translations = tables.get(locale)?.find(loaded => loaded[locale]?.[group] !== undefined);
  let found = translations?.[locale]?.[group];
  for (const name of names) {
    found = typeof found === 'object' ? found[name] : undefined;
  }
  if (typeof found !== 'object') return found;
  const form = (count === 0 && found.zero) || (count === 1 && found.one) || found.other;
  return typeof form === 'string' ? form : undefined;
}

function withAccents(text: string): string {
  return text.replace(/[aeiou]/gi, vowel => `${vowel}\u0301`);
}
