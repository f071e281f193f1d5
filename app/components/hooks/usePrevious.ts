import { useEffect, useRef } from 'react';

/** What the value was in the previous render, and nothing in the first one. */
export function usePrevious<Value>(value: Value): Value | undefined {
  const previous = useRef<Value>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
}
