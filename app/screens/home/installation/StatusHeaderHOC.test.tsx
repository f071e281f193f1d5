/*
 * Renders the status header for one camera state after another and checks which text wins and
 * whether the banner can be pressed. Each row starts from a healthy camera built by a helper and
 * overrides only what the case is about. Many rows combine two conditions or leave out a setup
 * flag, so the table also pins the order of precedence.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startSession } from '@/app/start/session.fixture';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import type { DeviceStatus } from '@/app/state/records/DeviceStatus';
import { SetupStatus } from '@/app/state/records/InstallationRecord';
import { StatusCodeType } from '@/app/state/records/StatusCode';
import { StatusHeaderHOC } from './StatusHeaderHOC';

const { CamerasConfigured, Initialized, Installed } = SetupStatus;
const installationId = 'north';

/**
 * A camera with nothing wrong: all three setup flags are set and it reported just now. The
 * overrides are spread last, so a row can replace even the fresh time.
 */
const reporting = (status: Partial<DeviceStatus>) => ({
  setupStatus: Initialized | Installed | CamerasConfigured,
  latestStatus: {
    installationId,
    createdAt: new Date().toISOString(),
    connectionFlow: ConnectionFlow.Cloud,
    ...status,
  },
});
const recording = { detailedStatus: { isRecording: true } };
/**
 * Keys each entry by its own number, as the records do: codes(warning, 101, 102) gives statusCodes
 * with the keys 101 and 102.
 */
const codes = (type: StatusCodeType, ...numbers: number[]) => ({
  statusCodes: Object.fromEntries(
    numbers.map(statusCode => [statusCode, { statusCode, type, description: 'Something' }]),
  ),
});
/**
 * Renamed so that the global Error isn't shadowed.
 */
const { Error: error, Warning: warning } = StatusCodeType;
/**
 * A report this old makes the camera count as lost.
 */
const silent = { createdAt: '2024-01-01T12:00:00Z' };

// The first two columns only make up the test's title, apart from the text being looked up as
// well. The last tells whether the banner must be a button.
test.each([
  ['Camera Offline', 'though it was recording', reporting({ ...silent, ...recording }), true],
  ['Recording', 'whatever else is wrong', reporting({ ...recording, ...codes(error, 201) }), false],
  ['Camera Errors', 'also for a grave warning', reporting(codes(warning, 304)), true],
  ['Camera Issues', 'for other errors', reporting(codes(error, 300)), true],
  ['Camera Issues', 'for a slow network', reporting(codes(warning, 101, 102)), true],
  [
    'Camera Awaiting Activation',
    'until it is configured',
    { ...reporting({}), setupStatus: Initialized | Installed },
    false,
  ],
  ['Ready for Install', 'until it hangs', { ...reporting({}), setupStatus: Initialized }, false],
  ['Camera Ready', 'when all is well', reporting({}), false],
])('"%s" %s', (text, _when, state, leadsToIssues) => {
  render(
    <Provider store={startSession()}>
      <StatusHeaderHOC installation={{ installationId, ...state }} onPress={() => {}} />
    </Provider>,
  );
  expect(screen.getByText(text)).toBeOnTheScreen();
  // The banner has the button role only when it was given an onPress, so the count shows whether
  // the handler was passed on.
  expect(screen.queryAllByRole('button')).toHaveLength(leadsToIssues ? 1 : 0);
});
