import * as SecureStore from 'expo-secure-store';
import type { TextStorage } from './textStorage.types';

// The app also starts while the phone is locked, and a login that can't be read then would be lost.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

export const secureStorage: TextStorage = {
  read: name => SecureStore.getItemAsync(name, options),
  write: (name, text) => SecureStore.setItemAsync(name, text, options),
  remove: name => SecureStore.deleteItemAsync(name, options),
};
