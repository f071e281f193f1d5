/*
 * Checks `signIn` against a mock library that holds one account and refuses to sign in while it
 * has one.
 */
import { googleSignIn } from './googleSignIn';

/** Whoever the library has access for. It keeps that in the keychain. */
let mockKeychain: string | null = null;

jest.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: {
    hasPlayServices: async () => true,
    async signIn() {
      if (mockKeychain) throw new Error('Nobody was asked for an account');
      mockKeychain = 'coach';
      return { type: 'success', data: { serverAuthCode: 'code' } };
    },
    async signOut() {
      mockKeychain = null;
    },
  },
}));

test('a sign-in asks for the account each time, and leaves no access to it on the phone', async () => {
  // Without a sign-out before the question the mock would throw; without one after it, 'coach'
  // would still be there at the end.
  mockKeychain = 'somebody before';
  expect(await googleSignIn.signIn()).toBe('code');
  expect(mockKeychain).toBeNull();
});
