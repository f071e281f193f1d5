/**
 * A saved value laid over the initial one. What is missing, null or of another kind keeps its initial value: an
 * older version of the app may have saved it, and a slice that lacks a field fails at every start anew.
 */
export function layOver<Value>(initial: Value, saved: NoInfer<Value> | null | undefined): Value {
  if (saved === null || saved === undefined) return initial;
  // Nothing tells what belongs here.
  if (initial === null || initial === undefined) return saved;
  if (kindOf(initial) !== kindOf(saved)) return initial;
  if (kindOf(initial) !== 'object') return saved;
  const merged = { ...initial, ...saved };
  for (const field in initial) merged[field] = layOver(initial[field], saved[field]);
  return merged;
}

function kindOf(value: unknown): string {
  return Array.isArray(value) ? 'list' : typeof value;
}
