// Every action of the app, for screens and components. Actions and loops import each other's files instead.

export {
  isDataValidForComponent,
  isJourneyAuthenticated,
  journeyDispatchToProps,
  navigateToNextComponent,
} from '@/app/state/navigation/journeyActions';
export { logDismissEvent, logDisplayedEvent } from '@/app/state/navigation/journeyEvents';
export { checkForUpdatedAppVersion } from './appVersionActions';
export {
  clearSyncedScreenshots,
  getPointDetection,
  resetLineDetectionPoints,
  setFieldDimensions,
  setLastCalibrated,
  setLineDetectionPoints,
  setSensorImagePoints,
  setSyncedScreenshots,
  startCalibration,
  startPointDetection,
} from './calibrationActions';
export {
  markInstallAsCompleteOnCamera,
  resetCameraStatus,
  saveCameraStatus,
  saveCameras,
  saveDataIsLoading,
  saveDeviceToken,
  saveJPGImageForPosition,
  setConnectionIssue,
  startPollingCameraStatus,
  stopPollingCameraStatus,
  updateCameraRawImageDownload,
} from './cameraActions';
export {
  connectDeviceToNetwork,
  disconnectDeviceFromNetwork,
  getAvailableNetworks,
  resetConnectingDeviceToNetworkWorkflowState,
  setAvailableNetworkList,
  setAvailableNetworks,
  setConnectingDeviceToNetworkWorkflowState,
  setSelectedNetwork,
} from './cameraNetworkActions';
export {
  connectedToLocalDevice,
  connectingToLocalDevice,
  connectionToLocalDeviceFailed,
  connectToWifi,
  disconnectedFromLocalDevice,
  disconnectFromCameraWifi,
  disconnectFromWifi,
  disconnectFromWifiIfOnline,
  disconnectingFromLocalDevice,
  resetConnectionToDevice,
  setOriginalConnectionFlow,
  startPollingVeyraWifiConnection,
  stopPollingVeyraWifiConnection,
} from './connectionActions';
export { getDeviceStatus, updateLatestStatus } from './deviceStatusActions';
export { getLatestVersion, setLatestDeviceVersion } from './deviceVersionActions';
export { finalizeInstall, getTokenToUse, rawImageStepUpdate } from './finalizeInstall';
export {
  getLatestHeartbeat,
  startPollingInstallationHeartbeat,
  stopPollingInstallationHeartbeat,
} from './heartbeatActions';
export {
  beginCameraSetup,
  dismissNewRecordingToast,
  finishCameraSetup,
  setInstallationInStack,
  setInstallationOutOfStack,
  setOverrideInstallationIsOutdoor,
} from './installationActions';
export {
  initializeInstallation,
  kivoCamOsReleaseFromNotification,
  loadInstallation,
  setInstallationName,
  updateInstallationToVersion,
  updateSyncedTeamSchedulesOnInstallation,
} from './installationDataActions';
export {
  clearWebRtcViewerCredentialsForInstallation,
  fetchWebRtcViewerCredentials,
  startWebRtcViewerSession,
  stopWebRtcViewerSession,
} from './liveViewActions';
export {
  allowNotificationsInSettings,
  allowSystemNotifications,
  allowVeyraNotifications,
  checkSystemPermission,
  deleteARN,
  deletedArnAction,
  refreshNotifications,
  registerDeviceToken,
  registrationSuccess,
  rejectNotificationsInSettings,
  rejectSystemNotifications,
  rejectVeyraNotifications,
  requestedSystemPermission,
  requestSystemPermission,
} from './notificationActions';
export {
  startPollingInstallationData,
  startPollingPublishEvents,
  startPollingStatusHistory,
  stopPollingInstallationData,
  stopPollingPublishEvents,
  stopPollingStatusHistory,
} from './pollingActions';
export {
  setViewedCalibrationInstructions,
  viewedKivoNotificationsPrompt,
  viewedKivoOnboarding,
} from './preferenceActions';
export { onNotification, popNotification } from './pushNotificationActions';
export {
  internalBatteryFromNotification,
  lowBatteryFromNotification,
  overlappingEventFromNotification,
  upcomingEventRestreamInvalidFromNotification,
} from './recordingDeepLinks';
export { showEditRecording } from './recordingFormActions';
export { getPublishEventsForInstallation } from './recordingLoadActions';
export { fetchRestreamDetails } from './restreamActions';
export {
  createSetBaseUrlAction,
  doBackdoor,
  doLoginWithCurrentUser,
  logout,
  onLogin,
  refreshSystemConfigurations,
  setBaseUrl,
  setVeyraWifiCredentials,
} from './sessionActions';
export { getInstallationStatusHistory, setInstallationStatusHistory } from './statusHistoryActions';
export { loadUserData } from './userDataActions';
export { walkthroughViewed } from './walkthroughActions';
