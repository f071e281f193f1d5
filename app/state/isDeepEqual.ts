const { isArray } = Array;
const { getPrototypeOf, prototype: plainRecord } = Object;

/**
 * Compares what the store holds: plain records, lists, dates and simple values. An undefined field counts as a
 * missing one. Everything that a poll brings goes through here, hence the plain loops.
 */
export function isDeepEqual(a: unknown, b: unknown): boolean {
  if (a === b) return true;
  if (!isObject(a) || !isObject(b)) return false;
  if (isArray(a)) {
    return isArray(b) && a.length === b.length && a.every((item, index) => isDeepEqual(item, b[index]));
  }
  if (!isPlainRecord(a) || !isPlainRecord(b)) {
    return a instanceof Date && b instanceof Date && a.getTime() === b.getTime();
  }
  for (const key in a) {
    if (!isDeepEqual(a[key], b[key])) return false;
  }
  for (const key in b) {
    if (a[key] === undefined && b[key] !== undefined) return false;
  }
  return true;
}

/** Tests parse replies outside their own realm, where plain records have a prototype of their own. */
function isPlainRecord(value: object): boolean {
  const kind = getPrototypeOf(value);
  return kind === plainRecord || kind === null || getPrototypeOf(kind) === null;
}

function isObject(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null;
}
