import type { ScreenRegistrations } from '@/app/components/screen/ScreenRegistration';
import { SettingsRoutes, SlideFromRightModalRoutes } from '@/app/state/navigation/routes';
import { SystemAdminSettings, SystemAdminSettingsOptions } from './admin/SystemAdminSettings';
import { Broadcast, BroadcastOptions } from './Broadcast';
import { BroadcastScreen, BroadcastScreenOptions } from './BroadcastScreen';
import { CameraName, CameraNameOptions } from './CameraName';
import { CameraUpdate, CameraUpdateOptions } from './CameraUpdate';
import { Livestreaming, LivestreamingOptions } from './Livestreaming';
import { LivestreamingSchools, LivestreamingSchoolsOptions } from './LivestreamingSchools';
import { NetworkInformation, NetworkInformationOptions } from './NetworkInformation';
import { Settings, SettingsOptions } from './Settings';
import { SyncedTeamSchedules, SyncedTeamSchedulesOptions } from './SyncedTeamSchedules';

/** The settings, with the administrator's tools and the addresses for broadcast software. */
export const SettingsScreens = (): ScreenRegistrations => ({
  [SettingsRoutes.USER_SETTINGS]: () => ({ component: Settings, options: SettingsOptions }),
  [SettingsRoutes.SYS_ADMIN_SETTINGS]: () => ({
    component: SystemAdminSettings,
    options: SystemAdminSettingsOptions,
  }),
  [SettingsRoutes.CAMERA_NAME_SETTINGS]: () => ({ component: CameraName, options: CameraNameOptions }),
  [SettingsRoutes.SYNCED_TEAM_SCHEDULES_SETTINGS]: () => ({
    component: SyncedTeamSchedules,
    options: SyncedTeamSchedulesOptions,
  }),
  [SettingsRoutes.BROADCAST_SETTINGS]: () => ({ component: Broadcast, options: BroadcastOptions }),
  [SettingsRoutes.LIVESTREAMING_MULTI_SCHOOL_SETTINGS]: () => ({
    component: LivestreamingSchools,
    options: LivestreamingSchoolsOptions,
  }),
  [SettingsRoutes.SCHOOL_LIVE_STREAMING_SETTINGS]: () => ({
    component: Livestreaming,
    options: LivestreamingOptions,
  }),
  [SettingsRoutes.CAMERA_VERSION_SETTINGS]: () => ({ component: CameraUpdate, options: CameraUpdateOptions }),
  [SettingsRoutes.NETWORK_INFORMATION_SETTINGS]: () => ({
    component: NetworkInformation,
    options: NetworkInformationOptions,
  }),
  [SlideFromRightModalRoutes.BROADCAST]: () => ({
    component: BroadcastScreen,
    options: BroadcastScreenOptions,
  }),
});
