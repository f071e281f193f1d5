import { settings } from '@/settings';
import { PROD } from './tables/constants';

const productionHost = PROD.replace(/^https?:\/\/|\/$/g, '');
const productionUrl = new RegExp(`^https?://${escapeDots(productionHost)}/?$`, 'i');

const testUrl = new RegExp(
  `^https?://(www\\.)?[\\w-]+\\.(${escapeDots(settings.testDomainLabel)}\\.)?${escapeDots(settings.testDomain)}/?$`,
  'i',
);

/** Whether a URL is the production cloud's address. */
export function isProdUrl(url: string): boolean {
  return productionUrl.test(url);
}

/** Whether a URL is the address of one of the maker's clouds: production, or a host of the test domain. */
export function isValidOstrelUrl(url: string): boolean {
  return isProdUrl(url) || testUrl.test(url);
}

/**
 * Makes a cloud address out of what an administrator typed. Users' tokens travel there, so it always begins
 * with "https://". Keyboards like to begin it with a capital.
 */
export function normalizeBaseUrl(url: string): string {
  const withoutScheme = url.replace(/^[a-z]+:\/\//i, '').replace(/^[^/]+/, host => host.toLowerCase());
  return `https://${withoutScheme}${withoutScheme.endsWith('/') ? '' : '/'}`;
}

/** Nothing is escaped: the values must be safe to stand in a URL. */
export function addQueryParams(
  url: string,
  params: Readonly<Record<string, string | number | boolean>>,
): string {
  if (!url) return url;
  const pairs = Object.entries(params).map(([name, value]) => `${name}=${value}`);
  return `${url}${url.includes('?') ? '&' : '?'}${pairs.join('&')}`;
}

/** A new URL for every load of an image, so that no cache answers. */
export function uniquifyUrl(url: string): string {
  return addQueryParams(url, { v: Date.now() });
}

function escapeDots(host: string): string {
  return host.replaceAll('.', '\\.');
}
