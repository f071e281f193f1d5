import type { Opener, ShareContent, ShareOptions, ShareResult } from './opener.types';
import { telephoneLink } from './telephoneLink';

export const openerScript = {
  /** Every address that was opened; pages of the phone's settings are 'settings:wifi' and the like. */
  opened: [] as string[],
  /** What the phone has no app for, by the beginnings of the addresses: ['market:', 'mailto:']. */
  refused: [] as string[],
  /** Web pages also open in a tab, unless a test steers the browser or says no. */
  opensTabs: globalThis.navigator?.webdriver === false,
  shared: [] as (ShareContent & ShareOptions)[],
  shareResult: { isShared: true } as ShareResult,
};

export const opener: Opener = {
  async open(url) {
    if (!(await opener.canOpen(url))) throw new Error(`Unable to open URL: ${url}`);
    openerScript.opened.push(url);
    if (openerScript.opensTabs && /^https?:/i.test(url)) window.open(url, '_blank', 'noopener');
  },

  canOpen: async url => !openerScript.refused.some(beginning => url.startsWith(beginning)),

  call: phoneNumber => opener.open(telephoneLink(phoneNumber)),

  openSettings: page => opener.open(`settings:${page}`),

  async share(content, options) {
    openerScript.shared.push({ ...content, ...options });
    return openerScript.shareResult;
  },
};
