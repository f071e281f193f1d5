import { NetworkDto } from './NetworkDto';

test.each([
  ['WPA1 WPA2', true, true],
  ['WPA', true, true],
  ['WPA3', true, false],
  ['', false, false],
  [undefined, false, false],
])('the security "%s": secure %s, WPA %s', (security, isSecure, isWPA) => {
  const network = new NetworkDto('Gym', 54, 80, security);

  expect([network.isSecure(), network.isWPA()]).toEqual([isSecure, isWPA]);
});
