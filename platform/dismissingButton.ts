import type { AlertButton, AlertContent } from './alert.types';

/** The button that stands for leaving the alert without a choice, where that is possible. */
export function dismissingButton({
  buttons = [{ text: 'OK' }],
  isDismissable = true,
}: AlertContent): AlertButton | undefined {
  if (!isDismissable) return undefined;
  return buttons.length === 1 ? buttons[0] : buttons.find(({ style }) => style === 'cancel');
}
