/*
 * Takes version and package id from the app's configuration, and the rest from
 * `applicationScript`.
 */
import configuration from '@/app.config';
import type { Application } from './application.types';

const { version = '', ios } = configuration;

/** What the phone reports of the installed app. */
export const applicationScript = { installedVersion: version, build: '1' };

export const application: Application = {
  version,
  // A getter, so a later change to the script shows; a plain field would keep the first value.
  get installedVersion() {
    return applicationScript.installedVersion;
  },
  get build() {
    return applicationScript.build;
  },
  packageId: ios?.bundleIdentifier ?? '',
};
