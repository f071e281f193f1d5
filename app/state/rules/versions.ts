import type { DetailedVersion, PreReleaseTag } from '@/app/state/records/DetailedVersion';
import { OSTREL_PRODUCTION_TAG } from '@/app/state/tables/constants';

type MaybeVersion = DetailedVersion | null | undefined;
type MaybeTag = PreReleaseTag | null | undefined;

const number = '(0|[1-9]\\d*)';
const identifier = '(?:0|[1-9]\\d*|\\d*[A-Za-z-][0-9A-Za-z-]*)';
const metadata = '[0-9A-Za-z-]+(?:\\.[0-9A-Za-z-]*)*';
const semanticVersion = new RegExp(
  `^${number}\\.${number}\\.${number}(?:-(${identifier}(?:\\.${identifier})*))?(?:\\+${metadata})?$`,
);

/** Either word-branch-build, where the branch may have hyphens of its own, or the last identifier. */
const tag = /[0-9A-Za-z]*-([0-9A-Za-z-]*)-([0-9A-Za-z]*)|[0-9A-Za-z-]*$/;

/** Reads Semantic Versioning; null for anything else. Build metadata is dropped. */
export function parseVersion(text: string | null | undefined): DetailedVersion | null {
  const match = semanticVersion.exec(text ?? '');
  if (!match) return null;
  const [full, major, minor, patch, preRelease] = match;
  return {
    full,
    major: Number(major),
    minor: Number(minor),
    patch: Number(patch),
    preReleaseTag: parsePreReleaseTag(preRelease),
  };
}

export function parsePreReleaseTag(text: string | null | undefined): PreReleaseTag | null {
  const match = tag.exec(text ?? '');
  if (!match?.[0]) return null;
  const [full, branch, build = ''] = match;
  const buildNumber = Number.parseInt(build, 10);
  return { full, branch, buildNumber: Number.isNaN(buildNumber) ? undefined : buildNumber };
}

/**
 * Any development build will do for a production one. Builds of the same branch are compared by number;
 * those of different branches can't be.
 */
export function isPreReleaseTagAtLeast(a: MaybeTag, b: MaybeTag): boolean {
  if (!a || !b) return false;
  if (a.full === b.full) return true;
  if (!(isDevelopmentForProduction(a, b) || a.branch === b.branch)) return false;
  return (a.buildNumber ?? 0) >= (b.buildNumber ?? 0);
}

/** Whether version `a` meets the minimum `b`. */
export function isVersionAtLeast(a: MaybeVersion, b: MaybeVersion, comparePreRelease = false): boolean {
  if (!a || !b) return false;
  const difference = compareNumbers(a, b);
  if (difference !== 0) return difference > 0;
  if (a.preReleaseTag?.full === b.preReleaseTag?.full) return true;
  return !comparePreRelease || isPreReleaseTagAtLeast(a.preReleaseTag, b.preReleaseTag);
}

/** A pre-release tag never makes a version newer. */
export function isLatestVersionNewer(current: MaybeVersion, latest: MaybeVersion): boolean {
  return Boolean(current && latest && compareNumbers(latest, current) > 0);
}

/**
 * Whether version `a` is a development build that stands for the production version `target`. Development
 * builds carry the numbers of the version before the one they lead to.
 */
export function isOstrelDevelopmentVersionForProductionTarget(
  a: MaybeVersion,
  target: MaybeVersion,
): boolean {
  if (!a?.preReleaseTag || !target?.preReleaseTag) return false;
  if (!isDevelopmentForProduction(a.preReleaseTag, target.preReleaseTag)) return false;
  if (a.major !== target.major) return false;
  if (a.minor === target.minor) return a.patch === target.patch || a.patch === target.patch - 1;
  return a.minor === target.minor - 1;
}

function isDevelopmentForProduction(a: PreReleaseTag, b: PreReleaseTag): boolean {
  return a.full !== OSTREL_PRODUCTION_TAG && b.full === OSTREL_PRODUCTION_TAG;
}

/** Positive when `a` is the greater. */
function compareNumbers(a: DetailedVersion, b: DetailedVersion): number {
  return a.major - b.major || a.minor - b.minor || a.patch - b.patch;
}
