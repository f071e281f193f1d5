import { setInstallationInStack } from '@/app/connectivity';
import { store } from '@/app/start/store';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import type { ParamsOf } from '@/app/state/navigation/routeParameters';
import type { RouteName } from '@/app/state/navigation/routes';

/**
 * Opens any screen from the browser's console, so that one can be looked at before its neighbours exist. An
 * `installationId` among the parameters also becomes the installation that the app works on.
 */
export function navigate(routeName: RouteName, params?: ParamsOf<RouteName>) {
  const names = NavigationService.navigatorRef.getRootState()?.routeNames ?? [];
  if (!names.includes(routeName)) {
    throw new Error(`There is no screen "${routeName}" now. There are:\n${names.join('\n')}`);
  }
  if (params && 'installationId' in params && params.installationId) {
    store.dispatch(setInstallationInStack(params.installationId));
  }
  NavigationService.navigate(routeName, params);
}
