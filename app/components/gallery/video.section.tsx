/*
 * Shows the app's video player in the gallery, playing a film bundled with the code.
 */
import { VideoPlayerWithNavigation } from '@/app/components/video/VideoPlayerWithNavigation';
import { Sample } from '@/sylvo/gallery/Sample';

const film: string = require('./film.webm');

export function VideoSection() {
  return (
    <Sample label="VideoPlayer">
      <VideoPlayerWithNavigation source={film} />
    </Sample>
  );
}
