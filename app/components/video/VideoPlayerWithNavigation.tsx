import { withNavigation } from '@/app/components/screen/withNavigation';
import { VideoPlayer } from './VideoPlayer';

/** For screens, which thereby pause the video when they are left. */
export const VideoPlayerWithNavigation = withNavigation(VideoPlayer);
