import { settings } from '@/app/settings';
import { sylvoTexts } from '@/sylvo/components/texts/texts';

/** The texts that the login screens, the design system's card group and the self-service help bring along. */
export const frameworkTexts = {
  auth: {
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
  },
  sylvo: sylvoTexts,
  selfService: {
    errorMessage:
      "We were unable to connect to Ostrel's Help Center, please check your connection and try again.",
    emailOstrelSupport: 'Email Ostrel Support',
    viewKnowledgeBase: 'View Knowledge Base',
    unableToEmailOstrelSupport: 'Unable to email Ostrel Support. Do you have an email app installed?',
    unableToViewKnowledgeBase: 'Unable to view knowledge base. Do you have a web browser installed?',
  },
};
