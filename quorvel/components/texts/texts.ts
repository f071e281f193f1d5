/*
 * Supplies the texts of the log-in and support screens by name. Until `setTextLookup` is called,
 * they come from the English tables here; from then on the app's lookup is asked instead, with a
 * key made of the table's prefix and the name. The tables also define the types of the names, so a
 * misspelled name doesn't compile. One module variable holds the lookup for all three text
 * functions.
 */
import { settings } from '@/settings';
import { setTextLookup as setSylvoTextLookup } from '@/sylvo/components/texts/texts';

/** The English texts of the log-in screens, in the form of the app's text tables. */
export const authTexts = {
  server: 'Server',
  email: 'Email',
  password: 'Password',
  noInternet: 'You need to connect to the Internet to Log In.',
  invalidCredentials: "We didn't recognize that email and/or password.",
  unknownError: 'An unknown error occurred please try again.',
  back: 'Back',
  login: 'Log In',
  loginEmailAndPass: 'Log In with Email and Password',
  loggingIn: 'Logging in…',
  welcome: 'Welcome',
  needHelpLoggingIn: 'Need help logging in?',
  loginHelp: 'Login Help',
  passwordReset: 'Password Reset',
  sendPasswordReset: 'Send Password Reset',
  emailHelp: 'Email Help',
  notSureTitle: 'Not sure which email to use?',
  notSureDesc:
    "A coach must first add you to the team's roster and include your email address. You should then receive an email from Ostrel with instructions to set up your account.",
  didntReceiveTitle: "Didn't receive an email from Ostrel?",
  didntReceiveDesc:
    "First things first: check your junk or spam folder. If it's not there, contact your coach to make sure your email was entered correctly on the Ostrel roster.",
  stillHavingTroubleTitle: 'Still having trouble?',
  stillHavingTroubleDesc: `Send us an email at ${settings.supportEmail} and we'll help you get logged in.`,
  resetSuccessful: 'Reset successful, check your email.',
  resetFailed: 'Reset failed, please check your email and try again.',
  resettingPassword: 'Resetting password…',
  backdoorUserID: 'Backdoor User ID',
  backdoor: 'Backdoor',
};

/** What a screen reader says of the log-in's fields. */
export const logInLabels = {
  email: 'Email Input',
  password: 'Password Input',
  logIn: 'Log In Button',
  error: 'Login Error',
};

export const selfServiceTexts = {
  errorMessage:
    "We were unable to connect to Ostrel's Help Center, please check your connection and try again.",
  emailOstrelSupport: 'Email Ostrel Support',
  viewKnowledgeBase: 'View Knowledge Base',
  unableToEmailOstrelSupport: 'Unable to email Ostrel Support. Do you have an email app installed?',
  unableToViewKnowledgeBase: 'Unable to view knowledge base. Do you have a web browser installed?',
};

type AuthText = keyof typeof authTexts;
type LogInLabel = keyof typeof logInLabels;
export type SelfServiceText = keyof typeof selfServiceTexts;
/**
 * Follows the tables by itself: a new entry `hint` in `authTexts` would make `auth.hint` a key
 * that the app's lookup has to accept.
 */
type TextLookup = (
  key: `auth.${AuthText}` | `logInLabels.${LogInLabel}` | `selfService.${SelfServiceText}`,
) => string;

let appLookup: TextLookup | undefined;

/**
 * For the app's start: the framework, and the design system below it, then speak the app's language. Until then
 * they speak English.
 */
export function setTextLookup(lookup: TextLookup & Parameters<typeof setSylvoTextLookup>[0]): void {
  // A plain variable, not React state: this assignment renders nothing again, so a text that was
  // read earlier stays English until it is read anew. Hence the call belongs before the first
  // screen.
  appLookup = lookup;
  setSylvoTextLookup(lookup);
}

export function authText(name: AuthText): string {
  // `authText('login')` gives 'Log In' without a lookup, and the result of
  // `appLookup('auth.login')` with one. Once a lookup is set, its result is returned as it is,
  // with no way back to the English table.
  return appLookup ? appLookup(`auth.${name}`) : authTexts[name];
}

export function logInLabel(name: LogInLabel): string {
  return appLookup ? appLookup(`logInLabels.${name}`) : logInLabels[name];
}

export function selfServiceText(name: SelfServiceText): string {
  return appLookup ? appLookup(`selfService.${name}`) : selfServiceTexts[name];
}
