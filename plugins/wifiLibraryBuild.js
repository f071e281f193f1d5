// Android: the Wi-Fi library's build file asks for the SDK versions without quotes, which Gradle refuses from 9.4 on.
const fs = require('node:fs');
const path = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

module.exports = function withWifiLibraryBuild(config) {
  return withDangerousMod(config, [
    'android',
    modified => {
      const library = path.dirname(require.resolve('react-native-wifi-reborn/package.json'));
      const file = path.join(library, 'android/build.gradle');
      // A later version may have it in another language, which needs the quotes anyway.
      if (!fs.existsSync(file)) return modified;
      const text = fs.readFileSync(file, 'utf8');
      const mended = text.replace(/safeExtGet\((\w+SdkVersion),/g, "safeExtGet('$1',");
      if (mended !== text) fs.writeFileSync(file, mended);
      return modified;
    },
  ]);
};
