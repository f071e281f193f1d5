import type { AppAction } from '@/app/state/actions';
import { DEVICE_VERSION_LATEST, INSTALLATION_SET_STATUS_HISTORY } from '@/app/state/actionTypes';
import { CameraOsUpdateStatus } from '@/app/state/records/CameraOsUpdate';
import type { DeviceStatus } from '@/app/state/records/DeviceStatus';
import { rootReducer } from '@/app/state/rootReducer';
import { populateDetailedVersions } from '@/app/state/rules/detailedVersions';
import { parseVersion } from '@/app/state/rules/versions';
import { getIsInstallationOnLatestDeviceVersion } from './installationVersion';
import { getStatusHistoryAfterUpdate } from './statusHistory';

const { Completed, Failed, Queued, Started } = CameraOsUpdateStatus;

const start = new Date('2024-05-04T12:00:00Z');

/** One entry a minute, newest first; the last one was written at the very start. */
function stateWith(...updates: CameraOsUpdateStatus[]) {
  const history = updates.map(
    (status, index): DeviceStatus => ({
      installationId: 'north',
      createdAt: new Date(start.getTime() + (updates.length - 1 - index) * 60_000).toISOString(),
      detailedStatus: { lastCameraOsUpdate: { status } },
    }),
  );
  return rootReducer(undefined, { type: INSTALLATION_SET_STATUS_HISTORY, payload: { north: history } });
}

test.each<[string, CameraOsUpdateStatus[], string | undefined]>([
  ['ends with success', [Completed, Started, Queued, Completed], '2024-05-04T12:03:00.000Z'],
  ['ends with a failure, reported twice', [Failed, Failed, Queued, Completed], '2024-05-04T12:03:00.000Z'],
  ['is under way', [Started, Completed, Queued, Completed], undefined],
  ['has not begun', [Completed, Completed, Completed], undefined],
  ['began before the start', [Completed, Started], undefined],
])('an update %s', (_how, updates, createdAt) => {
  expect(getStatusHistoryAfterUpdate(stateWith(...updates), 'north', start)?.createdAt).toBe(createdAt);
});

test.each([
  ['12.11.0', '12.12.0', false],
  ['12.12.0', '12.12.0', true],
  ['12.11.0', '', true],
  ['unreadable', '12.12.0', false],
])('a camera with %s is up to date while %j is published: %s', (version, latest, isLatest) => {
  const status: DeviceStatus = { installationId: 'north', createdAt: '', detailedStatus: { version } };
  populateDetailedVersions(status);
  const published = parseVersion(latest);
  const actions: AppAction[] = [{ type: INSTALLATION_SET_STATUS_HISTORY, payload: { north: [status] } }];
  if (published) actions.push({ type: DEVICE_VERSION_LATEST, payload: { version: published } });
  const state = actions.reduce(rootReducer, stateWith());
  expect(getIsInstallationOnLatestDeviceVersion(state, 'north')).toBe(isLatest);
});
