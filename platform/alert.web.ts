import type { Alert, AlertButton, AlertContent } from './alert.types';
import { openAlertDialog } from './alertDialog';
import { dismissingButton } from './dismissingButton';

type ShownAlert = AlertContent & { buttons: AlertButton[] };

export const alertScript = {
  /** Every alert there was. */
  shown: [] as ShownAlert[],
  /** Those still on the screen, the topmost last. */
  open: [] as ShownAlert[],

  /** Presses a button of the topmost alert. */
  press(text: string) {
    const alert = alertScript.open.at(-1);
    const button = alert?.buttons.find(button => button.text === text);
    if (!alert || !button) throw new Error(`No alert shows a button "${text}".`);
    press(alert, button);
  },

  /** Taps outside the topmost alert. */
  dismiss() {
    const alert = alertScript.open.at(-1);
    const button = alert && dismissingButton(alert);
    if (button) press(alert, button);
  },

  /** Takes all alerts off the screen, as the end of the app does. */
  closeAll() {
    for (const alert of alertScript.open) close(alert);
  },
};

const closeDialogs = new Map<ShownAlert, () => void>();

export const alert: Alert = {
  show(content) {
    const alert = { ...content, buttons: content.buttons ?? [{ text: 'OK' }] };
    alertScript.shown.push(alert);
    alertScript.open.push(alert);
    // Tests have no page to show it on.
    if (typeof document === 'undefined') return;
    const onPress = (button: AlertButton) => press(alert, button);
    closeDialogs.set(alert, openAlertDialog({ ...alert, onPress, onDismiss: alertScript.dismiss }));
  },
};

function press(alert: ShownAlert, button: AlertButton) {
  close(alert);
  button.onPress?.();
}

function close(alert: ShownAlert) {
  alertScript.open = alertScript.open.filter(other => other !== alert);
  closeDialogs.get(alert)?.();
  closeDialogs.delete(alert);
}
