import type { Cookies } from './cookies.types';

export const cookiesScript = {
  /** What servers have left on the phone, by name. Tests have no page that could hold it. */
  names: [] as string[],
};

export const cookies: Cookies = {
  async clear() {
    cookiesScript.names = [];
    if (typeof document === 'undefined') return;
    for (const cookie of document.cookie.split('; ')) {
      const [name] = cookie.split('=');
      // biome-ignore lint/suspicious/noDocumentCookie: the cookie store's own interface is missing in some browsers.
      document.cookie = `${name}=; max-age=0; path=/`;
    }
  },
};
