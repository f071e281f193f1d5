/*
 * Turns groups of items into one flat list of rows, with dividers as rows of their own.
 */
import type { DataItem } from './dataItems';

export type Row = DataItem | { divider: 'fold' | 'group'; key: string };

export const PREVIEW_SIZE = 3;

/** The items to show, groups parted by lines. In the preview what is selected follows below a fold. */
export function shownRows(
  groups: readonly (readonly DataItem[])[],
  isExpanded: boolean,
  selectedLabels: readonly string[],
): Row[] {
  // With groups [a, b] and [c, d, e] and e selected, the preview gives a, b, a group line, c, the
  // fold, e.
  const rows: Row[] = [];
  let room = isExpanded ? Number.POSITIVE_INFINITY : PREVIEW_SIZE;
  let isFolded = false;
  groups.forEach((group, index) => {
    const shown = group.slice(0, room);
    const selected = group.slice(room).filter(item => selectedLabels.includes(item.label));
    room -= shown.length;
    if (index > 0 && (isExpanded || shown.length > 0)) rows.push({ divider: 'group', key: `group ${index}` });
    rows.push(...shown);
    // A fold means the room is used up, so later groups add only selected items below it.
    if (selected.length > 0 && !isFolded) {
      rows.push({ divider: 'fold', key: 'fold' });
      isFolded = true;
    }
    rows.push(...selected);
  });
  return rows;
}
