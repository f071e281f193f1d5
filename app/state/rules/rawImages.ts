import type { CameraListEntry } from '@/app/state/records/CameraListEntry';
import type { CameraStatusState } from '@/app/state/slices/cameraStatus';
import { files } from '@/platform/files';

/** The pictures of all camera heads, which an installation ends with: first fetched, then sent to the cloud. */

export function getImageName({ imageName }: CameraListEntry): string {
  return imageName ?? '';
}

/** Where the picture lies on the phone. */
export function getImagePath(camera: CameraListEntry): string {
  return `${files.cachesDirectory}/${getImageName(camera)}`;
}

/** Waits for each call before the next one. */
export async function forEachCamerasInStatus(
  { cameras }: CameraStatusState,
  callback: (camera: CameraListEntry) => Promise<void>,
): Promise<void> {
  for (const camera of Object.values(cameras ?? {})) await callback(camera);
}

export function areAllRawImagesAvailable({ cameras }: CameraStatusState): boolean {
  return cameras !== null && Object.values(cameras).every(({ isDownloaded }) => isDownloaded);
}
