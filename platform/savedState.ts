/*
 * Keeps texts in the phone's AsyncStorage, each under the very name that the caller gives.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { TextStorage } from './textStorage.types';

export const savedState: TextStorage = {
  read: name => AsyncStorage.getItem(name),
  write: (name, text) => AsyncStorage.setItem(name, text),
  remove: name => AsyncStorage.removeItem(name),
};
