import { spawn } from 'node:child_process';
import { createRequire } from 'node:module';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = path.dirname(path.dirname(fileURLToPath(import.meta.url)));

const cli = path.join(path.dirname(createRequire(import.meta.url).resolve('expo/package.json')), 'bin/cli');

/** Runs the Expo command line quietly; `environment` is added to the settings of this process. */
export function spawnExpo(args, environment = {}) {
  return spawn(process.execPath, [cli, ...args], {
    cwd: root,
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', ...environment },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
}
