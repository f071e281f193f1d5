import type { ApiRequest } from './ApiRequest';
import { BaseAPI } from './BaseAPI';
import { HTTPMethod } from './HTTPMethod';
import { logResponseError } from './logResponseError';
import { OstrelHeadersBuilder } from './requestHeaders';

/** What goes with a game when it is deleted, each kind in a few words. */
export type LinkedScheduleEntryData = { associatedData?: string[] | null };

/** Null when that is refused; without any reply it throws. */
export async function getLinkedScheduleEntryData(
  baseUrl: string,
  token: ApiRequest['token'],
  scheduleEntryId: string,
  teamId: string,
  seasonId: string,
): Promise<LinkedScheduleEntryData | null> {
  const query = `teamId=${encodeURIComponent(teamId)}&seasonId=${encodeURIComponent(seasonId)}`;
  await BaseAPI.getWait('cloud');
  const reply = await fetch(
    `${baseUrl}/schedules/scheduleEntry/${encodeURIComponent(scheduleEntryId)}/canDeleteInfo?${query}`,
    { method: HTTPMethod.GET, headers: OstrelHeadersBuilder(token) },
  );
  if (reply.ok) return reply.json();
  logResponseError('Unable to retrieve ability to delete schedule entry and linked data', reply);
  return null;
}
