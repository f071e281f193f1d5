import { settings } from '@/settings';
import { server } from '@/simulator/server';

const production = settings.productionBaseUrl.replace(/\/$/, '');
const website = [production, `https://*.${settings.testDomain}`];

export const storageAddress = production.replace('://www.', '://storage.');

/** The production host and every host of the test environment show the same world. */
export const cloud = server(website.map(address => `${address}/api/v2`));
export const cloudSite = server(website);
export const adminSite = server([
  production.replace('://www.', '://admin.'),
  `https://*.admin.${settings.testDomain}`,
]);
export const storage = server([storageAddress]);
