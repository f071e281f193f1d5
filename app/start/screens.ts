import type { ScreenRegistration } from '@/app/components/screen/ScreenRegistration';
import { FullScreenSplash, FullScreenSplashOptions } from '@/app/screens/home/FullScreenSplash';
import { LoginForm, LoginFormOptions } from '@/app/screens/login/LoginForm';
import {
  WalkthroughComponent,
  WalkthroughScreenOptions,
} from '@/app/screens/walkthrough/WalkthroughComponent';
import { AppMode } from '@/app/screens/welcome/AppMode';
import { ChooseCameraModel, ChooseCameraModelOptions } from '@/app/screens/welcome/ChooseCameraModel';
import { AppRoutes, AuthRoutes, InstallationInstallRoutes } from '@/app/state/navigation/routes';
import { standIns } from './standIns';

/** For guests. */
export const AppModeScreens = (): ScreenRegistration[] => [
  { name: AuthRoutes.SELECT_APP_MODE, component: AppMode, options: { headerShown: false } },
  {
    name: InstallationInstallRoutes.INSTALL_CHOOSE_CAMERA_MODEL,
    component: ChooseCameraModel,
    options: ChooseCameraModelOptions,
  },
  { name: AuthRoutes.LOGIN, component: LoginForm, options: LoginFormOptions },
];

/** For users who are logged in. */
export const AppScreens = (): ScreenRegistration[] => [
  { name: AppRoutes.FULL_SCREEN_SPLASH, component: FullScreenSplash, options: FullScreenSplashOptions },
  ...standIns.home,
  { name: AppRoutes.WALKTHROUGH, component: WalkthroughComponent, options: WalkthroughScreenOptions },
  ...standIns.loggedIn,
];

/** Installing a fixed camera and the errors of a camera's Wi-Fi: for both. */
export const SharedScreens = (): ScreenRegistration[] => standIns.shared;
