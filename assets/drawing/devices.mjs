// A phone and a television, whose screens begin at the origin, and the plain pieces of what apps show there.
import { colours } from './colours.mjs';
import { disc, inside, line, place, rectangle } from './svg.mjs';

const { critical, deep, electric, evening, fog, ink, night, primary, white } = colours;

export function phone(width, height, screen, ground = white) {
  const corner = width * 0.11;
  return [
    rectangle(-7, -7, width + 14, height + 17, corner + 7, night),
    rectangle(-7, -7, width + 14, height + 14, corner + 7, evening),
    inside(0, 0, width, height, corner, rectangle(0, 0, width, height, 0, ground) + screen),
    rectangle(width / 2 - 13, 5, 26, 5, 2.5, ink),
  ].join('');
}

export function television(width, height, screen) {
  return [
    rectangle(-7, -7, width + 14, height + 18, 11, night),
    rectangle(-7, -7, width + 14, height + 14, 11, evening),
    inside(0, 0, width, height, 5, screen),
  ].join('');
}

/** A sheet that lies a little above its ground. */
export function card(x, y, width, height, corner) {
  return (
    rectangle(x - 1, y - 0.5, width + 2, height + 5, corner + 1, fog) +
    rectangle(x, y, width, height, corner, white)
  );
}

/** A bar in place of a text, so that pictures need no translation. */
export function words(x, y, width, colour = fog, height = 6) {
  return rectangle(x, y - height / 2, width, height, height / 2, colour);
}

export function toggle(x, y, isOn, scale = 1) {
  const track = rectangle(-13, -8, 26, 16, 8, isOn ? electric : fog);
  return place(track + disc(isOn ? 5 : -5, 0, 6, white), x, y, { scale });
}

/** The red light of a running recording. */
export function recordingLight(x, y, radius) {
  return disc(x, y, radius, white) + disc(x, y, radius * 0.76, critical);
}

/** The app's round button that starts a recording. */
export function plusButton(x, y, radius) {
  const arm = radius * 0.42;
  return [
    disc(x, y + radius * 0.12, radius, deep),
    disc(x, y, radius, primary),
    line(`M${x - arm} ${y}h${2 * arm}M${x} ${y - arm}v${2 * arm}`, radius * 0.17, white),
  ].join('');
}
