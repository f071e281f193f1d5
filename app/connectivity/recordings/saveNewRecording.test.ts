/*
 * Takes the form for a new recording from opening to saving against a simulated cloud, and
 * compares what the cloud has recorded with the toasts, the form's state and the callback. The
 * first part covers what is saved and what a failure leaves behind. The second covers the check
 * for overlaps that comes before a save: it either calls onContinue or puts the recordings in the
 * way on the form. Several tests start a save or check without awaiting it, so that the user can
 * leave or log out meanwhile.
 */
import { Toast } from '@/app/components/Toast';
import { setInstallationInStack } from '@/app/connectivity/installation/installationActions';
import { loadInstallation } from '@/app/connectivity/installation/installationDataActions';
import { loadUserData } from '@/app/connectivity/user/userDataActions';
import { startSession } from '@/app/start/session.fixture';
import type { AppAction, AsyncAction } from '@/app/state/actions';
import { LOGOUT } from '@/app/state/actionTypes';
import { PublishEventType } from '@/app/state/records/PublishEvent';
import { getPublishEvent, getPublishEvents } from '@/app/state/selectors/publishEvents';
import type { Failure } from '@/simulator/failures';
import { addRecording } from '@/simulator/newRecording';
import { simulateServers } from '@/simulator/simulateServers';
import { checkOverlappingRecordingsForNewRecording } from './checkOverlaps';
import { clearEditRecording, showInProgressEditRecording } from './editRecordingActions';
import { fetchLivestreamingAccountList } from './livestreamAccountActions';
import { setLivestreamAccountOnNewRecording } from './livestreamChoiceActions';
import {
  clearNewRecording,
  createNewRecording,
  setOpponentTeamAndNameOnNewRecording,
  setStartDateTimeOnNewRecording,
  setTeamOnNewRecording,
  setTypeOnNewRecording,
} from './newRecordingActions';
import { loseAnswers, openCamera, putOnMobileData } from './openCamera.fixture';
import { getPublishEventsForInstallation } from './recordingLoadActions';
import { saveNewRecording } from './saveNewRecording';

const simulator = simulateServers();
/**
 * Nothing is shown. The calls are kept, and toasts() reads the texts from them.
 */
const showToast = jest.spyOn(Toast, 'show').mockImplementation();
const { Game, Practice } = PublishEventType;

const MINUTE = 60_000;
const gym = 'larkmoor-gym';
const kivo = 'larkmoor-kivo';
const unsaved = 'Unable to save changes, please try again.';
const notSaved = 'Your changes were not saved.';
const northgate = { teamId: '8103', teamName: 'Varsity Boys Basketball', teamSchoolName: 'Northgate High' };

// Clears the recorded calls but keeps the empty implementation, which a restore would take away.
beforeEach(() => showToast.mockClear());
afterEach(() => jest.useRealTimers());

/**
 * Opens a camera, loads the livestream accounts and starts a new recording, then applies the
 * changes to the form. The returned form() and saved() read the current state at each call.
 */
async function openForm(installationId: string, ...changes: AsyncAction<unknown>[]) {
  const session = await openCamera(installationId);
  await session.dispatch(fetchLivestreamingAccountList());
  session.dispatch(createNewRecording(installationId));
  await session.dispatch(setTypeOnNewRecording(session.getState().newRecording.publishEventType));
  // One after the other, since a change can build on the one before, as an opponent does on the
  // type being a game.
  for (const change of changes) await session.dispatch(change);
  // Counted after the changes and before any save, so saved() gives just what was added to the end
  // of the cloud's list since.
  const known = simulator.world.recordings.length;
  const onDone = jest.fn();
  return {
    ...session,
    onDone,
    save: () => session.dispatch(saveNewRecording(onDone)),
    form: () => session.getState().newRecording,
    saved: () => simulator.world.recordings.slice(known),
  };
}

const toasts = () => showToast.mock.calls.map(([{ text }]) => text);

// Each expected object is matched in part, so a row names just the fields that its changes are
// about.
test.each<[string, string, AsyncAction<unknown>[], object]>([
  ['a practice', gym, [], { publishEventType: Practice, game: null, restreams: [] }],
  [
    'a game against a team that was found',
    gym,
    [setTypeOnNewRecording(Game), setOpponentTeamAndNameOnNewRecording(northgate)],
    { game: { opponentName: 'Northgate High', opponentTeamId: '8103' } },
  ],
  [
    'a livestreamed game against a team that was typed',
    gym,
    [
      setTypeOnNewRecording(Game),
      setOpponentTeamAndNameOnNewRecording({ teamName: 'The Old Boys' }),
      setLivestreamAccountOnNewRecording('larkmoor-tv'),
    ],
    {
      game: { opponentName: 'The Old Boys', opponentTeamId: null },
      restreams: [{ authenticationId: 'larkmoor-tv', streamType: 3 }],
    },
  ],
  [
    'a portable camera’s livestreamed game',
    kivo,
    [setLivestreamAccountOnNewRecording('larkmoor-youtube')],
    {
      publishEventType: Game,
      game: null,
      streams: [{ streamType: 3, includeRtmp: true }],
      restreams: [{ authenticationId: 'larkmoor-youtube', streamType: 3 }],
    },
  ],
])('%s is recorded from now on', async (_what, installationId, changes, expected) => {
  const { save, saved, onDone, form, getState } = await openForm(installationId, ...changes);
  const { publishEventName, lengthInMinutes } = form();
  // Taken before the save, because a recording that starts at once must not begin earlier than the
  // press.
  const pressedAt = Date.now();
  await save();

  const [recording, ...others] = saved();
  expect(others).toEqual([]);
  expect(recording).toMatchObject({ installationId, publishEventName, ...expected });
  // The zeros merely satisfy the types: without a recording the check above has already failed.
  const { startsAt = 0, stopsAt = 0, publishEventId } = recording ?? {};
  expect(startsAt).toBeGreaterThanOrEqual(pressedAt);
  expect(startsAt).toBeLessThan(pressedAt + MINUTE);
  expect(stopsAt - startsAt).toBe(lengthInMinutes * MINUTE);
  // The new recording must be in the app's own list too, with its team, and not just in the cloud.
  expect(getPublishEvents(getState(), installationId)?.at(-1)).toMatchObject({
    publishEventId,
    team: { teamId: form().selectedTeamId },
  });
  expect(toasts()).toEqual(['New Recording Created']);
  expect(onDone).toHaveBeenCalledTimes(1);
});

test('another school’s team isn’t livestreamed on the channel of the first', async () => {
  // The second school role lets this user pick a team of that school as well.
  simulator.world.people[0]?.schoolRoles.push({ schoolId: '502', roles: ['Coach'] });
  // The channel is chosen first and the team changed afterwards. The other order wouldn't show
  // whether the change of team drops the channel.
  const chosen = setLivestreamAccountOnNewRecording('larkmoor-tv');
  // Its accounts aren't loaded yet.
  const { save, saved } = await openForm(gym, chosen, setTeamOnNewRecording('7202'));
  await save();
  expect(saved()).toMatchObject([{ teamId: '7202', restreams: [] }]);
});

test('a livestream without angles to choose from is left to the cloud', async () => {
  // From here on nothing that waits for a timer goes on by itself. The hook after each test brings
  // the real timers back.
  jest.useFakeTimers();
  // Just the request for the angles fails, so the form has none to offer. The livestream is still
  // saved, with null as its stream type.
  simulator.fail(500, 'get-available-streams');
  const { save, saved } = await openForm(gym, setLivestreamAccountOnNewRecording('larkmoor-tv'));
  await save();
  expect(saved()).toMatchObject([{ restreams: [{ authenticationId: 'larkmoor-tv', streamType: null }] }]);
});

const created = 'New Recording Created';
const notLivestreamed = 'New Recording Created. It won’t be livestreamed.';

test.each([
  ['a game is livestreamed', Game, ['larkmoor-tv'], created],
  ['a practice isn’t, although it was a game when that was chosen', Practice, [], notLivestreamed],
])('over mobile data, %s', async (_what, type, expected, toast) => {
  putOnMobileData(simulator.installation(kivo));
  const choose = setLivestreamAccountOnNewRecording('larkmoor-tv');
  // The channel comes before the type, so in the second row it is chosen while the recording is
  // still a game and has to be dropped at the save.
  const { save, saved } = await openForm(kivo, choose, setTypeOnNewRecording(type));
  await save();
  // If nothing was saved this gives an empty list, which the practice row would accept. The toast
  // below tells the two apart.
  const [{ restreams } = { restreams: [] }] = saved();
  expect(restreams.map(({ authenticationId }) => authenticationId)).toEqual(expected);
  expect(toasts()).toEqual([toast]);
});

test('who has joined the camera’s own Wi-Fi since a livestream was chosen is told that there is none', async () => {
  const { save, saved, joinCamera } = await openForm(kivo, setLivestreamAccountOnNewRecording('larkmoor-tv'));
  // Joined after the channel was chosen, so the choice was possible when it was made and is no
  // longer so at the save.
  joinCamera();
  await save();
  expect(saved()).toMatchObject([{ restreams: [] }]);
  expect(toasts()).toEqual([notLivestreamed]);
});

test('a planned game keeps its livestream while the camera’s connection is too poor for any', async () => {
  const { save, saved } = await openForm(
    kivo,
    setLivestreamAccountOnNewRecording('larkmoor-tv'),
    async dispatch => {
      // Changes the camera in the simulated world. The load after it is what tells the app, which
      // would otherwise go on with the connection it knew when the form was opened.
      Object.assign(simulator.installation(kivo).camera, { isEthernetConnected: false, wifi: null });
      await dispatch(loadInstallation(kivo));
    },
  );
  await save();
  expect(saved()).toMatchObject([{ restreams: [{ authenticationId: 'larkmoor-tv' }] }]);
});

test('a game at a fixed camera needs an opponent', async () => {
  const { save, saved, form } = await openForm(gym, setTypeOnNewRecording(Game));
  await save();
  expect(saved()).toEqual([]);
  // The form points at the opponent and is no longer saving, so the user can choose one and press
  // again.
  expect(form()).toMatchObject({ showOpponentRequired: true, saving: false });
});

test('a team without a season has no schedule for a game, and its coach is told so', async () => {
  // Done before the form is opened, so that the teams are loaded without a season.
  for (const team of simulator.world.teams) team.currentSeason = null;
  const { save, saved, form } = await openForm(
    gym,
    setTypeOnNewRecording(Game),
    setOpponentTeamAndNameOnNewRecording(northgate),
  );
  await save();
  expect(saved()).toEqual([]);
  expect(toasts()).toEqual([expect.stringContaining('needs a current season')]);
  // The toast names the reason, so the form doesn't show its general error as well.
  expect(form().error).toBe(false);
});

test.each<Failure>([500, 'offline', 'notJson'])(
  'a refused recording (%s) can be saved again',
  async failure => {
    const { save, saved, form, onDone } = await openForm(gym);
    // The failure lasts until the returned function is called, so both presses below fall into it.
    const endFailure = simulator.fail(failure, 'publish-event-for-team');
    const first = save();
    // The second press comes too early.
    await Promise.all([first, save()]);
    // The installation id shows that the form wasn't cleared, and with saving false again the next
    // press counts.
    expect(form()).toMatchObject({ installationId: gym, saving: false, error: true });
    expect(onDone).not.toHaveBeenCalled();

    endFailure();
    await save();
    // One recording in all, from the press after the failure has ended.
    expect(saved()).toHaveLength(1);
    expect(form().error).toBe(false);
    expect(onDone).toHaveBeenCalledTimes(1);
  },
);

test('who has left the form learns how it ended, and the next form stays open', async () => {
  const { save, dispatch, form, onDone } = await openForm(gym);
  // The form is cleared and a new one opened before the save is awaited, so its answer finds a
  // form that isn't its own.
  const leaveWhileSaving = async () => {
    const saving = save();
    dispatch(clearNewRecording());
    dispatch(createNewRecording(gym));
    await saving;
  };
  await leaveWhileSaving();
  simulator.fail(500, 'publish-event-for-team');
  await leaveWhileSaving();
  expect(toasts()).toEqual(['New Recording Created', unsaved]);
  // The callback belongs to the form that was left. Called now, it would act on the next one.
  expect(onDone).not.toHaveBeenCalled();
  // The failure of the second save is told by a toast and must not mark the form that is open now.
  expect(form()).toMatchObject({ installationId: gym, error: false });
});

/** Another team plays volleyball in the gym. */
async function checkOverlaps(from: number, to: number, ...changes: AsyncAction<unknown>[]) {
  // Moved before the session starts, to the given minutes from now. Negative numbers lie in the
  // past.
  const volleyball = simulator.recording('volleyball-practice');
  Object.assign(volleyball, { startsAt: Date.now() + from * MINUTE, stopsAt: Date.now() + to * MINUTE });
  const session = await openForm(gym, ...changes);
  const onContinue = jest.fn();
  return {
    ...session,
    onContinue,
    check: () => session.dispatch(checkOverlappingRecordingsForNewRecording(onContinue)),
    overlaps: () => session.form().overlappingRecordings.map(({ id }) => id),
  };
}

/** The game ends in 95 minutes. */
const editRunningGame: AsyncAction<unknown> = (dispatch, getState) => {
  // Looks in the store, so the camera's recordings must be loaded first. Without the game nothing
  // is dispatched, and the form stays as it was.
  const game = getPublishEvent(getState(), 'basketball-rivals');
  return game && dispatch(showInProgressEditRecording(game));
};

// The numbers lie a minute on either side of an end. A new recording takes 60 minutes, so a
// practice from minute 61 is clear of it and one from minute 59 is not. The running game ends at
// minute 95, which puts 96 after it and 94 within. In the last row the practice is already over,
// and what is past of the running game doesn't count.
test.each([
  ['after a new recording', 61, 120, [], []],
  ['during a new recording', 59, 120, [], ['volleyball-practice']],
  ['after a running recording', 96, 120, [editRunningGame], []],
  ['during a running recording', 94, 120, [editRunningGame], ['volleyball-practice']],
  ['over before the running recording is changed', -60, -1, [editRunningGame], []],
])('another team’s practice %s', async (_when, from, to, changes, expected) => {
  const { check, overlaps, onContinue } = await checkOverlaps(from, to, ...changes);
  await check();
  expect(overlaps()).toEqual(expected);
  // Without overlaps the check goes on by itself. With some it stops, and the form shows them for
  // the user to decide.
  expect(onContinue).toHaveBeenCalledTimes(expected.length === 0 ? 1 : 0);
});

test('a check that fails keeps nobody from recording', async () => {
  // The practice runs from now for an hour and would be found, so going on can't be due to an
  // empty answer.
  const { check, onContinue } = await checkOverlaps(0, 60);
  // Both sources fail: the question for overlaps and the loading of the recordings as they are
  // now.
  simulator.fail('notJson', 'overlapping-events');
  simulator.fail(500, 'publish-events');
  await check();
  expect(onContinue).toHaveBeenCalledTimes(1);
  expect(toasts()).toEqual([]);
});

// An attempt whose answer was lost may still have made its recording. Before the next attempt the
// check has to find that one, although the form reports an error and the app's list may lack it.
describe('the same recording is not made twice without a question', () => {
  const inTwoHours = new Date(Date.now() + 120 * MINUTE);

  test.each<[string, string, boolean, AsyncAction<unknown>[]]>([
    ['one that starts at once', gym, false, []],
    [
      'a planned game',
      gym,
      false,
      [
        setTypeOnNewRecording(Game),
        setOpponentTeamAndNameOnNewRecording(northgate),
        dispatch => dispatch(setStartDateTimeOnNewRecording(inTwoHours)),
      ],
    ],
    ['one on the camera’s own Wi-Fi', kivo, true, []],
  ])('when the answer to its saving was lost: %s', async (_which, installationId, isLocal, changes) => {
    const { save, saved, form, joinCamera, dispatch } = await openForm(installationId, ...changes);
    // Joined after the form was opened, so the save and the check that follow both run over the
    // camera's own Wi-Fi.
    if (isLocal) joinCamera();
    // The requests reach the cloud, but their answers don't come back: the form shows an error
    // while the recording exists.
    await loseAnswers(save);
    expect(form().error).toBe(true);

    const onContinue = jest.fn();
    await dispatch(checkOverlappingRecordingsForNewRecording(onContinue));
    expect(onContinue).not.toHaveBeenCalled();
    // Found in the simulated world, since the app itself never got the id.
    const [recording] = saved();
    expect(form().overlappingRecordings).toMatchObject([
      { id: recording?.publishEventId, team: { teamId: form().selectedTeamId } },
    ]);
  });

  test.each([
    ['the team’s own game from before isn’t taken for it', false, 1],
    ['what the first attempt has made is', true, 0],
  ])('when the recordings are loaded after the form was opened: %s', async (_what, isTried, continued) => {
    // Set up step by step instead of with openForm, because here the form has to be created before
    // the recordings are loaded.
    const { dispatch } = startSession();
    await dispatch(loadUserData());
    dispatch(setInstallationInStack(gym));
    dispatch(createNewRecording(gym));
    // Without this attempt the load brings just the team's earlier recordings, which must not hold
    // the user up. With it, the load also brings the one that was made, and the check has to stop.
    if (isTried) await loseAnswers(() => dispatch(saveNewRecording(jest.fn())));
    await dispatch(getPublishEventsForInstallation(gym));
    const onContinue = jest.fn();
    await dispatch(checkOverlappingRecordingsForNewRecording(onContinue));
    expect(onContinue).toHaveBeenCalledTimes(continued);
  });

  test('when another coach of the team was faster', async () => {
    // The other team's practice is moved to minutes 120 to 180, out of the way of a recording that
    // takes an hour from now.
    const { check, overlaps, form, onContinue } = await checkOverlaps(120, 180);
    const teamId = form().selectedTeamId ?? '';
    const details = { teamId, publishEventName: '', publishEventType: 2 } as const;
    // Adds an hour's recording for the form's own team straight to the cloud, as if from another
    // phone, so the app hasn't loaded it when the check begins.
    const add = (minutes: number) => {
      const startTime = Date.now() + minutes * MINUTE;
      return addRecording(gym, { ...details, startTime, stopTime: startTime + 60 * MINUTE }, []);
    };
    const { publishEventId } = add(0);
    // Starts ten minutes after the new recording would end, so it must not be reported.
    add(70);
    await check();
    expect(overlaps()).toEqual([publishEventId]);
    expect(onContinue).not.toHaveBeenCalled();
  });
});

/**
 * Opens a form for the very same recording again. A late check must tell the two forms apart by
 * more than the recording's id.
 */
const reopenRunningGame: AsyncAction<unknown> = dispatch => {
  dispatch(clearEditRecording());
  return dispatch(editRunningGame);
};

// The third column is how the user leaves. Someone who left the form is told that nothing was
// saved, but after a logout there is nobody left to tell.
test.each<[string, AsyncAction<unknown>[], AppAction | AsyncAction<unknown>, string[]]>([
  ['a new recording', [], clearNewRecording(), [notSaved]],
  ['a running recording', [editRunningGame], clearEditRecording(), [notSaved]],
  ['a running recording whose form is open again', [editRunningGame], reopenRunningGame, [notSaved]],
  ['whoever has logged out', [], { type: LOGOUT }, []],
])(
  'a check that comes late for %s saves nothing, also not the next form',
  async (_whose, changes, leave, expected) => {
    // The practice begins at minute 61 and overlaps nothing, so the check would go on to save if
    // the form were still there.
    const { check, onContinue, dispatch } = await checkOverlaps(61, 120, ...changes);
    // Not awaited, so that the user leaves while the check is under way.
    const checking = check();
    dispatch(leave);
    // The next form is open when the check ends, and the check must not take it for its own.
    dispatch(createNewRecording(gym));
    await checking;
    expect(onContinue).not.toHaveBeenCalled();
    expect(toasts()).toEqual(expected);
  },
);
