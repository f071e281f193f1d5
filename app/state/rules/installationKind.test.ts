/*
 * Checks what is derived from an installation record: its kind and series name, the name shown for
 * it, and its place in a sorted list. All cases vary one plain record, so a row lists just the
 * fields that matter.
 */
import { type InstallationRecord, ProviderType, SetupStatus } from '@/app/state/records/InstallationRecord';
import { compareInstallations } from './compareInstallations';
import { getInstallationDisplayName } from './installationDisplayName';
import { getInstallationModelSeriesName, isIndoor, isKivo, isOutdoor } from './installationKind';

const record: InstallationRecord = { installationId: 'north', name: 'North', schoolId: 'central' };

// Kind and name can differ: series 200 of another provider is of no kind, yet is named Outdoor. A
// text such as '450' is read as a number; 'none' and a missing series become NaN, which fails
// every range check.
test.each<[number | string | undefined, ProviderType, string[], string]>([
  [199, ProviderType.Brixa, ['indoor'], 'Indoor'],
  [200, ProviderType.Ostrel, ['outdoor'], 'Outdoor'],
  [200, ProviderType.Brixa, [], 'Outdoor'],
  ['450', ProviderType.Ostrel, ['portable'], 'Veyra Kivo'],
  [500, ProviderType.Ostrel, [], 'Unknown'],
  ['none', ProviderType.Ostrel, [], 'Unknown'],
  [undefined, ProviderType.Ostrel, [], 'Unknown'],
])('series %s of provider %s is %j, named %s', (series, providerType, kinds, name) => {
  const installation = { ...record, providerType, installationModelSummary: { series } };
  const found = [
    isIndoor(installation) && 'indoor',
    isOutdoor(installation) && 'outdoor',
    isKivo(installation) && 'portable',
  ];
  expect(found.filter(Boolean)).toEqual(kinds);
  expect(getInstallationModelSeriesName(installation)).toBe(name);
});

const { Initialized, CamerasConfigured } = SetupStatus;

// Statuses are bits, so the last row joins two with `|`. In the first row the record's name is
// ignored because nothing is initialised.
test.each<[string, Partial<InstallationRecord>]>([
  ['New Veyra Kivo Camera', {}],
  ['North', { setupStatus: Initialized }],
  ['Original Camera', { replacedBy: 'south' }],
  ['Replacement Camera', { replacementForInstallationId: 'south', setupStatus: Initialized }],
  ['North', { replacementForInstallationId: 'south', setupStatus: Initialized | CamerasConfigured }],
])('a camera shows as %s with %j', (name, fields) => {
  const installation = { ...record, installationModelSummary: { series: 400 }, ...fields };
  expect(getInstallationDisplayName(installation)).toBe(name);
});

test('installations stand in code order, whatever the case', () => {
  // 'bowl' between 'Arena' and 'Zoo' shows that case is ignored; 'Ärmel' comes last because Ä has
  // a higher code than any plain letter.
  const names = ['Ärmel', 'bowl', 'Zoo', 'Arena'].map(name => ({ ...record, name }));
  expect(names.sort(compareInstallations).map(({ name }) => name)).toEqual(['Arena', 'bowl', 'Zoo', 'Ärmel']);
});
