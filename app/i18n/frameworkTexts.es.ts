/*
 * Provides the Spanish log-in and card group texts and fills the self-service group from the en-GB
 * table. That table, not the plain English one, is the source because it has the shape
 * FrameworkTexts asks for, with the call label and the nested error screen added. Since the
 * borrowed group is shared by reference, it follows each change to the English by itself.
 */
import { settings } from '@/settings';
import { frameworkTexts as english } from './frameworkTexts.en-GB';
import type { FrameworkTexts } from './textTables';

/**
 * Users are addressed as 'tú', so new sentences should keep to 'tienes' and 'inténtalo' rather
 * than the 'usted' forms. 'Hola' as the welcome needs no gender, which 'Bienvenido' would. In the
 * card group the placeholder names must stay untranslated: 'Más {{groupName}}' with the name
 * 'Sprints' reads 'Más Sprints', and 'other' with a count of 5 reads '5 tarjetas'.
 */
export const frameworkTexts: FrameworkTexts = {
  auth: {
    server: 'Servidor',
    email: 'Correo electrónico',
    password: 'Contraseña',
    noInternet: 'Tienes que conectarte a internet para iniciar sesión.',
    invalidCredentials: 'No reconocemos ese correo electrónico o esa contraseña.',
    unknownError: 'Ocurrió un error desconocido. Inténtalo de nuevo.',
    back: 'Atrás',
    login: 'Iniciar sesión',
    loginEmailAndPass: 'Iniciar sesión con correo electrónico y contraseña',
    loggingIn: 'Iniciando sesión…',
    welcome: 'Hola',
    needHelpLoggingIn: '¿Necesitas ayuda para iniciar sesión?',
    loginHelp: 'Ayuda para iniciar sesión',
    passwordReset: 'Restablecer contraseña',
    sendPasswordReset: 'Enviar correo para restablecer',
    emailHelp: 'Ayuda con el correo electrónico',
    notSureTitle: '¿No sabes qué correo electrónico usar?',
    notSureDesc:
      'Primero, un entrenador tiene que añadirte a la lista del equipo con tu dirección de correo electrónico. Después recibirás un correo de Ostrel con instrucciones para configurar tu cuenta.',
    didntReceiveTitle: '¿No recibiste un correo de Ostrel?',
    didntReceiveDesc:
      'Lo primero: revisa tu carpeta de correo no deseado o spam. Si no está ahí, pide a tu entrenador que compruebe que tu correo electrónico esté bien escrito en la lista de Ostrel.',
    stillHavingTroubleTitle: '¿Sigues teniendo problemas?',
    stillHavingTroubleDesc: `Escríbenos a ${settings.supportEmail} y te ayudaremos a iniciar sesión.`,
    resetSuccessful: 'Te enviamos un correo para restablecer tu contraseña.',
    resetFailed: 'No se pudo restablecer. Comprueba tu dirección de correo e inténtalo de nuevo.',
    resettingPassword: 'Restableciendo contraseña…',
    backdoorUserID: 'ID de usuario de Backdoor',
    backdoor: 'Backdoor',
  },
  sylvo: {
    cardGroup: {
      moreCards: 'Más {{groupName}}',
      fewerCards: 'Menos {{groupName}}',
      card: 'tarjeta',
      cards: 'tarjetas',
      numberOfCards: { one: '1 tarjeta', other: '{{count}} tarjetas' },
      cardsWithNoData: { one: '1 tarjeta sin datos', other: '{{count}} tarjetas sin datos' },
    },
  },
  selfService: english.selfService,
};
