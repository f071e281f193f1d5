/*
 * Checks how an installation's status codes are sorted into classes and listed. Each case builds
 * an installation with one code, asks all five class checks about it and compares the names of
 * those that answer yes.
 */
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { StatusCodeType } from '@/app/state/records/StatusCode';
import {
  doesInstallationHaveErrors,
  doesInstallationHaveFatalIssues,
  doesInstallationHaveNetworkSpeedIssues,
  doesInstallationHaveNonfatalIssues,
  doesInstallationHaveWarnings,
  getStatusCodesArray,
} from './statusCodes';

const { Unknown, Warning, Error: Failure } = StatusCodeType;

/**
 * The codes are keyed by their number, so a number given twice would leave only the last.
 */
function installationWith(...codes: [number, StatusCodeType][]): InstallationRecord {
  const statusCodes = Object.fromEntries(
    codes.map(([statusCode, type]) => [statusCode, { statusCode, type, description: '' }]),
  );
  const latestStatus = { installationId: 'north', createdAt: '2024-05-04T12:00:00Z', statusCodes };
  return { installationId: 'north', name: 'North', schoolId: 'central', latestStatus };
}

// Warning and error follow from the type, but the other classes depend on the code as well: 201 is
// fatal as an error and not as a warning. The classes can overlap, as 304 shows, and 306 is fatal
// without being a warning or an error.
test.each<[number, StatusCodeType, string[]]>([
  [201, Failure, ['error', 'fatal']],
  [201, Warning, ['warning', 'non-fatal']],
  [300, Failure, ['error', 'non-fatal']],
  [304, Warning, ['warning', 'fatal', 'non-fatal']],
  [306, Unknown, ['fatal']],
  [101, Warning, ['warning', 'network speed']],
  [102, Failure, ['error', 'non-fatal', 'network speed']],
  [400, Unknown, []],
])('code %i of type %i is %j', (code, type, classes) => {
  const installation = installationWith([code, type]);
  // A check that fails leaves false, which is filtered out below; the expected names must keep
  // this order.
  const found = [
    doesInstallationHaveWarnings(installation) && 'warning',
    doesInstallationHaveErrors(installation) && 'error',
    doesInstallationHaveFatalIssues(installation) && 'fatal',
    doesInstallationHaveNonfatalIssues(installation) && 'non-fatal',
    doesInstallationHaveNetworkSpeedIssues(installation) && 'network speed',
  ];
  expect(found.filter(Boolean)).toEqual(classes);
});

// The numbers differ in length on purpose: sorted as text they would come out as 1000, 304, 99.
test('codes are listed by number', () => {
  const codes = getStatusCodesArray(installationWith([1000, Warning], [304, Failure], [99, Warning]));
  expect(codes.map(({ statusCode }) => statusCode)).toEqual([99, 304, 1000]);
});
