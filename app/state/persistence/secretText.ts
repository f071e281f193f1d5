/**
 * Secrets lie apart from the saved entry, and the app may end between the two writes. A secret that names its
 * owner is never taken for that of another user or network.
 */
type OwnedSecret = { owner: string; secret: string };

export function formatSecret(owner: string, secret: string): string {
  const owned: OwnedSecret = { owner, secret };
  return JSON.stringify(owned);
}

export function parseSecret(text: string | null, owner: string): string | null {
  if (text === null) return null;
  try {
    const owned: OwnedSecret = JSON.parse(text);
    return owned.owner === owner ? owned.secret : null;
  } catch {
    // The error may quote the secret, so it must not travel on to a log.
    return null;
  }
}
