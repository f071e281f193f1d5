/** A camera's latest sign of life in the cloud. All times are ISO 8601 texts. */
export type Heartbeat = {
  lastHeartbeat?: string | null;
  isOnline?: boolean | null;
  /** The cloud tells this user nothing of the camera, as after it was taken from the school. */
  isRefused?: boolean;
  /** When the app received this record. */
  lastChecked: string;
};
