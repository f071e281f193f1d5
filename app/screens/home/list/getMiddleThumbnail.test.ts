/*
 * Checks that the middle is found by position, in whatever order the cameras come, and that a
 * missing picture gives undefined.
 */
import { StreamType } from '@/app/state/records/StreamType';
import { getMiddleThumbnail } from './getMiddleThumbnail';

// For example, [3, 1, 2] is sorted to 1, 2, 3, and index floor(3 / 2) = 1 holds position 2.
test.each([
  ['the one between the others', [3, 1, 2], 'head-2'],
  ['the right one of two', [0, 1], 'head-1'],
  ['the third of four', [0, 3, 2, 1], 'head-2'],
])('the picture in the middle is that of %s', (_which, positions, cameraId) => {
  const cameras = positions.map(position => ({ cameraId: `head-${position}`, position, name: '' }));
  const streamThumbnails = cameras.map(head => ({
    streamType: StreamType.RawVideo,
    cameraId: head.cameraId,
    url: `https://pictures.example/${head.cameraId}`,
  }));
  const installation = { installationId: 'hall', cameras, streamThumbnails };
  expect(getMiddleThumbnail(installation)?.cameraId).toBe(cameraId);

  // The head is still there, just its picture is gone: a neighbour's must not be returned instead.
  const others = streamThumbnails.filter(thumbnail => thumbnail.cameraId !== cameraId);
  expect(getMiddleThumbnail({ ...installation, streamThumbnails: others })).toBeUndefined();
});
