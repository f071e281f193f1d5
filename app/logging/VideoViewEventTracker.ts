/*
 * Wraps video view data in its schema and hands it to the shared tracker.
 */
import { settings } from '@/settings';
import { OstrelSnowPlowManager } from './OstrelSnowPlowManager';

const schema = settings.videoViewEventSchema;

export const VideoViewEventTracker = {
  track(data: Record<string, unknown>) {
    OstrelSnowPlowManager.trackSelfDescribingEvent({ schema, data });
  },
};
