/*
 * Covers each group in Brazilian Portuguese, so no English table is imported. It is kept apart
 * from the European Portuguese table because the vocabulary differs, for example 'senha' here and
 * 'palavra-passe' there, or 'elenco' and 'plantel' for the team list. A correction in one seldom
 * fits the other as it stands.
 */
import { settings } from '@/settings';
import type { FrameworkTexts } from './textTables';

/**
 * Used twice below, for the group's own error message and for the error screen's, so one edit
 * changes both. As a const it must come before the table, which reads it at load time.
 */
const helpCenterUnreachable =
  'Não foi possível conectar à Central de Ajuda da Ostrel. Verifique sua conexão e tente novamente.';

/**
 * The user is 'você', and log-in is 'Entrar' throughout, matching the Brazilian entry in
 * frameworkLabels. In the card group, 'other' with a count of 8 gives '8 cartões sem dados'; the
 * 'one' form spells out its 1 and has no placeholder. The self-service texts are written out in
 * full, so the call label and the nested error screen need their own Portuguese here.
 */
export const frameworkTexts: FrameworkTexts = {
  auth: {
    server: 'Servidor',
    email: 'E-mail',
    password: 'Senha',
    noInternet: 'Você precisa se conectar à internet para entrar.',
    invalidCredentials: 'Não reconhecemos esse e-mail e/ou essa senha.',
    unknownError: 'Ocorreu um erro desconhecido. Tente novamente.',
    back: 'Voltar',
    login: 'Entrar',
    loginEmailAndPass: 'Entrar com e-mail e senha',
    loggingIn: 'Entrando…',
    welcome: 'Boas-vindas',
    needHelpLoggingIn: 'Precisa de ajuda para entrar?',
    loginHelp: 'Ajuda para entrar',
    passwordReset: 'Redefinição de senha',
    sendPasswordReset: 'Enviar e-mail de redefinição',
    emailHelp: 'Ajuda com o e-mail',
    notSureTitle: 'Não sabe qual e-mail usar?',
    notSureDesc:
      'Primeiro, um treinador precisa adicionar você ao elenco da equipe e incluir seu endereço de e-mail. Depois, você receberá um e-mail da Ostrel com instruções para configurar sua conta.',
    didntReceiveTitle: 'Não recebeu um e-mail da Ostrel?',
    didntReceiveDesc:
      'Antes de tudo, verifique sua pasta de spam ou lixo eletrônico. Se o e-mail não estiver lá, peça ao seu treinador para confirmar se o seu endereço foi digitado corretamente no elenco da Ostrel.',
    stillHavingTroubleTitle: 'Ainda está com problemas?',
    stillHavingTroubleDesc: `Envie um e-mail para ${settings.supportEmail} e ajudaremos você a entrar.`,
    resetSuccessful: 'Redefinição concluída. Verifique seu e-mail.',
    resetFailed: 'Falha na redefinição. Verifique seu e-mail e tente novamente.',
    resettingPassword: 'Redefinindo a senha…',
    backdoorUserID: 'ID de usuário do backdoor',
    backdoor: 'Backdoor',
  },
  sylvo: {
    cardGroup: {
      moreCards: 'Mais {{groupName}}',
      fewerCards: 'Menos {{groupName}}',
      card: 'cartão',
      cards: 'cartões',
      numberOfCards: { one: '1 cartão', other: '{{count}} cartões' },
      cardsWithNoData: { one: '1 cartão sem dados', other: '{{count}} cartões sem dados' },
    },
  },
  selfService: {
    errorMessage: helpCenterUnreachable,
    emailOstrelSupport: 'Enviar e-mail ao suporte da Ostrel',
    viewKnowledgeBase: 'Ver a base de conhecimento',
    unableToEmailOstrelSupport:
      'Não foi possível enviar um e-mail ao suporte da Ostrel. Você tem um aplicativo de e-mail instalado?',
    unableToViewKnowledgeBase:
      'Não foi possível abrir a base de conhecimento. Você tem um navegador instalado?',
    callOstrelSupport: 'Ligar para o suporte da Ostrel',
    errorScreen: { errorMessage: helpCenterUnreachable },
  },
};
