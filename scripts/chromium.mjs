/*
 * Finds the browser executable that other scripts drive, installing one if need be. A path from
 * the environment wins and is taken as it stands; otherwise the first existing candidate counts.
 * After an installation the same search runs again, so its result, not an installer's exit code,
 * decides between success and an error.
 */
import { spawnSync } from 'node:child_process';
import fs from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { chromium } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const MAC_APPS = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
];

/** The path of a Chromium: the one that CHROMIUM_PATH names, one on this machine, or a new one. */
export function findChromium() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  return installed() ?? install();
}

function installed() {
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  // Names outrank folders: a chromium in the last folder of PATH beats a google-chrome in the
  // first.
  const candidates = [
    ...NAMES.flatMap(name => folders.map(folder => path.join(folder, name))),
    ...MAC_APPS,
    chromium.executablePath(),
  ];
  return candidates.find(candidate => fs.existsSync(candidate));
}

function install() {
  console.log('No Chromium on this machine, installing one. CHROMIUM_PATH can name another.');
  // Windows has no getuid, so the optional call gives undefined there and the apt-get branch is
  // passed over.
  const isRoot = process.getuid?.() === 0;
  if (isRoot && fs.existsSync('/usr/bin/apt-get')) {
    run('apt-get', ['update', '-qq']);
    run('apt-get', ['install', '-y', '-qq', '--no-install-recommends', 'chromium', 'fonts-liberation']);
  }
  // Searching again covers both a skipped and a failed apt-get; Playwright's own download is the
  // fallback.
  if (!installed()) {
    const cli = path.join(
      path.dirname(createRequire(import.meta.url).resolve('playwright-core/package.json')),
      'cli.js',
    );
    run(process.execPath, [cli, 'install', 'chromium']);
  }
  const found = installed();
  if (!found) throw new Error('Chromium could not be installed. Install one, or name it in CHROMIUM_PATH.');
  return found;
}

function run(command, args) {
  spawnSync(command, args, {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  });
}
