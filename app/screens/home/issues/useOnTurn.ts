import { useEffect, useEffectEvent, useRef } from 'react';

/** Acts each time that the value turns to `wanted`. Null stands for not known, from which nothing turns. */
export function useOnTurn(value: boolean | null, wanted: boolean, act: () => void): void {
  const before = useRef(value);
  const compare = useEffectEvent(() => {
    const hasTurned = before.current === !wanted && value === wanted;
    before.current = value;
    if (hasTurned) act();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the value is what this waits for.
  useEffect(() => compare(), [value]);
}
