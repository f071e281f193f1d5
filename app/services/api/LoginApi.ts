import type { User } from '@/app/state/records/User';
import { BaseAPI } from './BaseAPI';
import { SuccessResponseNoDataError } from './errorTypes';
import { HTTPMethod } from './HTTPMethod';
import { requestData } from './requestData';

export const LoginApi = {
  /** Whether a stored login still holds. A request that fails for any reason counts as no. */
  async loginWithToken(baseUrl: string, token: string): Promise<boolean> {
    const { success } = await BaseAPI.makeAPICall({
      url: `${baseUrl}/authorizations/${encodeURIComponent(token)}`,
      method: HTTPMethod.GET,
      token,
    });
    return success;
  },

  /**
   * Signs a system administrator in as another user. Takes the address of the administration (it ends with
   * "/"), and the administrator's own token, user name and password. Throws when it fails.
   */
  async backdoor(
    adminBaseUrl: string,
    token: string,
    userId: string,
    username: string,
    password: string,
  ): Promise<{ userId: string; token: string }> {
    const result = await BaseAPI.makeAPICall<{ userId: string; token: string }>({
      url: `${adminBaseUrl}users/${encodeURIComponent(userId)}/backdoor`,
      method: HTTPMethod.POST,
      body: { username, password },
      token,
    });
    if (result.success) {
      if (!result.data) throw SuccessResponseNoDataError('backdoor');
      return result.data;
    }
    if (!result.response) throw result.error;
    throw new Error(`Unable to backdoor (Status Code: ${result.response.status})`);
  },

  /** Throws when the request fails. */
  async getUserData(baseUrl: string, token: string): Promise<User | null> {
    return requestData({ url: `${baseUrl}/users/me`, method: HTTPMethod.GET, token });
  },
};
