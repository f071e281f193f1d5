/*
 * Describes the app from its Expo configuration and from what the phone reports. Native values
 * that are null become empty texts, and `version` falls back to the installed one.
 */
import { applicationId, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';
import type { Application } from './application.types';

const installedVersion = nativeApplicationVersion ?? '';

export const application: Application = {
  version: Constants.expoConfig?.version ?? installedVersion,
  installedVersion,
  build: nativeBuildVersion ?? '',
  packageId: applicationId ?? '',
};
