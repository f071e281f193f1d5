import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { callOstrel } from '@/app/components/callOstrel';
import { CreateSettingsHeader } from '@/app/components/header/CreateSettingsHeader';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import {
  allowNotificationsInSettings,
  fetchLivestreamingAccountList,
  logout,
  rejectNotificationsInSettings,
} from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { openRoute } from '@/app/state/navigation/openRoute';
import { AppRoutes, InstallationUpdateRoutes, SettingsRoutes } from '@/app/state/navigation/routes';
import { LiveStreamPlatforms } from '@/app/state/records/LivestreamAccount';
import { WalkthroughKey } from '@/app/state/records/WalkthroughKey';
import { isKivo } from '@/app/state/rules/installationKind';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getEthernetIpAddress } from '@/app/state/selectors/cameraNetworkInterfaces';
import { getCurrentInstallation } from '@/app/state/selectors/currentInstallation';
import { getSupportPhoneNumber, getYouTubeAuthEnabled } from '@/app/state/selectors/featurePrivileges';
import {
  getCurrentInstallationDeviceVersion,
  getIsLatestDeviceVersionNewer,
} from '@/app/state/selectors/installationVersion';
import { getIsLivestreamingAvailable } from '@/app/state/selectors/livestreaming';
import {
  hasSystemPermissionBeenAllowed,
  hasSystemPermissionBeenRequested,
  hasVeyraPermissionBeenAllowed,
} from '@/app/state/selectors/notifications';
import { getSchools } from '@/app/state/selectors/schools';
import { getUser } from '@/app/state/selectors/user';
import { KIVO_SUPPORT_HELP_URL, OSTREL_PRIVACY_URL, VEYRA_SUPPORT_URL } from '@/app/state/tables/helpLinks';
import streamingIcon from '@/assets/icon-streaming.png';
import { application } from '@/platform/application';
import { NotifyButtonListItem, TextButtonListItem, TextListItem } from './list/buttonRows';
import { SettingsTemplate } from './list/SettingsTemplate';
import {
  LIST_ITEM_TYPE_ELEMENT,
  LIST_ITEM_TYPE_NOTIFICATIONS,
  LIST_ITEM_TYPE_TEXT,
  LIST_ITEM_TYPE_TEXT_BUTTON,
  LIST_ITEM_TYPE_TEXT_BUTTON_DESTRUCTIVE,
  LIST_ITEM_TYPE_TEXT_BUTTON_WARNING_ICON,
  LIST_ITEM_TYPE_WARNING_SUBTITLE,
  type SettingsItem,
  type SettingsSection,
} from './list/settingsItem';
import { openWebLink } from './openWebLink';

const { t } = OstrelI18n;

/** Everything that a user can change or look up. What there is depends on the current camera. */
export function Settings() {
  const dispatch = useAppDispatch();
  const isLivestreamingAvailable = useAppSelector(getIsLivestreamingAvailable);
  const hasInstallation = useAppSelector(getCurrentInstallation) !== null;
  const sections = [
    useCameraSection(),
    useLivestreamingSection(),
    useBroadcastSection(),
    useHelpSection(),
    useNotificationsSection(),
    useSystemAdminSection(),
    useAppVersionSection(),
    useLogOutSection(),
  ];

  const loadAccounts = useEffectEvent(() => {
    if (isLivestreamingAvailable && hasInstallation) dispatch(fetchLivestreamingAccountList());
  });
  useEffect(() => loadAccounts(), []);

  return <SettingsTemplate sections={sections.filter(section => section !== null)} />;
}

export const SettingsOptions = () => CreateSettingsHeader(t('settings.settings'));

function useCameraSection(): SettingsSection | null {
  const navigation = useNavigation();
  const installation = useAppSelector(getCurrentInstallation);
  const id = installation?.installationId ?? '';
  const hasUpdate = useAppSelector(state => getIsLatestDeviceVersionNewer(state, id));
  const version = useAppSelector(state => getCurrentInstallationDeviceVersion(state, id));
  if (!installation) return null;
  const isPortable = isKivo(installation);

  const data: SettingsItem[] = [
    {
      type: LIST_ITEM_TYPE_ELEMENT,
      key: 'name',
      element: (
        <TextButtonListItem
          testID="camera-name-button"
          buttonText={t('settings.cameraName')}
          onPress={() => openRoute(navigation, SettingsRoutes.CAMERA_NAME_SETTINGS)}
        />
      ),
    },
    {
      type: LIST_ITEM_TYPE_ELEMENT,
      key: 'version',
      visible: isPortable,
      element: (
        <NotifyButtonListItem
          testID="camera-version-button"
          buttonText={t('settings.cameraVersion')}
          secondaryText={version?.full ?? ''}
          status={hasUpdate ? 'warning' : 'information'}
          onPress={() => {
            if (hasUpdate) {
              openRoute(navigation, InstallationUpdateRoutes.UPDATE_CONFIRM_CAMERA_UPDATE_REQUIREMENTS);
            } else openRoute(navigation, SettingsRoutes.CAMERA_VERSION_SETTINGS);
          }}
        />
      ),
    },
    {
      type: LIST_ITEM_TYPE_ELEMENT,
      key: 'network',
      element: (
        <TextButtonListItem
          testID="network-information-button"
          buttonText={t('settings.networkInformation.networkInformation')}
          onPress={() => openRoute(navigation, SettingsRoutes.NETWORK_INFORMATION_SETTINGS)}
        />
      ),
    },
    {
      type: LIST_ITEM_TYPE_ELEMENT,
      key: 'device',
      visible: isPortable,
      element: (
        <TextListItem
          testID="device-id"
          buttonText={t('settings.deviceId')}
          secondaryText={installation.deviceId ?? ''}
        />
      ),
    },
    {
      type: LIST_ITEM_TYPE_ELEMENT,
      key: 'teams',
      visible: !isPortable,
      element: (
        <TextButtonListItem
          testID="synced-team-schedules-button"
          buttonText={t('settings.syncedTeamSchedules')}
          onPress={() => openRoute(navigation, SettingsRoutes.SYNCED_TEAM_SCHEDULES_SETTINGS)}
        />
      ),
    },
  ];
  return { title: t('settings.cameraSettings'), data };
}

function useLivestreamingSection(): SettingsSection | null {
  const navigation = useNavigation();
  const hasInstallation = useAppSelector(getCurrentInstallation) !== null;
  const schools = useAppSelector(getSchools);
  const isOnCameraWifi = useAppSelector(AppConnectivitySelectors.connectedToLocalDevice);
  const mayLinkYouTube = useAppSelector(getYouTubeAuthEnabled);
  const [school] = schools;
  if (!hasInstallation || !school) return null;

  const platform = (
    key: string,
    buttonText: string,
    livestreamingPlatform: LiveStreamPlatforms,
  ): SettingsItem => ({
    type: isOnCameraWifi ? LIST_ITEM_TYPE_TEXT_BUTTON_WARNING_ICON : LIST_ITEM_TYPE_TEXT_BUTTON,
    key,
    testID: key,
    buttonText,
    disabled: isOnCameraWifi,
    onPress() {
      if (schools.length > 1) {
        openRoute(navigation, SettingsRoutes.LIVESTREAMING_MULTI_SCHOOL_SETTINGS, { livestreamingPlatform });
      } else {
        openRoute(navigation, SettingsRoutes.SCHOOL_LIVE_STREAMING_SETTINGS, {
          school,
          livestreamingPlatform,
        });
      }
    },
  });
  const ostrelTv = platform(
    'ostrelTVSettings',
    t('settings.poweredByOstrelTV'),
    LiveStreamPlatforms.OstrelTV,
  );
  const youTube = platform('youTubeLiveSettings', t('settings.youtubeLive'), LiveStreamPlatforms.YouTube);

  const section = {
    title: t('settings.liveStreaming'),
    titleIcon: streamingIcon,
    testID: 'settings-livestreaming-section',
    footer: t('settings.liveStreamFooter'),
  };
  if (isOnCameraWifi) {
    const warning: SettingsItem = {
      type: LIST_ITEM_TYPE_WARNING_SUBTITLE,
      key: 'connect',
      testID: 'livestreamConnectSettingsTestID',
      text: t('settings.liveStreamConnect'),
    };
    return { ...section, data: [warning, ostrelTv, youTube] };
  }
  if (!mayLinkYouTube) return { ...section, data: [ostrelTv] };
  return { ...section, description: t('settings.liveStreamExplanation'), data: [ostrelTv, youTube] };
}

function useBroadcastSection(): SettingsSection | null {
  const navigation = useNavigation();
  const hasInstallation = useAppSelector(getCurrentInstallation) !== null;
  const isOnCable = Boolean(useAppSelector(getEthernetIpAddress));
  if (!hasInstallation) return null;
  const button: SettingsItem = {
    type: isOnCable ? LIST_ITEM_TYPE_TEXT_BUTTON : LIST_ITEM_TYPE_TEXT_BUTTON_WARNING_ICON,
    key: 'connectToBroadcastSoftware',
    testID: 'connect-to-broadcast-software-button',
    buttonText: t('settings.connectToBroadcastSoftware'),
    disabled: !isOnCable,
    onPress: () => openRoute(navigation, SettingsRoutes.BROADCAST_SETTINGS),
  };
  const warning: SettingsItem = {
    type: LIST_ITEM_TYPE_WARNING_SUBTITLE,
    key: 'ethernet',
    testID: 'connect-to-broadcast-software-warning',
    text: t('settings.broadcast.ethernetWarningSubtitle'),
  };
  return { title: t('settings.broadcast.broadcast'), data: isOnCable ? [button] : [warning, button] };
}

function useHelpSection(): SettingsSection {
  const navigation = useNavigation();
  const isPortable = isKivo(useAppSelector(getCurrentInstallation));
  const phoneNumber = useAppSelector(getSupportPhoneNumber);
  const row = (testID: string, buttonText: string, onPress: () => void, visible = true): SettingsItem => ({
    type: LIST_ITEM_TYPE_ELEMENT,
    key: testID,
    visible,
    element: <TextButtonListItem testID={testID} buttonText={buttonText} onPress={onPress} />,
  });
  const openTour = () =>
    openRoute(navigation, AppRoutes.WALKTHROUGH, { walkthrough: WalkthroughKey.GettingStarted });
  const openHelp = () => openWebLink(isPortable ? KIVO_SUPPORT_HELP_URL : VEYRA_SUPPORT_URL);
  return {
    title: t('settings.help'),
    testID: 'help-settings-title',
    data: [
      row(
        'getting-started-with-ostrel-veyra-button',
        t('settings.getStartedWithVeyra'),
        openTour,
        !isPortable,
      ),
      row('help-and-support-button', t('settings.helpAndSupport'), openHelp),
      row(
        'privacy-policy-button',
        t('settings.privacyPolicy'),
        () => openWebLink(OSTREL_PRIVACY_URL),
        !isPortable,
      ),
      row('call-ostrel-support-button', t('settings.callOstrelSupport'), () => callOstrel(phoneNumber)),
    ],
  };
}

function useNotificationsSection(): SettingsSection {
  const dispatch = useAppDispatch();
  const systemNotificationAllowed = useAppSelector(hasSystemPermissionBeenAllowed);
  const systemPermissionRequested = useAppSelector(hasSystemPermissionBeenRequested);
  const veyraNotificationAllowed = useAppSelector(hasVeyraPermissionBeenAllowed);
  const canChoose = systemNotificationAllowed || !systemPermissionRequested;
  return {
    title: t('settings.notifications'),
    description: t(canChoose ? 'settings.notificationsExplanation' : 'settings.openSettingsExplanation'),
    data: [
      {
        type: LIST_ITEM_TYPE_NOTIFICATIONS,
        key: 'permissions',
        veyraNotificationAllowed,
        systemNotificationAllowed,
        systemPermissionRequested,
        onVeyraNotificationPermissionChange: isAllowed =>
          dispatch(isAllowed ? allowNotificationsInSettings() : rejectNotificationsInSettings()),
      },
    ],
  };
}

function useSystemAdminSection(): SettingsSection | null {
  const navigation = useNavigation();
  if (!useAppSelector(getUser)?.isSysAdmin) return null;
  return {
    title: t('settings.systemAdmin'),
    data: [
      {
        type: LIST_ITEM_TYPE_TEXT_BUTTON,
        key: 'settings',
        testID: 'system-admin-button',
        buttonText: t('settings.settings'),
        onPress: () => openRoute(navigation, SettingsRoutes.SYS_ADMIN_SETTINGS),
      },
    ],
  };
}

function useAppVersionSection(): SettingsSection | null {
  if (useAppSelector(getCurrentInstallation)) return null;
  return {
    title: t('settings.appVersionTitle'),
    data: [
      {
        type: LIST_ITEM_TYPE_TEXT,
        key: 'app version',
        testID: 'app-version-info',
        text: application.installedVersion,
      },
    ],
  };
}

function useLogOutSection(): SettingsSection {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(getUser)?.userId;
  return {
    data: [
      {
        type: LIST_ITEM_TYPE_TEXT_BUTTON_DESTRUCTIVE,
        key: 'logout',
        testID: 'log-out-button',
        buttonText: t('settings.logOut'),
        onPress() {
          logEvent(Func.Clicked, Op.LogoutUser, { User: userId ?? '' });
          dispatch(logout());
        },
      },
    ],
  };
}
