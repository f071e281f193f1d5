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
  askForCalibrationStatus,
  forgetCalibrationStatus,
  markInstallAsCompleteOnCamera,
  resetCameraStatus,
  saveCameraStatus,
  saveCameras,
  saveDataIsLoading,
  saveDeviceToken,
  saveJPGImageForPosition,
  saveMissingPictures,
  setCameraClock,
  setConnectionIssue,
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
export { isAndroid13PixelDevice, isKeptFromCamera } from './camera/cameraWifi';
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
} from './camera/connectionActions';
export { getDeviceStatus, updateLatestStatus } from './camera/deviceStatusActions';
export { getLatestVersion, setLatestDeviceVersion } from './camera/deviceVersionActions';
export { forgetOtherCamera } from './camera/forgetOtherCamera';
export { getLatestHeartbeat } from './camera/heartbeatActions';
export { type ErrorScreen, getJoinErrorScreen } from './camera/joinErrorScreens';
export { leaveCamera } from './camera/leaveCamera';
export {
  clearWebRtcViewerCredentialsForInstallation,
  fetchWebRtcViewerCredentials,
  startWebRtcViewerSession,
  stopWebRtcViewerSession,
} from './camera/liveViewActions';
export { getLatestNetworkTest, resetNetworkTests } from './camera/networkTestActions';
export { getInstallationStatusHistory, setInstallationStatusHistory } from './camera/statusHistoryActions';
export { waitForConnection } from './camera/waitForConnection';
export { waitForPhoneQuestion } from './camera/waitForPhoneQuestion';
export { checkCameraConnection } from './installation/checkCameraConnection';
export { finalizeInstall, getTokenToUse, rawImageStepUpdate } from './installation/finalizeInstall';
export { finishInstallation } from './installation/finishInstallation';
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
  startPollingCameraStatus,
  startPollingInstallationData,
  startPollingInstallationHeartbeat,
  startPollingPublishEvents,
  startPollingStatusHistory,
  startPollingVeyraWifiConnection,
  stopPollingCameraStatus,
  stopPollingInstallationData,
  stopPollingInstallationHeartbeat,
  stopPollingPublishEvents,
  stopPollingStatusHistory,
  stopPollingVeyraWifiConnection,
} from './loops/pollingActions';
export { askToDiscardChanges } from './recordings/askToDiscardChanges';
export { checkOverlappingRecordingsForNewRecording } from './recordings/checkOverlaps';
export {
  clearEditRecording,
  setInstallationIdOnEditRecording,
  setLengthOnEditRecording,
  setNameOnEditRecording,
  setOpponentTeamAndNameOnEditRecording,
  setRecordingStreamsOnEditRecording,
  setStartDateTimeOnEditRecording,
  setTeamOnEditRecording,
  showEditRecording,
  showInProgressEditRecording,
} from './recordings/editRecordingActions';
export { getChangedFields } from './recordings/getChangedFields';
export {
  dismissError,
  error,
  fetchLivestreamingAccountList,
  livestreamFetchAccountsErrorAlert,
  loadAccounts,
  startLoading,
  stopLoading,
  updateLastAccount,
  updateLastAccountWithNewAccount,
} from './recordings/livestreamAccountActions';
export {
  enableLivestreaming,
  setLivestreamAccountOnEditRecording,
  setLivestreamAccountOnNewRecording,
  setLivestreamDisabledOnEditRecording,
  setLivestreamDisabledOnNewRecording,
  setLivestreamEnabledOnEditRecording,
  setLivestreamEnabledOnNewRecording,
} from './recordings/livestreamChoiceActions';
export {
  clearNewRecording,
  clearOverlappingRecordingsSheet,
  createNewRecording,
  setInstallationIdOnNewRecording,
  setLengthOnNewRecording,
  setNameOnNewRecording,
  setOpponentTeamAndNameOnNewRecording,
  setRecordingStreamsOnNewRecording,
  setShowOpponentRequiredOnNewRecording,
  setStartDateTimeOnNewRecording,
  setTeamOnNewRecording,
  setTypeOnNewRecording,
} from './recordings/newRecordingActions';
export {
  clearSearchResults,
  searchOpponentTeams,
  startSearchLoading,
} from './recordings/opponentSearchActions';
export { deleteRecording, extendRecording, stopRecording } from './recordings/recordingControlActions';
export {
  internalBatteryFromNotification,
  lowBatteryFromNotification,
  overlappingEventFromNotification,
  upcomingEventRestreamInvalidFromNotification,
} from './recordings/recordingDeepLinks';
export { getPublishEventsForInstallation } from './recordings/recordingLoadActions';
export { showFailure } from './recordings/recordingToasts';
export { fetchRestreamDetails, generateShareData, shareRestream } from './recordings/restreamActions';
export { requireOpponent, saveNewRecording } from './recordings/saveNewRecording';
export { validateScheduleEntryCanBeDeleted } from './recordings/scheduleEntryActions';
export { createTermsAcceptance, refreshTermsAcceptance } from './recordings/termsActions';
export { updateRecording } from './recordings/updateRecording';
export {
  displayRemoveAccountAlert,
  displayYouTubeAuthErrorAlert,
  displayYouTubeInfoModalForAccount,
  youTubeRevokeAccount,
  youTubeRevokeErrorAlert,
} from './recordings/youTubeAccountActions';
export {
  displayLiveStreamingTermsAlert,
  youTubeSignIn,
  youTubeSignInErrorAlert,
  youTubeSignInWebViewCancelled,
  youTubeSignInWebViewComplete,
  youTubeSignInWebViewError,
  youTubeStoreAccount,
} from './recordings/youTubeSignInActions';
export { taskWithRetries } from './taskWithRetries';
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
export { loadMissingUserData, loadUserData } from './user/userDataActions';
export { walkthroughViewed } from './user/walkthroughActions';
