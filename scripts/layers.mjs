// Holds the order of the folders: each may import only from itself and from those above it in this list.
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { root } from './expo.mjs';

const layers = [
  'settings',
  'platform',
  'sylvo',
  'quorvel',
  'app/logging',
  'app/i18n',
  'app/state',
  'app/services',
  'app/connectivity',
  'app/components',
  'app/screens',
  'app/start',
];

/** What steps over the order: the folder that may, and the file it may use. */
const exceptions = [
  ['app/connectivity', 'app/components/Toast'],
  ['app/connectivity', 'app/components/info/youTubeInfo'],
];

/** Development and tests may look at everything, and nothing of the app knows them. */
const isOutside = file =>
  /^(simulator|e2e|players|scripts|plugins)\/|\.(test|fixture|bench)\.tsx?$/.test(file) ||
  !file.includes('/');

const layerOf = module => layers.findIndex(layer => module === layer || module.startsWith(`${layer}/`));

function* importsOf(file) {
  const text = readFileSync(path.join(root, file), 'utf8');
  for (const [, , name] of text.matchAll(/(\bfrom |\bimport |\bimport\(|\brequire\()'([@.]+\/[^']*)'/g)) {
    yield name.startsWith('@/') ? name.slice(2) : path.join(path.dirname(file), name);
  }
}

function findFault(file, module) {
  if (/^(simulator|e2e|players)\//.test(module)) return 'the app knows nothing of its simulated world';
  const [own, used] = [layerOf(file.replace(/\.tsx?$/, '')), layerOf(module)];
  if (own < 0) return 'its folder has no place in the order of scripts/layers.mjs';
  if (used > own && !exceptions.some(([layer, name]) => layers[own] === layer && module === name)) {
    return `${layers[own]} stands below ${layers[used]}`;
  }
  const isAction = module.startsWith('app/connectivity');
  const isIndex = module === 'app/connectivity';
  if (isAction && own === used && isIndex) return "actions import each other's files, not the index";
  if (isAction && own > used && !isIndex && layers[own] !== 'app/start') {
    return 'screens and components take actions from the index, @/app/connectivity';
  }
}

const files = execFileSync('git', ['ls-files', '-co', '--exclude-standard', '*.ts', '*.tsx'], {
  cwd: root,
  encoding: 'utf8',
});
const faults = [];
for (const file of files.trim().split('\n')) {
  if (isOutside(file) || !existsSync(path.join(root, file))) continue;
  for (const module of importsOf(file)) {
    const fault = findFault(file, module);
    if (fault) faults.push(`${file} imports ${module}: ${fault}`);
  }
}
if (faults.length > 0) {
  console.error(faults.join('\n'));
  process.exitCode = 1;
}
