import { settings } from '@/settings';

/** The maker's website, as the texts name it. */
export const website = settings.productionBaseUrl.replace(/^https?:\/\/|\/$/g, '');
