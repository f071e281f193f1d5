// Android: plain HTTP to the cameras, which have no certificates, and to nothing else.
const fs = require('node:fs');
const path = require('node:path');
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

const forRelease = cameraAddress => `<?xml version="1.0" encoding="utf-8"?>
<network-security-config>
  <base-config cleartextTrafficPermitted="false" />
  <domain-config cleartextTrafficPermitted="true">
    <domain includeSubdomains="false">${cameraAddress}</domain>
  </domain-config>
</network-security-config>
`;

// A development build also loads its code over plain HTTP.
const forDebug = `<?xml version="1.0" encoding="utf-8"?>
<network-security-config>
  <base-config cleartextTrafficPermitted="true" />
</network-security-config>
`;

module.exports = function withCameraNetwork(config, { cameraAddress }) {
  const withManifest = withAndroidManifest(config, modified => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(modified.modResults);
    // Refers to the file written below by its name without the ending. Rename one without the
    // other and the resource can't be found when the app is built.
    application.$['android:networkSecurityConfig'] = '@xml/network_security_config';
    return modified;
  });
  return withDangerousMod(withManifest, [
    'android',
    modified => {
      const sources = path.join(modified.modRequest.platformProjectRoot, 'app/src');
      // Gradle lays a build type's resources over those of main, so both debug variants replace
      // the strict file, and a release build, which has no entry here, keeps it.
      for (const [variant, text] of [
        ['main', forRelease(cameraAddress)],
        ['debug', forDebug],
        ['debugOptimized', forDebug],
      ]) {
        const folder = path.join(sources, variant, 'res/xml');
        fs.mkdirSync(folder, { recursive: true });
        fs.writeFileSync(path.join(folder, 'network_security_config.xml'), text);
      }
      return modified;
    },
  ]);
};
