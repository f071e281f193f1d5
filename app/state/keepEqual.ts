import { isDeepEqual } from './isDeepEqual';

/** The stored value when the loaded one brings nothing new, so that nobody who reads it is woken. */
export function keepEqual<Value>(stored: Value | undefined, loaded: Value): Value {
  return stored !== undefined && isDeepEqual(stored, loaded) ? stored : loaded;
}
