// Walks through the exported web app in Chromium. Arguments go to Jest: `npm run journeys -- wifi`.
import { spawn } from 'node:child_process';
import { createRequire } from 'node:module';
import { findChromium } from './chromium.mjs';
import { root } from './expo.mjs';
import { exportApp } from './export.mjs';

const JOURNEYS_TIMEOUT_MS = 15 * 60_000;

const executable = findChromium();
await Promise.all([exportApp('simulated'), exportApp('web')]);

const jest = createRequire(import.meta.url).resolve('jest/bin/jest');
const child = spawn(process.execPath, [jest, '--config', 'e2e/jest.config.js', ...process.argv.slice(2)], {
  cwd: root,
  env: { ...process.env, CHROMIUM_PATH: executable },
  stdio: 'inherit',
  timeout: JOURNEYS_TIMEOUT_MS,
  killSignal: 'SIGKILL',
});
child.on('close', code => {
  process.exitCode = code ?? 1;
});
