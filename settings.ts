/**
 * Everything that differs between builds, read from the build's environment.
 *
 * Each variable must be written out as `process.env.EXPO_PUBLIC_…`: the bundler replaces exactly
 * that text with its value. `.env.example` explains them one by one.
 */
export const settings = {
  /** Both cloud addresses end with "/"; the production host begins with "www.". */
  productionBaseUrl: process.env.EXPO_PUBLIC_PRODUCTION_BASE_URL || 'https://www.ostrel.example/',
  testBaseUrl: process.env.EXPO_PUBLIC_TEST_BASE_URL || 'https://app.vorn.example/',
  testDomain: process.env.EXPO_PUBLIC_TEST_DOMAIN || 'vorn.example',
  /** A label that a test host may carry directly in front of the test domain. */
  testDomainLabel: process.env.EXPO_PUBLIC_TEST_DOMAIN_LABEL || 'vpc2',

  cameraAddress: process.env.EXPO_PUBLIC_CAMERA_ADDRESS || '192.168.4.1',
  cameraSsid: process.env.EXPO_PUBLIC_CAMERA_SSID || 'OSTREL-VEYRA',
  portableCameraSsidPrefix: process.env.EXPO_PUBLIC_PORTABLE_CAMERA_SSID_PREFIX || 'OSTREL-',

  /** Shared with the cameras. They have no default: without them no camera lets the app in. */
  cameraPassphrase: process.env.EXPO_PUBLIC_CAMERA_PASSPHRASE || '',
  cameraTokenKey: process.env.EXPO_PUBLIC_CAMERA_TOKEN_KEY || '',
  cameraWifiPasswordKey: process.env.EXPO_PUBLIC_CAMERA_WIFI_PASSWORD_KEY || '',

  /** Amazon's cloud, which a portable camera's live view goes through. A region's hosts end with it. */
  awsDomain: process.env.EXPO_PUBLIC_AWS_DOMAIN || 'amazonaws.com',

  /** How Google knows the cloud and the iPhone app. Without them no YouTube account can be linked on iPhones. */
  googleWebClientId: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID || '',
  googleIosClientId: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID || '',

  /** Crash reports are off without it. */
  crashReportingDsn: process.env.EXPO_PUBLIC_CRASH_REPORTING_DSN || '',

  analyticsCollector: process.env.EXPO_PUBLIC_ANALYTICS_COLLECTOR || 'https://collector.ostrel.example',
  testAnalyticsCollector:
    process.env.EXPO_PUBLIC_TEST_ANALYTICS_COLLECTOR || 'https://collector.vorn.example',
  videoViewEventSchema:
    process.env.EXPO_PUBLIC_VIDEO_VIEW_EVENT_SCHEMA || 'iglu:example.ostrel/video_view/jsonschema/1-0-0',

  /** The app's page in each store: in the store's own app, and on the web. */
  appStoreLink: process.env.EXPO_PUBLIC_APP_STORE_LINK || 'itms-apps://apps.apple.com/app/id0000000000',
  appStorePage: process.env.EXPO_PUBLIC_APP_STORE_PAGE || 'https://apps.apple.com/app/id0000000000',
  playStoreLink: process.env.EXPO_PUBLIC_PLAY_STORE_LINK || 'market://details?id=com.ostrel.veyra',
  playStorePage:
    process.env.EXPO_PUBLIC_PLAY_STORE_PAGE ||
    'https://play.google.com/store/apps/details?id=com.ostrel.veyra',

  /** Where the films lie that show how a camera is set up; ends with "/". */
  tutorialVideos: process.env.EXPO_PUBLIC_TUTORIAL_VIDEOS || 'https://videos.ostrel.example/tutorials/',

  /** The help centre that is shown inside the app. */
  supportPage: process.env.EXPO_PUBLIC_SUPPORT_PAGE || 'https://help.ostrel.example/',
  /** Articles for everybody, opened in the phone's browser. */
  supportSite: process.env.EXPO_PUBLIC_SUPPORT_SITE || 'https://support.ostrel.example/',
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL || 'support@ostrel.example',
  supportPhoneNumber: process.env.EXPO_PUBLIC_SUPPORT_PHONE_NUMBER || '+1 (555) 010-0100',
  platinumSupportPhoneNumber: process.env.EXPO_PUBLIC_PLATINUM_SUPPORT_PHONE_NUMBER || '+1 (555) 010-0199',
} as const;
