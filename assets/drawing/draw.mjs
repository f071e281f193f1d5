// Draws the app's pictures: `node assets/drawing/draw.mjs` all of them, `node assets/drawing/draw.mjs walkthrough`
// one family.
import { spawnSync } from 'node:child_process';
import fs from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright-core';
import { findChromium } from '../../scripts/chromium.mjs';
import { pngOf } from './png.mjs';
import { sheetOf } from './sheet.mjs';

const folder = path.dirname(fileURLToPath(import.meta.url));
const assetsFolder = path.join(folder, '..');
const PICTURES_A_SECOND = 25;
const sheetsFolder = path.join(folder, '../../build/pictures');

/**
 * `choose.pictures.mjs` gives `choose`; for other files the match is null, and `flatMap` drops the
 * empty list.
 */
const all = fs.readdirSync(folder).flatMap(file => /^(.+)\.pictures\.mjs$/.exec(file)?.[1] ?? []);
const families = process.argv.length > 2 ? process.argv.slice(2) : all;

fs.mkdirSync(sheetsFolder, { recursive: true });
const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage({ viewport: { width: 1300, height: 400 } });
for (const family of families) {
  const { pictures } = await import(`./${family}.pictures.mjs`);
  for (const [name, picture] of Object.entries(pictures)) {
    // A film is written once, whereas a still picture gets a file for each scale.
    if (path.extname(name) === '.mp4') {
      await film(picture, path.join(assetsFolder, name));
      continue;
    }
    for (const scale of picture.scales ?? [1, 2, 3]) {
      const file = name.replace('.', scale === 1 ? '.' : `@${scale}x.`);
      fs.writeFileSync(path.join(assetsFolder, file), await fileOf(picture, scale, path.extname(name)));
    }
  }
  await page.setContent(sheetOf(pictures));
  await page.screenshot({ path: path.join(sheetsFolder, `${family}.png`), fullPage: true });
  console.log(
    `${family}: ${Object.keys(pictures).length} pictures, to be seen in build/pictures/${family}.png`,
  );
}
await browser.close();

async function fileOf(picture, scale, extension) {
  const isPhoto = extension === '.jpg';
  // A JPEG arrives encoded, but for a PNG the browser gives bare pixels, which `pngOf` still has
  // to encode.
  const { bytes, size } = await pixelsOf(picture, scale, isPhoto);
  return isPhoto ? bytes : pngOf(size.width, size.height, bytes);
}

/** A film's drawing changes with the second. It needs ffmpeg, and H.264, which every phone plays. */
async function film({ seconds, drawing, ...picture }, file) {
  const frames = [];
  // Two seconds make 50 frames, drawn for the times 0 to 1.96; the end itself gets none.
  for (let index = 0; index < seconds * PICTURES_A_SECOND; index++) {
    // Scale 2 also makes whole-numbered sizes even, as H.264 in `yuv420p` requires.
    frames.push(await pixelsOf({ ...picture, drawing: drawing(index / PICTURES_A_SECOND) }, 2));
  }
  const { width, height } = frames[0].size;
  // Raw video has no header, so format, size and rate must be told, and before `-i`, or they would
  // apply to the output.
  const input = [
    '-f',
    'rawvideo',
    '-pix_fmt',
    'rgba',
    '-s',
    `${width}x${height}`,
    '-r',
    PICTURES_A_SECOND,
    '-i',
    '-',
  ];
  const output = [
    '-c:v',
    'libx264',
    '-preset',
    'veryslow',
    '-crf',
    26,
    '-pix_fmt',
    'yuv420p',
    '-movflags',
    '+faststart',
  ];
  // `-y` overwrites an old film without asking, as standard input is taken by the frames.
  const { status, stderr } = spawnSync('ffmpeg', ['-y', ...input, ...output, file].map(String), {
    input: Buffer.concat(frames.map(({ bytes }) => bytes)),
  });
  // Also reached when ffmpeg can't be started, since `status` is null then.
  if (status !== 0) throw new Error(`ffmpeg failed: ${stderr}`);
}

async function pixelsOf({ width, height, drawing }, scale, isPhoto = false) {
  const size = { width: Math.round(width * scale), height: Math.round(height * scale) };
  // The size grows with the scale while the `viewBox` keeps the picture's own units, so 326 × 135
  // is drawn anew at 978 × 405 for scale 3, not enlarged from pixels.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${size.width}" height="${size.height}" viewBox="0 0 ${width} ${height}">${drawing}</svg>`;
  // Playwright sends `paint` to the page as source text, so it can use only its argument and the
  // browser's globals, no names of this module. Base64 carries the bytes back as a string.
  return { size, bytes: Buffer.from(await page.evaluate(paint, { svg, size, isPhoto }), 'base64') };
}

/** Runs in the browser. Gives a JPEG, or the bare pixels, in Base64. */
async function paint({ svg, size, isPhoto }) {
  const image = new Image();
  image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
  // Until the image is decoded, `drawImage` would leave the canvas empty.
  await image.decode();
  const canvas = Object.assign(document.createElement('canvas'), size);
  const context = canvas.getContext('2d');
  context.drawImage(image, 0, 0);
  if (isPhoto) return canvas.toDataURL('image/jpeg', 0.8).split(',')[1];

  // Four bytes a pixel in the order red, green, blue, alpha, which is the `rgba` that ffmpeg is
  // told to expect.
  const { data } = context.getImageData(0, 0, size.width, size.height);
  const reader = new FileReader();
  reader.readAsDataURL(new Blob([data]));
  // The handler may be set after the reading has begun, because its event can't arrive before this
  // code yields.
  await new Promise(resolve => {
    reader.onload = resolve;
  });
  return reader.result.split(',')[1];
}
