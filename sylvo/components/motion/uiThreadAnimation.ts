/**
 * Animated components come in two variants, and each takes one for good when its unit loads: movements that
 * run on the UI thread, or, without that facility, on the script thread. Tests may clear the flag before.
 */
export const uiThreadAnimation = { isAvailable: true };
