import type { GoogleSignIn } from './googleSignIn.types';

// Loaded only when somebody signs in: Android builds don't have its native part, and it fails at once without.
const loadLibrary = (): typeof import('@react-native-google-signin/google-signin') =>
  require('@react-native-google-signin/google-signin');

export const googleSignIn: GoogleSignIn = {
  async configure({ scopes, webClientId, iosClientId }) {
    // Google's own code would end the app.
    if (!webClientId || !iosClientId) throw new Error('This build has no client ids for Google');
    const { GoogleSignin } = loadLibrary();
    GoogleSignin.configure({ scopes, webClientId, iosClientId, offlineAccess: true });
  },

  async signIn() {
    const { GoogleSignin } = loadLibrary();
    await GoogleSignin.signOut();
    await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
    const { type, data } = await GoogleSignin.signIn();
    // Only the server needs the account, and its code stays valid. The phone would keep access even past a log-out.
    await GoogleSignin.signOut();
    if (type === 'cancelled') return null;
    if (!data.serverAuthCode) throw new Error('Google gave no code for the server');
    return data.serverAuthCode;
  },
};
