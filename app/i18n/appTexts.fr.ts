import type { AppTexts } from './textTables';
import { website } from './website';

export const appTexts: AppTexts = {
  initialPage: {
    installButton: 'Installer une caméra',
    loginButton: 'Se connecter à Ostrel',
    OR: 'OU',
  },
  loginForm: {
    helpText: 'Besoin d’aide pour vous connecter ?',
    loggedOut: 'Votre session a été fermée',
    recordingMayBeUnsaved:
      'Votre enregistrement n’a peut-être pas été sauvegardé. Reconnectez-vous pour vérifier.',
  },
  settings: {
    adminSettings: 'Réglages admin',
    appVersionTitle: 'Version de l’application',
    cameraSettings: 'Réglages de la caméra',
    cameraName: 'Nom de la caméra',
    cameraVersion: 'Version de la caméra',
    deviceId: 'ID de l’appareil',
    syncedTeamSchedules: 'Synchroniser les calendriers',
    connectToBroadcastSoftware: 'Connecter votre logiciel de diffusion',
    help: 'Aide',
    notifications: 'Notifications',
    systemAdmin: 'Administration système',
    settings: 'Réglages',
    logOut: 'Se déconnecter',
    getStartedWithVeyra: 'Premiers pas avec Ostrel Veyra',
    helpAndSupport: 'Aide et assistance',
    privacyPolicy: 'Politique de confidentialité',
    callOstrelSupport: 'Appeler l’assistance Ostrel',
    openSettingsExplanation:
      'Les notifications d’Ostrel Veyra sont désactivées sur cet appareil. Pour en recevoir, activez-les dans les réglages de votre téléphone.',
    notificationsExplanation:
      'Nous vous tenons au courant de l’état de votre caméra et vous prévenons à chaque enregistrement automatique de vos équipes.',
    learnMoreAboutOstrelTV: 'En savoir plus sur OstrelTV',
    liveStreaming: 'Diffusion en direct',
    liveStreamExplanation:
      'Pour diffuser en direct sur YouTube depuis votre caméra Veyra, connectez-vous et associez vos comptes.',
    liveStreamFooter:
      'Une fois vos comptes associés, vous choisissez, en préparant chaque enregistrement, si l’événement est diffusé en direct.',
    liveStreamConnect:
      'Connectez-vous à un réseau disponible pour gérer vos comptes et vos préférences de diffusion en direct.',
    selectASchool: 'Choisissez un établissement pour voir ses comptes',
    poweredByOstrelTV: 'Propulsé par OstrelTV',
    contactOstrelTvText: 'Contactez Ostrel pour avoir une chaîne propulsée par OstrelTV',
    sendMeUpdatesAndAlerts: 'Recevoir les infos et les alertes',
    openAppSettings: 'Ouvrir les réglages',
    signInAndLinkAccounts: 'Se connecter et associer un compte',
    youtubeLive: 'YouTube Live',
    platformNotImplemented: 'Plateforme pas encore disponible',
    broadcast: {
      basketballEvents: 'Événements de basketball',
      greyloomProductionTruck: 'Camion de production Greyloom',
      broadcast: 'Logiciel de diffusion',
      choosingBroadcast: 'Choisir son mode de diffusion',
      default: 'Par défaut',
      ethernetWarningSubtitle: 'Branchez la caméra en Ethernet pour gérer votre logiciel de diffusion.',
      help: 'Aide',
      obs: 'OBS',
      optional: 'Facultatif',
      otherEvents: 'Autres événements',
      setupTutorials: 'Tutoriels de configuration',
      soccerEvents: 'Événements de soccer',
      streamUrl: 'URL du flux',
      streamUrls: 'URL des flux',
      streamUrlsExplanation:
        'Pour connecter votre logiciel de diffusion, ajoutez-y l’URL exacte du flux, en respectant les majuscules et les minuscules. Vérifiez que l’URL correspond aux angles de vue choisis.',
      streamUrlsExplanationFull:
        'Pour connecter votre logiciel de diffusion, ajoutez-y l’URL exacte du flux, en respectant les majuscules et les minuscules. Pour plus d’aide, consultez les tutoriels de configuration. Vérifiez que l’URL correspond aux angles de vue choisis.',
      technicalRequirements: 'Exigences techniques',
      volleyballEvents: 'Événements de volleyball',
      wirecast: 'Wirecast',
    },
    cameraUpdate: {
      headerTitle: 'Mise à jour du logiciel',
      cameraSoftwareUpToDateTitle: 'Le logiciel de votre caméra est à jour.',
    },
    backdoor: {
      authFailed: 'Échec de l’authentification',
      backdoorSuccess: 'Backdoor réussi. Redémarrez l’application.',
      fieldsNotComplete: 'Tous les champs doivent être remplis',
      noAuthFailed: 'Échec du backdoor. Aucun utilisateur authentifié.',
      backdoorUserID: 'ID utilisateur backdoor',
      adminEmail: 'E-mail de l’admin',
      adminPassword: 'Mot de passe de l’admin',
      backdooringIn: 'Connexion backdoor…',
      backdoorIn: 'Se connecter par backdoor',
      backdoor: 'Backdoor',
    },
    serverConfig: {
      restartApp: 'Fermez complètement l’application et relancez-la pour appliquer vos réglages.',
      set: 'Appliquer',
      currentURL: 'URL actuelle\u00a0',
      cameraWifi: 'Wi-Fi de la caméra\u00a0',
      cameraWifiPassword: 'Mot de passe du Wi-Fi de la caméra\u00a0',
      recentlyUsed: 'Utilisées récemment :',
      serverConfig: 'Serveur',
    },
    crashAndLog: {
      crashJS: 'Faire planter le JS',
      crashNative: 'Faire planter le natif',
      logUsageToSumo: 'Journaliser l’utilisation dans Sumo',
      logErrorToSumo: 'Journaliser l’erreur dans Sumo',
      sendEntryMessage: 'Envoyer un message de test',
      resetKivoOnboardingPref: 'Oublier que la présentation de Kivo a été vue',
      resetKivoNotificationPref: 'Oublier que la demande de notifications de Kivo a été vue',
      crashAndLog: 'Crash et logs',
    },
    networkInformation: {
      networkInformation: 'Informations réseau',
      publicIP: 'IP publique',
      privateIP: 'IP privée',
      ethernetMAC: 'MAC Ethernet',
      wirelessMAC: 'MAC Wi-Fi',
      wifiNetwork: 'Réseau Wi-Fi',
      notOnWifi: 'Nom du réseau',
      notConnected: 'Pas de connexion',
    },
  },
  recordingCrud: {
    addNonOstrelOpponentButtonText: 'Ajouter {{opponentName}} comme adversaire hors Ostrel',
    addRecordingIndoorOutdoor: 'Ajouter l’enregistrement',
    adjustRecordingAngles: 'Modifier les angles de vue',
    angleSectionHeader: 'Choisir l’angle de vue',
    camera: 'Caméra',
    currentlyRecording: 'Angles filmés\u00a0',
    eventAdded: 'Événement ajouté à {{installationName}}',
    eventMovedToLocation: 'Événement déplacé vers {{installationName}}',
    eventUpdated: 'Événement modifié',
    veyraCamera: 'Caméra Veyra',
    veyraVideoMuted:
      'Le micro de la caméra est coupé pour cette équipe. Pour changer cela, contactez l’assistance Ostrel.',
    veyraVideoMutedWithExternalMic:
      'Le micro de la caméra est coupé pour cette équipe. Pour changer cela, contactez l’assistance Ostrel. Les micros externes continuent de capter le son.',
    installationSelectionHeader: 'Emplacement de la caméra',
    lengthSectionHeader: 'Début et durée',
    linkYouTubeAccount: 'Associer un compte YouTube',
    youtubeAttention:
      'Certaines de vos chaînes YouTube demandent votre attention. Vous ne pourrez pas y diffuser tant que les problèmes ne seront pas réglés.',
    liveStreamActiveSubtitle: 'Cet événement est diffusé en direct en ce moment.',
    couldNotRemoveAccount: 'Impossible de retirer le compte',
    wouldYouLikeToTryAgain: 'Voulez-vous réessayer ?',
    retry: 'Réessayer',
    streamingAccountError: 'Problème de compte de diffusion',
    unableToGetStreamingAccounts: 'Impossible de récupérer vos comptes de diffusion. Réessayez.',
    couldNotLinkAccount: 'Impossible d’associer le compte',
    errorLinkingAccount: 'Votre compte n’a pas pu être associé. Voulez-vous réessayer ?',
    tryAgain: 'Réessayer',
    authorizationError: 'Problème d’autorisation',
    youtubeAccountReauthorizeMessage:
      'Vous devez autoriser de nouveau ce compte YouTube avant de pouvoir y diffuser.',
    reauthorizeAccount: 'Autoriser de nouveau',
    removeAccount: 'Retirer le compte',
    ignoreForNow: 'Ignorer pour l’instant',
    view: 'Voir',
    removeYoutubeAccount: 'Retirer le compte YouTube ?',
    removeAccountConfirm: 'Voulez-vous vraiment retirer le compte ',
    upcomingEventsWillNotStream: 'Les événements à venir prévus sur ce compte ne seront pas diffusés.',
    editRecording: 'Modifier l’enregistrement',
    game: 'Match',
    practice: 'Entraînement',
    edit: 'Modifier',
    livestreaming: 'en direct',
    checkOut: 'À voir : ',
    nowAt: 'dès maintenant sur ',
    shareYourLivestreamWithPAndF: 'Partagez votre diffusion en direct avec les parents et les fans.',
    streamingOn: 'En direct sur ',
    willStreamOn: 'Sera diffusé sur ',
    'error:': 'Erreur : ',
    liveStreamConnect: 'Se connecter à un réseau',
    liveStreamConnectSubtitle: 'Une connexion réseau est nécessaire pour diffuser en direct.',
    liveStreamingSectionHeader: 'Configurer la diffusion en direct',
    liveStreamingHeader: 'Diffusion en direct',
    livestreamNoneSelected: 'Aucune',
    liveStreamOnlyForGamesShort: 'Matchs seulement',
    liveStreamOnlyForGamesSubtitle:
      'Avec les données mobiles, seuls les matchs peuvent être diffusés en direct. Pour diffuser un entraînement, connectez la caméra au Wi-Fi ou branchez-la en Ethernet.',
    livestreamText: 'Diffusion en direct',
    livestreamThisEventText: 'Diffuser cet événement en direct',
    livestreamSelectorText:
      'Diffusez en direct depuis votre caméra Veyra sur une chaîne propulsée par OstrelTV ou sur votre compte YouTube. La diffusion peut mettre quelques minutes à apparaître.',
    startStreaming: 'Lancer la diffusion',
    startStreamingConfirm: 'Voulez-vous vraiment lancer la diffusion de cet événement ?',
    start: 'Lancer',
    stopStreaming: 'Arrêter la diffusion',
    stopStreamingConfirm: 'Voulez-vous vraiment arrêter la diffusion de cet événement ?',
    updateRecording: 'Sauvegarder les changements',
    cancel: 'Annuler',
    thisEventOverlapsEvent: 'Cet événement en chevauche un autre.',
    livestreamOstrelTVSelectorText:
      'Diffusez en direct depuis votre caméra Veyra sur une chaîne propulsée par OstrelTV. La diffusion peut mettre quelques minutes à apparaître.',
    poweredByOstrelTVText: 'Propulsé par OstrelTV',
    youtubeText: 'YouTube',
    contactOstrelTvText: 'Contactez Ostrel pour avoir une chaîne propulsée par OstrelTV',
    maximumRecordingAngles: 'Vous pouvez enregistrer quatre angles de vue au maximum.',
    minimumRecordingAngles: 'Il faut enregistrer au moins un angle de vue.',
    nameSectionHeader: 'Titre de l’enregistrement',
    playingSectionHeader: 'Qui joue ?',
    newRecordingCreated: 'Nouvel enregistrement créé',
    newRecordingNotLivestreamed: 'Nouvel enregistrement créé. Il ne sera pas diffusé en direct.',
    newRecordingErrorBanner: 'Impossible de sauvegarder les changements. Réessayez.',
    selectOpponentText: 'Choisir un adversaire',
    nonOstrelOpponentSubtleText:
      'N’ajoutez que des adversaires qui n’apparaissent pas dans vos résultats de recherche.',
    NonOstrelOpponentWarningText:
      'Certaines fonctions d’Ostrel ne marchent pas avec les adversaires ajoutés à la main. Vérifiez que cet adversaire n’est pas déjà dans la liste.',
    pleaseSelectOpponentText: 'Choisissez un adversaire',
    teamWithoutSeason: `Pour planifier un match, cette équipe a besoin d’une saison en cours. Ajoutez-en une sur ${website} ou enregistrez un entraînement.`,
    noSearchResultsItemText: 'Aucun résultat',
    opponentText: 'Adversaire',
    publishEventDeleted: 'Supprimé : {{publishEventTitle}}',
    staticAngleDescription:
      'Les angles fixes filment toujours la même zone et sont disponibles pour tous les événements.',
    staticAngleTitle: 'Angles de vue fixes',
    startRecordingKivo: 'Lancer l’enregistrement',
    tacticalAngleDescription:
      'Les angles tactiques suivent le jeu et ne sont disponibles que pour certains événements.',
    tacticalAngleTitle: 'Angle de vue tactique (suivi du jeu)',
    extraWideTactical: 'Tactique extra-large',
    leftHalf: 'Moitié gauche',
    left: 'Gauche',
    rightHalf: 'Moitié droite',
    right: 'Droite',
    tactical: 'Tactique',
    eventIsDeleted: 'Cet événement a été supprimé.',
    eventIsElsewhere: 'Cet événement a été déplacé vers une autre caméra.',
    eventIsOver: 'Cet événement est terminé. Sa diffusion en direct ne peut plus être modifiée.',
    eventHasStarted: 'Cet événement a déjà commencé. Il ne peut plus être déplacé ni supprimé.',
    unableToSaveChanges: 'Impossible de sauvegarder les changements. Réessayez.',
    changesNotSaved: 'Vos changements n’ont pas été sauvegardés.',
    viewEvent: 'Voir l’événement',
    whichAngles: 'Angles de vue à enregistrer',
    whichAnglesSubtitle:
      'Votre caméra enregistre automatiquement plusieurs angles fixes et un angle adapté au sport. Vous pouvez choisir ici les angles à enregistrer.',
    whichAngleToLivestream: 'Angle de vue à diffuser en direct',
    whichTeam: 'Équipe',
    linkedScheduleEntryInfo: 'Comprend les éléments suivants : ',
    deleteEventNotice:
      'Toutes les données, statistiques et vidéos liées à cet événement seront aussi supprimées.',
    deleteEventHeader: 'Voulez-vous vraiment supprimer cet événement ?',
    closeSheetButton: 'Annuler',
    deleteEventButton: 'Supprimer',
    uploading: 'Mise en ligne',
    percentSign: '\u00a0%',
    recordingStoppedPart: ' – enregistrement arrêté',
    recordingStoppedFull: 'Enregistrement arrêté',
    recordingExtendedPart: ' – enregistrement prolongé',
    recordingExtendedFull: 'Enregistrement prolongé',
    unableToStop1: 'Arrêt impossible',
    unableToStop2: 'Nous n’avons pas pu arrêter votre enregistrement. Réessayez.',
    retryConfirm: 'Réessayer',
    unableToExtend1: 'Prolongation impossible',
    unableToExtend2: 'Nous n’avons pas pu prolonger votre enregistrement. Réessayez.',
    stopGameText: 'Voulez-vous vraiment arrêter l’enregistrement de votre match ',
    questionMark: '\u00a0?',
    stopRecordingText: 'Voulez-vous vraiment arrêter cet enregistrement ?',
    stopRecordingAlert: 'Arrêter l’enregistrement',
    stop: 'Arrêter',
    recording: 'Enregistrement',
    extend: 'Prolonger',
    share: 'Partager',
    notUploaded: 'Pas encore mis en ligne',
    uploaded: 'Mis en ligne',
    failed: 'Échec',
    unknown: 'Inconnu',
    needPermissions1: 'Autorisation requise',
    needPermissions2: 'Pour modifier cet événement, vous devez d’abord faire partie de l’équipe.',
    okay: 'OK',
    waitForYoutube: 'YouTube n’a pas encore activé la diffusion en direct',
    unableToStream: 'diffusion impossible',
    micMuted: 'Micro coupé',
    overlappingEvents: 'Chevauchement d’événements',
    existingEvent: 'Événement existant',
    updatedEvent: 'Événement modifié',
    newEvent: 'Nouvel événement',
    ifUpdateEvent:
      'Si vous sauvegardez cet événement, nous préviendrons l’équipe qui en a déjà un à ce moment-là.',
    ifAddEvent: 'Si vous ajoutez cet événement, nous préviendrons l’équipe qui en a déjà un à ce moment-là.',
    eventsWillRecordUpload:
      'Tous les événements seront enregistrés et mis en ligne dans la bibliothèque de chaque équipe.',
    editEvent: 'Modifier l’événement',
    editNewEvent: 'Modifier le nouveau',
    updateEvent: 'Sauvegarder l’événement',
    addNewEvent: 'Ajouter le nouveau',
    team: 'Équipe',
    extend90Min: 'Prolonger de 90 minutes',
    extend60Min: 'Prolonger de 60 minutes',
    extend30Min: 'Prolonger de 30 minutes',
    recordingLength: {
      minutes: 'minutes',
      now: 'Maintenant',
      startNow: 'Commencer maintenant',
      time: 'Heure',
      length: 'Durée',
    },
  },
  opponentSelector: {
    searchInputPlaceholder: 'Rechercher un adversaire',
    resultsSectionHeader: 'Résultats',
    otherSectionHeader: 'Autre',
  },
  syncedTeamSchedules: {
    details:
      'Choisissez les équipes dont le calendrier Ostrel doit être synchronisé avec votre {{cameraModel}}. Vous pouvez toujours enregistrer d’autres événements à la demande avec l’application Ostrel Veyra.',
    toastErrorMessage: 'Vos changements n’ont pas pu être sauvegardés.',
    header: 'Calendriers d’équipe',
    outdoorVeyraCamera: 'caméra Veyra d’extérieur',
    indoorVeyraCamera: 'caméra Veyra d’intérieur',
    cantSaveChanges: 'Impossible de sauvegarder les changements. Réessayez.',
    save: 'Sauvegarder',
  },
  setName: {
    cameraNameLabel: 'Nom de la caméra',
    done: 'Terminé',
    fixedCameraDetails: 'Nous vous conseillons d’utiliser l’emplacement de votre caméra.',
    fixedCameraInputPlaceholder: 'Gymnase Est',
    kivoCameraDetails: 'Nous vous conseillons d’utiliser le nom de votre équipe ou de votre club.',
    kivoCameraInputPlaceholder: 'Ostrel FC 07 Garçons Élite',
    nameYourCameraTitle: 'Donnez un nom à votre caméra',
    unableToSaveError: 'Impossible de sauvegarder les changements. Réessayez.',
  },
  newFeature: {
    sheet: {
      header: 'Nouveauté',
      livestreamMenu: {
        title: 'Diffusez en direct sur Palvecast, propulsé par OstrelTV',
        upperText: 'C’est comme diffuser sur YouTube, mais avec plus de contrôle.',
      },
      livestreamSelector: {
        upperText:
          'Quand vous programmez un match, touchez simplement le menu « Diffusion en direct » et choisissez votre compte propulsé par OstrelTV.',
        lowerText: 'Pas encore de compte propulsé par OstrelTV ? Contactez Ostrel pour commencer.',
      },
    },
    notice: {
      installation: {
        header: 'Une nouvelle option de diffusion en direct est arrivée.',
        text: 'Vous pouvez maintenant diffuser vos matchs depuis l’application Veyra sur un compte propulsé par OstrelTV. Touchez pour en savoir plus.',
      },
    },
  },
  installation: {
    list: {
      unavailableMessage: 'Veyra Kivo n’est disponible que pour certains sports.',
    },
    card: {
      connect: 'Connecter',
      connectViaCloud: 'En ligne',
      kivoDescription: 'Veyra Kivo',
      install: 'Installer',
      recording: 'Enregistrement en cours',
      setup: 'Configurer',
      update: 'Mettre à jour',
    },
    publishEventList: {
      noScheduledRecordings: 'Aucun enregistrement prévu',
      kivoReady: 'Votre caméra est prête à enregistrer',
      kivoPlaceholder: 'Pour enregistrer maintenant, touchez le bouton bleu + ci-dessous.',
      automaticallyRecordLiveStreamEnabled: `Ajoutez les matchs à domicile au calendrier de votre équipe sur ${website} et ils seront enregistrés et mis en ligne automatiquement. Pour enregistrer ou diffuser en direct maintenant, touchez le bouton bleu + ci-dessous.`,
      automaticallyRecordLiveStreamDisabled: `Ajoutez les matchs à domicile au calendrier de votre équipe sur ${website} et ils seront enregistrés et mis en ligne automatiquement. Pour enregistrer maintenant, touchez le bouton bleu + ci-dessous.`,
      toastErrorMessage: 'Impossible de charger vos enregistrements prévus.',
    },
    issues: {
      networkIssues: {
        networkIssues: 'Problèmes de réseau',
        shareIssues: 'Signaler les problèmes',
        ostrelVeyraIssues: 'Ostrel Veyra : problèmes de réseau',
      },
      offline: {
        cameraConnectionIssue: 'Problème de connexion à la caméra',
        unableToCommunicate:
          'Nous n’arrivons pas à joindre votre caméra. Regardez le voyant à l’avant et choisissez l’option qui correspond.',
        noLight: 'Voyant éteint',
        yellowLight: 'Voyant jaune',
        redLight: 'Voyant rouge',
        callPrompt:
          'Si vous pensez que c’est une erreur et que vous devriez avoir accès à une caméra, appelez l’assistance au',
        noCamerasFound: 'Aucune caméra trouvée',
      },
      troubleshooting: {
        noLights: {
          noPower: 'Pas de courant',
          connectPowerSource:
            'Vérifiez que votre caméra est branchée. Si elle l’est, débranchez-la, puis rebranchez-la. Si le problème persiste, appelez l’assistance Ostrel.',
          callOstrelSupport: 'Appeler l’assistance Ostrel',
        },
        yellowLights: {
          networkIssue: 'Problème de réseau',
          plugEthernet:
            'Vérifiez que le câble Ethernet est branché à votre caméra et que votre service informatique a autorisé la caméra à accéder à votre réseau.',
          viewITDoc: 'Voir la doc technique',
          shareITDoc: 'Partager la doc technique',
          veyraMinRequirements: 'Exigences minimales d’Ostrel Veyra',
        },
        yellowLightsInstallOverWifi: {
          connectionError: 'Problème de connexion Wi-Fi',
          makeSureNearCamera:
            'Mettez-vous près de la caméra, puis réessayez de vous connecter. Si le problème persiste, appelez l’assistance Ostrel.',
          tryAgain: 'Réessayer',
          callOstrelSupport: 'Appeler l’assistance Ostrel',
        },
        redLights: {
          cameraIssue: 'Problème de caméra',
          problemWithCameraMessage:
            'Votre caméra a un problème qui demande peut-être notre intervention. Essayez de la débrancher et de la rebrancher. Si le problème persiste, appelez l’assistance Ostrel.',
          callOstrelSupport: 'Appeler l’assistance Ostrel',
        },
        WifiUnableToConnect: {
          tryAgain: 'Réessayer',
          unableToConnect: 'Connexion impossible',
          tryUnplugCamera: 'Débranchez la caméra pendant une minute, puis rebranchez-la.',
          ifProblemPersists: 'Si le problème persiste, contactez l’assistance Ostrel.',
        },
      },
    },
  },
  update: {
    connectCameraToUpdateTitle: 'Connectez la caméra pour la mettre à jour',
    newSoftwareVersionTitle: 'Nouvelle version du logiciel : {{newSoftwareVersion}}',
    confirmCameraUpdateRequirementsDetails:
      'Pour installer la dernière version du logiciel, branchez votre caméra à un routeur avec un câble Ethernet et vérifiez les points suivants :',
    connectCameraToWifiButton: 'Connecter la caméra au Wi-Fi',
    updateSoftwareButton: 'Mettre à jour le logiciel',
    tryAgainButton: 'Réessayer',
    continueButton: 'Continuer',
    closeButton: 'Fermer',
    callSupportButton: 'Appeler l’assistance Ostrel',
    cameraIsUpdatingTitle: 'La caméra se met à jour',
    cameraIsUpdatingDetailEmphasized:
      'Laissez la caméra allumée et branchée. Ne la débranchez pas pendant la mise à jour.',
    cameraIsUpdatingDetail:
      'La caméra redémarrera pour terminer. Vous pouvez quitter l’application pendant la mise à jour.',
    cameraIsUpdatingSpinnerText: 'La mise à jour devrait prendre environ 5 minutes.',
    unableToUpdateKivoTitle: 'Mise à jour de Kivo impossible',
    unableToUpdateKivoDetail: 'La caméra n’a pas pu être mise à jour. Contactez l’assistance Ostrel.',
    unableToInitializeKivoTitle: 'La caméra n’est pas prête',
    unableToInitializeKivoDetail:
      'Nous n’avons pas pu marquer votre caméra comme prête. Touchez « Réessayer ».',
    updateCompleteTitle: 'Mise à jour terminée',
    updateCompleteDetail: 'Merci d’avoir mis votre caméra à jour.',
    statusChecks: {
      finishedRecording: 'Aucun enregistrement en cours ou prévu',
      recordingInProgress: 'Enregistrement en cours ou prévu',
      finishedUploading: 'Aucune mise en ligne en cours',
      uploadInProgress: 'Mise en ligne en cours',
      cameraIsConnected: 'La caméra est connectée à Internet',
      cameraNotConnected: 'La caméra doit être connectée à Internet',
      cameraBatteryPluggedIn: 'La caméra est branchée',
      cameraBatteryNotPluggedIn: 'La caméra doit être branchée',
      cameraBatteryMin: 'Batterie de la caméra chargée à au moins {{percent}} %',
      cameraBatteryLow: 'La batterie de la caméra doit être chargée à au moins {{percent}} %',
      cameraBatteryCurrentCharge: 'Actuellement à {{percent}} %',
    },
    firstUpdate: {
      updateCompleteTitle: 'Votre caméra est à jour',
      updateCompleteDetail: 'Vous pouvez continuer la configuration.',
    },
  },
  calibration: {
    continue: 'Continuer',
    failed: {
      message: 'Le calibrage a échoué. Réessayez.',
      button: 'Relancer le calibrage',
    },
    selectPitchSize: {
      title: 'Choisissez la taille du terrain',
      content: 'Sur quelle taille de terrain se déroule votre match ou votre entraînement ?',
      detail: '(dimensions moyennes du terrain)',
    },
    pitchSizes: {
      '11v11': {
        name: 'Standard (11 contre 11)',
        description: '(105×68 mètres, 115×74 yards)',
      },
      '9v9': {
        name: 'Moyen (9 contre 9)',
        description: '(73×45 mètres, 80×49 yards)',
      },
      '7v7': {
        name: 'Réduit (7 contre 7)',
        description: '(55×36,5 mètres, 60×40 yards)',
      },
      '5v5': {
        name: 'Mini (5 contre 5)',
        description: '(36,5×27,5 mètres, 40×30 yards)',
      },
    },
    kivoAngle: {
      default: {
        prompt:
          'Vérifiez que vous voyez les quatre coins du terrain. S’il en manque un à l’image, réglez votre trépied.',
        primaryAction: 'Continuer',
      },
      settingUpConnection: 'Établissement de la connexion',
      connectingToCamera: 'Connexion à la caméra',
      loadingVideoPreview: 'Chargement de l’aperçu vidéo',
    },
    pointPlotting: {
      plottingPinText: 'Glisser',
      tutorial: {
        prompt:
          'Faites glisser la pointe de la flèche jusqu’au coin indiqué. Écartez deux doigts pour zoomer et ajuster.',
        primaryAction: 'Compris',
      },
      header: {
        nextButton: 'Suivant',
        far: 'Coin éloigné',
        near: 'Coin proche',
      },
      inaccuratePointsAlert: {
        // Reads the same for one corner and for several.
        text: 'D’après Kivo, la position de {{inaccuratePointCount}} des coins du terrain est peut-être inexacte. Voulez-vous la corriger ?',
        reviewCornersButton: 'Vérifier les coins',
        continueWithoutReviewButton: 'Continuer sans vérifier',
      },
    },
    inProgress: {
      upToAMinute: 'Le calibrage peut prendre jusqu’à une minute.',
      almostFinished: 'Le calibrage est presque terminé.',
    },
    stepIterate: {
      step: 'Étape',
      of: 'sur',
    },
    setupTripod: {
      title: 'Stabilisez le trépied et levez la caméra',
      content:
        'Pour éviter que le trépied tombe, utilisez les cordes de stabilisation ou le sac de sable. Levez la caméra avant de continuer.',
      continueButton: 'Continuer',
    },
    poorNetworkPerformance: {
      takingTooLong:
        'Votre connexion {{connectionType}} est mauvaise. Voulez-vous vous connecter directement au Wi-Fi de la caméra ?',
      connectDirectly: 'Oui, connexion directe',
      continueWaiting: 'Non, continuer d’essayer',
    },
  },
  tabbedInstallation: {
    tabs: {
      record: 'Enregistrer',
      recordings: 'Vidéos',
      cameraStatus: 'Caméra',
    },
    record: {
      needToCalibrate: {
        header: 'Calibrez la caméra avant d’enregistrer',
        message:
          'Pour enregistrer ou diffuser en direct maintenant, calibrez d’abord votre caméra sur le terrain.',
        action: 'Calibrer la caméra',
      },
      readyToRecord: {
        header: 'Votre caméra est prête à enregistrer',
        message:
          'Pour lancer un nouvel enregistrement ou une diffusion en direct, touchez le bouton ci-dessous.',
        primaryAction: 'Lancer l’enregistrement',
        secondaryAction: 'Recalibrer',
      },
    },
    recordings: {
      header: 'Pas encore d’enregistrement',
      message:
        'Après un enregistrement, revenez ici pour suivre sa mise en ligne. Pour en lancer un nouveau, touchez ',
    },
    externalBatteryConnectionCheck: {
      title: 'Branchez la caméra à la batterie externe',
      content:
        'Pour que le câble USB-C tienne bien, faites-le passer autour de l’adaptateur d’angle et fixez-le à la partie supérieure du trépied avec des attaches velcro.',
      continueButton: 'Continuer',
      statusChecks: {
        cameraBatteryPluggedIn: 'Batterie branchée',
        cameraBatteryNotPluggedIn: 'Détection de l’alimentation',
      },
    },
    batteryStatusNotifications: {
      connected: 'Votre caméra est branchée à la batterie externe.',
      disconnected: 'Branchez la batterie externe pour pouvoir enregistrer.',
      learnMoreButton: 'En savoir plus',
      lowBatteryTitle: 'Batterie faible : il ne reste que {{percent}} %.',
      lowBatteryText: 'Branchez la batterie externe pour continuer à enregistrer.',
    },
    connecting: {
      connectingToCamera: 'Connexion à la caméra',
      connectingToCameraLongRunning: 'Cela peut prendre jusqu’à une minute',
    },
  },
  connection: {
    apErrorButtonText: 'Se reconnecter à Kivo',
    apErrorCta: 'Reconnectez-vous et touchez « Rejoindre » pour continuer',
    apErrorDetail:
      'Pendant la connexion de votre caméra à un réseau externe, votre téléphone a été déconnecté du Wi-Fi Veyra.',
    apErrorHeadline: 'Téléphone déconnecté de Kivo',
    veyraWifiLost1: 'Connexion au Wi-Fi Veyra perdue',
    veyraWifiLost2: 'Touchez « Rejoindre » quand le téléphone vous le propose.',
    buttonCondensedText: 'Se connecter au Wi-Fi',
    buttonDisconnect: 'Déconnecter',
    buttonRetryConnection: 'Relancer la connexion',
    buttonText: 'Connecter Kivo au Wi-Fi',
    buttonTryAgain: 'Réessayer',
    checking: 'Vérification de la connexion de votre caméra.',
    connectHeader: 'Connectez la caméra à un réseau',
    connecting: 'Connexion à votre caméra.',
    cta: 'Connectez votre caméra Veyra Kivo à un réseau pour mettre vos vidéos en ligne.',
    disconnecting: 'Déconnexion de {{networkName}}.',
    enterPassword: 'Saisissez le mot de passe du Wi-Fi',
    password: 'Mot de passe',
    error:
      'Désolé, la connexion à {{networkName}} a échoué. Réessayez ou revenez en arrière pour choisir un autre réseau.',
    errorHeader: 'Connexion au réseau impossible',
    incorrectPassword: 'Le mot de passe est incorrect. Réessayez ou choisissez un autre réseau.',
    informationText:
      'Pour mettre des vidéos en ligne sur Ostrel, connectez la caméra à un réseau ou branchez-la en Ethernet.',
    toastConnectionSuccessMessage: 'Connexion de {{installationName}} à {{networkName}} réussie',
    informationTextPaid4g:
      'Pour mettre les enregistrements d’entraînement en ligne sur Ostrel, connectez la caméra à un réseau ou branchez-la en Ethernet.',
    networkConnectedText: 'Connecté',
    noNetworks: 'Aucun réseau trouvé',
    noNetworksDetails:
      'Votre caméra n’a trouvé aucun réseau sans fil à proximité. Vérifiez qu’elle est allumée. Pour actualiser la liste, touchez « Réessayer ».',
    problemRetrievingNetworks: 'La caméra n’arrive pas à se connecter',
    problemRetrievingNetworksDetails:
      'Votre caméra n’a pas pu obtenir la liste des réseaux sans fil. Vérifiez qu’elle est allumée. Pour actualiser la liste, touchez « Réessayer ».',
    searching: 'Recherche des réseaux disponibles.',
    invalidState: {
      title: 'Un problème est survenu',
      details: 'Revenez en arrière, puis réessayez de connecter votre caméra au réseau.',
    },
    networkTypes: {
      '4G': '4G',
      ethernet: 'Ethernet',
    },
  },
  installationInstall: {
    chooseCameraTitle: 'Choisissez la caméra à installer',
    indoorCamera: 'Caméra d’intérieur',
    outdoorCamera: 'Caméra d’extérieur',
    kivoCamera: 'Caméra Kivo',
    install: 'Installer',
    kivoInstall: 'Se connecter pour configurer',
    stayOnScreen: 'Restez sur cet écran.',
    waitAFewMoments: 'Cela peut prendre quelques instants.',
    unableToFinalize: 'Impossible de terminer l’installation',
    connectToWifi: 'Connectez-vous au Wi-Fi ou à vos données mobiles pour envoyer les images à Ostrel.',
    tryAgain: 'Réessayer',
    getReadyToInstall: 'Préparez-vous à installer la caméra',
    grabInstallationMaterials:
      'Prenez le guide d’installation (fourni dans la boîte) et tout le matériel dont vous pourriez avoir besoin.',
    installWithPartner: 'Pour votre sécurité, faites l’installation à deux.',
    getStarted: 'Commencer',
    installCamera: 'Installer la caméra',
    statusHeaders: {
      cameraOffline: 'Caméra hors ligne',
      recording: 'Enregistrement en cours',
      cameraErrors: 'Erreurs de la caméra',
      cameraIssues: 'Problèmes de la caméra',
      cameraAwaitingActivation: 'Caméra en attente d’activation',
      readyForInstall: 'Prête à être installée',
      cameraReady: 'Caméra prête',
    },
  },
  initialization: {
    notRightNowButton: 'Pas maintenant',
    allowNotifications: {
      allowedDetails: 'Tout est prêt. Nous vous préviendrons quand votre caméra aura besoin de vous.',
      continueButtonText: 'Continuer',
      rejectedDetails:
        'Nous ne pouvons pas vous joindre quand votre caméra a besoin de vous. Pour recevoir les alertes, activez les notifications dans les réglages de votre téléphone.',
      title: 'Autorisez les notifications',
      turnOnNotifs: 'Activer les notifications',
      notYet: 'Pas encore',
      notifsTurned: 'Notifications',
      on: 'activées',
      off: 'désactivées',
    },
    livestreamingSetup: {
      description:
        'Une fois votre caméra Veyra installée et prête, vous pourrez choisir les matchs à diffuser en direct sur YouTube Live.',
      buttonConfirm: 'Continuer',
      buttonDecline: 'Pas maintenant',
      connectYoutubeAccount: 'Associer un compte YouTube',
      controlGamesLivestreamedTitle: 'Choisissez les matchs que vous diffusez en direct',
      controlGamesLivestreamedDescription1:
        'Activez ou désactivez la diffusion en direct pour chaque match à venir.',
      controlGamesLivestreamedDescription2: 'Vous pouvez aussi configurer ',
      controlGamesLivestreamedDescription3: 'la diffusion en direct d’un nouvel enregistrement : touchez ',
      controlGamesLivestreamedDescription4: ' pour en ajouter un.',
      setUpLivestreaming: 'Configurez la diffusion en direct',
      youtubeAccountSetupDescription:
        'Connectez-vous au compte YouTube de votre établissement pour diffuser les matchs en direct.',
      youtubeConnectSuccess: 'Votre compte YouTube est bien associé !',
      checkYoutubeAccountStatusToResolve:
        'Allez sur www.youtube.com pour vérifier l’état de votre compte et régler le problème.',
      errors: {
        youtubeSetupIssueDescription1: 'Il y a un problème avec votre compte ',
        youtubeSetupIssueDescription2: ' sur YouTube. ',
        youtubeSetupIssueDescription3: 'Suivez les étapes ci-dessous pour le régler.',
        youtubeSetupIssueLearnMoreDescription1:
          'Avant de vous connecter, activez la diffusion en direct et faites valider votre compte YouTube.',
        youtubeSetupIssueLearnMoreDescription2:
          ' YouTube peut mettre jusqu’à 24 heures à terminer cette procédure.',
        youtubeSetupIssueExtraInfoDescription1:
          'Se connecter à YouTube ne lance aucune diffusion en direct automatiquement. ',
        youtubeSetupIssueExtraInfoDescription2:
          'Seuls les matchs approuvés sont diffusés en direct depuis votre caméra Veyra.',
        livestreamingIssue: 'Problème de diffusion en direct',
      },
    },
    notificationsPage: {
      title: 'Ne manquez aucun match',
      details: 'Activez les notifications et nous vous dirons quand votre caméra a besoin de vous.',
      continueButton: 'Continuer',
      allowButton: 'Activer les notifications',
    },
    start: {
      button: 'Commencer',
      headline: 'Bienvenue, {{name}}',
      details: 'Configurons votre caméra pour qu’elle soit prête à enregistrer vos matchs.',
      save: 'Sauvegarder',
    },
    setup: {
      instructionsList1: 'Vérifiez que la caméra est bien stable et que rien ne cache ',
      instructionsList2:
        'Vous pourrez voir à travers les objectifs de la caméra pour vérifier qu’elle est bien placée.',
      prepareToAdjust: 'Préparez-vous à régler la caméra',
      buttonConfirm: 'Continuer',
      indoorDetails:
        'Tirez les goupilles pour incliner votre caméra jusqu’à ce que le centre du terrain soit visible.',
      outdoorDetails1:
        'Desserrez la molette sur le côté de la caméra et faites glisser le loquet pour l’ouvrir. Tournez la caméra pour que le terrain soit visible, puis resserrez la molette et refermez le loquet.',
      outdoorDetails2: 'Pour éviter que l’image tremble, vérifiez que le loquet est complètement fermé.',
      fieldLinesDetails1:
        'Les lignes du terrain ne doivent pas être cachées par des personnes ou du matériel.',
      fieldLinesDetails2:
        'Si les lignes sont effacées, il faudra peut-être les repeindre ou placer des cônes sur chaque ligne de yards.',
      areFieldLinesVisible: 'Les lignes du terrain sont-elles visibles ?',
      leftCornerDetails: 'Vérifiez qu’aucune personne ni aucun matériel ne bloque la vue de la caméra.',
      isLeftCornerVisible: 'Quelque chose cache-t-il le coin proche ou le coin éloigné ?',
      sidelineDetails1: 'Si vous ne la voyez pas, essayez d’incliner légèrement la caméra vers le bas.',
      sidelineDetails2: 'Si elle n’est toujours pas visible, il faudra peut-être fixer la caméra ailleurs.',
      isSidelineVisible: 'Voyez-vous la ligne de touche la plus proche ?',
      noObstructionsDetails1:
        'La vue de la caméra ne doit pas être bloquée par des personnes, des banderoles, du matériel ou des rambardes.',
      noObstructionsDetails2:
        'Si vous voyez des éléments fixes, comme des rambardes, il faudra peut-être fixer la caméra ailleurs.',
      isCameraViewBlocked: 'La vue de la caméra est-elle bloquée ?',
      rightCornerDetails: 'Vérifiez qu’aucune personne ni aucun matériel ne bloque la vue de la caméra.',
      isRightCornerVisible: 'Quelque chose cache-t-il le coin proche ou le coin éloigné ?',
      confirmCameraSetup: 'Confirmez le réglage de la caméra',
      theImageHas: 'Sur l’image,',
      bothImagesHave: 'Sur les deux images,',
      three: 'trois',
      four: 'quatre',
      five: 'cinq',
      ofThe: 'différentes',
      numOfImagesString1: 'Sur les ',
      numOfImagesString2: ' images,',
      aValue: ' la vue est dégagée.',
      bValue: 'Les lignes du terrain sont visibles ou les lignes de yards sont marquées par des cônes.',
      cValue: 'Les lignes de touche sont visibles.',
      dValue: 'La vue de la caméra n’est bloquée ni par du matériel ni par des éléments fixes.',
      completeSetupConfirm: 'Terminer la configuration',
      retakeImagesConfirm: 'Reprendre les images',
      ostrelHasBeenNotified: 'Ostrel a été prévenu',
      waitingForActivationHeader: 'Votre caméra est presque prête',
      waitingForActivationDetails1:
        'Nous configurons votre caméra de notre côté. Il nous faut 24 heures pour qu’elle soit prête à filmer.',
      waitingForActivationDetails2: 'Nous vous préviendrons dès que tout sera prêt.',
      unabletoActivateHeader: 'Nous n’arrivons pas à activer votre caméra',
      unableToActivateDetails: 'Touchez le bandeau ci-dessus pour savoir comment régler le problème.',
      activationSuccess: 'L’activation est terminée, merci !',
      dayWaitNeeded: 'Il nous faut 24 heures pour que votre caméra soit prête à filmer.',
      willNotifyOnceReady:
        'Inutile de nous contacter, nous vous préviendrons dès que votre caméra sera prête.',
      continue: 'Continuer',
      close: 'Fermer',
      pluginCamera: 'Branchez la caméra',
      tiltCameraUp: 'Inclinez la caméra complètement vers le haut pour accéder aux prises.',
      plugEthernetIntoOrangePort:
        'Branchez le câble Ethernet sur la prise orange « Data », puis branchez le câble d’alimentation.',
      tiltCameraDown:
        'Inclinez de nouveau la caméra vers le bas. Si son voyant devient jaune, attendez 30 secondes, puis continuez. Sinon, touchez ici.',
      tapHere: 'touchez ici',
      activateCamera: 'Activez la caméra',
      connectCameraInstructions1:
        'Suivez les étapes des écrans suivants pour connecter la caméra au Wi-Fi Ostrel Veyra.',
      connectCameraInstructions2:
        'Restez à portée de la caméra. Après la connexion, vous devrez l’incliner pour que rien ne cache le terrain.',
      mountCamera: 'Fixez la caméra',
      installCamera: 'Installez la caméra',
      mountIndoorInstructions1: 'Glissez les ailettes du support dans les fentes à l’arrière de la caméra.',
      mountIndoorInstructions2:
        'Tirez les grandes goupilles de chaque côté de la caméra pour la glisser à fond sur le support.',
      mountIndoorInstructions3:
        'Vous pouvez maintenant l’incliner vers le haut et vers le bas. Relâchez les goupilles pour la bloquer.',
      mountOutdoorInstructions1:
        'Glissez le bras de la caméra sur la plaque de fixation. Fixez-le avec la visserie fournie. Attachez la caméra à une structure stable avec le câble de sécurité.',
      mountOutdoorInstructions2:
        'Branchez le câble d’alimentation sur la prise de courant murale. Branchez le câble Ethernet bleu sur la prise « Network » et sur la prise réseau murale.',
      mountOutdoorInstructions3:
        'Pour Tembrook, branchez le câble Ethernet blanc sur la prise « Accessory ».',
      mountOutdoorInstructions4:
        'Pour commenter vos diffusions en direct, branchez un câble audio de 3,5 mm sur la prise « Audio In ».',
      installMountIndoorTitle: 'Installez le support',
      installMountIndoorInstructions1:
        'Vérifiez que l’emplacement du support respecte les exigences de hauteur et de distance.',
      installMountIndoorInstructions2: 'Vérifiez que le support est bien de niveau.',
      installMountIndoorInstructions3:
        'Installez le support avec la visserie fournie pour votre type de surface.',
      HTActionText: 'exigences de hauteur et de distance',
      installMountOutdoorTitle: 'Installez la plaque de fixation',
      installMountOutdoorInstructions1:
        'Installez la plaque sur une surface stable qui respecte nos exigences de hauteur et de distance.',
      installMountOutdoorInstructions2:
        'Avec un niveau, marquez l’emplacement des trous à percer. Placez la plaque avec la petite flèche vers le haut.',
      installMountOutdoorInstructions3: 'Fixez la plaque avec la visserie adaptée à votre type de surface.',
    },
    connection: {
      allow: 'Autoriser',
      join: 'Rejoindre',
      preConnectedNetwork1:
        'Restez à côté de la caméra et connectez-vous à son réseau Wi-Fi. Pas besoin de mot de passe, touchez simplement ',
      preConnectedNetwork2: ' quand le téléphone vous le propose.',
      cantConnectString:
        'Si vous n’arrivez pas à vous connecter, attendez 60 secondes, puis réessayez. Si cela ne marche toujours pas, touchez ici.',
      iosConnectionFailedString1:
        'Pour se connecter à la caméra, l’application Ostrel Veyra doit pouvoir accéder aux appareils de votre réseau local. Pour continuer, autorisez Ostrel Veyra dans les réglages de votre appareil (Réglages > Confidentialité et sécurité > Réseau local).',
      iosConnectionFailedString2: 'Pour plus d’aide, consultez nos pages d’assistance.',
      androidConnectionFailedString1:
        'Nous n’avons pas pu vérifier la connexion à votre caméra. Attendez 60 secondes, puis réessayez.',
      androidConnectionFailedString2: 'Pour plus d’aide, consultez nos pages d’assistance.',
      cameraConnectionError: 'Problème de connexion à la caméra',
    },
    walkthrough: {
      cameraControls: {
        new: 'Nouveau',
        gotIt: 'Compris',
        adjustTeamsRecorded: 'Choisissez les équipes que votre caméra enregistre automatiquement',
        selectYourTeams:
          'Choisissez les équipes dont vous voulez enregistrer les matchs. Vous pouvez changer ce choix et le nom de votre caméra à tout moment dans les réglages.',
      },
      details: 'Voici quelques conseils pour tirer le meilleur parti de votre caméra.',
    },
  },
  notificationPrompt: {
    title: 'Ne manquez rien',
    details: 'Recevez des notifications en temps réel :',
    continueButtonText: 'Continuer',
    turnOnNotifications: 'Activer les notifications',
    notRightNowButtonText: 'Pas maintenant',
    lowBatteryAlerts: 'Alertes de batterie faible',
    cameraUpdates: 'Mises à jour de la caméra',
    recordingStatus: 'État des enregistrements',
    schedulingErrors: 'Erreurs de calendrier',
    gettingStarted: {
      details:
        'Activez les notifications et nous vous préviendrons avant un match si votre caméra ou son réseau risque d’avoir du mal à enregistrer ou à mettre en ligne.',
      title: 'Repérez les problèmes avant le match',
    },
  },
  cameraStatus: {
    sections: {
      performance: {
        title: 'Performances',
        blocks: {
          battery: {
            label: 'Batterie',
          },
          pleasePlugInExternalBattery: {
            message: 'Branchez la batterie externe pour enregistrer.',
          },
          lowBattery: {
            warningMessage: 'Il faudra bientôt brancher la caméra à une batterie externe ou à une prise.',
            criticalMessage: 'Branchez tout de suite la caméra à une batterie externe ou à une prise.',
          },
          recordingTime: {
            label: 'Temps d’enregistrement restant',
            fallbackText: 'Inconnu',
            units: {
              hours: '\u00a0h',
              minutes: '\u00a0min',
            },
          },
          storage: {
            label: 'Stockage',
            fallbackText: 'Inconnu',
          },
        },
      },
      networkConnection: {
        title: 'Connexion réseau',
        shared: {
          labels: {
            active: 'En cours d’utilisation',
          },
        },
        blocks: {
          cellular: {
            labels: {
              connected: 'Connectée aux données mobiles',
              disconnected: 'Pas de données mobiles',
              information:
                'Votre caméra utilise les données mobiles pour diffuser les matchs en direct ou les mettre en ligne.',
            },
          },
          connectionInfo: {
            text: {
              noConnection:
                'Pour diffuser en direct ou mettre des vidéos en ligne sur Ostrel, connectez la caméra à un réseau ou branchez-la en Ethernet.',
            },
          },
          ethernet: {
            labels: {
              connected: 'Connectée en Ethernet',
            },
          },
          quality: {
            label: 'Qualité de la connexion',
            value: {
              strong: 'Bonne',
              weak: 'Faible',
            },
            info: {
              weak: 'Pour des diffusions en direct de bonne qualité, nous vous conseillons une bonne connexion réseau.',
            },
          },
          wifi: {
            labels: {
              connected: 'Connectée',
            },
            fallbackText: 'Pas de connexion Wi-Fi',
            fallbackTextGeneric: 'Pas de connexion',
          },
          'header-status': {
            checkingCameraStatus: 'Vérification de l’état de la caméra',
            cameraConnected: 'Caméra connectée',
            cameraErrors: 'Erreurs de la caméra',
            noCameraDetected: 'Aucune caméra détectée',
            cameraOffline: 'Caméra hors ligne',
          },
        },
      },
    },
    toolbar: {
      ready: 'Caméra prête',
      notCalibrated: 'Caméra non calibrée',
      recording: 'Enregistrement en cours',
    },
  },
  kivoConnectionError: {
    title: 'Résolvez les problèmes de connexion',
    closeAction: 'Fermer',
    retryAction: 'Relancer la connexion',
    instructions1: 'Vérifiez que la caméra est complètement allumée. Cela peut prendre une minute.',
    instructions2: 'Rapprochez-vous de la caméra, puis réessayez de vous connecter.',
    instructions3:
      'Si vous n’arrivez toujours pas à vous connecter après cinq minutes, redémarrez l’application et la caméra.',
  },
  localNetworkError: {
    title: 'Autorisez l’accès au réseau local',
    primaryAction: 'Ouvrir les réglages',
    secondPrimaryAction: 'Relancer la connexion',
    instructions:
      'Pour se connecter à la caméra, l’application Veyra doit pouvoir accéder aux appareils de votre réseau local. Autorisez cet accès dans les réglages de votre appareil (Réglages > Ostrel Veyra > Réseau local).',
  },
  locationServicesAndroidError: {
    title: 'Activez la localisation',
    primaryAction: 'Ouvrir les paramètres',
    secondPrimaryAction: 'Relancer la connexion',
    instructions:
      'Pour se connecter à la caméra, l’application Veyra a besoin de votre autorisation. Donnez-la dans les paramètres de votre appareil (Paramètres > Localisation > Autorisations des applications > Ostrel Veyra).',
  },
  locationServicesError: {
    title: 'Activez le service de localisation',
    primaryAction: 'Ouvrir les réglages',
    secondPrimaryAction: 'Relancer la connexion',
    // An iPhone calls this row "Position" on the page of an app, not "Service de localisation".
    instructions:
      'Pour se connecter à la caméra, l’application Veyra a besoin de votre autorisation. Donnez-la dans les réglages de votre appareil (Réglages > Ostrel Veyra > Position).',
  },
  wifiDisabledError: {
    title: 'Activez le Wi-Fi pour vous connecter à Veyra',
    primaryAction: 'Réglages de l’appareil',
    secondPrimaryAction: 'Relancer la connexion',
    instructions:
      'Activez le Wi-Fi dans les réglages de votre appareil, puis revenez dans l’application Ostrel Veyra.',
  },
  manuallyConnectWifiError: {
    title: 'Connectez-vous manuellement au Wi-Fi de Kivo',
    primaryAction: 'Réglages de l’appareil',
    secondPrimaryAction: 'Relancer la connexion',
    secondaryAction: 'Encore besoin d’aide ?',
    instructions:
      'Pour se connecter à la caméra, l’application Veyra doit passer par le réseau Wi-Fi de la caméra. Rejoignez ce réseau dans les réglages de votre appareil.',
  },
  changeWifiStateError: {
    title: 'Activez le Wi-Fi pour Ostrel Veyra',
    primaryAction: 'Applications et notifications',
    secondPrimaryAction: 'Relancer la connexion',
    instructions:
      'Pour vous connecter à la caméra, autorisez Ostrel Veyra dans les paramètres de contrôle du Wi-Fi de votre appareil.',
    instructionsList: {
      line1: '1. Ouvrez « Applications et notifications »',
      line2: '2. Touchez « Accès spécifiques des applications », puis « Contrôle du Wi-Fi »',
      line3: '3. Activez « Ostrel Veyra »',
    },
  },
  allowSuggestedNetworksError: {
    title: 'Autorisez les réseaux suggérés',
    primaryAction: 'Relancer la connexion',
    instructions:
      'Pour vous connecter à la caméra, ouvrez les paramètres de notification de votre appareil et autorisez les réseaux Wi-Fi suggérés.',
  },
  additionalNetworkHelp: {
    title: 'Aide pour se connecter au réseau Veyra',
    primaryAction: 'Réglages de l’appareil',
    secondPrimaryAction: 'Relancer la connexion',
    networkPassword: {
      header: 'Le réseau demande-t-il un mot de passe ?',
      text: 'Non, vous devriez pouvoir vous connecter sans mot de passe. Tirez la liste des réseaux Wi-Fi vers le bas pour l’actualiser.',
    },
    findingNetwork: {
      header: 'Je ne trouve pas le réseau.',
      text: 'Rapprochez-vous de la caméra Kivo. Vérifiez qu’elle est allumée : le voyant à l’avant doit être blanc.',
    },
  },
  livestreaming: {
    helperText: 'Pour diffuser en direct depuis votre caméra Veyra, associez un compte YouTube.',
    termsAndConditions: {
      termsOfService:
        'En continuant, vous confirmez que vous avez le droit de diffuser votre contenu en direct.',
      tAndCAlert: 'Conditions de la diffusion en direct',
      continue: 'Continuer',
      cancel: 'Annuler',
    },
  },
  onboarding: {
    gettingStarted: {
      title: 'Votre caméra Veyra est prête à l’emploi',
      description: 'Voici quelques conseils pour bien démarrer avec Ostrel Veyra.',
      getStarted: 'Commencer',
      button: 'Continuer',
    },
    recording: {
      future: {
        title: 'Enregistrez tous les matchs',
        information: `Tenez à jour le calendrier de chaque équipe sur ${website} et votre caméra Veyra s’occupe du reste. Elle enregistre tous les matchs à domicile, même ceux que vous ajoutez ou modifiez.`,
        description:
          'Pour savoir ce qui va être enregistré, consultez le calendrier dans l’application Ostrel Veyra.',
        button: 'Continuer',
      },
      current: {
        title: 'Enregistrez à tout moment',
        information:
          'Besoin d’enregistrer tout de suite ? Touchez le bouton bleu + dans l’application Ostrel Veyra.',
        description:
          'Vous pouvez prolonger ou arrêter un enregistrement en cours. À la fin, la vidéo arrive dans votre bibliothèque Ostrel.',
        button: 'Continuer',
      },
    },
    livestream: {
      base: {
        title: 'Diffusez en direct pour vos fans avec OstrelTV',
        information:
          'Offrez vos matchs à vos fans, où qu’ils soient. Avec OstrelTV, vos diffusions en direct peuvent être gratuites ou payantes.',
        description:
          'Faites simple, ou connectez votre logiciel de diffusion pour avoir plus de possibilités.',
        button: 'Continuer',
      },
      hasAccount: {
        title: 'Tout est prêt pour diffuser en direct sur',
        information: 'propulsé par OstrelTV',
        description:
          'Pour diffuser un match en direct, touchez « Diffusion en direct » quand vous préparez l’enregistrement. Activez « Diffuser cet événement en direct », puis choisissez votre compte OstrelTV.',
      },
      missingAccount: {
        title: 'Configurez la diffusion en direct',
        information:
          'Votre établissement n’a pas encore de compte OstrelTV. Contactez Ostrel pour en obtenir un gratuitement.',
        description:
          'Une fois que vous aurez un compte OstrelTV, vous pourrez choisir de diffuser chaque match en direct en préparant l’enregistrement.',
      },
      learnMore: 'En savoir plus',
      continue: 'Continuer',
    },
    useVeyra: {
      title: 'C’est tout ce qu’il faut savoir',
      description: `Connectez-vous à ${website} et vérifiez le calendrier de chaque équipe, pour que votre caméra enregistre aux bons moments.`,
      button: 'Utiliser Ostrel Veyra',
    },
    practiceMode: {
      gotIt: 'Compris',
      startCapturing: 'Enregistrez vos entraînements sous plusieurs angles',
      recordDrills:
        'Enregistrez les exercices et les matchs d’entraînement sur plusieurs zones du terrain à la fois.',
      startRecordingToday:
        'Pour enregistrer dès aujourd’hui, touchez le bouton bleu + en bas à droite dans l’application Ostrel Veyra.',
      new: 'Nouveau',
      button: 'Continuer',
    },
    kivo: {
      tripodSetup: {
        title: 'Facile à installer, s’adapte à votre terrain',
        details:
          'Regardez le tutoriel pour savoir comment placer le trépied et fixer Kivo. Pour avoir les meilleures images, placez Kivo dos au soleil, au niveau de la ligne médiane.',
        button: 'Continuer',
      },
      calibration: {
        title: 'La vidéo HD, sans attendre',
        details:
          'Finis les longs temps de traitement. Kivo est dotée d’un processeur intelligent qui utilise l’IA. Il vous suffit de placer les quatre flèches sur les coins du terrain et de lancer l’enregistrement.',
        button: 'Continuer',
      },
      upload: {
        title: 'Une mise en ligne rapide et automatique',
        details:
          'Quand Kivo est connectée au Wi-Fi, la mise en ligne commence juste après votre match. Et le mieux dans tout ça ? Kivo est entièrement intégrée à Ostrel : tous les enregistrements vont directement dans votre bibliothèque Ostrel.',
        button: 'Continuer',
      },
    },
  },
  buttons: {
    backButton: {
      discardAlert: 'Abandonner les changements ?',
      discardAlertPrompt: 'Voulez-vous vraiment abandonner les changements que vous venez de faire ?',
      confirmYes: 'Oui',
      confirmNo: 'Non',
    },
    callSupportNavButton: {
      help: 'Aide',
      callOstrelSupport: 'Appeler l’assistance Ostrel',
    },
    helpNavButton: {
      help: 'Aide',
    },
    learnMoreButton: {
      learnMore: 'En savoir plus',
    },
    shareNetworkIssuesButton: {
      veyraMinRequirements: 'Exigences minimales d’Ostrel Veyra',
      shareNetworkIssues: 'Signaler les problèmes réseau',
      reviewNetworkRequirements: 'Vérifiez les exigences réseau',
      networkRequirementsNotMet1:
        'Certaines de nos exigences réseau ne sont pas remplies. Touchez ici pour voir ce qu’il vous reste à faire avant que nous puissions activer complètement votre caméra.',
      networkRequirementsNotMet2:
        'Ensuite, il nous faudra 24 heures pour que votre caméra soit prête à filmer.',
      close: 'Fermer',
    },
    modalInfoViewButton: {
      okay: 'OK',
    },
    feedbackButton: {
      emailSubject: 'Commentaires sur Ostrel Veyra',
      emailBody1: 'Que pensez-vous de l’application Ostrel Veyra ?',
      emailBody2: 'Qu’est-ce qui marche bien pour vous ?',
      emailBody3: 'Que pourrions-nous améliorer ?',
      emailBody4:
        'Merci de ne pas supprimer les informations ci-dessous. Elles nous aident à comprendre les problèmes que vous décrivez.',
      emailBody5: 'Version de l’application : ',
      emailBody6: 'Téléphone : ',
    },
  },
  shipping: {
    shipped: 'Commande expédiée',
    onTheWay: 'Votre caméra est en route.',
    havePowerEthernet:
      'Prévoyez une prise de courant et une prise Ethernet à l’endroit où la caméra sera installée',
  },
};
