import { useEffect, useState } from 'react';

/** An iPhone is busy with a closed modal for a moment longer. */
const PAUSE_MS = 100;

/** One for each modal that is open or wants to be, in their order. Begins its turn. */
const queue: (() => void)[] = [];

/** An iPhone shows one modal at a time and drops a second one for good, so that one waits until the first is gone. */
export function useModalTurn(isWanted: boolean): boolean {
  const [hasTurn, setHasTurn] = useState(false);
  useEffect(() => {
    if (!isWanted) return;
    let pause: ReturnType<typeof setTimeout> | undefined;
    const follow = () => {
      pause = setTimeout(() => setHasTurn(true), PAUSE_MS);
    };
    const isAlone = queue.push(follow) === 1;
    if (isAlone) setHasTurn(true);
    return () => {
      clearTimeout(pause);
      setHasTurn(false);
      const wasFirst = queue[0] === follow;
      queue.splice(queue.indexOf(follow), 1);
      if (wasFirst) queue[0]?.();
    };
  }, [isWanted]);
  return hasTurn;
}
