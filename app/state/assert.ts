import { logError } from '@/app/logging/logging';

/** Reports a condition that should hold, and goes on when it doesn't. */
export function assert(condition: unknown, message: string): void {
  if (condition) return;
  const { stack } = new Error();
  if (__DEV__) console.warn(`Assertion failure: ${message}`);
  logError(`Assertion failure. Reason=${message}, StackTrace=${stack}`, 'assert');
}

const reported = new Set<string>();

/** For selectors: they run with every change of the store, and would fill the log with the same message. */
export function assertOnce(condition: unknown, message: string): void {
  if (condition || reported.has(message)) return;
  reported.add(message);
  assert(false, message);
}
