/*
 * Draws the user, playlist, tag, clip and keyboard icons, reusing one figure for the single user
 * and the group and one badge for both "add" variants. Where shapes overlap, the rear one is cut
 * wider than the front one before they are joined, which keeps a visible gap.
 */
import { cut, disc, fit, flip, grow, join, line, mirror, polygon, rectangle, turn } from './shapes.mjs';

/** Head and shoulders, the shoulders hollowed to stay clear of the head. */
function person(x, top, headRadius, clearance, halfWidth, base) {
  const head = disc(x, top + headRadius, headRadius);
  // The shoulders begin above the chin: with top 4 and radius 8 at 18.4, while the head ends at
  // 20. The cut below keeps them apart.
  const shoulderTop = top + 1.8 * headRadius;
  const round = halfWidth * 0.7;
  const shoulders = polygon([
    [x - halfWidth, base, 1],
    [x - halfWidth, shoulderTop, round],
    [x + halfWidth, shoulderTop, round],
    [x + halfWidth, base, 1],
  ]);
  return join(head, cut(shoulders, disc(x, top + headRadius, headRadius + clearance)));
}

const user = person(16, 4, 8, 2.5, 12, 28);

const frontUser = person(16, 4, 6.29, 2, 9, 26);
const leftUser = cut(person(5.5, 7.2, 4.2, 2, 5.5, 24), grow(frontUser, 2));

const badge = cut(disc(25, 25, 7), join(rectangle(20, 24, 10, 2), rectangle(24, 20, 2, 10)));
/**
 * Cut first, then join, or the cut would remove the badge too.
 */
const badged = (drawing, clearance) => join(cut(drawing, disc(25, 25, 7 + clearance)), badge);

const playlist = join(
  fit(polygon('4,2.1 12.6,7.5 4,12.9', 0.8), [4, 12], [2.5, 12.5]),
  rectangle(14, 6, 14, 3, 0.5),
  rectangle(4, 14, 24, 3, 0.5),
  rectangle(4, 22, 24, 3, 0.5),
);

const blade = line('8,12 16,17 29.4,25.2', [3, 4, 0.3]);
const handle = disc(7, 9, 5);
/**
 * The hole is cut after joining because the blade reaches into it.
 */
const scissorHalf = cut(join(blade, handle), disc(7, 9, 2.5));

const keys = [12, 16].flatMap(y => [5, 11, 17, 23].map(x => rectangle(x, y, 4, 2)));

export const icons = {
  IconClip: join(scissorHalf, flip(scissorHalf)),
  IconKeyboardShortcuts: cut(rectangle(1, 7, 30, 20, 2.2), keys, rectangle(9, 20, 14, 2)),
  IconPlaylist: playlist,
  IconPlaylistAdd: badged(playlist, 2),
  IconTag: turn(cut(rectangle(8, 4, 16, 24, 3), disc(16, 9, 2)), 45),
  IconUser: user,
  IconUserAdd: badged(user, 1.5),
  IconUserGroup: join(frontUser, leftUser, mirror(leftUser)),
};
