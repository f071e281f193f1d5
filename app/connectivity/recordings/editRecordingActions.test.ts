/*
 * Drives the edit form's thunks through a session's store against simulated servers, and reads the
 * outcome from the `editRecording` state. One test awaits the load and checks the marks on the
 * angles. The others open a second form, change the camera or make a request fail, so that the
 * angle list has to end up empty.
 */
import { installationId, startSession } from '@/app/start/session.fixture';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import { PublishEventType } from '@/app/state/records/PublishEvent';
import { StreamType } from '@/app/state/records/StreamType';
import { getPublishEvent } from '@/app/state/selectors/publishEvents';
import { simulateServers } from '@/simulator/simulateServers';
import { setInstallationIdOnEditRecording, showEditRecording } from './editRecordingActions';
import { enableLivestreaming } from './livestreamChoiceActions';
import { setInstallationIdOnNewRecording } from './newRecordingActions';
import { openCamera } from './openCamera.fixture';

const simulator = simulateServers();

/**
 * Two hours long, with the same angle in `streams` and `restreams`: hence the 120 minutes and both
 * marks on Tactical in the first test.
 */
const final: PublishEvent = {
  publishEventId: 'soccer-final',
  publishEventType: PublishEventType.Game,
  startTime: '2030-05-01T18:00:00.000Z',
  stopTime: '2030-05-01T20:00:00.000Z',
  team: { teamId: '7101', teamName: 'Varsity Girls Soccer' },
  streams: [{ streamType: StreamType.Tactical }],
  restreams: [{ streamType: StreamType.Tactical, authenticationId: 'larkmoor-youtube', platform: 1 }],
};

test('the form shows which of the offered angles are recorded and livestreamed', async () => {
  const { dispatch, getState } = startSession();
  await dispatch(showEditRecording(final));

  const { recordingStreams, ...form } = getState().editRecording;
  expect(form).toMatchObject({ installationId, publishEventKey: 'soccer-final', lengthInMinutes: 120 });
  expect(recordingStreams.map(stream => [stream.name, stream.shouldRecord, stream.shouldRestream])).toEqual([
    ['Tactical', true, true],
    ['Extra Wide Tactical', false, false],
    ['Panoramic', false, false],
  ]);
});

test('angles that come late never get into the form of another recording', async () => {
  const { dispatch, getState } = startSession();
  // The thunk opens the form before it first pauses. As it isn't awaited here, the next form opens
  // while these angles are still on their way.
  const filled = dispatch(showEditRecording(final));
  dispatch(showEditRecording({ ...final, publishEventId: null, offlineEventId: 'offline' }));
  await filled;

  // An offline recording asks for no angles of its own, so any in the list would be those of
  // `soccer-final`.
  expect(getState().editRecording).toMatchObject({ publishEventKey: 'offline', recordingStreams: [] });
});

test('angles that come late never show for another camera', async () => {
  jest.useFakeTimers();
  const { dispatch, getState } = await openCamera('larkmoor-gym');
  const game = getPublishEvent(getState(), 'basketball-playoff');
  if (!game) throw new Error('Not loaded');
  await dispatch(showEditRecording(game));
  // With the gym's answer failing, angles in the list at the end could only have come from the
  // stadium.
  simulator.fail(500, 'larkmoor-gym/get-available-streams');
  // Both moves start without waiting for each other. The way back to the gym counts as a change
  // because the first move has already put the stadium into the form.
  const chosen = ['larkmoor-stadium', 'larkmoor-gym'].map(id =>
    dispatch(setInstallationIdOnEditRecording(id)),
  );
  await Promise.all(chosen);

  expect(getState().editRecording).toMatchObject({ installationId: 'larkmoor-gym', recordingStreams: [] });
});

test('over an open form of a new recording, the edited one gets its own angles and the linked account', async () => {
  jest.useFakeTimers();
  const { dispatch, getState } = startSession();
  dispatch(setInstallationIdOnNewRecording(installationId));
  await dispatch(showEditRecording(final));
  // The first load has filled the list by now. As this one fails, an empty list shows that the
  // angles of `soccer-final` were cleared.
  simulator.fail(500, 'get-available-streams');
  await dispatch(showEditRecording({ ...final, publishEventId: 'soccer-training', restreams: [] }));
  dispatch(enableLivestreaming('larkmoor-tv'));

  expect(getState().editRecording).toMatchObject({
    publishEventKey: 'soccer-training',
    recordingStreams: [],
    selectedLivestreamAccountId: 'larkmoor-tv',
  });
  // Both forms hold state at this point, and the account must go to the edited recording alone.
  expect(getState().newRecording.selectedLivestreamAccountId).toBeNull();
  expect(getState().liveStreaming.lastAccount).toBe('larkmoor-tv');
});
