/*
 * Sets out the Dutch log-in and card group texts and reuses the self-service group of the en-GB
 * table. The reuse is a reference to the same object: English rewording arrives without an edit,
 * and a Dutch version has to be a new object in its place.
 */
import { settings } from '@/settings';
import { frameworkTexts as english } from './frameworkTexts.en-GB';
import type { FrameworkTexts } from './textTables';

/**
 * Addresses the user as 'je', never 'u'. The help sentence gets the support address from settings
 * at load time, so the address is not to be typed into the translation. 'Inloggen' is the same
 * word that frameworkLabels speaks for Dutch. Keep {{groupName}} and {{count}} as they are, since
 * only the words around them are translated: a count of 6 makes '6 kaarten zonder gegevens'.
 */
export const frameworkTexts: FrameworkTexts = {
  auth: {
    server: 'Server',
    email: 'E-mailadres',
    password: 'Wachtwoord',
    noInternet: 'Je hebt een internetverbinding nodig om in te loggen.',
    invalidCredentials: 'We herkennen dit e-mailadres of wachtwoord niet.',
    unknownError: 'Er is een onbekende fout opgetreden. Probeer het opnieuw.',
    back: 'Terug',
    login: 'Inloggen',
    loginEmailAndPass: 'Inloggen met e-mailadres en wachtwoord',
    loggingIn: 'Bezig met inloggen…',
    welcome: 'Welkom',
    needHelpLoggingIn: 'Hulp nodig bij het inloggen?',
    loginHelp: 'Hulp bij inloggen',
    passwordReset: 'Wachtwoord herstellen',
    sendPasswordReset: 'Herstelmail versturen',
    emailHelp: 'Hulp bij je e-mailadres',
    notSureTitle: 'Weet je niet welk e-mailadres je moet gebruiken?',
    notSureDesc:
      'Een coach moet je eerst met je e-mailadres aan de teamlijst van het team toevoegen. Daarna krijg je een e-mail van Ostrel waarin staat hoe je je account instelt.',
    didntReceiveTitle: 'Geen e-mail van Ostrel gekregen?',
    didntReceiveDesc:
      'Kijk eerst in je map met ongewenste e-mail of spam. Staat de e-mail daar niet, vraag dan je coach of je e-mailadres goed in de teamlijst van Ostrel staat.',
    stillHavingTroubleTitle: 'Lukt het nog steeds niet?',
    stillHavingTroubleDesc: `Stuur een e-mail naar ${settings.supportEmail}, dan helpen we je met inloggen.`,
    resetSuccessful: 'Herstellen gelukt, kijk in je e-mail.',
    resetFailed: 'Herstellen mislukt. Controleer je e-mailadres en probeer het opnieuw.',
    resettingPassword: 'Wachtwoord wordt hersteld…',
    backdoorUserID: 'Backdoor-gebruikers-ID',
    backdoor: 'Backdoor',
  },
  sylvo: {
    cardGroup: {
      moreCards: 'Meer {{groupName}}',
      fewerCards: 'Minder {{groupName}}',
      card: 'kaart',
      cards: 'kaarten',
      numberOfCards: { one: '1 kaart', other: '{{count}} kaarten' },
      cardsWithNoData: { one: '1 kaart zonder gegevens', other: '{{count}} kaarten zonder gegevens' },
    },
  },
  selfService: english.selfService,
};
