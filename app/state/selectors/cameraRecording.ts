import type { RootState } from '@/app/state/RootState';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { getStartDate, getStopDate, hasStarted, isRecording } from '@/app/state/rules/publishEvents';
import { getPublishEvents } from './publishEvents';

/** So long after its time a recording may still be on its way to the camera, or the camera busy with its end. */
const SETTLING_MS = 30_000;

/**
 * Whether the camera records now. It tells this itself: it may have stopped too early, or record what the cloud
 * hasn't heard of. But reports come late, so a recording that has begun or ended since the last one counts more.
 */
export function getIsRecordingNow(state: RootState, installation: InstallationRecord | null): boolean {
  const report = installation?.latestStatus;
  const settledAt = Date.parse(report?.createdAt ?? '') - SETTLING_MS;
  const isNews = (time: Date) => time.getTime() > settledAt && hasStarted(time);
  const recordings = getPublishEvents(state, installation?.installationId) ?? [];
  const isOutdated = recordings.some(
    recording => isNews(getStartDate(recording)) || isNews(getStopDate(recording)),
  );
  const reported = isOutdated ? null : report?.detailedStatus?.isRecording;
  return reported ?? recordings.some(isRecording);
}
