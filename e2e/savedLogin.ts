import type { Page } from 'playwright-core';

/** What a phone holds on which somebody has logged in before; `slices` is what else was saved. */
export function savedTexts(userId: string, token: string, slices: Record<string, object> = {}) {
  const user = { userId, firstName: 'Maren' };
  return {
    root: JSON.stringify({ version: 0, slices: { auth: { user }, ...slices } }),
    'secure.login-token': JSON.stringify({ owner: userId, secret: token }),
  };
}

export function savedLogin(...login: Parameters<typeof savedTexts>) {
  return async (page: Page) => {
    await page.addInitScript(
      saved => {
        // Not again after a reload: what the app has written since must stay.
        if (localStorage.getItem('root')) return;
        for (const [name, text] of Object.entries(saved)) localStorage.setItem(name, text);
      },
      savedTexts(...login),
    );
  };
}
