/*
 * Checks when the settings button shows its badge for newer camera software. Three versions play a
 * part: the newest one released, the one in the camera's latest status and the one in its status
 * history. Each case puts them into the store and looks for the badge's "1".
 */
import { screen } from '@testing-library/react-native';
import { setInstallationStatusHistory, setLatestDeviceVersion, updateLatestStatus } from '@/app/connectivity';
import { installationId, startSession } from '@/app/start/session.fixture';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { parseVersion } from '@/app/state/rules/versions';
import { showOnThirdScreen } from './headerButton.fixture';
import { TabbedSettingsButton } from './TabbedSettingsButton';

// In the second case the latest status still says 12.12.0, but the history already has 12.13.0, so
// there is nothing left to update.
test.each<[string, { latest?: string; ofCamera?: string; inHistory?: string }, boolean]>([
  ['newer software is out', { latest: '12.13.0', ofCamera: '12.12.0', inHistory: '12.12.0' }, true],
  [
    'the camera has just been updated',
    { latest: '12.13.0', ofCamera: '12.12.0', inHistory: '12.13.0' },
    false,
  ],
  ['the camera tells no version', { latest: '12.13.0' }, false],
  ['the newest software is unknown', { ofCamera: '12.12.0' }, false],
])('tells of an update when it should: %s', (_case, { latest, ofCamera, inHistory }, isTold) => {
  const session = startSession();
  // An absent version still gives a status, only without a usable version in it.
  const status = (version?: string) => ({
    installationId,
    createdAt: '2026-05-01T18:00:00Z',
    connectionFlow: ConnectionFlow.Cloud,
    detailedStatus: { detailedVersion: parseVersion(version) },
  });
  session.dispatch(updateLatestStatus(installationId, status(ofCamera)));
  session.dispatch(setInstallationStatusHistory(installationId, [status(inHistory)]));
  const latestVersion = parseVersion(latest);
  // With no newest version nothing is dispatched, and the store stays without one.
  if (latestVersion) session.dispatch(setLatestDeviceVersion(latestVersion));
  showOnThirdScreen(<TabbedSettingsButton />, session);
  expect(screen.queryByText('1') !== null).toBe(isTold);
});
