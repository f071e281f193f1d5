import type { ScreenRegistrations } from '@/app/components/screen/ScreenRegistration';
import { SettingsRoutes } from '@/app/state/navigation/routes';
import { SystemAdminSettings, SystemAdminSettingsOptions } from './admin/SystemAdminSettings';

/** The settings, with the administrator's tools and the addresses for broadcast software. */
export const SettingsScreens = (): ScreenRegistrations => ({
  [SettingsRoutes.SYS_ADMIN_SETTINGS]: () => ({
    component: SystemAdminSettings,
    options: SystemAdminSettingsOptions,
  }),
});
