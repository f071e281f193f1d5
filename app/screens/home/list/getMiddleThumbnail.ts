import type { InstallationRecord, StreamThumbnail } from '@/app/state/records/InstallationRecord';

/** What the camera head in the middle sees, of two the right one. */
export function getMiddleThumbnail(
  installation: InstallationRecord | null | undefined,
): StreamThumbnail | undefined {
  const heads = [...(installation?.cameras ?? [])].sort((a, b) => a.position - b.position);
  const middle = heads[Math.floor(heads.length / 2)];
  return middle && installation?.streamThumbnails?.find(({ cameraId }) => cameraId === middle.cameraId);
}
