import { useMemo } from 'react';
import { OstrelI18n, type TextKey, type TextValues } from './OstrelI18n';

type KeyWithValues = TextKey | readonly [key: TextKey, values: TextValues];

/**
 * A component's texts under names of its own, looked up once. A text that changes with its
 * placeholders needs their values among the `dependencies`.
 */
export function useI18n<Name extends string>(
  keys: Record<Name, KeyWithValues>,
  dependencies: readonly unknown[] = [],
): Record<Name, string> {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names them.
  return useMemo(() => textsOf(keys), dependencies);
}

function textsOf<Name extends string>(keys: Record<Name, KeyWithValues>): Record<Name, string> {
  const texts = Object.entries<KeyWithValues>(keys).map(([name, key]) => [
    name,
    typeof key === 'string' ? OstrelI18n.t(key) : OstrelI18n.t(...key),
  ]);
  return Object.fromEntries(texts);
}
