import type { ScreenRegistrations } from '@/app/components/screen/ScreenRegistration';

/** Reaching a portable camera, its home, and its own way into a network. */
export const TabbedInstallationCloudScreens = (): ScreenRegistrations => ({});

/** Setting up a portable camera at a pitch. */
export const KivoInstallAndCalibrateScreens = (): ScreenRegistrations => ({});

/** What a user sees of a portable camera at first. */
export const KivoOnboardingScreens = (): ScreenRegistrations => ({});

/** Updating a portable camera's software. */
export const UpdateScreens = (): ScreenRegistrations => ({});
