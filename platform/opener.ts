import { Linking, Share } from 'react-native';
import type { Opener } from './opener.types';
import { os } from './os';
import { telephoneLink } from './telephoneLink';

const androidSettings = {
  wifi: 'android.settings.WIFI_SETTINGS',
  location: 'android.settings.LOCATION_SOURCE_SETTINGS',
  apps: 'android.settings.APPLICATION_SETTINGS',
};

export const opener: Opener = {
  async open(url) {
    await Linking.openURL(url);
  },

  canOpen: url => Linking.canOpenURL(url),

  call: phoneNumber => opener.open(telephoneLink(phoneNumber)),

  openSettings(page) {
    if (page === 'app' || os.name === 'ios') return Linking.openSettings();
    return Linking.sendIntent(androidSettings[page]);
  },

  async share(content, options) {
    const { action, activityType } = await Share.share(content, options);
    return { isShared: action === Share.sharedAction, app: activityType ?? undefined };
  },
};
