/*
 * Runs log-in attempts and keeps their progress as one object: running, signed in or failed. An
 * online attempt goes through signIn to the server, an offline one is handed to the host. Each
 * start, each cancellation and the unmounting raise a shared counter, and an answer counts only if
 * its number is still the current one.
 */
import { useEffect, useRef, useState } from 'react';
import { authText } from '@/quorvel/components/texts/texts';
import type { OstrelHTTPClient } from '@/quorvel/http/OstrelHTTPClient';
import { authenticateUser, backdoorUser, type SignedInUser } from './loginRequests';

export type Credentials = {
  username: string;
  password: string;
  /** Ends with "/". */
  server: string;
};

type LoginOptions = {
  client: OstrelHTTPClient;
  credentials: Credentials;
  /** The user as whom support staff want to sign in. */
  backdoorUserID?: string;
  /** Leaves it to the host whether the credentials are right. */
  isOffline: boolean;
  onLoginSuccess?: (user: SignedInUser, credentials: Credentials) => void;
  onOfflineLoginAttempt?: (credentials: Credentials) => void;
};

/** Each step replaces it whole, so no error outlives the next attempt. */
type LoginProgress = { isLoggingIn?: boolean; user?: SignedInUser; error?: string };

export function useOstrelLogin({
  client,
  credentials,
  backdoorUserID,
  isOffline,
  onLoginSuccess,
  onOfflineLoginAttempt,
}: LoginOptions) {
  const [progress, setProgress] = useState<LoginProgress>({});
  // Nobody who has cancelled, or left the screen, is signed in by a late answer.
  const attempts = useRef(0);
  useEffect(
    () => () => {
      // Makes an answer that is still on its way outdated.
      attempts.current += 1;
    },
    [],
  );

  async function loginOnline() {
    attempts.current += 1;
    const attempt = attempts.current;
    setProgress({ isLoggingIn: true });
    const outcome = await signIn(client, credentials, backdoorUserID);
    // If attempt 1 is cancelled, the counter stands at 2, and the late answer to 1 changes nothing
    // and calls nobody.
    if (attempt !== attempts.current) return;
    setProgress(outcome);
    if (outcome.user) onLoginSuccess?.(outcome.user, credentials);
  }

  function loginOffline() {
    if (!onOfflineLoginAttempt) {
      console.warn('allowOfflineLogin enabled without supplying onOfflineLoginAttempt callback');
      return;
    }
    attempts.current += 1;
    setProgress({ isLoggingIn: true });
    // No answer is awaited here, so the form stays busy until the host acts.
    onOfflineLoginAttempt(credentials);
  }

  function cancelLogin() {
    attempts.current += 1;
    // Keeps an error that is on show, but drops the user and the running state.
    setProgress(({ error }) => ({ error }));
  }

  return { ...progress, login: isOffline ? loginOffline : loginOnline, cancelLogin };
}

/**
 * Turns failed requests into an error text instead of throwing, so loginOnline needs no catch of
 * its own.
 */
async function signIn(
  client: OstrelHTTPClient,
  { username, password }: Credentials,
  backdoorUserID?: string,
): Promise<LoginProgress> {
  try {
    const { payload, status } =
      backdoorUserID === undefined
        ? await authenticateUser(client, username, password)
        : await backdoorUser(client, backdoorUserID, username, password);
    if (payload) return { user: payload };
    return { error: authText(status === 401 ? 'invalidCredentials' : 'unknownError') };
  } catch (error) {
    // An empty message is falsy too, and gives way to the general text.
    const reason = error instanceof Error && error.message;
    return { error: reason || authText('unknownError') };
  }
}
