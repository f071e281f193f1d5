import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { isOutdoor } from '@/app/state/rules/installationKind';
import { getIsOutdoorInstallation } from '@/app/state/selectors/currentInstallation';
import indoorWithoutLight from '@/assets/image-device-no-lights.png';
import indoorWithRedLight from '@/assets/image-device-red-lights.png';
import indoorWithYellowLight from '@/assets/image-device-yellow-lights.png';
import outdoorWithRedLight from '@/assets/image-mc1-red-lights.png';
import outdoorWithYellowLight from '@/assets/image-mc1-yellow-lights.png';
import outdoorWithoutLight from '@/assets/mc1-front.png';

/** The front of a fixed camera as it shows itself to the user. */
export const cameraLights = {
  indoor: { none: indoorWithoutLight, yellow: indoorWithYellowLight, red: indoorWithRedLight },
  outdoor: { none: outdoorWithoutLight, yellow: outdoorWithYellowLight, red: outdoorWithRedLight },
};

/** Without an installation, the kind that the user works with or has chosen to install. */
export function useIsOutdoor(installation: InstallationRecord | null | undefined): boolean {
  return useAppSelector(state => (installation ? isOutdoor(installation) : getIsOutdoorInstallation(state)));
}

export function useCameraLights(installation: InstallationRecord | null | undefined) {
  return cameraLights[useIsOutdoor(installation) ? 'outdoor' : 'indoor'];
}
