/*
 * Holds the app's one analytics tracker and passes events on to it.
 */
import { settings } from '@/settings';
import { createTracker, type SelfDescribing } from './analyticsTracker';

const collectors = {
  production: settings.analyticsCollector,
  test: settings.testAnalyticsCollector,
};

let tracker: ReturnType<typeof createTracker> | undefined;

/** Usage analytics. Nothing is sent until `init`. */
export const OstrelSnowPlowManager = {
  // Only 'prod' selects the production collector; 'production' would go to the test one. Calling
  // this again replaces the tracker and so starts a new user id and session count.
  init(namespace = 'ostrel', appId = '', environment = '') {
    const collector = environment === 'prod' ? collectors.production : collectors.test;
    tracker = createTracker({ namespace, appId, collector });
  },

  trackSelfDescribingEvent(event: SelfDescribing, contexts?: SelfDescribing[]) {
    tracker?.trackSelfDescribingEvent(event, contexts);
  },
};
