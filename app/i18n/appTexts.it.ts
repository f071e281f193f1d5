import type { AppTexts } from './textTables';
import { website } from './website';

export const appTexts: AppTexts = {
  initialPage: {
    installButton: 'Installa una telecamera',
    loginButton: 'Accedi a Ostrel',
    OR: 'OPPURE',
  },
  loginForm: {
    helpText: 'Ti serve aiuto per accedere?',
    loggedOut: 'La sessione è stata chiusa',
    recordingMayBeUnsaved:
      'La tua registrazione potrebbe non essere stata salvata. Accedi di nuovo e controlla.',
  },
  settings: {
    adminSettings: 'Impostazioni amministratore',
    appVersionTitle: 'Versione dell’app',
    cameraSettings: 'Impostazioni telecamera',
    cameraName: 'Nome della telecamera',
    cameraVersion: 'Versione della telecamera',
    deviceId: 'ID dispositivo',
    syncedTeamSchedules: 'Sincronizza calendari',
    connectToBroadcastSoftware: 'Collega il tuo software di regia',
    help: 'Aiuto',
    notifications: 'Notifiche',
    systemAdmin: 'Amministratore di sistema',
    settings: 'Impostazioni',
    logOut: 'Esci',
    getStartedWithVeyra: 'Primi passi con Ostrel Veyra',
    helpAndSupport: 'Aiuto e assistenza',
    privacyPolicy: 'Informativa sulla privacy',
    callOstrelSupport: 'Chiama l’assistenza Ostrel',
    openSettingsExplanation:
      'Le notifiche push di Ostrel Veyra sono disattivate su questo dispositivo. Se vuoi riceverle, attivale nelle impostazioni del telefono.',
    notificationsExplanation:
      'Ti aggiorneremo sullo stato della telecamera. Riceverai anche un avviso per ogni registrazione automatica delle tue squadre.',
    learnMoreAboutOstrelTV: 'Scopri di più sui canali con tecnologia OstrelTV',
    liveStreaming: 'Diretta',
    liveStreamExplanation:
      'Puoi trasmettere in diretta su YouTube dalla tua telecamera Veyra: ti basta accedere e collegare gli account.',
    liveStreamFooter:
      'Una volta collegati gli account, quando imposti una registrazione puoi scegliere se trasmettere l’evento in diretta.',
    liveStreamConnect: 'Connettiti a una rete per gestire gli account e le preferenze delle dirette.',
    selectASchool: 'Seleziona una scuola per vedere gli account',
    poweredByOstrelTV: 'Con tecnologia OstrelTV',
    contactOstrelTvText: 'Chiedi a Ostrel un canale con tecnologia OstrelTV',
    sendMeUpdatesAndAlerts: 'Inviami aggiornamenti e avvisi',
    openAppSettings: 'Apri impostazioni dell’app',
    signInAndLinkAccounts: 'Accedi e collega i tuoi account',
    youtubeLive: 'YouTube Live',
    platformNotImplemented: 'Piattaforma non ancora disponibile',
    broadcast: {
      basketballEvents: 'Eventi di basket',
      greyloomProductionTruck: 'Regia mobile Greyloom',
      broadcast: 'Regia',
      choosingBroadcast: 'Scelta del software di regia',
      default: 'Predefinito',
      ethernetWarningSubtitle: 'Collega il cavo Ethernet per gestire il software di regia.',
      help: 'Aiuto',
      obs: 'OBS',
      optional: 'Facoltativo',
      otherEvents: 'Altri eventi',
      setupTutorials: 'Guide alla configurazione',
      soccerEvents: 'Eventi di calcio',
      streamUrl: 'URL dello streaming',
      streamUrls: 'URL degli streaming',
      streamUrlsExplanation:
        'Per collegarti, inserisci nel software di regia l’URL esatto dello streaming, rispettando maiuscole e minuscole. Controlla che l’URL corrisponda alle inquadrature selezionate.',
      streamUrlsExplanationFull:
        'Per collegarti, inserisci nel software di regia l’URL esatto dello streaming, rispettando maiuscole e minuscole. Se ti serve aiuto, consulta le guide alla configurazione. Controlla che l’URL corrisponda alle inquadrature selezionate.',
      technicalRequirements: 'Requisiti tecnici',
      volleyballEvents: 'Eventi di pallavolo',
      wirecast: 'Wirecast',
    },
    cameraUpdate: {
      headerTitle: 'Aggiorna software',
      cameraSoftwareUpToDateTitle: 'Il software della telecamera è aggiornato.',
    },
    backdoor: {
      authFailed: 'Autenticazione non riuscita',
      backdoorSuccess: 'Backdoor riuscita. Riavvia l’app.',
      fieldsNotComplete: 'Compila tutti i campi',
      noAuthFailed: 'Backdoor non riuscita. Nessun utente autenticato.',
      backdoorUserID: 'ID utente backdoor',
      adminEmail: 'E-mail amministratore',
      adminPassword: 'Password amministratore',
      backdooringIn: 'Accesso backdoor in corso',
      backdoorIn: 'Accedi con backdoor',
      backdoor: 'Backdoor',
    },
    serverConfig: {
      restartApp: 'Chiudi del tutto l’app e riaprila per applicare le impostazioni.',
      set: 'Imposta',
      currentURL: 'URL attuale',
      cameraWifi: 'Wi-Fi della telecamera',
      cameraWifiPassword: 'Password del Wi-Fi della telecamera',
      recentlyUsed: 'Usati di recente:',
      serverConfig: 'Server',
    },
    crashAndLog: {
      crashJS: 'Provoca un crash JS',
      crashNative: 'Provoca un crash nativo',
      logUsageToSumo: 'Registra utilizzo su Sumo',
      logErrorToSumo: 'Registra errore su Sumo',
      sendEntryMessage: 'Invia messaggio di prova',
      resetKivoOnboardingPref: 'Mostra di nuovo l’introduzione a Kivo',
      resetKivoNotificationPref: 'Mostra di nuovo la richiesta di notifiche di Kivo',
      crashAndLog: 'Crash e log',
    },
    networkInformation: {
      networkInformation: 'Informazioni di rete',
      publicIP: 'IP pubblico',
      privateIP: 'IP privato',
      ethernetMAC: 'MAC Ethernet',
      wirelessMAC: 'MAC Wi-Fi',
      wifiNetwork: 'Rete Wi-Fi',
      notOnWifi: 'Nome della rete',
      notConnected: 'Non connessa',
    },
  },
  recordingCrud: {
    addNonOstrelOpponentButtonText: 'Aggiungi {{opponentName}} come avversario non presente su Ostrel',
    addRecordingIndoorOutdoor: 'Aggiungi registrazione',
    adjustRecordingAngles: 'Modifica inquadrature',
    angleSectionHeader: 'Seleziona l’inquadratura',
    camera: 'Telecamera',
    currentlyRecording: 'Inquadrature registrate',
    eventAdded: 'Evento aggiunto a {{installationName}}',
    eventMovedToLocation: 'Evento spostato su {{installationName}}',
    eventUpdated: 'Evento aggiornato',
    veyraCamera: 'Telecamera Veyra',
    veyraVideoMuted:
      'Per questa squadra il microfono della telecamera è disattivato. Se vuoi cambiare questa impostazione, contatta l’assistenza Ostrel.',
    veyraVideoMutedWithExternalMic:
      'Per questa squadra il microfono della telecamera è disattivato. Se vuoi cambiare questa impostazione, contatta l’assistenza Ostrel. I microfoni esterni registreranno comunque l’audio.',
    installationSelectionHeader: 'Dove si trova la telecamera',
    lengthSectionHeader: 'Quando e per quanto',
    linkYouTubeAccount: 'Collega un account YouTube',
    youtubeAttention:
      'Alcuni dei tuoi canali YouTube richiedono attenzione. Non potrai usarli per le dirette finché i problemi non saranno risolti.',
    liveStreamActiveSubtitle: 'Questo evento è in diretta adesso.',
    couldNotRemoveAccount: 'Impossibile rimuovere l’account',
    wouldYouLikeToTryAgain: 'Vuoi riprovare?',
    retry: 'Riprova',
    streamingAccountError: 'Errore dell’account per le dirette',
    unableToGetStreamingAccounts: 'Non siamo riusciti a caricare i tuoi account per le dirette. Riprova.',
    couldNotLinkAccount: 'Impossibile collegare l’account',
    errorLinkingAccount: 'Si è verificato un errore durante il collegamento dell’account. Vuoi riprovare?',
    tryAgain: 'Riprova',
    authorizationError: 'Errore di autorizzazione',
    youtubeAccountReauthorizeMessage:
      'Prima di andare in diretta su questo account YouTube devi autorizzarlo di nuovo.',
    reauthorizeAccount: 'Autorizza di nuovo',
    removeAccount: 'Rimuovi account',
    ignoreForNow: 'Ignora per ora',
    view: 'Vedi',
    removeYoutubeAccount: 'Rimuovere l’account YouTube?',
    removeAccountConfirm: 'Vuoi davvero rimuovere ',
    upcomingEventsWillNotStream:
      'I prossimi eventi da trasmettere su questo account non andranno in diretta.',
    editRecording: 'Modifica registrazione',
    game: 'Partita',
    practice: 'Allenamento',
    edit: 'Modifica',
    livestreaming: 'in diretta',
    checkOut: 'Guarda ',
    nowAt: 'adesso su ',
    shareYourLivestreamWithPAndF: 'Condividi la diretta con genitori e tifosi.',
    streamingOn: 'In diretta su ',
    willStreamOn: 'Andrà in diretta su ',
    'error:': 'Errore: ',
    liveStreamConnect: 'Connettiti a una rete',
    liveStreamConnectSubtitle: 'Per trasmettere in diretta serve una connessione di rete.',
    liveStreamingSectionHeader: 'Configura la diretta',
    liveStreamingHeader: 'Diretta',
    livestreamNoneSelected: 'Nessuna',
    liveStreamOnlyForGamesShort: 'Solo partite',
    liveStreamOnlyForGamesSubtitle:
      'Con i dati mobili si possono trasmettere in diretta solo le partite. Per trasmettere un allenamento, connetti la telecamera al Wi-Fi o collega il cavo Ethernet.',
    livestreamText: 'Diretta',
    livestreamThisEventText: 'Trasmetti evento in diretta',
    livestreamSelectorText:
      'Trasmetti in diretta dalla tua telecamera Veyra su un canale con tecnologia OstrelTV o sul tuo account YouTube. Potrebbero volerci alcuni minuti prima che la diretta sia visibile.',
    startStreaming: 'Avvia diretta',
    startStreamingConfirm: 'Vuoi davvero avviare la diretta di questo evento?',
    start: 'Avvia',
    stopStreaming: 'Interrompi diretta',
    stopStreamingConfirm: 'Vuoi davvero interrompere la diretta di questo evento?',
    updateRecording: 'Aggiorna registrazione',
    cancel: 'Annulla',
    thisEventOverlapsEvent: 'Questo evento si sovrappone a un altro.',
    livestreamOstrelTVSelectorText:
      'Trasmetti in diretta dalla tua telecamera Veyra su un canale con tecnologia OstrelTV. Potrebbero volerci alcuni minuti prima che la diretta sia visibile.',
    poweredByOstrelTVText: 'Con tecnologia OstrelTV',
    youtubeText: 'YouTube',
    contactOstrelTvText: 'Chiedi a Ostrel un canale con tecnologia OstrelTV',
    maximumRecordingAngles: 'Puoi registrare al massimo quattro inquadrature.',
    minimumRecordingAngles: 'Devi registrare almeno un’inquadratura.',
    nameSectionHeader: 'Titolo della registrazione',
    playingSectionHeader: 'Chi gioca',
    newRecordingCreated: 'Nuova registrazione creata',
    newRecordingNotLivestreamed: 'Nuova registrazione creata. Non sarà trasmessa in diretta.',
    newRecordingErrorBanner: 'Impossibile salvare le modifiche. Riprova.',
    selectOpponentText: 'Seleziona un avversario',
    nonOstrelOpponentSubtleText: 'Aggiungi solo avversari che non compaiono nei risultati della ricerca.',
    NonOstrelOpponentWarningText:
      'Alcune funzioni di Ostrel non sono disponibili per gli avversari aggiunti a mano. Controlla che questo avversario non sia già nell’elenco.',
    pleaseSelectOpponentText: 'Seleziona un avversario',
    teamWithoutSeason: `Per programmare una partita, a questa squadra serve una stagione in corso. Aggiungila su ${website} o registra un allenamento.`,
    noSearchResultsItemText: 'Nessun risultato',
    opponentText: 'Avversario',
    publishEventDeleted: 'Eliminato: {{publishEventTitle}}',
    staticAngleDescription:
      'Le inquadrature fisse riprendono sempre la stessa zona e si possono registrare per qualsiasi evento.',
    staticAngleTitle: 'Inquadrature fisse',
    startRecordingKivo: 'Avvia nuova registrazione',
    tacticalAngleDescription:
      'Le inquadrature tattiche seguono il gioco e sono disponibili solo per alcuni eventi.',
    tacticalAngleTitle: 'Inquadratura mobile (tattica)',
    extraWideTactical: 'Tattica extra ampia',
    leftHalf: 'Metà sinistra',
    left: 'Sinistra',
    rightHalf: 'Metà destra',
    right: 'Destra',
    tactical: 'Tattica',
    eventIsDeleted: 'Questo evento è stato eliminato.',
    eventIsElsewhere: 'Questo evento è stato spostato su un’altra telecamera.',
    eventIsOver: 'Questo evento è terminato. Non è più possibile cambiarne la diretta.',
    eventHasStarted: 'Questo evento è già iniziato. Non può più essere spostato né eliminato.',
    unableToSaveChanges: 'Impossibile salvare le modifiche. Riprova.',
    changesNotSaved: 'Le modifiche non sono state salvate.',
    viewEvent: 'Vedi evento',
    whichAngles: 'Inquadrature da registrare',
    whichAnglesSubtitle:
      'La telecamera riprende automaticamente più inquadrature fisse e una specifica per il tuo sport. Qui puoi scegliere quali registrare.',
    whichAngleToLivestream: 'Inquadratura per la diretta',
    whichTeam: 'Squadra',
    linkedScheduleEntryInfo: 'Comprende: ',
    deleteEventNotice:
      'Se elimini questo evento, verranno eliminati anche tutti i dati, le statistiche e i video collegati.',
    deleteEventHeader: 'Eliminare questo evento?',
    closeSheetButton: 'Annulla',
    deleteEventButton: 'Elimina',
    uploading: 'Caricamento',
    percentSign: '%',
    recordingStoppedPart: ' – registrazione terminata',
    recordingStoppedFull: 'Registrazione terminata',
    recordingExtendedPart: ' – registrazione prolungata',
    recordingExtendedFull: 'Registrazione prolungata',
    unableToStop1: 'Impossibile interrompere',
    unableToStop2: 'Non siamo riusciti a interrompere la registrazione. Riprova.',
    retryConfirm: 'Riprova',
    unableToExtend1: 'Impossibile prolungare',
    unableToExtend2: 'Non siamo riusciti a prolungare la registrazione. Riprova.',
    stopGameText: 'Vuoi davvero interrompere la registrazione della partita ',
    questionMark: '?',
    stopRecordingText: 'Vuoi davvero interrompere questa registrazione?',
    stopRecordingAlert: 'Interrompi registrazione',
    stop: 'Interrompi',
    recording: 'Registrazione',
    extend: 'Prolunga',
    share: 'Condividi',
    notUploaded: 'Non caricata',
    uploaded: 'Caricata',
    failed: 'Non riuscita',
    unknown: 'Stato sconosciuto',
    needPermissions1: 'Ti serve l’autorizzazione',
    needPermissions2: 'Per modificare questo evento, fatti aggiungere alla squadra.',
    okay: 'OK',
    waitForYoutube: 'in attesa che YouTube abiliti la diretta',
    unableToStream: 'impossibile trasmettere',
    micMuted: 'Microfono disattivato',
    overlappingEvents: 'Eventi sovrapposti',
    existingEvent: 'Evento esistente',
    updatedEvent: 'Evento aggiornato',
    newEvent: 'Nuovo evento',
    ifUpdateEvent: 'Se aggiorni questo evento, la squadra che ne ha già uno in programma riceverà un avviso.',
    ifAddEvent: 'Se aggiungi questo evento, la squadra che ne ha già uno in programma riceverà un avviso.',
    eventsWillRecordUpload:
      'Tutti gli eventi verranno registrati e caricati nella libreria della rispettiva squadra.',
    editEvent: 'Modifica evento',
    editNewEvent: 'Modifica nuovo evento',
    updateEvent: 'Aggiorna evento',
    addNewEvent: 'Aggiungi nuovo evento',
    team: 'Squadra',
    extend90Min: 'Prolunga di 90 minuti',
    extend60Min: 'Prolunga di 60 minuti',
    extend30Min: 'Prolunga di 30 minuti',
    recordingLength: {
      minutes: 'minuti',
      now: 'Adesso',
      startNow: 'Inizia adesso',
      time: 'Data e ora',
      length: 'Durata',
    },
  },
  opponentSelector: {
    searchInputPlaceholder: 'Cerca un avversario',
    resultsSectionHeader: 'Risultati',
    otherSectionHeader: 'Altro',
  },
  syncedTeamSchedules: {
    details:
      'Seleziona le squadre di cui vuoi sincronizzare il calendario Ostrel con la tua {{cameraModel}}. Puoi sempre registrare altri eventi sul momento con l’app Ostrel Veyra.',
    toastErrorMessage: 'Si è verificato un problema durante il salvataggio delle modifiche.',
    header: 'Sincronizza calendari',
    outdoorVeyraCamera: 'telecamera Veyra da esterno',
    indoorVeyraCamera: 'telecamera Veyra da interno',
    cantSaveChanges: 'Impossibile salvare le modifiche. Riprova.',
    save: 'Salva',
  },
  setName: {
    cameraNameLabel: 'Nome della telecamera',
    done: 'Fine',
    fixedCameraDetails: 'Ti consigliamo di usare il luogo in cui si trova la telecamera.',
    fixedCameraInputPlaceholder: 'Palestra est',
    kivoCameraDetails: 'Ti consigliamo di usare il nome della tua squadra o società.',
    kivoCameraInputPlaceholder: 'Ostrel FC Under 15',
    nameYourCameraTitle: 'Dai un nome alla telecamera',
    unableToSaveError: 'Impossibile salvare le modifiche. Riprova.',
  },
  newFeature: {
    sheet: {
      header: 'Novità',
      livestreamMenu: {
        title: 'In diretta su Palvecast, con tecnologia OstrelTV',
        upperText: 'È come trasmettere su YouTube, ma con più controllo.',
      },
      livestreamSelector: {
        upperText:
          'Quando programmi una partita, tocca il menu della diretta e seleziona il tuo account con tecnologia OstrelTV.',
        lowerText: 'Non hai un account con tecnologia OstrelTV? Contatta Ostrel per iniziare.',
      },
    },
    notice: {
      installation: {
        header: 'Abbiamo aggiunto una nuova opzione per le dirette.',
        text: 'Ora dall’app Veyra puoi trasmettere le partite su un account con tecnologia OstrelTV. Tocca per saperne di più.',
      },
    },
  },
  installation: {
    list: {
      unavailableMessage: 'Veyra Kivo è disponibile solo per alcuni sport.',
    },
    card: {
      connect: 'Connetti',
      connectViaCloud: 'Online',
      kivoDescription: 'Veyra Kivo',
      install: 'Installa',
      recording: 'Registrazione in corso',
      setup: 'Configura',
      update: 'Aggiorna',
    },
    publishEventList: {
      noScheduledRecordings: 'Nessuna registrazione in programma',
      kivoReady: 'La telecamera è pronta a registrare',
      kivoPlaceholder: 'Per registrare adesso, tocca il pulsante blu + qui sotto.',
      automaticallyRecordLiveStreamEnabled: `Per registrare e caricare in automatico, aggiungi le partite in casa al calendario della tua squadra su ${website}. Per registrare o trasmettere in diretta adesso, tocca il pulsante blu + qui sotto.`,
      automaticallyRecordLiveStreamDisabled: `Per registrare e caricare in automatico, aggiungi le partite in casa al calendario della tua squadra su ${website}. Per registrare adesso, tocca il pulsante blu + qui sotto.`,
      toastErrorMessage: 'Si è verificato un problema nel caricare le registrazioni in programma.',
    },
    issues: {
      networkIssues: {
        networkIssues: 'Problemi di rete',
        shareIssues: 'Condividi problemi',
        ostrelVeyraIssues: 'Problemi di Ostrel Veyra',
      },
      offline: {
        cameraConnectionIssue: 'Problema di connessione',
        unableToCommunicate:
          'Non riusciamo a comunicare con la telecamera. Controlla la spia sul davanti e scegli qui sotto l’opzione corrispondente.',
        noLight: 'Spia spenta',
        yellowLight: 'Spia gialla',
        redLight: 'Spia rossa',
        callPrompt:
          'Se pensi che sia un errore e che dovresti avere accesso a una telecamera, chiama l’assistenza al numero',
        noCamerasFound: 'Nessuna telecamera trovata',
      },
      troubleshooting: {
        noLights: {
          noPower: 'Niente corrente',
          connectPowerSource:
            'Controlla che la telecamera sia collegata alla corrente. Se lo è, scollegala e ricollegala. Se il problema continua, chiama l’assistenza Ostrel.',
          callOstrelSupport: 'Chiama l’assistenza Ostrel',
        },
        yellowLights: {
          networkIssue: 'Problema di rete',
          plugEthernet:
            'Controlla che il cavo Ethernet sia collegato alla telecamera e che il reparto IT le abbia consentito l’accesso alla rete.',
          viewITDoc: 'Vedi documentazione IT',
          shareITDoc: 'Condividi documentazione IT',
          veyraMinRequirements: 'Requisiti minimi di Ostrel Veyra',
        },
        yellowLightsInstallOverWifi: {
          connectionError: 'Errore di connessione Wi-Fi',
          makeSureNearCamera:
            'Avvicinati alla telecamera, poi prova a riconnetterti. Se il problema continua, chiama l’assistenza Ostrel.',
          tryAgain: 'Riprova',
          callOstrelSupport: 'Chiama l’assistenza Ostrel',
        },
        redLights: {
          cameraIssue: 'Problema della telecamera',
          problemWithCameraMessage:
            'C’è un problema con la telecamera che potrebbe richiedere il nostro intervento. Prova a scollegarla e ricollegarla, ma se il problema continua chiama l’assistenza Ostrel.',
          callOstrelSupport: 'Chiama l’assistenza Ostrel',
        },
        WifiUnableToConnect: {
          tryAgain: 'Riprova',
          unableToConnect: 'Impossibile connettersi',
          tryUnplugCamera: 'Prova a scollegare la telecamera dalla corrente per un minuto, poi ricollegala.',
          ifProblemPersists: 'Se il problema continua, contatta l’assistenza Ostrel.',
        },
      },
    },
  },
  update: {
    connectCameraToUpdateTitle: 'Connetti la telecamera per aggiornarla',
    newSoftwareVersionTitle: 'Nuova versione del software: {{newSoftwareVersion}}',
    confirmCameraUpdateRequirementsDetails:
      'Per aggiornare la telecamera all’ultima versione del software, collegala a un router con un cavo Ethernet e controlla quanto segue:',
    connectCameraToWifiButton: 'Connetti telecamera al Wi-Fi',
    updateSoftwareButton: 'Aggiorna software',
    tryAgainButton: 'Riprova',
    continueButton: 'Continua',
    closeButton: 'Chiudi',
    callSupportButton: 'Chiama l’assistenza Ostrel',
    cameraIsUpdatingTitle: 'Aggiornamento in corso',
    cameraIsUpdatingDetailEmphasized:
      'Tieni la telecamera accesa e collegata alla corrente. Non scollegarla durante l’aggiornamento.',
    cameraIsUpdatingDetail: 'Alla fine si riavvierà. Durante l’aggiornamento puoi uscire dall’app.',
    cameraIsUpdatingSpinnerText: 'L’aggiornamento dovrebbe richiedere circa 5 minuti.',
    unableToUpdateKivoTitle: 'Impossibile aggiornare Kivo',
    unableToUpdateKivoDetail: 'La telecamera non è riuscita ad aggiornarsi. Contatta l’assistenza Ostrel.',
    unableToInitializeKivoTitle: 'Telecamera non pronta',
    unableToInitializeKivoDetail: 'Non siamo riusciti a segnare la telecamera come pronta. Tocca Riprova.',
    updateCompleteTitle: 'Aggiornamento completato',
    updateCompleteDetail: 'Grazie per aver aggiornato la telecamera.',
    statusChecks: {
      finishedRecording: 'Nessuna registrazione in corso o in programma',
      recordingInProgress: 'Registrazione in corso o in programma',
      finishedUploading: 'Nessun caricamento in corso',
      uploadInProgress: 'Caricamento in corso',
      cameraIsConnected: 'La telecamera è connessa a internet',
      cameraNotConnected: 'La telecamera deve essere connessa a internet',
      cameraBatteryPluggedIn: 'La telecamera è collegata alla corrente',
      cameraBatteryNotPluggedIn: 'La telecamera deve essere collegata alla corrente',
      cameraBatteryMin: 'Batteria della telecamera carica almeno al {{percent}}%',
      cameraBatteryLow: 'La batteria della telecamera deve essere carica almeno al {{percent}}%',
      cameraBatteryCurrentCharge: 'Carica attuale: {{percent}}%',
    },
    firstUpdate: {
      updateCompleteTitle: 'La telecamera è aggiornata',
      updateCompleteDetail: 'Continua con la configurazione.',
    },
  },
  calibration: {
    continue: 'Continua',
    failed: {
      message: 'Si è verificato un problema durante la calibrazione. Riprova.',
      button: 'Ripeti calibrazione',
    },
    selectPitchSize: {
      title: 'Seleziona le dimensioni del campo',
      content: 'Scegli le dimensioni del campo su cui si svolgerà la partita o l’allenamento.',
      detail: '(Dimensioni medie del campo)',
    },
    pitchSizes: {
      '11v11': {
        name: 'Standard (11 contro 11)',
        description: '(105×68 metri, 115×74 iarde)',
      },
      '9v9': {
        name: 'Medio (9 contro 9)',
        description: '(73×45 metri, 80×49 iarde)',
      },
      '7v7': {
        name: 'Ridotto (7 contro 7)',
        description: '(55×36,5 metri, 60×40 iarde)',
      },
      '5v5': {
        name: 'Mini (5 contro 5)',
        description: '(36,5×27,5 metri, 40×30 iarde)',
      },
    },
    kivoAngle: {
      default: {
        prompt:
          'Controlla che si vedano tutti e quattro gli angoli del campo. Se un angolo è fuori dall’immagine, sposta il treppiede.',
        primaryAction: 'Continua',
      },
      settingUpConnection: 'Preparazione della connessione',
      connectingToCamera: 'Connessione alla telecamera',
      loadingVideoPreview: 'Caricamento dell’anteprima video',
    },
    pointPlotting: {
      plottingPinText: 'Trascina',
      tutorial: {
        prompt:
          'Trascina la punta della freccia sull’angolo indicato. Allarga due dita per ingrandire e sistemarla meglio.',
        primaryAction: 'Ho capito',
      },
      header: {
        nextButton: 'Avanti',
        far: 'Angolo lontano',
        near: 'Angolo vicino',
      },
      inaccuratePointsAlert: {
        text: 'Kivo ha rilevato possibili imprecisioni nella posizione degli angoli del campo ({{inaccuratePointCount}} su 4). Vuoi correggerle?',
        reviewCornersButton: 'Controlla e correggi',
        continueWithoutReviewButton: 'Continua senza controllare',
      },
    },
    inProgress: {
      upToAMinute: 'La calibrazione può richiedere fino a un minuto.',
      almostFinished: 'La calibrazione è quasi finita.',
    },
    stepIterate: {
      step: 'Passo',
      of: 'di',
    },
    setupTripod: {
      title: 'Fissa il treppiede e solleva la telecamera',
      content:
        'Usa i tiranti o il sacco di sabbia per evitare che il treppiede cada. Solleva la telecamera prima di continuare.',
      continueButton: 'Continua',
    },
    poorNetworkPerformance: {
      takingTooLong:
        'La connessione {{connectionType}} è debole. Vuoi connetterti direttamente al Wi-Fi della telecamera?',
      connectDirectly: 'Sì, connessione diretta',
      continueWaiting: 'No, continua a provare',
    },
  },
  tabbedInstallation: {
    tabs: {
      record: 'Registra',
      recordings: 'Registrazioni',
      cameraStatus: 'Telecamera',
    },
    record: {
      needToCalibrate: {
        header: 'Calibra per iniziare a registrare',
        message: 'Per registrare o trasmettere in diretta adesso, calibra la telecamera per questo campo.',
        action: 'Calibra telecamera',
      },
      readyToRecord: {
        header: 'La telecamera è pronta a registrare',
        message: 'Per avviare una nuova registrazione o una diretta, tocca il pulsante qui sotto.',
        primaryAction: 'Avvia registrazione',
        secondaryAction: 'Ricalibra',
      },
    },
    recordings: {
      header: 'Nessuna registrazione passata',
      message:
        'Dopo aver registrato, torna qui per vedere a che punto sono i caricamenti. Per avviare una nuova registrazione, tocca ',
    },
    externalBatteryConnectionCheck: {
      title: 'Collega la telecamera alla batteria esterna',
      content:
        'Perché il cavo USB-C resti ben saldo, avvolgilo attorno all’adattatore angolare e fissalo con le fascette in velcro alla parte superiore del treppiede.',
      continueButton: 'Continua',
      statusChecks: {
        cameraBatteryPluggedIn: 'Collegata alla batteria',
        cameraBatteryNotPluggedIn: 'Ricerca della batteria',
      },
    },
    batteryStatusNotifications: {
      connected: 'La telecamera è collegata alla batteria esterna.',
      disconnected: 'Per registrare, collega la batteria esterna.',
      learnMoreButton: 'Scopri di più',
      lowBatteryTitle: 'Batteria quasi scarica: resta solo il {{percent}}%.',
      lowBatteryText: 'Collega la batteria esterna per continuare a registrare.',
    },
    connecting: {
      connectingToCamera: 'Connessione alla telecamera',
      connectingToCameraLongRunning: 'Può richiedere fino a un minuto',
    },
  },
  connection: {
    apErrorButtonText: 'Riconnettiti a Kivo',
    apErrorCta: 'Riconnettiti e tocca “Accedi” per continuare',
    apErrorDetail:
      'Mentre provavamo a connettere la telecamera a una rete esterna, il telefono si è disconnesso dal Wi-Fi Veyra.',
    apErrorHeadline: 'Telefono disconnesso da Kivo',
    veyraWifiLost1: 'Connessione al Wi-Fi Veyra persa',
    veyraWifiLost2: 'Quando richiesto, tocca “Accedi”.',
    buttonCondensedText: 'Connettiti al Wi-Fi',
    buttonDisconnect: 'Disconnetti',
    buttonRetryConnection: 'Riprova a connetterti',
    buttonText: 'Connetti Kivo a una rete Wi-Fi',
    buttonTryAgain: 'Riprova',
    checking: 'Stiamo controllando la connessione della telecamera.',
    connectHeader: 'Connetti la telecamera a una rete',
    connecting: 'Connessione alla telecamera in corso.',
    cta: 'Per caricare i video, connetti la tua telecamera Veyra Kivo a una rete.',
    disconnecting: 'Disconnessione da {{networkName}} in corso.',
    enterPassword: 'Inserisci la password del Wi-Fi',
    password: 'Password',
    error:
      'Si è verificato un problema durante la connessione a {{networkName}}. Riprova o torna indietro per selezionare un’altra rete.',
    errorHeader: 'Impossibile connettersi alla rete',
    incorrectPassword: 'La password non è corretta. Riprova o seleziona un’altra rete.',
    informationText:
      'Per caricare i video su Ostrel, connetti la telecamera a una rete o collega il cavo Ethernet.',
    toastConnectionSuccessMessage: '{{installationName}} ora è connessa a {{networkName}}',
    informationTextPaid4g:
      'Per caricare su Ostrel le registrazioni degli allenamenti, connetti la telecamera a una rete o collega il cavo Ethernet.',
    networkConnectedText: 'Connessa',
    noNetworks: 'Nessuna rete trovata',
    noNetworksDetails:
      'La telecamera non ha trovato reti Wi-Fi nelle vicinanze. Controlla che sia accesa. Per aggiornare l’elenco, tocca “Riprova”.',
    problemRetrievingNetworks: 'La telecamera non riesce a connettersi',
    problemRetrievingNetworksDetails:
      'La telecamera ha avuto un problema nel cercare le reti Wi-Fi. Controlla che sia accesa. Per aggiornare l’elenco, tocca “Riprova”.',
    searching: 'Ricerca delle reti disponibili.',
    invalidState: {
      title: 'Qualcosa è andato storto',
      details: 'Torna indietro, poi prova di nuovo a connettere la telecamera alla rete.',
    },
    networkTypes: {
      '4G': '4G',
      ethernet: 'Ethernet',
    },
  },
  installationInstall: {
    chooseCameraTitle: 'Scegli la telecamera da installare',
    indoorCamera: 'Telecamera da interno',
    outdoorCamera: 'Telecamera da esterno',
    kivoCamera: 'Telecamera Kivo',
    install: 'Installa',
    kivoInstall: 'Accedi per configurarla',
    stayOnScreen: 'Resta su questa schermata.',
    waitAFewMoments: 'Potrebbe volerci qualche istante.',
    unableToFinalize: 'Impossibile completare l’installazione',
    connectToWifi: 'Connettiti al Wi-Fi o attiva i dati mobili per inviare le immagini a Ostrel.',
    tryAgain: 'Riprova',
    getReadyToInstall: 'Preparati a installare la telecamera',
    grabInstallationMaterials:
      'Prendi la guida all’installazione (è nella confezione) e tutto il materiale che potrebbe servirti.',
    installWithPartner: 'Per la tua sicurezza, fai l’installazione in due.',
    getStarted: 'Inizia',
    installCamera: 'Installa telecamera',
    statusHeaders: {
      cameraOffline: 'Telecamera offline',
      recording: 'In registrazione',
      cameraErrors: 'Errori della telecamera',
      cameraIssues: 'Problemi della telecamera',
      cameraAwaitingActivation: 'In attesa di attivazione',
      readyForInstall: 'Pronta per l’installazione',
      cameraReady: 'Telecamera pronta',
    },
  },
  initialization: {
    notRightNowButton: 'Non adesso',
    allowNotifications: {
      allowedDetails: 'Tutto pronto. Ti avviseremo se la telecamera richiede la tua attenzione.',
      continueButtonText: 'Continua',
      rejectedDetails:
        'Non possiamo avvisarti quando la telecamera richiede la tua attenzione. Per ricevere gli avvisi, attiva le notifiche nelle impostazioni del telefono.',
      title: 'Consenti le notifiche',
      turnOnNotifs: 'Attiva notifiche',
      notYet: 'Non ancora',
      notifsTurned: 'Notifiche',
      on: 'attivate',
      off: 'disattivate',
    },
    livestreamingSetup: {
      description:
        'Quando la tua telecamera Veyra sarà installata e pronta, potrai scegliere quali partite trasmettere in diretta su YouTube Live.',
      buttonConfirm: 'Continua',
      buttonDecline: 'Non adesso',
      connectYoutubeAccount: 'Collega account YouTube',
      controlGamesLivestreamedTitle: 'Decidi tu quali partite trasmettere in diretta',
      controlGamesLivestreamedDescription1: 'Attiva o disattiva la diretta per ogni partita in programma.',
      controlGamesLivestreamedDescription2: 'Puoi anche configurare ',
      controlGamesLivestreamedDescription3:
        'la diretta per ogni nuova registrazione che aggiungi con il pulsante ',
      controlGamesLivestreamedDescription4: ' dell’app.',
      setUpLivestreaming: 'Configura la diretta',
      youtubeAccountSetupDescription:
        'Collega l’account YouTube della tua scuola per trasmettere le partite in diretta.',
      youtubeConnectSuccess: 'Il tuo account YouTube è collegato!',
      checkYoutubeAccountStatusToResolve:
        'Vai su www.youtube.com per controllare lo stato dell’account e risolvere il problema.',
      errors: {
        youtubeSetupIssueDescription1: 'C’è un problema con l’account ',
        youtubeSetupIssueDescription2: ' su YouTube. ',
        youtubeSetupIssueDescription3: 'Segui i passaggi qui sotto per risolverlo.',
        youtubeSetupIssueLearnMoreDescription1:
          'Prima di collegare l’account YouTube, abilita le dirette e verifica l’account.',
        youtubeSetupIssueLearnMoreDescription2:
          ' YouTube può impiegare fino a 24 ore per completare la procedura.',
        youtubeSetupIssueExtraInfoDescription1:
          'Collegare YouTube non fa partire nessuna diretta in automatico. ',
        youtubeSetupIssueExtraInfoDescription2:
          'La tua telecamera Veyra trasmetterà in diretta solo le partite approvate.',
        livestreamingIssue: 'Problema con la diretta',
      },
    },
    notificationsPage: {
      title: 'Non perderti nemmeno una partita',
      details: 'Attiva le notifiche e ti avviseremo se la telecamera richiede la tua attenzione.',
      continueButton: 'Continua',
      allowButton: 'Attiva notifiche',
    },
    start: {
      button: 'Inizia',
      headline: 'Ciao, {{name}}',
      details: 'Configuriamo la telecamera, così sarà pronta a registrare le partite.',
      save: 'Salva',
    },
    setup: {
      instructionsList1: 'Controlla che la telecamera sia in un punto stabile e con una visuale libera sul ',
      instructionsList2:
        'Potrai vedere attraverso gli obiettivi della telecamera per controllare che sia posizionata bene.',
      prepareToAdjust: 'Preparati a orientare la telecamera',
      buttonConfirm: 'Continua',
      indoorDetails:
        'Tira i perni verso l’esterno e inclina la telecamera finché non si vede il centro del campo.',
      outdoorDetails1:
        'Allenta la manopola sul lato della telecamera e apri il fermo facendolo scorrere. Ruota la telecamera finché non si vede il campo, poi stringi la manopola e chiudi il fermo.',
      outdoorDetails2: 'Per evitare video mossi, controlla che il fermo sia chiuso del tutto.',
      fieldLinesDetails1: 'Le linee del campo non devono essere coperte da persone o attrezzature.',
      fieldLinesDetails2:
        'Se le linee sono sbiadite, potresti doverle ridipingere o mettere dei coni su ogni linea delle iarde.',
      areFieldLinesVisible: 'Si vedono le linee del campo?',
      leftCornerDetails:
        'Controlla che non ci siano persone o attrezzature a coprire la visuale della telecamera.',
      isLeftCornerVisible: 'C’è qualcosa che copre l’angolo vicino o quello lontano?',
      sidelineDetails1: 'Se non la vedi, prova a inclinare leggermente la telecamera verso il basso.',
      sidelineDetails2: 'Se ancora non si vede, potresti dover montare la telecamera in un altro punto.',
      isSidelineVisible: 'Vedi la linea laterale più vicina?',
      noObstructionsDetails1:
        'La visuale della telecamera non deve essere coperta da persone, striscioni, attrezzature o ringhiere.',
      noObstructionsDetails2:
        'Se si vedono elementi fissi come le ringhiere, potresti dover montare la telecamera in un altro punto.',
      isCameraViewBlocked: 'C’è qualcosa che copre la visuale della telecamera?',
      rightCornerDetails:
        'Controlla che non ci siano persone o attrezzature a coprire la visuale della telecamera.',
      isRightCornerVisible: 'C’è qualcosa che copre l’angolo vicino o quello lontano?',
      confirmCameraSetup: 'Conferma la configurazione',
      theImageHas: 'L’immagine mostra',
      bothImagesHave: 'Entrambe le immagini mostrano',
      three: 'e tre',
      four: 'e quattro',
      five: 'e cinque',
      ofThe: 'quante',
      numOfImagesString1: 'Tutte ',
      numOfImagesString2: ' le immagini mostrano',
      aValue: ' una visuale libera.',
      bValue: 'Le linee del campo si vedono o le linee delle iarde sono segnate con dei coni.',
      cValue: 'Le linee laterali si vedono.',
      dValue: 'La visuale della telecamera non è coperta da attrezzature o elementi fissi.',
      completeSetupConfirm: 'Completa configurazione',
      retakeImagesConfirm: 'Scatta di nuovo',
      ostrelHasBeenNotified: 'Ostrel è stata avvisata',
      waitingForActivationHeader: 'La telecamera è quasi pronta',
      waitingForActivationDetails1:
        'Ora pensiamo noi a configurare la telecamera. Ci servono 24 ore per assicurarci che sia pronta a riprendere.',
      waitingForActivationDetails2: 'Ti avviseremo quando sarà tutto a posto.',
      unabletoActivateHeader: 'Non riusciamo ad attivare la telecamera',
      unableToActivateDetails: 'Tocca l’avviso qui sopra per scoprire come risolvere il problema.',
      activationSuccess: 'L’attivazione è completata, grazie!',
      dayWaitNeeded: 'Ci servono 24 ore per assicurarci che la telecamera sia pronta a riprendere.',
      willNotifyOnceReady: 'Non serve contattarci: ti avviseremo quando la telecamera sarà pronta.',
      continue: 'Continua',
      close: 'Chiudi',
      pluginCamera: 'Collega la telecamera',
      tiltCameraUp: 'Inclina la telecamera al massimo verso l’alto per raggiungere le porte dei cavi.',
      plugEthernetIntoOrangePort:
        'Collega il cavo Ethernet alla porta arancione “Data”, poi collega il cavo di alimentazione.',
      tiltCameraDown:
        'Inclina di nuovo la telecamera verso il basso. Se la spia diventa gialla, aspetta 30 secondi e poi continua. Altrimenti, tocca qui.',
      tapHere: 'tocca qui',
      activateCamera: 'Attiva la telecamera',
      connectCameraInstructions1:
        'Segui i passaggi delle prossime schermate per connettere la telecamera al Wi-Fi Ostrel Veyra.',
      connectCameraInstructions2:
        'Resta vicino alla telecamera. Dopo la connessione dovrai inclinarla in modo che abbia una visuale libera sul campo.',
      mountCamera: 'Monta la telecamera',
      installCamera: 'Installa la telecamera',
      mountIndoorInstructions1: 'Infila le alette del supporto nelle fessure sul retro della telecamera.',
      mountIndoorInstructions2:
        'Tira verso l’esterno i perni grandi ai due lati della telecamera per farla scorrere fino in fondo sul supporto.',
      mountIndoorInstructions3:
        'Ora puoi inclinarla verso l’alto e verso il basso. Quando rilasci i perni, si blocca in posizione.',
      mountOutdoorInstructions1:
        'Fai scorrere il braccio della telecamera sulla piastra di montaggio. Fissalo con la viteria inclusa. Con il cavo di sicurezza, assicura la telecamera a una struttura stabile.',
      mountOutdoorInstructions2:
        'Collega il cavo di alimentazione alla presa a muro. Collega il cavo Ethernet blu alla porta “Network” e alla presa di rete a muro.',
      mountOutdoorInstructions3: 'Per Tembrook, collega il cavo Ethernet bianco alla porta “Accessory”.',
      mountOutdoorInstructions4:
        'Per aggiungere la telecronaca alle dirette, collega un cavo audio da 3,5 mm alla porta “Audio In”.',
      installMountIndoorTitle: 'Installa il supporto',
      installMountIndoorInstructions1:
        'Controlla che il punto di montaggio rispetti i requisiti di altezza e distanza.',
      installMountIndoorInstructions2: 'Controlla che il supporto sia in piano.',
      installMountIndoorInstructions3:
        'Installa il supporto con la viteria fornita per il tuo tipo di superficie.',
      HTActionText: 'requisiti di altezza e distanza',
      installMountOutdoorTitle: 'Installa la piastra di montaggio',
      installMountOutdoorInstructions1:
        'Installa la piastra su una superficie stabile che rispetti i nostri requisiti di altezza e distanza.',
      installMountOutdoorInstructions2:
        'Con una livella, segna i punti in cui forare. Posiziona la piastra con la freccina rivolta verso l’alto.',
      installMountOutdoorInstructions3: 'Fissa la piastra con la viteria adatta alla superficie.',
    },
    connection: {
      allow: 'Consenti',
      join: 'Accedi',
      preConnectedNetwork1:
        'Resta vicino alla telecamera e connettiti alla sua rete Wi-Fi. Non serve una password, basta toccare ',
      preConnectedNetwork2: ' quando richiesto.',
      cantConnectString:
        'Se non riesci a connetterti, aspetta 60 secondi e riprova. Se ancora non funziona, tocca qui.',
      iosConnectionFailedString1:
        'Per connettersi alla telecamera, l’app Ostrel Veyra deve poter accedere ai dispositivi della tua rete locale. Per continuare, consenti l’accesso a Ostrel Veyra nelle impostazioni del telefono (Impostazioni > Privacy e sicurezza > Rete locale).',
      iosConnectionFailedString2: 'Se ti serve altro aiuto, visita le nostre pagine di assistenza.',
      androidConnectionFailedString1:
        'Non siamo riusciti a verificare la connessione alla telecamera. Aspetta 60 secondi, poi riprova.',
      androidConnectionFailedString2: 'Se ti serve altro aiuto, visita le nostre pagine di assistenza.',
      cameraConnectionError: 'Errore di connessione alla telecamera',
    },
    walkthrough: {
      cameraControls: {
        new: 'Novità',
        gotIt: 'Ho capito',
        adjustTeamsRecorded: 'Scegli le squadre che la telecamera registra in automatico',
        selectYourTeams:
          'Seleziona le squadre di cui vuoi registrare le partite. Puoi cambiare la selezione e il nome della telecamera in qualsiasi momento nelle impostazioni.',
      },
      details: 'Ecco qualche consiglio per sfruttare al meglio la telecamera.',
    },
  },
  notificationPrompt: {
    title: 'Resta sempre in gioco',
    details: 'Ricevi notifiche in tempo reale su:',
    continueButtonText: 'Continua',
    turnOnNotifications: 'Attiva notifiche',
    notRightNowButtonText: 'Non adesso',
    lowBatteryAlerts: 'Batteria quasi scarica',
    cameraUpdates: 'Aggiornamenti della telecamera',
    recordingStatus: 'Stato delle registrazioni',
    schedulingErrors: 'Errori nel calendario',
    gettingStarted: {
      details:
        'Attiva le notifiche e ti avviseremo prima della partita se la telecamera o la sua rete potrebbero avere problemi a registrare o a caricare.',
      title: 'Scopri i problemi prima della partita',
    },
  },
  cameraStatus: {
    sections: {
      performance: {
        title: 'Prestazioni',
        blocks: {
          battery: {
            label: 'Batteria',
          },
          pleasePlugInExternalBattery: {
            message: 'Per registrare, collega la batteria esterna.',
          },
          lowBattery: {
            warningMessage: 'Collega presto la telecamera a una batteria esterna o alla corrente.',
            criticalMessage: 'Collega subito la telecamera a una batteria esterna o alla corrente.',
          },
          recordingTime: {
            label: 'Tempo di registrazione rimasto',
            fallbackText: 'Sconosciuto',
            units: {
              hours: '\u00a0h',
              minutes: '\u00a0min',
            },
          },
          storage: {
            label: 'Spazio di archiviazione',
            fallbackText: 'Sconosciuto',
          },
        },
      },
      networkConnection: {
        title: 'Connessione di rete',
        shared: {
          labels: {
            active: 'In uso',
          },
        },
        blocks: {
          cellular: {
            labels: {
              connected: 'Connessa ai dati mobili',
              disconnected: 'Nessuna connessione ai dati mobili',
              information:
                'La telecamera usa i dati mobili per trasmettere in diretta o caricare le partite.',
            },
          },
          connectionInfo: {
            text: {
              noConnection:
                'Per trasmettere in diretta o caricare video su Ostrel, connetti la telecamera a una rete o collega il cavo Ethernet.',
            },
          },
          ethernet: {
            labels: {
              connected: 'Connessa via Ethernet',
            },
          },
          quality: {
            label: 'Qualità della connessione',
            value: {
              strong: 'Buona',
              weak: 'Scarsa',
            },
            info: {
              weak: 'Per dirette di alta qualità consigliamo una buona connessione di rete.',
            },
          },
          wifi: {
            labels: {
              connected: 'Connessa',
            },
            fallbackText: 'Nessuna connessione Wi-Fi',
            fallbackTextGeneric: 'Non connessa',
          },
          'header-status': {
            checkingCameraStatus: 'Controllo in corso',
            cameraConnected: 'Telecamera connessa',
            cameraErrors: 'Errori della telecamera',
            noCameraDetected: 'Nessuna telecamera rilevata',
            cameraOffline: 'Telecamera offline',
          },
        },
      },
    },
    toolbar: {
      ready: 'Telecamera pronta',
      notCalibrated: 'Telecamera non calibrata',
      recording: 'Registrazione in corso',
    },
  },
  kivoConnectionError: {
    title: 'Risolvi i problemi di connessione',
    closeAction: 'Chiudi',
    retryAction: 'Riprova a connetterti',
    instructions1: 'Controlla che la telecamera sia del tutto accesa: può volerci un minuto.',
    instructions2: 'Avvicinati alla telecamera, poi prova di nuovo a connetterti.',
    instructions3:
      'Se dopo cinque minuti non riesci ancora a connetterti, prova a riavviare l’app e la telecamera.',
  },
  localNetworkError: {
    title: 'Consenti l’accesso alla rete locale',
    primaryAction: 'Vai alle impostazioni',
    secondPrimaryAction: 'Riprova a connetterti',
    instructions:
      'Per connettersi alla telecamera, l’app Veyra deve poter accedere ai dispositivi della tua rete locale. Consenti l’accesso nelle impostazioni del telefono (Impostazioni > Ostrel Veyra > Rete locale).',
  },
  locationServicesAndroidError: {
    title: 'Attiva la localizzazione',
    primaryAction: 'Vai alle impostazioni',
    secondPrimaryAction: 'Riprova a connetterti',
    instructions:
      'Per connettersi alla telecamera, l’app Veyra ha bisogno della tua autorizzazione. Consenti l’accesso nelle impostazioni del telefono (Impostazioni > Posizione > Autorizzazioni app > Ostrel Veyra).',
  },
  locationServicesError: {
    title: 'Attiva la localizzazione',
    primaryAction: 'Vai alle impostazioni',
    secondPrimaryAction: 'Riprova a connetterti',
    instructions:
      'Per connettersi alla telecamera, l’app Veyra ha bisogno della tua autorizzazione. Consenti l’accesso nelle impostazioni del telefono (Impostazioni > Ostrel Veyra > Posizione).',
  },
  wifiDisabledError: {
    title: 'Attiva il Wi-Fi per connetterti a Veyra',
    primaryAction: 'Impostazioni del telefono',
    secondPrimaryAction: 'Riprova a connetterti',
    instructions: 'Attiva il Wi-Fi nelle impostazioni del telefono, poi torna all’app Ostrel Veyra.',
  },
  manuallyConnectWifiError: {
    title: 'Connettiti manualmente al Wi-Fi di Kivo',
    primaryAction: 'Impostazioni del telefono',
    secondPrimaryAction: 'Riprova a connetterti',
    secondaryAction: 'Ti serve altro aiuto?',
    instructions:
      'Per raggiungere la telecamera, l’app Veyra deve connettersi alla sua rete Wi-Fi. Vai alle impostazioni del telefono per connetterti.',
  },
  changeWifiStateError: {
    title: 'Consenti il Wi-Fi a Ostrel Veyra',
    primaryAction: 'Vai ad App e notifiche',
    secondPrimaryAction: 'Riprova a connetterti',
    instructions:
      'Per connetterti alla telecamera, attiva Ostrel Veyra nelle impostazioni di controllo del Wi-Fi del telefono.',
    instructionsList: {
      line1: '1. Vai ad App e notifiche',
      line2: '2. Tocca Accesso speciale per le app e seleziona Controllo Wi-Fi',
      line3: '3. Attiva “Ostrel Veyra”',
    },
  },
  allowSuggestedNetworksError: {
    title: 'Consenti le reti suggerite',
    primaryAction: 'Riprova a connetterti',
    instructions:
      'Per connetterti alla telecamera, vai alle impostazioni delle notifiche del telefono e consenti le reti Wi-Fi suggerite.',
  },
  additionalNetworkHelp: {
    title: 'Aiuto per la connessione a Veyra',
    primaryAction: 'Impostazioni del telefono',
    secondPrimaryAction: 'Riprova a connetterti',
    networkPassword: {
      header: 'La rete richiede una password?',
      text: 'No, puoi connetterti senza password. Prova ad aggiornare le reti vicine trascinando verso il basso l’elenco delle reti Wi-Fi.',
    },
    findingNetwork: {
      header: 'Non trovo la rete.',
      text: 'Prova ad avvicinarti alla telecamera Kivo. Controlla che sia accesa: la spia sul davanti deve essere bianca.',
    },
  },
  livestreaming: {
    helperText: 'Per trasmettere in diretta dalla tua telecamera Veyra, collega un account YouTube.',
    termsAndConditions: {
      termsOfService: 'Continuando, confermi di avere il diritto di trasmettere in diretta i tuoi contenuti.',
      tAndCAlert: 'Termini e condizioni delle dirette',
      continue: 'Continua',
      cancel: 'Annulla',
    },
  },
  onboarding: {
    gettingStarted: {
      title: 'La tua telecamera Veyra è pronta all’uso',
      description: 'Ecco qualche consiglio per iniziare a usare Ostrel Veyra.',
      getStarted: 'Inizia',
      button: 'Continua',
    },
    recording: {
      future: {
        title: 'Registra ogni partita',
        information: `Tieni aggiornato il calendario di ogni squadra su ${website} e la tua telecamera Veyra farà il resto: registrerà tutte le partite in casa, anche quelle aggiunte o cambiate in seguito.`,
        description: 'Per vedere che cosa verrà registrato, guarda il programma nell’app Ostrel Veyra.',
        button: 'Continua',
      },
      current: {
        title: 'Registra al volo',
        information: 'Devi registrare qualcosa subito? Tocca il pulsante blu + nell’app Ostrel Veyra.',
        description:
          'Puoi prolungare o interrompere una registrazione mentre è in corso. Quando finisce, il video va nella tua libreria Ostrel.',
        button: 'Continua',
      },
    },
    livestream: {
      base: {
        title: 'In diretta per i tuoi tifosi con OstrelTV',
        information:
          'Porta le partite ai tuoi tifosi, ovunque siano. Con OstrelTV le dirette possono essere gratuite o a pagamento.',
        description: 'Scegli la via più semplice o collega il tuo software di regia per avere più opzioni.',
        button: 'Continua',
      },
      hasAccount: {
        title: 'Tutto pronto per andare in diretta su',
        information: 'con tecnologia OstrelTV',
        description:
          'Per trasmettere una partita, tocca Diretta quando imposti la registrazione. Attiva Trasmetti evento in diretta, poi scegli il tuo account OstrelTV.',
      },
      missingAccount: {
        title: 'Configura le dirette',
        information:
          'La tua scuola non ha ancora un account OstrelTV. Contatta Ostrel per averne uno gratis.',
        description:
          'Con un account OstrelTV, quando imposti una registrazione puoi scegliere se trasmettere la partita in diretta.',
      },
      learnMore: 'Scopri di più',
      continue: 'Continua',
    },
    useVeyra: {
      title: 'Ora sai tutto quello che serve',
      description: `Accedi a ${website} e controlla il calendario di ogni squadra, così la telecamera registrerà agli orari giusti.`,
      button: 'Inizia a usare Ostrel Veyra',
    },
    practiceMode: {
      gotIt: 'Ho capito',
      startCapturing: 'Registra gli allenamenti con più inquadrature',
      recordDrills: 'Registra esercizi e partitelle in più zone del campo contemporaneamente.',
      startRecordingToday:
        'Per iniziare a registrare oggi, tocca il pulsante blu + in basso a destra nell’app Ostrel Veyra.',
      new: 'Novità',
      button: 'Continua',
    },
    kivo: {
      tripodSetup: {
        title: 'Facile da montare, si adatta al tuo campo',
        details:
          'Guarda il tutorial per scoprire come posizionare il treppiede e fissare Kivo. Per riprese ottimali, tieni Kivo con il sole alle spalle e centrata sulla linea di metà campo.',
        button: 'Continua',
      },
      calibration: {
        title: 'Video in HD, senza attese',
        details:
          'Basta con le lunghe elaborazioni. Kivo ha un processore intelligente basato sull’IA. Devi solo far combaciare le quattro frecce con gli angoli del campo e iniziare a registrare.',
        button: 'Continua',
      },
      upload: {
        title: 'Caricamenti rapidi e automatici',
        details:
          'Quando Kivo è connessa al Wi-Fi, il caricamento inizia subito dopo la partita. E il bello è che Kivo è del tutto integrata con Ostrel: le registrazioni vanno direttamente nella tua libreria Ostrel.',
        button: 'Continua',
      },
    },
  },
  buttons: {
    backButton: {
      discardAlert: 'Abbandonare le modifiche?',
      discardAlertPrompt: 'Vuoi davvero abbandonare le modifiche appena fatte?',
      confirmYes: 'Sì',
      confirmNo: 'No',
    },
    callSupportNavButton: {
      help: 'Aiuto',
      callOstrelSupport: 'Chiama l’assistenza Ostrel',
    },
    helpNavButton: {
      help: 'Aiuto',
    },
    learnMoreButton: {
      learnMore: 'Scopri di più',
    },
    shareNetworkIssuesButton: {
      veyraMinRequirements: 'Requisiti minimi di Ostrel Veyra',
      shareNetworkIssues: 'Condividi problemi di rete',
      reviewNetworkRequirements: 'Controlla requisiti di rete',
      networkRequirementsNotMet1:
        'Non tutti i nostri requisiti di rete sono soddisfatti. Tocca qui per vedere che cosa devi ancora fare prima che possiamo attivare del tutto la telecamera.',
      networkRequirementsNotMet2:
        'Da quel momento ci serviranno 24 ore per assicurarci che la telecamera sia pronta a riprendere.',
      close: 'Chiudi',
    },
    modalInfoViewButton: {
      okay: 'OK',
    },
    feedbackButton: {
      emailSubject: 'Commenti su Ostrel Veyra',
      emailBody1: 'Che cosa pensi dell’app Ostrel Veyra?',
      emailBody2: 'Che cosa funziona bene per te?',
      emailBody3: 'Che cosa potremmo migliorare?',
      emailBody4:
        'Non cancellare i dettagli qui sotto: ci aiutano a capire gli eventuali problemi che descrivi.',
      emailBody5: 'Versione dell’app: ',
      emailBody6: 'Telefono: ',
    },
  },
  shipping: {
    shipped: 'Ordine spedito',
    onTheWay: 'La tua telecamera è in arrivo.',
    havePowerEthernet:
      'Controlla che nel punto di installazione ci siano una presa di corrente e un cavo Ethernet',
  },
};
