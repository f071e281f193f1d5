import fs from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { root, spawnExpo } from './expo.mjs';
import { simulatorSettings } from './simulatorSettings.mjs';

const EXPORT_TIMEOUT_MS = 10 * 60_000;

const targets = {
  android: { platform: 'android' },
  ios: { platform: 'ios' },
  /** The app as it would be released, talking to the configured addresses. */
  web: { platform: 'web' },
  /** The app on the simulated world, as `npm start` shows it. */
  simulated: { platform: 'web', simulated: true },
};

/** Exports the app to `build/<target>` and gives that folder. */
export async function exportApp(target) {
  const { platform, simulated } = targets[target];
  const folder = path.join(root, 'build', target);
  fs.rmSync(folder, { recursive: true, force: true });

  const child = spawnExpo(['export', '--platform', platform, '--output-dir', folder, '--source-maps'], {
    CI: '1',
    NODE_ENV: 'production',
    // The checks know the default settings, and must never reach the servers of somebody's `.env`.
    EXPO_NO_DOTENV: '1',
    ...(simulated ? simulatorSettings() : { EXPO_PUBLIC_SIMULATOR: '' }),
  });
  const timer = setTimeout(() => child.kill('SIGKILL'), EXPORT_TIMEOUT_MS);
  let output = '';
  child.stdout.on('data', text => (output += text));
  child.stderr.on('data', text => (output += text));
  const code = await new Promise(resolve => child.on('close', resolve));
  clearTimeout(timer);
  if (code !== 0) throw new Error(`The ${target} bundle failed.\n${output}`);

  if (simulated) {
    const worker = createRequire(import.meta.url).resolve('msw/mockServiceWorker.js');
    fs.copyFileSync(worker, path.join(folder, 'mockServiceWorker.js'));
  }
  return folder;
}
