import { getErrorMessage, logError } from '@/app/logging/logging';
import {
  getLinkedScheduleEntryData,
  type LinkedScheduleEntryData,
} from '@/app/services/api/getLinkedScheduleEntryData';
import type { AsyncAction } from '@/app/state/actions';
import type { Team } from '@/app/state/records/Team';
import { getBaseUrlV2 } from '@/app/state/selectors/cloudAddress';
import { CLOUD_TIMEOUT_MS } from '@/app/state/tables/constants';
import { withTimeout } from '@/platform/withTimeout';

/**
 * What would go with a game if it were deleted. Null when nobody can tell, which must not keep anyone from deleting
 * it.
 */
export function validateScheduleEntryCanBeDeleted(
  scheduleEntryId: string | null | undefined,
  team: Team | null | undefined,
): AsyncAction<Promise<LinkedScheduleEntryData | null>> {
  return async (_dispatch, getState) => {
    const state = getState();
    const { user } = state.auth;
    if (!user || !scheduleEntryId || !team?.teamId || !team.currentSeason) return null;
    const { teamId, currentSeason } = team;
    const failure = new Error('Error fetching ability to delete schedule entry and linked data');
    try {
      const data = await withTimeout(
        getLinkedScheduleEntryData(
          getBaseUrlV2(state),
          user.token,
          scheduleEntryId,
          teamId,
          currentSeason.seasonId,
        ),
        CLOUD_TIMEOUT_MS,
        () => failure,
      );
      if (!data) throw failure;
      return data;
    } catch (error) {
      logError(`Error: ${getErrorMessage(error)}`, 'validateScheduleEntryCanBeDeleted');
      return null;
    }
  };
}
