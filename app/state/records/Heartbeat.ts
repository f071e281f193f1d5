/** A camera's latest sign of life in the cloud. All times are ISO 8601 texts. */
export type Heartbeat = {
  lastHeartbeat?: string | null;
  isOnline?: boolean | null;
  /** When the app received this record. */
  lastChecked: string;
};
