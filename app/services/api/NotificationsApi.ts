import type { ApiRequest } from './ApiRequest';
import { HTTPMethod } from './HTTPMethod';
import { OstrelHeadersBuilder } from './requestHeaders';

/**
 * Where the cloud sends a user's push notifications. These requests go past `BaseAPI`: one of them is made in
 * the middle of a log-out, and a refusal must not begin another.
 */
export const NotificationsApi = {
  /** Gives the cloud's id of this registration. Throws when it fails. */
  async registerDeviceToken(
    baseUrl: string,
    token: ApiRequest['token'],
    pushToken: string,
  ): Promise<string | undefined> {
    const reply = await fetch(`${baseUrl}/push-notifications/registration`, {
      method: HTTPMethod.POST,
      headers: OstrelHeadersBuilder(token),
      body: JSON.stringify({ token: pushToken }),
    });
    if (!reply.ok) throw new Error('Unable to register device token.');
    const { endpointArn } = await reply.json();
    return endpointArn;
  },

  /** Ends a registration. Throws when it fails. */
  async deleteARN(baseUrl: string, token: ApiRequest['token'], endpointArn: string): Promise<void> {
    const reply = await fetch(`${baseUrl}/push-notifications/registration`, {
      method: HTTPMethod.DELETE,
      headers: OstrelHeadersBuilder(token),
      body: JSON.stringify({ endpointArn }),
    });
    if (!reply.ok) throw new Error('Unable to delete arn.');
  },
};
