// Android: the Wi-Fi library's build file asks for the SDK versions without quotes, which Gradle refuses from 9.4 on.
const fs = require('node:fs');
const { withDangerousMod } = require('expo/config-plugins');

module.exports = function withWifiLibraryBuild(config) {
  return withDangerousMod(config, [
    'android',
    modified => {
      const file = require.resolve('react-native-wifi-reborn/android/build.gradle');
      const text = fs.readFileSync(file, 'utf8');
      const mended = text.replace(/safeExtGet\((\w+SdkVersion),/g, "safeExtGet('$1',");
      if (mended !== text) fs.writeFileSync(file, mended);
      return modified;
    },
  ]);
};
