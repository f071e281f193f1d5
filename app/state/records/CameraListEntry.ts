/** One camera head as the camera itself lists it. */
export type CameraListEntry = {
  cameraId: string;
  /** The ordered sensor position, see `getOrderedSensorPosition`. */
  position: number;
  /** Names the head's picture in the camera's image addresses. */
  virtcamName?: string | null;
  /** The file of the head's picture on the phone. The app writes this and the two flags. */
  imageName?: string | null;
  isDownloaded?: boolean;
  isUploaded?: boolean;
};

/** Keyed as the camera sends them. */
export type CameraList = Record<string, CameraListEntry>;
