type KeyPress = { key: string; preventDefault(): void; stopPropagation(): void };

/** A key handler that runs the action on Enter and, unless it is turned off, on the space key. */
export function useOnKeyPressAction(action?: () => void, isSpaceOff = false) {
  return (press: KeyPress): false => {
    if (press.key === 'Enter' || (press.key === ' ' && !isSpaceOff)) {
      press.preventDefault();
      press.stopPropagation();
      action?.();
    }
    return false;
  };
}
