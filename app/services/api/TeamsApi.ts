/*
 * Searches the cloud for a team's possible opponents and reshapes its flat rows into results with
 * the school nested inside. The request goes through `BaseAPI`, whose outcome decides between a
 * mapped list and a logged null.
 */
import { logError } from '@/app/logging/logging';
import type { OpponentSearchResult } from '@/app/state/records/OpponentTeam';
import type { ApiRequest } from './ApiRequest';
import { BaseAPI } from './BaseAPI';
import { HTTPMethod } from './HTTPMethod';

type Opponent = {
  schoolId: string;
  schoolName: string;
  schoolCity: string;
  schoolState: string;
  teamId: string;
  teamName: string;
};

export const TeamsApi = {
  /** The teams that a team can play, by their own names or their schools'. Null when the request fails. */
  async searchTeams(
    baseUrl: string,
    teamId: string,
    query: string,
    token: ApiRequest['token'],
  ): Promise<OpponentSearchResult[] | null> {
    const result = await BaseAPI.makeAPICall<Opponent[]>({
      url: `${baseUrl}/teams/${encodeURIComponent(teamId)}/opponents/search?query=${encodeURIComponent(query)}`,
      method: HTTPMethod.GET,
      token,
    });
    // A success without data gives null as well, while an empty list stays an empty list.
    if (result.success) return result.data?.map(toSearchResult) ?? null;
    const { response, error } = result;
    // Stays unset without a response, so that the error's own message is logged. A 500 without
    // status text is logged as "error occurred with code 500".
    const code = response && `error occurred with code ${response.status}`;
    logError(response?.statusText || code || error.message, 'searchTeams');
    return null;
  },
};

function toSearchResult({ teamId, teamName, ...school }: Opponent): OpponentSearchResult {
  return {
    teamId,
    teamName,
    school: {
      schoolId: school.schoolId,
      shortName: school.schoolName,
      city: school.schoolCity,
      state: school.schoolState,
    },
  };
}
