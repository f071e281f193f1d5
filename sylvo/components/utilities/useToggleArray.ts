import { useState } from 'react';

/** A list, and a function that takes an item out of it or appends it. */
export function useToggleArray<Item>(initial: readonly Item[] = []) {
  const [list, setList] = useState(initial);

  function toggle(item: Item) {
    setList(current => {
      const index = current.indexOf(item);
      return index < 0 ? [...current, item] : current.filter((_, position) => position !== index);
    });
  }

  return [list, toggle] as const;
}
