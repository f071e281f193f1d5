// Login and user
export const LOGIN_WITH_TOKEN = 'login_with_token';
/**
 * The session fixture sends it with a user id and a token as payload. Like the others it has no
 * type annotation, so its type is the exact text, by which a union of actions can be narrowed; `:
 * string` would lose that.
 */
export const LOGIN_SUCCESS = 'login_success';
/**
 * An action is recognised by its text alone, so two constants with the same text would be one and
 * the same action to every reducer and loop.
 */
export const BACKDOOR_SUCCESS = 'backdoor_success';
/**
 * Needs no payload in the session fixture, where it is what the logout callback given to `BaseAPI`
 * returns. The app's own store registers the `logout` action from the user's session actions
 * instead.
 */
export const LOGOUT = 'logout';
export const USER_DATA_ASKED = 'user_data_asked';
/**
 * Asked, answered and missed form a set of their own, apart from the teams and privileges below,
 * whose loads can end as loaded, failed or timed out.
 */
export const USER_DATA_ANSWERED = 'user_data_answered';
export const USER_DATA_MISSED = 'user_data_missed';
export const LOADED_TEAMS_FOR_USER = 'loaded_teams_for_user';
/**
 * A failure and a timeout are different actions, so code that waits for the end of this load has
 * to listen for both, besides the success.
 */
export const LOADED_TEAMS_FOR_USER_FAILED = 'loaded_teams_for_user_failed';
export const LOADED_TEAMS_FOR_USER_TIMEOUT = 'loaded_teams_for_user_timeout';
export const LOADED_PRIVILEGES_FOR_USER = 'loaded_privileges_for_user';
export const LOADED_PRIVILEGES_FOR_USER_FAILED = 'loaded_privileges_for_user_timeout_failed';
export const LOADED_PRIVILEGES_FOR_USER_TIMEOUT = 'loaded_privileges_for_user_timeout';
export const PROMPTED_LATEST_APP_VERSION = 'prompted_latest_app_version';

// System administration
export const ADMIN_SET_BASE_URL = 'admin_set_base_url';
export const ADMIN_SET_VEYRA_SSID = 'admin_set_veyra_ssid';

// Errors
export const API_ERROR = 'api_error';
export const DISMISS_ERROR = 'dismiss_error';

// Phone-to-camera connection
export const CONNECTED_TO_DEVICE = 'connected_to_device';
/**
 * Under way and done are separate types, for connecting as for disconnecting. `joinCamera` in the
 * session fixture sends `CONNECTED_TO_DEVICE` without this one before it, so a test gets connected
 * in one step.
 */
export const CONNECTING_TO_DEVICE = 'connecting_to_device';
export const DISCONNECTED_FROM_DEVICE = 'disconnected_from_device';
export const DISCONNECTING_FROM_DEVICE = 'disconnecting_from_device';
export const RESET_CONNECTION_TO_DEVICE = 'reset_connection_to_device';
/**
 * Not the same as `RESET_CONNECTION_TO_DEVICE`: this one names the workflow that brings the camera
 * into a network, and sending one doesn't send the other.
 */
export const RESET_CONNECTING_DEVICE_TO_NETWORK_WORKFLOW_STATE =
  'reset_connecting_device_to_network_workflow_state';
export const SET_CONNECTING_DEVICE_TO_NETWORK_WORKFLOW_STATE =
  'set_connecting_device_to_network_workflow_state';
export const SET_AVAILABLE_NETWORKS = 'set_available_networks';
export const SET_SELECTED_NETWORK = 'set_selected_network';
export const SET_ORIGINAL_CONNECTION_FLOW = 'set_original_connection_flow';

// Installations and their recordings
export const HARVO_INSTALLATIONS_LOADING = 'harvo_installations_loading';
/**
 * The plural types concern the list and the singular ones further down a single installation.
 * `harvo_installations_loaded` and `harvo_installation_loaded` differ by one letter, so take care
 * which one is imported.
 */
export const HARVO_INSTALLATIONS_LOADED = 'harvo_installations_loaded';
export const HARVO_INSTALLATIONS_LOADED_FAILED = 'harvo_installations_loaded_failed';
export const HARVO_INSTALLATIONS_LOADED_TIMEOUT = 'harvo_installations_loaded_timeout';
export const HARVO_INSTALLATIONS_CHECKED = 'harvo_installations_checked';
export const HARVO_INSTALLATION_LOADING = 'harvo_installation_loading';
/**
 * In the session fixture the payload is one whole record with its id, name, school, model summary
 * and latest status.
 */
export const HARVO_INSTALLATION_LOADED = 'harvo_installation_loaded';
/**
 * A single installation has no timeout type of its own, while the list above and the teams below
 * do.
 */
export const HARVO_INSTALLATION_LOADED_FAILED = 'harvo_installation_loaded_failed';
export const HARVO_INSTALLATION_UPDATE_SETUP_STATUS = 'harvo_installation_update_setup_status';
export const HARVO_PUBLISH_EVENTS_LOADING = 'harvo_publish_events_loading';
/**
 * For publish events there are only types for loading and loaded, so nothing in this list tells
 * that such a load failed.
 */
export const HARVO_PUBLISH_EVENTS_LOADED = 'harvo_publish_events_loaded';
/**
 * Kept apart from the ordinary load, so that a search for overlaps isn't mistaken for the list of
 * events.
 */
export const HARVO_OVERLAPPING_PUBLISH_EVENTS_LOADED = 'harvo_overlapping_publish_events_loaded';
export const HARVO_TEAMS_LOADING = 'harvo_teams_loading';
/**
 * One of three families about teams: these, the `LOADED_TEAMS_FOR_USER` types and the
 * `LOADED_ALL_TEAMS` types. Each has its own failure and timeout, so a listener for one family
 * hears nothing of the others.
 */
export const HARVO_TEAMS_LOADED = 'harvo_teams_loaded';
export const HARVO_TEAMS_LOADED_FAILED = 'harvo_teams_loaded_failed';
export const HARVO_TEAMS_LOADED_TIMEOUT = 'harvo_teams_loaded_timeout';
export const SET_INSTALLATION_INITIALIZED = 'set_installation_initialized';
export const SET_INSTALLATION_LATEST_STATUS = 'set_installation_latest_status';
export const SET_INSTALLATION_NAME = 'set_installation_name';
export const SET_INSTALLATION_SYNCED_TEAM_SCHEDULES = 'set_installation_synced_team_schedules';
export const UPDATE_PUBLISH_EVENT = 'update_publish_event';

// Teams
export const LOADED_ALL_TEAMS = 'loaded_all_teams';
export const LOADED_ALL_TEAMS_FAILED = 'loaded_all_teams_failed';
export const LOADED_ALL_TEAMS_TIMEOUT = 'loaded_all_teams_timeout';

// Current installation
export const INSTALLATION_IN_STACK = 'installation_in_stack';
/**
 * The counterpart of `INSTALLATION_IN_STACK`, which the session fixture sends with the bare
 * installation id, right after the record itself was loaded.
 */
export const INSTALLATION_OUT_OF_STACK = 'installation_out_of_stack';
export const INSTALLATION_BEGIN_CAMERA_SETUP = 'installation_begin_camera_setup';
export const INSTALLATION_FINISH_CAMERA_SETUP = 'installation_finish_camera_setup';
export const INSTALLATION_OVERRIDE_IS_OUTDOOR = 'installation_override_is_outdoor';
export const INSTALLATION_NEW_RECORDING_TOAST_DISMISS = 'installation_new_recording_toast_dismiss';

// Heartbeat
export const HEARTBEAT_SET_LATEST = 'heartbeat_set_latest';
/**
 * Its own type, so that a missing answer can be told from a new heartbeat without looking into a
 * payload.
 */
export const HEARTBEAT_UNANSWERED = 'heartbeat_unanswered';

// Camera status
export const CAMERA_FETCHING_STATUS = 'camera_fetching_status_from_setup_server';
/**
 * The text also says `from_setup_server`, which the constant's name leaves out. Recorded actions
 * show the text, so search for that.
 */
export const CAMERA_FETCHED_STATUS = 'camera_fetched_status_from_setup_server';
export const CAMERA_SET_CAMERAS = 'camera_set_cameras';
export const CAMERA_UPDATE_TOKEN = 'camera_update_token';
export const CAMERA_INSTALLATION_ID_UPDATED = 'camera_installation_id_updated';
export const CAMERA_INSTALL_LOG_STEP_UPDATED = 'camera_install_log_step_updated';
export const CAMERA_RAW_IMAGE_DOWNLOAD = 'camera_raw_image_download';
export const CAMERA_RAW_IMAGE_UPLOAD = 'camera_raw_image_upload';
export const CAMERA_SET_CONNECTION_ISSUE = 'camera_set_connection_issue';
export const CAMERA_RESET_DATA = 'camera_reset_data';

// Status history
export const INSTALLATION_SET_STATUS_HISTORY = 'installation_set_status_history';

// Network tests
export const NETWORK_TESTS_LATEST_LOADING = 'network_tests_latest_loading';
export const NETWORK_TESTS_LATEST_LOADED = 'network_tests_latest_loaded';
export const NETWORK_TESTS_SET_LATEST = 'network_tests_set_latest';
export const NETWORK_TESTS_RESET = 'network_tests_reset';

// Latest camera software
export const DEVICE_VERSION_LATEST = 'device_version_latest';

// Calibration
export const CALIBRATION_SET_FIELD_DIMENSIONS = 'calibration_set_field_dimensions';
export const CALIBRATION_SET_SENSOR_IMAGE_POINTS = 'calibration_set_sensor_image_points';
export const CALIBRATION_SET_LINE_DETECTION_POINTS = 'calibration_set_line_detection_points';
/**
 * Only the line detection points and the synced screenshots have a type for clearing; the other
 * calibration values can just be set anew.
 */
export const CALIBRATION_CLEAR_LINE_DETECTION_POINTS = 'calibration_clear_line_detection_points';
export const CALIBRATION_SET_SYNCED_SCREENSHOTS = 'calibration_set_synced_screenshots';
export const CALIBRATION_CLEAR_SYNCED_SCREENSHOTS = 'calibration_clear_synced_screenshots';
export const CALIBRATION_SET_LAST_CALIBRATED = 'calibration_set_last_calibrated';

// Live view
export const SET_WEBRTC_VIEWER_CREDENTIALS_FOR_INSTALLATION =
  'set_webrtc_viewer_credentials_for_installation';
/**
 * Takes back what the type above sets, and both name the installation they are for.
 */
export const CLEAR_WEBRTC_VIEWER_CREDENTIALS_FOR_INSTALLATION =
  'clear_webrtc_viewer_credentials_for_installation';

// New recording form
export const NEW_RECORDING_BEGIN = 'new_recording_begin';
export const NEW_RECORDING_SET_TEAM = 'new_recording_set_team';
export const NEW_RECORDING_SET_TYPE = 'new_recording_set_type';
export const NEW_RECORDING_SET_START_DATE_TIME = 'new_recording_set_start_date_time';
export const NEW_RECORDING_SET_LENGTH = 'new_recording_set_length';
export const NEW_RECORDING_SET_NAME = 'new_recording_set_name';
export const NEW_RECORDING_SET_RECORDING_STREAMS = 'new_recording_set_recording_streams';
/**
 * Switching the live stream on and off are two types here, not one with a flag, and the edit form
 * does the same.
 */
export const NEW_RECORDING_SET_LIVE_STREAM_ENABLED = 'new_recording_set_live_stream_enabled';
export const NEW_RECORDING_SET_LIVE_STREAM_DISABLED = 'new_recording_set_live_stream_disabled';
export const NEW_RECORDING_SET_LIVE_STREAM_ACCOUNT = 'new_recording_set_live_stream_account';
export const NEW_RECORDING_SET_OVERLAPS = 'new_recording_set_overlaps';
export const NEW_RECORDING_CANCEL_OVERLAP_SHEET = 'new_recording_cancel_overlap_sheet';
export const NEW_RECORDING_SET_OPPONENT_TEAM = 'new_recording_set_opponent_team';
export const NEW_RECORDING_SHOW_OPPONENT_REQUIRED = 'new_recording_show_opponent_required';
export const NEW_RECORDING_CLEAR = 'new_recording_clear';
export const NEW_RECORDING_SAVE = 'new_recording_save';
/**
 * A save is told in three steps: `NEW_RECORDING_SAVE`, then success or failure. There is no
 * timeout type as there is for the loads, so a save that takes too long has no action of its own.
 */
export const NEW_RECORDING_SAVE_SUCCESS = 'new_recording_save_success';
export const NEW_RECORDING_SAVE_FAILURE = 'new_recording_save_failure';
export const NEW_RECORDING_SET_INSTALLATION_ID = 'new_recording_set_installation_id';

// Edit recording form and deleting
export const EDIT_RECORDING_SET_LIVE_STREAM_DISABLED = 'edit_recording_set_live_stream_disabled';
/**
 * The edit form has its own types, even where a field is the same as in the new recording form, so
 * an action for one form can't be taken for the other's. A field that both forms share therefore
 * needs a type in each group.
 */
export const EDIT_RECORDING_SET_LIVE_STREAM_ENABLED = 'edit_recording_set_live_stream_enabled';
export const EDIT_RECORDING_SET_LIVE_STREAM_ACCOUNT = 'edit_recording_set_live_stream_account';
export const EDIT_RECORDING_BEGIN = 'edit_recording_begin';
/**
 * Only the beginning differs for a recording in progress. The later steps have no types of their
 * own for that case and use the ordinary edit ones.
 */
export const EDIT_IN_PROGRESS_RECORDING_BEGIN = 'edit_in_progress_recording_begin';
export const EDIT_RECORDING_CLEAR = 'edit_recording_clear';
export const EDIT_RECORDING_SAVE = 'edit_recording_save';
export const EDIT_RECORDING_SET_START_DATE_TIME = 'edit_recording_set_start_date_time';
export const EDIT_RECORDING_SET_LENGTH = 'edit_recording_set_length';
export const EDIT_RECORDING_SET_NAME = 'edit_recording_set_name';
export const EDIT_RECORDING_SET_TEAM = 'edit_recording_set_team';
export const EDIT_RECORDING_SAVE_SUCCESS = 'edit_recording_save_success';
export const EDIT_RECORDING_SAVE_FAILURE = 'edit_recording_save_failure';
export const EDIT_RECORDING_SET_RECORDING_STREAMS = 'edit_recording_set_recording_streams';
export const EDIT_RECORDING_SET_OPPONENT_TEAM = 'edit_recording_set_opponent_team';
export const EDIT_RECORDING_SHOW_OPPONENT_REQUIRED = 'edit_recording_show_opponent_required';
export const EDIT_RECORDING_SET_INSTALLATION_ID = 'edit_recording_set_installation_id';
export const DELETE_RECORDING = 'delete_recording';
/**
 * Deleting follows the pattern of the saves: the request first, then success or failure.
 */
export const DELETE_RECORDING_SUCCESS = 'delete_recording_success';
export const DELETE_RECORDING_FAILURE = 'delete_recording_failure';

// Restreams
export const SET_RESTREAMS = 'SET_RESTREAMS';

// Opponent search
export const OPPONENT_SELECTOR_SET_IS_LOADING = 'opponent_selector_set_is_loading';
export const OPPONENT_SELECTOR_SET_SEARCH_RESULTS = 'opponent_selector_set_search_results';
export const OPPONENT_SELECTOR_CLEAR_SEARCH_RESULTS = 'opponent_selector_clear_search_results';

// Livestream accounts
export const START_LOADING_LIVESTREAM = 'start_loading_livestream';
/**
 * Says only that loading is over. Whether accounts came is told by other types,
 * `LOAD_ACCOUNTS_LIVESTREAM` and `MISS_ACCOUNTS_LIVESTREAM`.
 */
export const STOP_LOADING_LIVESTREAM = 'stop_loading_livestream';
export const LOAD_ACCOUNTS_LIVESTREAM = 'load_accounts_livestream';
export const MISS_ACCOUNTS_LIVESTREAM = 'miss_accounts_livestream';
export const LAST_STORED_ACCOUNT_LIVESTREAM = 'last_stored_account_livestream';
export const LAST_STORED_NEW_ACCOUNT_LIVESTREAM = 'last_stored_new_account_livestream';

// Notifications
export const NOTIFS_REQUESTED_SYSTEM_PERMISSION = 'notifications_requested_system_permission';
/**
 * Constants in this group begin with `NOTIFS`, but their texts begin with `notifications`. The
 * system's permission and the Veyra one have separate types, as one can change without the other.
 */
export const NOTIFS_UPDATE_SYSTEM_PERMISSION = 'notifications_update_system_permission';
export const NOTIFS_UPDATE_VEYRA_PERMISSION = 'notifications_update_veyra_permission';
export const NOTIFS_REGISTRATION_SUCCESS = 'notifications_registration_success';
/**
 * `usePushRegistration` goes by the ARN in the state: while that is undefined and its other
 * conditions hold, it keeps asking for a registration.
 */
export const NOTIFS_DELETED_ARN = 'notifications_deleted_arn';

// Preferences
export const PREFERENCES_VIEWED_KIVO_ONBOARDING = 'preferences_viewed_kivo_onboarding';
export const PREFERENCES_VIEWED_KIVO_NOTIFICATIONS_PROMPT = 'preferences_viewed_kivo_notifications_prompt';
export const PREFERENCES_VIEWED_CALIBRATION_INSTRUCTIONS = 'preferences_viewed_calibration_instructions';
export const PREFERENCES_DISABLE_TRIPOD_SETUP_TUTORIAL = 'preferences_disable_tripod_setup_tutorial';

// Walkthroughs
export const WALKTHROUGH_VIEWED = 'walkthrough_viewed';

// Livestreaming terms
export const SET_TERMS_ACCEPTANCE = 'set_terms_acceptance';

// Navigation
export const NAVIGATION_STARTED = 'navigation_started';
/**
 * Start and end are separate, so the time in between can be recognised as a navigation under way.
 */
export const NAVIGATION_ENDED = 'navigation_ended';
export const NAVIGATION_STACK_RESET = 'navigation_stack_reset';

// Background-loop control
export const VEYRA_WIFI_CONNECTION_START_POLLING = 'veyra_wifi_polling_start';
/**
 * The texts of this pair leave out the word `connection` that the constants have.
 */
export const VEYRA_WIFI_CONNECTION_STOP_POLLING = 'veyra_wifi_polling_stop';
export const INSTALLATION_DATA_START_POLLING = 'installation_data_start_polling';
/**
 * Each loop in this group has its own pair of start and stop types, so a loop can wait for its
 * pair without checking a payload to see whether it is meant.
 */
export const INSTALLATION_DATA_STOP_POLLING = 'installation_data_stop_polling';
export const HEARTBEAT_START_POLLING = 'heartbeat_start_polling';
export const HEARTBEAT_STOP_POLLING = 'heartbeat_stop_polling';
/**
 * In this pair the word order is turned round, `POLLING_START` and not `START_POLLING`, so a
 * search for the usual ending misses it.
 */
export const CAMERA_STATUS_POLLING_START = 'camera_status_polling_start';
export const CAMERA_STATUS_POLLING_STOP = 'camera_status_polling_stop';
export const INSTALLATION_PUBLISH_EVENTS_START_POLLING = 'installation_publish_events_start_polling';
/**
 * Concerns the polling only; the events themselves arrive under the `HARVO_PUBLISH_EVENTS` types.
 */
export const INSTALLATION_PUBLISH_EVENTS_STOP_POLLING = 'installation_publish_events_stop_polling';
export const INSTALLATION_STATUS_HISTORY_START_POLLING = 'installation_status_history_start_polling';
export const INSTALLATION_STATUS_HISTORY_STOP_POLLING = 'installation_status_history_stop_polling';

// Schedule entries
export const DELETE_SCHEDULE_ENTRY = 'delete_schedule_entry';
