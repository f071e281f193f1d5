import { startActivityAsync } from 'expo-intent-launcher';
import { Linking, Share } from 'react-native';
import type { Opener } from './opener.types';
import { os } from './os';
import { telephoneLink } from './telephoneLink';

const androidSettings = {
  wifi: 'android.settings.WIFI_SETTINGS',
  location: 'android.settings.LOCATION_SOURCE_SETTINGS',
  apps: 'android.settings.APPLICATION_SETTINGS',
};

/** Otherwise the page would lie over the app until somebody closes it. */
const FLAG_ACTIVITY_NEW_TASK = 0x10000000;

export const opener: Opener = {
  async open(url) {
    await Linking.openURL(url);
  },

  canOpen: url => Linking.canOpenURL(url),

  call: phoneNumber => opener.open(telephoneLink(phoneNumber)),

  openSettings(page) {
    if (page === 'app' || os.name === 'ios') return Linking.openSettings();
    return page === 'apps' ? openAppDashboard() : Linking.sendIntent(androidSettings[page]);
  },

  async share(content, options) {
    const { action, activityType } = await Share.share(content, options);
    return { isShared: action === Share.sharedAction, app: activityType ?? undefined };
  },
};

/** The page with the special access of apps. Some makers close it to other apps, but not their list of apps. */
async function openAppDashboard() {
  try {
    await startActivityAsync('android.intent.action.MAIN', {
      packageName: 'com.android.settings',
      className: 'com.android.settings.Settings$AppDashboardActivity',
      flags: FLAG_ACTIVITY_NEW_TASK,
    });
  } catch {
    await Linking.sendIntent(androidSettings.apps);
  }
}
