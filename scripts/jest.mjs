import { spawn } from 'node:child_process';
import { createRequire } from 'node:module';
import { root } from './expo.mjs';

const TIME_LIMIT_MS = 15 * 60_000;

/** Runs Jest and ends with its verdict. A test that leaves an endless loop behind would keep it open for ever. */
export async function runJest(args, environment = {}, timeLimitMs = TIME_LIMIT_MS) {
  const jest = createRequire(import.meta.url).resolve('jest/bin/jest');
  const child = spawn(process.execPath, [jest, ...args], {
    cwd: root,
    env: { ...process.env, ...environment },
    stdio: 'inherit',
    timeout: timeLimitMs,
    killSignal: 'SIGKILL',
  });
  const [code, signal] = await new Promise(resolve => child.on('close', (...end) => resolve(end)));
  if (signal) console.error(`Jest was ended by ${signal}. Does a test leave a loop running?`);
  process.exitCode ||= code ?? 1;
}
