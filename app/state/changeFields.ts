import { isDeepEqual } from './isDeepEqual';

/**
 * A copy of plain data with these fields changed. What is equal already stays the very same object, and so
 * does the record when all of it is: otherwise every poll would redraw the screens.
 */
export function changeFields<Fields extends object>(record: Fields, changes: Partial<Fields>): Fields {
  let changed: Fields | undefined;
  for (const key in changes) {
    if (isDeepEqual(record[key], changes[key])) continue;
    changed ??= { ...record };
    Object.assign(changed, { [key]: changes[key] });
  }
  return changed ?? record;
}
