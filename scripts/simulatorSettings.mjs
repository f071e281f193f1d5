import fs from 'node:fs';
import path from 'node:path';
import { parseEnv } from 'node:util';
import { root } from './expo.mjs';

/** The settings with which the app meets the simulated world; what the environment sets already wins. */
export function simulatorSettings() {
  const file = path.join(root, 'simulator/simulator.env');
  return { ...parseEnv(fs.readFileSync(file, 'utf8')), ...process.env };
}
