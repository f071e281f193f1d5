/** A sensor's image that the cloud took for a calibration. */
export type SyncedScreenshot = {
  cameraId: string;
  fileInfo?: { url?: string | null } | null;
};
