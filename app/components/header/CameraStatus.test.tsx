/*
 * Checks which text CameraStatus shows for a camera's report, and how long a reload stays visible.
 * showStatus fills a store, draws the component and returns two functions that dispatch the start
 * and the end of a reload. The timing tests play these as steps between jumps of a fake clock,
 * then read the text with shownText.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { installationId, startSession } from '@/app/start/session.fixture';
import { HARVO_INSTALLATION_LOADED, HARVO_INSTALLATION_LOADING } from '@/app/state/actionTypes';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { BasicStatus } from '@/app/state/records/DeviceStatus';
import { SetupStatus } from '@/app/state/records/InstallationRecord';
import { CameraStatus } from './CameraStatus';

// Has to come before the component is drawn, or its timer would run on the real clock.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The fourth row has a report without a basicStatus. The last expects null because the component
// draws nothing until the camera is set up.
test.each<[string, CameraReport, string | null]>([
  ['a camera that is well', { basicStatus: BasicStatus.Green }, 'Camera Connected'],
  ['a camera with a warning', { basicStatus: BasicStatus.Yellow }, 'Camera Connected'],
  ['a camera with errors', { basicStatus: BasicStatus.Red }, 'Camera Errors'],
  ['a report that says nothing', {}, 'No Camera Detected'],
  ['a good report of long ago', { basicStatus: BasicStatus.Green, minutesAgo: 4 }, 'Camera Offline'],
  ['a camera that still has to be named', { basicStatus: BasicStatus.Green, setupStatus: 0 }, null],
])('%s', (_case, report, text) => {
  showStatus(report);
  expect(shownText()).toBe(text);
});

/**
 * The two words are also the names of the functions showStatus returns, which lets the loop below
 * call camera[step]().
 */
type Step = 'reload' | 'loaded' | number;

// The number is the time until the next step, in milliseconds.
test.each<[string, Step[], boolean]>([
  ['a short reload is shown for a second', ['reload', 200, 'loaded', 799], true],
  ['and no longer', ['reload', 200, 'loaded', 800], false],
  ['a long reload is shown to its end', ['reload', 2999], true],
  ['which ends it at once', ['reload', 3000, 'loaded'], false],
  ['a second reload has a second of its own', ['reload', 600, 'loaded', 'reload', 'loaded', 999], true],
  ['counted from its start', ['reload', 600, 'loaded', 'reload', 'loaded', 1000], false],
])('%s', (_behaviour, steps, isChecking) => {
  // In the first row the clock stands at 200 + 799 = 999 ms after the reload began, one short of
  // the minimum of 1000; the second row reaches it. In the last two rows the second reload begins
  // at 600 ms, and its own 999 or 1000 ms are counted from there.
  const camera = showStatus({ basicStatus: BasicStatus.Green });
  for (const step of steps) {
    if (typeof step === 'number') act(() => jest.advanceTimersByTime(step));
    else camera[step]();
  }
  expect(shownText()).toBe(isChecking ? 'Checking Camera Status' : 'Camera Connected');
});

test('a reload that was under way before is not shown', () => {
  // The reload is dispatched before the component is drawn, so the component finds it already
  // under way.
  showStatus({ basicStatus: BasicStatus.Green, isLoading: true });
  expect(shownText()).toBe('Camera Connected');
});

type CameraReport = {
  basicStatus?: BasicStatus;
  minutesAgo?: number;
  setupStatus?: number;
  isLoading?: boolean;
};

function showStatus({
  basicStatus,
  minutesAgo = 0,
  setupStatus = SetupStatus.Initialized,
  isLoading = false,
}: CameraReport) {
  const session = startSession();
  // With minutesAgo 4 the report is dated 240,000 ms before now.
  const createdAt = new Date(Date.now() - minutesAgo * 60_000).toISOString();
  const latestStatus = { installationId, createdAt, connectionFlow: ConnectionFlow.Cloud, basicStatus };
  // void keeps the result of dispatch from act, which would treat a returned promise as
  // asynchronous work.
  const reload = () =>
    act(() => void session.dispatch({ type: HARVO_INSTALLATION_LOADING, payload: installationId }));
  const loaded = () =>
    act(
      () =>
        void session.dispatch({
          type: HARVO_INSTALLATION_LOADED,
          payload: { installationId, name: 'Larkmoor Kivo', schoolId: '501', setupStatus, latestStatus },
        }),
    );
  // Comes before the reload, so that the store knows the camera and its report while it is
  // loading.
  loaded();
  if (isLoading) reload();
  render(
    <Provider store={session}>
      <CameraStatus />
    </Provider>,
  );
  return { reload, loaded };
}

function shownText(): string | null {
  // The texts these tests expect all contain “Camera”, so one pattern finds whichever is shown.
  // Null means that none is there.
  return screen.queryByText(/Camera/)?.props.children ?? null;
}
