import type { Recording } from './model';
import { world } from './world';

/** Counted from the end of the recording, or from when the cloud hears of it later. */
const UPLOAD_BEGINS_MS = 30_000;
const UPLOAD_ENDS_MS = 10 * 60_000;
/** How long a camera is online again before the cloud hears of what it has recorded offline. */
const CLOUD_HEARS_MS = 10_000;

/** How much of a recording is in the cloud, from 0 to 100. */
export function percentUploaded({ installationId, stopsAt, hasFailed, ...recording }: Recording) {
  if (recording.percentUploaded > 0 || hasFailed) return recording.percentUploaded;
  const sinceBegin = Date.now() - Math.max(stopsAt, recording.cloudHearsAt ?? 0) - UPLOAD_BEGINS_MS;
  if (sinceBegin < 0 || !recording.publishEventId || !isOnline(installationId)) return 0;
  return Math.min(1 + Math.floor((sinceBegin / (UPLOAD_ENDS_MS - UPLOAD_BEGINS_MS)) * 99), 100);
}

/** Looked at before each answer: from then on the cloud and the camera know these recordings by a `publishEventId`. */
export function tellCloudOfOfflineRecordings() {
  const now = Date.now();
  for (const recording of world.recordings) {
    if (recording.publishEventId) continue;
    if (!isOnline(recording.installationId)) recording.cloudHearsAt = undefined;
    else recording.cloudHearsAt ??= now + CLOUD_HEARS_MS;
    const isHeardOf = recording.cloudHearsAt !== undefined && recording.cloudHearsAt <= now;
    if (isHeardOf) recording.publishEventId = crypto.randomUUID();
  }
}

function isOnline(installationId: string) {
  const installation = world.installations.find(other => other.installationId === installationId);
  return installation?.camera.offlineSince === null;
}
