import type { AppTexts } from './textTables';
import { website } from './website';

export const appTexts: AppTexts = {
  initialPage: {
    installButton: 'Kamera installieren',
    loginButton: 'Bei Ostrel anmelden',
    OR: 'ODER',
  },
  loginForm: {
    helpText: 'Hilfe beim Anmelden?',
    loggedOut: 'Sie wurden abgemeldet',
    recordingMayBeUnsaved:
      'Ihre Aufnahme wurde vielleicht nicht gespeichert. Bitte melden Sie sich wieder an und sehen Sie nach.',
  },
  settings: {
    adminSettings: 'Admin-Einstellungen',
    appVersionTitle: 'App-Version',
    cameraSettings: 'Kameraeinstellungen',
    cameraName: 'Kameraname',
    cameraVersion: 'Kameraversion',
    deviceId: 'Geräte-ID',
    syncedTeamSchedules: 'Spielpläne übernehmen',
    connectToBroadcastSoftware: 'Mit Streaming-Software verbinden',
    help: 'Hilfe',
    notifications: 'Benachrichtigungen',
    systemAdmin: 'Systemadmin',
    settings: 'Einstellungen',
    logOut: 'Abmelden',
    getStartedWithVeyra: 'Erste Schritte mit Ostrel Veyra',
    helpAndSupport: 'Hilfe und Support',
    privacyPolicy: 'Datenschutzerklärung',
    callOstrelSupport: 'Ostrel-Support anrufen',
    openSettingsExplanation:
      'Push-Benachrichtigungen für Ostrel Veyra sind auf diesem Gerät ausgeschaltet. Wenn Sie welche erhalten möchten, schalten Sie sie in den Einstellungen ein.',
    notificationsExplanation:
      'Wir halten Sie über den Zustand Ihrer Kamera auf dem Laufenden. Außerdem erhalten Sie zu jeder automatischen Aufnahme Ihres Teams eine Benachrichtigung.',
    learnMoreAboutOstrelTV: 'Mehr über „Powered by OstrelTV“',
    liveStreaming: 'Livestreams',
    liveStreamExplanation:
      'Um von Ihrer Veyra-Kamera live auf YouTube zu übertragen, melden Sie sich dort an und verknüpfen Sie Ihre Konten.',
    liveStreamFooter:
      'Sobald Konten verknüpft sind, entscheiden Sie beim Einrichten jeder Aufnahme, ob der Termin live übertragen wird.',
    liveStreamConnect:
      'Verbinden Sie sich mit einem verfügbaren Netzwerk, um Ihre Konten und Einstellungen für Livestreams zu verwalten.',
    selectASchool: 'Wählen Sie eine Schule, um ihre Konten zu sehen',
    poweredByOstrelTV: 'Powered by OstrelTV',
    contactOstrelTvText: 'Für einen OstrelTV-Kanal wenden Sie sich an Ostrel',
    sendMeUpdatesAndAlerts: 'Neuigkeiten und Warnungen erhalten',
    openAppSettings: 'App-Einstellungen öffnen',
    signInAndLinkAccounts: 'Anmelden und Konten verknüpfen',
    youtubeLive: 'YouTube Live',
    platformNotImplemented: 'Plattform noch nicht verfügbar',
    broadcast: {
      basketballEvents: 'Basketballtermine',
      greyloomProductionTruck: 'Übertragungswagen Greyloom',
      broadcast: 'Streaming-Software',
      choosingBroadcast: 'Streaming-Software auswählen',
      default: 'Standard',
      ethernetWarningSubtitle:
        'Schließen Sie die Kamera per Ethernet-Kabel an, um Ihre Streaming-Software zu verwalten.',
      help: 'Hilfe',
      obs: 'OBS',
      optional: 'Optional',
      otherEvents: 'Andere Termine',
      setupTutorials: 'Anleitungen zur Einrichtung',
      soccerEvents: 'Fußballtermine',
      streamUrl: 'Stream-URL',
      streamUrls: 'Stream-URLs',
      streamUrlsExplanation:
        'Geben Sie zum Verbinden die genaue Stream-URL in Ihrer Streaming-Software ein. Achten Sie auf Groß- und Kleinschreibung und darauf, dass die URL zu den gewählten Perspektiven passt.',
      streamUrlsExplanationFull:
        'Geben Sie zum Verbinden die genaue Stream-URL in Ihrer Streaming-Software ein. Mehr Hilfe finden Sie in den Anleitungen zur Einrichtung. Achten Sie auf Groß- und Kleinschreibung und darauf, dass die URL zu den gewählten Perspektiven passt.',
      technicalRequirements: 'Technische Anforderungen',
      volleyballEvents: 'Volleyballtermine',
      wirecast: 'Wirecast',
    },
    cameraUpdate: {
      headerTitle: 'Software aktualisieren',
      cameraSoftwareUpToDateTitle: 'Die Software Ihrer Kamera ist auf dem neuesten Stand.',
    },
    backdoor: {
      authFailed: 'Authentifizierung fehlgeschlagen',
      backdoorSuccess: 'Backdoor erfolgreich. Starten Sie die App neu.',
      fieldsNotComplete: 'Alle Felder müssen ausgefüllt sein',
      noAuthFailed: 'Backdoor fehlgeschlagen. Kein Benutzer ist angemeldet.',
      backdoorUserID: 'Backdoor-Benutzer-ID',
      adminEmail: 'Admin-E-Mail',
      adminPassword: 'Admin-Passwort',
      backdooringIn: 'Backdoor-Anmeldung läuft',
      backdoorIn: 'Per Backdoor anmelden',
      backdoor: 'Backdoor',
    },
    serverConfig: {
      restartApp:
        'Beenden Sie die App vollständig und öffnen Sie sie wieder, damit Ihre Einstellungen gelten.',
      set: 'Festlegen',
      currentURL: 'Aktuelle URL',
      cameraWifi: 'Kamera-WLAN',
      cameraWifiPassword: 'Passwort des Kamera-WLANs',
      recentlyUsed: 'Zuletzt verwendet:',
      serverConfig: 'Server',
    },
    crashAndLog: {
      crashJS: 'JS-Absturz auslösen',
      crashNative: 'Nativen Absturz auslösen',
      logUsageToSumo: 'Nutzung in Sumo protokollieren',
      logErrorToSumo: 'Fehler in Sumo protokollieren',
      sendEntryMessage: 'Testnachricht senden',
      resetKivoOnboardingPref: 'Kivo-Einführung wieder anzeigen',
      resetKivoNotificationPref: 'Kivo-Frage nach Benachrichtigungen wieder anzeigen',
      crashAndLog: 'Absturz und Logs',
    },
    networkInformation: {
      networkInformation: 'Netzwerkinfos',
      publicIP: 'Öffentliche IP',
      privateIP: 'Private IP',
      ethernetMAC: 'Ethernet-MAC',
      wirelessMAC: 'WLAN-MAC',
      wifiNetwork: 'WLAN',
      notOnWifi: 'Netzwerkname',
      notConnected: 'Nicht verbunden',
    },
  },
  recordingCrud: {
    addNonOstrelOpponentButtonText: '{{opponentName}} als Gegner ohne Ostrel-Konto hinzufügen',
    addRecordingIndoorOutdoor: 'Neue Aufnahme hinzufügen',
    adjustRecordingAngles: 'Perspektiven anpassen',
    angleSectionHeader: 'Perspektive wählen',
    camera: 'Kamera',
    currentlyRecording: 'Wird aufgenommen',
    eventAdded: 'Termin zu {{installationName}} hinzugefügt',
    eventMovedToLocation: 'Termin zu {{installationName}} verschoben',
    eventUpdated: 'Termin aktualisiert',
    veyraCamera: 'Veyra-Kamera',
    veyraVideoMuted:
      'Das Mikrofon der Kamera ist für dieses Team stummgeschaltet. Wenn Sie das ändern möchten, wenden Sie sich bitte an den Ostrel-Support.',
    veyraVideoMutedWithExternalMic:
      'Das Mikrofon der Kamera ist für dieses Team stummgeschaltet. Wenn Sie das ändern möchten, wenden Sie sich bitte an den Ostrel-Support. Externe Mikrofone nehmen weiterhin Ton auf.',
    installationSelectionHeader: 'Standort der Kamera',
    lengthSectionHeader: 'Wann und wie lange',
    linkYouTubeAccount: 'YouTube-Konto verknüpfen',
    youtubeAttention:
      'Einige Ihrer YouTube-Kanäle brauchen Ihre Aufmerksamkeit. Auf diese Kanäle können Sie erst wieder übertragen, wenn die Probleme behoben sind.',
    liveStreamActiveSubtitle: 'Dieser Termin wird gerade live übertragen.',
    couldNotRemoveAccount: 'Konto nicht entfernt',
    wouldYouLikeToTryAgain: 'Möchten Sie es noch einmal versuchen?',
    retry: 'Erneut versuchen',
    streamingAccountError: 'Fehler beim Streaming-Konto',
    unableToGetStreamingAccounts:
      'Ihre Streaming-Konten konnten nicht geladen werden. Bitte versuchen Sie es erneut.',
    couldNotLinkAccount: 'Konto nicht verknüpft',
    errorLinkingAccount:
      'Beim Verknüpfen Ihres Kontos ist ein Fehler aufgetreten. Möchten Sie es noch einmal versuchen?',
    tryAgain: 'Erneut versuchen',
    authorizationError: 'Autorisierungsfehler',
    youtubeAccountReauthorizeMessage:
      'Dieses YouTube-Konto muss neu autorisiert werden, bevor Sie darauf übertragen können.',
    reauthorizeAccount: 'Konto neu autorisieren',
    removeAccount: 'Konto entfernen',
    ignoreForNow: 'Vorerst ignorieren',
    view: 'Ansehen',
    removeYoutubeAccount: 'YouTube-Konto entfernen?',
    removeAccountConfirm: 'Möchten Sie dieses Konto wirklich entfernen: ',
    upcomingEventsWillNotStream:
      'Geplante Termine, die auf dieses Konto übertragen werden sollten, werden dann nicht übertragen.',
    editRecording: 'Aufnahme bearbeiten',
    game: 'Spiel',
    practice: 'Training',
    edit: 'Bearbeiten',
    livestreaming: 'im Livestream',
    checkOut: 'Nicht verpassen: ',
    nowAt: '– jetzt unter ',
    shareYourLivestreamWithPAndF: 'Teilen Sie Ihren Livestream mit Eltern und Fans.',
    streamingOn: 'Jetzt live auf ',
    willStreamOn: 'Livestream geplant auf ',
    'error:': 'Fehler: ',
    liveStreamConnect: 'Mit einem Netzwerk verbinden',
    liveStreamConnectSubtitle: 'Für einen Livestream müssen Sie mit einem Netzwerk verbunden sein.',
    liveStreamingSectionHeader: 'Livestream einrichten',
    liveStreamingHeader: 'Livestreams',
    livestreamNoneSelected: 'Keiner',
    liveStreamOnlyForGamesShort: 'Nur Spiele',
    liveStreamOnlyForGamesSubtitle:
      'Über mobile Daten können nur Spiele live übertragen werden. Um ein Training live zu übertragen, verbinden Sie die Kamera mit einem WLAN oder per Ethernet-Kabel.',
    livestreamText: 'Livestream',
    livestreamThisEventText: 'Diesen Termin live übertragen',
    livestreamSelectorText:
      'Übertragen Sie live von Ihrer Veyra-Kamera auf einen OstrelTV-Kanal oder Ihr YouTube-Konto. Es kann einige Minuten dauern, bis der Livestream zu sehen ist.',
    startStreaming: 'Übertragung starten',
    startStreamingConfirm: 'Möchten Sie die Übertragung dieses Termins wirklich starten?',
    start: 'Starten',
    stopStreaming: 'Übertragung beenden',
    stopStreamingConfirm: 'Möchten Sie die Übertragung dieses Termins wirklich beenden?',
    updateRecording: 'Aufnahme aktualisieren',
    cancel: 'Abbrechen',
    thisEventOverlapsEvent: 'Dieser Termin überschneidet sich mit einem anderen.',
    livestreamOstrelTVSelectorText:
      'Übertragen Sie live von Ihrer Veyra-Kamera auf einen OstrelTV-Kanal. Es kann einige Minuten dauern, bis der Livestream zu sehen ist.',
    poweredByOstrelTVText: 'Powered by OstrelTV',
    youtubeText: 'YouTube',
    contactOstrelTvText: 'Für einen OstrelTV-Kanal wenden Sie sich an Ostrel',
    maximumRecordingAngles: 'Sie können höchstens vier Perspektiven aufnehmen.',
    minimumRecordingAngles: 'Sie müssen mindestens eine Perspektive aufnehmen.',
    nameSectionHeader: 'Titel der Aufnahme',
    playingSectionHeader: 'Wer spielt',
    newRecordingCreated: 'Neue Aufnahme erstellt',
    newRecordingNotLivestreamed: 'Neue Aufnahme erstellt. Sie wird nicht live übertragen.',
    newRecordingErrorBanner: 'Änderungen konnten nicht gespeichert werden. Bitte versuchen Sie es erneut.',
    selectOpponentText: 'Gegner auswählen',
    nonOstrelOpponentSubtleText: 'Fügen Sie nur Gegner hinzu, die nicht in den Suchergebnissen stehen.',
    NonOstrelOpponentWarningText:
      'Einige Funktionen von Ostrel gibt es bei selbst hinzugefügten Gegnern nicht. Sehen Sie nach, ob dieser Gegner nicht schon in der Liste steht.',
    pleaseSelectOpponentText: 'Bitte wählen Sie einen Gegner aus',
    teamWithoutSeason: `Für Spiele braucht dieses Team eine laufende Saison. Legen Sie auf ${website} eine an, oder nehmen Sie ein Training auf.`,
    noSearchResultsItemText: 'Keine Ergebnisse',
    opponentText: 'Gegner',
    publishEventDeleted: '{{publishEventTitle}} gelöscht',
    staticAngleDescription:
      'Feste Perspektiven zeigen immer denselben Bereich und lassen sich bei jedem Termin aufnehmen.',
    staticAngleTitle: 'Feste Perspektiven',
    startRecordingKivo: 'Neue Aufnahme starten',
    tacticalAngleDescription:
      'Taktikperspektiven folgen dem Spielgeschehen und sind nur bei bestimmten Terminen verfügbar.',
    tacticalAngleTitle: 'Bewegte Perspektive (Taktik)',
    extraWideTactical: 'Taktik (extraweit)',
    leftHalf: 'Linke Hälfte',
    left: 'Links',
    rightHalf: 'Rechte Hälfte',
    right: 'Rechts',
    tactical: 'Taktik',
    eventIsDeleted: 'Dieser Termin wurde gelöscht.',
    eventIsElsewhere: 'Dieser Termin wurde zu einer anderen Kamera verschoben.',
    eventIsOver: 'Dieser Termin ist vorbei. Sein Livestream lässt sich nicht mehr ändern.',
    eventHasStarted: 'Dieser Termin hat schon begonnen. Er lässt sich nicht mehr verschieben oder löschen.',
    unableToSaveChanges: 'Änderungen konnten nicht gespeichert werden. Bitte versuchen Sie es erneut.',
    changesNotSaved: 'Ihre Änderungen wurden nicht gespeichert.',
    viewEvent: 'Termin ansehen',
    whichAngles: 'Welche Perspektiven aufnehmen?',
    whichAnglesSubtitle:
      'Ihre Kamera nimmt automatisch mehrere feste Perspektiven und eine passend zu Ihrer Sportart auf. Hier können Sie ändern, welche Perspektiven aufgenommen werden.',
    whichAngleToLivestream: 'Perspektive für den Livestream',
    whichTeam: 'Team',
    linkedScheduleEntryInfo: 'Dazu gehören: ',
    deleteEventNotice:
      'Mit diesem Termin werden auch alle zugehörigen Daten, Statistiken und Videos gelöscht.',
    deleteEventHeader: 'Möchten Sie das wirklich löschen?',
    closeSheetButton: 'Abbrechen',
    deleteEventButton: 'Löschen',
    uploading: 'Wird hochgeladen\u00a0…',
    percentSign: '\u00a0%',
    recordingStoppedPart: ' – Aufnahme beendet',
    recordingStoppedFull: 'Aufnahme beendet',
    recordingExtendedPart: ' – Aufnahme verlängert',
    recordingExtendedFull: 'Aufnahme verlängert',
    unableToStop1: 'Beenden nicht möglich',
    unableToStop2: 'Ihre Aufnahme konnte nicht beendet werden. Bitte versuchen Sie es erneut.',
    retryConfirm: 'Erneut versuchen',
    unableToExtend1: 'Verlängern nicht möglich',
    unableToExtend2: 'Ihre Aufnahme konnte nicht verlängert werden. Bitte versuchen Sie es erneut.',
    stopGameText: 'Möchten Sie die Aufnahme dieses Spiels wirklich beenden: ',
    questionMark: '?',
    stopRecordingText: 'Möchten Sie diese Aufnahme wirklich beenden?',
    stopRecordingAlert: 'Aufnahme beenden',
    stop: 'Beenden',
    recording: 'Aufnahme',
    extend: 'Verlängern',
    share: 'Teilen',
    notUploaded: 'Nicht hochgeladen',
    uploaded: 'Hochgeladen',
    failed: 'Fehlgeschlagen',
    unknown: 'Unbekannt',
    needPermissions1: 'Ihnen fehlt die Berechtigung',
    needPermissions2: 'Um diesen Termin zu bearbeiten, müssen Sie zum Team hinzugefügt werden.',
    okay: 'OK',
    waitForYoutube: 'YouTube muss Livestreams noch freischalten',
    unableToStream: 'Übertragung nicht möglich',
    micMuted: 'Mikrofon stummgeschaltet',
    overlappingEvents: 'Terminüberschneidung',
    existingEvent: 'Bestehender Termin',
    updatedEvent: 'Geänderter Termin',
    newEvent: 'Neuer Termin',
    ifUpdateEvent:
      'Wenn Sie diesen Termin aktualisieren, benachrichtigen wir das Team, das schon einen Termin hat.',
    ifAddEvent:
      'Wenn Sie diesen Termin hinzufügen, benachrichtigen wir das Team, das schon einen Termin hat.',
    eventsWillRecordUpload:
      'Alle Termine werden aufgenommen und in die Mediathek des jeweiligen Teams hochgeladen.',
    editEvent: 'Termin bearbeiten',
    editNewEvent: 'Neuen Termin bearbeiten',
    updateEvent: 'Termin aktualisieren',
    addNewEvent: 'Neuen Termin hinzufügen',
    team: 'Team',
    extend90Min: 'Um 90 Minuten verlängern',
    extend60Min: 'Um 60 Minuten verlängern',
    extend30Min: 'Um 30 Minuten verlängern',
    recordingLength: {
      minutes: 'Minuten',
      now: 'Jetzt',
      startNow: 'Jetzt starten',
      time: 'Beginn',
      length: 'Dauer',
    },
  },
  opponentSelector: {
    searchInputPlaceholder: 'Gegner suchen',
    resultsSectionHeader: 'Ergebnisse',
    otherSectionHeader: 'Andere',
  },
  syncedTeamSchedules: {
    details:
      'Wählen Sie die Teams, deren Ostrel-Spielplan Ihre {{cameraModel}} übernehmen soll. Andere Termine können Sie jederzeit spontan mit der App Ostrel Veyra aufnehmen.',
    toastErrorMessage: 'Beim Speichern Ihrer Änderungen gab es ein Problem.',
    header: 'Spielpläne übernehmen',
    outdoorVeyraCamera: 'Veyra-Outdoor-Kamera',
    indoorVeyraCamera: 'Veyra-Indoor-Kamera',
    cantSaveChanges: 'Änderungen konnten nicht gespeichert werden. Bitte versuchen Sie es erneut.',
    save: 'Speichern',
  },
  setName: {
    cameraNameLabel: 'Kameraname',
    done: 'Fertig',
    fixedCameraDetails: 'Am besten benennen Sie die Kamera nach ihrem Standort.',
    fixedCameraInputPlaceholder: 'Sporthalle Ost',
    kivoCameraDetails: 'Am besten verwenden Sie den Namen Ihres Teams oder Vereins.',
    kivoCameraInputPlaceholder: 'Ostrel FC U17-Junioren',
    nameYourCameraTitle: 'Geben Sie Ihrer Kamera einen Namen',
    unableToSaveError: 'Änderungen konnten nicht gespeichert werden. Bitte versuchen Sie es erneut.',
  },
  newFeature: {
    sheet: {
      header: 'Neue Funktion',
      livestreamMenu: {
        title: 'Live auf Palvecast – powered by OstrelTV',
        upperText: 'Wie ein Livestream auf YouTube, nur mit mehr Kontrolle.',
      },
      livestreamSelector: {
        upperText:
          'Wenn Sie ein Spiel planen, tippen Sie einfach auf das Livestream-Menü und wählen Sie Ihr OstrelTV-Konto.',
        lowerText: 'Sie haben noch kein OstrelTV-Konto? Dann wenden Sie sich an Ostrel.',
      },
    },
    notice: {
      installation: {
        header: 'Neu: eine weitere Möglichkeit für Livestreams.',
        text: 'Sie können Spiele jetzt aus der Veyra-App auf ein OstrelTV-Konto übertragen. Tippen Sie hier, um mehr zu erfahren.',
      },
    },
  },
  installation: {
    list: {
      unavailableMessage: 'Veyra Kivo gibt es nur für bestimmte Sportarten.',
    },
    card: {
      connect: 'Verbinden',
      connectViaCloud: 'Online',
      kivoDescription: 'Veyra Kivo',
      install: 'Installieren',
      recording: 'Aufnahme läuft',
      setup: 'Einrichten',
      update: 'Aktualisieren',
    },
    publishEventList: {
      noScheduledRecordings: 'Keine geplanten Aufnahmen',
      kivoReady: 'Ihre Kamera ist aufnahmebereit',
      kivoPlaceholder: 'Um jetzt aufzunehmen, tippen Sie unten auf das blaue „+“.',
      automaticallyRecordLiveStreamEnabled: `Tragen Sie Heimspiele auf ${website} in den Spielplan Ihres Teams ein, dann werden sie automatisch aufgenommen und hochgeladen. Um jetzt aufzunehmen oder live zu übertragen, tippen Sie unten auf das blaue „+“.`,
      automaticallyRecordLiveStreamDisabled: `Tragen Sie Heimspiele auf ${website} in den Spielplan Ihres Teams ein, dann werden sie automatisch aufgenommen und hochgeladen. Um jetzt aufzunehmen, tippen Sie unten auf das blaue „+“.`,
      toastErrorMessage: 'Beim Laden Ihrer geplanten Aufnahmen gab es ein Problem.',
    },
    issues: {
      networkIssues: {
        networkIssues: 'Netzwerkprobleme',
        shareIssues: 'Problemliste teilen',
        ostrelVeyraIssues: 'Probleme mit Ostrel Veyra',
      },
      offline: {
        cameraConnectionIssue: 'Kamera nicht erreichbar',
        unableToCommunicate:
          'Wir erreichen Ihre Kamera nicht. Sehen Sie nach, wie das Licht vorne an der Kamera leuchtet, und wählen Sie unten aus, was zutrifft.',
        noLight: 'Kein Licht',
        yellowLight: 'Gelbes Licht',
        redLight: 'Rotes Licht',
        callPrompt:
          'Wenn Sie meinen, dass das ein Fehler ist und Sie Zugriff auf eine Kamera haben sollten, erreichen Sie den Support unter',
        noCamerasFound: 'Keine Kameras gefunden',
      },
      troubleshooting: {
        noLights: {
          noPower: 'Kein Strom',
          connectPowerSource:
            'Sehen Sie nach, ob Ihre Kamera an den Strom angeschlossen ist. Falls ja, ziehen Sie den Stecker und stecken Sie ihn wieder ein. Bleibt das Problem bestehen, rufen Sie bitte den Ostrel-Support an.',
          callOstrelSupport: 'Ostrel-Support anrufen',
        },
        yellowLights: {
          networkIssue: 'Netzwerkproblem',
          plugEthernet:
            'Sehen Sie nach, ob das Ethernet-Kabel in der Kamera steckt. Außerdem muss Ihre IT-Abteilung der Kamera den Zugang zum Netzwerk erlaubt haben.',
          viewITDoc: 'IT-Dokumentation ansehen',
          shareITDoc: 'IT-Dokumentation teilen',
          veyraMinRequirements: 'Mindestanforderungen für Ostrel Veyra',
        },
        yellowLightsInstallOverWifi: {
          connectionError: 'Fehler bei der WLAN-Verbindung',
          makeSureNearCamera:
            'Gehen Sie nah an die Kamera heran und verbinden Sie sich erneut. Bleibt das Problem bestehen, rufen Sie den Ostrel-Support an.',
          tryAgain: 'Erneut versuchen',
          callOstrelSupport: 'Ostrel-Support anrufen',
        },
        redLights: {
          cameraIssue: 'Kameraproblem',
          problemWithCameraMessage:
            'Es gibt ein Problem mit Ihrer Kamera, bei dem Sie vielleicht unsere Hilfe brauchen. Ziehen Sie den Stecker der Kamera und stecken Sie ihn wieder ein. Bleibt das Problem bestehen, rufen Sie bitte den Ostrel-Support an.',
          callOstrelSupport: 'Ostrel-Support anrufen',
        },
        WifiUnableToConnect: {
          tryAgain: 'Erneut versuchen',
          unableToConnect: 'Verbindung nicht möglich',
          tryUnplugCamera:
            'Trennen Sie die Kamera für eine Minute vom Strom und schließen Sie sie dann wieder an.',
          ifProblemPersists: 'Bleibt das Problem bestehen, wenden Sie sich bitte an den Ostrel-Support.',
        },
      },
    },
  },
  update: {
    connectCameraToUpdateTitle: 'Kamera für das Update verbinden',
    newSoftwareVersionTitle: 'Neue Softwareversion: {{newSoftwareVersion}}',
    confirmCameraUpdateRequirementsDetails:
      'Um die neueste Software auf die Kamera zu laden, verbinden Sie die Kamera bitte per Ethernet-Kabel mit einem Router und prüfen Sie Folgendes:',
    connectCameraToWifiButton: 'Kamera mit WLAN verbinden',
    updateSoftwareButton: 'Software aktualisieren',
    tryAgainButton: 'Erneut versuchen',
    continueButton: 'Weiter',
    closeButton: 'Schließen',
    callSupportButton: 'Ostrel-Support anrufen',
    cameraIsUpdatingTitle: 'Kamera wird aktualisiert',
    cameraIsUpdatingDetailEmphasized:
      'Lassen Sie die Kamera eingeschaltet und am Strom. Ziehen Sie während des Updates nicht den Stecker.',
    cameraIsUpdatingDetail:
      'Zum Abschluss startet die Kamera neu. Sie können die App während des Updates verlassen.',
    cameraIsUpdatingSpinnerText: 'Das Update sollte etwa 5 Minuten dauern.',
    unableToUpdateKivoTitle: 'Kivo-Update nicht möglich',
    unableToUpdateKivoDetail:
      'Die Kamera konnte nicht aktualisiert werden. Bitte wenden Sie sich an den Ostrel-Support.',
    unableToInitializeKivoTitle: 'Kamera nicht bereit',
    unableToInitializeKivoDetail:
      'Ihre Kamera konnte nicht als bereit markiert werden. Bitte tippen Sie auf „Erneut versuchen“.',
    updateCompleteTitle: 'Update abgeschlossen',
    updateCompleteDetail: 'Danke, dass Sie Ihre Kamera aktualisiert haben.',
    statusChecks: {
      finishedRecording: 'Keine laufende oder geplante Aufnahme',
      recordingInProgress: 'Aufnahme läuft oder ist geplant',
      finishedUploading: 'Kein laufender Upload',
      uploadInProgress: 'Upload läuft',
      cameraIsConnected: 'Kamera ist mit dem Internet verbunden',
      cameraNotConnected: 'Kamera muss mit dem Internet verbunden sein',
      cameraBatteryPluggedIn: 'Kamera ist an den Strom angeschlossen',
      cameraBatteryNotPluggedIn: 'Kamera muss an den Strom angeschlossen sein',
      cameraBatteryMin: 'Kamera-Akku mindestens zu {{percent}}\u00a0% geladen',
      cameraBatteryLow: 'Kamera-Akku muss mindestens zu {{percent}}\u00a0% geladen sein',
      cameraBatteryCurrentCharge: 'Derzeit {{percent}}\u00a0%',
    },
    firstUpdate: {
      updateCompleteTitle: 'Ihre Kamera ist auf dem neuesten Stand',
      updateCompleteDetail: 'Bitte machen Sie mit der Einrichtung weiter.',
    },
  },
  calibration: {
    continue: 'Weiter',
    failed: {
      message: 'Bei der Kalibrierung gab es ein Problem. Bitte versuchen Sie es erneut.',
      button: 'Kalibrierung wiederholen',
    },
    selectPitchSize: {
      title: 'Größe des Spielfelds wählen',
      content: 'Wie groß ist das Spielfeld, auf dem Ihr Spiel oder Training stattfindet?',
      detail: '(Durchschnittliche Größe)',
    },
    pitchSizes: {
      '11v11': {
        name: 'Großfeld (11 gegen 11)',
        description: '(105 × 68 Meter, 115 × 74 Yards)',
      },
      '9v9': {
        name: 'Kompaktfeld (9 gegen 9)',
        description: '(73 × 45 Meter, 80 × 49 Yards)',
      },
      '7v7': {
        name: 'Kleinfeld (7 gegen 7)',
        description: '(55 × 36,5 Meter, 60 × 40 Yards)',
      },
      '5v5': {
        name: 'Minifeld (5 gegen 5)',
        description: '(36,5 × 27,5 Meter, 40 × 30 Yards)',
      },
    },
    kivoAngle: {
      default: {
        prompt:
          'Alle vier Ecken des Spielfelds müssen zu sehen sein. Fehlt eine Ecke im Bild, richten Sie bitte das Stativ neu aus.',
        primaryAction: 'Weiter',
      },
      settingUpConnection: 'Verbindung wird eingerichtet',
      connectingToCamera: 'Kamera wird verbunden',
      loadingVideoPreview: 'Videovorschau wird geladen',
    },
    pointPlotting: {
      plottingPinText: 'Ziehen',
      tutorial: {
        prompt:
          'Ziehen Sie die Spitze des Pfeils auf die genannte Ecke. Zoomen Sie mit zwei Fingern heran, um sie genau zu treffen.',
        primaryAction: 'Verstanden',
      },
      header: {
        nextButton: 'Weiter',
        far: 'Hintere Ecke',
        near: 'Vordere Ecke',
      },
      inaccuratePointsAlert: {
        text: 'Laut Kivo sitzt der Pfeil bei {{inaccuratePointCount}} von 4 Ecken vielleicht nicht genau. Möchten Sie das anpassen?',
        reviewCornersButton: 'Ecken prüfen und anpassen',
        continueWithoutReviewButton: 'Ohne Prüfung weiter',
      },
    },
    inProgress: {
      upToAMinute: 'Die Kalibrierung kann bis zu einer Minute dauern.',
      almostFinished: 'Die Kalibrierung ist fast fertig.',
    },
    stepIterate: {
      step: 'Schritt',
      of: 'von',
    },
    setupTripod: {
      title: 'Stativ sichern und Kamera ausfahren',
      content:
        'Sichern Sie das Stativ mit den Halteseilen oder dem Sandsack, damit es nicht umfällt. Fahren Sie dann die Kamera nach oben aus, bevor Sie weitermachen.',
      continueButton: 'Weiter',
    },
    poorNetworkPerformance: {
      takingTooLong:
        'Die Verbindung über {{connectionType}} ist schlecht. Möchten Sie sich direkt mit dem WLAN der Kamera verbinden?',
      connectDirectly: 'Ja, direkt verbinden',
      continueWaiting: 'Nein, weiterversuchen',
    },
  },
  tabbedInstallation: {
    tabs: {
      record: 'Aufnehmen',
      // Not "Aufnahmen": too like the tab beside it.
      recordings: 'Videos',
      cameraStatus: 'Kamerastatus',
    },
    record: {
      needToCalibrate: {
        header: 'Vor der Aufnahme kalibrieren',
        message:
          'Kalibrieren Sie Ihre Kamera auf das Spielfeld, um jetzt aufzunehmen oder live zu übertragen.',
        action: 'Kamera kalibrieren',
      },
      readyToRecord: {
        header: 'Ihre Kamera ist aufnahmebereit',
        message: 'Für eine neue Aufnahme oder einen Livestream tippen Sie auf den Button unten.',
        primaryAction: 'Aufnahme starten',
        secondaryAction: 'Neu kalibrieren',
      },
    },
    recordings: {
      header: 'Noch keine Aufnahmen',
      message:
        'Nach einer Aufnahme sehen Sie hier, wie weit sie hochgeladen ist. Für eine neue Aufnahme tippen Sie auf ',
    },
    externalBatteryConnectionCheck: {
      title: 'Kamera an den externen Akku anschließen',
      content:
        'Damit das USB-C-Kabel sicher sitzt, legen Sie es in einer Schlaufe um den Winkeladapter und befestigen Sie es mit Klettbändern am obersten Teil des Stativs.',
      continueButton: 'Weiter',
      statusChecks: {
        cameraBatteryPluggedIn: 'An den Akku angeschlossen',
        cameraBatteryNotPluggedIn: 'Stromversorgung wird gesucht',
      },
    },
    batteryStatusNotifications: {
      connected: 'Ihre Kamera ist an den externen Akku angeschlossen.',
      disconnected: 'Bitte schließen Sie den externen Akku an, um aufzunehmen.',
      learnMoreButton: 'Mehr erfahren',
      lowBatteryTitle: 'Akku schwach: nur noch {{percent}}\u00a0%.',
      lowBatteryText: 'Schließen Sie den externen Akku an, um weiter aufzunehmen.',
    },
    connecting: {
      connectingToCamera: 'Kamera wird verbunden',
      connectingToCameraLongRunning: 'Das kann bis zu einer Minute dauern',
    },
  },
  connection: {
    apErrorButtonText: 'Wieder mit Kivo verbinden',
    apErrorCta:
      'Stellen Sie die Verbindung bitte wieder her. Wenn Ihr Telefon fragt, tippen Sie auf „Verbinden“.',
    apErrorDetail:
      'Beim Verbinden Ihrer Kamera mit einem externen Netzwerk hat Ihr Telefon die Verbindung zum Veyra-WLAN verloren.',
    apErrorHeadline: 'Telefon nicht mehr mit Kivo verbunden',
    veyraWifiLost1: 'Verbindung zum Veyra-WLAN verloren',
    veyraWifiLost2: 'Tippen Sie auf „Verbinden“, wenn Ihr Telefon fragt.',
    buttonCondensedText: 'Mit WLAN verbinden',
    buttonDisconnect: 'Trennen',
    buttonRetryConnection: 'Erneut verbinden',
    buttonText: 'Kivo mit WLAN verbinden',
    buttonTryAgain: 'Erneut versuchen',
    checking: 'Die Verbindung Ihrer Kamera wird geprüft.',
    connectHeader: 'Kamera mit Netzwerk verbinden',
    connecting: 'Ihre Kamera wird verbunden.',
    cta: 'Verbinden Sie Ihre Veyra Kivo mit einem Netzwerk, damit sie hochladen kann.',
    disconnecting: 'Verbindung zu {{networkName}} wird getrennt.',
    enterPassword: 'WLAN-Passwort eingeben',
    password: 'Passwort',
    error:
      'Leider gab es ein Problem bei der Verbindung mit {{networkName}}. Versuchen Sie es erneut oder gehen Sie zurück und wählen Sie ein anderes Netzwerk.',
    errorHeader: 'Keine Verbindung zum Netzwerk',
    incorrectPassword:
      'Das Passwort war falsch. Bitte versuchen Sie es erneut oder wählen Sie ein anderes Netzwerk.',
    informationText:
      'Um Videos zu Ostrel hochzuladen, verbinden Sie die Kamera bitte mit einem Netzwerk oder schließen Sie ein Ethernet-Kabel an.',
    toastConnectionSuccessMessage: '{{installationName}} ist jetzt mit {{networkName}} verbunden',
    informationTextPaid4g:
      'Um Trainingsaufnahmen zu Ostrel hochzuladen, verbinden Sie die Kamera bitte mit einem Netzwerk oder schließen Sie ein Ethernet-Kabel an.',
    networkConnectedText: 'Verbunden',
    noNetworks: 'Keine Netzwerke gefunden',
    noNetworksDetails:
      'Ihre Kamera hat in ihrer Reichweite kein WLAN gefunden. Sehen Sie nach, ob die Kamera eingeschaltet ist. Um die Liste zu aktualisieren, tippen Sie auf „Erneut versuchen“.',
    problemRetrievingNetworks: 'Kamera kann sich nicht verbinden',
    problemRetrievingNetworksDetails:
      'Ihre Kamera konnte die Liste der WLANs nicht abrufen. Sehen Sie nach, ob die Kamera eingeschaltet ist. Um die Liste zu aktualisieren, tippen Sie auf „Erneut versuchen“.',
    searching: 'Verfügbare Netzwerke werden gesucht.',
    invalidState: {
      title: 'Etwas ist schiefgelaufen',
      details: 'Gehen Sie zurück und verbinden Sie Ihre Kamera dann noch einmal mit dem Netzwerk.',
    },
    networkTypes: {
      '4G': '4G',
      ethernet: 'Ethernet',
    },
  },
  installationInstall: {
    chooseCameraTitle: 'Welche Kamera möchten Sie installieren?',
    indoorCamera: 'Indoor-Kamera',
    outdoorCamera: 'Outdoor-Kamera',
    kivoCamera: 'Kivo-Kamera',
    install: 'Installieren',
    kivoInstall: 'Anmelden und einrichten',
    stayOnScreen: 'Bitte bleiben Sie auf dieser Seite.',
    waitAFewMoments: 'Das kann einen Moment dauern.',
    unableToFinalize: 'Installation nicht abgeschlossen',
    connectToWifi:
      'Verbinden Sie sich mit einem WLAN oder nutzen Sie Ihre mobilen Daten, um die Bilder an Ostrel zu senden.',
    tryAgain: 'Erneut versuchen',
    getReadyToInstall: 'Installation der Kamera vorbereiten',
    grabInstallationMaterials:
      'Legen Sie die Installationsanleitung (liegt in der Verpackung) und alles bereit, was Sie sonst noch brauchen könnten.',
    installWithPartner: 'Installieren Sie die Kamera zur Sicherheit bitte zu zweit.',
    getStarted: 'Los geht’s',
    installCamera: 'Kamera installieren',
    statusHeaders: {
      cameraOffline: 'Kamera offline',
      recording: 'Aufnahme läuft',
      cameraErrors: 'Kamerafehler',
      cameraIssues: 'Kameraprobleme',
      cameraAwaitingActivation: 'Kamera wartet auf Aktivierung',
      readyForInstall: 'Bereit zur Installation',
      cameraReady: 'Kamera bereit',
    },
  },
  initialization: {
    notRightNowButton: 'Jetzt nicht',
    allowNotifications: {
      allowedDetails: 'Alles bereit. Wir melden uns, wenn Ihre Kamera Ihre Aufmerksamkeit braucht.',
      continueButtonText: 'Weiter',
      rejectedDetails:
        'Wir können Ihnen nicht Bescheid geben, wenn Ihre Kamera Ihre Aufmerksamkeit braucht. Um Warnungen zu erhalten, schalten Sie Benachrichtigungen in den Einstellungen Ihres Telefons ein.',
      title: 'Benachrichtigungen erlauben',
      turnOnNotifs: 'Benachrichtigungen erlauben',
      notYet: 'Noch nicht',
      notifsTurned: 'Benachrichtigungen',
      on: 'Ein',
      off: 'Aus',
    },
    livestreamingSetup: {
      description:
        'Sobald Ihre Veyra-Kamera installiert und einsatzbereit ist, können Sie auswählen, welche Spiele Sie auf YouTube Live übertragen möchten.',
      buttonConfirm: 'Weiter',
      buttonDecline: 'Jetzt nicht',
      connectYoutubeAccount: 'YouTube-Konto verknüpfen',
      controlGamesLivestreamedTitle: 'Sie bestimmen, welche Spiele live übertragen werden',
      controlGamesLivestreamedDescription1:
        'Schalten Sie den Livestream für jedes kommende Spiel ein oder aus.',
      controlGamesLivestreamedDescription2: 'Sie können auch ',
      controlGamesLivestreamedDescription3:
        'Livestreams für jede neue Aufnahme einrichten, die Sie mit dem Button ',
      controlGamesLivestreamedDescription4: ' hinzufügen.',
      setUpLivestreaming: 'Livestreams einrichten',
      youtubeAccountSetupDescription:
        'Verknüpfen Sie das YouTube-Konto Ihrer Schule, um Spiele live zu übertragen.',
      youtubeConnectSuccess: 'Sie haben Ihr YouTube-Konto erfolgreich verknüpft!',
      checkYoutubeAccountStatusToResolve:
        'Sehen Sie auf www.youtube.com nach dem Status Ihres Kontos und beheben Sie das Problem.',
      errors: {
        youtubeSetupIssueDescription1: 'Es gibt ein Problem mit Ihrem Konto ',
        youtubeSetupIssueDescription2: ' bei YouTube. ',
        youtubeSetupIssueDescription3: 'Mit den folgenden Schritten beheben Sie das Problem.',
        youtubeSetupIssueLearnMoreDescription1:
          'Schalten Sie Livestreams frei und bestätigen Sie Ihr YouTube-Konto, bevor Sie es verknüpfen.',
        youtubeSetupIssueLearnMoreDescription2: ' Das kann bei YouTube bis zu 24 Stunden dauern.',
        youtubeSetupIssueExtraInfoDescription1:
          'Wenn Sie YouTube verknüpfen, wird noch nichts automatisch live übertragen. ',
        youtubeSetupIssueExtraInfoDescription2:
          'Ihre Veyra-Kamera überträgt nur Spiele, die dafür freigegeben sind.',
        livestreamingIssue: 'Problem mit dem Livestream',
      },
    },
    notificationsPage: {
      title: 'Kein Spiel mehr verpassen',
      details:
        'Schalten Sie Benachrichtigungen ein. Dann sagen wir Ihnen, wenn Ihre Kamera Ihre Aufmerksamkeit braucht.',
      continueButton: 'Weiter',
      allowButton: 'Benachrichtigungen erlauben',
    },
    start: {
      button: 'Los geht’s',
      headline: 'Willkommen, {{name}}',
      details: 'Jetzt richten wir Ihre Kamera ein, damit Sie Spiele aufnehmen können.',
      save: 'Speichern',
    },
    setup: {
      instructionsList1: 'Die Kamera braucht einen stabilen Platz mit freier Sicht auf das ',
      instructionsList2: 'Sie sehen gleich durch die Objektive der Kamera, ob sie richtig ausgerichtet ist.',
      prepareToAdjust: 'Gleich richten Sie die Kamera aus',
      buttonConfirm: 'Weiter',
      indoorDetails:
        'Ziehen Sie die Stifte heraus und neigen Sie die Kamera, bis die Mitte des Spielfelds zu sehen ist.',
      outdoorDetails1:
        'Lösen Sie den Drehknopf an der Seite der Kamera und schieben Sie den Riegel auf. Drehen Sie die Kamera so, dass das Spielfeld zu sehen ist. Ziehen Sie dann den Drehknopf fest und schließen Sie den Riegel.',
      outdoorDetails2: 'Damit das Video nicht wackelt, muss der Riegel ganz geschlossen sein.',
      fieldLinesDetails1: 'Personen oder Geräte dürfen die Spielfeldlinien nicht verdecken.',
      fieldLinesDetails2:
        'Wenn die Linien verblasst sind, müssen Sie sie vielleicht nachziehen oder an jeder Yard-Linie Hütchen aufstellen.',
      areFieldLinesVisible: 'Sind die Spielfeldlinien zu sehen?',
      leftCornerDetails: 'Personen oder Geräte dürfen der Kamera nicht die Sicht versperren.',
      isLeftCornerVisible: 'Ist die vordere oder hintere Ecke verdeckt?',
      sidelineDetails1: 'Falls nicht, neigen Sie die Kamera etwas nach unten.',
      sidelineDetails2:
        'Ist die Linie immer noch nicht zu sehen, müssen Sie die Kamera vielleicht an einer anderen Stelle montieren.',
      isSidelineVisible: 'Sehen Sie die vordere Seitenlinie?',
      noObstructionsDetails1:
        'Personen, Banner, Geräte oder Geländer dürfen der Kamera nicht die Sicht versperren.',
      noObstructionsDetails2:
        'Wenn etwas fest Eingebautes wie ein Geländer zu sehen ist, müssen Sie die Kamera vielleicht an einer anderen Stelle montieren.',
      isCameraViewBlocked: 'Ist der Kamera die Sicht versperrt?',
      rightCornerDetails: 'Personen oder Geräte dürfen der Kamera nicht die Sicht versperren.',
      isRightCornerVisible: 'Ist die vordere oder hintere Ecke verdeckt?',
      confirmCameraSetup: 'Einrichtung der Kamera bestätigen',
      theImageHas: 'Auf dem Bild ist',
      bothImagesHave: 'Auf beiden Bildern ist',
      three: 'drei',
      four: 'vier',
      five: 'fünf',
      // Stands between "Alle" and "Bilder", like the numbers.
      ofThe: 'diesen',
      numOfImagesString1: 'Auf allen ',
      numOfImagesString2: ' Bildern ist',
      aValue: ' die Sicht frei.',
      bValue: 'Die Spielfeldlinien sind zu sehen oder die Yard-Linien sind mit Hütchen markiert.',
      cValue: 'Die Seitenlinien sind im Bild.',
      dValue: 'Weder Geräte noch fest Eingebautes versperren der Kamera die Sicht.',
      completeSetupConfirm: 'Einrichtung abschließen',
      retakeImagesConfirm: 'Bilder neu aufnehmen',
      ostrelHasBeenNotified: 'Ostrel weiß Bescheid',
      waitingForActivationHeader: 'Ihre Kamera ist fast bereit',
      waitingForActivationDetails1:
        'Wir richten Ihre Kamera jetzt bei uns ein. Dafür brauchen wir 24 Stunden, damit sie sicher aufnahmebereit ist.',
      waitingForActivationDetails2: 'Wir benachrichtigen Sie, sobald es losgehen kann.',
      unabletoActivateHeader: 'Wir können Ihre Kamera nicht aktivieren',
      unableToActivateDetails: 'Tippen Sie oben auf das Banner, um zu sehen, wie Sie das Problem beheben.',
      activationSuccess: 'Sie haben die Aktivierung erfolgreich abgeschlossen, vielen Dank!',
      dayWaitNeeded: 'Wir brauchen 24 Stunden, damit Ihre Kamera sicher aufnahmebereit ist.',
      willNotifyOnceReady:
        'Sie müssen sich nicht bei uns melden. Wir benachrichtigen Sie, sobald Ihre Kamera bereit ist.',
      continue: 'Weiter',
      close: 'Schließen',
      pluginCamera: 'Kamera anschließen',
      tiltCameraUp: 'Neigen Sie die Kamera ganz nach oben, damit Sie an die Kabelanschlüsse kommen.',
      plugEthernetIntoOrangePort:
        'Stecken Sie das Ethernet-Kabel in den orangefarbenen Anschluss „Data“ und schließen Sie dann das Stromkabel an.',
      tiltCameraDown:
        'Neigen Sie die Kamera wieder nach unten. Wenn das Licht an der Kamera gelb wird, warten Sie 30 Sekunden und machen dann weiter. Wenn nicht, tippen Sie hier.',
      tapHere: 'tippen Sie hier',
      activateCamera: 'Kamera aktivieren',
      connectCameraInstructions1:
        'Folgen Sie den Schritten auf den nächsten Seiten, um die Kamera mit dem Ostrel-Veyra-WLAN zu verbinden.',
      connectCameraInstructions2:
        'Bleiben Sie in Reichweite der Kamera. Nach dem Verbinden müssen Sie die Kamera so neigen, dass sie freie Sicht auf das Spielfeld hat.',
      mountCamera: 'Kamera montieren',
      installCamera: 'Kamera installieren',
      mountIndoorInstructions1:
        'Schieben Sie die Flügel der Halterung in die Schlitze auf der Rückseite der Kamera.',
      mountIndoorInstructions2:
        'Ziehen Sie die großen Stifte an beiden Seiten der Kamera heraus, um sie ganz auf die Halterung zu schieben.',
      mountIndoorInstructions3:
        'Jetzt können Sie die Kamera nach oben und unten neigen. Sobald Sie die Stifte loslassen, rastet sie ein.',
      mountOutdoorInstructions1:
        'Schieben Sie den Kameraarm auf die Montageplatte. Befestigen Sie ihn mit den mitgelieferten Teilen. Sichern Sie die Kamera mit dem Sicherungsseil an etwas Stabilem.',
      mountOutdoorInstructions2:
        'Stecken Sie das Stromkabel in die Steckdose. Stecken Sie das blaue Ethernet-Kabel in den Anschluss „Network“ und in die Netzwerkdose an der Wand.',
      mountOutdoorInstructions3:
        'Für Tembrook stecken Sie das weiße Ethernet-Kabel in den Anschluss „Accessory“.',
      mountOutdoorInstructions4:
        'Wenn Sie Ihre Livestreams kommentieren möchten, stecken Sie ein 3,5-mm-Audiokabel in den Anschluss „Audio In“.',
      installMountIndoorTitle: 'Halterung anbringen',
      installMountIndoorInstructions1:
        'Die Stelle für die Halterung muss unsere Vorgaben für Höhe und Abstand erfüllen.',
      installMountIndoorInstructions2: 'Die Halterung muss waagerecht sitzen.',
      installMountIndoorInstructions3:
        'Bringen Sie die Halterung mit dem mitgelieferten Befestigungsmaterial an, das zu Ihrem Untergrund passt.',
      HTActionText: 'Vorgaben für Höhe und Abstand',
      installMountOutdoorTitle: 'Montageplatte anbringen',
      installMountOutdoorInstructions1:
        'Bringen Sie die Platte auf einer stabilen Fläche an, die unsere Vorgaben für Höhe und Abstand erfüllt.',
      installMountOutdoorInstructions2:
        'Markieren Sie die Bohrlöcher mit einer Wasserwaage. Der kleine Pfeil auf der Platte muss nach oben zeigen.',
      installMountOutdoorInstructions3:
        'Bringen Sie die Platte mit dem Befestigungsmaterial an, das zu Ihrem Untergrund passt.',
    },
    connection: {
      allow: 'Zulassen',
      join: 'Verbinden',
      preConnectedNetwork1:
        'Bleiben Sie neben der Kamera und verbinden Sie sich mit ihrem WLAN. Ein Passwort brauchen Sie nicht. Wenn Ihr Telefon fragt, müssen Sie nur auf ',
      preConnectedNetwork2: ' tippen.',
      cantConnectString:
        'Wenn es nicht klappt, warten Sie 60 Sekunden und versuchen Sie es noch einmal. Hilft das nicht, tippen Sie hier.',
      iosConnectionFailedString1:
        'Um sich mit der Kamera zu verbinden, braucht die App Ostrel Veyra Zugriff auf Geräte in Ihrem lokalen Netzwerk. Erlauben Sie Ostrel Veyra diesen Zugriff in den Einstellungen Ihres Geräts, um weiterzumachen (Einstellungen > Datenschutz & Sicherheit > Lokales Netzwerk).',
      iosConnectionFailedString2: 'Mehr Hilfe finden Sie auf unseren Supportseiten.',
      androidConnectionFailedString1:
        'Wir konnten die Verbindung zu Ihrer Kamera nicht bestätigen. Bitte warten Sie 60 Sekunden und versuchen Sie es dann noch einmal.',
      androidConnectionFailedString2: 'Mehr Hilfe finden Sie auf unseren Supportseiten.',
      cameraConnectionError: 'Keine Verbindung zur Kamera',
    },
    walkthrough: {
      cameraControls: {
        new: 'Neu',
        gotIt: 'Verstanden',
        adjustTeamsRecorded: 'Wählen Sie, welche Teams Ihre Kamera automatisch aufnimmt',
        selectYourTeams:
          'Wählen Sie die Teams, deren Spiele Sie aufnehmen möchten. Ihre Auswahl und den Namen Ihrer Kamera können Sie jederzeit in den Einstellungen ändern.',
      },
      details: 'Hier sind ein paar Tipps, wie Sie das Beste aus Ihrer Kamera herausholen.',
    },
  },
  notificationPrompt: {
    title: 'Bleiben Sie am Ball',
    details: 'Sofort als Benachrichtigung:',
    continueButtonText: 'Weiter',
    turnOnNotifications: 'Benachrichtigungen erlauben',
    notRightNowButtonText: 'Jetzt nicht',
    lowBatteryAlerts: 'Schwacher Akku',
    cameraUpdates: 'Neues von der Kamera',
    recordingStatus: 'Stand der Aufnahmen',
    schedulingErrors: 'Fehler bei der Planung',
    gettingStarted: {
      details:
        'Schalten Sie Benachrichtigungen ein. Dann warnen wir Sie schon vor dem Spiel, wenn Ihre Kamera oder ihr Netzwerk beim Aufnehmen oder Hochladen Probleme haben könnte.',
      title: 'Probleme schon vor dem Spiel erkennen',
    },
  },
  cameraStatus: {
    sections: {
      performance: {
        title: 'Leistung',
        blocks: {
          battery: {
            label: 'Akku',
          },
          pleasePlugInExternalBattery: {
            message: 'Bitte schließen Sie den externen Akku an, um aufzunehmen.',
          },
          lowBattery: {
            warningMessage: 'Schließen Sie die Kamera bald an einen externen Akku oder an den Strom an.',
            criticalMessage: 'Schließen Sie die Kamera jetzt an einen externen Akku oder an den Strom an.',
          },
          recordingTime: {
            label: 'Verbleibende Aufnahmezeit',
            fallbackText: 'Unbekannt',
            units: {
              hours: '\u00a0h',
              minutes: '\u00a0min',
            },
          },
          storage: {
            label: 'Speicherplatz',
            fallbackText: 'Unbekannt',
          },
        },
      },
      networkConnection: {
        title: 'Netzwerkverbindung',
        shared: {
          labels: {
            active: 'Wird gerade verwendet',
          },
        },
        blocks: {
          cellular: {
            labels: {
              connected: 'Mit mobilen Daten verbunden',
              disconnected: 'Keine mobilen Daten',
              information: 'Ihre Kamera nutzt mobile Daten, um Spiele live zu übertragen oder hochzuladen.',
            },
          },
          connectionInfo: {
            text: {
              noConnection:
                'Um live zu übertragen oder Videos zu Ostrel hochzuladen, verbinden Sie die Kamera bitte mit einem Netzwerk oder schließen Sie ein Ethernet-Kabel an.',
            },
          },
          ethernet: {
            labels: {
              connected: 'Mit Ethernet verbunden',
            },
          },
          quality: {
            label: 'Verbindungsqualität',
            value: {
              strong: 'Gut',
              weak: 'Schwach',
            },
            info: {
              weak: 'Für Livestreams in hoher Qualität empfehlen wir eine gute Netzwerkverbindung.',
            },
          },
          wifi: {
            labels: {
              connected: 'Verbunden',
            },
            fallbackText: 'Keine WLAN-Verbindung',
            fallbackTextGeneric: 'Nicht verbunden',
          },
          'header-status': {
            checkingCameraStatus: 'Kamerastatus wird geprüft',
            cameraConnected: 'Kamera verbunden',
            cameraErrors: 'Kamerafehler',
            noCameraDetected: 'Keine Kamera erkannt',
            cameraOffline: 'Kamera offline',
          },
        },
      },
    },
    toolbar: {
      ready: 'Kamera bereit',
      notCalibrated: 'Kamera nicht kalibriert',
      recording: 'Kamera nimmt auf',
    },
  },
  kivoConnectionError: {
    title: 'Verbindungsprobleme beheben',
    closeAction: 'Schließen',
    retryAction: 'Erneut verbinden',
    instructions1: 'Warten Sie, bis die Kamera ganz eingeschaltet ist. Das kann eine Minute dauern.',
    instructions2:
      'Gehen Sie näher an die Kamera heran und versuchen Sie dann noch einmal, sie zu verbinden.',
    instructions3:
      'Wenn es nach fünf Minuten immer noch nicht klappt, starten Sie die App und die Kamera neu.',
  },
  localNetworkError: {
    title: 'Zugriff auf lokales Netzwerk erlauben',
    primaryAction: 'Telefoneinstellungen öffnen',
    secondPrimaryAction: 'Erneut verbinden',
    instructions:
      'Um sich mit der Kamera zu verbinden, braucht die Veyra-App Zugriff auf Geräte in Ihrem lokalen Netzwerk. Erlauben Sie den Zugriff in den Einstellungen Ihres Geräts (Einstellungen > Ostrel Veyra > Lokales Netzwerk).',
  },
  locationServicesAndroidError: {
    title: 'Standortzugriff erlauben',
    primaryAction: 'Telefoneinstellungen öffnen',
    secondPrimaryAction: 'Erneut verbinden',
    instructions:
      'Um sich mit der Kamera zu verbinden, braucht die Veyra-App eine Berechtigung. Erlauben Sie den Zugriff in den Einstellungen Ihres Geräts (Einstellungen > Standort > App-Berechtigungen > Ostrel Veyra).',
  },
  locationServicesError: {
    title: 'Ortungsdienste erlauben',
    primaryAction: 'Telefoneinstellungen öffnen',
    secondPrimaryAction: 'Erneut verbinden',
    instructions:
      'Um sich mit der Kamera zu verbinden, braucht die Veyra-App eine Berechtigung. Erlauben Sie den Zugriff in den Einstellungen Ihres Geräts (Einstellungen > Ostrel Veyra > Standort).',
  },
  wifiDisabledError: {
    title: 'WLAN einschalten, um Veyra zu verbinden',
    primaryAction: 'Geräteeinstellungen',
    secondPrimaryAction: 'Erneut verbinden',
    instructions:
      'Schalten Sie das WLAN in den Einstellungen Ihres Geräts ein und kehren Sie dann zur App Ostrel Veyra zurück.',
  },
  manuallyConnectWifiError: {
    title: 'Von Hand mit dem Kivo-WLAN verbinden',
    primaryAction: 'Geräteeinstellungen',
    secondPrimaryAction: 'Erneut verbinden',
    secondaryAction: 'Brauchen Sie weitere Hilfe?',
    instructions:
      'Um die Kamera zu erreichen, muss sich die Veyra-App mit dem WLAN der Kamera verbinden. Stellen Sie die Verbindung in den Einstellungen Ihres Geräts her.',
  },
  changeWifiStateError: {
    title: 'WLAN für Ostrel Veyra erlauben',
    primaryAction: 'Zu Apps & Benachrichtigungen',
    secondPrimaryAction: 'Erneut verbinden',
    instructions:
      'Um sich mit der Kamera zu verbinden, erlauben Sie Ostrel Veyra die WLAN-Steuerung in den Einstellungen Ihres Geräts.',
    instructionsList: {
      line1: '1. Öffnen Sie „Apps & Benachrichtigungen“',
      line2: '2. Tippen Sie auf „Spezieller App-Zugriff“ und wählen Sie „WLAN-Steuerung“',
      line3: '3. Schalten Sie „Ostrel Veyra“ ein',
    },
  },
  allowSuggestedNetworksError: {
    title: 'Vorgeschlagene WLANs zulassen',
    primaryAction: 'Erneut verbinden',
    instructions:
      'Um sich mit der Kamera zu verbinden, lassen Sie in den Benachrichtigungseinstellungen Ihres Geräts vorgeschlagene WLANs zu.',
  },
  additionalNetworkHelp: {
    title: 'Hilfe zur Netzwerkverbindung mit Veyra',
    primaryAction: 'Geräteeinstellungen',
    secondPrimaryAction: 'Erneut verbinden',
    networkPassword: {
      header: 'Braucht das Netzwerk ein Passwort?',
      text: 'Nein, Sie können sich ohne Passwort verbinden. Aktualisieren Sie die Netzwerke in der Nähe, indem Sie die Liste der WLANs nach unten ziehen.',
    },
    findingNetwork: {
      header: 'Ich finde das Netzwerk nicht.',
      text: 'Gehen Sie näher an die Kivo-Kamera heran. Sehen Sie nach, ob die Kamera eingeschaltet ist: Das Licht vorne sollte weiß sein.',
    },
  },
  livestreaming: {
    helperText: 'Um live von Ihrer Veyra-Kamera zu übertragen, verknüpfen Sie ein YouTube-Konto.',
    termsAndConditions: {
      termsOfService:
        'Wenn Sie fortfahren, bestätigen Sie, dass Sie das Recht haben, Ihre Inhalte live zu übertragen.',
      tAndCAlert: 'Bedingungen für Livestreams',
      continue: 'Weiter',
      cancel: 'Abbrechen',
    },
  },
  onboarding: {
    gettingStarted: {
      title: 'Ihre Veyra-Kamera ist einsatzbereit',
      description: 'Hier sind ein paar Tipps für den Einstieg in Ostrel Veyra.',
      getStarted: 'Los geht’s',
      button: 'Weiter',
    },
    recording: {
      future: {
        title: 'Jedes Spiel aufnehmen',
        information: `Halten Sie die Spielpläne aller Teams auf ${website} aktuell, den Rest erledigt Ihre Veyra-Kamera. Sie nimmt jedes Heimspiel auf, auch wenn Spiele dazukommen oder sich ändern.`,
        description: 'Was aufgenommen wird, sehen Sie im Spielplan in der App Ostrel Veyra.',
        button: 'Weiter',
      },
      current: {
        title: 'Spontan aufnehmen',
        information:
          'Sie möchten jetzt sofort etwas aufnehmen? Tippen Sie in der App Ostrel Veyra auf das blaue „+“.',
        description:
          'Eine laufende Aufnahme können Sie verlängern oder beenden. Danach kommt das Video in Ihre Ostrel-Mediathek.',
        button: 'Weiter',
      },
    },
    livestream: {
      base: {
        title: 'Mit OstrelTV live zu Ihren Fans',
        information:
          'Bringen Sie Ihre Spiele zu Ihren Fans, egal wo sie sind. Mit OstrelTV können Ihre Livestreams kostenlos oder kostenpflichtig sein.',
        description:
          'Bleiben Sie bei der einfachen Lösung oder verbinden Sie Ihre Streaming-Software, um mehr Möglichkeiten zu haben.',
        button: 'Weiter',
      },
      hasAccount: {
        title: 'Alles bereit für Livestreams auf',
        information: 'powered by OstrelTV',
        description:
          'Um ein Spiel live zu übertragen, tippen Sie beim Einrichten der Aufnahme auf „Livestream“. Schalten Sie „Diesen Termin live übertragen“ ein und wählen Sie dann Ihr OstrelTV-Konto.',
      },
      missingAccount: {
        title: 'Livestreams einrichten',
        information:
          'Ihre Schule hat noch kein OstrelTV-Konto. Wenden Sie sich an Ostrel, um kostenlos eines zu bekommen.',
        description:
          'Sobald Sie ein OstrelTV-Konto haben, entscheiden Sie beim Einrichten jeder Aufnahme, ob das Spiel live übertragen wird.',
      },
      learnMore: 'Mehr erfahren',
      continue: 'Weiter',
    },
    useVeyra: {
      title: 'Mehr müssen Sie nicht wissen',
      description: `Melden Sie sich auf ${website} an und prüfen Sie die Spielpläne aller Teams, damit Ihre Kamera zur richtigen Zeit aufnimmt.`,
      button: 'Mit Ostrel Veyra loslegen',
    },
    practiceMode: {
      gotIt: 'Verstanden',
      startCapturing: 'Trainings aus mehreren Perspektiven aufnehmen',
      recordDrills:
        'Nehmen Sie Übungen und Trainingsspiele in mehreren Bereichen des Spielfelds gleichzeitig auf.',
      startRecordingToday:
        'Um noch heute mit dem Aufnehmen zu beginnen, tippen Sie in der App Ostrel Veyra unten rechts auf das blaue „+“.',
      new: 'Neu',
      button: 'Weiter',
    },
    kivo: {
      tripodSetup: {
        title: 'Leicht aufzubauen und passend für Ihr Spielfeld',
        details:
          'In der Anleitung sehen Sie, wie Sie das Stativ aufstellen und Kivo befestigen. Für die besten Aufnahmen stellen Sie Kivo auf Höhe der Mittellinie auf und richten Sie Kivo nicht gegen die Sonne.',
        button: 'Weiter',
      },
      calibration: {
        title: 'HD-Video ohne Wartezeit',
        details:
          'Keine langen Verarbeitungszeiten mehr: In Kivo steckt ein intelligenter Prozessor mit KI. Sie müssen nur die vier Pfeile auf die Ecken des Spielfelds setzen und die Aufnahme starten.',
        button: 'Weiter',
      },
      upload: {
        title: 'Schnell und automatisch hochgeladen',
        details:
          'Wenn Kivo mit einem WLAN verbunden ist, beginnt das Hochladen direkt nach dem Spiel. Und das Beste: Kivo ist ganz in Ostrel integriert, alle Aufnahmen kommen direkt in Ihre Ostrel-Mediathek.',
        button: 'Weiter',
      },
    },
  },
  buttons: {
    backButton: {
      discardAlert: 'Änderungen verwerfen?',
      discardAlertPrompt: 'Möchten Sie Ihre letzten Änderungen wirklich verwerfen?',
      confirmYes: 'Ja',
      confirmNo: 'Nein',
    },
    callSupportNavButton: {
      help: 'Hilfe',
      callOstrelSupport: 'Ostrel-Support anrufen',
    },
    helpNavButton: {
      help: 'Hilfe',
    },
    learnMoreButton: {
      learnMore: 'Mehr erfahren',
    },
    shareNetworkIssuesButton: {
      veyraMinRequirements: 'Mindestanforderungen für Ostrel Veyra',
      shareNetworkIssues: 'Netzwerkprobleme teilen',
      reviewNetworkRequirements: 'Netzwerkanforderungen prüfen',
      networkRequirementsNotMet1:
        'Noch sind nicht alle unsere Netzwerkanforderungen erfüllt. Tippen Sie hier, um zu sehen, welche Schritte noch fehlen, bevor wir Ihre Kamera vollständig aktivieren können.',
      networkRequirementsNotMet2:
        'Danach brauchen wir 24 Stunden, damit Ihre Kamera sicher aufnahmebereit ist.',
      close: 'Schließen',
    },
    modalInfoViewButton: {
      okay: 'OK',
    },
    feedbackButton: {
      emailSubject: 'Feedback zu Ostrel Veyra',
      emailBody1: 'Wie finden Sie die App Ostrel Veyra?',
      emailBody2: 'Was funktioniert für Sie gut?',
      emailBody3: 'Was könnten wir besser machen?',
      emailBody4:
        'Bitte lassen Sie die Angaben unten stehen. Sie helfen uns, den Problemen nachzugehen, die Sie beschreiben.',
      emailBody5: 'App-Version: ',
      emailBody6: 'Telefonmodell: ',
    },
  },
  shipping: {
    shipped: 'Bestellung verschickt',
    onTheWay: 'Ihre Kamera ist auf dem Weg zu Ihnen.',
    havePowerEthernet: 'Sorgen Sie dafür, dass es am Einbauort Strom und Ethernet gibt',
  },
};
