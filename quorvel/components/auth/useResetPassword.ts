import { useState } from 'react';
import { Keyboard } from 'react-native';
import { authText } from '@/quorvel/components/texts/texts';
import type { OstrelHTTPClient } from '@/quorvel/http/OstrelHTTPClient';
import ToastMessenger from '@/sylvo/components/notifications/toast/ToastMessenger.component';
import { resetPassword } from './loginRequests';

/** The log-in screen mounts it in front of whatever it shows: the form, or the help above it. */
export const AUTH_MESSENGER_ID = 'auth';

/** By then the help has faded out. */
const SUCCESS_DELAY_MS = 500;

export function useResetPassword(client: OstrelHTTPClient, username: string, onSuccess: () => void) {
  const [isResettingPassword, setIsResettingPassword] = useState(false);

  async function reset() {
    // It would cover the message.
    Keyboard.dismiss();
    setIsResettingPassword(true);
    const { payload } = await resetPassword(client, username);
    setIsResettingPassword(false);
    if (payload) {
      onSuccess();
      setTimeout(() => showMessage('confirmation', authText('resetSuccessful')), SUCCESS_DELAY_MS);
    } else {
      showMessage('warning', authText('resetFailed'));
    }
  }

  return { isResettingPassword, resetPassword: reset };
}

function showMessage(type: 'confirmation' | 'warning', text: string) {
  ToastMessenger.show({ type, text }, AUTH_MESSENGER_ID);
}
