import { orientation } from '@/platform/orientation';

/** How a screen wants the phone to be held. */
export enum OrientationPreference {
  Unknown = 'Unknown',
  Portrait = 'Portrait',
  Landscape = 'Landscape',
  All = 'All',
}

/** Without a wish everything stays as the screen before left it. */
export function applyOrientation(preference?: OrientationPreference): void {
  switch (preference) {
    case OrientationPreference.Portrait:
      orientation.lockToPortrait();
      break;
    case OrientationPreference.Landscape:
      orientation.lockToLandscape();
      break;
    case OrientationPreference.All:
      orientation.unlock();
      break;
  }
}
