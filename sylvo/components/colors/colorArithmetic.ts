type Channels = readonly number[];

/** Black or white, whichever is easier to read on the colour. White where the colour can't be read. */
export function getContentColor(color: string): '#000000' | '#FFFFFF' {
  const luminance = luminanceOf(channelsOf(color));
  const contrastWithBlack = (luminance + 0.05) / 0.05;
  const contrastWithWhite = 1.05 / (luminance + 0.05);
  return contrastWithBlack > contrastWithWhite ? '#000000' : '#FFFFFF';
}

/** Darkens six hexadecimal digits: the factor lies between 0 (black) and 1 (unchanged). */
export function shadeHexColor(hex: string | undefined, factor: number): string {
  if (!hex) return '';
  return channelsOfHex(hex)
    .map(channel => decimalToHex(channel * factor))
    .join('');
}

export function decimalToHex(value: number): string {
  return Math.round(value).toString(16).padStart(2, '0');
}

function channelsOf(color: string): Channels {
  if (color.includes('#') || !color.includes(',')) return channelsOfHex(color.replace('#', ''));
  const inBrackets = color.split('(')[1]?.split(')')[0] ?? '';
  return inBrackets.split(',').slice(0, 3).map(Number);
}

function channelsOfHex(hex: string): Channels {
  return [0, 2, 4].map(start => Number.parseInt(hex.slice(start, start + 2), 16));
}

/** Relative luminance as WCAG 2 defines it, its threshold included. */
function luminanceOf(channels: Channels): number {
  const [red = Number.NaN, green = Number.NaN, blue = Number.NaN] = channels.map(channel => {
    const share = channel / 255;
    return share <= 0.03928 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}
