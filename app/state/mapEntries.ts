import { assert } from './assert';

/** Functions for records that are used as maps. They visit the entries in the record's own order. */

export function iterateMap<Item>(
  map: Readonly<Record<string, Item>>,
  callback: (entry: { key: string; item: Item }) => void,
): void {
  for (const [key, item] of Object.entries(map)) callback({ key, item });
}

/** Waits for each call before the next one. */
export async function iterateMapAsync<Item>(
  map: Readonly<Record<string, Item>>,
  callback: (entry: { key: string; item: Item }) => Promise<void>,
): Promise<void> {
  for (const [key, item] of Object.entries(map)) await callback({ key, item });
}

/** The first entry that passes. */
export function filterMap<Item>(
  map: Readonly<Record<string, Item>>,
  predicate: (entry: { key: string; value: Item }) => boolean,
): { key: string; value: Item } | undefined {
  for (const [key, value] of Object.entries(map)) {
    if (predicate({ key, value })) return { key, value };
  }
  return undefined;
}

export function values<Item>(map: Readonly<Record<string, Item>>): Item[] {
  return Object.values(map);
}

/** For messages: "[a,b]". */
export function getListOfPropertiesFromMap<Item>(
  map: Readonly<Record<string, Item>>,
  textOf: (item: Item) => string,
): string {
  return `[${Object.values(map).map(textOf).join(',')}]`;
}

/** Reports a key that should be there. */
export function getValueFromDict<Item>(
  dictionary: Readonly<Record<string, Item>> | null | undefined,
  key: string,
  fallback: NonNullable<Item>,
  context?: string,
): NonNullable<Item> {
  const value = dictionary?.[key];
  if (value !== undefined && value !== null) return value;
  assert(
    false,
    context
      ? `missing key value -- ${context}`
      : `missing key value ${key} not found in\n ${JSON.stringify(dictionary)}`,
  );
  return fallback;
}
