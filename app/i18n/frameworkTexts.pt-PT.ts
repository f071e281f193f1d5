/*
 * Brings European Portuguese to the log-in and the card group, with the self-service group taken
 * from British English and not from the Brazilian table, which does have it translated. The
 * borrowed group is the same object as in en-GB and should not be modified through this one.
 */
import { settings } from '@/settings';
import { frameworkTexts as english } from './frameworkTexts.en-GB';
import type { FrameworkTexts } from './textTables';

/**
 * Keeps the formal address without a pronoun, as in 'precisa' and 'tente', and the European
 * progressive 'A iniciar sessão…' where Brazil has 'Entrando…'. The card group wording happens to
 * equal the Brazilian, but it is a separate copy, so a change there has to be repeated here. The
 * support address is inserted from settings once, as the module loads.
 */
export const frameworkTexts: FrameworkTexts = {
  auth: {
    server: 'Servidor',
    email: 'E-mail',
    password: 'Palavra-passe',
    noInternet: 'Para iniciar sessão, precisa de ligação à internet.',
    invalidCredentials: 'Não reconhecemos este e-mail ou esta palavra-passe.',
    unknownError: 'Ocorreu um erro desconhecido. Tente novamente.',
    back: 'Voltar',
    login: 'Iniciar sessão',
    loginEmailAndPass: 'Iniciar sessão com e-mail e palavra-passe',
    loggingIn: 'A iniciar sessão…',
    welcome: 'Olá',
    needHelpLoggingIn: 'Precisa de ajuda para iniciar sessão?',
    loginHelp: 'Ajuda para iniciar sessão',
    passwordReset: 'Repor palavra-passe',
    sendPasswordReset: 'Enviar e-mail de reposição',
    emailHelp: 'Ajuda com o e-mail',
    notSureTitle: 'Não sabe que e-mail usar?',
    notSureDesc:
      'Primeiro, um treinador tem de o adicionar ao plantel da equipa com o seu endereço de e-mail. Depois, receberá um e-mail da Ostrel com instruções para configurar a sua conta.',
    didntReceiveTitle: 'Não recebeu um e-mail da Ostrel?',
    didntReceiveDesc:
      'Antes de mais, veja a pasta de lixo ou spam. Se não estiver lá, peça ao seu treinador que confirme se o seu e-mail está bem escrito no plantel da Ostrel.',
    stillHavingTroubleTitle: 'Continua com problemas?',
    stillHavingTroubleDesc: `Escreva-nos para ${settings.supportEmail} e ajudamo-lo a iniciar sessão.`,
    resetSuccessful: 'Enviámos-lhe um e-mail de reposição.',
    resetFailed: 'A reposição falhou. Confirme o endereço de e-mail e tente novamente.',
    resettingPassword: 'A repor a palavra-passe…',
    backdoorUserID: 'ID de utilizador do backdoor',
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
  selfService: english.selfService,
};
