/*
 * Holds the European Portuguese wording of the app as one nested constant, grouped by screen or
 * feature, with no functions and no state that changes. The AppTexts annotation ties its shape to
 * a type from textTables, a check that exists only at compile time because the type import is
 * erased. The website import is a real runtime value: template literals splice it into a few
 * sentences once, when the module loads, so a later change to it would not reach them.
 * Double-brace markers such as {{networkName}} are different: they stay in the strings as literal
 * text, and nothing here replaces them.
 */
import type { AppTexts } from './textTables';
import { website } from './website';

export const appTexts: AppTexts = {
  initialPage: {
    installButton: 'Instalar uma câmara',
    loginButton: 'Iniciar sessão na Ostrel',
    OR: 'OU',
  },
  loginForm: {
    helpText: 'Precisa de ajuda para iniciar sessão?',
    loggedOut: 'A sua sessão terminou',
    recordingMayBeUnsaved: 'A gravação pode não ter sido guardada. Inicie sessão novamente e verifique.',
  },
  settings: {
    adminSettings: 'Definições de administrador',
    appVersionTitle: 'Versão da app',
    cameraSettings: 'Definições da câmara',
    cameraName: 'Nome da câmara',
    cameraVersion: 'Versão da câmara',
    deviceId: 'ID do dispositivo',
    syncedTeamSchedules: 'Sincronizar calendários',
    connectToBroadcastSoftware: 'Ligar ao software de emissão',
    help: 'Ajuda',
    notifications: 'Notificações',
    systemAdmin: 'Administrador do sistema',
    settings: 'Definições',
    logOut: 'Terminar sessão',
    getStartedWithVeyra: 'Primeiros passos com a Ostrel Veyra',
    helpAndSupport: 'Ajuda e apoio',
    privacyPolicy: 'Política de privacidade',
    callOstrelSupport: 'Ligar para o apoio Ostrel',
    openSettingsExplanation:
      'As notificações push da Ostrel Veyra estão desativadas neste dispositivo. Se as quiser receber, ative-as nas definições do telemóvel.',
    notificationsExplanation:
      'Vamos mantê-lo a par do estado da câmara. Receberá também um alerta por cada gravação automática das suas equipas.',
    learnMoreAboutOstrelTV: 'Saber mais sobre os canais com tecnologia OstrelTV',
    liveStreaming: 'Transmissão em direto',
    liveStreamExplanation:
      'Pode transmitir em direto da sua câmara Veyra para o YouTube: basta iniciar sessão e associar as contas.',
    liveStreamFooter:
      'Depois de associar as contas, pode escolher se quer transmitir cada evento em direto ao configurar a gravação.',
    liveStreamConnect: 'Ligue-se a uma rede para gerir as contas e preferências das transmissões em direto.',
    selectASchool: 'Selecione uma escola para ver as contas',
    poweredByOstrelTV: 'Com tecnologia OstrelTV',
    contactOstrelTvText: 'Peça à Ostrel um canal com tecnologia OstrelTV',
    sendMeUpdatesAndAlerts: 'Receber informações e alertas',
    openAppSettings: 'Abrir definições da app',
    signInAndLinkAccounts: 'Iniciar sessão e associar contas',
    youtubeLive: 'YouTube Live',
    platformNotImplemented: 'Plataforma ainda não disponível',
    broadcast: {
      basketballEvents: 'Eventos de basquetebol',
      greyloomProductionTruck: 'Carro de exteriores Greyloom',
      broadcast: 'Emissão',
      choosingBroadcast: 'Escolher o software de emissão',
      default: 'Predefinido',
      ethernetWarningSubtitle: 'Ligue o cabo Ethernet para gerir o software de emissão.',
      help: 'Ajuda',
      obs: 'OBS',
      optional: 'Opcional',
      otherEvents: 'Outros eventos',
      setupTutorials: 'Tutoriais de configuração',
      soccerEvents: 'Eventos de futebol',
      streamUrl: 'URL da transmissão',
      streamUrls: 'URL das transmissões',
      streamUrlsExplanation:
        'Para estabelecer a ligação, introduza no software de emissão o URL exato da transmissão, respeitando maiúsculas e minúsculas. Confirme que o URL corresponde aos ângulos selecionados.',
      streamUrlsExplanationFull:
        'Para estabelecer a ligação, introduza no software de emissão o URL exato da transmissão, respeitando maiúsculas e minúsculas. Se precisar de ajuda, consulte os tutoriais de configuração. Confirme que o URL corresponde aos ângulos selecionados.',
      technicalRequirements: 'Requisitos técnicos',
      volleyballEvents: 'Eventos de voleibol',
      wirecast: 'Wirecast',
    },
    cameraUpdate: {
      headerTitle: 'Atualizar software',
      cameraSoftwareUpToDateTitle: 'O software da câmara está atualizado.',
    },
    backdoor: {
      authFailed: 'Falha na autenticação',
      backdoorSuccess: 'Acesso por backdoor concluído. Reinicie a app.',
      fieldsNotComplete: 'Preencha todos os campos',
      noAuthFailed: 'O acesso por backdoor falhou. Nenhum utilizador autenticado.',
      backdoorUserID: 'ID de utilizador do backdoor',
      adminEmail: 'E-mail do administrador',
      adminPassword: 'Palavra-passe do administrador',
      backdooringIn: 'A entrar por backdoor',
      backdoorIn: 'Entrar por backdoor',
      backdoor: 'Backdoor',
    },
    serverConfig: {
      restartApp: 'Feche a app por completo e volte a abri-la para aplicar as definições.',
      set: 'Definir',
      currentURL: 'URL atual',
      cameraWifi: 'Wi-Fi da câmara',
      cameraWifiPassword: 'Palavra-passe do Wi-Fi da câmara',
      recentlyUsed: 'Usados recentemente:',
      serverConfig: 'Servidor',
    },
    crashAndLog: {
      crashJS: 'Provocar falha JS',
      crashNative: 'Provocar falha nativa',
      logUsageToSumo: 'Registar utilização no Sumo',
      logErrorToSumo: 'Registar erro no Sumo',
      sendEntryMessage: 'Enviar mensagem de teste',
      resetKivoOnboardingPref: 'Voltar a mostrar a introdução à Kivo',
      resetKivoNotificationPref: 'Voltar a mostrar o pedido de notificações da Kivo',
      crashAndLog: 'Falhas e registos',
    },
    networkInformation: {
      networkInformation: 'Informações da rede',
      publicIP: 'IP público',
      privateIP: 'IP privado',
      ethernetMAC: 'MAC Ethernet',
      wirelessMAC: 'MAC Wi-Fi',
      wifiNetwork: 'Rede Wi-Fi',
      notOnWifi: 'Nome da rede',
      notConnected: 'Sem ligação',
    },
  },
  recordingCrud: {
    addNonOstrelOpponentButtonText: 'Adicionar {{opponentName}} como adversário sem conta Ostrel',
    addRecordingIndoorOutdoor: 'Adicionar gravação',
    adjustRecordingAngles: 'Ajustar ângulos',
    angleSectionHeader: 'Selecionar ângulo',
    camera: 'Câmara',
    currentlyRecording: 'Ângulos selecionados',
    eventAdded: 'Evento adicionado a {{installationName}}',
    eventMovedToLocation: 'Evento movido para {{installationName}}',
    eventUpdated: 'Evento atualizado',
    veyraCamera: 'Câmara Veyra',
    veyraVideoMuted:
      'O microfone da câmara está desativado para esta equipa. Se precisar de alterar isto, contacte o apoio Ostrel.',
    veyraVideoMutedWithExternalMic:
      'O microfone da câmara está desativado para esta equipa. Se precisar de alterar isto, contacte o apoio Ostrel. Os microfones externos continuam a captar som.',
    installationSelectionHeader: 'Local da câmara',
    lengthSectionHeader: 'Quando e quanto tempo',
    linkYouTubeAccount: 'Associar conta do YouTube',
    youtubeAttention:
      'Alguns dos seus canais do YouTube requerem atenção. Só poderá transmitir nesses canais quando os problemas estiverem resolvidos.',
    liveStreamActiveSubtitle: 'Este evento está a ser transmitido em direto.',
    couldNotRemoveAccount: 'Não foi possível remover a conta',
    wouldYouLikeToTryAgain: 'Quer tentar novamente?',
    retry: 'Tentar novamente',
    streamingAccountError: 'Erro na conta de transmissão',
    unableToGetStreamingAccounts: 'Não conseguimos carregar as suas contas de transmissão. Tente novamente.',
    couldNotLinkAccount: 'Não foi possível associar a conta',
    errorLinkingAccount: 'Ocorreu um erro ao associar a conta. Quer tentar novamente?',
    tryAgain: 'Tentar novamente',
    authorizationError: 'Erro de autorização',
    youtubeAccountReauthorizeMessage:
      'Antes de transmitir nesta conta do YouTube, tem de a autorizar novamente.',
    reauthorizeAccount: 'Autorizar novamente',
    removeAccount: 'Remover conta',
    ignoreForNow: 'Ignorar por agora',
    view: 'Ver',
    removeYoutubeAccount: 'Remover a conta do YouTube?',
    removeAccountConfirm: 'Quer mesmo remover ',
    upcomingEventsWillNotStream: 'Os próximos eventos previstos para esta conta não serão transmitidos.',
    editRecording: 'Editar gravação',
    game: 'Jogo',
    practice: 'Treino',
    edit: 'Editar',
    livestreaming: 'em direto',
    checkOut: 'Veja ',
    nowAt: 'agora em ',
    shareYourLivestreamWithPAndF: 'Partilhe a transmissão em direto com pais e adeptos.',
    streamingOn: 'Em direto no canal ',
    willStreamOn: 'Será transmitido no canal ',
    'error:': 'Erro: ',
    liveStreamConnect: 'Ligue-se a uma rede',
    liveStreamConnectSubtitle: 'Para transmitir em direto, precisa de ligação a uma rede.',
    liveStreamingSectionHeader: 'Configurar transmissão em direto',
    liveStreamingHeader: 'Transmissão em direto',
    livestreamNoneSelected: 'Nenhuma',
    liveStreamOnlyForGamesShort: 'Só jogos',
    liveStreamOnlyForGamesSubtitle:
      'Com dados móveis, só é possível transmitir jogos em direto. Para transmitir um treino, ligue a câmara ao Wi-Fi ou a um cabo Ethernet.',
    livestreamText: 'Transmissão em direto',
    livestreamThisEventText: 'Transmitir evento em direto',
    livestreamSelectorText:
      'Transmita em direto da sua câmara Veyra para um canal com tecnologia OstrelTV ou para a sua conta do YouTube. A transmissão pode demorar alguns minutos a ficar visível.',
    startStreaming: 'Iniciar transmissão',
    startStreamingConfirm: 'Quer mesmo começar a transmitir este evento?',
    start: 'Iniciar',
    stopStreaming: 'Parar transmissão',
    stopStreamingConfirm: 'Quer mesmo parar a transmissão deste evento?',
    updateRecording: 'Atualizar gravação',
    cancel: 'Cancelar',
    thisEventOverlapsEvent: 'Este evento sobrepõe-se a outro.',
    livestreamOstrelTVSelectorText:
      'Transmita em direto da sua câmara Veyra para um canal com tecnologia OstrelTV. A transmissão pode demorar alguns minutos a ficar visível.',
    poweredByOstrelTVText: 'Com tecnologia OstrelTV',
    youtubeText: 'YouTube',
    contactOstrelTvText: 'Peça à Ostrel um canal com tecnologia OstrelTV',
    maximumRecordingAngles: 'Pode gravar, no máximo, quatro ângulos.',
    minimumRecordingAngles: 'Tem de gravar, pelo menos, um ângulo.',
    nameSectionHeader: 'Título da gravação',
    playingSectionHeader: 'Quem joga',
    newRecordingCreated: 'Nova gravação criada',
    newRecordingNotLivestreamed: 'Nova gravação criada. Não será transmitida em direto.',
    newRecordingErrorBanner: 'Não foi possível guardar as alterações. Tente novamente.',
    selectOpponentText: 'Selecionar adversário',
    nonOstrelOpponentSubtleText: 'Adicione apenas adversários que não apareçam nos resultados da pesquisa.',
    NonOstrelOpponentWarningText:
      'Algumas funcionalidades da Ostrel não estão disponíveis para adversários adicionados manualmente. Confirme que este adversário ainda não está na lista.',
    pleaseSelectOpponentText: 'Selecione um adversário',
    teamWithoutSeason: `Para agendar jogos, esta equipa precisa de uma época em curso. Adicione uma em ${website} ou grave um treino.`,
    noSearchResultsItemText: 'Sem resultados',
    opponentText: 'Adversário',
    publishEventDeleted: 'Eliminado: {{publishEventTitle}}',
    staticAngleDescription:
      'Os ângulos fixos mostram sempre a mesma zona e podem ser gravados em qualquer evento.',
    staticAngleTitle: 'Ângulos fixos',
    startRecordingKivo: 'Iniciar nova gravação',
    tacticalAngleDescription:
      'Os ângulos táticos acompanham o jogo e só estão disponíveis em alguns eventos.',
    tacticalAngleTitle: 'Ângulo móvel (tático)',
    extraWideTactical: 'Tático extra-amplo',
    leftHalf: 'Metade esquerda',
    left: 'Esquerda',
    rightHalf: 'Metade direita',
    right: 'Direita',
    tactical: 'Tático',
    eventIsDeleted: 'Este evento foi eliminado.',
    eventIsElsewhere: 'Este evento foi movido para outra câmara.',
    eventIsOver: 'Este evento já terminou. Já não é possível alterar a transmissão em direto.',
    eventHasStarted: 'Este evento já começou. Já não pode ser movido nem eliminado.',
    unableToSaveChanges: 'Não foi possível guardar as alterações. Tente novamente.',
    changesNotSaved: 'As alterações não foram guardadas.',
    viewEvent: 'Ver evento',
    whichAngles: 'Ângulos a gravar',
    whichAnglesSubtitle:
      'A câmara grava automaticamente vários ângulos fixos e um ângulo específico da modalidade. Aqui pode escolher os ângulos que quer gravar.',
    whichAngleToLivestream: 'Ângulo a transmitir em direto',
    whichTeam: 'Equipa',
    linkedScheduleEntryInfo: 'Inclui o seguinte: ',
    deleteEventNotice:
      'Se eliminar este evento, serão também eliminados todos os dados, estatísticas e vídeos associados.',
    deleteEventHeader: 'Quer mesmo eliminar?',
    closeSheetButton: 'Cancelar',
    deleteEventButton: 'Eliminar',
    uploading: 'A carregar vídeo',
    percentSign: '%',
    recordingStoppedPart: ' – gravação parada',
    recordingStoppedFull: 'Gravação parada',
    recordingExtendedPart: ' – gravação prolongada',
    recordingExtendedFull: 'Gravação prolongada',
    unableToStop1: 'Não foi possível parar',
    unableToStop2: 'Não conseguimos parar a gravação. Tente novamente.',
    retryConfirm: 'Tentar novamente',
    unableToExtend1: 'Não foi possível prolongar',
    unableToExtend2: 'Não conseguimos prolongar a gravação. Tente novamente.',
    stopGameText: 'Quer mesmo parar a gravação do jogo ',
    questionMark: '?',
    stopRecordingText: 'Quer mesmo parar esta gravação?',
    stopRecordingAlert: 'Parar gravação',
    stop: 'Parar',
    recording: 'Gravação',
    extend: 'Prolongar',
    share: 'Partilhar',
    notUploaded: 'Vídeo por carregar',
    uploaded: 'Vídeo carregado',
    failed: 'Falhou',
    unknown: 'Estado desconhecido',
    needPermissions1: 'Precisa de autorização',
    needPermissions2: 'Para editar este evento, peça para ser adicionado à equipa.',
    okay: 'OK',
    waitForYoutube: 'à espera que o YouTube ative a transmissão em direto',
    unableToStream: 'não é possível transmitir',
    micMuted: 'Microfone desativado',
    overlappingEvents: 'Eventos sobrepostos',
    existingEvent: 'Evento existente',
    updatedEvent: 'Evento atualizado',
    newEvent: 'Novo evento',
    ifUpdateEvent: 'Se atualizar este evento, a equipa que já tem um evento marcado será avisada.',
    ifAddEvent: 'Se adicionar este evento, a equipa que já tem um evento marcado será avisada.',
    eventsWillRecordUpload: 'Todos os eventos serão gravados e carregados na biblioteca de cada equipa.',
    editEvent: 'Editar evento',
    editNewEvent: 'Editar novo evento',
    updateEvent: 'Atualizar evento',
    addNewEvent: 'Adicionar novo evento',
    team: 'Equipa',
    extend90Min: 'Prolongar 90 minutos',
    extend60Min: 'Prolongar 60 minutos',
    extend30Min: 'Prolongar 30 minutos',
    recordingLength: {
      minutes: 'minutos',
      now: 'Agora',
      startNow: 'Começar agora',
      time: 'Hora',
      length: 'Duração',
    },
  },
  opponentSelector: {
    searchInputPlaceholder: 'Procurar um adversário',
    resultsSectionHeader: 'Resultados',
    otherSectionHeader: 'Outros',
  },
  syncedTeamSchedules: {
    details:
      'Selecione as equipas cujo calendário da Ostrel quer sincronizar com a sua {{cameraModel}}. Pode sempre gravar outros eventos no momento com a app Ostrel Veyra.',
    toastErrorMessage: 'Ocorreu um problema ao guardar as alterações.',
    header: 'Sincronizar calendários',
    outdoorVeyraCamera: 'câmara Veyra de exterior',
    indoorVeyraCamera: 'câmara Veyra de interior',
    cantSaveChanges: 'Não foi possível guardar as alterações. Tente novamente.',
    save: 'Guardar',
  },
  setName: {
    cameraNameLabel: 'Nome da câmara',
    done: 'Concluir',
    fixedCameraDetails: 'Recomendamos que use o nome do local onde está a câmara.',
    fixedCameraInputPlaceholder: 'Pavilhão Nascente',
    kivoCameraDetails: 'Recomendamos que use o nome da sua equipa ou do seu clube.',
    kivoCameraInputPlaceholder: 'Ostrel FC Sub-15',
    nameYourCameraTitle: 'Dê um nome à câmara',
    unableToSaveError: 'Não foi possível guardar as alterações. Tente novamente.',
  },
  newFeature: {
    sheet: {
      header: 'Novidade',
      livestreamMenu: {
        title: 'Em direto no Palvecast, com tecnologia OstrelTV',
        upperText: 'É como transmitir no YouTube, mas com mais controlo.',
      },
      livestreamSelector: {
        upperText:
          'Ao agendar um jogo, basta tocar no menu da transmissão em direto e selecionar a sua conta com tecnologia OstrelTV.',
        lowerText: 'Não tem uma conta com tecnologia OstrelTV? Contacte a Ostrel para começar.',
      },
    },
    notice: {
      installation: {
        header: 'Há uma nova opção de transmissão em direto.',
        text: 'Já pode transmitir jogos para uma conta com tecnologia OstrelTV a partir da app Veyra. Toque para saber mais.',
      },
    },
  },
  installation: {
    list: {
      unavailableMessage: 'A Veyra Kivo só está disponível para algumas modalidades.',
    },
    card: {
      connect: 'Ligar-se',
      connectViaCloud: 'Online',
      kivoDescription: 'Veyra Kivo',
      install: 'Instalar',
      recording: 'Gravação em curso',
      setup: 'Configurar',
      update: 'Atualizar',
    },
    publishEventList: {
      noScheduledRecordings: 'Nenhuma gravação agendada',
      kivoReady: 'A câmara está pronta a gravar',
      kivoPlaceholder: 'Para gravar agora, toque no botão azul + abaixo.',
      automaticallyRecordLiveStreamEnabled: `Para gravar e carregar automaticamente, adicione os jogos em casa ao calendário da sua equipa em ${website}. Para gravar ou transmitir em direto agora, toque no botão azul + abaixo.`,
      automaticallyRecordLiveStreamDisabled: `Para gravar e carregar automaticamente, adicione os jogos em casa ao calendário da sua equipa em ${website}. Para gravar agora, toque no botão azul + abaixo.`,
      toastErrorMessage: 'Ocorreu um problema ao carregar as gravações agendadas.',
    },
    issues: {
      networkIssues: {
        networkIssues: 'Problemas de rede',
        shareIssues: 'Partilhar lista de problemas',
        ostrelVeyraIssues: 'Problemas da Ostrel Veyra',
      },
      offline: {
        cameraConnectionIssue: 'Problema de ligação',
        unableToCommunicate:
          'Não conseguimos comunicar com a câmara. Veja a luz na parte da frente e escolha abaixo a opção correspondente.',
        noLight: 'Sem luz',
        yellowLight: 'Luz amarela',
        redLight: 'Luz vermelha',
        callPrompt: 'Se acha que isto é um erro e que devia ter acesso a uma câmara, ligue para o apoio:',
        noCamerasFound: 'Nenhuma câmara encontrada',
      },
      troubleshooting: {
        noLights: {
          noPower: 'Sem corrente',
          connectPowerSource:
            'Confirme que a câmara está ligada à corrente. Se estiver, desligue-a da tomada e volte a ligá-la. Se o problema continuar, ligue para o apoio Ostrel.',
          callOstrelSupport: 'Ligar para o apoio Ostrel',
        },
        yellowLights: {
          networkIssue: 'Problema de rede',
          plugEthernet:
            'Confirme que o cabo Ethernet está ligado à câmara e que o departamento de informática autorizou a câmara na rede.',
          viewITDoc: 'Ver documentação de TI',
          shareITDoc: 'Partilhar documentação de TI',
          veyraMinRequirements: 'Requisitos mínimos da Ostrel Veyra',
        },
        yellowLightsInstallOverWifi: {
          connectionError: 'Erro na ligação Wi-Fi',
          makeSureNearCamera:
            'Aproxime-se da câmara e tente ligar-se novamente. Se o problema continuar, ligue para o apoio Ostrel.',
          tryAgain: 'Tentar novamente',
          callOstrelSupport: 'Ligar para o apoio Ostrel',
        },
        redLights: {
          cameraIssue: 'Problema na câmara',
          problemWithCameraMessage:
            'Há um problema na câmara que pode exigir a nossa intervenção. Experimente desligá-la da tomada e voltar a ligá-la. Se o problema continuar, ligue para o apoio Ostrel.',
          callOstrelSupport: 'Ligar para o apoio Ostrel',
        },
        WifiUnableToConnect: {
          tryAgain: 'Tentar novamente',
          unableToConnect: 'Sem ligação à câmara',
          tryUnplugCamera:
            'Experimente desligar a câmara da corrente durante um minuto e depois volte a ligá-la.',
          ifProblemPersists: 'Se o problema continuar, contacte o apoio Ostrel.',
        },
      },
    },
  },
  update: {
    connectCameraToUpdateTitle: 'Ligue a câmara à rede para a atualizar',
    newSoftwareVersionTitle: 'Nova versão do software: {{newSoftwareVersion}}',
    confirmCameraUpdateRequirementsDetails:
      'Para atualizar a câmara para o software mais recente, ligue-a a um router com um cabo Ethernet e confirme o seguinte:',
    connectCameraToWifiButton: 'Ligar câmara ao Wi-Fi',
    updateSoftwareButton: 'Atualizar software',
    tryAgainButton: 'Tentar novamente',
    continueButton: 'Continuar',
    closeButton: 'Fechar',
    callSupportButton: 'Ligar para o apoio Ostrel',
    cameraIsUpdatingTitle: 'A atualizar a câmara',
    cameraIsUpdatingDetailEmphasized: 'Não desligue a câmara nem a retire da corrente durante a atualização.',
    cameraIsUpdatingDetail: 'No fim, a câmara reinicia. Pode sair da app durante a atualização.',
    cameraIsUpdatingSpinnerText: 'A atualização deve demorar cerca de 5 minutos.',
    unableToUpdateKivoTitle: 'Não foi possível atualizar a Kivo',
    unableToUpdateKivoDetail: 'A câmara não conseguiu atualizar-se. Contacte o apoio Ostrel.',
    unableToInitializeKivoTitle: 'A câmara não está pronta',
    unableToInitializeKivoDetail:
      'Ocorreu um problema ao marcar a câmara como pronta. Toque em Tentar novamente.',
    updateCompleteTitle: 'Atualização concluída',
    updateCompleteDetail: 'Obrigado por atualizar a câmara.',
    statusChecks: {
      finishedRecording: 'Nenhuma gravação em curso ou agendada',
      recordingInProgress: 'Gravação em curso ou agendada',
      finishedUploading: 'Nenhum vídeo por carregar',
      uploadInProgress: 'Há vídeos por carregar',
      cameraIsConnected: 'A câmara está ligada à internet',
      cameraNotConnected: 'A câmara tem de estar ligada à internet',
      cameraBatteryPluggedIn: 'A câmara está ligada à corrente',
      cameraBatteryNotPluggedIn: 'A câmara tem de estar ligada à corrente',
      cameraBatteryMin: 'Bateria da câmara com, pelo menos, {{percent}}% de carga',
      cameraBatteryLow: 'A bateria da câmara tem de ter, pelo menos, {{percent}}% de carga',
      cameraBatteryCurrentCharge: 'Carga atual: {{percent}}%',
    },
    firstUpdate: {
      updateCompleteTitle: 'A câmara está atualizada',
      updateCompleteDetail: 'Continue com os passos de configuração.',
    },
  },
  calibration: {
    continue: 'Continuar',
    failed: {
      message: 'Ocorreu um problema com esta calibração. Tente novamente.',
      button: 'Repetir calibração',
    },
    selectPitchSize: {
      title: 'Tamanho do campo',
      content: 'Escolha o tamanho do campo onde vai decorrer o jogo ou o treino.',
      detail: '(Dimensões habituais do campo)',
    },
    pitchSizes: {
      '11v11': {
        name: 'Normal (11 contra 11)',
        description: '(105×68 metros, 115×74 jardas)',
      },
      '9v9': {
        name: 'Médio (9 contra 9)',
        description: '(73×45 metros, 80×49 jardas)',
      },
      '7v7': {
        name: 'Reduzido (7 contra 7)',
        description: '(55×36,5 metros, 60×40 jardas)',
      },
      '5v5': {
        name: 'Mini (5 contra 5)',
        description: '(36,5×27,5 metros, 40×30 jardas)',
      },
    },
    kivoAngle: {
      default: {
        prompt:
          'Confirme que vê os quatro cantos do campo. Se algum canto ficar fora da imagem, ajuste o tripé.',
        primaryAction: 'Continuar',
      },
      settingUpConnection: 'A preparar a ligação',
      connectingToCamera: 'A ligar à câmara',
      loadingVideoPreview: 'A carregar a pré-visualização',
    },
    pointPlotting: {
      plottingPinText: 'Arraste',
      tutorial: {
        prompt:
          'Arraste a ponta da seta para o canto indicado. Afaste dois dedos no ecrã para ampliar e ajustar.',
        primaryAction: 'Percebi',
      },
      header: {
        nextButton: 'Seguinte',
        far: 'Canto distante',
        near: 'Canto próximo',
      },
      inaccuratePointsAlert: {
        text: 'A Kivo detetou que a marcação pode estar errada em {{inaccuratePointCount}} dos 4 cantos do campo. Quer ajustá-la?',
        reviewCornersButton: 'Rever e ajustar cantos',
        continueWithoutReviewButton: 'Continuar sem rever',
      },
    },
    inProgress: {
      upToAMinute: 'A calibração pode demorar até um minuto.',
      almostFinished: 'A calibração está quase concluída.',
    },
    stepIterate: {
      step: 'Passo',
      of: 'de',
    },
    setupTripod: {
      title: 'Fixe o tripé e suba a câmara',
      content:
        'Use as cordas de estabilização ou o saco de areia para evitar que o tripé caia. Suba a câmara antes de continuar.',
      continueButton: 'Continuar',
    },
    poorNetworkPerformance: {
      takingTooLong: 'A ligação {{connectionType}} está fraca. Quer ligar-se diretamente ao Wi-Fi da câmara?',
      connectDirectly: 'Sim, ligar diretamente',
      continueWaiting: 'Não, continuar a tentar',
    },
  },
  tabbedInstallation: {
    tabs: {
      record: 'Gravar',
      recordings: 'Gravações',
      cameraStatus: 'Câmara',
    },
    record: {
      needToCalibrate: {
        header: 'Calibre para começar a gravar',
        message: 'Para gravar ou transmitir em direto agora, calibre a câmara para o campo.',
        action: 'Calibrar câmara',
      },
      readyToRecord: {
        header: 'A câmara está pronta a gravar',
        message: 'Para iniciar uma nova gravação ou transmissão em direto, toque no botão abaixo.',
        primaryAction: 'Iniciar gravação',
        secondaryAction: 'Recalibrar',
      },
    },
    recordings: {
      header: 'Nenhuma gravação anterior',
      message:
        'Depois de gravar, volte aqui para ver se os vídeos já foram carregados. Para iniciar uma nova gravação, toque em ',
    },
    externalBatteryConnectionCheck: {
      title: 'Ligue a câmara à bateria externa',
      content:
        'Para o cabo USB-C ficar bem seguro, passe-o à volta do adaptador angular e prenda-o com as fitas de velcro à secção superior do tripé.',
      continueButton: 'Continuar',
      statusChecks: {
        cameraBatteryPluggedIn: 'Ligada à bateria',
        cameraBatteryNotPluggedIn: 'A detetar a bateria',
      },
    },
    batteryStatusNotifications: {
      connected: 'A câmara está ligada à bateria externa.',
      disconnected: 'Para gravar, ligue a câmara à bateria externa.',
      learnMoreButton: 'Saber mais',
      lowBatteryTitle: 'Bateria fraca: só restam {{percent}}%.',
      lowBatteryText: 'Para continuar a gravar, ligue a câmara à bateria externa.',
    },
    connecting: {
      connectingToCamera: 'A ligar à câmara',
      connectingToCameraLongRunning: 'Pode demorar até um minuto',
    },
  },
  connection: {
    apErrorButtonText: 'Voltar a ligar à Kivo',
    apErrorCta: 'Volte a ligar-se e toque em “Aceder” para continuar',
    apErrorDetail:
      'Enquanto a câmara se ligava a uma rede externa, o telemóvel perdeu a ligação ao Wi-Fi da Veyra.',
    apErrorHeadline: 'Telemóvel desligado da Kivo',
    veyraWifiLost1: 'Ligação ao Wi-Fi da Veyra perdida',
    veyraWifiLost2: 'Toque em “Aceder” quando lhe for pedido.',
    buttonCondensedText: 'Ligar ao Wi-Fi',
    buttonDisconnect: 'Desligar da rede',
    buttonRetryConnection: 'Tentar ligar novamente',
    buttonText: 'Ligar a Kivo a uma rede Wi-Fi',
    buttonTryAgain: 'Tentar novamente',
    checking: 'Estamos a verificar a ligação da câmara.',
    connectHeader: 'Ligar câmara à rede',
    connecting: 'A ligar à câmara.',
    cta: 'Para carregar vídeos, ligue a sua câmara Veyra Kivo a uma rede.',
    disconnecting: 'A desligar de {{networkName}}.',
    enterPassword: 'Introduza a palavra-passe do Wi-Fi',
    password: 'Palavra-passe',
    error:
      'Ocorreu um problema ao ligar a {{networkName}}. Tente novamente ou volte atrás para selecionar outra rede.',
    errorHeader: 'Não foi possível ligar à rede',
    incorrectPassword: 'A palavra-passe está incorreta. Tente novamente ou selecione outra rede.',
    informationText: 'Para carregar vídeos na Ostrel, ligue a câmara a uma rede ou a um cabo Ethernet.',
    toastConnectionSuccessMessage: '{{installationName}} ligou-se a {{networkName}}',
    informationTextPaid4g:
      'Para carregar gravações de treinos na Ostrel, ligue a câmara a uma rede ou a um cabo Ethernet.',
    networkConnectedText: 'Ligada',
    noNetworks: 'Nenhuma rede encontrada',
    noNetworksDetails:
      'A câmara não encontrou redes Wi-Fi ao seu alcance. Confirme que tem a luz acesa. Para atualizar a lista, toque em “Tentar novamente”.',
    problemRetrievingNetworks: 'A câmara não consegue ligar-se',
    problemRetrievingNetworksDetails:
      'A câmara teve um problema ao procurar redes Wi-Fi. Confirme que tem a luz acesa. Para atualizar a lista, toque em “Tentar novamente”.',
    searching: 'A procurar redes disponíveis.',
    invalidState: {
      title: 'Algo correu mal',
      details: 'Volte atrás e tente ligar novamente a câmara à rede.',
    },
    networkTypes: {
      '4G': '4G',
      ethernet: 'Ethernet',
    },
  },
  installationInstall: {
    chooseCameraTitle: 'Escolha a câmara a instalar',
    indoorCamera: 'Câmara de interior',
    outdoorCamera: 'Câmara de exterior',
    kivoCamera: 'Câmara Kivo',
    install: 'Instalar',
    kivoInstall: 'Inicie sessão para configurar',
    stayOnScreen: 'Permaneça neste ecrã.',
    waitAFewMoments: 'Isto pode demorar alguns instantes.',
    unableToFinalize: 'Não foi possível concluir a instalação',
    connectToWifi: 'Ligue-se ao Wi-Fi ou aos dados móveis para enviar as imagens à Ostrel.',
    tryAgain: 'Tentar novamente',
    getReadyToInstall: 'Prepare-se para instalar a câmara',
    grabInstallationMaterials:
      'Tenha à mão o guia de instalação (incluído na caixa) e o restante material de que possa precisar.',
    installWithPartner: 'Por segurança, faça a instalação com outra pessoa.',
    getStarted: 'Começar',
    installCamera: 'Instalar câmara',
    statusHeaders: {
      cameraOffline: 'Câmara offline',
      recording: 'A gravar',
      cameraErrors: 'Erros da câmara',
      cameraIssues: 'Problemas da câmara',
      cameraAwaitingActivation: 'A aguardar ativação',
      readyForInstall: 'Pronta a instalar',
      cameraReady: 'Câmara pronta',
    },
  },
  initialization: {
    notRightNowButton: 'Agora não',
    allowNotifications: {
      allowedDetails: 'Está tudo pronto. Avisamos quando a câmara precisar da sua atenção.',
      continueButtonText: 'Continuar',
      rejectedDetails:
        'Não podemos avisá-lo quando a câmara precisar da sua atenção. Para receber alertas, ative as notificações nas definições do telemóvel.',
      title: 'Permitir notificações',
      turnOnNotifs: 'Ativar notificações',
      notYet: 'Ainda não',
      notifsTurned: 'Notificações',
      on: 'ativadas',
      off: 'desativadas',
    },
    livestreamingSetup: {
      description:
        'Quando a sua câmara Veyra estiver instalada e pronta, poderá escolher os jogos que quer transmitir em direto no YouTube Live.',
      buttonConfirm: 'Continuar',
      buttonDecline: 'Agora não',
      connectYoutubeAccount: 'Associar conta do YouTube',
      controlGamesLivestreamedTitle: 'Decida que jogos transmite em direto',
      controlGamesLivestreamedDescription1:
        'Ative ou desative a transmissão em direto de cada um dos próximos jogos.',
      controlGamesLivestreamedDescription2: 'Também pode configurar ',
      controlGamesLivestreamedDescription3:
        'a transmissão em direto de qualquer nova gravação que adicione com o botão ',
      controlGamesLivestreamedDescription4: ' da app.',
      setUpLivestreaming: 'Configurar transmissão',
      youtubeAccountSetupDescription:
        'Associe a conta do YouTube da sua escola para transmitir jogos em direto.',
      youtubeConnectSuccess: 'A sua conta do YouTube está associada!',
      checkYoutubeAccountStatusToResolve:
        'Vá a www.youtube.com para ver o estado da conta e resolver o problema.',
      errors: {
        youtubeSetupIssueDescription1: 'Há um problema com a conta ',
        youtubeSetupIssueDescription2: ' no YouTube. ',
        youtubeSetupIssueDescription3: 'Siga os passos abaixo para o resolver.',
        youtubeSetupIssueLearnMoreDescription1:
          'Antes de associar a conta do YouTube, ative a transmissão em direto e valide a conta.',
        youtubeSetupIssueLearnMoreDescription2:
          ' O YouTube pode demorar até 24 horas a concluir este processo.',
        youtubeSetupIssueExtraInfoDescription1:
          'Associar o YouTube não inicia nenhuma transmissão automaticamente. ',
        youtubeSetupIssueExtraInfoDescription2:
          'A sua câmara Veyra só transmite em direto os jogos aprovados.',
        livestreamingIssue: 'Problema na transmissão',
      },
    },
    notificationsPage: {
      title: 'Não deixe escapar nenhum jogo',
      details: 'Ative as notificações e avisamos quando a câmara precisar da sua atenção.',
      continueButton: 'Continuar',
      allowButton: 'Ativar notificações',
    },
    start: {
      button: 'Começar',
      headline: 'Olá, {{name}}',
      details: 'Vamos configurar a câmara para que esteja pronta a gravar jogos.',
      save: 'Guardar',
    },
    setup: {
      instructionsList1: 'Confirme que a câmara está num local estável e com vista desimpedida para o ',
      instructionsList2: 'Poderá ver através das lentes da câmara para confirmar que está bem posicionada.',
      prepareToAdjust: 'Prepare-se para ajustar a câmara',
      buttonConfirm: 'Continuar',
      indoorDetails: 'Puxe os pinos para fora e incline a câmara até ver o centro do campo.',
      outdoorDetails1:
        'Desaperte o manípulo na lateral da câmara e deslize o trinco para o abrir. Rode a câmara até ver o campo, depois aperte o manípulo e feche o trinco.',
      outdoorDetails2: 'Para evitar vídeos tremidos, confirme que o trinco está bem fechado.',
      fieldLinesDetails1: 'As linhas do campo não devem estar tapadas por pessoas ou equipamento.',
      fieldLinesDetails2:
        'Se as linhas estiverem gastas, pode ter de as pintar novamente ou colocar cones em cada linha de jardas.',
      areFieldLinesVisible: 'As linhas do campo estão visíveis?',
      leftCornerDetails: 'Confirme que não há pessoas nem equipamento a tapar a vista da câmara.',
      isLeftCornerVisible: 'Há alguma coisa a tapar o canto mais próximo ou o mais distante?',
      sidelineDetails1: 'Se não a vir, experimente inclinar a câmara ligeiramente para baixo.',
      sidelineDetails2: 'Se continuar sem a ver, pode ter de montar a câmara noutro local.',
      isSidelineVisible: 'Vê a linha lateral mais próxima?',
      noObstructionsDetails1:
        'A vista da câmara não deve estar tapada por pessoas, faixas, equipamento ou grades.',
      noObstructionsDetails2:
        'Se vir elementos fixos, como grades, pode ter de montar a câmara noutro local.',
      isCameraViewBlocked: 'Há alguma coisa a tapar a vista da câmara?',
      rightCornerDetails: 'Confirme que não há pessoas nem equipamento a tapar a vista da câmara.',
      isRightCornerVisible: 'Há alguma coisa a tapar o canto mais próximo ou o mais distante?',
      confirmCameraSetup: 'Confirmar configuração',
      theImageHas: 'A imagem tem',
      bothImagesHave: 'Ambas as imagens têm',
      three: 'três',
      four: 'quatro',
      five: 'cinco',
      ofThe: 'várias',
      numOfImagesString1: 'As ',
      numOfImagesString2: ' imagens têm',
      aValue: ' vista desimpedida.',
      bValue: 'As linhas do campo estão visíveis ou as linhas de jardas estão marcadas com cones.',
      cValue: 'As linhas laterais estão visíveis.',
      dValue: 'A vista da câmara não está tapada por equipamento ou elementos fixos.',
      completeSetupConfirm: 'Concluir configuração',
      retakeImagesConfirm: 'Captar novas imagens',
      ostrelHasBeenNotified: 'A Ostrel foi avisada',
      waitingForActivationHeader: 'A câmara está quase pronta',
      waitingForActivationDetails1:
        'Estamos a configurar a câmara do nosso lado. Precisamos de 24 horas para garantir que está pronta a filmar.',
      waitingForActivationDetails2: 'Avisamos assim que estiver tudo a postos.',
      unabletoActivateHeader: 'Não conseguimos ativar a câmara',
      unableToActivateDetails: 'Toque no aviso acima para saber como resolver o problema.',
      activationSuccess: 'A ativação está concluída. Obrigado!',
      dayWaitNeeded: 'Precisamos de 24 horas para garantir que a câmara está pronta a filmar.',
      willNotifyOnceReady: 'Não precisa de nos contactar: avisamos quando a câmara estiver pronta.',
      continue: 'Continuar',
      close: 'Fechar',
      pluginCamera: 'Ligue os cabos da câmara',
      tiltCameraUp: 'Incline a câmara toda para cima para ter acesso às portas dos cabos.',
      plugEthernetIntoOrangePort:
        'Ligue o cabo Ethernet à porta laranja “Data” e, em seguida, ligue o cabo de alimentação.',
      tiltCameraDown:
        'Volte a inclinar a câmara para baixo. Se a luz da câmara ficar amarela, aguarde 30 segundos e continue. Se não, toque aqui.',
      tapHere: 'toque aqui',
      activateCamera: 'Ative a câmara',
      connectCameraInstructions1:
        'Siga os passos nos próximos ecrãs para ligar a câmara ao Wi-Fi da Ostrel Veyra.',
      connectCameraInstructions2:
        'Mantenha-se perto da câmara. Depois de estabelecer a ligação, terá de inclinar a câmara para que tenha vista desimpedida para o campo.',
      mountCamera: 'Monte a câmara',
      installCamera: 'Instale a câmara',
      mountIndoorInstructions1: 'Encaixe as abas do suporte nas ranhuras da parte de trás da câmara.',
      mountIndoorInstructions2:
        'Puxe para fora os pinos grandes de ambos os lados da câmara e deslize-a até encaixar por completo no suporte.',
      mountIndoorInstructions3:
        'Já a pode inclinar para cima e para baixo. Quando largar os pinos, fica fixa nessa posição.',
      mountOutdoorInstructions1:
        'Deslize o braço da câmara para a placa de montagem. Fixe-o com as ferragens incluídas. Com o cabo de segurança, prenda a câmara a uma estrutura estável.',
      mountOutdoorInstructions2:
        'Ligue o cabo de alimentação à tomada de parede. Ligue o cabo Ethernet azul à porta “Network” e à tomada de rede na parede.',
      mountOutdoorInstructions3: 'Para o Tembrook, ligue o cabo Ethernet branco à porta “Accessory”.',
      mountOutdoorInstructions4:
        'Para juntar comentários às transmissões em direto, ligue um cabo de áudio de 3,5 mm à porta “Audio In”.',
      installMountIndoorTitle: 'Instale o suporte',
      installMountIndoorInstructions1:
        'Confirme que o local de montagem cumpre os requisitos de altura e distância.',
      installMountIndoorInstructions2: 'Confirme que o suporte está nivelado.',
      installMountIndoorInstructions3:
        'Instale o suporte com as ferragens fornecidas para o material da superfície de montagem.',
      HTActionText: 'requisitos de altura e distância',
      installMountOutdoorTitle: 'Instale a placa de montagem',
      installMountOutdoorInstructions1:
        'Instale a placa numa superfície estável que cumpra os nossos requisitos de altura e distância.',
      installMountOutdoorInstructions2:
        'Use um nível para marcar os pontos a furar. Coloque a placa com a seta pequena a apontar para cima.',
      installMountOutdoorInstructions3: 'Fixe a placa com as ferragens adequadas à superfície de montagem.',
    },
    connection: {
      allow: 'Permitir',
      join: 'Aceder',
      preConnectedNetwork1:
        'Fique junto da câmara e ligue-se à rede Wi-Fi dela. Não precisa de palavra-passe, basta tocar em ',
      preConnectedNetwork2: ' quando lhe for pedido.',
      cantConnectString:
        'Se não conseguir ligar-se, aguarde 60 segundos e tente novamente. Se mesmo assim não funcionar, toque aqui.',
      iosConnectionFailedString1:
        'Para se ligar à câmara, a app Ostrel Veyra precisa de acesso aos dispositivos da sua rede local. Para continuar, permita o acesso à Ostrel Veyra nas definições do telemóvel (Definições > Privacidade e segurança > Rede local).',
      iosConnectionFailedString2: 'Para mais ajuda, visite as nossas páginas de apoio.',
      androidConnectionFailedString1:
        'Não conseguimos verificar a ligação à câmara. Aguarde 60 segundos e tente novamente.',
      androidConnectionFailedString2: 'Para mais ajuda, visite as nossas páginas de apoio.',
      cameraConnectionError: 'Erro de ligação à câmara',
    },
    walkthrough: {
      cameraControls: {
        new: 'Novidade',
        gotIt: 'Percebi',
        adjustTeamsRecorded: 'Escolha as equipas que a câmara grava automaticamente',
        selectYourTeams:
          'Selecione as equipas cujos jogos quer gravar. Pode alterar a seleção e o nome da câmara a qualquer momento nas definições.',
      },
      details: 'Algumas dicas para tirar o máximo partido da câmara.',
    },
  },
  notificationPrompt: {
    title: 'Sempre a par do jogo',
    details: 'Receba notificações em tempo real sobre:',
    continueButtonText: 'Continuar',
    turnOnNotifications: 'Ativar notificações',
    notRightNowButtonText: 'Agora não',
    lowBatteryAlerts: 'Bateria fraca',
    cameraUpdates: 'Atualizações da câmara',
    recordingStatus: 'Estado das gravações',
    schedulingErrors: 'Erros de agendamento',
    gettingStarted: {
      details:
        'Ative as notificações e avisamos antes do jogo se a câmara ou a rede puderem ter problemas a gravar ou a carregar vídeos.',
      title: 'Detete problemas antes do jogo',
    },
  },
  cameraStatus: {
    sections: {
      performance: {
        title: 'Desempenho',
        blocks: {
          battery: {
            label: 'Bateria',
          },
          pleasePlugInExternalBattery: {
            message: 'Para gravar, ligue a câmara à bateria externa.',
          },
          lowBattery: {
            warningMessage: 'Ligue em breve a câmara a uma bateria externa ou à corrente.',
            criticalMessage: 'Ligue já a câmara a uma bateria externa ou à corrente.',
          },
          recordingTime: {
            label: 'Tempo de gravação restante',
            fallbackText: 'Desconhecido',
            units: {
              hours: '\u00a0h',
              minutes: '\u00a0min',
            },
          },
          storage: {
            label: 'Armazenamento',
            fallbackText: 'Desconhecido',
          },
        },
      },
      networkConnection: {
        title: 'Ligação à rede',
        shared: {
          labels: {
            active: 'Em utilização',
          },
        },
        blocks: {
          cellular: {
            labels: {
              connected: 'Ligada aos dados móveis',
              disconnected: 'Sem ligação a dados móveis',
              information: 'A câmara está a usar dados móveis para transmitir em direto ou carregar jogos.',
            },
          },
          connectionInfo: {
            text: {
              noConnection:
                'Para transmitir em direto ou carregar vídeos na Ostrel, ligue a câmara a uma rede ou a um cabo Ethernet.',
            },
          },
          ethernet: {
            labels: {
              connected: 'Ligada por Ethernet',
            },
          },
          quality: {
            label: 'Qualidade da ligação',
            value: {
              strong: 'Boa',
              weak: 'Fraca',
            },
            info: {
              weak: 'Para transmissões em direto de alta qualidade, recomendamos uma boa ligação de rede.',
            },
          },
          wifi: {
            labels: {
              connected: 'Ligada',
            },
            fallbackText: 'Sem ligação Wi-Fi',
            fallbackTextGeneric: 'Sem ligação',
          },
          'header-status': {
            checkingCameraStatus: 'A verificar a câmara',
            cameraConnected: 'Câmara online',
            cameraErrors: 'Erros da câmara',
            noCameraDetected: 'Nenhuma câmara detetada',
            cameraOffline: 'Câmara offline',
          },
        },
      },
    },
    toolbar: {
      ready: 'Câmara pronta',
      notCalibrated: 'Câmara não calibrada',
      recording: 'Câmara a gravar',
    },
  },
  kivoConnectionError: {
    title: 'Resolver problemas de ligação',
    closeAction: 'Fechar',
    retryAction: 'Tentar ligar novamente',
    instructions1: 'Confirme que a câmara já arrancou por completo: pode demorar um minuto.',
    instructions2: 'Aproxime-se da câmara e tente ligar-se novamente.',
    instructions3: 'Se ao fim de cinco minutos ainda não conseguir ligar-se, reinicie a app e a câmara.',
  },
  localNetworkError: {
    title: 'Permita o acesso à rede local',
    primaryAction: 'Ir para as definições',
    secondPrimaryAction: 'Tentar ligar novamente',
    instructions:
      'Para se ligar à câmara, a app Veyra precisa de acesso aos dispositivos da sua rede local. Permita o acesso nas definições do telemóvel (Definições > Ostrel Veyra > Rede local).',
  },
  locationServicesAndroidError: {
    title: 'Ative a localização',
    primaryAction: 'Ir para as definições',
    secondPrimaryAction: 'Tentar ligar novamente',
    instructions:
      'Para se ligar à câmara, a app Veyra precisa de autorização. Permita o acesso nas definições do telemóvel (Definições > Localização > Autorizações de apps > Ostrel Veyra).',
  },
  locationServicesError: {
    title: 'Ative os serviços de localização',
    primaryAction: 'Ir para as definições',
    secondPrimaryAction: 'Tentar ligar novamente',
    instructions:
      'Para se ligar à câmara, a app Veyra precisa de autorização. Permita o acesso nas definições do telemóvel (Definições > Ostrel Veyra > Localização).',
  },
  wifiDisabledError: {
    title: 'Ative o Wi-Fi para se ligar à Veyra',
    primaryAction: 'Definições do telemóvel',
    secondPrimaryAction: 'Tentar ligar novamente',
    instructions: 'Ative o Wi-Fi nas definições do telemóvel e volte à app Ostrel Veyra.',
  },
  manuallyConnectWifiError: {
    title: 'Ligue-se manualmente ao Wi-Fi da Kivo',
    primaryAction: 'Definições do telemóvel',
    secondPrimaryAction: 'Tentar ligar novamente',
    secondaryAction: 'Precisa de mais ajuda?',
    instructions:
      'Para comunicar com a câmara, a app Veyra tem de se ligar à rede Wi-Fi dela. Vá às definições do telemóvel para fazer a ligação.',
  },
  changeWifiStateError: {
    title: 'Deixe a Ostrel Veyra usar o Wi-Fi',
    primaryAction: 'Ir para Apps e notificações',
    secondPrimaryAction: 'Tentar ligar novamente',
    instructions:
      'Para se ligar à câmara, ative a Ostrel Veyra nas definições de controlo de Wi-Fi do telemóvel.',
    instructionsList: {
      line1: '1. Vá a Apps e notificações',
      line2: '2. Toque em Acesso especial a apps e selecione Controlo de Wi-Fi',
      line3: '3. Ative “Ostrel Veyra”',
    },
  },
  allowSuggestedNetworksError: {
    title: 'Permita redes sugeridas',
    primaryAction: 'Tentar ligar novamente',
    instructions:
      'Para se ligar à câmara, vá às definições de notificações do telemóvel e permita as redes Wi-Fi sugeridas.',
  },
  additionalNetworkHelp: {
    title: 'Ajuda para se ligar à Veyra',
    primaryAction: 'Definições do telemóvel',
    secondPrimaryAction: 'Tentar ligar novamente',
    networkPassword: {
      header: 'A rede precisa de palavra-passe?',
      text: 'Não, deve conseguir ligar-se sem palavra-passe. Experimente atualizar as redes próximas, puxando para baixo a lista de redes Wi-Fi.',
    },
    findingNetwork: {
      header: 'Não encontro a rede.',
      text: 'Experimente aproximar-se da câmara Kivo. Confirme que está ligada: a luz da frente deve estar branca.',
    },
  },
  livestreaming: {
    helperText: 'Para transmitir em direto da sua câmara Veyra, associe uma conta do YouTube.',
    termsAndConditions: {
      termsOfService: 'Ao continuar, confirma que tem o direito de transmitir os seus conteúdos em direto.',
      tAndCAlert: 'Condições da transmissão em direto',
      continue: 'Continuar',
      cancel: 'Cancelar',
    },
  },
  onboarding: {
    gettingStarted: {
      title: 'A sua câmara Veyra está pronta a usar',
      description: 'Algumas dicas para começar a usar a Ostrel Veyra.',
      getStarted: 'Começar',
      button: 'Continuar',
    },
    recording: {
      future: {
        title: 'Grave todos os jogos',
        information: `Mantenha atualizado o calendário de cada equipa em ${website} e a sua câmara Veyra faz o resto. Grava todos os jogos em casa, mesmo que adicione ou altere algum.`,
        description: 'Para ver o que vai ser gravado, consulte o calendário na app Ostrel Veyra.',
        button: 'Continuar',
      },
      current: {
        title: 'Grave na hora',
        information: 'Precisa de gravar alguma coisa agora? Toque no botão azul + na app Ostrel Veyra.',
        description:
          'Pode prolongar ou parar uma gravação em curso. Quando terminar, o vídeo vai para a sua biblioteca da Ostrel.',
        button: 'Continuar',
      },
    },
    livestream: {
      base: {
        title: 'Em direto para os seus adeptos com a OstrelTV',
        information:
          'Leve os jogos aos seus adeptos, onde quer que estejam. Com a OstrelTV, as transmissões em direto podem ser gratuitas ou pagas.',
        description:
          'Transmita da forma mais simples ou ligue o seu software de emissão para ter mais opções.',
        button: 'Continuar',
      },
      hasAccount: {
        title: 'Tudo pronto para transmitir em direto no canal',
        information: 'com tecnologia OstrelTV',
        description:
          'Para transmitir um jogo, toque em Transmissão em direto ao configurar a gravação. Ative Transmitir evento em direto e escolha a sua conta OstrelTV.',
      },
      missingAccount: {
        title: 'Configure a transmissão em direto',
        information:
          'A sua escola ainda não tem uma conta OstrelTV. Contacte a Ostrel para obter uma gratuitamente.',
        description:
          'Quando tiver uma conta OstrelTV, pode escolher se quer transmitir cada jogo em direto ao configurar a gravação.',
      },
      learnMore: 'Saber mais',
      continue: 'Continuar',
    },
    useVeyra: {
      title: 'É tudo o que precisa de saber',
      description: `Inicie sessão em ${website} e confirme o calendário de cada equipa, para que a câmara grave à hora certa.`,
      button: 'Começar a usar a Veyra',
    },
    practiceMode: {
      gotIt: 'Percebi',
      startCapturing: 'Grave treinos de vários ângulos',
      recordDrills: 'Grave exercícios e jogos-treino em várias zonas do campo ao mesmo tempo.',
      startRecordingToday:
        'Para começar a gravar hoje, toque no botão azul + no canto inferior direito da app Ostrel Veyra.',
      new: 'Novidade',
      button: 'Continuar',
    },
    kivo: {
      tripodSetup: {
        title: 'Fácil de montar, adapta-se ao seu campo',
        details:
          'Veja o tutorial para saber como posicionar o tripé e fixar a Kivo. Para obter as melhores imagens, mantenha a Kivo de costas para o sol e alinhada com a linha de meio-campo.',
        button: 'Continuar',
      },
      calibration: {
        title: 'Vídeo em HD, sem esperas',
        details:
          'Acabaram-se os longos tempos de processamento. A Kivo tem um processador inteligente com IA. Só tem de alinhar as quatro setas com os cantos do campo e começar a gravar.',
        button: 'Continuar',
      },
      upload: {
        title: 'Carregamento de vídeo rápido e automático',
        details:
          'Com a Kivo ligada ao Wi-Fi, o vídeo começa a ser carregado logo a seguir ao jogo. E o melhor? A Kivo está totalmente integrada com a Ostrel, por isso as gravações vão diretamente para a sua biblioteca da Ostrel.',
        button: 'Continuar',
      },
    },
  },
  buttons: {
    backButton: {
      discardAlert: 'Sair sem guardar?',
      discardAlertPrompt: 'Vai perder as alterações que acabou de fazer.',
      confirmYes: 'Sim',
      confirmNo: 'Não',
    },
    callSupportNavButton: {
      help: 'Ajuda',
      callOstrelSupport: 'Ligar para o apoio Ostrel',
    },
    helpNavButton: {
      help: 'Ajuda',
    },
    learnMoreButton: {
      learnMore: 'Saber mais',
    },
    shareNetworkIssuesButton: {
      veyraMinRequirements: 'Requisitos mínimos da Ostrel Veyra',
      shareNetworkIssues: 'Partilhar problemas de rede',
      reviewNetworkRequirements: 'Verifique os requisitos de rede',
      networkRequirementsNotMet1:
        'Nem todos os nossos requisitos de rede estão cumpridos. Toque aqui para ver os passos que faltam para podermos ativar a câmara por completo.',
      networkRequirementsNotMet2:
        'A partir daí, precisamos de 24 horas para garantir que a câmara está pronta a filmar.',
      close: 'Fechar',
    },
    modalInfoViewButton: {
      okay: 'OK',
    },
    feedbackButton: {
      emailSubject: 'Comentários sobre a Ostrel Veyra',
      emailBody1: 'O que acha da app Ostrel Veyra?',
      emailBody2: 'O que funciona bem para si?',
      emailBody3: 'O que podíamos melhorar?',
      emailBody4: 'Não apague os dados abaixo: ajudam-nos a analisar os problemas que descrever.',
      emailBody5: 'Versão da app: ',
      emailBody6: 'Telemóvel: ',
    },
  },
  shipping: {
    shipped: 'Encomenda enviada',
    onTheWay: 'A sua câmara vai a caminho.',
    havePowerEthernet: 'Confirme que há uma tomada e um cabo Ethernet no local de instalação',
  },
};
