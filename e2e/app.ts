import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core';
import { appServer, type Build } from './appServer';

const PHONE = { width: 390, height: 844 };

/** One browser and one web server for the journeys of a file: `beforeAll(app.start); afterAll(app.stop)`. */
export function exportedApp(build: Build) {
  let browser: Browser;
  let address: string;
  const server = appServer(build);

  return {
    async start() {
      address = await server.start();
      browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
    },

    async stop() {
      await browser?.close();
      await server.stop();
    },

    /** A fresh phone: nothing saved, nobody logged in. `prepare` runs before the app's first line. */
    async open(
      query = '',
      prepare?: (page: Page) => Promise<void>,
      options?: BrowserContextOptions,
    ): Promise<Page> {
      const context = await browser.newContext({ viewport: PHONE, ...options });
      const page = await context.newPage();
      page.on('pageerror', error => console.error('The page failed:', error));
      await prepare?.(page);
      await page.goto(`${address}/${query}`);
      return page;
    },
  };
}
