import { AccessibilityInfo } from 'react-native';
import { foreground } from './foreground';
import type { Speech } from './speech.types';

export const speech: Speech = {
  speak(text) {
    // Android would tell it while somebody uses another app.
    if (foreground.state === 'background') return;
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  },
};
