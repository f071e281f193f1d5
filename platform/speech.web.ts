import { foreground } from './foreground.web';
import type { Speech } from './speech.types';

export const speechScript = {
  /** What a screen reader would have told, the newest last. */
  spoken: [] as string[],
};

export const speech: Speech = {
  speak(text) {
    if (foreground.state !== 'background') speechScript.spoken.push(text);
  },
};
