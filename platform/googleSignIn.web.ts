/*
 * Plays Google's sign-in from a script: `configure` stores what it is given, and `signIn` turns
 * `answer` into the code, null or an error.
 */
import type { GoogleSignIn, GoogleSignInConfiguration } from './googleSignIn.types';

export const googleSignInScript = {
  /** What comes of Google's pages. */
  answer: 'agrees' as 'agrees' | 'cancels' | 'fails',
  code: 'code-of-the-scripted-phone',
  configuration: undefined as GoogleSignInConfiguration | undefined,
};

export const googleSignIn: GoogleSignIn = {
  async configure(configuration) {
    googleSignInScript.configuration = configuration;
  },

  async signIn() {
    const { answer, code, configuration } = googleSignInScript;
    // Without an earlier `configure` it fails whatever the answer is.
    if (answer === 'fails' || !configuration) throw new Error('Google is out of reach');
    return answer === 'agrees' ? code : null;
  },
};
