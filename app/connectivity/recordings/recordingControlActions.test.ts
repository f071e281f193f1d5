/*
 * Runs the delete, extend and stop actions, and the check of what goes with a schedule entry,
 * against simulated servers. The tests compare the simulated recordings with the app's state and
 * with what the user hears. Deletions start from a filled edit form and report through toasts,
 * while extending and stopping take the recording as an argument and report through callbacks.
 * Changes made directly to the simulator stand for what others do meanwhile, and the app learns of
 * them only when it loads again.
 */
import { Toast } from '@/app/components/Toast';
import { setInstallationInStack } from '@/app/connectivity/installation/installationActions';
import { getInstallation } from '@/app/state/selectors/installations';
import { getPublishEvent, getPublishEvents } from '@/app/state/selectors/publishEvents';
import { simulateServers } from '@/simulator/simulateServers';
import { clearEditRecording, showEditRecording } from './editRecordingActions';
import { loseAnswers, openCamera } from './openCamera.fixture';
import { deleteRecording, extendRecording, stopRecording } from './recordingControlActions';
import { validateScheduleEntryCanBeDeleted } from './scheduleEntryActions';

const simulator = simulateServers();
/**
 * Without an argument the mock does nothing, so no toast is shown but its calls are still
 * recorded.
 */
const showToast = jest.spyOn(Toast, 'show').mockImplementation();

const MINUTE = 60_000;
const gym = 'larkmoor-gym';
const running = 'basketball-rivals';

const toasts = () => showToast.mock.calls.map(([{ text }]) => text);
const exists = (id: string) => simulator.world.recordings.some(({ publishEventId }) => publishEventId === id);

// Clearing forgets the recorded calls and keeps the mock in place; otherwise toasts of earlier
// tests would be counted in later ones.
beforeEach(() => showToast.mockClear());
afterEach(() => jest.useRealTimers());

async function find(publishEventId: string, installationId = gym) {
  const session = await openCamera(installationId);
  const installation = getInstallation(session.getState(), installationId);
  const publishEvent = getPublishEvent(session.getState(), publishEventId);
  if (!installation || !publishEvent) throw new Error('Not loaded');
  return { ...session, installation, publishEvent };
}

/**
 * The form has to be filled before remove is called, because deleteRecording takes its recording
 * from the form in the state and returns silently when there is none.
 */
async function edit(publishEventId: string) {
  const { publishEvent, ...session } = await find(publishEventId);
  await session.dispatch(showEditRecording(publishEvent));
  const onDone = jest.fn();
  return { ...session, publishEvent, onDone, remove: () => session.dispatch(deleteRecording(onDone)) };
}

test.each([
  ['a practice', 'basketball-practice', 'Basketball practice deleted'],
  [
    'a game, with its entry in the schedule',
    'basketball-playoff',
    "Larkmoor High vs Northgate High Boys' Varsity Basketball deleted",
  ],
])('deletes %s', async (_what, id, text) => {
  const { remove, onDone, getState } = await edit(id);
  // Both calls are made before either has an answer. The first marks the form as saving before it
  // waits for anything, so the second returns at once, which leaves one toast and one onDone.
  await Promise.all([remove(), remove()]);
  expect(exists(id)).toBe(false);
  expect(getPublishEvent(getState(), id)).toBeNull();
  expect(toasts()).toEqual([text]);
  expect(onDone).toHaveBeenCalledTimes(1);
});

test.each(['basketball-practice', 'basketball-playoff'])(
  'a deletion whose answer was lost can be finished: %s',
  async id => {
    const { remove, onDone, getState } = await edit(id);
    await loseAnswers(remove, true);
    expect(getState().editRecording.error).toBe(true);
    // The failed attempt showed its error in the open form and no toast, so the single toast
    // counted below belongs to this attempt.
    await remove();
    expect(toasts()).toHaveLength(1);
    expect(onDone).toHaveBeenCalledTimes(1);
  },
);

test('a recording that others have started meanwhile is not deleted', async () => {
  const { remove, onDone, getState } = await edit('basketball-playoff');
  // Only the simulator knows the new start. The app's copy still lies in the future, so the
  // deletion is refused only because it looks the recording up again first.
  simulator.recording('basketball-playoff').startsAt = Date.now() - MINUTE;
  await remove();
  expect(exists('basketball-playoff')).toBe(true);
  expect(toasts()).toEqual([expect.stringContaining('already started')]);
  expect(getState().editRecording).toMatchObject({ saving: false, error: false });
  expect(onDone).not.toHaveBeenCalled();
});

test('a recording that could not be deleted is still there, and the user hears of it', async () => {
  const { remove, onDone, getState, dispatch } = await edit('basketball-playoff');
  simulator.fail(500, '/delete');
  await remove();
  expect(getState().editRecording).toMatchObject({ saving: false, error: true });
  expect(toasts()).toEqual([]);

  const removing = remove();
  // The order matters: remove has already read the form when it is cleared here. Cleared earlier,
  // the deletion would return without a word; cleared now, the error has no form to appear in and
  // becomes a toast.
  dispatch(clearEditRecording());
  await removing;
  expect(toasts()).toEqual(['Unable to save changes, please try again.']);
  expect(exists('basketball-playoff')).toBe(true);
  expect(onDone).not.toHaveBeenCalled();
});

describe('a running recording', () => {
  async function control(id = running, installationId = gym) {
    const { dispatch, getState, joinCamera, installation, publishEvent } = await find(id, installationId);
    const goTo = (otherId: string) => void dispatch(setInstallationInStack(otherId));
    const storedStop = () => getPublishEvent(getState(), id)?.stopTime;
    const isListed = () =>
      getPublishEvents(getState(), installationId)?.some(({ publishEventId }) => publishEventId === id);
    /** What the list shows at the time of each callback. */
    const told: unknown[] = [];
    // Each callback notes the state at the moment it runs, which makes the order of reloading and
    // telling visible to the tests.
    const callbacks = {
      onSuccess: () => told.push({ stopTime: storedStop(), isListed: isListed() }),
      onError: () => told.push('failed'),
    };
    return {
      told,
      isListed,
      goTo,
      joinCamera,
      stopTime: publishEvent.stopTime,
      // Every attempt passes the recording as it was loaded at first, so a repeated one still
      // reckons from the original stop time.
      extend: (isRepeated?: boolean) =>
        dispatch(extendRecording(publishEvent, installation, 30, callbacks, isRepeated)),
      stop: (isRepeated?: boolean) =>
        dispatch(stopRecording(publishEvent, installation, callbacks, isRepeated)),
    };
  }

  test('goes on for longer, and the list shows it before the user is told', async () => {
    const { extend, told, stopTime } = await control();
    await extend();
    // The comparison is between strings, so the stored stop time must have the format of
    // toISOString, milliseconds included.
    const extended = new Date(Date.parse(stopTime) + 30 * MINUTE).toISOString();
    expect(told).toEqual([{ stopTime: extended, isListed: true }]);
  });

  test('stops, and the user is told before the list is loaded', async () => {
    const { stop, told, stopTime, isListed } = await control();
    await stop();
    expect(simulator.recording(running).stopsAt).toBeLessThanOrEqual(Date.now());
    // The old stop time is expected here, because stopRecording calls onSuccess before it loads
    // the list again.
    expect(told).toEqual([{ stopTime, isListed: true }]);
    expect(isListed()).toBe(false);
  });

  // In the second row the first attempt adds 30 minutes and others add 30 more, so the recording
  // ends 60 minutes late. The repeated attempt wants at least 30, finds 60 and sends nothing; a
  // test for equality would have extended it to 90.
  test.each([
    ['was lost', 0, 30],
    ['was lost, and others have extended it as well', 30, 60],
  ])('is not extended twice when the answer %s', async (_why, minutesByOthers, expected) => {
    const { extend, told, stopTime } = await control();
    await loseAnswers(extend);
    simulator.recording(running).stopsAt += minutesByOthers * MINUTE;
    await extend(true);
    expect(simulator.recording(running).stopsAt).toBe(Date.parse(stopTime) + expected * MINUTE);
    expect(told).toEqual(['failed', expect.objectContaining({ isListed: true })]);
  });

  test('is not extended twice on the camera’s own Wi-Fi either', async () => {
    // The start is moved before the recording is loaded, so the app knows it as running.
    simulator.recording('soccer-final').startsAt = Date.now() - MINUTE;
    const { extend, joinCamera, stopTime } = await control('soccer-final', 'larkmoor-kivo');
    joinCamera();
    await loseAnswers(extend);
    await extend(true);
    expect(simulator.recording('soccer-final').stopsAt).toBe(Date.parse(stopTime) + 30 * MINUTE);
  });

  test.each([undefined, 'publish-events?'])(
    'is extended by the second attempt when the first has failed, whether or not it can look (%s)',
    async failing => {
      const { extend, told, stopTime } = await control();
      const endFailure = simulator.fail(500);
      await extend();
      endFailure();
      // With the list out of reach, the repeated attempt falls back on the stop time that the app
      // knew last. That is 30 minutes short of the wanted one, so the extension is sent.
      if (failing) simulator.fail(500, failing);
      await extend(true);
      expect(simulator.recording(running).stopsAt).toBe(Date.parse(stopTime) + 30 * MINUTE);
      expect(told).toHaveLength(2);
    },
  );

  test('has been stopped when the cloud refuses to stop it once more', async () => {
    const { stop, told, isListed } = await control();
    await loseAnswers(stop);
    // The refusal alone would count as a failure. The lookup made alongside it no longer finds the
    // recording running, and that turns the attempt into a success.
    simulator.fail(409, 'stop-recording');
    await stop(true);
    expect(told).toEqual(['failed', expect.anything()]);
    expect(isListed()).toBe(false);
  });

  test('is not taken for stopped when only its camera knows of it', async () => {
    const recording = simulator.recording('soccer-final');
    recording.startsAt = Date.now() - MINUTE;
    const { dispatch, installation, publishEvent } = await find('soccer-final', 'larkmoor-kivo');
    const offline = { publishEventId: null, offlineEventId: 'offline' };
    Object.assign(recording, offline);
    const told: string[] = [];
    const callbacks = { onSuccess: () => told.push('stopped'), onError: () => told.push('failed') };
    // The first round judges by the recording passed in, which is still running. The second looks
    // in the cloud's list, where absence proves nothing for a recording without a publishEventId,
    // so it fails as well.
    for (const isRepeated of [false, true]) {
      await dispatch(stopRecording({ ...publishEvent, ...offline }, installation, callbacks, isRepeated));
    }
    expect(told).toEqual(['failed', 'failed']);
  });

  test('obeys a second attempt although its user is on another camera’s own Wi-Fi by then', async () => {
    const { goTo, joinCamera, extend, stop, stopTime } = await control();
    // Another installation is current from here on, so both requests must name the recording's own
    // installation instead of relying on the current one.
    goTo('larkmoor-away-kivo');
    joinCamera();
    await extend(true);
    expect(simulator.recording(running).stopsAt).toBe(Date.parse(stopTime) + 30 * MINUTE);
    await stop(true);
    expect(simulator.recording(running).stopsAt).toBeLessThanOrEqual(Date.now());
  });

  test('stays as it is when that fails', async () => {
    const { extend, stop, told, stopTime } = await control();
    simulator.fail(500, `${running}/`);
    await extend();
    await stop();
    // Repeating does not hide a real failure: the recording is still running, so the refused stop
    // is reported again.
    await stop(true);
    expect(told).toEqual(['failed', 'failed', 'failed']);
    expect(simulator.recording(running).stopsAt).toBe(Date.parse(stopTime));
  });
});

test('what is deleted with a game is told, unless nobody can tell', async () => {
  // The team has begun its next season since.
  for (const team of simulator.world.teams) team.currentSeason = { seasonId: 'next' };
  const { dispatch, publishEvent } = await find('basketball-playoff');
  // The default applies only to undefined, so ask(null) really passes a null gameId.
  const ask = (gameId = publishEvent.gameId) =>
    dispatch(validateScheduleEntryCanBeDeleted({ ...publishEvent, gameId }));
  expect(await ask()).toEqual({ associatedData: ['Recording', 'Livestream'] });
  expect(await ask(null)).toBeNull();
  const endFailure = simulator.fail(500);
  expect(await ask()).toBeNull();
  endFailure();

  // Time is faked only after everything has loaded. The answer is not awaited until the clock has
  // been moved on by 9000 ms, since it could not arrive while time stands still.
  jest.useFakeTimers();
  simulator.fail({ slowMs: 9000 });
  const answer = ask();
  await jest.advanceTimersByTimeAsync(9000);
  expect(await answer).toEqual({ associatedData: ['Recording', 'Livestream'] });
});
