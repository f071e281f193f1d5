// Measures what the state costs while cameras are polled, how long the app takes to start, and how smoothly the list
// of cameras scrolls.
import { findChromium } from './chromium.mjs';
import { exportApp } from './export.mjs';
import { runJest } from './jest.mjs';

const chromium = findChromium();
await exportApp('web');
await runJest(['--silent', '--testMatch', '**/app/**/*.bench.ts']);
await runJest(
  ['--silent', '--runInBand', '--config', 'e2e/jest.config.js', '--testMatch', '**/e2e/*.bench.ts'],
  {
    CHROMIUM_PATH: chromium,
  },
);
