import {
  AllowSuggestedNetworksAndroid,
  ChangeWifiStateAndroid,
  FineLocationPermissionsDeniedAndroid,
  LocationPermissionsDeniedAndroid,
  LocationPermissionsDeniedIOS,
  ManuallyConnectWifiError,
  WifiDisabledAndroid,
} from '@/app/services/api/errorTypes';
import { TabbedInstallationRoutes } from '@/app/state/navigation/routes';

export type ErrorScreen = {
  route: (typeof routes)[number][1] | typeof TabbedInstallationRoutes.LOCAL_NETWORK_ERROR;
  /** What the flow diagnostics report. */
  reason: string;
};

const routes = [
  [AllowSuggestedNetworksAndroid, TabbedInstallationRoutes.ALLOW_SUGGESTED_NETWORKS_ERROR],
  [ChangeWifiStateAndroid, TabbedInstallationRoutes.CHANGE_WIFI_STATE_ERROR],
  [FineLocationPermissionsDeniedAndroid, TabbedInstallationRoutes.LOCATION_SERVICES_ANDROID_ERROR],
  [LocationPermissionsDeniedAndroid, TabbedInstallationRoutes.LOCATION_SERVICES_ANDROID_ERROR],
  [LocationPermissionsDeniedIOS, TabbedInstallationRoutes.LOCATION_SERVICES_ERROR],
  [ManuallyConnectWifiError, TabbedInstallationRoutes.MANUALLY_CONNECT_WIFI_ERROR],
  [WifiDisabledAndroid, TabbedInstallationRoutes.WIFI_DISABLED_ERROR],
] as const;

/**
 * The screen that tells the person how to get the phone onto the camera's Wi-Fi after all. Errors that the
 * person can't mend have none.
 */
export function getJoinErrorScreen(error: unknown): ErrorScreen | undefined {
  for (const [JoinError, route] of routes) {
    if (error instanceof JoinError) return { route, reason: error.name };
  }
  return undefined;
}
