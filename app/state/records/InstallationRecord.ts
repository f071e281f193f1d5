import type { DeviceStatus } from './DeviceStatus';
import type { StreamType } from './StreamType';

/**
 * A camera installed at a school, or a school's portable camera, as the cloud knows it. The cloud may leave out
 * everything but the id.
 */
export type InstallationRecord = {
  installationId: string;
  name?: string | null;
  /** Bits of `SetupStatus`. */
  setupStatus?: number | null;
  installationModelSummary?: InstallationModelSummary | null;
  providerType?: ProviderType | null;
  deviceCondition?: DeviceCondition | null;
  /** A portable camera's Wi-Fi name ends with it. */
  deviceId?: string | null;
  schoolId?: string | null;
  secondarySchoolIds?: string[] | null;
  /** The teams whose schedules the camera follows. */
  whitelistedTeamIds?: string[] | null;
  /** Bits of `FeatureFlags`. */
  featureFlags?: number | null;
  isTest?: boolean | null;
  cameras?: InstallationCamera[] | null;
  streamThumbnails?: StreamThumbnail[] | null;
  latestStatus?: DeviceStatus | null;
  /** The installation that this one replaces. */
  replacementForInstallationId?: string | null;
  /** The installation that replaces this one; the app writes it when it loads the installations. */
  replacedBy?: string | null;
};

export type InstallationModelSummary = {
  installationModelId?: string | null;
  /** A number that may arrive as text. It tells indoor, outdoor and portable cameras apart. */
  series?: number | string | null;
};

/** One camera head of an installation. */
export type InstallationCamera = {
  cameraId: string;
  /** The ordered sensor position, see `getOrderedSensorPosition`. */
  position: number;
  name: string;
  /** Only handed on to the camera. */
  coordinates?: unknown;
};

export type StreamThumbnail = {
  streamType: StreamType;
  cameraId?: string | null;
  url?: string | null;
};

export enum SetupStatus {
  Unknown = 0,
  Ordered = 1,
  Delivered = 2,
  Initialized = 4,
  CamerasConfigured = 8,
  Disabled = 16,
  Installed = 32,
  ManualCalibration = 64,
  Positioned = 128,
}

export enum ProviderType {
  Unknown = 0,
  Ostrel = 1,
  Brixa = 2,
}

export enum DeviceCondition {
  New = 0,
  Refurbished = 1,
}

export enum FeatureFlags {
  None = 0,
  EnableRtmpOutput = 1,
  UseNginxBroadcastServer = 2,
  DefaultExtraWideGlFbTactical = 4,
  AllowFullCellularAccess = 8,
}
