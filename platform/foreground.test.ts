import { AppState } from 'react-native';

test('after a journey to another time zone, coming back to the app brings the new time', () => {
  const listeners: (() => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.push(() => listener('active'));
    return { remove() {} };
  });
  // Like the phones' script engine, it looks at the phone's zone only for a year that it was never asked about.
  const remembered = new Set<number>();
  let looks = 0;
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockImplementation(function (this: Date) {
    if (!remembered.has(this.getFullYear())) looks += 1;
    remembered.add(this.getFullYear());
    return 0;
  });

  require('./foreground');
  for (const change of [1, 2, 3]) {
    for (const listener of listeners) listener();
    expect(looks).toBe(change);
  }
});
