import type { ScreenRegistrations } from '@/app/components/screen/ScreenRegistration';
import { InstallationInstallRoutes, TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import { AdditionalNetworkHelp, AdditionalNetworkHelpOptions } from './wifiErrors/AdditionalNetworkHelp';
import {
  AllowSuggestedNetworksError,
  AllowSuggestedNetworksErrorOptions,
} from './wifiErrors/AllowSuggestedNetworksError';
import { ChangeWifiStateError, ChangeWifiStateErrorOptions } from './wifiErrors/ChangeWifiStateError';
import { KivoConnectionError, KivoConnectionErrorOptions } from './wifiErrors/KivoConnectionError';
import { LocalNetworkError, LocalNetworkErrorOptions } from './wifiErrors/LocalNetworkError';
import {
  LocationServicesAndroidError,
  LocationServicesAndroidErrorOptions,
} from './wifiErrors/LocationServicesAndroidError';
import { LocationServicesError, LocationServicesErrorOptions } from './wifiErrors/LocationServicesError';
import {
  ManuallyConnectWifiError,
  ManuallyConnectWifiErrorOptions,
} from './wifiErrors/ManuallyConnectWifiError';
import { WifiDisabledError, WifiDisabledErrorOptions } from './wifiErrors/WifiDisabledError';
import { WifiUnableToConnect, WifiUnableToConnectOptions } from './wifiErrors/WifiUnableToConnect';

/** Installing a fixed camera, also for guests. */
export const InstallScreens = (): ScreenRegistrations => ({});

/** What keeps the phone from a camera's Wi-Fi, also for guests. */
export const WifiErrorScreens = (): ScreenRegistrations => ({
  [InstallationInstallRoutes.WIFI_UNABLE_TO_CONNECT]: () => ({
    component: WifiUnableToConnect,
    options: WifiUnableToConnectOptions,
  }),
  [TabbedInstallationRoutes.LOCAL_NETWORK_ERROR]: () => ({
    component: LocalNetworkError,
    options: LocalNetworkErrorOptions,
  }),
  [TabbedInstallationRoutes.LOCATION_SERVICES_ERROR]: () => ({
    component: LocationServicesError,
    options: LocationServicesErrorOptions,
  }),
  [TabbedInstallationRoutes.LOCATION_SERVICES_ANDROID_ERROR]: () => ({
    component: LocationServicesAndroidError,
    options: LocationServicesAndroidErrorOptions,
  }),
  [TabbedInstallationRoutes.WIFI_DISABLED_ERROR]: () => ({
    component: WifiDisabledError,
    options: WifiDisabledErrorOptions,
  }),
  [TabbedInstallationRoutes.MANUALLY_CONNECT_WIFI_ERROR]: () => ({
    component: ManuallyConnectWifiError,
    options: ManuallyConnectWifiErrorOptions,
  }),
  [TabbedInstallationRoutes.CHANGE_WIFI_STATE_ERROR]: () => ({
    component: ChangeWifiStateError,
    options: ChangeWifiStateErrorOptions,
  }),
  [TabbedInstallationRoutes.KIVO_CONNECTION_ERROR]: () => ({
    component: KivoConnectionError,
    options: KivoConnectionErrorOptions,
  }),
  [TabbedInstallationRoutes.ALLOW_SUGGESTED_NETWORKS_ERROR]: () => ({
    component: AllowSuggestedNetworksError,
    options: AllowSuggestedNetworksErrorOptions,
  }),
  [TabbedInstallationRoutes.ADDITIONAL_NETWORK_HELP]: () => ({
    component: AdditionalNetworkHelp,
    options: AdditionalNetworkHelpOptions,
  }),
});
