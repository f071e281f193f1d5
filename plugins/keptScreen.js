// Android: what may change while the app's screen stays. Every other change builds it anew, and all that was open in it
// is lost. React Native follows these by itself.
const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const changes = ['density', 'fontScale', 'fontWeightAdjustment', 'colorMode', 'navigation', 'touchscreen'];

module.exports = function withKeptScreen(config) {
  return withAndroidManifest(config, modified => {
    const { $: screen } = AndroidConfig.Manifest.getMainActivityOrThrow(modified.modResults);
    const known = screen['android:configChanges'].split('|');
    screen['android:configChanges'] = [...new Set([...known, ...changes])].join('|');
    return modified;
  });
};
