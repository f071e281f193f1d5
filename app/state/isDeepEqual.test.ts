/*
 * Runs a table of pairs through isDeepEqual, including records made in another realm, whose
 * prototype isn't this realm's Object.prototype.
 */
import { runInNewContext } from 'node:vm';
import { isDeepEqual } from './isDeepEqual';

test.each<[unknown, unknown, boolean]>([
  [{ a: [{ b: 1 }], c: null }, { c: null, a: [{ b: 1 }] }, true],
  [{ a: [{ b: 1 }] }, { a: [{ b: 2 }] }, false],
  [{ a: 1 }, { a: 1, b: 2 }, false],
  [{ a: 1, b: undefined }, { a: 1 }, true],
  [{ a: undefined }, { b: 1 }, false],
  [{ a: null }, {}, false],
  [[1, 2], [1], false],
  [[], {}, false],
  [new Date(5), new Date(5), true],
  [new Date(5), new Date(6), false],
  [new Set([1]), new Set([2]), false],
  [{ a: [{ b: 1 }] }, runInNewContext('({ a: [{ b: 1 }] })'), true],
  [{ a: [{ b: 1 }] }, runInNewContext('({ a: [{ b: 2 }] })'), false],
])('%j and %j are equal: %s', (a, b, areEqual) => {
  // Both orders are tried because the function walks each side's keys in a separate loop.
  expect([isDeepEqual(a, b), isDeepEqual(b, a)]).toEqual([areEqual, areEqual]);
});
