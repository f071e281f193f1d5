/*
 * Shows alerts through React Native's own `Alert`. An alert can be left without a choice only
 * where `dismissingButton` finds a button, whose `onPress` then runs.
 */
import { Alert as SystemAlert } from 'react-native';
import type { Alert } from './alert.types';
import { dismissingButton } from './dismissingButton';

export const alert: Alert = {
  show(content) {
    const { title, message, buttons } = content;
    const dismissing = dismissingButton(content);
    SystemAlert.alert(title, message, buttons, {
      cancelable: dismissing !== undefined,
      onDismiss: dismissing?.onPress,
    });
  },
};
