import type { RootState } from '@/app/state/RootState';
import { settings } from '@/settings';

const [testDomainName = ''] = settings.testDomain.split('.');

/** The cloud that the app talks to. Ends with "/". */
export function getBaseUrl(state: RootState): string {
  return state.system.baseUrl;
}

/** What all cloud requests begin with. Has no "/" at its end. */
export function getBaseUrlV2(state: RootState): string {
  return `${getBaseUrl(state)}api/v2`;
}

/** The administration of the same cloud. Ends with "/". */
export function getBaseAdminUrl(state: RootState): string {
  const url = getBaseUrl(state);
  return url.includes(testDomainName)
    ? url.replace(`.${testDomainName}`, `.admin.${testDomainName}`)
    : url.replace('://www', '://admin');
}
