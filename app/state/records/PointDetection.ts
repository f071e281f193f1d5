import type { SyncedScreenshot } from './SyncedScreenshot';

/** A camera's search for the lines of the field. */
export type PointDetection = {
  /** Only for a detection that runs through the cloud. */
  pointDetectionId?: string | null;
  status: PointDetectionStatus;
  cameras?: LineDetectionCamera[] | null;
  syncScreenshots?: SyncedScreenshot[] | null;
};

export type LineDetectionCamera = {
  /** Holds "image0" for the left sensor and "image1" for the right one. */
  imagePath: string;
  imageTexturePointMappings: {
    label: string;
    /** x and y as fractions of the image. */
    imagePoint: [number, number];
  }[];
};

export enum PointDetectionStatus {
  Unknown = 0,
  Requested = 1,
  Running = 2,
  Finished = 3,
  Failed = 4,
}
