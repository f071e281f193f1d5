/*
 * Loads hand-made cameras through the root reducer and reads them back with the selectors, so what
 * loading adds to a record is tested together with how it is read.
 */
import { HARVO_INSTALLATIONS_LOADED } from '@/app/state/actionTypes';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { rootReducer } from '@/app/state/rootReducer';
import { getInstallationDisplayName } from '@/app/state/rules/installationDisplayName';
import { getInstallation, getSortedInstallations } from './installations';
import { getCurrentInstallationDeviceVersion } from './installationVersion';

const camera = (name: string, fields: Partial<InstallationRecord> = {}): InstallationRecord => ({
  installationId: name,
  name,
  schoolId: 'central',
  ...fields,
});
const stateWith = (...payload: InstallationRecord[]) =>
  rootReducer(undefined, { type: HARVO_INSTALLATIONS_LOADED, payload });

test('a replaced camera is linked to the last one that replaces it', () => {
  // Two cameras name "old" as replaced; "Second" stands later in the payload and wins. "Stray"
  // names a camera that isn't loaded, yet is still labelled a replacement.
  const state = stateWith(
    camera('first', { replacementForInstallationId: 'old' }),
    camera('old'),
    camera('Second', { replacementForInstallationId: 'old' }),
    camera('Stray', { replacementForInstallationId: 'gone' }),
  );
  expect(getInstallation(state, 'old')?.replacedBy).toBe('Second');
  // The order is first, old, Second, Stray, not that of these labels. Sorting capitals before
  // small letters would put the original last.
  expect(getSortedInstallations(state).map(getInstallationDisplayName)).toEqual([
    'Replacement Camera',
    'Original Camera',
    'Replacement Camera',
    'Replacement Camera',
  ]);
});

test('the software versions of a loaded camera are read', () => {
  // The minor numbers differ, 11 and 12, so mixing up the two versions would fail. The payload has
  // no detailedVersion; loading has to derive it from the strings.
  const packages = [{ name: 'ostrel-camera-os', version: '12.12.1' }];
  const detailedStatus = { version: '12.11.0-ostrel2', lastCameraOsUpdate: { packages } };
  const latestStatus = { installationId: 'north', createdAt: '2024-05-04T12:00:00Z', detailedStatus };
  const state = stateWith(camera('north', { latestStatus }));

  expect(getCurrentInstallationDeviceVersion(state, 'north')).toMatchObject({ major: 12, minor: 11 });
  const update = getInstallation(state, 'north')?.latestStatus?.detailedStatus?.lastCameraOsUpdate;
  expect(update?.packages?.[0]?.detailedVersion).toMatchObject({ minor: 12, patch: 1 });
});
