/*
 * Builds the tables that map route names to screen registrations. `getScreens` picks the guest or
 * the user table by login state and adds the shared one last, so a shared entry would replace an
 * earlier one of the same route. Each entry is a function that gives a component with its options,
 * and nothing is rendered here. The order of the keys counts, because the stack opens on the
 * first: guests start at `SELECT_APP_MODE`, users at the first entry of `HomeScreens()`.
 */
import type { ScreenRegistrations } from '@/app/components/screen/ScreenRegistration';
import {
  HomeScreens,
  InstallationInitializationScreens,
  TroubleshootingScreens,
} from '@/app/screens/home/homeScreens';
import { InstallScreens, WifiErrorScreens } from '@/app/screens/install/installScreens';
import { LoginForm, LoginFormOptions } from '@/app/screens/login/LoginForm';
import {
  KivoInstallAndCalibrateScreens,
  KivoOnboardingScreens,
  TabbedInstallationCloudScreens,
  UpdateScreens,
} from '@/app/screens/portable/portableScreens';
import { RecordingScreens } from '@/app/screens/recording/recordingScreens';
import { SettingsScreens } from '@/app/screens/settings/settingsScreens';
import {
  WalkthroughComponent,
  WalkthroughScreenOptions,
} from '@/app/screens/walkthrough/WalkthroughComponent';
import { AppMode } from '@/app/screens/welcome/AppMode';
import { ChooseCameraModel, ChooseCameraModelOptions } from '@/app/screens/welcome/ChooseCameraModel';
import { AppRoutes, AuthRoutes, InstallationInstallRoutes } from '@/app/state/navigation/routes';

/** All screens of the app's one stack, which opens on the first. */
export const getScreens = (isLoggedIn: boolean): ScreenRegistrations => ({
  ...(isLoggedIn ? AppScreens() : AppModeScreens()),
  ...SharedScreens(),
});

/** For guests. */
export const AppModeScreens = (): ScreenRegistrations => ({
  // Keep this entry ahead of the others, or guests would start on another page.
  [AuthRoutes.SELECT_APP_MODE]: () => ({ component: AppMode, options: { headerShown: false } }),
  [InstallationInstallRoutes.INSTALL_CHOOSE_CAMERA_MODEL]: () => ({
    component: ChooseCameraModel,
    options: ChooseCameraModelOptions,
  }),
  ...AuthScreens(),
});

/**
 * Spread in at the end of `AppModeScreens`, so a guest comes to the login from there and doesn't
 * start on it.
 */
export const AuthScreens = (): ScreenRegistrations => ({
  [AuthRoutes.LOGIN]: () => ({ component: LoginForm, options: LoginFormOptions }),
});

/** For users who are logged in. */
export const AppScreens = (): ScreenRegistrations => ({
  ...HomeScreens(),
  ...TabbedInstallationCloudScreens(),
  ...InstallationInitializationScreens(),
  ...KivoInstallAndCalibrateScreens(),
  ...KivoOnboardingScreens(),
  ...SettingsScreens(),
  // Later spreads win: an entry for this route in `UpdateScreens()` or `RecordingScreens()` would
  // replace this one.
  [AppRoutes.WALKTHROUGH]: () => ({ component: WalkthroughComponent, options: WalkthroughScreenOptions }),
  ...UpdateScreens(),
  ...RecordingScreens(),
});

/** For both. */
export const SharedScreens = (): ScreenRegistrations => ({
  ...InstallScreens(),
  ...TroubleshootingScreens(),
  ...WifiErrorScreens(),
});
