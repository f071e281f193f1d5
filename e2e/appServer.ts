/*
 * Serves one build of the app from its folder over local HTTP for the browser tests. A path that
 * names a file gets that file and any other gets index.html, so an address that only the app knows
 * still opens it. The address exists only once `start` has resolved, because the port is chosen
 * then.
 */
import fs from 'node:fs';
import http from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';

export type Build = 'simulated' | 'web';

const TYPES: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
};

type Options = {
  /** Runs in the page before the app's first line. */
  script?: string;
  onRequest?: (url: URL) => void;
};

/** Serves the exported app. `start` gives its address. */
export function appServer(build: Build, { script, onRequest }: Options = {}) {
  const folder = path.join(__dirname, '../build', build);
  const server = http.createServer((request, response) => {
    const url = new URL(request.url ?? '/', 'http://localhost');
    onRequest?.(url);
    const asked = path.join(folder, path.normalize(url.pathname));
    const isFile = fs.existsSync(asked) && fs.statSync(asked).isFile();
    const file = isFile ? asked : path.join(folder, 'index.html');
    response.setHeader('Content-Type', TYPES[path.extname(file)] ?? 'application/octet-stream');
    // Has to be written before the page is piped. The doctype comes first, as a script ahead of it
    // would put the page in quirks mode.
    if (script && !isFile) response.write(`<!DOCTYPE html><script>${script}</script>`);
    fs.createReadStream(file).pipe(response);
  });

  return {
    async start() {
      // Port 0 lets the system pick a free one, so several servers can run at once.
      await new Promise<void>(resolve => server.listen(0, resolve));
      return `http://localhost:${(server.address() as AddressInfo).port}`;
    },
    async stop() {
      // `close` waits for open connections, and the browser may keep some alive.
      server.closeAllConnections();
      await new Promise(resolve => server.close(resolve));
    },
  };
}
