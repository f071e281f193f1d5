// Every action of the app, for screens and components. Actions and loops import each other's files instead.

export {
  isDataValidForComponent,
  isJourneyAuthenticated,
  journeyDispatchToProps,
  navigateToNextComponent,
} from '@/app/state/navigation/journeyActions';
export { logDismissEvent, logDisplayedEvent } from '@/app/state/navigation/journeyEvents';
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
} from './camera/calibrationActions';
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
} from './camera/cameraActions';
export {
  connectDeviceToNetwork,
  disconnectDeviceFromNetwork,
  getAvailableNetworks,
  resetConnectingDeviceToNetworkWorkflowState,
  setAvailableNetworkList,
  setAvailableNetworks,
  setConnectingDeviceToNetworkWorkflowState,
  setSelectedNetwork,
} from './camera/cameraNetworkActions';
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
} from './camera/connectionActions';
export { getDeviceStatus, updateLatestStatus } from './camera/deviceStatusActions';
export { getLatestVersion, setLatestDeviceVersion } from './camera/deviceVersionActions';
export {
  getLatestHeartbeat,
  startPollingInstallationHeartbeat,
  stopPollingInstallationHeartbeat,
} from './camera/heartbeatActions';
export { leaveCamera } from './camera/leaveCamera';
export {
  clearWebRtcViewerCredentialsForInstallation,
  fetchWebRtcViewerCredentials,
  startWebRtcViewerSession,
  stopWebRtcViewerSession,
} from './camera/liveViewActions';
export { getInstallationStatusHistory, setInstallationStatusHistory } from './camera/statusHistoryActions';
export { finalizeInstall, getTokenToUse, rawImageStepUpdate } from './installation/finalizeInstall';
export {
  beginCameraSetup,
  dismissNewRecordingToast,
  finishCameraSetup,
  setInstallationInStack,
  setInstallationOutOfStack,
  setOverrideInstallationIsOutdoor,
} from './installation/installationActions';
export {
  initializeInstallation,
  kivoCamOsReleaseFromNotification,
  loadInstallation,
  setInstallationName,
  updateInstallationToVersion,
  updateSyncedTeamSchedulesOnInstallation,
} from './installation/installationDataActions';
export {
  startPollingInstallationData,
  startPollingPublishEvents,
  startPollingStatusHistory,
  stopPollingInstallationData,
  stopPollingPublishEvents,
  stopPollingStatusHistory,
} from './loops/pollingActions';
export {
  internalBatteryFromNotification,
  lowBatteryFromNotification,
  overlappingEventFromNotification,
  upcomingEventRestreamInvalidFromNotification,
} from './recordings/recordingDeepLinks';
export { showEditRecording } from './recordings/recordingFormActions';
export { getPublishEventsForInstallation } from './recordings/recordingLoadActions';
export { fetchRestreamDetails } from './recordings/restreamActions';
export { checkForUpdatedAppVersion } from './user/appVersionActions';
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
} from './user/notificationActions';
export {
  setViewedCalibrationInstructions,
  viewedKivoNotificationsPrompt,
  viewedKivoOnboarding,
} from './user/preferenceActions';
export { onNotification, popNotification } from './user/pushNotificationActions';
export {
  createSetBaseUrlAction,
  doBackdoor,
  doLoginWithCurrentUser,
  logout,
  onLogin,
  refreshSystemConfigurations,
  setBaseUrl,
  setVeyraWifiCredentials,
} from './user/sessionActions';
export { loadUserData } from './user/userDataActions';
export { walkthroughViewed } from './user/walkthroughActions';
