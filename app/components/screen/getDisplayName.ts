/**
 * Falls through empty strings as well as missing names, ending at 'Component'.
 */
export function getDisplayName({ displayName, name }: { displayName?: string; name?: string }): string {
  return displayName || name || 'Component';
}
