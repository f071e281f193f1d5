import { StreamType } from '@/app/state/records/StreamType';
import { getPublishEvent } from '@/app/state/selectors/publishEvents';
import { simulateServers } from '@/simulator/simulateServers';
import { showEditRecording } from './editRecordingActions';
import { setLivestreamAccountOnEditRecording } from './livestreamChoiceActions';
import { openCamera } from './openCamera.fixture';

const simulator = simulateServers();

/** Opens a recording, and gives the angles that are marked for its livestream once an account is chosen. */
async function livestream(publishEventId: string, areAnglesThere: boolean) {
  const { dispatch, getState } = await openCamera('larkmoor-gym');
  const recording = getPublishEvent(getState(), publishEventId);
  if (!recording) throw new Error(`There is no recording "${publishEventId}".`);
  const filled = dispatch(showEditRecording(recording));
  if (areAnglesThere) await filled;
  dispatch(setLivestreamAccountOnEditRecording('larkmoor-tv'));
  await filled;
  const { recordingStreams } = getState().editRecording;
  return recordingStreams.filter(({ shouldRestream }) => shouldRestream).map(({ name }) => name);
}

test.each([
  ['an open form', true],
  ['a form whose angles are still loading', false],
])('a livestream that is switched on in %s shows the first recorded angle', async (_form, areAnglesThere) => {
  const panoramic = { streamType: StreamType.Panoramic, cameraId: null, includeRtmp: false };
  simulator.recording('basketball-practice').streams = [panoramic];
  expect(await livestream('basketball-practice', areAnglesThere)).toEqual(['Panoramic']);
});

test('a livestream keeps the angle that the cloud has chosen', async () => {
  const { restreams } = simulator.recording('basketball-rivals');
  for (const restream of restreams) {
    Object.assign(restream, { authenticationId: 'larkmoor-tv', streamType: null, cameraId: null });
  }
  expect(await livestream('basketball-rivals', true)).toEqual([]);
});
