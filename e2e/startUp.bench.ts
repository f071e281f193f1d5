import { spawn } from 'node:child_process';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { fullySetUp } from '@/simulator/world/setupStatus';
import { appServer } from './appServer';
import { savedTexts } from './savedLogin';

jest.setTimeout(10 * 60_000);

const RUNS = 9;
const PATIENCE_MS = 60_000;
const installations = Array.from({ length: 200 }, (_, index) => ({
  installationId: `installation-${index}`,
  name: `Camera ${index}`,
  schoolId: '501',
  setupStatus: fullySetUp,
  installationModelSummary: { series: 200 },
}));

const answers: Record<string, object> = {
  'get-installations-for-user': installations,
  'get-teams-for-user-installations': [
    { teamId: '7101', teamName: 'Soccer', sportId: 6, school: { schoolId: '501', shortName: 'Larkmoor' } },
  ],
  'get-teams-for-user': [{ teamId: '7101', userRoles: ['Coach'] }],
};

/**
 * Prints the time from opening the page to a screen that can be used. The page tells it itself: for a page that is
 * debugged, as all are that a test drives, Chromium parses the bundle twice.
 */
test.each<[string, string, Record<string, string>]>([
  ['a new user', 'Log in to Ostrel', {}],
  ['a saved log-in with 200 cameras', 'Camera 0', savedTexts('1001', 'saved-token')],
])('start for %s', async (who, sign, saved) => {
  let report = (_ms: number) => {};
  const server = appServer('web', {
    script: `(${watchStart})(${JSON.stringify({ sign, saved, answers })})`,
    onRequest({ pathname, searchParams }) {
      if (pathname === '/usable') report(Number(searchParams.get('ms')));
    },
  });
  const address = await server.start();
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const profile = fs.mkdtempSync(path.join(os.tmpdir(), 'start-up-'));
    const flags = ['--headless=new', '--no-sandbox', '--no-first-run', `--user-data-dir=${profile}`];
    const browser = spawn(process.env.CHROMIUM_PATH ?? 'chromium', [...flags, address], {
      stdio: 'ignore',
      detached: true,
    });
    const ended = new Promise(resolve => browser.on('close', resolve));
    const usable = new Promise<number>((resolve, reject) => {
      report = resolve;
      setTimeout(() => reject(new Error(`The screen never showed "${sign}".`)), PATIENCE_MS).unref();
    });
    try {
      times.push(await usable);
    } finally {
      // With all its helpers, which would go on writing to the profile.
      if (browser.pid) process.kill(-browser.pid, 'SIGKILL');
      await ended;
      fs.rmSync(profile, { recursive: true, force: true, maxRetries: 5, retryDelay: 100 });
    }
  }
  await server.stop();
  const median = times.sort((a, b) => a - b)[Math.floor(RUNS / 2)] ?? 0;
  process.stdout.write(`start for ${who.padEnd(32)}${median.toFixed(0).padStart(9)} ms\n`);
});

/** Runs in the page, before the app: plays the cloud, and tells when the screen shows the sign. */
function watchStart(start: { sign: string; saved: Record<string, string>; answers: Record<string, object> }) {
  for (const [name, text] of Object.entries(start.saved)) localStorage.setItem(name, text);
  const { fetch } = window;
  window.fetch = async (...asked) => {
    const { url } = new Request(...asked);
    if (url.startsWith(location.origin)) return fetch(...asked);
    return Response.json(start.answers[url.split('/').at(-1) ?? ''] ?? []);
  };
  const observer = new MutationObserver(() => {
    if (!document.getElementById('root')?.textContent.includes(start.sign)) return;
    observer.disconnect();
    fetch(`/usable?ms=${performance.now()}`);
  });
  observer.observe(document, { childList: true, subtree: true, characterData: true });
}
