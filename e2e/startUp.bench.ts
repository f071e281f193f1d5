import type { Page } from 'playwright-core';
import { fullySetUp } from '@/simulator/world/setupStatus';
import { exportedApp } from './app';
import { savedLogin } from './savedLogin';

const SLOWDOWN = 4;
const RUNS = 5;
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

const app = exportedApp('web');
beforeAll(app.start);
afterAll(app.stop);

/** Prints the time from opening the page to a screen that can be used, on a processor like an old phone's. */
test.each<[string, string, (page: Page) => Promise<void>]>([
  ['a new user', 'Log in to Ostrel', async () => {}],
  ['a saved log-in with 200 cameras', 'Camera 7', savedLogin('1001', 'saved-token')],
])('start for %s', async (who, sign, prepare) => {
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    const page = await app.open('', async phone => {
      await prepare(phone);
      await phone.route('https://www.ostrel.example/**', route =>
        route.fulfill({
          headers: { 'Access-Control-Allow-Origin': '*', 'Access-Control-Allow-Headers': '*' },
          json: answers[route.request().url().split('/').at(-1) ?? ''] ?? [],
        }),
      );
      const session = await phone.context().newCDPSession(phone);
      await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
    });
    const usable = await page.waitForFunction(text => {
      const isThere = document.getElementById('root')?.textContent.includes(text);
      return isThere && performance.now();
    }, sign);
    times.push(Number(await usable.jsonValue()));
    await page.context().close();
  }
  const median = times.sort((a, b) => a - b)[Math.floor(RUNS / 2)] ?? 0;
  process.stdout.write(`start for ${who.padEnd(32)}${median.toFixed(0).padStart(9)} ms\n`);
});
