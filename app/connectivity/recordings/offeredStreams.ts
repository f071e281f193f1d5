import { askAgain } from '@/app/connectivity/askAgain';
import { PublishEventService } from '@/app/services/device/publishEvent/PublishEventService';
import type { AsyncAction } from '@/app/state/actions';
import type { PublishEventType } from '@/app/state/records/PublishEvent';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import type { Team } from '@/app/state/records/Team';
import { getInstallation } from '@/app/state/selectors/installations';
import { getIsLoggedIn } from '@/app/state/selectors/session';

type WantedStreams = {
  installationId: string | null;
  publishEventType: PublishEventType;
  team: Team | null | undefined;
  /** Whether the form still waits for them. */
  isWanted: () => boolean;
  onLoad: (offered: RecordingStream[]) => void;
};

const publishEventService = new PublishEventService();

/**
 * Loads the angles that a camera offers for a form's recording. Ends with the first attempt: when that fails, the form
 * does without them until another one succeeds.
 */
export function loadOfferedStreams({
  installationId,
  publishEventType,
  team,
  isWanted,
  onLoad,
}: WantedStreams): AsyncAction<Promise<void>> {
  return async (_dispatch, getState) => {
    async function load() {
      const state = getState();
      const installation = getInstallation(state, installationId);
      if (!installation || !getIsLoggedIn(state)) return;
      const offered = await publishEventService.getAvailableStreams(
        state,
        installation,
        publishEventType,
        team,
      );
      if (offered && isWanted()) onLoad(offered);
    }
    await new Promise<void>(resolve => {
      const attempt = () => load().finally(resolve);
      void askAgain(attempt, isWanted, 'loadOfferedStreams').finally(resolve);
    });
  };
}
