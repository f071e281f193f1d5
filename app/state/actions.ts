/*
 * Describes, in types alone, the actions that the store takes: a table pairs each action's name
 * with its payload, and the union of actions and the dispatch function are derived from it.
 * Complete compares the table with the names exported by actionTypes, ActionNamed turns each entry
 * into an action shape, and AppAction joins those shapes. Dispatch then accepts a member of that
 * union, or an asynchronous action that is handed the same Dispatch and a GetState. The imports
 * are type imports, so nothing here exists at run time. A new action needs both its constant in
 * actionTypes and its entry here.
 */
import type { ThunkDispatch } from 'redux-thunk';

import type * as actionTypes from './actionTypes';
import type { RootState } from './RootState';
import type { CameraList } from './records/CameraListEntry';
import type { ConnectDeviceToNetworkWorkflowState } from './records/ConnectDeviceToNetworkWorkflowState';
import type { ConnectionFlow } from './records/ConnectionFlow';
import type { DetailedVersion } from './records/DetailedVersion';
import type { DeviceStatus } from './records/DeviceStatus';
import type { FinalizeInstallStep } from './records/FinalizeInstallStep';
import type { Heartbeat } from './records/Heartbeat';
import type { InstallationRecord } from './records/InstallationRecord';
import type { Journey, JourneyParams } from './records/Journey';
import type { KivoPointMapping } from './records/KivoPointMapping';
import type { LatestAppVersion } from './records/LatestAppVersion';
import type { LivestreamAccount } from './records/LivestreamAccount';
import type { NetworkDto } from './records/NetworkDto';
import type { NetworkTest } from './records/NetworkTest';
import type { OpponentSearchResult, OpponentTeam } from './records/OpponentTeam';
import type { OverlappingPublishEvent } from './records/OverlappingPublishEvent';
import type { FieldDimensions } from './records/PitchSize';
import type { CameraSensor, PositionType } from './records/PositionType';
import type { PublishEvent, PublishEventType } from './records/PublishEvent';
import type { RecordingStream } from './records/RecordingStream';
import type { RestreamDetail } from './records/RestreamDetail';
import type { Sport } from './records/Sport';
import type { SyncedScreenshot } from './records/SyncedScreenshot';
import type { Team } from './records/Team';
import type { TermsAcceptance } from './records/TermsAcceptance';
import type { User, UserPrivileges, UserRole } from './records/User';
import type { WalkthroughKey } from './records/WalkthroughKey';
import type { WebRtcViewerCredentials } from './records/WebRtcViewerCredentials';
import type { CameraStatusState } from './slices/cameraStatus';
import type { EditedField } from './slices/editRecording';
import type { NotificationPermission } from './slices/notifications';
import type { UserDataPart } from './slices/userData';

/**
 * What each action carries, by the name of its type; `undefined` for nothing. A payload that may be null
 * comes from a server that can answer nothing, or clears a choice: its reducer has to expect that.
 */
export type ActionPayloads = {
  // Login and user
  LOGIN_WITH_TOKEN: undefined;
  LOGIN_SUCCESS: User;
  BACKDOOR_SUCCESS: User;
  LOGOUT: undefined;
  /**
   * Asked, answered and missed carry the same kind of value, the part of the user data concerned,
   * so that the progress of one part can be told from another's.
   */
  USER_DATA_ASKED: UserDataPart;
  USER_DATA_ANSWERED: UserDataPart;
  USER_DATA_MISSED: UserDataPart;
  /**
   * Null can stand at two levels: for the whole list, and for the roles of one team, which may
   * also be absent. `[{ teamId: 'a' }]` is a valid payload, so the roles need a check of their
   * own.
   */
  LOADED_TEAMS_FOR_USER: { teamId: string; userRoles?: UserRole[] | null }[] | null;
  LOADED_TEAMS_FOR_USER_FAILED: undefined;
  LOADED_TEAMS_FOR_USER_TIMEOUT: undefined;
  LOADED_PRIVILEGES_FOR_USER: UserPrivileges | null;
  LOADED_PRIVILEGES_FOR_USER_FAILED: undefined;
  LOADED_PRIVILEGES_FOR_USER_TIMEOUT: undefined;
  PROMPTED_LATEST_APP_VERSION: { userId: string; version: LatestAppVersion };

  // System administration
  ADMIN_SET_BASE_URL: { baseUrl: string };
  ADMIN_SET_VEYRA_SSID: { veyraSsid: string; veyraPassphrase: string };

  // Errors
  API_ERROR: string;
  DISMISS_ERROR: undefined;

  // Phone-to-camera connection
  CONNECTED_TO_DEVICE: undefined;
  CONNECTING_TO_DEVICE: undefined;
  DISCONNECTED_FROM_DEVICE: undefined;
  DISCONNECTING_FROM_DEVICE: undefined;
  RESET_CONNECTION_TO_DEVICE: undefined;
  RESET_CONNECTING_DEVICE_TO_NETWORK_WORKFLOW_STATE: undefined;
  SET_CONNECTING_DEVICE_TO_NETWORK_WORKFLOW_STATE: ConnectDeviceToNetworkWorkflowState;
  SET_AVAILABLE_NETWORKS: NetworkDto[] | null;
  SET_SELECTED_NETWORK: NetworkDto | null;
  SET_ORIGINAL_CONNECTION_FLOW: ConnectionFlow;

  // Installations and their recordings
  HARVO_INSTALLATIONS_LOADING: undefined;
  /**
   * Null and an empty list are different payloads here, so code that reads the length has to deal
   * with null first.
   */
  HARVO_INSTALLATIONS_LOADED: InstallationRecord[] | null;
  HARVO_INSTALLATIONS_LOADED_FAILED: undefined;
  HARVO_INSTALLATIONS_LOADED_TIMEOUT: undefined;
  /** When the cloud was asked for what it has told, in epoch milliseconds. */
  HARVO_INSTALLATIONS_CHECKED: Record<InstallationId, number>;
  HARVO_INSTALLATION_LOADING: InstallationId;
  HARVO_INSTALLATION_LOADED: InstallationRecord;
  /**
   * The failure gives back only the id, as the loading action does, so that one installation's
   * failed load can be told from another's. Success brings the whole record.
   */
  HARVO_INSTALLATION_LOADED_FAILED: InstallationId;
  HARVO_INSTALLATION_UPDATE_SETUP_STATUS: { installationId: string; setupStatus: number };
  HARVO_PUBLISH_EVENTS_LOADING: InstallationId;
  HARVO_PUBLISH_EVENTS_LOADED: { installationId: string; publishEvents: PublishEvent[] };
  /** By recording key. */
  HARVO_OVERLAPPING_PUBLISH_EVENTS_LOADED: Record<string, OverlappingPublishEvent[]> | null;
  HARVO_TEAMS_LOADING: undefined;
  /**
   * Says that loading has ended, without the result: lists of teams travel in LOADED_ALL_TEAMS and
   * LOADED_TEAMS_FOR_USER.
   */
  HARVO_TEAMS_LOADED: undefined;
  HARVO_TEAMS_LOADED_FAILED: undefined;
  HARVO_TEAMS_LOADED_TIMEOUT: undefined;
  /**
   * Takes the full record, as do the actions for the name and the synced team schedules below,
   * whereas the latest status comes as an id and one field.
   */
  SET_INSTALLATION_INITIALIZED: InstallationRecord;
  SET_INSTALLATION_LATEST_STATUS: { installationId: string; latestStatus?: DeviceStatus | null };
  SET_INSTALLATION_NAME: InstallationRecord;
  SET_INSTALLATION_SYNCED_TEAM_SCHEDULES: InstallationRecord;
  UPDATE_PUBLISH_EVENT: PublishEvent;

  // Teams
  LOADED_ALL_TEAMS: Team[] | null;
  LOADED_ALL_TEAMS_FAILED: undefined;
  LOADED_ALL_TEAMS_TIMEOUT: undefined;

  // Current installation
  INSTALLATION_IN_STACK: InstallationId | null;
  INSTALLATION_OUT_OF_STACK: InstallationId | null;
  INSTALLATION_BEGIN_CAMERA_SETUP: InstallationId | null;
  INSTALLATION_FINISH_CAMERA_SETUP: undefined;
  /**
   * Has three states: true, false and null. A plain truth test would treat false and null alike,
   * so compare with null to tell an override to false from a cleared one.
   */
  INSTALLATION_OVERRIDE_IS_OUTDOOR: boolean | null;
  INSTALLATION_NEW_RECORDING_TOAST_DISMISS: undefined;

  // Heartbeat
  HEARTBEAT_SET_LATEST: { installationId: string; heartbeat: Heartbeat };
  /**
   * Names no installation, unlike HEARTBEAT_SET_LATEST; the time is all that a reducer gets from
   * it.
   */
  HEARTBEAT_UNANSWERED: { at: number };

  // Camera status
  CAMERA_FETCHING_STATUS: { isLoading: boolean };
  CAMERA_FETCHED_STATUS: { installationId: string; status: DeviceStatus | null };
  CAMERA_SET_CAMERAS: { cameras: CameraList | null };
  CAMERA_UPDATE_TOKEN: { deviceToken: string | null };
  CAMERA_INSTALLATION_ID_UPDATED: { installationId: string };
  CAMERA_INSTALL_LOG_STEP_UPDATED: { lastFinalizeStep: FinalizeInstallStep };
  /** `position` is the ordered sensor position. */
  CAMERA_RAW_IMAGE_DOWNLOAD: { position: number; isDownloaded: boolean; imageName: string };
  CAMERA_RAW_IMAGE_UPLOAD: { position: number; isUploaded: boolean };
  CAMERA_SET_CONNECTION_ISSUE: undefined;
  /**
   * The union with undefined makes the payload optional: the action may be dispatched bare, or
   * with just some of the slice's fields.
   */
  CAMERA_RESET_DATA: Partial<CameraStatusState> | undefined;

  // Status history
  /** Newest first, by installation id. */
  INSTALLATION_SET_STATUS_HISTORY: Record<string, DeviceStatus[]>;

  // Network tests
  NETWORK_TESTS_LATEST_LOADING: undefined;
  /**
   * Carries no result: the test itself arrives with NETWORK_TESTS_SET_LATEST, where null is
   * allowed.
   */
  NETWORK_TESTS_LATEST_LOADED: undefined;
  NETWORK_TESTS_SET_LATEST: NetworkTest | null;
  NETWORK_TESTS_RESET: undefined;

  // Latest camera software
  DEVICE_VERSION_LATEST: { version: DetailedVersion };

  // Calibration
  CALIBRATION_SET_FIELD_DIMENSIONS: { fieldDimensions: FieldDimensions };
  CALIBRATION_SET_SENSOR_IMAGE_POINTS: { sensorPosition: PositionType; pointMappings: KivoPointMapping[] };
  CALIBRATION_SET_LINE_DETECTION_POINTS: { sensor: CameraSensor; lineDetectionPoints: KivoPointMapping[] };
  CALIBRATION_CLEAR_LINE_DETECTION_POINTS: undefined;
  CALIBRATION_SET_SYNCED_SCREENSHOTS: SyncedScreenshot[];
  CALIBRATION_CLEAR_SYNCED_SCREENSHOTS: undefined;
  /**
   * The date is a Date object. Passing the action through JSON would turn it into a string, and
   * the type would no longer hold.
   */
  CALIBRATION_SET_LAST_CALIBRATED: { installationId: string; calibratedDate: Date };

  // Live view
  SET_WEBRTC_VIEWER_CREDENTIALS_FOR_INSTALLATION: {
    installationId: string;
    credentials: WebRtcViewerCredentials;
  };
  CLEAR_WEBRTC_VIEWER_CREDENTIALS_FOR_INSTALLATION: { installationId: string };

  // New recording form
  NEW_RECORDING_BEGIN: {
    installationId: string;
    /**
     * Readonly, so a reducer can't sort or extend the caller's list in place. It may also be left
     * out, which is not the same as an empty list.
     */
    knownRecordingKeys?: readonly string[];
    lengthInMinutes: number;
    publishEventType: PublishEventType;
    publishEventName: string;
    selectedTeamId: string;
    teams: Team[];
  };
  NEW_RECORDING_SET_TEAM: {
    newTeamId: string;
    publishEventType: PublishEventType;
    sportId?: Sport | null;
  };
  NEW_RECORDING_SET_TYPE: { publishEventType: PublishEventType; sportId?: Sport | null };
  NEW_RECORDING_SET_START_DATE_TIME: Date | null;
  NEW_RECORDING_SET_LENGTH: Minutes;
  NEW_RECORDING_SET_NAME: string;
  /**
   * The null sits inside the object, so the payload itself is present even without streams: `{
   * recordingStreams: null }`.
   */
  NEW_RECORDING_SET_RECORDING_STREAMS: { recordingStreams: RecordingStream[] | null };
  /**
   * Switching on needs an account id and switching off needs nothing, so the types rule out
   * enabling a live stream without naming an account.
   */
  NEW_RECORDING_SET_LIVE_STREAM_ENABLED: LivestreamAccountId;
  NEW_RECORDING_SET_LIVE_STREAM_DISABLED: undefined;
  NEW_RECORDING_SET_LIVE_STREAM_ACCOUNT: LivestreamAccountId;
  NEW_RECORDING_SET_OVERLAPS: OverlappingPublishEvent[] | null;
  NEW_RECORDING_CANCEL_OVERLAP_SHEET: undefined;
  NEW_RECORDING_SET_OPPONENT_TEAM: OpponentTeam | null;
  NEW_RECORDING_SHOW_OPPONENT_REQUIRED: undefined;
  NEW_RECORDING_CLEAR: undefined;
  NEW_RECORDING_SAVE: undefined;
  /**
   * Brings the new event together with its installation's id, so that a reducer can file it
   * without reading the form.
   */
  NEW_RECORDING_SAVE_SUCCESS: { installationId: string; newPublishEvent: PublishEvent };
  NEW_RECORDING_SAVE_FAILURE: undefined;
  NEW_RECORDING_SET_INSTALLATION_ID: InstallationId;

  // Edit recording form and deleting
  EDIT_RECORDING_SET_LIVE_STREAM_DISABLED: undefined;
  EDIT_RECORDING_SET_LIVE_STREAM_ENABLED: LivestreamAccountId;
  EDIT_RECORDING_SET_LIVE_STREAM_ACCOUNT: LivestreamAccountId;
  EDIT_RECORDING_BEGIN: { installationId: string; publishEvent: PublishEvent };
  /**
   * Has the same payload as EDIT_RECORDING_BEGIN, so the action type alone tells the two kinds of
   * edit apart.
   */
  EDIT_IN_PROGRESS_RECORDING_BEGIN: { installationId: string; publishEvent: PublishEvent };
  EDIT_RECORDING_CLEAR: undefined;
  EDIT_RECORDING_SAVE: undefined;
  EDIT_RECORDING_SET_START_DATE_TIME: Date | null;
  EDIT_RECORDING_SET_LENGTH: Minutes;
  EDIT_RECORDING_SET_NAME: string;
  /**
   * Just a string, whereas NEW_RECORDING_SET_TEAM also passes the event type and, optionally, the
   * sport.
   */
  EDIT_RECORDING_SET_TEAM: string;
  EDIT_RECORDING_SAVE_SUCCESS: undefined;
  /** What may have been changed all the same. */
  EDIT_RECORDING_SAVE_FAILURE: readonly EditedField[];
  EDIT_RECORDING_SET_RECORDING_STREAMS: { recordingStreams: RecordingStream[] | null };
  EDIT_RECORDING_SET_OPPONENT_TEAM: OpponentTeam | null;
  EDIT_RECORDING_SHOW_OPPONENT_REQUIRED: undefined;
  EDIT_RECORDING_SET_INSTALLATION_ID: InstallationId;
  /**
   * Doesn't say which recording is meant, so whoever handles it must know that from elsewhere; the
   * success action names the event.
   */
  DELETE_RECORDING: undefined;
  DELETE_RECORDING_SUCCESS: { publishEventId: string };
  DELETE_RECORDING_FAILURE: undefined;

  // Restreams
  SET_RESTREAMS: RestreamDetail[] | null;

  // Opponent search
  OPPONENT_SELECTOR_SET_IS_LOADING: boolean;
  /**
   * Not nullable: a search without hits has to be dispatched as an empty list.
   */
  OPPONENT_SELECTOR_SET_SEARCH_RESULTS: OpponentSearchResult[];
  OPPONENT_SELECTOR_CLEAR_SEARCH_RESULTS: undefined;

  // Livestream accounts
  START_LOADING_LIVESTREAM: undefined;
  STOP_LOADING_LIVESTREAM: undefined;
  LOAD_ACCOUNTS_LIVESTREAM: LivestreamAccount[] | null;
  MISS_ACCOUNTS_LIVESTREAM: undefined;
  LAST_STORED_ACCOUNT_LIVESTREAM: LivestreamAccountId;
  LAST_STORED_NEW_ACCOUNT_LIVESTREAM: LivestreamAccountId;

  // Notifications
  NOTIFS_REQUESTED_SYSTEM_PERMISSION: undefined;
  NOTIFS_UPDATE_SYSTEM_PERMISSION: NotificationPermission;
  NOTIFS_UPDATE_VEYRA_PERMISSION: NotificationPermission;
  NOTIFS_REGISTRATION_SUCCESS: { arn?: string | null };
  NOTIFS_DELETED_ARN: undefined;

  // Preferences
  PREFERENCES_VIEWED_KIVO_ONBOARDING: ViewedAt;
  PREFERENCES_VIEWED_KIVO_NOTIFICATIONS_PROMPT: ViewedAt;
  PREFERENCES_VIEWED_CALIBRATION_INSTRUCTIONS: ViewedAt;
  PREFERENCES_DISABLE_TRIPOD_SETUP_TUTORIAL: undefined;

  // Walkthroughs
  WALKTHROUGH_VIEWED: { userId: string; walkthrough: WalkthroughKey };

  // Livestreaming terms
  SET_TERMS_ACCEPTANCE: TermsAcceptance[] | null;

  // Navigation
  NAVIGATION_STARTED: NavigationTo;
  /**
   * Gives the route alone, so a journey that is needed at the end has to be remembered from
   * NAVIGATION_STARTED.
   */
  NAVIGATION_ENDED: { toRoute?: string };
  NAVIGATION_STACK_RESET: NavigationTo;

  // Background-loop control
  VEYRA_WIFI_CONNECTION_START_POLLING: undefined;
  VEYRA_WIFI_CONNECTION_STOP_POLLING: undefined;
  /**
   * The payload is required although its one field is optional, because undefined is not
   * assignable to an object type. To leave the interval open, dispatch `payload: {}`.
   */
  INSTALLATION_DATA_START_POLLING: { pollingIntervalMs?: number };
  INSTALLATION_DATA_STOP_POLLING: undefined;
  HEARTBEAT_START_POLLING: { subscriberId: string; fallbackToWifi?: boolean };
  /**
   * Start and stop both carry a subscriberId, so that one subscriber's end can be told from
   * another's. The pairs for camera status, publish events and status history below have the same
   * shape; the pairs for installation data and the Wi-Fi connection name no subscriber.
   */
  HEARTBEAT_STOP_POLLING: { subscriberId: string };
  CAMERA_STATUS_POLLING_START: { subscriberId: string; pollingIntervalMs?: number; refresh?: boolean };
  CAMERA_STATUS_POLLING_STOP: { subscriberId: string };
  INSTALLATION_PUBLISH_EVENTS_START_POLLING: { subscriberId: string; pollingIntervalMs?: number };
  INSTALLATION_PUBLISH_EVENTS_STOP_POLLING: { subscriberId: string };
  INSTALLATION_STATUS_HISTORY_START_POLLING: { subscriberId: string; pollingIntervalMs?: number };
  INSTALLATION_STATUS_HISTORY_STOP_POLLING: { subscriberId: string };

  // Schedule entries
  DELETE_SCHEDULE_ENTRY: undefined;
};

/**
 * This alias and the two below are labels for the reader. To the compiler they are plain strings
 * and numbers, so it won't notice an account id passed as an installation id.
 */
type InstallationId = string;
type LivestreamAccountId = string;
type Minutes = number;
/** In milliseconds since 1970; 0 makes the screen show again. */
type ViewedAt = { viewedAt: number };
type NavigationTo = { toRoute?: string; journeyType?: Journey; journeyParams?: JourneyParams };

/**
 * The type of the whole actionTypes module: its keys are the exported names, and its values are
 * the types of the constants.
 */
type ActionTypes = typeof actionTypes;

/** Has the compiler name the action type that lacks its entry above. */
type Complete<Payloads extends Record<keyof ActionTypes, unknown>> = Payloads;
/**
 * Using the table through Complete is what triggers the check. It works in one direction: a
 * missing entry is an error here, while an entry without a constant is left out of AppAction,
 * which is built from the keys of ActionTypes.
 */
type Payloads = Complete<ActionPayloads>;

/**
 * Decides whether `payload` may be omitted, by asking if undefined fits the entry. LOGOUT holds
 * undefined, so `{ type }` is enough. SET_SELECTED_NETWORK holds `NetworkDto | null`, which
 * undefined doesn't fit under strict null checks, so clearing the network takes an explicit
 * `payload: null`.
 */
type ActionNamed<Name extends keyof ActionTypes> = undefined extends Payloads[Name]
  ? { type: ActionTypes[Name]; payload?: Payloads[Name] }
  : { type: ActionTypes[Name]; payload: Payloads[Name] };

/** Every action that the reducers and the background loops take, told apart by `type`. */
export type AppAction = { [Name in keyof ActionTypes]: ActionNamed<Name> }[keyof ActionTypes];

/** Hands back the action itself, or what an asynchronous action returns. */
export type Dispatch = ThunkDispatch<RootState, undefined, AppAction>;

/**
 * A function and not a snapshot: work that awaits something has to call it again to see what
 * changed meanwhile.
 */
export type GetState = () => RootState;

/** Work that reads the store and dispatches; `dispatch(work)` gives its result to the caller. */
export type AsyncAction<Result = void> = (dispatch: Dispatch, getState: GetState) => Result;
