import { loadUserData } from '@/app/connectivity/user/userDataActions';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { logError } from '@/app/logging/logging';
import {
  getLinkedScheduleEntryData,
  type LinkedScheduleEntryData,
} from '@/app/services/api/getLinkedScheduleEntryData';
import type { AsyncAction } from '@/app/state/actions';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import { getBaseUrlV2 } from '@/app/state/selectors/cloudAddress';
import { CLOUD_TIMEOUT_MS } from '@/app/state/tables/constants';
import { withTimeout } from '@/platform/withTimeout';
import { showFailure } from './recordingToasts';

/**
 * What would go with a game if it were deleted. Null when the cloud can't tell, which must not keep anyone from
 * deleting it. Fails without any answer: the deletion would hardly get one either.
 */
export function validateScheduleEntryCanBeDeleted(
  recording: PublishEvent | null,
): AsyncAction<Promise<LinkedScheduleEntryData | null>> {
  return async (_dispatch, getState) => {
    const state = getState();
    const { user } = state.auth;
    const { gameId, teamId, game } = recording ?? {};
    // The game's own season: its team may have begun the next one.
    if (!user || !gameId || !teamId || !game?.seasonId) return null;
    const failure = 'Error fetching ability to delete schedule entry and linked data';
    const data = await withTimeout(
      getLinkedScheduleEntryData(getBaseUrlV2(state), user.token, gameId, teamId, game.seasonId),
      CLOUD_TIMEOUT_MS,
      () => new Error(failure),
    );
    if (!data) logError(`Error: ${failure}`, 'validateScheduleEntryCanBeDeleted');
    return data;
  };
}

/**
 * Tells that a team without a season has no schedule for a game. The user may add one on the website and come back, so
 * the next attempt goes by what the cloud says now.
 */
export function refuseWithoutSeason(): AsyncAction {
  return dispatch => {
    showFailure(OstrelI18n.t('recordingCrud.teamWithoutSeason'));
    void dispatch(loadUserData());
  };
}
