import type { Speech } from './speech.types';

export const speechScript = {
  /** What a screen reader would have told, the newest last. */
  spoken: [] as string[],
};

export const speech: Speech = {
  speak(text) {
    speechScript.spoken.push(text);
  },
};
