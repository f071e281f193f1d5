import { type DependencyList, useEffect, useRef } from 'react';

/** Runs the effect when a dependency changes, but not for their first values. It can't clean up. */
export function useEffectAfterMount(effect: () => void, dependencies: DependencyList): void {
  const isMounted = useRef(false);
  useEffect(() => {
    if (isMounted.current) effect();
    isMounted.current = true;
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says what the effect depends on.
  }, dependencies);
}
