import type { Page } from 'playwright-core';

/** What a phone holds on which somebody has logged in before. */
export function savedLogin(userId: string, token: string) {
  return (page: Page) =>
    page.addInitScript(
      ([id, secret]) => {
        if (localStorage.getItem('root')) return;
        const user = { userId: id, firstName: 'Maren' };
        localStorage.setItem('root', JSON.stringify({ version: 0, slices: { auth: { user } } }));
        localStorage.setItem('secure.login-token', JSON.stringify({ owner: id, secret }));
      },
      [userId, token] as const,
    );
}

/** What the app itself has saved. */
export const savedState = (page: Page) =>
  page.evaluate(() => ({
    user: JSON.parse(localStorage.getItem('root') ?? '{}').slices?.auth?.user,
    token: localStorage.getItem('secure.login-token'),
  }));
