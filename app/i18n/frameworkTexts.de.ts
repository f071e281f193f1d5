/*
 * Gives the log-in screens their German wording and passes the other two groups on from British
 * English. Those two are the very objects of the en-GB table, not copies, so a German user sees '3
 * cards with no data' as worded there, and changing them in place would change both languages.
 */
import { settings } from '@/settings';
import { frameworkTexts as english } from './frameworkTexts.en-GB';
import type { FrameworkTexts } from './textTables';

export const frameworkTexts: FrameworkTexts = {
  auth: {
    server: 'Server',
    email: 'E-Mail',
    password: 'Passwort',
    noInternet: 'Zum Anmelden müssen Sie mit dem Internet verbunden sein.',
    invalidCredentials: 'E-Mail-Adresse oder Passwort stimmt nicht.',
    unknownError: 'Ein unbekannter Fehler ist aufgetreten. Bitte versuchen Sie es erneut.',
    back: 'Zurück',
    login: 'Anmelden',
    loginEmailAndPass: 'Mit E-Mail und Passwort anmelden',
    loggingIn: 'Anmeldung läuft\u00a0…',
    welcome: 'Willkommen',
    needHelpLoggingIn: 'Hilfe beim Anmelden?',
    loginHelp: 'Hilfe bei der Anmeldung',
    passwordReset: 'Passwort zurücksetzen',
    sendPasswordReset: 'Reset-E-Mail senden',
    emailHelp: 'Hilfe zur E-Mail-Adresse',
    notSureTitle: 'Sie wissen nicht, welche E-Mail-Adresse Sie verwenden sollen?',
    notSureDesc:
      'Zuerst muss ein Trainer Sie mit Ihrer E-Mail-Adresse in die Teamliste eintragen. Danach erhalten Sie eine E-Mail von Ostrel, in der steht, wie Sie Ihr Konto einrichten.',
    didntReceiveTitle: 'Sie haben keine E-Mail von Ostrel erhalten?',
    didntReceiveDesc:
      'Sehen Sie zuerst in Ihrem Spam-Ordner nach. Wenn die E-Mail dort nicht ist, fragen Sie Ihren Trainer, ob Ihre E-Mail-Adresse in der Teamliste bei Ostrel richtig geschrieben ist.',
    stillHavingTroubleTitle: 'Es klappt immer noch nicht?',
    stillHavingTroubleDesc: `Schreiben Sie uns an ${settings.supportEmail}, dann helfen wir Ihnen bei der Anmeldung.`,
    resetSuccessful: 'E-Mail verschickt. Bitte sehen Sie in Ihrem Postfach nach.',
    resetFailed:
      'Zurücksetzen fehlgeschlagen. Bitte prüfen Sie Ihre E-Mail-Adresse und versuchen Sie es erneut.',
    resettingPassword: 'Passwort wird zurückgesetzt\u00a0…',
    backdoorUserID: 'Backdoor-Benutzer-ID',
    backdoor: 'Backdoor',
  },
  sylvo: english.sylvo,
  selfService: english.selfService,
};
