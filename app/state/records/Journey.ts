/** A flow over several screens. */
export enum Journey {
  Unknown = 'Unknown',
  /** Installing a fixed camera, also without an account. */
  CameraInstall = 'CameraInstall',
  /** Naming a new installation and choosing its teams. */
  CameraSetup = 'CameraSetup',
}

export type JourneyParams = {
  installationId?: string | null;
  [name: string]: unknown;
};
