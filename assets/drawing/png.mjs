import zlib from 'node:zlib';

const SIGNATURE = Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]);

/** A PNG with at most 256 colours, a third of the size of one with all of them. `pixels` holds RGBA bytes. */
export function pngOf(width, height, pixels) {
  const colours = coloursOf(pixels);
  const { palette, placeOf } = paletteOf(colours);

  const rows = Buffer.alloc(height * (width + 1));
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      rows[y * (width + 1) + x + 1] = placeOf.get(pixels.readUInt32BE((y * width + x) * 4));
    }
  }

  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 3], 8);
  return Buffer.concat([
    SIGNATURE,
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(palette.flatMap(colour => colour.slice(0, 3)))),
    chunk('tRNS', Buffer.from(palette.map(([, , , alpha]) => alpha))),
    chunk('IDAT', zlib.deflateSync(rows, { level: 9, memLevel: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

/** The colours of a picture as RGBA numbers, the most frequent first. */
function coloursOf(pixels) {
  const counts = new Map();
  for (let offset = 0; offset < pixels.length; offset += 4) {
    const colour = pixels.readUInt32BE(offset);
    counts.set(colour, (counts.get(colour) ?? 0) + 1);
  }
  return [...counts].sort(([, one], [, other]) => other - one).map(([colour]) => colour);
}

/** Flat areas keep their exact colour, and no edge pixel moves further than the tolerance that fits. */
function paletteOf(colours) {
  for (let tolerance = 0; ; tolerance = tolerance * 1.25 + 1) {
    const palette = [];
    const placeOf = new Map();
    for (const colour of colours) {
      const channels = [colour >>> 24, (colour >>> 16) & 255, (colour >>> 8) & 255, colour & 255];
      let place = palette.findIndex(other => distance(channels, other) <= tolerance);
      if (place < 0) place = palette.push(channels) - 1;
      if (place > 255) break;
      placeOf.set(colour, place);
    }
    if (placeOf.size === colours.length) return { palette, placeOf };
  }
}

/** How far apart two colours look: the less opaque they are, the less their hue matters. */
function distance([red, green, blue, alpha], [otherRed, otherGreen, otherBlue, otherAlpha]) {
  const [own, other] = [alpha / 255, otherAlpha / 255];
  return (
    Math.abs(red * own - otherRed * other) +
    Math.abs(green * own - otherGreen * other) +
    Math.abs(blue * own - otherBlue * other) +
    Math.abs(alpha - otherAlpha)
  );
}

function chunk(type, data) {
  const body = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  const frame = Buffer.alloc(body.length + 8);
  frame.writeUInt32BE(data.length, 0);
  frame.set(body, 4);
  frame.writeUInt32BE(zlib.crc32(body), body.length + 4);
  return frame;
}
