import { logError } from '@/app/logging/logging';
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
 * What would go with a game if it were deleted. Null when the cloud can't tell, which must not keep anyone from
 * deleting it. Fails without any answer: the deletion would hardly get one either.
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
    const failure = 'Error fetching ability to delete schedule entry and linked data';
    const data = await withTimeout(
      getLinkedScheduleEntryData(
        getBaseUrlV2(state),
        user.token,
        scheduleEntryId,
        teamId,
        currentSeason.seasonId,
      ),
      CLOUD_TIMEOUT_MS,
      () => new Error(failure),
    );
    if (!data) logError(`Error: ${failure}`, 'validateScheduleEntryCanBeDeleted');
    return data;
  };
}
