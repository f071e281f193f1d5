/** The names of the parameters that screens hand to each other. */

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
