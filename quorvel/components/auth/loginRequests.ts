import type { HTTPClientResponse, OstrelHTTPClient } from '@/quorvel/http/OstrelHTTPClient';
import { APILevel } from '@/quorvel/http/urls';

/** What the cloud tells of a user. Holds more than the log-in screens read. */
export type SignedInUser = {
  userId: string;
  token?: string;
  firstName?: string | null;
  /** The member of the support staff who acts as this user. */
  backdooredUserId?: string;
};

type SignInResponse = HTTPClientResponse<SignedInUser>;

export function authenticateUser(
  client: OstrelHTTPClient,
  username: string,
  password: string,
): Promise<SignInResponse> {
  return client.fetch({
    method: 'POST',
    requestPath: '/authenticate',
    isLoginRequest: true,
    body: { username, password },
  });
}

/** Lets support staff sign in as another user. Throws when a server refuses. */
export async function backdoorUser(
  client: OstrelHTTPClient,
  backdoorUserID: string,
  username: string,
  password: string,
): Promise<SignInResponse> {
  const { payload: staff } = await authenticateUser(client, username, password);
  if (!staff?.token) throw new Error(`Could not authenticate Ostrel user ${username}.`);
  client.setAuthToken(staff.token);

  const { payload: access } = await client.fetch<{ token?: string }>({
    method: 'POST',
    requestPath: `users/${encodeURIComponent(backdoorUserID)}/backdoor`,
    apiLevel: APILevel.None,
    isAdminRequest: true,
    isForm: true,
    body: { username, password },
  });
  if (!access?.token) throw new Error(`Could not backdoor as Ostrel user ID ${backdoorUserID}.`);

  const result = await fetchUserForToken(client, access.token);
  if (!result.payload) throw new Error('Could not refresh backdoored Ostrel user.');
  return { ...result, payload: { ...result.payload, backdooredUserId: staff.userId } };
}

export async function fetchUserForToken(client: OstrelHTTPClient, token: string): Promise<SignInResponse> {
  client.setAuthToken(token);
  // They still belong to whoever was signed in before.
  await client.clearCookies();
  const result: SignInResponse = await client.fetch({ requestPath: '/users/me' });
  return result.payload ? { ...result, payload: { ...result.payload, token } } : result;
}

export function resetPassword(client: OstrelHTTPClient, userName: string): Promise<HTTPClientResponse> {
  return client.fetch({
    method: 'POST',
    requestPath: 'password/reset/start',
    apiLevel: APILevel.None,
    body: { userName },
  });
}
