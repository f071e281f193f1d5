import type { Recording } from './model';
import { world } from './world';

/** Counted from the end of the recording. */
const UPLOAD_BEGINS_MS = 30_000;
const UPLOAD_ENDS_MS = 10 * 60_000;

/** How much of a recording is in the cloud, from 0 to 100. */
export function percentUploaded({ installationId, stopsAt, hasFailed, ...recording }: Recording) {
  if (recording.percentUploaded > 0 || hasFailed) return recording.percentUploaded;
  const installation = world.installations.find(other => other.installationId === installationId);
  const sinceBegin = Date.now() - stopsAt - UPLOAD_BEGINS_MS;
  if (sinceBegin < 0 || installation?.camera.offlineSince !== null) return 0;
  return Math.min(1 + Math.floor((sinceBegin / (UPLOAD_ENDS_MS - UPLOAD_BEGINS_MS)) * 99), 100);
}
