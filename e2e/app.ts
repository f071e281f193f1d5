import fs from 'node:fs';
import http from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core';

type Build = 'simulated' | 'web';

const PHONE = { width: 390, height: 844 };
const TYPES: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
};

/** One browser and one web server for the journeys of a file: `beforeAll(app.start); afterAll(app.stop)`. */
export function exportedApp(build: Build) {
  let browser: Browser;
  let address: string;
  const server = http.createServer((request, response) => {
    const folder = path.join(__dirname, '../build', build);
    const { pathname } = new URL(request.url ?? '/', 'http://localhost');
    const asked = path.join(folder, path.normalize(pathname));
    const isFile = fs.existsSync(asked) && fs.statSync(asked).isFile();
    const file = isFile ? asked : path.join(folder, 'index.html');
    response.setHeader('Content-Type', TYPES[path.extname(file)] ?? 'application/octet-stream');
    fs.createReadStream(file).pipe(response);
  });

  return {
    async start() {
      await new Promise<void>(resolve => server.listen(0, resolve));
      address = `http://localhost:${(server.address() as AddressInfo).port}`;
      browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
    },

    async stop() {
      await browser?.close();
      server.closeAllConnections();
      await new Promise(resolve => server.close(resolve));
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
