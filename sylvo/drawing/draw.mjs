// Draws the icons: `node sylvo/drawing/draw.mjs` all of them, `node sylvo/drawing/draw.mjs sport` one family.
import { spawnSync } from 'node:child_process';
import fs from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';
import { textOf } from './pathText.mjs';
import { sheetOf } from './sheet.mjs';

const folder = path.dirname(fileURLToPath(import.meta.url));
const root = path.join(folder, '../..');
const iconsFolder = path.join(root, 'sylvo/components/icons');
const sheetsFolder = path.join(root, 'build/icons');

const measures = JSON.parse(fs.readFileSync(path.join(folder, 'measures.json'), 'utf8'));
/**
 * The captured part of the file name is the family: `action.icons.mjs` gives `action`, while
 * `shapes.mjs` doesn't match and its empty array vanishes in the flattening.
 */
const all = fs.readdirSync(folder).flatMap(file => /^(.+)\.icons\.mjs$/.exec(file)?.[1] ?? []);
const families = process.argv.length > 2 ? process.argv.slice(2) : all;

for (const family of families) {
  const { icons } = await import(`./${family}.icons.mjs`);
  const drawings = Object.entries(icons).map(([name, definition]) => drawingOf(name, definition));

  fs.mkdirSync(path.join(iconsFolder, family), { recursive: true });
  for (const drawing of drawings) {
    fs.writeFileSync(path.join(iconsFolder, family, `${drawing.name}.tsx`), unitOf(drawing, family));
  }
  fs.mkdirSync(sheetsFolder, { recursive: true });
  const sheet = path.join(sheetsFolder, `${family}.html`);
  fs.writeFileSync(sheet, sheetOf(drawings, measures[family] ?? {}));
  console.log(`${family}: ${drawings.length} icons, to be seen in ${path.relative(process.cwd(), sheet)}`);
}

const index = path.join(iconsFolder, 'index.ts');
// Must follow the loop, as the index is made from the files found on disk. It therefore also lists
// families that this run didn't draw, and icons whose definition is gone but whose file remains.
fs.writeFileSync(index, indexText());
const written = [index, ...families.map(family => path.join(iconsFolder, family))];
const biome = path.join(root, 'node_modules/.bin/biome');
const { status, stderr } = spawnSync(biome, ['check', '--write', ...written], { encoding: 'utf8' });
if (status !== 0) throw new Error(stderr);

/** A definition is a shape, a list of layers, or a record with `layers` and what else is special. */
function drawingOf(name, definition) {
  const isRecord = !Array.isArray(definition) && 'layers' in definition;
  // Flattening wraps a single shape in a list and leaves a list of layers as it is.
  const { title = name, box = 32, size, layers } = isRecord ? definition : { layers: [definition].flat() };
  return {
    name,
    title,
    box,
    size,
    layers: layers.map(layer => {
      // Whatever stands beside `shape` is passed on: `{ shape, opacity: 0.25 }` becomes the
      // opacity and the path text `d`.
      const { shape, ...look } = 'shape' in layer ? layer : { shape: layer };
      return { ...look, d: textOf(shape) };
    }),
  };
}

function unitOf({ name, title, box, size, layers }, family) {
  // The title may differ from the component's name: IconBattery25 carries IconBatteryLow. A box of
  // 32 and a missing size add no key; a box of 24 gives the view box `0 0 24 24`.
  const settings = {
    name: title,
    ...(box !== 32 && { viewBox: `0 0 ${box} ${box}` }),
    ...(size && { size }),
    layers,
  };
  return `// Drawn by sylvo/drawing/${family}.icons.mjs. Change the drawing there.
import { createIcon } from '@/sylvo/components/icons/createIcon';

export const ${name} = createIcon(${JSON.stringify(settings, null, 2)});
`;
}

/** Publishes every icon that stands in a folder, whoever drew it. */
function indexText() {
  // Takes files one folder deep whose name starts with Icon, such as `action/IconAdd.tsx`, so the
  // index itself and helpers like `createIcon` stay out.
  const units = fs
    .readdirSync(iconsFolder, { recursive: true })
    .filter(file => /^[\w-]+\/Icon\w+\.tsx$/.test(file))
    .sort();
  const lines = units.map(file => {
    const { dir, name } = path.parse(file);
    return `export { ${name} } from './${dir}/${name}';`;
  });
  return `// Written by sylvo/drawing/draw.mjs.\n${lines.join('\n')}\n`;
}
