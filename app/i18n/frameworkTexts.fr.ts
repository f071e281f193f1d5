/*
 * Carries all three groups in French and takes nothing from the English tables. A change to an
 * English wording therefore has no effect here and has to be carried over by hand. What the
 * compiler does catch is a key that FrameworkTexts requires and this object lacks.
 */
import { settings } from '@/settings';
import type { FrameworkTexts } from './textTables';

/**
 * One sentence serves both the general error message and the one nested under errorScreen, just as
 * the en-GB table uses a single text for the two. It has to stand above the table, because the
 * object reads it as soon as the module loads and a const cannot be read before its declaration.
 */
const helpCenterUnreachable =
  'Impossible de joindre le centre d’aide d’Ostrel. Vérifiez votre connexion, puis réessayez.';

/**
 * Apostrophes are the curly ’ and so can stand inside single-quoted strings; a straight one, as in
 * d'aide, would end the string early. The sentence with the support address uses backticks because
 * it inserts a setting. The user is 'vous' throughout. The colon in 'Voir plus : {{groupName}}'
 * spares the group name any article or agreement.
 */
export const frameworkTexts: FrameworkTexts = {
  auth: {
    server: 'Serveur',
    email: 'E-mail',
    password: 'Mot de passe',
    noInternet: 'Vous devez avoir accès à Internet pour vous connecter.',
    invalidCredentials: 'Nous ne reconnaissons pas cette adresse e-mail ou ce mot de passe.',
    unknownError: 'Une erreur inconnue est survenue. Réessayez.',
    back: 'Retour',
    login: 'Se connecter',
    loginEmailAndPass: 'Se connecter par e-mail et mot de passe',
    loggingIn: 'Connexion…',
    welcome: 'Bienvenue',
    needHelpLoggingIn: 'Besoin d’aide pour vous connecter ?',
    loginHelp: 'Aide à la connexion',
    passwordReset: 'Mot de passe oublié ?',
    sendPasswordReset: 'Réinitialiser le mot de passe',
    emailHelp: 'Aide sur l’adresse e-mail',
    notSureTitle: 'Vous ne savez pas quelle adresse e-mail utiliser ?',
    notSureDesc:
      'Un entraîneur doit d’abord vous ajouter à l’effectif de l’équipe, avec votre adresse e-mail. Vous recevrez ensuite un e-mail d’Ostrel qui vous explique comment créer votre compte.',
    didntReceiveTitle: 'Vous n’avez pas reçu d’e-mail d’Ostrel ?',
    didntReceiveDesc:
      'Regardez d’abord dans vos courriers indésirables (spam). Si l’e-mail n’y est pas, demandez à votre entraîneur de vérifier l’adresse e-mail saisie dans l’effectif sur Ostrel.',
    stillHavingTroubleTitle: 'Toujours un problème ?',
    stillHavingTroubleDesc: `Écrivez-nous à ${settings.supportEmail} et nous vous aiderons à vous connecter.`,
    resetSuccessful: 'C’est fait ! Consultez vos e-mails.',
    resetFailed: 'La réinitialisation a échoué. Vérifiez votre adresse e-mail, puis réessayez.',
    resettingPassword: 'Réinitialisation…',
    backdoorUserID: 'ID utilisateur backdoor',
    backdoor: 'Backdoor',
  },
  sylvo: {
    cardGroup: {
      moreCards: 'Voir plus : {{groupName}}',
      fewerCards: 'Voir moins : {{groupName}}',
      card: 'carte',
      cards: 'cartes',
      numberOfCards: { one: '1 carte', other: '{{count}} cartes' },
      cardsWithNoData: { one: '1 carte sans données', other: '{{count}} cartes sans données' },
    },
  },
  selfService: {
    errorMessage: helpCenterUnreachable,
    emailOstrelSupport: 'Écrire à l’assistance Ostrel',
    viewKnowledgeBase: 'Voir la base de connaissances',
    unableToEmailOstrelSupport:
      'Impossible d’écrire à l’assistance Ostrel. Avez-vous installé une application de messagerie ?',
    unableToViewKnowledgeBase:
      'Impossible d’afficher la base de connaissances. Avez-vous installé un navigateur web ?',
    callOstrelSupport: 'Appeler l’assistance Ostrel',
    errorScreen: { errorMessage: helpCenterUnreachable },
  },
};
