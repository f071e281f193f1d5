/*
 * Covers the helpers for records used as maps: the order of asynchronous visits, searching,
 * listing, and look-ups that report a missing key through assert and return a fallback.
 */
import { nativeLoggerScript } from '@/platform/nativeLogger.web';
import { filterMap, getListOfPropertiesFromMap, getValueFromDict, iterateMapAsync } from './mapEntries';

/**
 * Two entries share position 1, so a search for it shows that the first one wins; position 2
 * matches nothing.
 */
const cameras = { left: { position: 0 }, right: { position: 1 }, spare: { position: 1 } };

test('asynchronous visits wait for each other and end with the first failure', async () => {
  const steps: string[] = [];
  const visits = iterateMapAsync(cameras, async ({ key }) => {
    steps.push(`${key} begins`);
    // Yields once, so that visits running side by side would show up as 'right begins' before
    // 'left ends'.
    await Promise.resolve();
    if (key === 'right') throw new Error('no picture');
    steps.push(`${key} ends`);
  });

  await expect(visits).rejects.toThrow('no picture');
  // The rejection leaves the loop, so 'spare' never begins.
  expect(steps).toEqual(['left begins', 'left ends', 'right begins']);
});

test('a search gives the first entry that passes, with its key', () => {
  expect(filterMap(cameras, ({ value }) => value.position === 1)).toEqual({
    key: 'right',
    value: { position: 1 },
  });
  expect(filterMap(cameras, ({ value }) => value.position === 2)).toBeUndefined();
});

test('a list of properties stands in brackets', () => {
  expect(getListOfPropertiesFromMap(cameras, ({ position }) => String(position))).toBe('[0,1,1]');
  expect(getListOfPropertiesFromMap({}, String)).toBe('[]');
});

describe('a look-up', () => {
  beforeEach(() => {
    nativeLoggerScript.records = [];
    jest.spyOn(console, 'warn');
  });

  // Only undefined and null count as missing; a plain truth test in the look-up would return the
  // fallbacks 5, true and 'none' here.
  test('takes zero, false and an empty text as values', () => {
    expect(getValueFromDict<unknown>({ count: 0 }, 'count', 5)).toBe(0);
    expect(getValueFromDict<unknown>({ isOn: false }, 'isOn', true)).toBe(false);
    expect(getValueFromDict<unknown>({ name: '' }, 'name', 'none')).toBe('');
    expect(nativeLoggerScript.records).toEqual([]);
  });

  test.each([
    ['names the key and the dictionary', undefined, 'missing key value b not found in\n {"a":1}'],
    ['names the context it was given', 'header sizes', 'missing key value -- header sizes'],
  ])('that fails gives the fallback and %s', (_behaviour, context, message) => {
    // The key 'b' is absent from `{ a: 1 }`, so the fallback 5 comes back after the report.
    expect(getValueFromDict({ a: 1 }, 'b', 5, context)).toBe(5);
    expect(console.warn).toHaveBeenCalledWith(`Assertion failure: ${message}`);
  });
});
