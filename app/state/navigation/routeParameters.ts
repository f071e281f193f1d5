import type { LiveStreamPlatforms } from '@/app/state/records/LivestreamAccount';
import type { OpponentSearchResult } from '@/app/state/records/OpponentTeam';
import type { School } from '@/app/state/records/School';
import type { TroubleshootingState } from '@/app/state/records/TroubleshootingState';
import type { WalkthroughKey } from '@/app/state/records/WalkthroughKey';
import {
  AppRoutes,
  ConnectDeviceToNetworkRoutes,
  InstallationInitializationRoutes,
  InstallationInstallRoutes,
  InstallationIssuesRoutes,
  InstallationModalRoutes,
  InstallationRoutes,
  InstallationUpdateRoutes,
  ModalRoutes,
  OnboardingRoutes,
  RecordingDataRoutes,
  type RouteName,
  SettingsRoutes,
  SlideFromRightModalRoutes,
  TabbedInstallationRoutes,
} from './routes';

/**
 * What each screen is opened with. A route that isn't listed takes nothing. A screen whose parameters need types
 * that this folder can't know declares them beside itself, as `InfoView` does.
 */
export interface RouteParams {
  // A fixed camera
  [InstallationRoutes.HOME]: { installationId: string; scrollToPublishEventId?: string | null };
  [InstallationIssuesRoutes.ISSUES_HOME]: {
    installationId: string;
    onBack?: () => void;
    previousOrientation?: string;
  };
  [InstallationIssuesRoutes.ISSUES_TROUBLESHOOTING]: {
    troubleshootingState: TroubleshootingState;
    installationId?: string;
  };

  // A portable camera
  [TabbedInstallationRoutes.HOME]: { installationId?: string; scrollToPublishEventId?: string | null };
  [TabbedInstallationRoutes.LOCAL_CONNECTING]: LocalConnectingParams;
  [TabbedInstallationRoutes.CLOUD_CONNECTING]: Omit<
    LocalConnectingParams,
    'entryPoint' | 'installationId'
  > & {
    installationId?: string;
  };
  [ConnectDeviceToNetworkRoutes.CONNECT]: {
    onBack: () => void | Promise<void>;
    /** Called instead of `onBack` once the camera is on a network. */
    onWifiConnected?: () => void;
    /** Set by the screen itself: the header shows its back button. */
    showBack?: boolean;
  };
  [InstallationInstallRoutes.INSTALL_CAMERA_CALIBRATION_IN_PROGRESS]: { installationId: string | null };
  [OnboardingRoutes.ONBOARDING_KIVO_TRIPOD_SETUP]: { installationId: string | null };
  [OnboardingRoutes.ONBOARDING_KIVO_CALIBRATION]: { installationId: string | null };
  [OnboardingRoutes.ONBOARDING_KIVO_UPLOAD]: { installationId: string | null };

  // Updating a portable camera
  [InstallationUpdateRoutes.UPDATE_CONFIRM_CAMERA_UPDATE_REQUIREMENTS]: UpdateParams;
  [InstallationUpdateRoutes.UPDATE_CAMERA_IS_UPDATING]: UpdateParams;
  [InstallationUpdateRoutes.UPDATE_COMPLETE]: UpdateParams;
  [InstallationUpdateRoutes.UPDATE_UNABLE_TO_UPDATE_KIVO]: UpdateParams;
  [InstallationUpdateRoutes.UPDATE_UNABLE_TO_INITIALIZE_KIVO]: UpdateParams;

  // Setting up and installing a camera
  [InstallationInitializationRoutes.INIT_START]: { installationId: string };
  [InstallationInitializationRoutes.INIT_ALLOW_NOTIFICATIONS]: { installationId: string };
  [InstallationInitializationRoutes.INIT_NAME_INSTALLATION]: { installationId: string };
  [InstallationInitializationRoutes.INIT_TEAM_SELECTION]: { installationId: string };
  /** Missing when a guest installs the camera. */
  [InstallationInstallRoutes.INSTALL_START]: { installationId?: string };
  /** A check starts when the time is new. The same or none: somebody has only come back. */
  [InstallationInstallRoutes.INSTALL_CHECK_CONNECTION]: { requestedAt?: number };
  /** The upload to try again. */
  [InstallationModalRoutes.INSTALL_CAMERA_UPLOAD_FAILED]: { callbackFn?: () => void };

  // What keeps the phone from a camera's Wi-Fi
  [TabbedInstallationRoutes.LOCAL_NETWORK_ERROR]: ConnectionErrorParams;
  [TabbedInstallationRoutes.LOCATION_SERVICES_ANDROID_ERROR]: ConnectionErrorParams;
  [TabbedInstallationRoutes.LOCATION_SERVICES_ERROR]: ConnectionErrorParams;
  [TabbedInstallationRoutes.WIFI_DISABLED_ERROR]: ConnectionErrorParams;
  [TabbedInstallationRoutes.MANUALLY_CONNECT_WIFI_ERROR]: ConnectionErrorParams;
  [TabbedInstallationRoutes.CHANGE_WIFI_STATE_ERROR]: ConnectionErrorParams;
  [TabbedInstallationRoutes.KIVO_CONNECTION_ERROR]: ConnectionErrorParams;
  [TabbedInstallationRoutes.ALLOW_SUGGESTED_NETWORKS_ERROR]: ConnectionErrorParams;
  [TabbedInstallationRoutes.ADDITIONAL_NETWORK_HELP]: ConnectionErrorParams;

  // Recordings
  [SlideFromRightModalRoutes.EDIT_RECORDING]: {
    installationId: string;
    publishEventKey: string | undefined;
    /** Set by the screen itself: the form has changes that aren't saved. */
    hasPendingUpdate?: boolean;
  };
  /** Whether the team is for a new recording, not for the one being edited. */
  [ModalRoutes.SCHOOL_OPTIONS]: { isNew: boolean };
  [RecordingDataRoutes.OPPONENT_SELECTOR]: {
    onOstrelOpponentPress: (opponent: OpponentSearchResult) => void;
    onNonOstrelOpponentPress: (typedName: string) => void;
    onBack: () => void;
  };
  [RecordingDataRoutes.INSTALLATION_SELECTOR]: {
    installationId?: string | null;
    onSelectInstallation: (installationId: string) => void;
  };
  [RecordingDataRoutes.LIVESTREAM_SELECTOR]: { isEdit?: boolean };
  /** The school whose account is linked. */
  [ModalRoutes.GOOGLE_SIGNIN_WEBVIEW]: { schoolId: string };

  // Settings and walkthroughs
  [SettingsRoutes.LIVESTREAMING_MULTI_SCHOOL_SETTINGS]: { livestreamingPlatform: LiveStreamPlatforms };
  [SettingsRoutes.SCHOOL_LIVE_STREAMING_SETTINGS]: {
    school: School;
    livestreamingPlatform: LiveStreamPlatforms;
  };
  [AppRoutes.WALKTHROUGH]: {
    walkthrough: WalkthroughKey;
    /** The first page offers no way out. */
    hideNavBackFromWalkthrough?: boolean;
  };
}

export type LocalConnectingParams = {
  /** The phone joins only while this is the current installation. */
  installationId: string | null;
  /** The user is on the way into the installation, not in it: a cancelled join leaves it. */
  entryPoint?: boolean;
  /** Go on to the calibration instead of the camera's home. */
  shouldNavigateToSetupTripodScreen?: boolean;
  /** Open the camera's update on top. */
  hasUpdate?: boolean;
};

export type ConnectionErrorParams = {
  /** Takes the place of the screen's own retry. The button stays busy as long as its promise lasts. */
  onRetryConnection?: () => void | Promise<void>;
  /** With what the retry reopens the portable camera's connecting. */
  localConnectingParams?: LocalConnectingParams;
  /** Who closes the page gets to the list: those below need the camera's Wi-Fi. */
  leavesCamera?: boolean;
};

/** `isFirstUpdate` tells that the update belongs to the camera's set-up. */
type UpdateParams = { isFirstUpdate?: boolean; installationId?: string | null };

export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams ? RouteParams[Name] : undefined;

/** As the navigator wants to know them. */
export type RootStackParams = { [Name in RouteName]: ParamsOf<Name> };

/** The routes that can be opened without parameters. */
export type PlainRouteName = {
  [Name in RouteName]: undefined extends ParamsOf<Name> ? Name : object extends ParamsOf<Name> ? Name : never;
}[RouteName];

/** What follows a route's name in a call: its parameters, which can be left out where none is needed. */
export type ParamsArgument<Name extends RouteName> = [Name] extends [PlainRouteName]
  ? [params?: ParamsOf<Name>]
  : [params: ParamsOf<Name>];

/** A route and its parameters in one record. */
export type Destination<Key extends string = 'routeName', ParamsKey extends string = 'params'> = {
  [Name in RouteName]: Record<Key, Name> &
    (Name extends PlainRouteName
      ? Partial<Record<ParamsKey, ParamsOf<Name>>>
      : Record<ParamsKey, ParamsOf<Name>>);
}[RouteName];

// The names of these parameters, for code that handles them by name.

export const navParamNames = {
  installationId: 'installationId',
  /** The recording to scroll to. */
  scrollToPublishEventId: 'scrollToPublishEventId',
  troubleshootingState: 'troubleshootingState',
  onBack: 'onBack',
  /** The orientation to restore on leaving the screen. */
  previousOrientation: 'previousOrientation',
  walkthrough: 'walkthrough',
  hideNavBackFromWalkthrough: 'hideNavBackFromWalkthrough',
  school: 'school',
  publishEventKey: 'publishEventKey',
  /** The form has changes that aren't saved. */
  hasPendingUpdate: 'hasPendingUpdate',
  /** The upload to try again. */
  callbackFn: 'callbackFn',
  /**
   * Joining the camera's Wi-Fi opens the installation. False when one of the installation's own screens asks
   * for it: then a cancelled join leaves the installation open.
   */
  entryPoint: 'entryPoint',
  livestreamingPlatform: 'livestreamingPlatform',
} as const;

export const infoViewNavParamNames = {
  containerStyle: 'containerStyle',
  title: 'title',
  titleLevel: 'titleLevel',
  titleStyle: 'titleStyle',
  titleImage: 'titleImage',
  titleImageStyle: 'titleImageStyle',
  description: 'description',
  learnMoreDescription: 'learnMoreDescription',
  learnMoreLink: 'learnMoreLink',
  extraInfoDescription: 'extraInfoDescription',
  bottomButtonTitle: 'bottomButtonTitle',
  onBottomButtonPress: 'onBottomButtonPress',
} as const;

export const schoolOptionsListParamNames = {
  /** The team is for a new recording, not for the one being edited. */
  isNew: 'isNew',
} as const;

export const opponentSelectorNavParamNames = {
  /** Called with the typed text when no team was chosen. */
  onNonOstrelOpponentPress: 'onNonOstrelOpponentPress',
  /** Called with the chosen team. */
  onOstrelOpponentPress: 'onOstrelOpponentPress',
  onBack: 'onBack',
} as const;

export const installationSelectorNavParamNames = {
  onInstallationSelection: 'onInstallationSelection',
  /** The installation chosen so far. */
  installationId: 'installationId',
  /** Called with the id of the chosen one. */
  onSelectInstallation: 'onSelectInstallation',
} as const;
