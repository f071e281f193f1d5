import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';

const cameraAddress = process.env.EXPO_PUBLIC_CAMERA_ADDRESS || '192.168.4.1';
/** The links by which Google's pages return to the app: its id there, turned round. */
const googleScheme =
  process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID?.split('.').reverse().join('.') || undefined;
const background = '#101417';

const whyLocation =
  'Your phone tells apps which Wi-Fi it is on only if they may use your location. Veyra needs it to connect to your camera.';

/** What the phone asks in the app's name, in the app's other languages. */
const locales = Object.fromEntries(
  ['de', 'es', 'fr', 'it', 'pt-PT'].map(language => [language, `./app/i18n/phoneQuestions.${language}.json`]),
);

const config: ExpoConfig = {
  name: 'Veyra',
  slug: 'veyra',
  version,
  icon: './assets/icon.png',
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  backgroundColor: background,
  platforms: ['android', 'ios', 'web'],
  locales,

  android: {
    package: 'com.ostrel.veyra',
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE || undefined,
    adaptiveIcon: {
      foregroundImage: './assets/adaptive-icon.png',
      monochromeImage: './assets/monochrome-icon.png',
      backgroundColor: background,
    },
    permissions: [
      'ACCESS_NETWORK_STATE',
      'CHANGE_NETWORK_STATE',
      // Joining a camera's Wi-Fi, and reading which network the phone is on, which Android counts as location.
      'ACCESS_WIFI_STATE',
      'CHANGE_WIFI_STATE',
      'ACCESS_COARSE_LOCATION',
      'ACCESS_FINE_LOCATION',
      'POST_NOTIFICATIONS',
    ],
    // Brought along by the project template and by libraries; the app needs none of them.
    blockedPermissions: [
      'READ_EXTERNAL_STORAGE',
      'RECEIVE_BOOT_COMPLETED',
      'SYSTEM_ALERT_WINDOW',
      'WRITE_EXTERNAL_STORAGE',
    ].map(name => `android.permission.${name}`),
  },

  ios: {
    bundleIdentifier: 'com.ostrel.veyra',
    scheme: googleScheme,
    supportsTablet: true,
    // Without it iPads refuse to keep a screen upright.
    requireFullScreen: true,
    entitlements: {
      'com.apple.developer.networking.HotspotConfiguration': true,
      'com.apple.developer.networking.wifi-info': true,
    },
    infoPlist: {
      NSLocationWhenInUseUsageDescription: whyLocation,
      NSLocalNetworkUsageDescription:
        'Veyra talks to your camera directly when you stand beside it, even without internet.',
      // Apple wants these two because the live view's library could use either. The app never does.
      NSCameraUsageDescription: 'Veyra shows the pictures of your sports camera, not of your phone.',
      NSMicrophoneUsageDescription: 'Veyra never listens through your phone.',
      // The cameras answer over plain HTTP on their own Wi-Fi.
      NSAppTransportSecurity: {
        NSAllowsLocalNetworking: true,
        NSExceptionDomains: { [cameraAddress]: { NSExceptionAllowsInsecureHTTPLoads: true } },
      },
      LSApplicationQueriesSchemes: ['itms-apps', 'mailto', 'tel', 'telprompt'],
    },
  },

  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png', backgroundColor: background },

  plugins: [
    // A phone that lets people choose a language for each app offers these. With a country where a text table has one.
    [
      'expo-localization',
      {
        supportedLocales: {
          ios: ['en', ...Object.keys(locales)],
          android: ['en', 'de-DE', 'es', 'fr', 'it-IT', 'pt-PT'],
        },
      },
    ],
    ['expo-secure-store', { faceIDPermission: false }],
    ['./plugins/cameraNetwork.js', { cameraAddress }],
    ['./plugins/openableLinks.js', { schemes: ['mailto', 'market', 'tel'] }],
    './plugins/wifiLibraryBuild.js',
    './plugins/keptScreen.js',
    // iOS 27 ends apps without it at once. Expo 58 brings it along.
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
    [
      'expo-location',
      {
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        // Apple wants this one too, because the library could look. The app never does.
        motionUsagePermission: 'Veyra never looks at how your phone moves.',
      },
    ],
    ['expo-notifications', { icon: './assets/notification-icon.png', color: '#ff6300' }],
    [
      'expo-splash-screen',
      { image: './assets/splash-icon.png', imageWidth: 160, backgroundColor: background },
    ],
  ],

  experiments: { reactCompiler: true },
};

export default config;
