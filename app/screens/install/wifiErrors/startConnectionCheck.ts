import { openRoute } from '@/app/state/navigation/openRoute';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';

/**
 * Has the phone join the fixed camera that is being installed. The screen that does it may still be open below: by
 * the time of the request it knows this from a person who only comes back.
 */
export function startConnectionCheck(navigation: Parameters<typeof openRoute>[0]): void {
  openRoute(navigation, InstallationInstallRoutes.INSTALL_CHECK_CONNECTION, { requestedAt: Date.now() });
}
