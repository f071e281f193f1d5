// Serves the app on the simulated world and says where, and with which log-in.
import fs from 'node:fs';
import net from 'node:net';
import path from 'node:path';
import { root, spawnExpo } from './expo.mjs';
import { simulatorSettings } from './simulatorSettings.mjs';

const FIRST_PORT = 8081;

const port = await freePort(FIRST_PORT);
const address = `http://localhost:${port}`;
const expo = spawnExpo(['start', '--port', String(port)], simulatorSettings());
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => expo.kill(signal));
expo.on('close', code => {
  if (code && !isReady) console.error(output);
  process.exit(code ?? 0);
});

let isReady = false;
let output = '';
expo.stdout.on('data', show);
expo.stderr.on('data', show);

console.log('Starting Veyra…');
await answer(address);
isReady = true;
const { logins } = JSON.parse(fs.readFileSync(path.join(root, 'simulator/logins.json'), 'utf8'));
console.log(`
Veyra runs on a simulated world at

    ${address}

Log in as one of these people:

${logins.map(({ who, email, password }) => `    ${email}  ${password}  (${who})`).join('\n')}

Ctrl+C stops it.
`);

/** What the bundler says before the address is out is only of interest if it fails. */
function show(text) {
  if (isReady) process.stdout.write(text);
  else output += text;
}

async function answer(url) {
  while (true) {
    try {
      const page = await fetch(url).then(response => response.text());
      const script = /<script src="([^"]+)"/.exec(page)?.[1];
      if (script) {
        // This waits until the whole app is bundled, so the page opens at once.
        const { ok } = await fetch(new URL(script, url));
        if (!ok) console.error(output);
        return;
      }
    } catch {
      // Not listening yet.
    }
    await new Promise(resolve => setTimeout(resolve, 300));
  }
}

async function freePort(candidate) {
  const isFree = await new Promise(resolve => {
    const server = net.createServer();
    server.once('error', () => resolve(false));
    server.listen(candidate, () => server.close(() => resolve(true)));
  });
  return isFree ? candidate : freePort(candidate + 1);
}
