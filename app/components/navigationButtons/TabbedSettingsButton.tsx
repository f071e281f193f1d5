import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import type { RootState } from '@/app/state/RootState';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import {
  getIsInstallationOnLatestDeviceVersion,
  getIsLatestDeviceVersionNewer,
} from '@/app/state/selectors/installationVersion';
import { type Environment, EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { SettingsButton } from './SettingsButton';

/** Its badge tells that there is newer software for the camera. */
export function TabbedSettingsButton({ envOverride }: { envOverride?: Environment }) {
  const showBadge = useAppSelector(canUpdateCamera);
  return (
    <EnvironmentProvider envOverride={envOverride}>
      <SettingsButton showBadge={showBadge} />
    </EnvironmentProvider>
  );
}

function canUpdateCamera(state: RootState): boolean {
  const id = getCurrentInstallationId(state);
  // After an update the history knows the new version before the installation's record does.
  return (
    getIsLatestDeviceVersionNewer(state, id) === true && !getIsInstallationOnLatestDeviceVersion(state, id)
  );
}
