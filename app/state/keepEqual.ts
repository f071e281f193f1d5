import { isDeepEqual } from './isDeepEqual';

/** The stored value when the loaded one brings nothing new, so that nobody who reads it is woken. */
export function keepEqual<Value>(stored: Value | undefined, loaded: Value): Value {
  return stored !== undefined && isDeepEqual(stored, loaded) ? stored : loaded;
}

/**
 * The map with these entries laid over it; the very same map when they bring nothing new. It compares before it
 * copies, because a copy of a map of thousands takes longer than all comparing.
 */
export function mergeEntries<Item>(
  map: Record<string, Item>,
  loaded: Record<string, Item>,
): Record<string, Item> {
  const news = Object.entries(loaded).filter(([key, item]) => !isDeepEqual(map[key], item));
  return news.length ? { ...map, ...Object.fromEntries(news) } : map;
}
