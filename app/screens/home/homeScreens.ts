import type { ScreenRegistrations } from '@/app/components/screen/ScreenRegistration';
import {
  AppRoutes,
  InstallationIssuesRoutes,
  InstallationModalRoutes,
  InstallationRoutes,
} from '@/app/state/navigation/routes';
import { FullScreenSplash, FullScreenSplashOptions } from './FullScreenSplash';
import { Home, HomeOptions } from './Home';
import { Installation, InstallationOptions } from './installation/Installation';
import { InstallationIssuesScreen, InstallationIssuesScreenOptions } from './issues/InstallationIssuesScreen';
import { Troubleshooting, TroubleshootingOptions } from './issues/Troubleshooting';
import { WifiTroubleshooting, WifiTroubleshootingOptions } from './issues/WifiTroubleshooting';

/** The way in, the list of cameras, a fixed camera's home and its issues. The app opens on the first. */
export const HomeScreens = (): ScreenRegistrations => ({
  [AppRoutes.FULL_SCREEN_SPLASH]: () => ({ component: FullScreenSplash, options: FullScreenSplashOptions }),
  [AppRoutes.HOME]: () => ({ component: Home, options: HomeOptions }),
  [InstallationRoutes.HOME]: () => ({ component: Installation, options: InstallationOptions }),
  [InstallationIssuesRoutes.ISSUES_HOME]: () => ({
    component: InstallationIssuesScreen,
    options: InstallationIssuesScreenOptions,
  }),
});

/** Setting up a new camera: its name, its teams, livestreaming. */
export const InstallationInitializationScreens = (): ScreenRegistrations => ({});

/** Finding out why a camera is offline, also for guests. */
export const TroubleshootingScreens = (): ScreenRegistrations => ({
  [InstallationIssuesRoutes.ISSUES_TROUBLESHOOTING]: () => ({
    component: Troubleshooting,
    options: TroubleshootingOptions,
  }),
  [InstallationModalRoutes.WIFI_TROUBLESHOOTING]: () => ({
    component: WifiTroubleshooting,
    options: WifiTroubleshootingOptions,
  }),
});
