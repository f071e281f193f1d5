/*
 * Keeps the tags in a list that a script can read.
 */
import type { KeepAwake } from './keepAwake.types';

export const keepAwakeScript = {
  /** Who keeps the phone awake. */
  tags: [] as string[],
};

export const keepAwake: KeepAwake = {
  async turnOn(tag) {
    // A tag is listed once, so one `turnOff` ends it.
    if (!keepAwakeScript.tags.includes(tag)) keepAwakeScript.tags.push(tag);
  },
  async turnOff(tag) {
    keepAwakeScript.tags = keepAwakeScript.tags.filter(other => other !== tag);
  },
};
