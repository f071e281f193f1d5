import type { School } from '@/app/state/records/School';
import type { StatusCode } from '@/app/state/records/StatusCode';
import type { Team } from '@/app/state/records/Team';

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
  update: { version: string; askedAt: number } | null;
  /** Null while the camera has a way to the internet. */
  offlineSince: number | null;
  isEthernetConnected: boolean;
  /** The Wi-Fi network that the camera itself has joined. */
  wifi: string | null;
  knownNetworks: string[];
  /** Networks that refused the password of the last attempt. */
  refusedNetworks: string[];
  battery: { stateOfCharge: number; isPluggedIn: boolean } | null;
  calibration: CalibrationState;
  /** How far the camera's clock is ahead; below 0 when it is behind. */
  clockOffsetMs: number;
  statusCodes: StatusCode[];
};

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
  publishEventId: string;
  installationId: string;
  teamId: string;
  publishEventType: number;
  publishEventName: string;
  startsAt: number;
  stopsAt: number;
  isUploaded: boolean;
};

export type WifiNetwork = {
  ssid: string;
  /** None for an open network. */
  passphrase: string | null;
  rate: string;
  signal: number;
  security: string;
};

/** Everything that exists. Answers are made from it, and what the app writes lands in it. */
export type World = {
  schools: School[];
  teams: Team[];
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
  uploadPermits: { signature: string; path: string; expiresAt: number }[];
  /** Uploaded pictures by their path. */
  pictures: Map<string, ArrayBuffer>;
};
