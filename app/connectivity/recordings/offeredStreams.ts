import { getErrorMessage, logError } from '@/app/logging/logging';
import { PublishEventService } from '@/app/services/device/publishEvent/PublishEventService';
import type { RootState } from '@/app/state/RootState';
import type { PublishEventType } from '@/app/state/records/PublishEvent';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import type { Team } from '@/app/state/records/Team';
import { getInstallation } from '@/app/state/selectors/installations';
import { getIsLoggedIn } from '@/app/state/selectors/session';

const publishEventService = new PublishEventService();

/** The angles that a camera offers for a recording. Null when nobody can tell: a form does without them. */
export async function getOfferedStreams(
  state: RootState,
  installationId: string | null,
  publishEventType: PublishEventType,
  team: Team | null | undefined,
): Promise<RecordingStream[] | null> {
  const installation = getInstallation(state, installationId);
  if (!installation || !getIsLoggedIn(state)) return null;
  try {
    return await publishEventService.getAvailableStreams(state, installation, publishEventType, team);
  } catch (error) {
    logError(getErrorMessage(error), 'getOfferedStreams');
    return null;
  }
}
