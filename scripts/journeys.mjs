// Walks through the exported web app in Chromium. Arguments go to Jest: `npm run journeys -- camera`.
import { findChromium } from './chromium.mjs';
import { exportApp } from './export.mjs';
import { runJest } from './jest.mjs';

const chromium = findChromium();
await Promise.all([exportApp('simulated'), exportApp('web')]);
runJest(['--config', 'e2e/jest.config.js', ...process.argv.slice(2)], { CHROMIUM_PATH: chromium });
