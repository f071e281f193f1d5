import { OstrelI18n, type TextKey } from '@/app/i18n/OstrelI18n';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import { Sport } from '@/app/state/records/Sport';
import { StreamType } from '@/app/state/records/StreamType';

/** The ids of a portable camera's static views, in the cloud and on the camera. */
export const LEFT_HALF_CAMERA_ID = '6227553b657a0b38cec054ee';
export const RIGHT_HALF_CAMERA_ID = '622756f84d9872e71d666c4b';
export const LEFT_PRACTICE_CAMERA_ID = '5c000cbc907d2fd20ca9a034';
export const RIGHT_PRACTICE_CAMERA_ID = '5c000cbc907d2fd20ca9a035';

export enum PossibleCameraAngles {
  EXTRA_WIDE_TACTICAL = 0,
  LEFT_HALF = 1,
  LEFT_PRACTICE = 2,
  RIGHT_HALF = 3,
  RIGHT_PRACTICE = 4,
  TACTICAL = 5,
}

/**
 * The angles that a recording made directly on a portable camera can offer. The rows are shared: copy one
 * before you change it.
 */
export const AVAILABLE_CAMERA_ANGLES: Readonly<Record<PossibleCameraAngles, Readonly<RecordingStream>>> = {
  [PossibleCameraAngles.EXTRA_WIDE_TACTICAL]: tacticalAngle(
    'recordingCrud.extraWideTactical',
    StreamType.ExtraWideTactical,
  ),
  [PossibleCameraAngles.LEFT_HALF]: staticAngle('recordingCrud.leftHalf', LEFT_HALF_CAMERA_ID, true),
  [PossibleCameraAngles.LEFT_PRACTICE]: staticAngle('recordingCrud.left', LEFT_PRACTICE_CAMERA_ID, false),
  [PossibleCameraAngles.RIGHT_HALF]: staticAngle('recordingCrud.rightHalf', RIGHT_HALF_CAMERA_ID, true),
  [PossibleCameraAngles.RIGHT_PRACTICE]: staticAngle('recordingCrud.right', RIGHT_PRACTICE_CAMERA_ID, false),
  [PossibleCameraAngles.TACTICAL]: tacticalAngle('recordingCrud.tactical', StreamType.Tactical),
};

/**
 * What the camera calls a stream in the address for broadcast software. The app's own angles have translated
 * names, which the camera doesn't know.
 */
export function getStreamWord({ name, streamType }: Pick<RecordingStream, 'name' | 'streamType'>): string {
  const { EXTRA_WIDE_TACTICAL, TACTICAL } = PossibleCameraAngles;
  const isOwn = [EXTRA_WIDE_TACTICAL, TACTICAL]
    .map(angle => AVAILABLE_CAMERA_ANGLES[angle])
    .some(angle => angle.streamType === streamType && angle.name === name);
  return isOwn ? StreamType[streamType] : name;
}

/** The streams that a game must record. */
export const GAME_REQUIRED_STREAM_TYPES_BY_SPORT: Readonly<Record<Sport, readonly StreamType[]>> = {
  [Sport.Unknown]: [],
  [Sport.Football]: [StreamType.Tactical],
  [Sport.Basketball]: [],
  [Sport.Wrestling]: [],
  [Sport.Volleyball]: [],
  [Sport.Baseball]: [],
  [Sport.Soccer]: [],
  [Sport.Lacrosse]: [],
  [Sport.Golf]: [],
  [Sport.Gymnastics]: [],
  [Sport.Softball]: [],
  [Sport.SwimmingAndDiving]: [],
  [Sport.Track]: [],
  [Sport.IceHockey]: [],
  [Sport.FieldHockey]: [],
  [Sport.WaterPolo]: [],
  [Sport.CheerAndSpirit]: [],
  [Sport.DanceAndDrill]: [],
  [Sport.Cricket]: [],
  [Sport.CrossCountry]: [],
  [Sport.PerformingArts]: [],
  [Sport.Rugby]: [],
  [Sport.Tennis]: [],
  [Sport.AustralianRulesFootball]: [],
  [Sport.RugbyLeague]: [],
  [Sport.RugbyUnion]: [],
  [Sport.Netball]: [],
  [Sport.Surfing]: [],
  [Sport.TenpinBowling]: [],
  [Sport.Badminton]: [],
  [Sport.Cycling]: [],
  [Sport.SailingAndYachting]: [],
  [Sport.Fencing]: [],
  [Sport.Handball]: [],
  [Sport.Squash]: [],
  [Sport.Other]: [],
  [Sport.NoSport]: [],
  [Sport.FootballRecruiting]: [],
  [Sport.BasketballRecruiting]: [],
};

function tacticalAngle(nameKey: TextKey, streamType: StreamType): RecordingStream {
  return angle({ nameKey, streamType, cameraId: null, isDefaultStream: true, isLive: true });
}

function staticAngle(nameKey: TextKey, cameraId: string, isDefaultStream: boolean): RecordingStream {
  return angle({ nameKey, streamType: StreamType.StaticCamera, cameraId, isDefaultStream, isLive: false });
}

function angle({
  nameKey,
  streamType,
  cameraId,
  isDefaultStream,
  isLive,
}: {
  nameKey: TextKey;
  streamType: StreamType;
  cameraId: string | null;
  isDefaultStream: boolean;
  isLive: boolean;
}): RecordingStream {
  let name: string | undefined;
  return {
    // Looked up at the first use: the app's texts are registered after this file has loaded. Spreading
    // anything into this object would read the name at once.
    get name() {
      name ??= OstrelI18n.t(nameKey);
      return name;
    },
    cameraId,
    streamType,
    isDefaultStream,
    isRequired: false,
    includeRtmp: isLive,
    includeScoreboard: false,
    shouldRecord: isDefaultStream,
    shouldRestream: isLive,
  };
}
