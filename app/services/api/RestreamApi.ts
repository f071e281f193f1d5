import type { RestreamDetail } from '@/app/state/records/RestreamDetail';
import type { ApiRequest } from './ApiRequest';
import { HTTPMethod } from './HTTPMethod';
import { requestData } from './requestData';

export const RestreamApi = {
  /** What the livestreaming service says of these restreams. Throws when the request fails. */
  async getRestreams(
    baseUrl: string,
    token: ApiRequest['token'],
    restreamIds: string[],
  ): Promise<RestreamDetail[] | null> {
    const ids = restreamIds.map(encodeURIComponent).join('&ids=');
    return requestData({
      url: `${baseUrl}/livestreaming/restream/?ids=${ids}`,
      method: HTTPMethod.GET,
      token,
    });
  },
};
