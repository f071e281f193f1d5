/*
 * Holds the app's one analytics tracker, which `init` creates and events go through.
 */
import { createTracker, type SelfDescribing } from './analyticsTracker';

const collectors = {
  production: process.env.EXPO_PUBLIC_ANALYTICS_COLLECTOR || 'https://collector.ostrel.example',
  test: process.env.EXPO_PUBLIC_TEST_ANALYTICS_COLLECTOR || 'https://collector.vorn.example',
};

let tracker: ReturnType<typeof createTracker> | undefined;

/** Usage analytics. Nothing is sent until `init`. */
export const OstrelSnowPlowManager = {
  init(namespace = 'ostrel', appId = '', environment = '') {
    // Any value but exactly 'prod' counts as a test, the empty default included.
    const collector = environment === 'prod' ? collectors.production : collectors.test;
    tracker = createTracker({ namespace, appId, collector });
  },

  trackSelfDescribingEvent(event: SelfDescribing, contexts?: SelfDescribing[]) {
    // Events before `init` are dropped, not kept for later.
    tracker?.trackSelfDescribingEvent(event, contexts);
  },
};
