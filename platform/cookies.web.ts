import type { Cookies } from './cookies.types';

export const cookies: Cookies = {
  async clear() {
    if (typeof document === 'undefined') return;
    for (const cookie of document.cookie.split('; ')) {
      const [name] = cookie.split('=');
      // biome-ignore lint/suspicious/noDocumentCookie: the cookie store's own interface is missing in some browsers.
      document.cookie = `${name}=; max-age=0; path=/`;
    }
  },
};
