/*
 * Tables of version texts that pin down parsing, the comparison with a minimum, the search for a
 * newer version and the matching of development builds to a production target. The texts go
 * through the parsers first, so a change in parsing can also fail the comparison tables.
 */
import {
  isLatestVersionNewer,
  isOstrelDevelopmentVersionForProductionTarget,
  isPreReleaseTagAtLeast,
  isVersionAtLeast,
  parsePreReleaseTag,
  parseVersion,
} from './versions';

// The branch runs up to the last hyphen, so dev1-feature-x-45 gives feature-x and 45. With its
// single hyphen rc-1 has no branch, and of alpha.1 only the last identifier is kept.
test.each([
  ['12.12.0', { major: 12, minor: 12, patch: 0, preReleaseTag: null }],
  ['12.12.0-ostrel2', { patch: 0, preReleaseTag: { full: 'ostrel2', branch: undefined } }],
  ['1.2.3-dev1-feature-x-45', { preReleaseTag: { branch: 'feature-x', buildNumber: 45 } }],
  ['1.2.3-dev-main-', { preReleaseTag: { branch: 'main', buildNumber: undefined } }],
  ['1.2.3-rc-1', { preReleaseTag: { full: 'rc-1', branch: undefined } }],
  ['1.2.3-alpha.1', { preReleaseTag: { full: '1' } }],
  ['1.2.3+build.5', { full: '1.2.3+build.5', preReleaseTag: null }],
])('%s is a version', (text, version) => {
  // Compares just the fields that a row lists.
  expect(parseVersion(text)).toMatchObject(version);
});

test.each(['', '12.12', '12.012.0', 'v12.12.0', ' 12.12.0', '12.12.0\n', '1.2.3-', '1.2.3-01', '1.2.3+'])(
  '%j is no version',
  text => {
    expect(parseVersion(text)).toBeNull();
  },
);

// The numbers decide first; tags matter only where those are equal. A development build meets the
// production tag but not the other way round, and a version without a tag fails a tagged minimum.
test.each([
  ['12.12.1', '12.12.0-ostrel2', true],
  ['13.0.0', '12.12.12', true],
  ['12.11.9-ostrel2', '12.12.0-ostrel2', false],
  ['12.12.0-ostrel2', '12.12.0-ostrel2', true],
  ['12.12.0', '12.12.0-ostrel2', false],
  ['12.12.0-dev-main-5', '12.12.0-ostrel2', true],
  ['12.12.0-ostrel2', '12.12.0-dev-main-5', false],
  ['', '12.12.0', false],
])('%s meets the minimum %s: %s', (version, minimum, isMet) => {
  expect(isVersionAtLeast(parseVersion(version), parseVersion(minimum), true)).toBe(isMet);
});

test('tags count only when asked for', () => {
  expect(isVersionAtLeast(parseVersion('12.12.0'), parseVersion('12.12.0-ostrel2'))).toBe(true);
});

// In the last row neither tag has a branch or a build number, so the branches count as equal and 0
// is compared with 0.
test.each([
  ['dev-main-7', 'dev-main-5', true],
  ['dev-main-5', 'dev-main-7', false],
  ['dev-main-7', 'dev-other-5', false],
  ['ostrel2', 'rc-1', true],
])('the tag %s is at least %s: %s', (a, b, isAtLeast) => {
  expect(isPreReleaseTagAtLeast(parsePreReleaseTag(a), parsePreReleaseTag(b))).toBe(isAtLeast);
});

test.each([
  ['12.11.9', '12.12.0', true],
  ['12.12.0', '12.11.9', false],
  ['12.12.0-ostrel2', '12.12.0', false],
  ['12.12.0', '', false],
])('after %s, %s is newer: %s', (current, latest, isNewer) => {
  expect(isLatestVersionNewer(parseVersion(current), parseVersion(latest))).toBe(isNewer);
});

// With the minor number just below the target's, any patch will do, so 12.11.7 fits. With the same
// minor number the patch must equal the target's or be one less, which rules out 12.12.1.
test.each([
  ['12.11.7-dev-main-1', true],
  ['12.12.0-dev-main-1', true],
  ['12.12.1-dev-main-1', false],
  ['12.10.0-dev-main-1', false],
  ['11.12.0-dev-main-1', false],
  ['12.11.7', false],
  ['12.11.7-ostrel2', false],
])('%s stands for the coming 12.12.0: %s', (version, standsForIt) => {
  const target = parseVersion('12.12.0-ostrel2');
  expect(isOstrelDevelopmentVersionForProductionTarget(parseVersion(version), target)).toBe(standsForIt);
});
