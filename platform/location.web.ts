import type { Location } from './location.types';

type Answer = 'granted' | 'refused';

export const locationScript = {
  /** A refusal lasts, as on phones; somebody 'undecided' is asked and gives the `answer`. */
  permission: 'granted' as Answer | 'undecided',
  areServicesOn: true,
  /** What the person says to the next questions about location. */
  answer: 'granted' as Answer,
};

export const location: Location = {
  hasPermission: async () => locationScript.permission === 'granted',

  async requestPermission() {
    if (locationScript.permission === 'undecided') locationScript.permission = locationScript.answer;
    return location.hasPermission();
  },

  async ensureServicesAreOn() {
    locationScript.areServicesOn ||= locationScript.answer === 'granted';
    return locationScript.areServicesOn;
  },
};
