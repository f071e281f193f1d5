/*
 * Holds Italian wording for the log-in and the card group, and hands the self-service group
 * through from British English unchanged. The three parts meet in one object of type
 * FrameworkTexts, so code that reads it need not know which of them are translated.
 */
import { settings } from '@/settings';
import { frameworkTexts as english } from './frameworkTexts.en-GB';
import type { FrameworkTexts } from './textTables';

/**
 * The tone is the informal 'tu', as in 'Riprova' and 'Controlla'. 'Accedi' is also the log-in word
 * in the Italian part of frameworkLabels, so change both together to keep what is read and what is
 * spoken alike. Curly apostrophes, as in 'l’accesso', do not end the single-quoted string. With a
 * count of 2, 'other' gives '2 schede'.
 */
export const frameworkTexts: FrameworkTexts = {
  auth: {
    server: 'Server',
    email: 'E-mail',
    password: 'Password',
    noInternet: 'Per accedere serve una connessione a internet.',
    invalidCredentials: 'Non riconosciamo questa e-mail o questa password.',
    unknownError: 'Si è verificato un errore sconosciuto. Riprova.',
    back: 'Indietro',
    login: 'Accedi',
    loginEmailAndPass: 'Accedi con e-mail e password',
    loggingIn: 'Accesso in corso…',
    welcome: 'Ciao',
    needHelpLoggingIn: 'Ti serve aiuto per accedere?',
    loginHelp: 'Aiuto per l’accesso',
    passwordReset: 'Reimposta password',
    sendPasswordReset: 'Invia e-mail di ripristino',
    emailHelp: 'Aiuto per l’e-mail',
    notSureTitle: 'Non sai quale e-mail usare?',
    notSureDesc:
      'Prima un allenatore deve aggiungerti alla rosa della squadra con il tuo indirizzo e-mail. Poi riceverai un’e-mail da Ostrel con le istruzioni per configurare il tuo account.',
    didntReceiveTitle: 'Non hai ricevuto l’e-mail di Ostrel?',
    didntReceiveDesc:
      'Per prima cosa controlla la posta indesiderata o lo spam. Se non è lì, chiedi al tuo allenatore di verificare che la tua e-mail sia scritta bene nella rosa su Ostrel.',
    stillHavingTroubleTitle: 'Hai ancora problemi?',
    stillHavingTroubleDesc: `Scrivici a ${settings.supportEmail} e ti aiuteremo ad accedere.`,
    resetSuccessful: 'Fatto! Controlla la posta.',
    resetFailed: 'Ripristino non riuscito. Controlla l’indirizzo e-mail e riprova.',
    resettingPassword: 'Ripristino della password…',
    backdoorUserID: 'ID utente backdoor',
    backdoor: 'Backdoor',
  },
  sylvo: {
    cardGroup: {
      moreCards: 'Più {{groupName}}',
      fewerCards: 'Meno {{groupName}}',
      card: 'scheda',
      cards: 'schede',
      numberOfCards: { one: '1 scheda', other: '{{count}} schede' },
      cardsWithNoData: { one: '1 scheda senza dati', other: '{{count}} schede senza dati' },
    },
  },
  selfService: english.selfService,
};
