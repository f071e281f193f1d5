// Plays people who use the app at random: `npm run players -- intents`. See players/README.md.
import { runJest } from './jest.mjs';

const { PROCESSES = '3', TRACE } = process.env;
const TIME_LIMIT_MS = 12 * 60 * 60_000;
// Each start of the app leaves some memory to collect, and Node would begin with that only after gigabytes.
const NODE_OPTIONS = '--max-old-space-size=1000';

const names = process.argv.slice(2);
const args = [
  '--runInBand',
  '--testMatch',
  '**/players/*.player.tsx',
  '--reporters',
  './players/reporter.js',
];
// What several tell at once couldn't be told apart.
const count = TRACE ? 1 : Number(PROCESSES);
for (let part = 1; part <= count; part++) {
  runJest([...args, '--', ...names], { PART: `${part}/${count}`, NODE_OPTIONS }, TIME_LIMIT_MS);
}
