/*
 * Tables of inputs and expected texts pin down three address helpers, with the test domain left at
 * its default, vorn.example.
 */
import { slashes, toAdminURL, toHTTPSURL } from './urls';

test.each([
  ['/a/b/', false, 'a/b'],
  ['/a/b/', true, 'a/b/'],
  ['a', true, 'a/'],
])('the slashes of %s (a trailing one: %s) become %s', (path, trailing, result) => {
  expect(slashes(path, trailing)).toBe(result);
});

// In the last two rows the test domain stands in the path or is followed by .org, so neither host
// counts as a test server, and "admin." goes right behind "://".
test.each([
  ['https://www.ostrel.example/', 'https://admin.ostrel.example/'],
  ['https://app.vorn.example/', 'https://app.admin.vorn.example/'],
  ['https://www.app.vpc2.vorn.example', 'https://app.vpc2.admin.vorn.example'],
  ['https://other.example/app.vorn.example', 'https://admin.other.example/app.vorn.example'],
  ['https://app.vorn.example.org/', 'https://admin.app.vorn.example.org/'],
])('the administration of %s is %s', (url, administration) => {
  expect(toAdminURL(url)).toBe(administration);
});

test.each(['http://www.ostrel.example/', 'Http://www.ostrel.example/', 'https://www.ostrel.example/'])(
  '%s is used over a secure line',
  url => {
    expect(toHTTPSURL(url)).toBe('https://www.ostrel.example/');
  },
);
