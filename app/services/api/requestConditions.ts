import { settings } from '@/app/settings';
import type { RootState } from '@/app/state/RootState';
import { Journey } from '@/app/state/records/Journey';

/** Whether a request goes to a camera on its own Wi-Fi. */
export function isCameraUrl(url: string): boolean {
  const address = settings.cameraAddress.replaceAll('.', '\\.');
  return new RegExp(`^https?://${address}(:\\d+)?(/.*)?$`).test(url);
}

export function getCurrentInstallationId({ installation }: RootState): string | null {
  return installation.installationId ?? installation.settingUpInstallationId ?? null;
}

export function getIsGuestMode({ auth }: RootState): boolean {
  return !auth.user?.token;
}

/** Fixed cameras are installed without an account, also while somebody is logged in. */
export function isAuthApiAvailableInJourney({ auth, navigationStatus }: RootState): boolean {
  return navigationStatus.journeyType !== Journey.CameraInstall && auth.user !== null;
}
