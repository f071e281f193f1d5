import type { LivestreamAccount } from '@/app/state/records/LivestreamAccount';
import type { Restream } from '@/app/state/records/Restream';
import type { RestreamDetail } from '@/app/state/records/RestreamDetail';
import type { School } from '@/app/state/records/School';
import type { StatusCode } from '@/app/state/records/StatusCode';
import type { Team } from '@/app/state/records/Team';
import type { TermsAcceptance } from '@/app/state/records/TermsAcceptance';
import type { Sent } from '@/simulator/sent';

export type Person = {
  userId: string;
  email: string;
  password: string;
  firstName: string;
  lastName: string;
  isSysAdmin: boolean;
  schoolRoles: { schoolId: string; roles: string[] }[];
  teamRoles: { teamId: string; userRoles: string[] }[];
  /** Feature ids by team id. */
  privileges: Record<string, number[]>;
};

export type Installation = {
  installationId: string;
  name: string;
  schoolId: string;
  secondarySchoolIds: string[];
  /** The installation whose broken camera this one replaces. */
  replacementForInstallationId: string | null;
  /** Bits of `SetupStatus` in `setupStatus.ts`. */
  setupStatus: number;
  series: number;
  installationModelId: string;
  isNewDevice: boolean;
  featureFlags: number;
  whitelistedTeamIds: string[];
  /** The camera heads whose pictures the cloud has. */
  picturedCameraIds: string[];
  camera: Camera;
};

export type Camera = {
  deviceId: string;
  /** Whoever holds it may act for the camera in the cloud. */
  deviceToken: string;
  /** The name of the camera's own Wi-Fi. */
  accessPoint: string;
  heads: CameraHead[];
  software: string;
  update: SoftwareUpdate | null;
  /** Null while the camera has a way to the internet, 0 when it never had one. */
  offlineSince: number | null;
  isEthernetConnected: boolean;
  /** The Wi-Fi network that the camera itself has joined. */
  wifi: string | null;
  knownNetworks: string[];
  /** Networks that refused the password of the last attempt. */
  refusedNetworks: string[];
  battery: { stateOfCharge: number; isPluggedIn: boolean } | null;
  calibration: CalibrationState;
  /** When the last calibration began that the app asked for. */
  calibratedAt: number | null;
  /** The last search for the lines of the field. */
  pointDetection: { pointDetectionId: string; startedAt: number } | null;
  hasScreenshots: boolean;
  /** Sends its live view to the cloud. */
  isPreviewing: boolean;
  /** Tests of its way to the cloud, the latest first. */
  networkTests: { networkTestId: string; startedAt: number }[];
  /** How far the camera's clock is ahead; below 0 when it is behind. */
  clockOffsetMs: number;
  statusCodes: StatusCode[];
};

/** The stages that an update has reached or will reach, in their order. */
export type SoftwareUpdate = { version: string; stages: { stage: UpdateStage; at: number }[] };

/** A camera is offline while it restarts. */
export type UpdateStage = 'Queued' | 'Started' | 'Restarting' | 'Completed' | 'Failed' | 'Rollback';

export type CalibrationState = 'NOT_STARTED' | 'STARTED' | 'RUNNING' | 'FINISHED' | 'FAILED';

export type CameraHead = {
  cameraId: string;
  /** Counted from the left, beginning with 0. */
  position: number;
  name: string;
  /** The name of the head's picture on the camera. */
  virtcamName: string;
};

export type Recording = {
  /** None while only the camera knows of the recording; it then has an `offlineEventId`, and keeps that. */
  publishEventId: string | null;
  offlineEventId: string | null;
  /** When the cloud will hear of a recording that only the camera knows. Counted from when that is online again. */
  cloudHearsAt?: number;
  installationId: string;
  teamId: string;
  publishEventType: number;
  publishEventName: string;
  startsAt: number;
  stopsAt: number;
  /**
   * 0 while everything is on the camera, 100 when everything is in the cloud. A 0 rises by itself once the recording
   * is over, as `percentUploaded` in `uploads.ts` tells; any other number stays.
   */
  percentUploaded: number;
  /** Something went wrong on the camera or on the way to the cloud. */
  hasFailed: boolean;
  streams: {
    streamType: number;
    cameraId: string | null;
    includeRtmp: boolean;
    /** 0 while the microphone is muted. */
    internalMicVolume?: number;
  }[];
  restreams: Sent<Restream>[];
  /** The entry in the team's schedule. */
  game: ScheduleEntry | null;
};

export type ScheduleEntry = {
  scheduleEntryId: string;
  seasonId: string;
  gameType: number;
  isHome: boolean;
  opponentName: string | null;
  opponentTeamId: string | null;
};

/** A team that others can be found to play against. */
export type OpponentEntry = {
  schoolId: string;
  schoolName: string;
  schoolCity: string;
  schoolState: string;
  teamId: string;
  teamName: string;
  sportId: number;
};

export type WifiNetwork = {
  ssid: string;
  /** None for an open network. */
  passphrase: string | null;
  rate: string;
  signal: number;
  security: string;
};

export type ViewerKeys = {
  installationId: string;
  accessKey: string;
  secretKey: string;
  sessionToken: string;
  expiresAt: number;
};

/** Everything that exists. Answers are made from it, and what the app writes lands in it. */
export type World = {
  schools: School[];
  teams: Team[];
  opponents: OpponentEntry[];
  people: Person[];
  installations: Installation[];
  recordings: Recording[];
  newestAppVersion: string;
  newestCameraSoftware: string;
  /** The networks that every camera sees. */
  wifiNetworks: WifiNetwork[];
  /** Fixed cameras share one Wi-Fi name: the one beside the phone answers. */
  phoneStandsAt: string;
  pushRegistrations: { endpointArn: string; userId: string; token: string }[];
  livestreamAccounts: LivestreamAccount[];
  /** What became of the livestreams that recordings began. */
  restreams: RestreamDetail[];
  termsAcceptances: TermsAcceptance[];
  /** The keys to cameras' live views that were given out. */
  viewerKeys: ViewerKeys[];
  uploadPermits: { signature: string; path: string; expiresAt: number }[];
  /** Uploaded pictures by their path. */
  pictures: Map<string, ArrayBuffer>;
};
