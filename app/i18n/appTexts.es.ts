import type { AppTexts } from './textTables';
import { website } from './website';

export const appTexts: AppTexts = {
  initialPage: {
    installButton: 'Instalar una cámara',
    loginButton: 'Iniciar sesión en Ostrel',
    OR: 'O',
  },
  loginForm: {
    helpText: '¿Necesitas ayuda para iniciar sesión?',
    loggedOut: 'Se ha cerrado tu sesión',
    recordingMayBeUnsaved:
      'Puede que tu grabación no se haya guardado. Inicia sesión de nuevo y compruébalo.',
  },
  settings: {
    adminSettings: 'Ajustes de admin',
    appVersionTitle: 'Versión de la app',
    cameraSettings: 'Ajustes de la cámara',
    cameraName: 'Nombre de la cámara',
    cameraVersion: 'Versión de la cámara',
    deviceId: 'ID del dispositivo',
    syncedTeamSchedules: 'Sincronizar calendarios',
    connectToBroadcastSoftware: 'Conectar tu software de emisión',
    help: 'Ayuda',
    notifications: 'Notificaciones',
    systemAdmin: 'Administrador del sistema',
    settings: 'Ajustes',
    logOut: 'Cerrar sesión',
    getStartedWithVeyra: 'Primeros pasos con Ostrel Veyra',
    helpAndSupport: 'Ayuda y asistencia',
    privacyPolicy: 'Política de privacidad',
    callOstrelSupport: 'Llamar a la asistencia de Ostrel',
    openSettingsExplanation:
      'Las notificaciones de Ostrel Veyra están desactivadas en este dispositivo. Si quieres recibirlas, actívalas en los ajustes del teléfono.',
    notificationsExplanation:
      'Te informaremos del estado de tu cámara. También recibirás un aviso por cada grabación automática de tu equipo.',
    learnMoreAboutOstrelTV: 'Más información sobre la tecnología de OstrelTV',
    liveStreaming: 'Transmisión en vivo',
    liveStreamExplanation:
      'Puedes transmitir en vivo desde tu cámara Veyra a YouTube. Solo tienes que iniciar sesión y vincular tus cuentas.',
    liveStreamFooter:
      'Con las cuentas vinculadas, puedes elegir si transmites en vivo cada evento al configurar la grabación.',
    liveStreamConnect:
      'Conéctate a una red disponible para gestionar tus cuentas y preferencias de transmisión en vivo.',
    selectASchool: 'Selecciona una escuela para ver sus cuentas',
    poweredByOstrelTV: 'Con tecnología de OstrelTV',
    contactOstrelTvText: 'Pide a Ostrel un canal con tecnología de OstrelTV',
    sendMeUpdatesAndAlerts: 'Enviarme novedades y avisos',
    openAppSettings: 'Abrir ajustes de la app',
    signInAndLinkAccounts: 'Iniciar sesión y vincular tus cuentas',
    youtubeLive: 'YouTube en vivo',
    platformNotImplemented: 'Esta plataforma aún no está disponible',
    broadcast: {
      basketballEvents: 'Eventos de baloncesto',
      greyloomProductionTruck: 'Unidad móvil Greyloom',
      broadcast: 'Emisión',
      choosingBroadcast: 'Cómo elegir el tipo de emisión',
      default: 'Predeterminada',
      ethernetWarningSubtitle: 'Conecta el cable Ethernet para gestionar tu software de emisión.',
      help: 'Ayuda',
      obs: 'OBS',
      optional: 'Opcional',
      otherEvents: 'Otros eventos',
      setupTutorials: 'Tutoriales de configuración',
      soccerEvents: 'Eventos de fútbol',
      streamUrl: 'URL de transmisión',
      streamUrls: 'URL de transmisión',
      streamUrlsExplanation:
        'Para conectarte, añade la URL de transmisión exacta a tu software de emisión, respetando mayúsculas y minúsculas. Asegúrate de que la URL corresponda a los ángulos que seleccionaste.',
      streamUrlsExplanationFull:
        'Para conectarte, añade la URL de transmisión exacta a tu software de emisión, respetando mayúsculas y minúsculas. Si necesitas más ayuda, consulta los tutoriales de configuración. Asegúrate de que la URL corresponda a los ángulos que seleccionaste.',
      technicalRequirements: 'Requisitos técnicos',
      volleyballEvents: 'Eventos de voleibol',
      wirecast: 'Wirecast',
    },
    cameraUpdate: {
      headerTitle: 'Actualizar software',
      cameraSoftwareUpToDateTitle: 'El software de tu cámara está actualizado.',
    },
    backdoor: {
      authFailed: 'Error de autenticación',
      backdoorSuccess: 'Entraste con Backdoor. Reinicia la app.',
      fieldsNotComplete: 'Completa todos los campos',
      noAuthFailed: 'Error de Backdoor. No hay ningún usuario autenticado.',
      backdoorUserID: 'ID de usuario de Backdoor',
      adminEmail: 'Correo del administrador',
      adminPassword: 'Contraseña del administrador',
      backdooringIn: 'Entrando con Backdoor',
      backdoorIn: 'Entrar con Backdoor',
      backdoor: 'Backdoor',
    },
    serverConfig: {
      restartApp: 'Cierra la app por completo y vuelve a abrirla para aplicar los ajustes.',
      set: 'Establecer',
      currentURL: 'URL actual',
      cameraWifi: 'Wi-Fi de la cámara',
      cameraWifiPassword: 'Contraseña del Wi-Fi de la cámara',
      recentlyUsed: 'Usadas recientemente:',
      serverConfig: 'Servidor',
    },
    crashAndLog: {
      crashJS: 'Provocar un fallo de JS',
      crashNative: 'Provocar un fallo nativo',
      logUsageToSumo: 'Registrar uso en Sumo',
      logErrorToSumo: 'Registrar error en Sumo',
      sendEntryMessage: 'Enviar mensaje de prueba',
      resetKivoOnboardingPref: 'Volver a mostrar la introducción a Kivo',
      resetKivoNotificationPref: 'Volver a mostrar la pregunta sobre notificaciones de Kivo',
      crashAndLog: 'Fallos y logs',
    },
    networkInformation: {
      networkInformation: 'Información de la red',
      publicIP: 'IP pública',
      privateIP: 'IP privada',
      ethernetMAC: 'MAC de Ethernet',
      wirelessMAC: 'MAC de Wi-Fi',
      wifiNetwork: 'Red Wi-Fi',
      notOnWifi: 'Nombre de la red',
      notConnected: 'Sin conexión',
    },
  },
  recordingCrud: {
    addNonOstrelOpponentButtonText: 'Añadir {{opponentName}} como rival que no está en Ostrel',
    addRecordingIndoorOutdoor: 'Añadir nueva grabación',
    adjustRecordingAngles: 'Ajustar ángulos de grabación',
    angleSectionHeader: 'Selecciona el ángulo',
    camera: 'Cámara',
    currentlyRecording: 'Ángulos que se graban',
    eventAdded: 'Evento añadido a {{installationName}}',
    eventMovedToLocation: 'Evento trasladado a {{installationName}}',
    eventUpdated: 'Evento actualizado',
    veyraCamera: 'Cámara Veyra',
    veyraVideoMuted:
      'El micrófono de la cámara está silenciado para este equipo. Si necesitas cambiarlo, comunícate con la asistencia de Ostrel.',
    veyraVideoMutedWithExternalMic:
      'El micrófono de la cámara está silenciado para este equipo. Si necesitas cambiarlo, comunícate con la asistencia de Ostrel. Los micrófonos externos sí captarán el sonido.',
    installationSelectionHeader: 'Ubicación de la cámara',
    lengthSectionHeader: 'Cuándo y cuánto tiempo',
    linkYouTubeAccount: 'Vincular una cuenta de YouTube',
    youtubeAttention:
      'Algunos de tus canales de YouTube requieren atención. No podrás transmitir en ellos hasta que se resuelvan los problemas.',
    liveStreamActiveSubtitle: 'Este evento se está transmitiendo en vivo.',
    couldNotRemoveAccount: 'No se pudo quitar la cuenta',
    wouldYouLikeToTryAgain: '¿Quieres intentarlo de nuevo?',
    retry: 'Reintentar',
    streamingAccountError: 'Error de la cuenta de transmisión',
    unableToGetStreamingAccounts: 'No se pudieron cargar tus cuentas de transmisión. Inténtalo de nuevo.',
    couldNotLinkAccount: 'No se pudo vincular la cuenta',
    errorLinkingAccount: 'Hubo un error al vincular tu cuenta. ¿Quieres intentarlo de nuevo?',
    tryAgain: 'Intentar de nuevo',
    authorizationError: 'Error de autorización',
    youtubeAccountReauthorizeMessage:
      'Tienes que volver a autorizar esta cuenta de YouTube para poder transmitir en ella.',
    reauthorizeAccount: 'Volver a autorizar la cuenta',
    removeAccount: 'Quitar cuenta',
    ignoreForNow: 'Ignorar por ahora',
    view: 'Ver',
    removeYoutubeAccount: '¿Quitar la cuenta de YouTube?',
    removeAccountConfirm: '¿Seguro que quieres quitar ',
    upcomingEventsWillNotStream:
      'Los próximos eventos que ibas a transmitir en esta cuenta no se transmitirán.',
    editRecording: 'Editar grabación',
    game: 'Partido',
    practice: 'Entrenamiento',
    edit: 'Editar',
    livestreaming: 'en vivo',
    checkOut: 'No te lo pierdas: ',
    nowAt: 'ahora en ',
    shareYourLivestreamWithPAndF: 'Comparte tu transmisión en vivo con padres y fans.',
    streamingOn: 'Transmitiendo en ',
    willStreamOn: 'Se transmitirá en ',
    'error:': 'Error: ',
    liveStreamConnect: 'Conéctate a una red',
    liveStreamConnectSubtitle: 'Para transmitir en vivo, conéctate a una red.',
    liveStreamingSectionHeader: 'Configurar transmisión en vivo',
    liveStreamingHeader: 'Transmisión en vivo',
    livestreamNoneSelected: 'Ninguna',
    liveStreamOnlyForGamesShort: 'Solo partidos',
    liveStreamOnlyForGamesSubtitle:
      'Con datos móviles solo se pueden transmitir partidos en vivo. Para transmitir un entrenamiento, conecta la cámara a una red Wi-Fi o a un cable Ethernet.',
    livestreamText: 'Transmisión en vivo',
    livestreamThisEventText: 'Transmitir este evento en vivo',
    livestreamSelectorText:
      'Transmite en vivo desde tu cámara Veyra a un canal con tecnología de OstrelTV o a tu cuenta de YouTube. La transmisión puede tardar unos minutos en verse.',
    startStreaming: 'Empezar a transmitir',
    startStreamingConfirm: '¿Seguro que quieres empezar a transmitir este evento?',
    start: 'Empezar',
    stopStreaming: 'Dejar de transmitir',
    stopStreamingConfirm: '¿Seguro que quieres dejar de transmitir este evento?',
    updateRecording: 'Actualizar grabación',
    cancel: 'Cancelar',
    thisEventOverlapsEvent: 'Este evento coincide con otro.',
    livestreamOstrelTVSelectorText:
      'Transmite en vivo desde tu cámara Veyra a un canal con tecnología de OstrelTV. La transmisión puede tardar unos minutos en verse.',
    poweredByOstrelTVText: 'Con tecnología de OstrelTV',
    youtubeText: 'YouTube',
    contactOstrelTvText: 'Pide a Ostrel un canal con tecnología de OstrelTV',
    maximumRecordingAngles: 'Puedes grabar cuatro ángulos como máximo.',
    minimumRecordingAngles: 'Tienes que grabar al menos un ángulo.',
    nameSectionHeader: 'Título de la grabación',
    playingSectionHeader: 'Quién juega',
    newRecordingCreated: 'Nueva grabación creada',
    newRecordingNotLivestreamed: 'Nueva grabación creada. No se transmitirá en vivo.',
    newRecordingErrorBanner: 'No se pudieron guardar los cambios. Inténtalo de nuevo.',
    selectOpponentText: 'Selecciona un rival',
    nonOstrelOpponentSubtleText: 'Añade solo rivales que no aparezcan en los resultados de la búsqueda.',
    NonOstrelOpponentWarningText:
      'Algunas funciones de Ostrel no están disponibles con los rivales que añades a mano. Comprueba que este rival no esté ya en la lista.',
    pleaseSelectOpponentText: 'Tienes que seleccionar un rival',
    teamWithoutSeason: `Para programar partidos, este equipo necesita una temporada en curso. Añádela en ${website} o graba un entrenamiento.`,
    noSearchResultsItemText: 'Sin resultados',
    opponentText: 'Rival',
    publishEventDeleted: 'Eliminado: {{publishEventTitle}}',
    staticAngleDescription:
      'Los ángulos fijos muestran siempre la misma zona y se pueden grabar en cualquier evento.',
    staticAngleTitle: 'Ángulos fijos',
    startRecordingKivo: 'Empezar nueva grabación',
    tacticalAngleDescription:
      'Los ángulos tácticos siguen el juego y solo están disponibles en algunos eventos.',
    tacticalAngleTitle: 'Ángulo de seguimiento (táctico)',
    extraWideTactical: 'Táctico muy amplio',
    leftHalf: 'Mitad izquierda',
    left: 'Izquierda',
    rightHalf: 'Mitad derecha',
    right: 'Derecha',
    tactical: 'Táctico',
    eventIsDeleted: 'Este evento se ha eliminado.',
    eventIsElsewhere: 'Este evento se ha trasladado a otra cámara.',
    eventIsOver: 'Este evento ya ha terminado. Ya no se puede cambiar su transmisión en vivo.',
    eventHasStarted: 'Este evento ya ha empezado. Ya no se puede trasladar ni eliminar.',
    unableToSaveChanges: 'No se pudieron guardar los cambios. Inténtalo de nuevo.',
    changesNotSaved: 'Tus cambios no se han guardado.',
    viewEvent: 'Ver evento',
    whichAngles: 'Qué ángulos grabar',
    whichAnglesSubtitle:
      'Tu cámara graba automáticamente varios ángulos fijos y uno específico de tu deporte. Aquí puedes cambiar los ángulos que quieres grabar.',
    whichAngleToLivestream: 'Qué ángulo transmitir en vivo',
    whichTeam: 'Equipo',
    linkedScheduleEntryInfo: 'Incluye lo siguiente: ',
    deleteEventNotice:
      'Si eliminas este evento, también se eliminarán todos los datos, estadísticas y grabaciones que incluye.',
    deleteEventHeader: '¿Seguro que quieres eliminarlo?',
    closeSheetButton: 'Cancelar',
    deleteEventButton: 'Eliminar',
    uploading: 'Subiendo',
    percentSign: '%',
    recordingStoppedPart: ' – grabación detenida',
    recordingStoppedFull: 'Grabación detenida',
    recordingExtendedPart: ' – grabación extendida',
    recordingExtendedFull: 'Grabación extendida',
    unableToStop1: 'No se pudo detener',
    unableToStop2: 'No se pudo detener tu grabación. Inténtalo de nuevo.',
    retryConfirm: 'Reintentar',
    unableToExtend1: 'No se pudo extender',
    unableToExtend2: 'No se pudo extender tu grabación. Inténtalo de nuevo.',
    stopGameText: '¿Seguro que quieres detener la grabación de tu partido ',
    questionMark: '?',
    stopRecordingText: '¿Seguro que quieres detener esta grabación?',
    stopRecordingAlert: 'Detener grabación',
    stop: 'Detener',
    recording: 'Grabación',
    extend: 'Extender',
    share: 'Compartir',
    notUploaded: 'Sin subir',
    uploaded: 'Ya subida',
    failed: 'Fallida',
    unknown: 'Estado desconocido',
    needPermissions1: 'Necesitas permiso',
    needPermissions2: 'Para editar este evento, tienen que añadirte al equipo.',
    okay: 'Aceptar',
    waitForYoutube: 'esperando a que YouTube active la transmisión en vivo',
    unableToStream: 'no se puede transmitir',
    micMuted: 'Micrófono silenciado',
    overlappingEvents: 'Horarios que coinciden',
    existingEvent: 'Evento existente',
    updatedEvent: 'Evento actualizado',
    newEvent: 'Evento nuevo',
    ifUpdateEvent: 'Si actualizas este evento, avisaremos al equipo que ya tenía uno a esa hora.',
    ifAddEvent: 'Si añades este evento, avisaremos al equipo que ya tenía uno a esa hora.',
    eventsWillRecordUpload: 'Todos los eventos se grabarán y se subirán a la biblioteca de cada equipo.',
    editEvent: 'Editar evento',
    editNewEvent: 'Editar evento nuevo',
    updateEvent: 'Actualizar evento',
    addNewEvent: 'Añadir evento nuevo',
    team: 'Equipo',
    extend90Min: 'Extender 90 minutos',
    extend60Min: 'Extender 60 minutos',
    extend30Min: 'Extender 30 minutos',
    recordingLength: {
      minutes: 'minutos',
      now: 'Ahora',
      startNow: 'Empezar ahora',
      time: 'Hora',
      length: 'Duración',
    },
  },
  opponentSelector: {
    searchInputPlaceholder: 'Buscar un rival',
    resultsSectionHeader: 'Resultados',
    otherSectionHeader: 'Otros',
  },
  syncedTeamSchedules: {
    details:
      'Selecciona los equipos cuyo calendario de Ostrel quieres sincronizar con tu {{cameraModel}}. Los demás eventos puedes grabarlos en cualquier momento con la app Ostrel Veyra.',
    toastErrorMessage: 'Hubo un problema al guardar los cambios.',
    header: 'Sincronizar calendarios',
    outdoorVeyraCamera: 'cámara Veyra de exterior',
    indoorVeyraCamera: 'cámara Veyra de interior',
    cantSaveChanges: 'No se pudieron guardar los cambios. Inténtalo de nuevo.',
    save: 'Guardar',
  },
  setName: {
    cameraNameLabel: 'Nombre de la cámara',
    done: 'Listo',
    fixedCameraDetails: 'Te recomendamos usar el nombre del lugar donde está.',
    fixedCameraInputPlaceholder: 'Gimnasio Este',
    kivoCameraDetails: 'Te recomendamos usar el nombre de tu equipo o club.',
    kivoCameraInputPlaceholder: 'Ostrel FC Élite masculino 07',
    nameYourCameraTitle: 'Ponle nombre a tu cámara',
    unableToSaveError: 'No se pudieron guardar los cambios. Inténtalo de nuevo.',
  },
  newFeature: {
    sheet: {
      header: 'Nueva función',
      livestreamMenu: {
        title: 'Transmite en vivo en Palvecast, con tecnología de OstrelTV',
        upperText: 'Es igual que transmitir en YouTube, pero con más control.',
      },
      livestreamSelector: {
        upperText:
          'Al programar un partido, solo toca el menú de transmisión en vivo y selecciona tu cuenta de OstrelTV.',
        lowerText: '¿No tienes una cuenta de OstrelTV? Comunícate con Ostrel para empezar.',
      },
    },
    notice: {
      installation: {
        header: 'Hay una nueva opción para transmitir en vivo.',
        text: 'Ahora puedes transmitir partidos en una cuenta de OstrelTV desde la app Veyra. Toca para saber más.',
      },
    },
  },
  installation: {
    list: {
      unavailableMessage: 'Veyra Kivo solo está disponible para algunos deportes.',
    },
    card: {
      connect: 'Conectar',
      connectViaCloud: 'En línea',
      kivoDescription: 'Veyra Kivo',
      install: 'Instalar',
      recording: 'Grabación en curso',
      setup: 'Configurar',
      update: 'Actualizar',
    },
    publishEventList: {
      noScheduledRecordings: 'No hay grabaciones programadas',
      kivoReady: 'Tu cámara está lista para grabar',
      kivoPlaceholder: 'Para grabar ahora, toca el botón azul + de abajo.',
      automaticallyRecordLiveStreamEnabled: `Añade los partidos en casa al calendario de tu equipo en ${website} y se grabarán y subirán automáticamente. Para grabar o transmitir en vivo ahora, toca el botón azul + de abajo.`,
      automaticallyRecordLiveStreamDisabled: `Añade los partidos en casa al calendario de tu equipo en ${website} y se grabarán y subirán automáticamente. Para grabar ahora, toca el botón azul + de abajo.`,
      toastErrorMessage: 'Hubo un problema al cargar tus grabaciones programadas.',
    },
    issues: {
      networkIssues: {
        networkIssues: 'Problemas de red',
        shareIssues: 'Compartir problemas',
        ostrelVeyraIssues: 'Problemas de Ostrel Veyra',
      },
      offline: {
        cameraConnectionIssue: 'Problema de conexión de la cámara',
        unableToCommunicate:
          'No podemos comunicarnos con tu cámara. Mira la luz de la parte delantera y elige abajo la opción que corresponda.',
        noLight: 'Sin luz',
        yellowLight: 'Luz amarilla',
        redLight: 'Luz roja',
        callPrompt:
          'Si crees que es un error y que deberías tener acceso a una cámara, llama a la asistencia al',
        noCamerasFound: 'No se encontraron cámaras',
      },
      troubleshooting: {
        noLights: {
          noPower: 'Sin corriente',
          connectPowerSource:
            'Asegúrate de que tu cámara esté conectada a la corriente. Si lo está, desconéctala y vuelve a conectarla. Si el problema continúa, llama a la asistencia de Ostrel.',
          callOstrelSupport: 'Llamar a la asistencia de Ostrel',
        },
        yellowLights: {
          networkIssue: 'Problema de red',
          plugEthernet:
            'Asegúrate de que el cable Ethernet esté conectado a tu cámara y de que tu departamento de informática le haya dado acceso a la red.',
          viewITDoc: 'Ver requisitos técnicos',
          shareITDoc: 'Compartir requisitos técnicos',
          veyraMinRequirements: 'Requisitos mínimos de Ostrel Veyra',
        },
        yellowLightsInstallOverWifi: {
          connectionError: 'Error de conexión Wi-Fi',
          makeSureNearCamera:
            'Asegúrate de estar cerca de la cámara e intenta conectarte de nuevo. Si el problema continúa, llama a la asistencia de Ostrel.',
          tryAgain: 'Intentar de nuevo',
          callOstrelSupport: 'Llamar a la asistencia de Ostrel',
        },
        redLights: {
          cameraIssue: 'Problema de la cámara',
          problemWithCameraMessage:
            'Hay un problema con tu cámara y quizá tengamos que revisarlo. Desconecta la cámara de la corriente y vuelve a conectarla. Si el problema continúa, llama a la asistencia de Ostrel.',
          callOstrelSupport: 'Llamar a la asistencia de Ostrel',
        },
        WifiUnableToConnect: {
          tryAgain: 'Intentar de nuevo',
          unableToConnect: 'No se pudo conectar',
          tryUnplugCamera: 'Desconecta la cámara de la corriente durante un minuto y vuelve a conectarla.',
          ifProblemPersists: 'Si el problema continúa, comunícate con la asistencia de Ostrel.',
        },
      },
    },
  },
  update: {
    connectCameraToUpdateTitle: 'Conecta la cámara para actualizarla',
    newSoftwareVersionTitle: 'Nueva versión de software: {{newSoftwareVersion}}',
    confirmCameraUpdateRequirementsDetails:
      'Para instalar el software más reciente, conecta la cámara a un router con un cable Ethernet y comprueba lo siguiente:',
    connectCameraToWifiButton: 'Conectar cámara a Wi-Fi',
    updateSoftwareButton: 'Actualizar software',
    tryAgainButton: 'Intentar de nuevo',
    continueButton: 'Continuar',
    closeButton: 'Cerrar',
    callSupportButton: 'Llamar a la asistencia de Ostrel',
    cameraIsUpdatingTitle: 'La cámara se está actualizando',
    cameraIsUpdatingDetailEmphasized:
      'Mantén la cámara encendida y conectada a la corriente. No la desconectes durante la actualización.',
    cameraIsUpdatingDetail: 'La cámara se reiniciará para terminar. Mientras tanto, puedes salir de la app.',
    cameraIsUpdatingSpinnerText: 'La actualización tardará unos 5 minutos.',
    unableToUpdateKivoTitle: 'No se pudo actualizar Kivo',
    unableToUpdateKivoDetail: 'La cámara no se pudo actualizar. Comunícate con la asistencia de Ostrel.',
    unableToInitializeKivoTitle: 'La cámara no está lista',
    unableToInitializeKivoDetail:
      'Hubo un problema al marcar tu cámara como lista. Toca “Intentar de nuevo”.',
    updateCompleteTitle: 'Actualización completada',
    updateCompleteDetail: 'Gracias por actualizar tu cámara.',
    statusChecks: {
      finishedRecording: 'Ninguna grabación en curso ni programada',
      recordingInProgress: 'Hay una grabación en curso o programada',
      finishedUploading: 'No se está subiendo nada',
      uploadInProgress: 'Se está subiendo una grabación',
      cameraIsConnected: 'La cámara está conectada a internet',
      cameraNotConnected: 'La cámara debe estar conectada a internet',
      cameraBatteryPluggedIn: 'La cámara está conectada a la corriente',
      cameraBatteryNotPluggedIn: 'La cámara debe estar conectada a la corriente',
      cameraBatteryMin: 'La batería de la cámara está al {{percent}}% o más',
      cameraBatteryLow: 'La batería de la cámara debe estar al {{percent}}% como mínimo',
      cameraBatteryCurrentCharge: 'Ahora está al {{percent}}%',
    },
    firstUpdate: {
      updateCompleteTitle: 'Tu cámara está actualizada',
      updateCompleteDetail: 'Continúa con los pasos de configuración.',
    },
  },
  calibration: {
    continue: 'Continuar',
    failed: {
      message: 'Hubo un problema con la calibración. Inténtalo de nuevo.',
      button: 'Repetir calibración',
    },
    selectPitchSize: {
      title: 'Selecciona el tamaño del campo',
      content: 'Elige el tamaño del campo donde será tu partido o entrenamiento.',
      detail: '(Tamaño promedio del campo)',
    },
    pitchSizes: {
      '11v11': {
        name: 'Estándar (11 contra 11)',
        description: '(105×68 metros, 115×74 yardas)',
      },
      '9v9': {
        name: 'Mediano (9 contra 9)',
        description: '(73×45 metros, 80×49 yardas)',
      },
      '7v7': {
        name: 'Reducido (7 contra 7)',
        description: '(55×36.5 metros, 60×40 yardas)',
      },
      '5v5': {
        name: 'Mini (5 contra 5)',
        description: '(36.5×27.5 metros, 40×30 yardas)',
      },
    },
    kivoAngle: {
      default: {
        prompt:
          'Asegúrate de que se vean las cuatro esquinas del campo. Si alguna queda fuera de la imagen, ajusta el trípode.',
        primaryAction: 'Continuar',
      },
      settingUpConnection: 'Estableciendo conexión',
      connectingToCamera: 'Conectando con la cámara',
      loadingVideoPreview: 'Cargando vista previa',
    },
    pointPlotting: {
      plottingPinText: 'Arrastra',
      tutorial: {
        prompt:
          'Arrastra la punta de la flecha hasta la esquina indicada. Pellizca la pantalla para acercar la imagen y ajustar.',
        primaryAction: 'Entendido',
      },
      header: {
        nextButton: 'Siguiente',
        far: 'Esquina lejana',
        near: 'Esquina cercana',
      },
      inaccuratePointsAlert: {
        text: 'Kivo detectó que la posición de {{inaccuratePointCount}} de las esquinas del campo podría no ser exacta. ¿Quieres ajustarla?',
        reviewCornersButton: 'Revisar y ajustar esquinas',
        continueWithoutReviewButton: 'Continuar sin revisar',
      },
    },
    inProgress: {
      upToAMinute: 'La calibración puede tardar hasta un minuto.',
      almostFinished: 'La calibración está a punto de terminar.',
    },
    stepIterate: {
      step: 'Paso',
      of: 'de',
    },
    setupTripod: {
      title: 'Asegura el trípode y eleva la cámara',
      content:
        'Usa las cuerdas de sujeción o el saco de arena para que el trípode no se caiga. Eleva la cámara antes de continuar.',
      continueButton: 'Continuar',
    },
    poorNetworkPerformance: {
      takingTooLong:
        'Tu conexión {{connectionType}} es mala. ¿Quieres conectarte directamente al Wi-Fi de la cámara?',
      connectDirectly: 'Sí, conectar directamente',
      continueWaiting: 'No, seguir intentando',
    },
  },
  tabbedInstallation: {
    tabs: {
      record: 'Grabar',
      recordings: 'Grabaciones',
      cameraStatus: 'Estado',
    },
    record: {
      needToCalibrate: {
        header: 'Calibra para empezar a grabar',
        message: 'Para grabar o transmitir en vivo ahora, calibra tu cámara para este campo.',
        action: 'Calibrar cámara',
      },
      readyToRecord: {
        header: 'Tu cámara está lista para grabar',
        message: 'Para empezar una nueva grabación o transmisión en vivo, toca el botón de abajo.',
        primaryAction: 'Empezar a grabar',
        secondaryAction: 'Recalibrar',
      },
    },
    recordings: {
      header: 'No hay grabaciones anteriores',
      message:
        'Después de grabar, vuelve aquí para ver si tus grabaciones ya se subieron. Para empezar una nueva grabación, toca ',
    },
    externalBatteryConnectionCheck: {
      title: 'Conecta la cámara a la batería externa',
      content:
        'Para que el cable USB-C no se suelte, pásalo alrededor del adaptador de ángulo y sujétalo con tiras de velcro a la sección superior del trípode.',
      continueButton: 'Continuar',
      statusChecks: {
        cameraBatteryPluggedIn: 'Conectada a la batería',
        cameraBatteryNotPluggedIn: 'Detectando corriente',
      },
    },
    batteryStatusNotifications: {
      connected: 'Tu cámara está conectada a la batería externa.',
      disconnected: 'Conecta la batería externa para poder grabar.',
      learnMoreButton: 'Más información',
      lowBatteryTitle: 'Batería baja: solo queda el {{percent}}%.',
      lowBatteryText: 'Conecta la batería externa para seguir grabando.',
    },
    connecting: {
      connectingToCamera: 'Conectando con la cámara',
      connectingToCameraLongRunning: 'Esto puede tardar hasta un minuto',
    },
  },
  connection: {
    apErrorButtonText: 'Volver a conectar con Kivo',
    apErrorCta: 'Vuelve a conectarte y toca “Unirse” para continuar',
    apErrorDetail:
      'Mientras intentabas conectar tu cámara a una red externa, tu teléfono se desconectó del Wi-Fi de Veyra.',
    apErrorHeadline: 'Teléfono desconectado de Kivo',
    veyraWifiLost1: 'Se perdió la conexión con el Wi-Fi de Veyra',
    veyraWifiLost2: 'Toca “Unirse” cuando aparezca el aviso.',
    buttonCondensedText: 'Conectar a Wi-Fi',
    buttonDisconnect: 'Desconectar',
    buttonRetryConnection: 'Reintentar conexión',
    buttonText: 'Conectar Kivo a una red Wi-Fi',
    buttonTryAgain: 'Intentar de nuevo',
    checking: 'Estamos comprobando la conexión de tu cámara.',
    connectHeader: 'Conecta la cámara a una red',
    connecting: 'Conectando con tu cámara.',
    cta: 'Conecta tu cámara Veyra Kivo a una red para subir las grabaciones.',
    disconnecting: 'Desconectando de {{networkName}}.',
    enterPassword: 'Escribe la contraseña del Wi-Fi',
    password: 'Contraseña',
    error:
      'Hubo un problema al conectar con {{networkName}}. Inténtalo de nuevo o vuelve atrás para seleccionar otra red.',
    errorHeader: 'No se pudo conectar a la red',
    incorrectPassword: 'La contraseña es incorrecta. Inténtalo de nuevo o selecciona otra red.',
    informationText: 'Para subir grabaciones a Ostrel, conecta la cámara a una red o a un cable Ethernet.',
    toastConnectionSuccessMessage: '{{installationName}} se conectó a {{networkName}}',
    informationTextPaid4g:
      'Para subir grabaciones de entrenamientos a Ostrel, conecta la cámara a una red o a un cable Ethernet.',
    networkConnectedText: 'Conectada',
    noNetworks: 'No se encontraron redes',
    noNetworksDetails:
      'Tu cámara no encontró ninguna red inalámbrica cercana. Comprueba que la cámara esté encendida. Para actualizar la lista, toca “Intentar de nuevo”.',
    problemRetrievingNetworks: 'La cámara no se pudo conectar',
    problemRetrievingNetworksDetails:
      'Tu cámara tuvo un problema al cargar la lista de redes inalámbricas. Comprueba que la cámara esté encendida. Para actualizar la lista, toca “Intentar de nuevo”.',
    searching: 'Buscando redes disponibles.',
    invalidState: {
      title: 'Algo salió mal',
      details: 'Vuelve atrás e intenta conectar tu cámara a la red otra vez.',
    },
    networkTypes: {
      '4G': '4G',
      ethernet: 'Ethernet',
    },
  },
  installationInstall: {
    chooseCameraTitle: 'Elige la cámara que vas a instalar',
    indoorCamera: 'Cámara de interior',
    outdoorCamera: 'Cámara de exterior',
    kivoCamera: 'Cámara Kivo',
    install: 'Instalar',
    kivoInstall: 'Iniciar sesión y configurar',
    stayOnScreen: 'No salgas de esta pantalla.',
    waitAFewMoments: 'Esto puede tardar un momento.',
    unableToFinalize: 'No se pudo terminar la instalación',
    connectToWifi: 'Conéctate a una red Wi-Fi o usa tus datos móviles para enviar las imágenes a Ostrel.',
    tryAgain: 'Intentar de nuevo',
    getReadyToInstall: 'Prepárate para instalar la cámara',
    grabInstallationMaterials:
      'Ten a mano la guía de instalación (viene en la caja) y todo el material que puedas necesitar.',
    installWithPartner: 'Por seguridad, haz la instalación con otra persona.',
    getStarted: 'Empezar',
    installCamera: 'Instalar cámara',
    statusHeaders: {
      cameraOffline: 'Cámara sin conexión',
      recording: 'Grabando',
      cameraErrors: 'Errores de la cámara',
      cameraIssues: 'Problemas de la cámara',
      cameraAwaitingActivation: 'Cámara pendiente de activación',
      readyForInstall: 'Lista para instalar',
      cameraReady: 'Cámara lista',
    },
  },
  initialization: {
    notRightNowButton: 'Ahora no',
    allowNotifications: {
      allowedDetails: 'Todo listo. Te avisaremos cuando tu cámara requiera tu atención.',
      continueButtonText: 'Continuar',
      rejectedDetails:
        'No podemos avisarte cuando tu cámara requiera tu atención. Para recibir avisos, activa las notificaciones en los ajustes del teléfono.',
      title: 'Permitir notificaciones',
      turnOnNotifs: 'Activar notificaciones',
      notYet: 'Todavía no',
      notifsTurned: 'Notificaciones',
      on: 'activadas',
      off: 'desactivadas',
    },
    livestreamingSetup: {
      description:
        'Cuando tu cámara Veyra esté instalada y lista, podrás seleccionar qué partidos quieres transmitir en vivo en YouTube.',
      buttonConfirm: 'Continuar',
      buttonDecline: 'Ahora no',
      connectYoutubeAccount: 'Conectar cuenta de YouTube',
      controlGamesLivestreamedTitle: 'Elige qué partidos transmites en vivo',
      controlGamesLivestreamedDescription1:
        'Activa o desactiva la transmisión en vivo de cualquiera de los próximos partidos.',
      controlGamesLivestreamedDescription2: 'También puedes configurar ',
      controlGamesLivestreamedDescription3:
        'la transmisión en vivo de cada grabación nueva que añadas con el botón ',
      controlGamesLivestreamedDescription4: ' azul.',
      setUpLivestreaming: 'Configura la transmisión en vivo',
      youtubeAccountSetupDescription:
        'Conéctate a la cuenta de YouTube de tu escuela para transmitir partidos en vivo.',
      youtubeConnectSuccess: '¡Tu cuenta de YouTube ya está conectada!',
      checkYoutubeAccountStatusToResolve:
        'Ve a www.youtube.com para revisar el estado de tu cuenta y resolver el problema.',
      errors: {
        youtubeSetupIssueDescription1: 'Hay un problema con tu cuenta ',
        youtubeSetupIssueDescription2: ' en YouTube. ',
        youtubeSetupIssueDescription3: 'Sigue estos pasos para resolverlo.',
        youtubeSetupIssueLearnMoreDescription1:
          'Antes de conectarte, activa la transmisión en vivo y verifica tu cuenta de YouTube.',
        youtubeSetupIssueLearnMoreDescription2:
          ' YouTube puede tardar hasta 24 horas en completar el proceso.',
        youtubeSetupIssueExtraInfoDescription1:
          'Conectar tu cuenta de YouTube no inicia ninguna transmisión automáticamente. ',
        youtubeSetupIssueExtraInfoDescription2:
          'Tu cámara Veyra solo transmitirá en vivo los partidos que se aprueben.',
        livestreamingIssue: 'Problema de transmisión en vivo',
      },
    },
    notificationsPage: {
      title: 'No te pierdas ningún partido',
      details: 'Activa las notificaciones y te avisaremos cuando tu cámara requiera tu atención.',
      continueButton: 'Continuar',
      allowButton: 'Activar notificaciones',
    },
    start: {
      button: 'Empezar',
      headline: 'Hola, {{name}}',
      details: 'Vamos a configurar tu cámara para que puedas grabar partidos.',
      save: 'Guardar',
    },
    setup: {
      instructionsList1: 'Asegúrate de que la cámara esté en un lugar estable desde donde se vea bien ',
      instructionsList2:
        'Podrás ver la imagen de las lentes de la cámara para comprobar que esté bien colocada.',
      prepareToAdjust: 'Prepárate para ajustar la cámara',
      buttonConfirm: 'Continuar',
      indoorDetails: 'Tira de los pasadores e inclina la cámara hasta que se vea el centro de la cancha.',
      outdoorDetails1:
        'Afloja la rueda de ajuste del lateral de la cámara y desliza el pestillo para abrirlo. Gira la cámara hasta que se vea el campo. Después, aprieta la rueda y cierra el pestillo.',
      outdoorDetails2:
        'Para que la imagen no tiemble, asegúrate de que el pestillo esté completamente cerrado.',
      fieldLinesDetails1: 'Ninguna persona ni objeto debe tapar las líneas del campo.',
      fieldLinesDetails2:
        'Si las líneas están desgastadas, quizá tengas que repintarlas o poner conos en cada línea de yardas.',
      areFieldLinesVisible: '¿Se ven las líneas del campo?',
      leftCornerDetails: 'Asegúrate de que ninguna persona ni objeto tape la vista de la cámara.',
      isLeftCornerVisible: '¿Hay algo que tape la esquina cercana o la lejana?',
      sidelineDetails1: 'Si no la ves, inclina la cámara un poco hacia abajo.',
      sidelineDetails2: 'Si aún no se ve, quizá tengas que montar la cámara en otro lugar.',
      isSidelineVisible: '¿Ves la línea de banda más cercana?',
      noObstructionsDetails1: 'Ninguna persona, cartel, objeto ni baranda debe tapar la vista de la cámara.',
      noObstructionsDetails2:
        'Si se ven elementos fijos, como barandas, quizá tengas que montar la cámara en otro lugar.',
      isCameraViewBlocked: '¿Hay algo que tape la vista de la cámara?',
      rightCornerDetails: 'Asegúrate de que ninguna persona ni objeto tape la vista de la cámara.',
      isRightCornerVisible: '¿Hay algo que tape la esquina cercana o la lejana?',
      confirmCameraSetup: 'Confirma la configuración de la cámara',
      theImageHas: 'La imagen tiene',
      bothImagesHave: 'Las dos imágenes tienen',
      three: 'tres',
      four: 'cuatro',
      five: 'cinco',
      ofThe: 'distintas',
      numOfImagesString1: 'Las ',
      numOfImagesString2: ' imágenes tienen',
      aValue: ' una vista despejada.',
      bValue: 'Se ven las líneas del campo, o hay conos que marcan las líneas de yardas.',
      cValue: 'Se ven las líneas de banda.',
      dValue: 'Ningún objeto ni elemento fijo tapa la vista de la cámara.',
      completeSetupConfirm: 'Terminar configuración',
      retakeImagesConfirm: 'Tomar otras imágenes',
      ostrelHasBeenNotified: 'Ostrel ya recibió el aviso',
      waitingForActivationHeader: 'Tu cámara está casi lista',
      waitingForActivationDetails1:
        'Estamos terminando de configurar tu cámara. Necesitamos 24 horas para asegurarnos de que esté lista para grabar.',
      waitingForActivationDetails2: 'Te avisaremos cuando puedas usarla.',
      unabletoActivateHeader: 'No podemos activar tu cámara',
      unableToActivateDetails: 'Toca el aviso de arriba para saber cómo resolver el problema.',
      activationSuccess: 'Completaste la activación. ¡Gracias!',
      dayWaitNeeded: 'Necesitamos 24 horas para asegurarnos de que tu cámara esté lista para grabar.',
      willNotifyOnceReady: 'No hace falta que nos contactes: te avisaremos cuando tu cámara esté lista.',
      continue: 'Continuar',
      close: 'Cerrar',
      pluginCamera: 'Conecta los cables de la cámara',
      tiltCameraUp: 'Inclina la cámara hacia arriba hasta el tope para llegar a los puertos de los cables.',
      // The ports are labelled in English.
      plugEthernetIntoOrangePort:
        'Conecta el cable Ethernet al puerto naranja “Data” y, después, conecta el cable de corriente.',
      tiltCameraDown:
        'Vuelve a inclinar la cámara hacia abajo. Si la luz de la cámara se pone amarilla, espera 30 segundos y continúa. Si no, toca aquí.',
      tapHere: 'toca aquí',
      activateCamera: 'Activa la cámara',
      connectCameraInstructions1:
        'Sigue los pasos de las próximas pantallas para conectar la cámara al Wi-Fi de Ostrel Veyra.',
      connectCameraInstructions2:
        'No te alejes de la cámara. Después de conectarte, tendrás que inclinarla para que se vea bien el campo.',
      mountCamera: 'Monta la cámara',
      installCamera: 'Instala la cámara',
      mountIndoorInstructions1:
        'Desliza las aletas del soporte en las ranuras de la parte trasera de la cámara.',
      mountIndoorInstructions2:
        'Tira de los pasadores grandes de ambos lados de la cámara para deslizarla hasta el fondo del soporte.',
      mountIndoorInstructions3:
        'Ahora puedes inclinarla hacia arriba y hacia abajo. Al soltar los pasadores, queda fija.',
      mountOutdoorInstructions1:
        'Desliza el brazo de la cámara en la placa de montaje. Fíjalo con las piezas de fijación incluidas. Sujeta la cámara a una estructura estable con el cable de seguridad.',
      mountOutdoorInstructions2:
        'Conecta el cable de corriente a la toma de la pared. Conecta el cable Ethernet azul al puerto “Network” y a la toma de red de la pared.',
      mountOutdoorInstructions3: 'Para Tembrook, conecta el cable Ethernet blanco al puerto “Accessory”.',
      mountOutdoorInstructions4:
        'Para añadir narración a tus transmisiones en vivo, conecta un cable de audio de 3.5 mm al puerto “Audio In”.',
      installMountIndoorTitle: 'Instala el soporte',
      installMountIndoorInstructions1:
        'Asegúrate de que el lugar de montaje cumpla los requisitos de altura y distancia.',
      installMountIndoorInstructions2: 'Asegúrate de que el soporte esté nivelado.',
      installMountIndoorInstructions3:
        'Instala el soporte con las piezas de fijación incluidas para el material de tu superficie.',
      HTActionText: 'requisitos de altura y distancia',
      installMountOutdoorTitle: 'Instala la placa de montaje',
      installMountOutdoorInstructions1:
        'Instala la placa en una superficie estable que cumpla nuestros requisitos de altura y distancia.',
      installMountOutdoorInstructions2:
        'Usa un nivel para marcar dónde vas a taladrar. Coloca la placa con la flecha pequeña hacia arriba.',
      installMountOutdoorInstructions3:
        'Fija la placa con las piezas de fijación adecuadas para tu superficie.',
    },
    connection: {
      allow: 'Permitir',
      join: 'Unirse',
      preConnectedNetwork1:
        'Quédate junto a la cámara y conéctate a su red Wi-Fi. No necesitas contraseña: solo toca ',
      preConnectedNetwork2: ' cuando aparezca el aviso.',
      cantConnectString:
        'Si no puedes conectarte, espera 60 segundos e inténtalo de nuevo. Si no funciona, toca aquí.',
      iosConnectionFailedString1:
        'Para conectarse a la cámara, la app Ostrel Veyra necesita acceso a los dispositivos de tu red local. Para continuar, activa el acceso de Ostrel Veyra en los ajustes del dispositivo (Ajustes > Privacidad > Red local).',
      iosConnectionFailedString2: 'Si necesitas más ayuda, visita nuestras páginas de asistencia.',
      androidConnectionFailedString1:
        'No pudimos verificar la conexión con tu cámara. Espera 60 segundos e inténtalo de nuevo.',
      androidConnectionFailedString2: 'Si necesitas más ayuda, visita nuestras páginas de asistencia.',
      cameraConnectionError: 'Error de conexión con la cámara',
    },
    walkthrough: {
      cameraControls: {
        new: 'Nuevo',
        gotIt: 'Entendido',
        adjustTeamsRecorded: 'Elige los equipos que tu cámara graba automáticamente',
        selectYourTeams:
          'Selecciona los equipos cuyos partidos quieres grabar. Puedes cambiar tu selección y el nombre de tu cámara cuando quieras en los ajustes.',
      },
      details: 'Aquí tienes algunos consejos para aprovechar al máximo tu cámara.',
    },
  },
  notificationPrompt: {
    title: 'Mantente al tanto',
    details: 'Recibe notificaciones en tiempo real sobre:',
    continueButtonText: 'Continuar',
    turnOnNotifications: 'Activar notificaciones',
    notRightNowButtonText: 'Ahora no',
    lowBatteryAlerts: 'Avisos de batería baja',
    cameraUpdates: 'Actualizaciones de la cámara',
    recordingStatus: 'Estado de las grabaciones',
    schedulingErrors: 'Errores del calendario',
    gettingStarted: {
      details:
        'Activa las notificaciones y te avisaremos antes del partido si tu cámara o su red pueden tener problemas para grabar o subir.',
      title: 'Detecta los problemas antes del partido',
    },
  },
  cameraStatus: {
    sections: {
      performance: {
        title: 'Rendimiento',
        blocks: {
          battery: {
            label: 'Batería',
          },
          pleasePlugInExternalBattery: {
            message: 'Conecta la batería externa para grabar.',
          },
          lowBattery: {
            warningMessage: 'Conecta pronto una batería externa o el cable de corriente.',
            criticalMessage: 'Conecta ya una batería externa o el cable de corriente.',
          },
          recordingTime: {
            label: 'Tiempo de grabación restante',
            fallbackText: 'Desconocido',
            units: {
              hours: '\u00a0h',
              minutes: '\u00a0min',
            },
          },
          storage: {
            label: 'Almacenamiento',
            fallbackText: 'Desconocido',
          },
        },
      },
      networkConnection: {
        title: 'Conexión de red',
        shared: {
          labels: {
            active: 'En uso',
          },
        },
        blocks: {
          cellular: {
            labels: {
              connected: 'Conectada a datos móviles',
              disconnected: 'Sin conexión de datos móviles',
              information: 'Tu cámara está usando la red de datos para transmitir en vivo o subir partidos.',
            },
          },
          connectionInfo: {
            text: {
              noConnection:
                'Para transmitir en vivo o subir grabaciones a Ostrel, conecta la cámara a una red o a un cable Ethernet.',
            },
          },
          ethernet: {
            labels: {
              connected: 'Conectada a Ethernet',
            },
          },
          quality: {
            label: 'Calidad de la conexión',
            value: {
              strong: 'Buena',
              weak: 'Débil',
            },
            info: {
              weak: 'Para transmitir en vivo con alta calidad, recomendamos una buena conexión de red.',
            },
          },
          wifi: {
            labels: {
              connected: 'Conectada',
            },
            fallbackText: 'Sin conexión Wi-Fi',
            fallbackTextGeneric: 'Sin conexión',
          },
          'header-status': {
            checkingCameraStatus: 'Comprobando la cámara',
            cameraConnected: 'Cámara conectada',
            cameraErrors: 'Errores de la cámara',
            noCameraDetected: 'No se detecta la cámara',
            cameraOffline: 'Cámara sin conexión',
          },
        },
      },
    },
    toolbar: {
      ready: 'Cámara lista',
      notCalibrated: 'Cámara sin calibrar',
      recording: 'Cámara grabando',
    },
  },
  kivoConnectionError: {
    title: 'Soluciona los problemas de conexión',
    closeAction: 'Cerrar',
    retryAction: 'Reintentar conexión',
    instructions1: 'Asegúrate de que la cámara esté completamente encendida. Puede tardar un minuto.',
    instructions2: 'Acércate a la cámara e intenta conectarte de nuevo.',
    instructions3: 'Si después de cinco minutos sigues sin poder conectarte, reinicia la app y la cámara.',
  },
  localNetworkError: {
    title: 'Activa el acceso a la red local',
    primaryAction: 'Ir a ajustes del teléfono',
    secondPrimaryAction: 'Reintentar conexión',
    instructions:
      'Para conectarse a la cámara, la app Veyra necesita acceso a los dispositivos de tu red local. Ve a los ajustes del dispositivo para activar el acceso (Ajustes > Ostrel Veyra > Red local).',
  },
  locationServicesAndroidError: {
    title: 'Activa la ubicación',
    primaryAction: 'Ir a ajustes del teléfono',
    secondPrimaryAction: 'Reintentar conexión',
    instructions:
      'Para conectarse a la cámara, la app Veyra necesita permiso. Ve a los ajustes del dispositivo para activar el acceso (Ajustes > Ubicación > Permisos de apps > Ostrel Veyra).',
  },
  locationServicesError: {
    title: 'Activa la ubicación',
    primaryAction: 'Ir a ajustes del teléfono',
    secondPrimaryAction: 'Reintentar conexión',
    instructions:
      'Para conectarse a la cámara, la app Veyra necesita permiso. Ve a los ajustes del dispositivo para activar el acceso (Ajustes > Ostrel Veyra > Ubicación).',
  },
  wifiDisabledError: {
    title: 'Activa el Wi-Fi para conectarte a Veyra',
    primaryAction: 'Ajustes del dispositivo',
    secondPrimaryAction: 'Reintentar conexión',
    instructions: 'Activa el Wi-Fi en los ajustes del dispositivo y vuelve a la app Ostrel Veyra.',
  },
  manuallyConnectWifiError: {
    title: 'Conéctate manualmente al Wi-Fi de Kivo',
    primaryAction: 'Ajustes del dispositivo',
    secondPrimaryAction: 'Reintentar conexión',
    secondaryAction: '¿Necesitas más ayuda?',
    instructions:
      'Para conectarse a la cámara, la app Veyra tiene que usar la red Wi-Fi de la cámara. Ve a los ajustes del dispositivo para conectarte a ella.',
  },
  changeWifiStateError: {
    title: 'Activa el Wi-Fi para Ostrel Veyra',
    primaryAction: 'Ir a Apps y notificaciones',
    secondPrimaryAction: 'Reintentar conexión',
    instructions:
      'Para conectarte a la cámara, activa Ostrel Veyra en los ajustes de control de Wi-Fi del dispositivo.',
    instructionsList: {
      line1: '1. Ve a Apps y notificaciones',
      line2: '2. Toca Acceso especial de apps y selecciona Control de Wi-Fi',
      line3: '3. Activa “Ostrel Veyra”',
    },
  },
  allowSuggestedNetworksError: {
    title: 'Permite las redes sugeridas',
    primaryAction: 'Reintentar conexión',
    instructions:
      'Para conectarte a la cámara, ve a los ajustes de notificaciones de tu dispositivo y permite las redes Wi-Fi sugeridas.',
  },
  additionalNetworkHelp: {
    title: 'Ayuda para conectarte a la red de Veyra',
    primaryAction: 'Ajustes del dispositivo',
    secondPrimaryAction: 'Reintentar conexión',
    networkPassword: {
      header: '¿La red necesita contraseña?',
      text: 'No, deberías poder conectarte sin contraseña. Desliza hacia abajo la lista de redes Wi-Fi para actualizar las redes cercanas.',
    },
    findingNetwork: {
      header: 'No encuentro la red.',
      text: 'Acércate a la cámara Kivo. Asegúrate de que esté encendida: la luz delantera debe ser blanca.',
    },
  },
  livestreaming: {
    helperText: 'Para transmitir en vivo desde tu cámara Veyra, vincula una cuenta de YouTube.',
    termsAndConditions: {
      termsOfService: 'Al continuar, confirmas que tienes derecho a transmitir tu contenido en vivo.',
      tAndCAlert: 'Condiciones de la transmisión en vivo',
      continue: 'Continuar',
      cancel: 'Cancelar',
    },
  },
  onboarding: {
    gettingStarted: {
      title: 'Tu cámara Veyra está lista para usar',
      description: 'Aquí tienes algunos consejos para empezar con Ostrel Veyra.',
      getStarted: 'Empezar',
      button: 'Continuar',
    },
    recording: {
      future: {
        title: 'Graba todos los partidos',
        information: `Mantén al día el calendario de cada equipo en ${website} y tu cámara Veyra hará el resto. Grabará todos los partidos en casa, aunque se añadan o cambien.`,
        description: 'Para ver qué se va a grabar, consulta el calendario en la app Ostrel Veyra.',
        button: 'Continuar',
      },
      current: {
        title: 'Graba sobre la marcha',
        information: '¿Necesitas grabar algo ahora mismo? Toca el botón azul + en la app Ostrel Veyra.',
        description:
          'Puedes extender o detener una grabación mientras está en curso. Cuando termine, se subirá a tu biblioteca de Ostrel.',
        button: 'Continuar',
      },
    },
    livestream: {
      base: {
        title: 'Transmite en vivo para tu afición con OstrelTV',
        information:
          'Lleva tus partidos a tu afición, esté donde esté. Con OstrelTV, tus transmisiones en vivo pueden ser gratuitas o de pago.',
        description: 'Transmite de forma sencilla o conecta tu software de emisión para tener más opciones.',
        button: 'Continuar',
      },
      hasAccount: {
        title: 'Ya puedes transmitir en vivo en',
        information: 'con tecnología de OstrelTV',
        description:
          'Para transmitir un partido en vivo, toca “Transmisión en vivo” al configurar la grabación. Activa “Transmitir este evento en vivo” y elige tu cuenta de OstrelTV.',
      },
      missingAccount: {
        title: 'Configura la transmisión en vivo',
        information:
          'Tu escuela todavía no tiene una cuenta de OstrelTV. Comunícate con Ostrel para conseguir una gratis.',
        description:
          'Cuando tengas una cuenta de OstrelTV, podrás elegir si transmites en vivo cada partido al configurar la grabación.',
      },
      learnMore: 'Más información',
      continue: 'Continuar',
    },
    useVeyra: {
      title: 'Eso es todo lo que necesitas saber',
      description: `Inicia sesión en ${website} y revisa el calendario de cada equipo para que tu cámara grabe a las horas correctas.`,
      button: 'Empezar a usar Ostrel Veyra',
    },
    practiceMode: {
      gotIt: 'Entendido',
      startCapturing: 'Graba entrenamientos desde varios ángulos',
      recordDrills: 'Graba ejercicios y partidos de práctica en varias zonas de la cancha a la vez.',
      startRecordingToday:
        'Para empezar a grabar hoy, toca el botón azul + en la parte inferior derecha de la app Ostrel Veyra.',
      new: 'Nuevo',
      button: 'Continuar',
    },
    kivo: {
      tripodSetup: {
        title: 'Fácil de configurar y adaptable a tu campo',
        details:
          'Mira el tutorial para aprender a colocar el trípode y montar Kivo. Para obtener la mejor imagen, pon Kivo de espaldas al sol y centrada con la línea de medio campo.',
        button: 'Continuar',
      },
      calibration: {
        title: 'Imagen en HD, sin esperas',
        details:
          'Se acabaron los largos tiempos de procesamiento. Kivo tiene un procesador inteligente con IA. Solo tienes que hacer coincidir las cuatro flechas con las esquinas del campo y empezar a grabar.',
        button: 'Continuar',
      },
      upload: {
        title: 'Subida rápida y automática',
        details:
          'Si Kivo está conectada a una red Wi-Fi, las grabaciones empiezan a subirse justo después del partido. ¿Y lo mejor? Kivo está totalmente integrada con Ostrel, así que todas las grabaciones van directamente a tu biblioteca de Ostrel.',
        button: 'Continuar',
      },
    },
  },
  buttons: {
    backButton: {
      discardAlert: '¿Descartar los cambios?',
      discardAlertPrompt: '¿Seguro que quieres descartar los cambios que acabas de hacer?',
      confirmYes: 'Sí',
      confirmNo: 'No',
    },
    callSupportNavButton: {
      help: 'Ayuda',
      callOstrelSupport: 'Llamar a la asistencia de Ostrel',
    },
    helpNavButton: {
      help: 'Ayuda',
    },
    learnMoreButton: {
      learnMore: 'Más información',
    },
    shareNetworkIssuesButton: {
      veyraMinRequirements: 'Requisitos mínimos de Ostrel Veyra',
      shareNetworkIssues: 'Compartir problemas de red',
      reviewNetworkRequirements: 'Revisa los requisitos de red',
      networkRequirementsNotMet1:
        'No cumples todos nuestros requisitos de red. Toca aquí para ver los pasos que faltan para que podamos activar tu cámara por completo.',
      networkRequirementsNotMet2:
        'A partir de ahí, necesitaremos 24 horas para asegurarnos de que tu cámara esté lista para grabar.',
      close: 'Cerrar',
    },
    modalInfoViewButton: {
      okay: 'Aceptar',
    },
    feedbackButton: {
      emailSubject: 'Comentarios sobre Ostrel Veyra',
      emailBody1: '¿Qué te parece la app Ostrel Veyra?',
      emailBody2: '¿Qué te funciona bien?',
      emailBody3: '¿Qué podríamos mejorar?',
      emailBody4:
        'No borres los datos de abajo, por favor. Nos ayudan a investigar los problemas que describas.',
      emailBody5: 'Versión de la app: ',
      emailBody6: 'Teléfono: ',
    },
  },
  shipping: {
    shipped: 'Pedido enviado',
    onTheWay: 'Tu cámara está en camino.',
    havePowerEthernet:
      'Asegúrate de tener una toma de corriente y una conexión Ethernet en el lugar de instalación',
  },
};
