/*
 * Pins down which addresses count as the maker's clouds, how a typed address is normalized and how
 * parameters are appended. The rows about the test domain hold only while the settings name
 * `vorn.example` and its label `vpc2`.
 */
import { addQueryParams, isProdUrl, isValidOstrelUrl, normalizeBaseUrl, uniquifyUrl } from './urls';

// Besides plain matches, the rows cover a path, a port, an unescaped dot (`wwwxostrel`), a bare
// domain and a longer one that merely contains it.
test.each([
  ['https://www.ostrel.example/', 'production'],
  ['HTTP://WWW.Ostrel.example', 'production'],
  ['https://www.ostrel.example/api', 'neither'],
  ['https://www.ostrel.example:444/', 'neither'],
  ['https://wwwxostrel.example/', 'neither'],
  ['https://app.vorn.example/', 'test'],
  ['http://www.my_app-2.vorn.example', 'test'],
  ['https://app.vpc2.vorn.example/', 'test'],
  ['https://app.other.vorn.example/', 'neither'],
  ['https://vorn.example/', 'neither'],
  ['https://app.vorn.example.com/', 'neither'],
])('%s is the address of a cloud: %s', (url, cloud) => {
  // Production must pass both checks, a test host only the second.
  expect(isProdUrl(url)).toBe(cloud === 'production');
  expect(isValidOstrelUrl(url)).toBe(cloud !== 'neither');
});

test.each([
  ['http://app.vorn.example', 'https://app.vorn.example/'],
  ['https://app.vorn.example/', 'https://app.vorn.example/'],
  ['Https://App.Vorn.example', 'https://app.vorn.example/'],
  ['HTTP://app.vorn.example/', 'https://app.vorn.example/'],
  ['App.Vorn.example', 'https://app.vorn.example/'],
])('%s becomes %s', (url, normalized) => {
  expect(normalizeBaseUrl(url)).toBe(normalized);
});

test('parameters follow a query that is there already', () => {
  expect(addQueryParams('http://camera/view', { quality: 50, synchronized: true })).toBe(
    'http://camera/view?quality=50&synchronized=true',
  );
  expect(addQueryParams('http://camera/view?a=1', { synchronized: true })).toBe(
    'http://camera/view?a=1&synchronized=true',
  );
  // An empty address stays empty instead of becoming `?v=` and a time.
  expect(uniquifyUrl('')).toBe('');
});
