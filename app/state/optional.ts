/**
 * Treats only null and undefined as missing, so 0, false and '' survive.
 */
export function isNullOrUndefined(value: unknown): value is null | undefined {
  return value === null || value === undefined;
}

export function optionalUnWrap<Value>(value: Value | null | undefined, fallback: Value): Value {
  return value ?? fallback;
}
