/*
 * Takes the phone's facts once, as the module loads; most that the device leaves out become an
 * empty text or 0.
 */
import * as Device from 'expo-device';
import { Platform } from 'react-native';
import type { Os } from './os.types';

export const os: Os = {
  name: Platform.OS === 'android' ? 'android' : 'ios',
  version: String(Platform.Version),
  release: Device.osVersion ?? '',
  apiLevel: Device.platformApiLevel ?? 0,
  maker: Device.manufacturer ?? '',
  model: Device.modelName ?? '',
  modelId: Device.modelId ?? Device.designName ?? '',
};
