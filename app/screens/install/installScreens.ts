import type { ScreenRegistrations } from '@/app/components/screen/ScreenRegistration';

/** Installing a fixed camera, also for guests. */
export const InstallScreens = (): ScreenRegistrations => ({});

/** What keeps the phone from a camera's Wi-Fi, also for guests. */
export const WifiErrorScreens = (): ScreenRegistrations => ({});
