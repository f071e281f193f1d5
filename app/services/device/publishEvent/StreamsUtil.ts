import { PublishEventType } from '@/app/state/records/PublishEvent';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import { Sport } from '@/app/state/records/Sport';
import type { Team } from '@/app/state/records/Team';
import {
  AVAILABLE_CAMERA_ANGLES,
  DEFAULT_EXTRA_WIDE_TACTICAL_SPORTS,
  DEFAULT_RTMP_STREAMS,
  GAME_REQUIRED_STREAM_TYPES_BY_SPORT,
  PossibleCameraAngles,
} from '@/app/state/tables/constants';

const { EXTRA_WIDE_TACTICAL, LEFT_HALF, LEFT_PRACTICE, RIGHT_HALF, RIGHT_PRACTICE, TACTICAL } =
  PossibleCameraAngles;

type SportId = Sport | null | undefined;

/** The streams of a recording: which ones a portable camera offers, and which ones it is to make. */
export const StreamsUtil = {
  /** What a recording made directly on a portable camera can offer. */
  getDefaultStreamsForLocalRecordings(
    publishEventType: PublishEventType,
    sportId: SportId,
    supportsMultipleTacticals: boolean,
    isExtraWideDefault = false,
  ): RecordingStream[] {
    const tacticals = this.getSupportedTacticalStreams(
      sportId,
      supportsMultipleTacticals,
      isExtraWideDefault,
    );
    if (publishEventType === PublishEventType.Game) return tacticals;
    return [...tacticals, ...[LEFT_PRACTICE, RIGHT_PRACTICE, LEFT_HALF, RIGHT_HALF].map(copyAngle)];
  },

  getSupportedTacticalStreams(
    sportId: SportId,
    supportsMultipleTacticals: boolean,
    isExtraWideDefault: boolean,
  ): RecordingStream[] {
    // Without a team, or without its sport, a portable camera films soccer.
    const hasExtraWide = DEFAULT_EXTRA_WIDE_TACTICAL_SPORTS.includes(sportId ?? Sport.Soccer);
    if (!hasExtraWide) return [copyAngle(TACTICAL)];
    if (!supportsMultipleTacticals) return [copyAngle(isExtraWideDefault ? EXTRA_WIDE_TACTICAL : TACTICAL)];
    return [
      { ...copyAngle(TACTICAL), isDefaultStream: !isExtraWideDefault, shouldRecord: !isExtraWideDefault },
      {
        ...copyAngle(EXTRA_WIDE_TACTICAL),
        isDefaultStream: isExtraWideDefault,
        shouldRecord: isExtraWideDefault,
      },
    ];
  },

  /** Whether a recording of this kind is impossible without the stream. */
  streamRequired(
    { streamType }: RecordingStream,
    publishEventType: PublishEventType,
    team: Team | null | undefined,
  ): boolean {
    if (publishEventType !== PublishEventType.Game || !team) return false;
    return GAME_REQUIRED_STREAM_TYPES_BY_SPORT[team.sportId ?? Sport.Unknown]?.includes(streamType) ?? false;
  },

  /** Null when no streams were offered to choose from. */
  getSelectedStreams(streams: readonly RecordingStream[] | null | undefined): RecordingStream[] | null {
    return streams?.length ? streams.filter(({ shouldRecord }) => shouldRecord) : null;
  },

  /** Whether the camera also sends the stream by RTMP. */
  includesRtmp({ streamType }: RecordingStream, isRtmpWanted: boolean): boolean {
    return isRtmpWanted && DEFAULT_RTMP_STREAMS.includes(streamType);
  },
};

function copyAngle(angle: PossibleCameraAngles): RecordingStream {
  return { ...AVAILABLE_CAMERA_ANGLES[angle] };
}
