// Bundles the app for phones and browser as it would be released, and makes sure that nothing of the
// simulated world came along.
import fs from 'node:fs';
import path from 'node:path';
import { exportApp } from './export.mjs';

const FOR_DEVELOPMENT_ONLY = /(^|\/)(simulator|gallery|e2e)\/|node_modules\/(msw|@mswjs)\//;

const problems = await Promise.all(
  ['android', 'ios', 'web'].map(async target => {
    const sources = sourcesOf(await exportApp(target));
    const strays = sources.filter(source => FOR_DEVELOPMENT_ONLY.test(source));
    console.log(`${target}: ${sources.length} files bundled`);
    if (sources.length === 0) return [`The ${target} bundle has no source map to check.`];
    return strays.map(stray => `The ${target} bundle holds ${stray}.`);
  }),
).catch(error => [error.message]);

for (const problem of problems.flat()) console.error(problem);
process.exitCode = problems.flat().length > 0 ? 1 : 0;

function sourcesOf(folder) {
  const files = fs.readdirSync(folder, { recursive: true }).filter(file => file.endsWith('.map'));
  return files.flatMap(file => JSON.parse(fs.readFileSync(path.join(folder, file), 'utf8')).sources);
}
