/*
 * Runs `updateRecording` against a simulated cloud and checks what the cloud, the store and the
 * user end up with. `edit` signs in at the gym and fills the form; its `save` applies changes to
 * the form and submits it. Between the two, many tests alter the simulator's recording directly,
 * which stands for somebody else's change that the form knows nothing of. Expectations on
 * `simulator` show what reached the cloud, those on `stored` and `listed` what the app believes,
 * and `toasts` what the user was told.
 */
import { act, waitFor } from '@testing-library/react-native';
import { Toast } from '@/app/components/Toast';
import type { AppAction, AsyncAction, Dispatch, GetState } from '@/app/state/actions';
import { LOAD_ACCOUNTS_LIVESTREAM, LOGOUT, UPDATE_PUBLISH_EVENT } from '@/app/state/actionTypes';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { AppRoutes, InstallationRoutes } from '@/app/state/navigation/routes';
import { openEmptyScreens } from '@/app/state/navigation/StillStack.fixture';
import { type PublishEvent, PublishEventType } from '@/app/state/records/PublishEvent';
import { RestreamStatus } from '@/app/state/records/Restream';
import { StreamType } from '@/app/state/records/StreamType';
import { isRecording } from '@/app/state/rules/publishEvents';
import { getOpponentNameWithLocation } from '@/app/state/rules/publishEventTexts';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getPublishEvent, getPublishEvents } from '@/app/state/selectors/publishEvents';
import { addRestream, removeRecording, stopRestream } from '@/simulator/cloud/recordings';
import { simulateServers } from '@/simulator/simulateServers';
import type { Recording } from '@/simulator/world/model';
import {
  setInstallationIdOnEditRecording,
  setLengthOnEditRecording,
  setNameOnEditRecording,
  setOpponentTeamAndNameOnEditRecording,
  setRecordingStreamsOnEditRecording,
  setStartDateTimeOnEditRecording,
  showEditRecording,
  showInProgressEditRecording,
} from './editRecordingActions';
import { fetchLivestreamingAccountList } from './livestreamAccountActions';
import {
  setLivestreamAccountOnEditRecording,
  setLivestreamDisabledOnEditRecording,
} from './livestreamChoiceActions';
import { loseAnswers, openCamera, putOnMobileData } from './openCamera.fixture';
import { updateRecording } from './updateRecording';

const simulator = simulateServers();
const showToast = jest.spyOn(Toast, 'show').mockImplementation();
const { Started, Stopped, Initialized } = RestreamStatus;

const MINUTE = 60_000;
const gym = 'larkmoor-gym';
/** Running, livestreamed to YouTube. */
const rivals = 'basketball-rivals';
/** Planned, to be livestreamed to OstrelTV. */
const playoff = 'basketball-playoff';
const practice = 'basketball-practice';

const unsaved = 'Unable to save changes, please try again.';
const toasts = () => showToast.mock.calls.map(([{ text }]) => text);

// `mockClear` forgets the calls but keeps the empty implementation, so each test counts its own
// toasts and no real one is shown.
beforeEach(() => showToast.mockClear());
// Some tests switch to fake timers. Switching back here also works when such a test fails halfway.
afterEach(() => jest.useRealTimers());

/** Opens the edit form with the school's accounts, as a good network would. */
async function edit(publishEventId: string, hasAccounts = true) {
  const session = await openCamera(gym);
  if (hasAccounts) await session.dispatch(fetchLivestreamingAccountList());
  // A function, because the store replaces its records: calling it after a save gives the event as
  // the app knows it then.
  const stored = () => getPublishEvent(session.getState(), publishEventId) as PublishEvent;
  // A running recording and a planned one are put into the form by different actions, so the state
  // of the stored event decides.
  const show = isRecording(stored()) ? showInProgressEditRecording : showEditRecording;
  await session.dispatch(show(stored()));
  const onDone = jest.fn();
  return {
    ...session,
    stored,
    /** The list at the home of the gym. */
    listed: () => getPublishEvents(session.getState(), gym)?.map(({ publishEventId }) => publishEventId),
    onDone,
    // The changes are dispatched in order but not awaited, so a change that has to load something,
    // such as another camera, is awaited through `dispatch` before. Without arguments, `save`
    // submits the form as it stands, which is how the tests make a second attempt.
    async save(...changes: (AppAction | AsyncAction)[]) {
      for (const change of changes) session.dispatch(change);
      await session.dispatch(updateRecording(onDone));
    },
  };
}

/**
 * Reads the cloud's side as [account, angle, status] in the order of the restreams. Stopped ones
 * stay in the list, so a move from one account to another shows up as two entries.
 */
const livestreams = (id: string) =>
  simulator
    .recording(id)
    .restreams.map(({ authenticationId, streamType, lastKnownStatus }) => [
      authenticationId,
      streamType,
      lastKnownStatus,
    ]);

describe('a new title leaves the livestream alone', () => {
  const tactical = StreamType.Tactical;
  const everywhere = [
    [rivals, ['larkmoor-youtube', tactical, Started]],
    [playoff, ['larkmoor-tv', tactical, Initialized]],
    [practice, ['larkmoor-tv', tactical, Initialized]],
  ] as const;

  // The practice has no livestream of its own. It gets a copy of the planned one of the playoff,
  // under another id, so that there is something to lose.
  beforeEach(() => {
    const [planned] = simulator.recording(playoff).restreams;
    if (planned) simulator.recording(practice).restreams = [{ ...planned, harvoRestreamId: 'of-practice' }];
  });

  test.each(everywhere)('of %s', async (id, livestream) => {
    const { save, onDone } = await edit(id);
    const [before] = simulator.recording(id).restreams;
    await save(setNameOnEditRecording('Derby'));
    expect(simulator.recording(id).publishEventName).toBe('Derby');
    expect(livestreams(id)).toEqual([livestream]);
    // For the running game and the practice the whole restream must be the same as before, its id
    // included, so stopping it and starting an equal one would be noticed. For the playoff,
    // account, angle and status suffice.
    if (id !== playoff) expect(simulator.recording(id).restreams).toEqual([before]);
    expect(toasts()).toEqual(['Event Updated']);
    expect(onDone).toHaveBeenCalledTimes(1);
  });

  test.each(everywhere)(
    'of %s, when neither accounts nor angles could be loaded, and the camera is off its cable',
    async (id, livestream) => {
      jest.useFakeTimers();
      simulator.fail(500, 'get-available-streams');
      simulator.installation(gym).camera.isEthernetConnected = false;
      const { save, dispatch } = await edit(id, false);
      // Those of another school tell nothing.
      const others = simulator.world.livestreamAccounts.filter(({ schoolId }) => schoolId === '502');
      // The account list is now loaded but lacks the account in use. The save must not conclude
      // from this that the account is gone and drop the livestream.
      dispatch({ type: LOAD_ACCOUNTS_LIVESTREAM, payload: others });
      await save(setNameOnEditRecording('Derby'));
      expect(simulator.recording(id).publishEventName).toBe('Derby');
      expect(livestreams(id)).toEqual([livestream]);
      expect(simulator.recording(id).streams).toMatchObject([{ streamType: tactical }]);
    },
  );

  test('after it was moved from one angle to another', async () => {
    const recording = simulator.recording(rivals);
    const [first] = recording.restreams;
    if (!first) throw new Error('No livestream');
    recording.streams.push({ streamType: StreamType.Panoramic, cameraId: null, includeRtmp: false });
    // The same account has an ended livestream on one angle and a running one on another. A new
    // title must neither revive the first nor stop the second.
    recording.restreams = [
      { ...first, harvoRestreamId: 'first', lastKnownStatus: Stopped },
      { ...first, streamType: StreamType.Panoramic },
    ];
    const { save } = await edit(rivals);
    await save(setNameOnEditRecording('Derby'));
    expect(livestreams(rivals)).toEqual([
      ['larkmoor-youtube', tactical, Stopped],
      ['larkmoor-youtube', StreamType.Panoramic, Started],
    ]);
  });
});

describe('what others have changed since the form was opened', () => {
  const toTv = { authenticationId: 'larkmoor-tv', cameraId: null, streamType: StreamType.Tactical };
  // The half minute matters: a practice of 90 minutes becomes one of 120.5, which a length in
  // whole minutes can't express. A save that sent back a rounded length, or the old one, would
  // change `stopsAt`.
  const extended = (recording: Recording) => {
    recording.stopsAt += 30.5 * MINUTE;
  };

  test.each<[string, string, (recording: Recording) => unknown]>([
    ['the end of a running recording', rivals, extended],
    ['the end of a planned one', practice, extended],
    [
      'the start',
      playoff,
      recording =>
        Object.assign(recording, {
          startsAt: recording.startsAt + 600 * MINUTE,
          stopsAt: recording.stopsAt + 600 * MINUTE,
        }),
    ],
    ['the opponent', playoff, ({ game }) => Object.assign(game ?? {}, { opponentName: 'Southgate High' })],
    ['the camera', playoff, recording => Object.assign(recording, { installationId: 'larkmoor-stadium' })],
    [
      'the angles',
      playoff,
      recording => {
        // The livestream goes along with the angle it showed, so the save may bring back neither
        // of them from the older form.
        recording.streams = [{ streamType: StreamType.Panoramic, cameraId: null, includeRtmp: false }];
        recording.restreams = [];
      },
    ],
    [
      'a livestream that ended',
      rivals,
      recording => stopRestream(recording, recording.restreams[0]?.harvoRestreamId ?? ''),
    ],
    ['a livestream that was added', practice, recording => addRestream(recording, toTv)],
    [
      'a livestream to an account that was linked just now',
      practice,
      recording => {
        const { livestreamAccounts } = simulator.world;
        const accounts = livestreamAccounts.filter(({ id }) => id === 'larkmoor-tv');
        // The copy is linked after the form has loaded its accounts, so the app meets a livestream
        // whose account id it has never heard of.
        livestreamAccounts.push(...accounts.map(account => ({ ...account, id: 'new' })));
        addRestream(recording, { ...toTv, authenticationId: 'new' });
      },
    ],
  ])('stays when the title is saved: %s', async (_what, id, change) => {
    const recording = simulator.recording(id);
    const { save } = await edit(id);
    // Has to come after `edit`: a change made earlier would be loaded into the form, and nothing
    // would be out of date.
    change(recording);
    // Picks the values out at the time of the call. The simulator's recording is changed in place,
    // so keeping the object itself would compare it with itself.
    const read = () => {
      const { installationId, startsAt, stopsAt, game, streams } = recording;
      const angles = streams.map(({ streamType }) => streamType);
      return {
        installationId,
        startsAt,
        stopsAt,
        opponent: game?.opponentName,
        angles,
        live: livestreams(id),
      };
    };
    const before = read();
    await save(setNameOnEditRecording('Derby'));
    expect(recording.publishEventName).toBe('Derby');
    expect(read()).toEqual(before);
  });

  test('is found by an administrator who belongs to no team: the camera', async () => {
    // Done before `edit`, so that the app signs in as somebody without team roles and has to find
    // the moved recording without the help of a team.
    Object.assign(simulator.world.people[0] ?? {}, { teamRoles: [] });
    const { save } = await edit(playoff);
    const recording = simulator.recording(playoff);
    recording.installationId = 'larkmoor-stadium';
    await save(setNameOnEditRecording('Derby'));
    expect(recording).toMatchObject({ publishEventName: 'Derby', installationId: 'larkmoor-stadium' });
  });

  test('gives way to a start that the user has chosen, also when it is the same one again', async () => {
    const { save, getState } = await edit(practice);
    const recording = simulator.recording(practice);
    const { startsAt } = recording;
    recording.startsAt += 300 * MINUTE;
    recording.stopsAt += 300 * MINUTE;
    // This is the value the form already holds. Choosing it must still count as a change: the
    // others have moved the recording by 300 minutes, and the expected start is the one from
    // before that.
    await save(setStartDateTimeOnEditRecording(new Date(getState().editRecording.startDateTime)));
    expect(recording.startsAt).toBe(startsAt);
  });

  test('gives way to what the user has changed, and nobody is kept from saving by what can’t be loaded', async () => {
    const { save } = await edit(rivals);
    const recording = simulator.recording(rivals);
    extended(recording);
    // Fails only once the form is open, so the save can't look up what others have done. The
    // length chosen by the user needs no such look: 150 minutes replace the extended end.
    simulator.fail(500, 'publish-events');
    await save(setLengthOnEditRecording(150));
    expect(recording.stopsAt - recording.startsAt).toBe(150 * MINUTE);
    expect(toasts()).toEqual(['Event Updated']);
  });

  test('isn’t undone by a phone that hears from nobody', async () => {
    const { save } = await edit(practice);
    const recording = simulator.recording(practice);
    extended(recording);
    const { stopsAt } = recording;
    await loseAnswers(() => save(setNameOnEditRecording('Derby')));
    expect(recording.stopsAt).toBe(stopsAt);
    expect(toasts()).toEqual([unsaved]);
  });

  const moveTo = (installationId: string) => (recording: Recording) => {
    recording.installationId = installationId;
  };
  /** Set up since the app has loaded the cameras. */
  const moveToNewCamera = (recording: Recording) => {
    // The copy gets its own id after the app has loaded the installations, so the app can't find
    // the camera that the recording is on now.
    const stadium = simulator.installation('larkmoor-stadium');
    simulator.world.installations.push({ ...stadium, installationId: 'new' });
    recording.installationId = 'new';
  };
  const elsewhere = 'This event has been moved to another camera.';

  // The columns are the title, the recording, what others do to it, the address that fails, the
  // expected toasts and how often the form closes. Pairs of rows share the same kind of change and
  // differ in what can be learned of it: a clear answer closes the form, while a failed request
  // counts as unsaved and leaves it open.
  test.each<[string, string, (recording: Recording) => void, string, string[], number]>([
    [
      'closes the form when it is deleted',
      practice,
      removeRecording,
      'nothing',
      ['This event has been deleted.'],
      1,
    ],
    ['leaves the form open while nobody can tell', practice, removeRecording, `/${practice}`, [unsaved], 0],
    [
      'closes the form when it is on a camera of others',
      playoff,
      moveTo('quillhaven-stadium'),
      'nothing',
      [elsewhere],
      1,
    ],
    [
      'closes the form when it is on a camera unheard of',
      playoff,
      moveToNewCamera,
      'nothing',
      [elsewhere],
      1,
    ],
    [
      'leaves the form open while its camera doesn’t tell',
      playoff,
      moveTo('larkmoor-stadium'),
      'larkmoor-stadium',
      [unsaved],
      0,
    ],
    [
      'doesn’t move it back while nobody can tell',
      playoff,
      moveTo('larkmoor-stadium'),
      `/${playoff}`,
      [unsaved],
      0,
    ],
  ])('%s', async (_what, id, change, failing, messages, closed) => {
    const { save, onDone, listed } = await edit(id);
    const recording = simulator.recording(id);
    change(recording);
    // Read after the change, so the last expectation means that the recording stays where the
    // others have put it.
    const { installationId } = recording;
    simulator.fail(500, failing);
    await save(setNameOnEditRecording('Derby'));
    expect(toasts()).toEqual(messages);
    expect(onDone).toHaveBeenCalledTimes(closed);
    expect(listed()).not.toContain(id);
    expect(recording.installationId).toBe(installationId);
  });

  test('doesn’t count when the recording is over, and so no longer in the list', async () => {
    const { save } = await edit(practice);
    const recording = simulator.recording(practice);
    // It ran from 60 minutes ago to one minute ago and is fully uploaded. Its absence from the
    // list must not be taken for a deletion, which would refuse the new title.
    Object.assign(recording, {
      startsAt: Date.now() - 60 * MINUTE,
      stopsAt: Date.now() - MINUTE,
      percentUploaded: 100,
    });
    await save(setNameOnEditRecording('Derby'));
    expect(recording.publishEventName).toBe('Derby');
  });

  test('can’t be a new livestream once the recording is over, and the user is told so', async () => {
    const { save, onDone } = await edit(rivals);
    const recording = simulator.recording(rivals);
    recording.stopsAt = Date.now() - MINUTE;
    // The two changes fare differently: the title is saved, while the new account is left out and
    // the old livestream stays untouched. The form closes all the same, as trying again wouldn't
    // help.
    await save(setNameOnEditRecording('Derby'), setLivestreamAccountOnEditRecording('larkmoor-tv'));
    expect(recording.publishEventName).toBe('Derby');
    expect(livestreams(rivals)).toEqual([['larkmoor-youtube', StreamType.Tactical, Started]]);
    expect(toasts()).toEqual([expect.stringContaining('This event is over')]);
    expect(onDone).toHaveBeenCalledTimes(1);
  });
});

describe('what the user takes back', () => {
  // Marks one angle and unmarks the rest. It reads the streams when it is dispatched, since the
  // table below is built before any form is open.
  const livestreamOn = (angle: StreamType) => async (dispatch: Dispatch, getState: GetState) => {
    const streams = getState().editRecording.recordingStreams;
    const marked = streams.map(stream => ({ ...stream, shouldRestream: stream.streamType === angle }));
    dispatch(setRecordingStreamsOnEditRecording(marked));
  };

  test.each<[string, string, AppAction | AsyncAction, AppAction | AsyncAction]>([
    [
      'a livestream',
      practice,
      setLivestreamAccountOnEditRecording('larkmoor-tv'),
      setLivestreamDisabledOnEditRecording(),
    ],
    ['its angle', playoff, livestreamOn(StreamType.Panoramic), livestreamOn(StreamType.Tactical)],
    ['the length', practice, setLengthOnEditRecording(150), setLengthOnEditRecording(90)],
    ['the title', practice, setNameOnEditRecording('Derby'), setNameOnEditRecording('Basketball practice')],
    [
      'the camera',
      playoff,
      setInstallationIdOnEditRecording('larkmoor-stadium'),
      setInstallationIdOnEditRecording(gym),
    ],
  ])('is also undone when the failed attempt had arrived: %s', async (_what, id, change, takeBack) => {
    const recording = simulator.recording(id);
    // Added before the form opens, so that the row about the angle has a second one to switch to.
    recording.streams.push({ streamType: StreamType.Panoramic, cameraId: null, includeRtmp: false });
    const read = () => {
      const { installationId, publishEventName, startsAt, stopsAt } = recording;
      return { installationId, publishEventName, startsAt, stopsAt, live: livestreams(id) };
    };
    const before = read();
    const { save, dispatch } = await edit(id);
    await dispatch(change);
    // The request takes effect in the cloud but its answer is lost, so the app reports a failure
    // although `read` shows the change. Taking it back makes the form equal to what it was opened
    // with. A save that compared only these two would find nothing to send and leave the unwanted
    // change in place.
    await loseAnswers(save, true);
    expect(read()).not.toEqual(before);
    await dispatch(takeBack);
    await save();
    expect(read()).toEqual(before);
    expect(toasts()).toEqual([unsaved, 'Event Updated']);
  });

  test.each([
    ['was never saved', false],
    ['could not even be tried', true],
  ])('undoes nothing that others have changed, if it %s', async (_why, isTried) => {
    const { save } = await edit(practice);
    // Offline, the attempt can't have reached the cloud, so there is nothing of it to undo. This
    // is the counterpart of the test above: here a value that is back where it began must not be
    // sent.
    const endFailure = simulator.fail('offline');
    if (isTried) await save(setNameOnEditRecording('Derby'));
    endFailure();
    const recording = simulator.recording(practice);
    const panoramic = { streamType: StreamType.Panoramic, cameraId: null };
    recording.publishEventName = 'Final';
    recording.streams.push({ ...panoramic, includeRtmp: false });
    addRestream(recording, { ...panoramic, authenticationId: 'larkmoor-tv' });
    // Title and livestream are changed and taken back, so only the length differs in the end and
    // gives the save something to do. The title "Final" and the panoramic livestream of the others
    // have to survive it.
    await save(
      setNameOnEditRecording('Derby'),
      setNameOnEditRecording('Basketball practice'),
      setLivestreamAccountOnEditRecording('larkmoor-tv'),
      setLivestreamDisabledOnEditRecording(),
      setLengthOnEditRecording(150),
    );
    expect(recording.publishEventName).toBe('Final');
    expect(livestreams(practice)).toEqual([['larkmoor-tv', StreamType.Panoramic, Initialized]]);
  });

  test('doesn’t keep a game from being changed that has begun after it was moved', async () => {
    const { save, dispatch } = await edit(playoff);
    const recording = simulator.recording(playoff);
    await dispatch(setInstallationIdOnEditRecording('larkmoor-stadium'));
    await loseAnswers(save, true);
    // The move has arrived, and now the game is running on the other camera. Going back is no
    // longer possible, but that must not block the new title.
    recording.startsAt = Date.now() - MINUTE;
    await dispatch(setInstallationIdOnEditRecording(gym));
    await save(setNameOnEditRecording('Derby'));
    expect(recording).toMatchObject({ installationId: 'larkmoor-stadium', publishEventName: 'Derby' });
  });
});

test('a recording that has begun since its start or camera was changed stays as it is, and the rest can be saved', async () => {
  const { save, dispatch, getState, onDone } = await edit(playoff);
  const recording = simulator.recording(playoff);
  const startsAt = Date.now() - MINUTE;
  const later = new Date(Date.now() + 300 * MINUTE);
  await dispatch(setInstallationIdOnEditRecording('larkmoor-stadium'));
  // The game starts after the form was given another camera and before it is saved, so neither the
  // camera nor the later start can be applied any more.
  recording.startsAt = startsAt;
  await save(setNameOnEditRecording('Derby'), setStartDateTimeOnEditRecording(later));
  expect(recording).toMatchObject({ installationId: gym, startsAt });
  expect(toasts()).toEqual([expect.stringContaining('already started')]);
  // A banner would ask to try it again.
  expect(getState().editRecording.error).toBe(false);
  expect(onDone).not.toHaveBeenCalled();

  // Submits the same form without new changes. The refused start and camera must be out of the way
  // by now, so that the title goes through and the form closes.
  await save();
  expect(recording).toMatchObject({ installationId: gym, startsAt, publishEventName: 'Derby' });
  expect(onDone).toHaveBeenCalledTimes(1);
});

describe('a running livestream', () => {
  const switchAndRename = [
    setLivestreamAccountOnEditRecording('larkmoor-tv'),
    setNameOnEditRecording('Derby'),
  ];
  const onYouTube = ['larkmoor-youtube', 3, Started];
  const stopped = ['larkmoor-youtube', 3, Stopped];
  const onOstrelTv = ['larkmoor-tv', 3, Started];

  test('moves to another account, or ends', async () => {
    const { save, stored } = await edit(rivals);
    await save(setLivestreamAccountOnEditRecording('larkmoor-tv'));
    expect(livestreams(rivals)).toEqual([stopped, onOstrelTv]);
    // The cloud keeps the stopped livestream in its list, but the app's own copy of the event
    // holds only the new one.
    expect(stored().restreams).toMatchObject([{ authenticationId: 'larkmoor-tv' }]);

    // Without a load in between, the app must know by itself how to stop it.
    await save(setLivestreamDisabledOnEditRecording());
    expect(livestreams(rivals)).toEqual([stopped, ['larkmoor-tv', 3, Stopped]]);
    expect(toasts()).toEqual(['Event Updated', 'Event Updated']);
  });

  test('begins only once when the first answer was lost, and no second one is left on air', async () => {
    const { save } = await edit(rivals);
    const recording = simulator.recording(rivals);
    // The cloud has no livestream although the form was opened with one, so the first attempt has
    // only a start to make. That start arrives without an answer, and the second attempt has to
    // find it instead of starting another.
    recording.restreams = [];
    await loseAnswers(() => save(setLivestreamAccountOnEditRecording('larkmoor-tv')), true);
    await save();
    expect(livestreams(rivals)).toEqual([onOstrelTv]);

    // Puts a second livestream to the same account on air. Switching off must stop both, not just
    // the first match.
    addRestream(recording, { authenticationId: 'larkmoor-tv', cameraId: null, streamType: 3 });
    await save(setLivestreamDisabledOnEditRecording());
    expect(livestreams(rivals).map(([, , status]) => status)).toEqual([Stopped, Stopped]);
  });

  // The rows follow the order of a save: first the recording, then the stop, then the start. If
  // the recording fails, title and livestream stay as they were. If the stop fails, the title is
  // new and YouTube goes on. If the start fails, YouTube has ended and nothing has taken its
  // place.
  test.each<[string, string, string, unknown[][]]>([
    ['the recording itself', '/schedules/', 'Rivalry Night', [onYouTube]],
    ['the stop', '/stop-restream', 'Derby', [onYouTube]],
    ['the start', '/start-restream', 'Derby', [stopped]],
  ])('that is half changed, for %s failed, counts as unsaved', async (_what, address, name, livestream) => {
    const { save, stored, onDone, getState } = await edit(rivals);
    const endFailure = simulator.fail(500, address);
    await save(...switchAndRename);
    expect(livestreams(rivals)).toEqual(livestream);
    expect(toasts()).toEqual([unsaved]);
    expect(onDone).not.toHaveBeenCalled();
    expect(getState().editRecording).toMatchObject({ saving: false, error: true });
    // What did happen is known, so the next attempt does the rest.
    expect(stored().publishEventName).toBe(name);

    endFailure();
    // Only what is missing may be done now: the final list has one stopped and one started
    // livestream in each of the three cases.
    await save();
    expect(simulator.recording(rivals).publishEventName).toBe('Derby');
    expect(livestreams(rivals)).toEqual([stopped, onOstrelTv]);
    expect(onDone).toHaveBeenCalledTimes(1);
  });
});

test('a planned livestream goes where the form says, and nowhere once its account is gone', async () => {
  const { save, dispatch } = await edit(practice);
  await save(setLivestreamAccountOnEditRecording('larkmoor-tv'));
  expect(livestreams(practice)).toEqual([['larkmoor-tv', StreamType.Tactical, Initialized]]);

  const { livestreamAccounts } = simulator.world;
  const payload = livestreamAccounts.filter(({ id }) => id !== 'larkmoor-tv');
  // The loaded list no longer has the account that the form names. Saving again without any change
  // removes the planned livestream.
  dispatch({ type: LOAD_ACCOUNTS_LIVESTREAM, payload });
  await save();
  expect(livestreams(practice)).toEqual([]);
});

test('a planned livestream moves to another account though the camera has no good connection just now', async () => {
  // Neither cable nor Wi-Fi. For a livestream that is only planned, the connection at the moment
  // of saving must not matter.
  Object.assign(simulator.installation(gym).camera, { isEthernetConnected: false, wifi: null });
  const { save } = await edit(playoff);
  await save(setLivestreamAccountOnEditRecording('larkmoor-youtube'));
  expect(livestreams(playoff)).toEqual([['larkmoor-youtube', StreamType.Tactical, Initialized]]);
});

// Both rows end without a livestream but differ in what the user hears. A choice that the rules
// exclude is dropped and the rest counts as saved, whereas an account that couldn't be looked up
// means that the wish is still open.
test.each([
  ['its camera may livestream games only', true, true, 'Event Updated'],
  ['its account can’t be determined, which counts as unsaved', false, false, unsaved],
])('a practice gets no livestream when %s', async (_why, isOnMobileData, hasAccounts, toast) => {
  if (isOnMobileData) putOnMobileData(simulator.installation(gym));
  const { save } = await edit(practice, hasAccounts);
  await save(setLivestreamAccountOnEditRecording('larkmoor-tv'));
  expect(livestreams(practice)).toEqual([]);
  expect(toasts()).toEqual([toast]);
});

test.each([
  ['at home', true, 'vs Northgate High'],
  ['away', false, '@ Northgate High'],
])('a game %s stays one, and the list says so before it is loaded again', async (_where, isHome, text) => {
  Object.assign(simulator.recording(playoff).game ?? {}, { isHome });
  const { save, stored } = await edit(playoff);
  await save(setLengthOnEditRecording(150));
  expect(simulator.recording(playoff).game).toMatchObject({ isHome });
  // Reads the store right after the save, with no load in between, so the updated event must
  // itself carry whether the game is at home.
  expect(getOpponentNameWithLocation(stored())).toBe(text);
});

test('a recording whose start was missed begins at once, a running one keeps its start', async () => {
  const { save } = await edit(practice);
  const { startsAt } = simulator.recording(rivals);
  const savedAt = Date.now();
  // Asks for a start ten minutes ago. The cloud must get a start no earlier than the moment of
  // saving, and the 90 minutes count from there instead of shrinking to 80.
  await save(setStartDateTimeOnEditRecording(new Date(savedAt - 10 * MINUTE)));
  const started = simulator.recording(practice);
  expect(started.startsAt).toBeGreaterThanOrEqual(savedAt);
  expect(started.stopsAt - started.startsAt).toBe(90 * MINUTE);

  const running = await edit(rivals);
  await running.save(setLengthOnEditRecording(150));
  // For a running recording the length counts from its original start, so the end is that start
  // plus 150 minutes, whatever the time of saving.
  expect(simulator.recording(rivals)).toMatchObject({ startsAt, stopsAt: startsAt + 150 * MINUTE });
});

describe('a game that gets an opponent later', () => {
  const northgate = { teamId: '8103', teamName: 'Varsity Boys Basketball', teamSchoolName: 'Northgate High' };
  // Gives the recordings that were made during the test, by leaving out the ids noted in `before`.
  // It may be declared ahead of `before` because it runs only inside the tests, after `beforeEach`
  // has filled it.
  const ofTeam = () =>
    simulator.world.recordings.filter(({ publishEventId }) => !before.includes(publishEventId));
  let before: unknown[];

  beforeEach(() => {
    // Makes the practice a game without an opponent, the starting point for the tests in this
    // group.
    simulator.recording(practice).publishEventType = PublishEventType.Game;
    before = simulator.world.recordings.map(({ publishEventId }) => publishEventId);
  });

  test('is replaced by one of the schedule, with the same angles', async () => {
    const panoramic = { streamType: StreamType.Panoramic, cameraId: null };
    simulator.recording(practice).streams = [{ ...panoramic, includeRtmp: false }];
    const { save, listed } = await edit(practice);
    await save(
      setLivestreamAccountOnEditRecording('larkmoor-tv'),
      setOpponentTeamAndNameOnEditRecording(northgate),
    );
    expect(ofTeam()).toMatchObject([
      { game: { opponentName: 'Northgate High' }, streams: [panoramic], restreams: [panoramic] },
    ]);
    // The same number as before, with a new one among them, means that the old recording has been
    // deleted.
    expect(simulator.world.recordings).toHaveLength(before.length);
    expect(listed()).toContain(ofTeam()[0]?.publishEventId);
  });

  test.each<[string, (save: () => Promise<void>) => Promise<unknown>]>([
    ['whose making was never answered', save => loseAnswers(save, true)],
    [
      'for which the old recording couldn’t be deleted',
      async save => {
        const endFailure = simulator.fail(500, `/publish-events/${practice}`);
        await save();
        endFailure();
      },
    ],
  ])('is replaced by a single one at the second attempt: one %s', async (_which, fail) => {
    const { save } = await edit(practice);
    await fail(() => save(setOpponentTeamAndNameOnEditRecording(northgate)));
    expect(toasts()).toEqual([unsaved]);
    // After either failure the old recording and its replacement exist side by side. The second
    // attempt must recognise the replacement, give it the later title and delete the old one;
    // making another would leave one too many.
    expect(simulator.world.recordings).toHaveLength(before.length + 1);
    await save(setNameOnEditRecording('Derby'));
    expect(ofTeam()).toMatchObject([{ game: { opponentName: 'Northgate High' }, publishEventName: 'Derby' }]);
    expect(simulator.world.recordings).toHaveLength(before.length);
  });

  test('waits until its team has a season', async () => {
    const team = simulator.world.teams.find(({ teamId }) => teamId === simulator.recording(practice).teamId);
    Object.assign(team ?? {}, { currentSeason: null });
    const { save, getState } = await edit(practice);
    await save(setOpponentTeamAndNameOnEditRecording(northgate));
    expect(toasts()).toEqual([expect.stringContaining('needs a current season')]);
    expect(getState().editRecording).toMatchObject({ saving: false, error: false });

    Object.assign(team ?? {}, { currentSeason: { seasonId: 'new' } });
    // This attempt may still go by the team data from before the season was added. Once no user
    // data is being loaded any more, the next one has to create the game in the new season.
    await save();
    await waitFor(() => expect(getState().userData.loading).toEqual([]));
    await save();
    expect(ofTeam()).toMatchObject([{ game: { seasonId: 'new' } }]);
  });

  test('stays when the schedule refuses it', async () => {
    const { save } = await edit(practice);
    // The replacement can't be made, so the old recording must still be there, with its old title:
    // it may be deleted only after the new one exists.
    simulator.fail(500, '/schedules/');
    await save(setOpponentTeamAndNameOnEditRecording(northgate));
    expect(simulator.recording(practice).publishEventName).toBe('Basketball practice');
    expect(toasts()).toEqual([unsaved]);
  });

  test('stays when it has begun while the form was open', async () => {
    const { save, dispatch, stored } = await edit(practice);
    const startsAt = Date.now() - MINUTE;
    simulator.recording(practice).startsAt = startsAt;
    const startTime = new Date(startsAt).toISOString();
    // The store learns of the start as well as the simulator. A running recording can't be
    // exchanged for a scheduled one, so it is kept and the opponent goes into its title.
    dispatch({ type: UPDATE_PUBLISH_EVENT, payload: { ...stored(), startTime } });
    await save(setOpponentTeamAndNameOnEditRecording(northgate));
    expect(ofTeam()).toEqual([]);
    expect(simulator.recording(practice).publishEventName).toContain('vs Northgate High');
  });
});

test('a game moves to another camera, and the toast leads there', async () => {
  const session = await edit(playoff);
  openEmptyScreens(session, [AppRoutes.HOME, InstallationRoutes.HOME]);
  act(() => NavigationService.navigate(InstallationRoutes.HOME, { installationId: gym }));
  await act(() => session.save(setInstallationIdOnEditRecording('larkmoor-stadium')));
  expect(simulator.recording(playoff).installationId).toBe('larkmoor-stadium');
  expect(session.listed()).not.toContain(playoff);

  // The default keeps the destructuring from throwing when there was no toast, so the expectation
  // below fails with a readable message.
  const [[toast] = []] = showToast.mock.calls;
  expect(toast).toMatchObject({ text: 'Event moved to Larkmoor Stadium', buttonText: 'View event' });
  // Pressing the button must switch the current installation and also hand the event's id to the
  // screen, which is more than the navigation alone would show.
  await act(async () => toast?.onButtonPress?.());
  expect(getCurrentInstallationId(session.getState())).toBe('larkmoor-stadium');
  expect(NavigationService.navigatorRef.getCurrentRoute()).toMatchObject({
    name: InstallationRoutes.HOME,
    params: { installationId: 'larkmoor-stadium', scrollToPublishEventId: playoff },
  });
});

describe('a game that moves to another camera', () => {
  const { Panoramic, StaticCamera, Tactical } = StreamType;

  // The columns are the angle chosen for the livestream, whether loading the angles fails, the
  // angles recorded afterwards and the one livestreamed. In the first row the chosen lens belongs
  // to the gym only, so the livestream falls to the tactical angle. In the last, the angle stays
  // open as null.
  test.each([
    ['keeps the angles that both have', StaticCamera, false, [Tactical, Panoramic], Tactical],
    ['is livestreamed as chosen', Panoramic, false, [Tactical, Panoramic], Panoramic],
    ['leaves its angles to the cloud when the app can’t load them', Panoramic, true, [Tactical], null],
  ])('%s', async (_what, chosen, hasFailed, recorded, livestreamed) => {
    jest.useFakeTimers();
    const recording = simulator.recording(playoff);
    const left = { streamType: StaticCamera, cameraId: 'larkmoor-gym-left', includeRtmp: false };
    const others = [Tactical, Panoramic].map(streamType => ({ ...left, streamType, cameraId: null }));
    recording.streams = [left, ...others];
    Object.assign(recording.restreams[0] ?? {}, left);
    // For a game, this cloud offers no single lenses.
    recording.publishEventType = PublishEventType.Practice;

    const { save, dispatch, getState } = await edit(playoff);
    const streams = getState().editRecording.recordingStreams.map(stream => ({
      ...stream,
      shouldRestream: stream.shouldRecord && stream.streamType === chosen,
    }));
    dispatch(setRecordingStreamsOnEditRecording(streams));
    // Set after the form has loaded the gym's angles and before the camera changes, so that only
    // the angles of the new camera are missing.
    if (hasFailed) simulator.fail(500, 'get-available-streams');
    await dispatch(setInstallationIdOnEditRecording('larkmoor-stadium'));
    await save();
    expect(recording.streams.map(({ streamType }) => streamType)).toEqual(recorded);
    expect(recording.restreams).toMatchObject([{ streamType: livestreamed, cameraId: null }]);
  });
});

test.each([
  ['has begun the next one', { seasonId: 'next' }],
  ['has none', null],
])('a game stays in its season when its team %s', async (_since, currentSeason) => {
  const { game, teamId } = simulator.recording(playoff);
  const seasonId = game?.seasonId;
  const team = simulator.world.teams.find(other => other.teamId === teamId);
  // Changed before the form opens, so the app knows the team with its other season, or with none.
  // The save must take the season from the game itself, and a missing one must not refuse it.
  Object.assign(team ?? {}, { currentSeason });
  const { save } = await edit(playoff);
  await save(setLengthOnEditRecording(45));
  expect(toasts()).toEqual(['Event Updated']);
  expect(simulator.recording(playoff).game?.seasonId).toBe(seasonId);
});

test('a form that a notification fills anew during a save stays open, and can be saved itself', async () => {
  const { save, dispatch, stored, onDone } = await edit(practice);
  const saving = save(setNameOnEditRecording('Derby'));
  // Fills the form again while the first save is still under way. That save may report its
  // success, but calling `onDone` would close a form that is no longer its own.
  await dispatch(showEditRecording(stored()));
  await saving;
  expect(toasts()).toEqual(['Event Updated']);
  expect(onDone).not.toHaveBeenCalled();
  // Shows that the first save has left nothing behind that would block the new form.
  await save(setNameOnEditRecording('Final'));
  expect(simulator.recording(practice).publishEventName).toBe('Final');
});

test('a log-out ends a save without a word', async () => {
  const { save, dispatch, onDone, getState } = await edit(practice);
  const saving = save(setNameOnEditRecording('Derby'));
  // The log-out comes before the answer. When that arrives, it must not put the event back into
  // the emptied store, nor show a toast to whoever is there next.
  dispatch({ type: LOGOUT });
  await saving;
  expect(toasts()).toEqual([]);
  expect(onDone).not.toHaveBeenCalled();
  expect(getState().harvo.publishEvents).toEqual({});
});
