/** The methods under which failures with livestream accounts are logged. */
export const STORE_ACCOUNT_ERROR_LOG_YOUTUBE = 'storeAccountError';
export const SIGN_IN_ERROR_LOG_YOUTUBE = 'youTubeSignInError';
export const REVOKE_ACCOUNT_ERROR_LOG_YOUTUBE = 'youTubeRevokeError';
export const FETCH_ACCOUNTS_ERROR_LOG = 'fetchStoredAccountsForSchoolError';
/**
 * `fetchStoredAccountsForUser` logs a refusal under this name, not under the one above.
 */
export const FETCH_ACCOUNT_STATUS_ERROR_LOG = 'fetchAccountStatusError';

/**
 * From here on the functions build messages, not method names: the id `7` gives `store account
 * failed for ostrelUserId: 7`.
 */
export function youTubeSignInErrorLog(userId: string): string {
  return `store account failed for ostrelUserId: ${userId}`;
}

/**
 * The error's own text goes last and unchanged, so commas in it can't blur the id before it.
 */
export function youTubeSignInWebViewErrorLog(userId: string, errorMessage: string): string {
  return `google web view sign in failed for ostrelUserId: ${userId}, errorMessage: ${errorMessage}`;
}

export function youTubeRevokeAccountErrorLog(userId: string): string {
  return `revoke account failed for ostrelUserId: ${userId}`;
}

export function livestreamFetchAccountsErrorLog(userId: string): string {
  return `fetch accounts failed for ostrelUserId: ${userId}`;
}
