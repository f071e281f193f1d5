import { settings } from '@/settings';

export const DEFAULT_API_URL = settings.productionBaseUrl;

/** What stands between a server's address and the path of a request. */
export enum APILevel {
  None = '/',
  V2 = '/api/v2/',
  V3 = '/api/v3/',
  V4 = '/api/v4/',
}

/** Takes one "/" away from each end. With `trailing`, there is one at the end in any case. */
export function slashes(path: string, trailing = false): string {
  const withoutEnds = path.replace(/^\//, '').replace(/\/$/, '');
  return trailing ? `${withoutEnds}/` : withoutEnds;
}

/** Nobody's password goes over an open line, however the server's address was typed. */
export function toHTTPSURL(url: string): string {
  return url.replace(/http:/i, 'https:');
}

const testDomain = new RegExp(
  `^([^/]*//[^/?#]*\\.)(?=${settings.testDomain.replaceAll('.', '\\.')}(?:[:/?#]|$))`,
  'i',
);

/** The address of the same server's administration. */
export function toAdminURL(url: string): string {
  const withoutWww = url.replace('www.', '');
  return testDomain.test(withoutWww)
    ? withoutWww.replace(testDomain, '$1admin.')
    : withoutWww.replace('://', '://admin.');
}

export type QueryParameters = Readonly<Record<string, string | number | boolean | readonly unknown[]>>;

/** A list travels as JSON. */
export function buildQueryParams(parameters: QueryParameters = {}): string {
  const query = Object.entries(parameters).map(([name, value]) =>
    encodePair(name, typeof value === 'object' ? JSON.stringify(value) : value),
  );
  return query.length > 0 ? `?${query.join('&')}` : '';
}

export function encodePair(name: string, value: string | number | boolean): string {
  return `${encodeURIComponent(name)}=${encodeURIComponent(value)}`;
}
