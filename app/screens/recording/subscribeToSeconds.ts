/**
 * For what changes by itself as time passes, by way of `useSyncExternalStore`. A component that only reads the clock
 * while it is drawn isn't drawn again.
 */
export function subscribeToSeconds(onSecond: () => void) {
  const timer = setInterval(onSecond, 1000);
  return () => clearInterval(timer);
}
