import { website } from './website';

/**
 * The app's texts, grouped by the screen that shows them.
 *
 * A text that begins or ends with a blank is a piece: its screen joins it with a name, a link or
 * another piece. The names of the maker and its products are the same in every language.
 */
export const appTexts = {
  initialPage: {
    installButton: 'Install a Camera',
    loginButton: 'Log in to Ostrel',
    OR: 'OR',
  },
  loginForm: {
    helpText: 'Need help logging in?',
    loggedOut: 'You’ve Been Logged Out',
    recordingMayBeUnsaved: 'Your recording may not have been saved. Please log in again and check.',
  },
  settings: {
    adminSettings: 'Admin Settings',
    appVersionTitle: 'App Version',
    cameraSettings: 'Camera Settings',
    cameraName: 'Camera Name',
    cameraVersion: 'Camera Version',
    deviceId: 'Device ID',
    syncedTeamSchedules: 'Sync Team Schedules',
    connectToBroadcastSoftware: 'Connect to Your Broadcast Software',
    help: 'Help',
    notifications: 'Notifications',
    systemAdmin: 'System Admin',
    settings: 'Settings',
    logOut: 'Log Out',
    getStartedWithVeyra: 'Getting Started With Ostrel Veyra',
    helpAndSupport: 'Help & Support',
    privacyPolicy: 'Privacy Policy',
    callOstrelSupport: 'Call Ostrel Support',
    openSettingsExplanation:
      'Push notifications for Ostrel Veyra are currently disabled on this device. If you’d like to receive push notifications, please enable them in the settings app.',
    notificationsExplanation:
      "We'll provide you with updates on your camera status. You'll also get alerts for each of your team’s automatic recordings.",
    learnMoreAboutOstrelTV: 'Learn more about Powered By OstrelTV',
    liveStreaming: 'Livestreaming',
    liveStreamExplanation:
      'You can livestream from your Veyra camera to YouTube by signing in and linking your accounts.',
    liveStreamFooter:
      'Once accounts are linked, you can choose to livestream each event when setting up the recording.',
    liveStreamConnect:
      'Please connect to an available network to manage your livestream accounts and preferences.',
    selectASchool: 'Select a school to view accounts',
    poweredByOstrelTV: 'Powered by OstrelTV',
    contactOstrelTvText: 'Contact Ostrel for a channel powered by OstrelTV',
    sendMeUpdatesAndAlerts: 'Send me updates and alerts',
    openAppSettings: 'Open App Settings',
    signInAndLinkAccounts: 'Sign In & Link Your Accounts',
    youtubeLive: 'YouTube Live',
    platformNotImplemented: 'Platform not implemented yet',
    broadcast: {
      basketballEvents: 'Basketball Events',
      greyloomProductionTruck: 'Greyloom Production Truck',
      broadcast: 'Broadcast',
      choosingBroadcast: 'Choosing Broadcast',
      default: 'Default',
      ethernetWarningSubtitle: 'Please connect to ethernet to manage your broadcast software.',
      help: 'Help',
      obs: 'OBS',
      optional: 'Optional',
      otherEvents: 'Other Events',
      setupTutorials: 'Setup Tutorials',
      soccerEvents: 'Soccer Events',
      streamUrl: 'Stream URL',
      streamUrls: 'Stream URLs',
      streamUrlsExplanation:
        'Add the exact, case sensitive stream URL to your broadcast software to connect. Make sure the URL matches the angles you have selected.',
      streamUrlsExplanationFull:
        'Add the exact, case sensitive stream URL to your broadcast software to connect. For more help, see the setup tutorials. Make sure the URL matches the angles you have selected.',
      technicalRequirements: 'Technical Requirements',
      volleyballEvents: 'Volleyball Events',
      wirecast: 'Wirecast',
    },
    cameraUpdate: {
      headerTitle: 'Update Software',
      cameraSoftwareUpToDateTitle: 'Your camera software is up to date.',
    },
    backdoor: {
      authFailed: 'Authentification Failed',
      backdoorSuccess: 'Backdoor succeeded. Restart app.',
      fieldsNotComplete: 'All fields must be completed',
      noAuthFailed: 'Backdoor failed. No authenticated user.',
      backdoorUserID: 'Backdoor User ID',
      adminEmail: 'Admin Email',
      adminPassword: 'Admin Password',
      backdooringIn: 'Backdooring In',
      backdoorIn: 'Backdoor In',
      backdoor: 'Backdoor',
    },
    serverConfig: {
      restartApp: 'Completely restart the app in order to apply your settings.',
      set: 'Set',
      currentURL: 'Current URL',
      cameraWifi: 'Camera wifi',
      cameraWifiPassword: 'Camera wifi password',
      recentlyUsed: 'Recently Used:',
      serverConfig: 'Server Config',
    },
    crashAndLog: {
      crashJS: 'Crash JS',
      crashNative: 'crash Native',
      logUsageToSumo: 'Log usage to Sumo',
      logErrorToSumo: 'Log error to Sumo',
      sendEntryMessage: 'Send Entry Message',
      resetKivoOnboardingPref: 'Reset Viewed Kivo Onboarding Preference',
      resetKivoNotificationPref: 'Reset Viewed Kivo Notifications Prompt Preference',
      crashAndLog: 'Crash and Log',
    },
    networkInformation: {
      networkInformation: 'Network Information',
      publicIP: 'Public IP',
      privateIP: 'Private IP',
      ethernetMAC: 'Ethernet MAC',
      wirelessMAC: 'Wi-Fi MAC',
      wifiNetwork: 'Wi-Fi Network',
      notOnWifi: 'Network Name',
      notConnected: 'Not Connected',
    },
  },
  recordingCrud: {
    addNonOstrelOpponentButtonText: 'Add {{opponentName}} as a non-Ostrel opponent',
    addRecordingIndoorOutdoor: 'Add New Recording',
    adjustRecordingAngles: 'Adjust Recording Angles',
    angleSectionHeader: 'Select Angle',
    camera: 'Camera',
    currentlyRecording: 'Currently Recording',
    eventAdded: 'Event added to {{installationName}}',
    eventMovedToLocation: 'Event moved to {{installationName}}',
    eventUpdated: 'Event Updated',
    veyraCamera: 'Veyra Camera',
    veyraVideoMuted:
      "The camera's microphone is muted for this team. Please contact Ostrel Support if you need to change this.",
    veyraVideoMutedWithExternalMic:
      "The camera's microphone is muted for this team. Please contact Ostrel Support if you need to change this. External mics will still capture audio.",
    installationSelectionHeader: 'Camera Location',
    lengthSectionHeader: 'When & How Long',
    linkYouTubeAccount: 'Link a YouTube Account',
    youtubeAttention:
      "Some of your YouTube channels need attention. You won't be able to stream to these channels until the issues are resolved.",
    liveStreamActiveSubtitle: 'This event is livestreaming now.',
    couldNotRemoveAccount: 'Couldn’t Remove Account',
    wouldYouLikeToTryAgain: 'Would you like to try again?',
    retry: 'Retry',
    streamingAccountError: 'Streaming Account Error',
    unableToGetStreamingAccounts: "We've been unable to get your streaming accounts, please try again.",
    couldNotLinkAccount: "Couldn't Link Account",
    errorLinkingAccount: 'There was an error linking your account. Would you like to try again?',
    tryAgain: 'Try Again',
    authorizationError: 'Authorization Error',
    youtubeAccountReauthorizeMessage:
      'This YouTube account needs to be reauthorized before you can stream to it.',
    reauthorizeAccount: 'Reauthorize Account',
    removeAccount: 'Remove Account',
    ignoreForNow: 'Ignore for Now',
    view: 'View',
    removeYoutubeAccount: 'Remove Youtube account?',
    removeAccountConfirm: 'Are you sure you want to remove ',
    upcomingEventsWillNotStream: 'All upcoming events set to stream to this account will not stream.',
    editRecording: 'Edit Recording',
    game: 'Game',
    practice: 'Practice',
    edit: 'Edit',
    livestreaming: 'livestreaming',
    checkOut: 'Check out ',
    nowAt: 'now at ',
    shareYourLivestreamWithPAndF: 'Share your livestream with parents and fans.',
    streamingOn: 'Streaming on ',
    willStreamOn: 'Will stream on ',
    'error:': 'Error: ',
    liveStreamConnect: 'Connect to a Network',
    liveStreamConnectSubtitle: 'You must be connected to a network to livestream.',
    liveStreamingSectionHeader: 'Set up Livestream',
    liveStreamingHeader: 'Livestreaming',
    livestreamNoneSelected: 'None',
    liveStreamOnlyForGamesShort: 'Games Only',
    liveStreamOnlyForGamesSubtitle:
      'Only games can be livestreamed over mobile data. To livestream a practice, connect the camera to Wi-Fi or ethernet.',
    livestreamText: 'Livestream',
    livestreamThisEventText: 'Livestream This Event',
    livestreamSelectorText:
      'Livestream from your Veyra camera to a channel powered by OstrelTV or your YouTube account. It may take a few minutes for the stream to be viewable.',
    startStreaming: 'Start Streaming',
    startStreamingConfirm: 'Are you sure you want to start streaming this event?',
    start: 'Start',
    stopStreaming: 'Stop Streaming',
    stopStreamingConfirm: 'Are you sure you want to stop streaming this event?',
    updateRecording: 'Update Recording',
    cancel: 'Cancel',
    thisEventOverlapsEvent: 'This event overlaps another event.',
    livestreamOstrelTVSelectorText:
      'Livestream from your Veyra camera to a channel powered by OstrelTV. It may take a few minutes for the stream to be viewable.',
    poweredByOstrelTVText: 'Powered by OstrelTV',
    youtubeText: 'YouTube',
    contactOstrelTvText: 'Contact Ostrel for a channel powered by OstrelTV',
    maximumRecordingAngles: 'A maximum of four recording angles is allowed.',
    minimumRecordingAngles: 'At least one recording angle is required.',
    nameSectionHeader: 'Title of Recording',
    playingSectionHeader: "Who's Playing",
    newRecordingCreated: 'New Recording Created',
    newRecordingNotLivestreamed: 'New Recording Created. It won’t be livestreamed.',
    newRecordingErrorBanner: 'Unable to save changes, please try again.',
    selectOpponentText: 'Select an opponent',
    nonOstrelOpponentSubtleText: 'Only add opponents that don’t appear in your search results.',
    NonOstrelOpponentWarningText:
      "Some Ostrel features will not work for manually added opponents. Make sure this opponent isn't listed already.",
    pleaseSelectOpponentText: 'Please select an opponent',
    teamWithoutSeason: `To schedule games, this team needs a current season. Add one on ${website}, or record a practice.`,
    noSearchResultsItemText: 'No Results',
    opponentText: 'Opponent',
    publishEventDeleted: '{{publishEventTitle}} deleted',
    staticAngleDescription: 'Static angles are fixed on a specific area, and can be captured for any event.',
    staticAngleTitle: 'Static Angles',
    startRecordingKivo: 'Start New Recording',
    tacticalAngleDescription: 'Tactical angles follow the play and are only available for certain events.',
    tacticalAngleTitle: 'Tracking (Tactical) Angle',
    extraWideTactical: 'Extra Wide Tactical',
    leftHalf: 'Left Half',
    left: 'Left',
    rightHalf: 'Right Half',
    right: 'Right',
    tactical: 'Tactical',
    eventIsDeleted: 'This event has been deleted.',
    eventIsElsewhere: 'This event has been moved to another camera.',
    eventIsOver: 'This event is over. Its livestream can no longer be changed.',
    eventHasStarted: 'This event has already started. It can no longer be moved or deleted.',
    unableToSaveChanges: 'Unable to save changes, please try again.',
    changesNotSaved: 'Your changes were not saved.',
    viewEvent: 'View event',
    whichAngles: 'Which angles to Record',
    whichAnglesSubtitle:
      "Your camera will automatically capture multiple fixed angles as well as a sport-specific angle, but you can adjust the angles you'd like to record here.",
    whichAngleToLivestream: 'Which angle to Livestream',
    whichTeam: 'Team',
    linkedScheduleEntryInfo: 'Includes the following: ',
    deleteEventNotice: 'Deleting this event will also delete all data, stats, and video tied to it.',
    deleteEventHeader: 'Are you sure you want to delete?',
    closeSheetButton: 'Cancel',
    deleteEventButton: 'Delete',
    uploading: 'Uploading',
    percentSign: '%',
    recordingStoppedPart: ' recording stopped',
    recordingStoppedFull: 'Recording stopped',
    recordingExtendedPart: ' recording extended',
    recordingExtendedFull: 'Recording extended',
    unableToStop1: 'Unable To Stop',
    unableToStop2: 'We were unable to stop your recording, please try again.',
    retryConfirm: 'Retry',
    unableToExtend1: 'Unable To Extend',
    unableToExtend2: 'We were unable to extend your recording, please try again.',
    stopGameText: 'Are you sure you want to stop the recording of your game ',
    questionMark: '?',
    stopRecordingText: 'Are you sure you want to stop this recording?',
    stopRecordingAlert: 'Stop Recording',
    stop: 'Stop',
    recording: 'Recording',
    extend: 'Extend',
    share: 'Share',
    notUploaded: 'Not uploaded',
    uploaded: 'Uploaded',
    failed: 'Failed',
    unknown: 'Unknown',
    needPermissions1: 'You Need Permission',
    needPermissions2: "To edit this event, you'll need to be added to the team.",
    okay: 'Okay',
    waitForYoutube: 'Waiting for YouTube to enable livestreaming',
    unableToStream: 'Unable to stream',
    micMuted: 'Microphone Muted',
    overlappingEvents: 'Overlapping Events',
    existingEvent: 'Existing Event',
    updatedEvent: 'Updated Event',
    newEvent: 'New Event',
    ifUpdateEvent: "If you update this event, we'll notify the team with an existing event.",
    ifAddEvent: "If you add this event, we'll notify the team with an existing event.",
    eventsWillRecordUpload: "All events will be recorded and uploaded to each team's respective library.",
    editEvent: 'Edit Event',
    editNewEvent: 'Edit New Event',
    updateEvent: 'Update Event',
    addNewEvent: 'Add New Event',
    team: 'Team',
    extend90Min: 'Extend by 90 Minutes',
    extend60Min: 'Extend by 60 Minutes',
    extend30Min: 'Extend by 30 Minutes',
    recordingLength: {
      minutes: 'Minutes',
      now: 'Now',
      startNow: 'Start Now',
      time: 'Time',
      length: 'Length',
    },
  },
  opponentSelector: {
    searchInputPlaceholder: 'Search for an opponent',
    resultsSectionHeader: 'Results',
    otherSectionHeader: 'Other',
  },
  syncedTeamSchedules: {
    details:
      'Select teams to sync their Ostrel schedules to your {{cameraModel}}. Other events can still be captured ad-hoc using the Ostrel Veyra app.',
    toastErrorMessage: 'There was a problem saving your changes.',
    header: 'Sync Team Schedules',
    outdoorVeyraCamera: 'Outdoor Veyra camera',
    indoorVeyraCamera: 'Indoor Veyra camera',
    cantSaveChanges: 'Unable to save changes, please try again.',
    save: 'Save',
  },
  setName: {
    cameraNameLabel: 'Camera Name',
    done: 'Done',
    fixedCameraDetails: 'We recommend using the location of your camera.',
    fixedCameraInputPlaceholder: 'East Gym',
    kivoCameraDetails: 'We recommend using the name of your team or club.',
    kivoCameraInputPlaceholder: 'Ostrel FC 07 Boys Elite',
    nameYourCameraTitle: 'Name Your Camera',
    unableToSaveError: 'Unable to save changes, please try again.',
  },
  newFeature: {
    sheet: {
      header: 'New Feature',
      livestreamMenu: {
        title: 'Livestream To Palvecast, Powered by OstrelTV',
        upperText: "It's just like streaming to YouTube, but with more control.",
      },
      livestreamSelector: {
        upperText:
          'When scheduling a game, simply tap on the livestreaming menu and select your account powered by OstrelTV.',
        lowerText: "Don't have an account powered by OstrelTV? Contact Ostrel to get started.",
      },
    },
    notice: {
      installation: {
        header: "We've added a new livestream option.",
        text: 'You can now stream games to an account powered by OstrelTV from the Veyra app. Tap to learn more.',
      },
    },
  },
  installation: {
    list: {
      unavailableMessage: 'Veyra Kivo is only available for select sports.',
    },
    card: {
      connect: 'Connect',
      connectViaCloud: 'Online',
      kivoDescription: 'Veyra Kivo',
      install: 'Install',
      recording: 'Recording in Progress',
      setup: 'Setup',
      update: 'Update',
    },
    publishEventList: {
      noScheduledRecordings: 'No Scheduled Recordings',
      kivoReady: 'Your Camera is Ready to Record',
      kivoPlaceholder: 'To record now, tap the blue + button below.',
      automaticallyRecordLiveStreamEnabled: `Automatically record and upload by adding home games to your team’s schedule on ${website}. To record or livestream now, tap the blue + button below.`,
      automaticallyRecordLiveStreamDisabled: `Automatically record and upload by adding home games to your team’s schedule on ${website}. To record now, tap the blue + button below.`,
      toastErrorMessage: 'There was a problem loading your scheduled recordings.',
    },
    issues: {
      networkIssues: {
        networkIssues: 'Network Issues',
        shareIssues: 'Share Issues',
        ostrelVeyraIssues: 'Ostrel Veyra Issues',
      },
      offline: {
        cameraConnectionIssue: 'Camera Connection Issue',
        unableToCommunicate:
          "We're unable to communicate with your camera. Check the light on the front and pick the corresponding option below.",
        noLight: 'No Light',
        yellowLight: 'Yellow Light',
        redLight: 'Red Light',
        callPrompt:
          'If you believe you are seeing this in error and should have access to a camera, call support at',
        noCamerasFound: 'No Cameras Found',
      },
      troubleshooting: {
        noLights: {
          noPower: 'No Power',
          connectPowerSource:
            'Make sure your camera is connected to a power source. If it is, unplug it and plug back in. If the problem persists, please call Ostrel Support.',
          callOstrelSupport: 'Call Ostrel Support',
        },
        yellowLights: {
          networkIssue: 'Network Issue',
          plugEthernet:
            'Make sure that the ethernet cable is plugged into your camera and that your IT department has allowed it to access your network.',
          viewITDoc: 'View IT Documentation',
          shareITDoc: 'Share IT Documentation',
          veyraMinRequirements: 'Ostrel Veyra Minimum Requirements',
        },
        yellowLightsInstallOverWifi: {
          connectionError: 'Wi-Fi Connection Error',
          makeSureNearCamera:
            "Make sure you're near the camera, then try to reconnect. Call Ostrel Support if the problem continues.",
          tryAgain: 'Try Again',
          callOstrelSupport: 'Call Ostrel Support',
        },
        redLights: {
          cameraIssue: 'Camera Issue',
          problemWithCameraMessage:
            "There's a problem with your camera that may need our attention. Try unplugging the camera and plugging it back in, but if the issue continues, please call Ostrel Support.",
          callOstrelSupport: 'Call Ostrel Support',
        },
        WifiUnableToConnect: {
          tryAgain: 'Try Again',
          unableToConnect: 'Unable to Connect',
          tryUnplugCamera:
            'Try unplugging the camera from power for one minute, then plug the camera back in.',
          ifProblemPersists: 'If the problem persists, please contact Ostrel Support.',
        },
      },
    },
  },
  update: {
    connectCameraToUpdateTitle: 'Connect Camera to Update',
    newSoftwareVersionTitle: 'New Software Version: {{newSoftwareVersion}}',
    confirmCameraUpdateRequirementsDetails:
      'To update the camera to the latest software, please plug your camera into a router using an ethernet cable and confirm the following:',
    connectCameraToWifiButton: 'Connect Camera to Wi-Fi',
    updateSoftwareButton: 'Update Software',
    tryAgainButton: 'Try Again',
    continueButton: 'Continue',
    closeButton: 'Close',
    callSupportButton: 'Call Ostrel Support',
    cameraIsUpdatingTitle: 'Camera is Updating',
    cameraIsUpdatingDetailEmphasized:
      'Keep the camera on and plugged into power. Do not unplug the camera during the update.',
    cameraIsUpdatingDetail: 'It will reboot to complete. You can leave the app during the update.',
    cameraIsUpdatingSpinnerText: 'The update should take about 5 minutes.',
    unableToUpdateKivoTitle: 'Unable to Update Kivo',
    unableToUpdateKivoDetail: 'The camera was unable to update. Please contact Ostrel Support.',
    unableToInitializeKivoTitle: 'Camera Not Ready',
    unableToInitializeKivoDetail: 'There was an issue marking your camera as ready, please tap Try Again.',
    updateCompleteTitle: 'Update Complete',
    updateCompleteDetail: 'Thank you for updating your camera.',
    statusChecks: {
      finishedRecording: 'No recording in progress or scheduled',
      recordingInProgress: 'Recording in progress or scheduled',
      finishedUploading: 'No upload in progress',
      uploadInProgress: 'Upload in progress',
      cameraIsConnected: 'Camera is connected to internet',
      cameraNotConnected: 'Camera must be connected to internet',
      cameraBatteryPluggedIn: 'Camera is plugged into power',
      cameraBatteryNotPluggedIn: 'Camera must be plugged into power',
      cameraBatteryMin: 'Camera battery at least {{percent}}% charged',
      cameraBatteryLow: 'Camera battery must be at least {{percent}}% charged',
      cameraBatteryCurrentCharge: 'Currently at {{percent}}%',
    },
    firstUpdate: {
      updateCompleteTitle: 'Your Camera is Up to Date',
      updateCompleteDetail: 'Please continue with the setup steps.',
    },
  },
  calibration: {
    continue: 'Continue',
    failed: {
      message: 'There was a problem with this calibration, please try again.',
      button: 'Retry Calibration',
    },
    selectPitchSize: {
      title: 'Select Pitch Size',
      content: 'Choose what pitch size your game or practice will be taking place on.',
      detail: '(Average pitch size)',
    },
    pitchSizes: {
      '11v11': {
        name: 'Standard (11 v 11)',
        description: '(105×68 meters, 115×74 yards)',
      },
      '9v9': {
        name: 'Mid-Size (9 v 9)',
        description: '(73×45 meters, 80×49 yards)',
      },
      '7v7': {
        name: 'Small-Sided (7 v 7)',
        description: '(55×36.5 meters, 60×40 yards)',
      },
      '5v5': {
        name: 'Mini (5 v 5)',
        description: '(36.5×27.5 meters, 40×30 yards)',
      },
    },
    kivoAngle: {
      default: {
        prompt:
          'Make sure you can see all four pitch corners. If a corner is out of frame, please adjust your tripod.',
        primaryAction: 'Continue',
      },
      settingUpConnection: 'Setting up connection',
      connectingToCamera: 'Connecting to camera',
      loadingVideoPreview: 'Loading video preview',
    },
    pointPlotting: {
      plottingPinText: 'Drag',
      tutorial: {
        prompt: 'Drag the top of the arrow to the corner described. Pinch to zoom in and adjust.',
        primaryAction: 'Got it',
      },
      header: {
        nextButton: 'Next',
        far: 'Far Corner',
        near: 'Near Corner',
      },
      inaccuratePointsAlert: {
        text: 'Kivo detected that {{inaccuratePointCount}} of the pitch corners may be inaccurately placed. Would you like to adjust those corners?',
        reviewCornersButton: 'Review and Edit Corners',
        continueWithoutReviewButton: 'Continue Without Review',
      },
    },
    inProgress: {
      upToAMinute: 'Calibration may take up to a minute.',
      almostFinished: 'Calibration is almost finished.',
    },
    stepIterate: {
      step: 'Step',
      of: 'of',
    },
    setupTripod: {
      title: 'Secure the Tripod and Raise the Camera',
      content:
        'Prevent the tripod from falling using the stabilization ropes or sandbag. Raise the camera before continuing.',
      continueButton: 'Continue',
    },
    poorNetworkPerformance: {
      takingTooLong:
        "Your {{connectionType}} connection is poor. Do you want to connect directly to the camera's Wi-Fi?",
      connectDirectly: 'Yes, Connect Directly',
      continueWaiting: 'No, Keep Trying',
    },
  },
  tabbedInstallation: {
    tabs: {
      record: 'Record',
      recordings: 'Recordings',
      cameraStatus: 'Camera Status',
    },
    record: {
      needToCalibrate: {
        header: 'Calibrate to Start a Recording',
        message: 'To record or livestream now, calibrate your camera to the field.',
        action: 'Calibrate Camera',
      },
      readyToRecord: {
        header: 'Your Camera is Ready to Record',
        message: 'To start a new recording or livestream tap the button below.',
        primaryAction: 'Start Recording',
        secondaryAction: 'Recalibrate',
      },
    },
    recordings: {
      header: 'No Past Recordings',
      message:
        'After recording, check back here for the status of your uploads. To start a new recording, tap ',
    },
    externalBatteryConnectionCheck: {
      title: 'Connect Camera to External Battery',
      content:
        'To increase the security of your USB-C cable, loop the USB-C cable around the angle adapter and use velcro cables ties to secure the cable to the top tripod section.',
      continueButton: 'Continue',
      statusChecks: {
        cameraBatteryPluggedIn: 'Connected to Battery',
        cameraBatteryNotPluggedIn: 'Detecting Power',
      },
    },
    batteryStatusNotifications: {
      connected: 'Your camera is connected to the external battery.',
      disconnected: 'Please plug in the external battery in order to record.',
      learnMoreButton: 'Learn More',
      lowBatteryTitle: 'Low battery: Only {{percent}}% left.',
      lowBatteryText: 'Plug in the external battery to keep recording.',
    },
    connecting: {
      connectingToCamera: 'Connecting to camera',
      connectingToCameraLongRunning: 'This may take up to a minute',
    },
  },
  connection: {
    apErrorButtonText: 'Reconnect to Kivo',
    apErrorCta: "Please reconnect and tap 'Join' to continue",
    apErrorDetail:
      'While trying to connect your camera to an external network, your phone was disconnected from the Veyra Wi-Fi.',
    apErrorHeadline: 'Phone Disconnected from Kivo',
    veyraWifiLost1: 'Veyra Wi-Fi Connection Lost',
    veyraWifiLost2: 'Tap “Join” when prompted.',
    buttonCondensedText: 'Connect to Wi-Fi',
    buttonDisconnect: 'Disconnect',
    buttonRetryConnection: 'Retry Connection',
    buttonText: 'Connect Kivo to Wi-Fi Network',
    buttonTryAgain: 'Try Again',
    checking: "We are checking your camera's connection.",
    connectHeader: 'Connect Camera to Network',
    connecting: 'Connecting to your camera.',
    cta: 'Connect your Veyra Kivo camera to a network in order to upload.',
    disconnecting: 'Disconnecting from {{networkName}}.',
    enterPassword: 'Enter Wi-Fi Password',
    password: 'Password',
    error:
      'Sorry, there was a problem connecting to {{networkName}}. Try again or go back to select a different network.',
    errorHeader: 'Unable to Connect to Network',
    incorrectPassword: 'The password was incorrect. Please try again or select a different network.',
    informationText:
      'To upload video to Ostrel please connect the camera to a network or plug into ethernet.',
    toastConnectionSuccessMessage: '{{installationName}} has successfully connected to {{networkName}}',
    informationTextPaid4g:
      'To upload practice recordings to Ostrel, please connect the camera to a network or plug into ethernet.',
    networkConnectedText: 'Connected',
    noNetworks: 'No Networks Found',
    noNetworksDetails:
      "Your camera couldn't find any wireless networks within range. Check that your camera is turned on. To see an updated list, tap 'Try Again'.",
    problemRetrievingNetworks: 'Camera Unable to Connect',
    problemRetrievingNetworksDetails:
      "Your camera had an issue retrieving a list of wireless networks. Check that your camera is turned on. To see an updated list, tap 'Try Again'.",
    searching: 'Searching for available networks.',
    // Never translated: the connection flows recognise the failure by this text.
    localNetworkUnreachable: 'Local network is unreachable',
    invalidState: {
      title: 'Something Went Wrong',
      details: 'Go back, then try connecting your camera to the network again.',
    },
    networkTypes: {
      '4G': '4G',
      ethernet: 'ethernet',
    },
  },
  installationInstall: {
    chooseCameraTitle: 'Choose a Camera To Install',
    indoorCamera: 'Indoor Camera',
    outdoorCamera: 'Outdoor Camera',
    kivoCamera: 'Kivo Camera',
    install: 'Install',
    kivoInstall: 'Log In to Set Up',
    stayOnScreen: 'Please stay on this screen.',
    waitAFewMoments: 'This may take a few moments.',
    unableToFinalize: 'Unable to Finalize Installation',
    connectToWifi: 'Connect to Wi-Fi or your cellular data to send the images to Ostrel.',
    tryAgain: 'Try Again',
    getReadyToInstall: 'Get ready to install the camera',
    grabInstallationMaterials:
      'Grab your installation guide (included in the box) and any other materials you might need.',
    installWithPartner: 'For safety, please install with a partner.',
    getStarted: 'Get Started',
    installCamera: 'Install Camera',
    statusHeaders: {
      cameraOffline: 'Camera Offline',
      recording: 'Recording',
      cameraErrors: 'Camera Errors',
      cameraIssues: 'Camera Issues',
      cameraAwaitingActivation: 'Camera Awaiting Activation',
      readyForInstall: 'Ready for Install',
      cameraReady: 'Camera Ready',
    },
  },
  initialization: {
    notRightNowButton: 'Not Right Now',
    allowNotifications: {
      allowedDetails: "You're all set. We'll let you know when your camera needs your attention.",
      continueButtonText: 'Continue',
      rejectedDetails:
        "We can't reach you when your camera needs your attention. To get alerts, turn on notifications in your phone's settings.",
      title: 'Allow Notifications',
      turnOnNotifs: 'Turn On Notifications',
      notYet: 'Not Yet',
      notifsTurned: 'Notifications Turned',
      on: 'On',
      off: 'Off',
    },
    livestreamingSetup: {
      description:
        "Once your Veyra camera is installed and ready to go, you'll be able to select which games you'd like to livestream to YouTube Live.",
      buttonConfirm: 'Continue',
      buttonDecline: 'Not Right Now',
      connectYoutubeAccount: 'Connect Youtube Account',
      controlGamesLivestreamedTitle: 'Control which games you livestream',
      controlGamesLivestreamedDescription1: 'Toggle livestreaming on or off for any upcoming game.',
      controlGamesLivestreamedDescription2: 'You can also set up ',
      controlGamesLivestreamedDescription3: 'livestreaming for any new recording you add with the ',
      controlGamesLivestreamedDescription4: ' button.',
      setUpLivestreaming: 'Set Up Livestreaming',
      youtubeAccountSetupDescription: "Connect to your school's YouTube account to livestream games.",
      youtubeConnectSuccess: 'You successfully connected your YouTube account!',
      checkYoutubeAccountStatusToResolve:
        "Go to www.youtube.com to check your account's status and resolve the issue.",
      errors: {
        youtubeSetupIssueDescription1: 'There is an issue with your ',
        youtubeSetupIssueDescription2: ' YouTube account. ',
        youtubeSetupIssueDescription3: 'Follow the steps below to resolve the issue.',
        youtubeSetupIssueLearnMoreDescription1:
          'Make sure to enable livestreaming and verify your YouTube account before trying to connect.',
        youtubeSetupIssueLearnMoreDescription2: ' YouTube may take up to 24 hours to complete this process.',
        youtubeSetupIssueExtraInfoDescription1:
          "Connecting to Youtube won't automatically livestream anything. ",
        youtubeSetupIssueExtraInfoDescription2: 'Only approved games will livestream from your Veyra camera.',
        livestreamingIssue: 'Livestreaming Issue',
      },
    },
    notificationsPage: {
      title: 'Never Miss a Game',
      details: "Turn on notifications and we'll tell you when your camera needs your attention.",
      continueButton: 'Continue',
      allowButton: 'Turn On Notifications',
    },
    start: {
      button: 'Get Started',
      headline: 'Welcome, {{name}}',
      details: "Let's set up your camera so you're ready to record games.",
      save: 'Save',
    },
    setup: {
      instructionsList1: 'Make sure the camera is in a stable spot with a clear view of the ',
      instructionsList2:
        'You’ll be able to see through the camera’s lenses to make sure it’s positioned properly.',
      prepareToAdjust: 'Prepare to Adjust the Camera',
      buttonConfirm: 'Continue',
      indoorDetails: 'Pull out the pins to tilt your camera until the center of the court is visible.',
      outdoorDetails1:
        'Loosen the knob on the side of the camera and slide the latch open. Rotate the camera so that the field is visible, then tighten the knob and close the latch.',
      outdoorDetails2: 'To prevent shaky video, make sure the latch is fully closed.',
      fieldLinesDetails1: 'Field lines should not be blocked by people or equipment.',
      fieldLinesDetails2:
        'If the lines are faded, you may need to repaint them or place cones at each yard line.',
      areFieldLinesVisible: 'Are the field lines visible?',
      leftCornerDetails:
        "Make sure there aren't any people or pieces of equipment blocking the camera's view.",
      isLeftCornerVisible: 'Is the near or far corner blocked by anything?',
      sidelineDetails1: "If you can't see it, try tilting your camera down slightly.",
      sidelineDetails2:
        "If it's still not visible, you may need to remount your camera in a different location.",
      isSidelineVisible: 'Can you see the near sideline?',
      noObstructionsDetails1:
        "The camera's view shouldn't be blocked by people, banners, equipment, or railings.",
      noObstructionsDetails2:
        'If you can see permanent fixtures like railings, you may need to remount your camera in a different location.',
      isCameraViewBlocked: "Is the camera's view blocked?",
      rightCornerDetails:
        "Make sure there aren't any people or pieces of equipment blocking the camera's view.",
      isRightCornerVisible: 'Is the near or far corner blocked by anything?',
      confirmCameraSetup: 'Confirm Camera Setup',
      theImageHas: 'The image has',
      bothImagesHave: 'Both images have',
      three: 'three',
      four: 'four',
      five: 'five',
      ofThe: 'of the',
      numOfImagesString1: 'All ',
      numOfImagesString2: ' images have',
      aValue: ' a clear view.',
      bValue: 'The field lines are visible or yard lines are marked with cones.',
      cValue: 'The sidelines are in view.',
      dValue: "The camera's view is not blocked by equipment or fixtures.",
      completeSetupConfirm: 'Complete Setup',
      retakeImagesConfirm: 'Retake Images',
      ostrelHasBeenNotified: 'Ostrel Has Been Notified',
      waitingForActivationHeader: "Your Camera's Almost Ready",
      waitingForActivationDetails1:
        "We're setting up your camera on our end. We need 24 hours to ensure your camera is ready for filming.",
      waitingForActivationDetails2: 'We’ll notify you once it’s good to go.',
      unabletoActivateHeader: "We're Unable to Activate Your Camera",
      unableToActivateDetails: 'Tap the banner above to identify how to fix the issue.',
      activationSuccess: 'You have successfully completed activation, thank you!',
      dayWaitNeeded: 'We need 24 hours to ensure your camera is ready for filming.',
      willNotifyOnceReady: 'No need to contact us, we will notify you once your camera is ready.',
      continue: 'Continue',
      close: 'Close',
      pluginCamera: 'Plug In the Camera',
      tiltCameraUp: 'Tilt the camera all the way up so you have access to the cable ports.',
      plugEthernetIntoOrangePort:
        'Plug the ethernet cable into the orange "Data" port, and then plug in the power cable.',
      tiltCameraDown:
        'Tilt the camera back down. If the light on your camera turns yellow, wait 30 seconds, then continue. If not, tap here.',
      tapHere: 'tap here',
      activateCamera: 'Activate the Camera',
      connectCameraInstructions1:
        'Follow the steps on the next screens to connect the camera to the Ostrel Veyra Wi-Fi.',
      connectCameraInstructions2:
        'Make sure you stay within reach of the camera. After connecting, you will need to tilt the camera so that it has a clear view of the field.',
      mountCamera: 'Mount the Camera',
      installCamera: 'Install the Camera',
      mountIndoorInstructions1: 'Slide the mount wings into the slots on the back of the camera.',
      mountIndoorInstructions2:
        'Pull out the large pins on either side of the camera to slide it fully onto the mount.',
      mountIndoorInstructions3: 'You can now tilt it up and down. Releasing the pins locks it in place.',
      mountOutdoorInstructions1:
        'Slide the camera arm onto the mounting plate. Secure with the included hardware. Using the security cable, fasten to a stable structure.',
      mountOutdoorInstructions2:
        'Plug the power cable into the wall outlet. Plug the blue ethernet cable into the port labeled “Network” and into the wall.',
      mountOutdoorInstructions3:
        'For Tembrook, plug the white ethernet cable into the port labeled “Accessory”.',
      mountOutdoorInstructions4:
        'To add commentary to your livestreams, plug a 3.5mm audio cord into the port labeled “Audio In”.',
      installMountIndoorTitle: 'Install the Mount',
      installMountIndoorInstructions1:
        'Make sure the mounting location matches the height and distance requirements.',
      installMountIndoorInstructions2: 'Ensure the mount is level.',
      installMountIndoorInstructions3:
        'Install the mount using the hardware provided for your mounting surface material.',
      HTActionText: 'height and distance requirements',
      installMountOutdoorTitle: 'Install the Mounting Plate',
      installMountOutdoorInstructions1:
        'Install the plate on a stable surface that meets our height and distance requirements.',
      installMountOutdoorInstructions2:
        'Use a level to mark where to drill your holes. Position the plate with small arrow pointing up.',
      installMountOutdoorInstructions3: 'Secure the plate using the hardware for your mounting surface.',
    },
    connection: {
      allow: 'Allow',
      join: 'Join',
      preConnectedNetwork1:
        "Stay next to the camera and connect to its Wi-Fi network. You don't need a password to do this, just tap ",
      preConnectedNetwork2: ' when prompted.',
      cantConnectString:
        "If you can’t connect, wait 60 seconds, then try again. If that doesn't work, tap here.",
      iosConnectionFailedString1:
        'To connect to the camera, the Ostrel Veyra App needs access to devices on your local network. Enable Ostrel Veyra access in your device settings to continue (Settings > Privacy > Local Network).',
      iosConnectionFailedString2: 'For more help, visit our support pages.',
      androidConnectionFailedString1:
        "We couldn't verify the connection to your camera. Please wait 60 seconds, then try again.",
      androidConnectionFailedString2: 'For more help, visit our support pages.',
      cameraConnectionError: 'Camera Connection Error',
    },
    walkthrough: {
      cameraControls: {
        new: 'New',
        gotIt: 'Got It',
        adjustTeamsRecorded: 'Choose the Teams Your Camera Records Automatically',
        selectYourTeams:
          "Select the teams whose games you want to record. You can change your selection and your camera's name at any time in the settings.",
      },
      details: 'Here are a few tips to get the most out of your camera.',
    },
  },
  notificationPrompt: {
    title: 'Stay In the Action',
    details: 'Get real-time notifications about:',
    continueButtonText: 'Continue',
    turnOnNotifications: 'Turn On Notifications',
    notRightNowButtonText: 'Not Right Now',
    lowBatteryAlerts: 'Low Battery Alerts',
    cameraUpdates: 'Camera Updates',
    recordingStatus: 'Recording Status',
    schedulingErrors: 'Scheduling Errors',
    gettingStarted: {
      details:
        "Turn on notifications and we'll warn you ahead of a game if your camera or its network may have trouble recording or uploading.",
      title: 'Catch Problems Before the Game',
    },
  },
  cameraStatus: {
    sections: {
      performance: {
        title: 'Performance',
        blocks: {
          battery: {
            label: 'Battery',
          },
          pleasePlugInExternalBattery: {
            message: 'Please plug in the external battery to record.',
          },
          lowBattery: {
            warningMessage: 'Plug into an external battery or power source soon.',
            criticalMessage: 'Plug into an external battery or power source now.',
          },
          recordingTime: {
            label: 'Recording Time Remaining',
            fallbackText: 'Unknown',
            units: {
              hours: 'hr',
              minutes: 'min',
            },
          },
          storage: {
            label: 'Storage',
            fallbackText: 'Unknown',
          },
        },
      },
      networkConnection: {
        title: 'Network Connection',
        shared: {
          labels: {
            active: 'Currently Using',
          },
        },
        blocks: {
          cellular: {
            labels: {
              connected: 'Connected to Mobile Data',
              disconnected: 'No Mobile Data Connection',
              information: 'Your camera is using the data network to livestream or upload games.',
            },
          },
          connectionInfo: {
            text: {
              noConnection:
                'To livestream or upload video to Ostrel please connect the camera to a network or plug into ethernet.',
            },
          },
          ethernet: {
            labels: {
              connected: 'Connected to Ethernet',
            },
          },
          quality: {
            label: 'Connection Quality',
            value: {
              strong: 'Strong',
              weak: 'Weak',
            },
            info: {
              weak: 'For high quality livestreams we recommend a strong network connection.',
            },
          },
          wifi: {
            labels: {
              connected: 'Connected',
            },
            fallbackText: 'No Wi-Fi Connection',
            fallbackTextGeneric: 'Not Connected',
          },
          'header-status': {
            checkingCameraStatus: 'Checking Camera Status',
            cameraConnected: 'Camera Connected',
            cameraErrors: 'Camera Errors',
            noCameraDetected: 'No Camera Detected',
            cameraOffline: 'Camera Offline',
          },
        },
      },
    },
    toolbar: {
      ready: 'Camera Ready',
      notCalibrated: 'Camera Not Calibrated',
      recording: 'Camera Recording',
    },
  },
  kivoConnectionError: {
    title: 'Troubleshoot Connection Issues',
    closeAction: 'Close',
    retryAction: 'Retry Connection',
    instructions1: 'Make sure the camera is fully powered on—it may take a minute.',
    instructions2: 'Move closer to the camera, then try connecting again.',
    instructions3:
      "If you're still not able to connect after five minutes, try restarting the app and the camera.",
  },
  localNetworkError: {
    title: 'Enable Local Network Access',
    primaryAction: 'Go to Phone Settings',
    secondPrimaryAction: 'Retry Connection',
    instructions:
      'To connect to the camera, the Veyra App needs access to devices on your local network. Go to device settings to enable access (Settings > Ostrel Veyra > Local Network).',
  },
  locationServicesAndroidError: {
    title: 'Enable Location Services',
    primaryAction: 'Go to Phone Settings',
    secondPrimaryAction: 'Retry Connection',
    instructions:
      'To connect to the camera, the Veyra App needs permission. Go to device settings to enable access (Settings > Location > App permissions > Ostrel Veyra).',
  },
  locationServicesError: {
    title: 'Enable Location Services',
    primaryAction: 'Go to Phone Settings',
    secondPrimaryAction: 'Retry Connection',
    instructions:
      'To connect to the camera, the Veyra App needs permission. Go to device settings to enable access (Settings > Ostrel Veyra > Location Services).',
  },
  wifiDisabledError: {
    title: 'Enable Wi-Fi to Connect to Veyra',
    primaryAction: 'Device Settings',
    secondPrimaryAction: 'Retry Connection',
    instructions: 'Turn on Wi-Fi in your device settings, then return to the Ostrel Veyra app.',
  },
  manuallyConnectWifiError: {
    title: 'Manually Connect to Kivo Wi-Fi',
    primaryAction: 'Device Settings',
    secondPrimaryAction: 'Retry Connection',
    secondaryAction: 'Need Additional Help?',
    instructions:
      'To connect to the camera, the Veyra App needs to connect to the camera’s Wi-Fi network. Go to device settings to connect.',
  },
  changeWifiStateError: {
    title: 'Enable Wi-Fi for Ostrel Veyra',
    primaryAction: 'Go to Apps & Notifications',
    secondPrimaryAction: 'Retry Connection',
    instructions: 'To connect to the camera, enable Ostrel Veyra in your device’s Wi-Fi control settings.',
    instructionsList: {
      line1: '1. Go to Apps & Notifications',
      line2: '2. Tap Special App Access and select Wi-Fi Control',
      line3: '3. Turn on “Ostrel Veyra”',
    },
  },
  allowSuggestedNetworksError: {
    title: 'Allow Suggested Networks',
    primaryAction: 'Retry Connection',
    instructions:
      'To connect to the camera, go to the notification settings on your device to allow suggested Wi-Fi networks.',
  },
  additionalNetworkHelp: {
    title: 'Veyra Network Connection Help',
    primaryAction: 'Device Settings',
    secondPrimaryAction: 'Retry Connection',
    networkPassword: {
      header: 'Does the network need a password?',
      text: 'No, you should connect without a password. Try refreshing nearby networks by pulling down on your list of Wi-Fi networks.',
    },
    findingNetwork: {
      header: 'I can’t find the network.',
      text: 'Try moving closer to the Kivo camera. Make sure that the camera is on, its front light should be white.',
    },
  },
  livestreaming: {
    helperText: 'To livestream from your Veyra camera, link a YouTube account.',
    termsAndConditions: {
      termsOfService: 'By continuing, you confirm that you have the right to livestream your content.',
      tAndCAlert: 'Livestreaming Terms & Conditions',
      continue: 'Continue',
      cancel: 'Cancel',
    },
  },
  onboarding: {
    gettingStarted: {
      title: 'Your Veyra Camera Is Ready to Use',
      description: 'Here are a few tips to help you get started with Ostrel Veyra.',
      getStarted: 'Get Started',
      button: 'Continue',
    },
    recording: {
      future: {
        title: 'Record Every Game',
        information: `Keep each team's schedule on ${website} up to date, and your Veyra camera does the rest. It records every home game, even when games are added or changed.`,
        description: "To see what's going to be recorded, check the schedule in the Ostrel Veyra app.",
        button: 'Continue',
      },
      current: {
        title: 'Record On the Fly',
        information: 'Need to record something right now? Tap the blue + button in the Ostrel Veyra app.',
        description:
          "You can extend or stop a recording while it's in progress. When it ends, the video goes to your Ostrel library.",
        button: 'Continue',
      },
    },
    livestream: {
      base: {
        title: 'Livestream to Your Fans with OstrelTV',
        information:
          'Bring your games to your fans wherever they are. With OstrelTV, your livestreams can be free or paid.',
        description: 'Keep it simple, or connect your broadcast software for more options.',
        button: 'Continue',
      },
      hasAccount: {
        title: "You're Set to Livestream to",
        information: 'powered by OstrelTV',
        description:
          'To livestream a game, tap Livestream when you set up the recording. Turn on Livestream This Event, then choose your OstrelTV account.',
      },
      missingAccount: {
        title: 'Set Up Livestreaming',
        information: "Your school doesn't have an OstrelTV account yet. Contact Ostrel to get one for free.",
        description:
          'Once you have an OstrelTV account, you can choose to livestream each game when you set up the recording.',
      },
      learnMore: 'Learn More',
      continue: 'Continue',
    },
    useVeyra: {
      title: "That's All You Need to Know",
      description: `Sign in to ${website} and check each team's schedule, so your camera records at the right times.`,
      button: 'Start Using Ostrel Veyra',
    },
    practiceMode: {
      gotIt: 'Got It',
      startCapturing: 'Record Practices from Several Angles',
      recordDrills: 'Record drills and scrimmages from several areas of the court at once.',
      startRecordingToday:
        'To start recording today, tap the blue + button at the bottom right of the Ostrel Veyra app.',
      new: 'New',
      button: 'Continue',
    },
    kivo: {
      tripodSetup: {
        title: 'Easy to set up, adaptable to your pitch',
        details:
          'Check out the tutorial to learn how to position the tripod and attach Kivo. For optimum footage, keep Kivo facing away from the sun and centered with the midline.',
        button: 'Continue',
      },
      calibration: {
        title: 'HD video, without the wait',
        details:
          'No more lengthy processing times. Kivo features an intelligent, AI-powered processor. All you need to do is match the four arrows to the pitch corners and start recording.',
        button: 'Continue',
      },
      upload: {
        title: 'Fast and automatic uploads',
        details:
          'When Kivo is connected to Wi-Fi, uploads begin right after your match. And the best part? Kivo is fully integrated with Ostrel so all recordings go straight to your Ostrel library.',
        button: 'Continue',
      },
    },
  },
  buttons: {
    backButton: {
      discardAlert: 'Discard Changes?',
      discardAlertPrompt: 'Are you sure you want to discard the changes you just made?',
      confirmYes: 'Yes',
      confirmNo: 'No',
    },
    callSupportNavButton: {
      help: 'Help',
      callOstrelSupport: 'Call Ostrel Support',
    },
    helpNavButton: {
      help: 'Help',
    },
    learnMoreButton: {
      learnMore: 'Learn More',
    },
    shareNetworkIssuesButton: {
      veyraMinRequirements: 'Ostrel Veyra Minimum Requirements',
      shareNetworkIssues: 'Share Network Issues',
      reviewNetworkRequirements: 'Review Network Requirements',
      networkRequirementsNotMet1:
        'You have not met all of our network requirements. Tap here to see the steps you need to complete before we can fully activate your camera.',
      networkRequirementsNotMet2:
        'From there, we’ll need 24 hours to ensure your camera is ready for filming.',
      close: 'Close',
    },
    modalInfoViewButton: {
      okay: 'Okay',
    },
    feedbackButton: {
      emailSubject: 'Ostrel Veyra Feedback',
      emailBody1: 'What do you think of the Ostrel Veyra app?',
      emailBody2: 'What works well for you?',
      emailBody3: 'What could we do better?',
      emailBody4: "Please don't remove the details below. They help us look into any problems you describe.",
      emailBody5: 'App version: ',
      emailBody6: 'Phone: ',
    },
  },
  shipping: {
    shipped: 'Order Shipped',
    onTheWay: 'Your camera is on its way to you.',
    havePowerEthernet: 'Ensure you have power and ethernet ready at the install location',
  },
};
