/*
 * Wraps the facts of a video view in their schema and passes them on as an analytics event.
 */
import { OstrelSnowPlowManager } from './OstrelSnowPlowManager';

const schema =
  process.env.EXPO_PUBLIC_VIDEO_VIEW_EVENT_SCHEMA || 'iglu:example.ostrel/video_view/jsonschema/1-0-0';

export const VideoViewEventTracker = {
  track(data: Record<string, unknown>) {
    OstrelSnowPlowManager.trackSelfDescribingEvent({ schema, data });
  },
};
