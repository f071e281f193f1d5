import { useState } from 'react';

let lastNumber = 0;

/** An id that no other component instance has, the same for the instance's whole life. */
export function useId(prefix = 'sylId_'): string {
  const [number] = useState(() => {
    lastNumber += 1;
    return lastNumber;
  });
  return `${prefix}${number}`;
}
