import type { ScreenRegistrations } from '@/app/components/screen/ScreenRegistration';

/** The settings, with the administrator's tools and the addresses for broadcast software. */
export const SettingsScreens = (): ScreenRegistrations => ({});
