import type { ScreenRegistrations } from '@/app/components/screen/ScreenRegistration';
import {
  AppRoutes,
  InstallationInitializationRoutes,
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
import { AllowNotifications, InitAllowNotificationsOptions } from './setup/AllowNotifications';
import { LiveStreamingSetup, LivestreamingSetupOptions } from './setup/LiveStreamingSetup';
import {
  GeneralIssue,
  GeneralIssueOptions,
  SetupIssue,
  SetupIssueOptions,
  SetupProcessOptions,
  SetupSuccess,
} from './setup/livestreamingResults';
import { InitSetNameOptions, NameInstallation } from './setup/NameInstallation';
import { InitStartOptions, Start } from './setup/Start';
import { InitTeamSelectionOptions, TeamSelection } from './setup/TeamSelection';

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
export const InstallationInitializationScreens = (): ScreenRegistrations => ({
  [InstallationInitializationRoutes.INIT_START]: () => ({ component: Start, options: InitStartOptions }),
  [InstallationInitializationRoutes.INIT_ALLOW_NOTIFICATIONS]: () => ({
    component: AllowNotifications,
    options: InitAllowNotificationsOptions,
  }),
  [InstallationInitializationRoutes.INIT_NAME_INSTALLATION]: () => ({
    component: NameInstallation,
    options: InitSetNameOptions,
  }),
  [InstallationInitializationRoutes.INIT_TEAM_SELECTION]: () => ({
    component: TeamSelection,
    options: InitTeamSelectionOptions,
  }),
  [InstallationInitializationRoutes.INIT_LIVESTREAMING]: () => ({
    component: LiveStreamingSetup,
    options: LivestreamingSetupOptions,
  }),
  [InstallationInitializationRoutes.INIT_LIVESTREAMING_SUCCESS]: () => ({
    component: SetupSuccess,
    options: SetupProcessOptions,
  }),
  [InstallationInitializationRoutes.INIT_LIVESTREAMING_SETUP_ISSUE]: () => ({
    component: SetupIssue,
    options: SetupIssueOptions,
  }),
  [InstallationInitializationRoutes.INIT_LIVESTREAMING_GENERAL_ISSUE]: () => ({
    component: GeneralIssue,
    options: GeneralIssueOptions,
  }),
});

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
