/*
 * Tests the issues screens by way of a session's store: status reports are dispatched as actions,
 * buttons are pressed on the rendered screens, and the results are read from the list, the fake
 * phone and the open routes. The helper openIssues prepares a camera and returns the means to send
 * it further reports.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { TroubleshootingScreens } from '@/app/screens/home/homeScreens';
import { startSession } from '@/app/start/session.fixture';
import { showScreen } from '@/app/start/showScreen.fixture';
import { HARVO_INSTALLATION_LOADED } from '@/app/state/actionTypes';
import { InstallationIssuesRoutes, InstallationModalRoutes } from '@/app/state/navigation/routes';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import type { StatusCode } from '@/app/state/records/StatusCode';
import { phone } from '@/platform/phone.web';
import { InstallationIssuesScreen, InstallationIssuesScreenOptions } from './InstallationIssuesScreen';

const { ISSUES_HOME, ISSUES_TROUBLESHOOTING } = InstallationIssuesRoutes;
const installationId = 'north';
const screens = {
  ...TroubleshootingScreens(),
  // Stands after the spread, so this entry would win over one with the same key.
  [ISSUES_HOME]: () => ({ component: InstallationIssuesScreen, options: InstallationIssuesScreenOptions }),
};

// One test compares the complete list of what was shared, so nothing may remain from the test
// before.
beforeEach(() => phone.reset());

const warning = 1;
const error = 2;
const code = (statusCode: number, type: number, description: string, helpText?: string): StatusCode => ({
  statusCode,
  type,
  description,
  helpText,
});
/**
 * The three differ in what decides the results below: a warning with help, an error with help, and
 * an error without any.
 */
const slow = code(102, warning, 'Slow upload', 'Find a faster network.');
const blocked = code(300, error, 'Port 443 is blocked', 'Open it.');
const hot = code(201, error, 'Lens too hot');

/** An outdoor camera with these codes. */
function openIssues(...first: StatusCode[]) {
  const session = startSession();
  // Added to the clock so that two reports within one millisecond still differ: at 1000 the first
  // gets 1001 and the second 1002.
  let reports = 0;
  const report = (...codes: StatusCode[]) =>
    act(() => {
      session.dispatch({
        type: HARVO_INSTALLATION_LOADED,
        payload: {
          installationId,
          schoolId: '501',
          providerType: 1,
          installationModelSummary: { series: 200 },
          latestStatus: {
            installationId,
            // A report with the time of the last one would count as the same.
            createdAt: new Date(Date.now() + ++reports).toISOString(),
            connectionFlow: ConnectionFlow.Cloud,
            statusCodes: Object.fromEntries(codes.map(entry => [entry.statusCode, entry])),
          },
        },
      });
    });
  // The first report goes in before the screen is shown, so the list starts out with these codes.
  report(...first);
  const onBack = jest.fn();
  showScreen(session, screens, ISSUES_HOME, { installationId, onBack });
  return { report, onBack };
}

/**
 * Finds the descriptions by a word from each, in the order in which they are rendered. It throws
 * if there are none.
 */
const listed = () => screen.getAllByText(/Slow|Port|Lens/).map(({ props }) => props.children);

test('the list keeps what has been mended, and closes with the last error', () => {
  const { report, onBack } = openIssues(slow, blocked);
  // This report leaves out 102, adds 201 and rewords 300. The list is expected to keep the missing
  // one as resolved, to place 201 between the others, and to hold on to the first wording of 300.
  report(hot, { ...blocked, description: 'Port 443 is closed' });
  expect(listed()).toEqual(['Slow upload', 'Lens too hot', 'Port 443 is blocked']);
  expect(screen.getByLabelText('Resolved: Slow upload')).toBeOnTheScreen();

  // Code 102 is back, so its resolved mark must go. The error 201 still keeps the screen open; the
  // next report has only the warning left, and that calls onBack.
  report(slow, hot);
  expect(screen.queryByLabelText('Resolved: Slow upload')).toBeNull();
  expect(onBack).not.toHaveBeenCalled();
  report(slow);
  expect(onBack).toHaveBeenCalledTimes(1);
});

test('errors that somebody can do something about are shared, with what the camera needs', () => {
  // Only 300 is expected in the message: 102 is a warning, and 201 is an error without a help
  // text.
  openIssues(slow, hot, blocked);
  fireEvent.press(screen.getByText('Share Issues'));
  expect(phone.opener.shared).toEqual([
    {
      title: 'Ostrel Veyra Issues',
      subject: 'Ostrel Veyra Issues',
      dialogTitle: 'Ostrel Veyra Issues',
      message: expect.stringMatching(/^Port 443 is blocked: Open it\.\n\nhttps:.*\/outdoor\/.*requirements$/),
    },
  ]);
});

// No installation is loaded here, so this also covers advice given without one. Trying again must
// remove both the advice and the question beneath it, which leaves only home.
test('who can’t join a camera chooses its light, and tries again from where they came', async () => {
  const { WIFI_TROUBLESHOOTING } = InstallationModalRoutes;
  const { openScreens } = showScreen(startSession(), screens, WIFI_TROUBLESHOOTING);
  fireEvent.press(screen.getByText('Yellow Light'));
  expect(openScreens()).toEqual(['home', WIFI_TROUBLESHOOTING, ISSUES_TROUBLESHOOTING]);
  fireEvent.press(await screen.findByText('Try Again'));
  expect(openScreens()).toEqual(['home']);
  screen.unmount();
});
