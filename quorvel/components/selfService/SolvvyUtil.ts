/*
 * Turns the app's sport IDs, school types and subscriptions into the names and phone numbers that
 * the support page is given. Most names are derived by splitting an identifier at its capitals.
 * Exceptions are settled before that, by a condition or a table.
 */
import { SportID } from '@/quorvel/http/SportID';
import { settings } from '@/settings';

export const OSTREL_SUPPORT_PHONE_NUMBERS = {
  PLATINUM: settings.platinumSupportPhoneNumber,
  RECRUITING: settings.supportPhoneNumber,
  GENERAL: settings.supportPhoneNumber,
};

/** Speaks the language of Solvvy, the service behind the support page: it knows sports and schools by these names. */
export const SolvvyUtil = {
  getSolvvySport,
  getSolvvyOrgClass,
  getOstrelSupportPhoneNumber,
  isSolvvyLoadError,
};

/** Nothing for a sport that is newer than this app. */
function getSolvvySport(sportId: SportID): string | undefined {
  const name: string | undefined = SportID[sportId];
  // Recruiting sports keep their identifier unsplit, so this must come before the words are
  // separated.
  if (name === undefined || name.includes('Recruiting')) return name;
  if (sportId === SportID.Football) return 'American Football';
  // `TrackAndField` becomes 'Track And Field', then 'Track & Field'.
  return toWords(name).replace('And', '&');
}

function getSolvvyOrgClass(organizationType: string): string {
  return orgClasses.get(organizationType) ?? toWords(organizationType);
}

function getOstrelSupportPhoneNumber(isPlatinum: boolean, teamPackage: string): string {
  if (isPlatinum) return OSTREL_SUPPORT_PHONE_NUMBERS.PLATINUM;
  return OSTREL_SUPPORT_PHONE_NUMBERS[teamPackage === 'Recruiting' ? 'RECRUITING' : 'GENERAL'];
}

function isSolvvyLoadError(message: unknown): message is { error: unknown } {
  // `in` throws on a primitive and `typeof null` is 'object', so both checks must come first.
  return typeof message === 'object' && message !== null && 'error' in message;
}

const orgClasses = new Map([
  ['CompetitiveCollegeUniversity', 'Competitive College/University'],
  ['JuniorCollege', 'Junior College (US Only)'],
  ['HighSchool', 'High School (US & Canada)'],
  ['MiddleSchool', 'Middle School (US & Canada)'],
  ['SecondarySchool', 'Secondary School (EMEA, APAC & LATAM)'],
  ['Div1UniversityAthletics', 'Div 1 University Athletics (US Only)'],
]);

function toWords(name: string): string {
  // `$&` puts the matched capital back after a space, and `trim` drops the space before the first
  // word. Neighbouring capitals are split too: 'USA' would become 'U S A'.
  return name.replace(/[A-Z]/g, ' $&').trim();
}
