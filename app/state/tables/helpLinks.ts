/*
 * Builds the absolute addresses of help pages while the module loads, out of
 * `settings.productionBaseUrl` and a path. `page` joins the two, and the other three helpers call
 * it and append a query that names the campaign. The constants are finished strings, so a base
 * that changes after loading doesn't reach them. The helpers may stand below the constants that
 * call them because function declarations are hoisted; as `const` arrows they would throw at the
 * first call.
 */
import { settings } from '@/settings';

/** Pages of the maker's public site that the app opens. */

export const VEYRA_SUPPORT_URL = page('support/veyra');
/**
 * The second argument goes into `utm_content`, not into the path: this address ends in
 * `support/veyra/kivo?utm_medium=app&utm_source=veyra-app&utm_campaign=kivo&utm_content=support`.
 */
export const KIVO_SUPPORT_HELP_URL = portablePage('support/veyra/kivo', 'support');
export const VEYRA_SUPPORT_LIVESTREAM_URL = page('blog/a-beginners-guide-to-ostrel-streaming');
/**
 * Leads to the same page as `VEYRA_WHAT_YOU_WILL_NEED_INDOOR_HELP_URL`, but without a query, so
 * visits through it don't count towards the onboarding campaign.
 */
export const VEYRA_INSTALLATION_HELP_URL = page('support/veyra/indoor/prep-for-install/what-youll-need');
export const VEYRA_INSTALL_INDOOR_HELP_URL = onboardingPage('support/veyra/indoor/install-ostrel-veyra');
export const VEYRA_INSTALL_OUTDOOR_HELP_URL = onboardingPage('support/veyra/outdoor/install-ostrel-veyra');
export const VEYRA_ACTIVATE_INDOOR_HELP_URL = onboardingPage(
  'support/veyra/indoor/install-ostrel-veyra/activate-your-camera',
);
export const VEYRA_ACTIVATE_OUTDOOR_HELP_URL = onboardingPage(
  'support/veyra/outdoor/install-ostrel-veyra/activate-your-camera',
);
export const VEYRA_COMPLETE_YOUR_ACTIVATION_OUTDOOR_HELP_URL = onboardingPage(
  'support/veyra/outdoor/install-ostrel-veyra/complete-your-activation',
);
export const VEYRA_INSTALL_YOUR_CAMERA_INDOOR_HELP_URL = onboardingPage(
  'support/veyra/indoor/install-ostrel-veyra/install-your-camera',
);
export const VEYRA_INSTALL_YOUR_CAMERA_OUTDOOR_HELP_URL = onboardingPage(
  'support/veyra/outdoor/install-ostrel-veyra/install-your-camera',
);
export const GETTING_STARTED_INSTALL_CAMERA_URL = page('support/veyra/getting-started/install-your-camera');
export const VEYRA_MOUNT_INDOOR_HELP_URL = onboardingPage(
  'support/veyra/indoor/install-ostrel-veyra/install-your-mount',
);
export const VEYRA_MOUNT_OUTDOOR_HELP_URL = onboardingPage(
  'support/veyra/outdoor/install-ostrel-veyra/install-your-mount',
);
export const VEYRA_WHAT_YOU_WILL_NEED_INDOOR_HELP_URL = onboardingPage(
  'support/veyra/indoor/prep-for-install/what-youll-need',
);
export const VEYRA_WHAT_YOU_WILL_NEED_OUTDOOR_HELP_URL = onboardingPage(
  'support/veyra/outdoor/prep-for-install/what-youll-need',
);
export const VEYRA_PLACEMENT_REQUIREMENTS_INDOOR_HELP_URL = onboardingPage(
  'support/veyra/indoor/prep-for-install/placement-requirements',
);
export const VEYRA_PLACEMENT_REQUIREMENTS_OUTDOOR_HELP_URL = onboardingPage(
  'support/veyra/outdoor/prep-for-install/placement-requirements',
);
export const VEYRA_INDOOR_TECHNICAL_REQUIREMENTS_URL = page(
  'support/veyra/indoor/prep-for-install/technical-requirements',
);
export const VEYRA_OUTDOOR_TECHNICAL_REQUIREMENTS_URL = page(
  'support/veyra/outdoor/prep-for-install/technical-requirements',
);
/**
 * The path is that of `VEYRA_OUTDOOR_TECHNICAL_REQUIREMENTS_URL` and only the query differs, so
 * both must change when the page moves.
 */
export const VEYRA_OUTDOOR_TECHNICAL_REQUIREMENTS_URL_WITH_UTM = onboardingPage(
  'support/veyra/outdoor/prep-for-install/technical-requirements',
);
export const VEYRA_INDOOR_NETWORK_TROUBLESHOOTING = page(
  'support/veyra/indoor/troubleshooting/network-troubleshooting',
);
export const VEYRA_OUTDOOR_NETWORK_TROUBLESHOOTING = page(
  'support/veyra/outdoor/troubleshooting/network-troubleshooting',
);
/**
 * Shares its path with `VEYRA_INDOOR_NETWORK_TROUBLESHOOTING` in the same way.
 */
export const VEYRA_INDOOR_NETWORK_TROUBLESHOOTING_WITH_UTM = onboardingPage(
  'support/veyra/indoor/troubleshooting/network-troubleshooting',
);
export const VEYRA_DIAGNOSE_YOUR_ISSUE_INDOORS_HELP_URL = onboardingPage(
  'support/veyra/indoor/troubleshooting/diagnose-your-issue',
);
export const VEYRA_DIAGNOSE_YOUR_ISSUE_OUTDOORS_HELP_URL = onboardingPage(
  'support/veyra/outdoor/troubleshooting/diagnose-your-issue',
);
export const VEYRA_LIVESTREAM_INDOOR_HELP_URL = onboardingPage('support/veyra/indoor/livestream');
export const VEYRA_LIVESTREAM_OUTDOOR_HELP_URL = onboardingPage('support/veyra/outdoor/livestream');
export const VEYRA_SETUP_YOUTUBE_LIVE_STREAM_INDOOR_URL = youTubePage(
  'support/veyra/indoor/livestream/set-up-youtube-livestream',
);
export const VEYRA_SETUP_YOUTUBE_LIVE_STREAM_OUTDOOR_URL = youTubePage(
  'support/veyra/outdoor/livestream/set-up-youtube-livestream',
);
export const VEYRA_KIVO_SETUP_TRIPOD_HELP_URL = portablePage(
  'support/veyra/kivo/set-up-veyra-kivo/set-up-veyra-kivo',
  'setup',
);
/**
 * Has the same `setup` as the tripod's page above, so the query alone can't tell the two apart;
 * the path does.
 */
export const VEYRA_KIVO_CALIBRATION_HELP_URL = portablePage(
  'support/veyra/kivo/set-up-veyra-kivo/calibrate-veyra-kivo',
  'setup',
);
export const KIVO_RECURRING_UPDATES_HELP_URL = portablePage(
  'support/veyra/kivo/set-up-veyra-kivo/recurring-updates',
  'recurring-updates',
);
export const KIVO_CONNECT_CAMERA_TO_WIFI_HELP_URL = portablePage(
  'support/veyra/kivo/set-up-veyra-kivo/connect-kivo-to-wi-fi',
  'connect-to-wifi',
);
export const OSTREL_LOGIN_HELP_URL = page('login/help');
export const OSTREL_PRIVACY_URL = page('privacy');
export const BROADCAST_GREYLOOM_URL = page('support/veyra/indoor/livestream/broadcast-with-greyloom');
export const BROADCAST_WIRECAST_URL = page('support/veyra/indoor/livestream/broadcast-with-wirecast');
export const BROADCAST_OBS_URL = page('support/veyra/indoor/livestream/broadcast-with-obs');
export const BROADCAST_CHOOSING_URL = page('support/ostreltv/guides');
/**
 * A second name for the same string. It must stay below the constant that it copies, since a
 * `const` can't be read before its own line has run.
 */
export const VEYRA_ACTIVATE_YOUR_CAMERA_OUTDOOR_HELP_URL = VEYRA_ACTIVATE_OUTDOOR_HELP_URL;
export const BROADCAST_TECHNICAL_REQUIREMENTS_URL = VEYRA_INDOOR_TECHNICAL_REQUIREMENTS_URL;

/**
 * Nothing is put between the two parts, so the slash must come from the end of the base; the paths
 * here begin without one.
 */
function page(path: string): string {
  return `${settings.productionBaseUrl}${path}`;
}

/** The queries tell the site which part of the app its visitors come from. */
function onboardingPage(path: string): string {
  // Only the path differs between onboarding links. The `?` is fixed, so a path must not bring a
  // query or a fragment of its own.
  return `${page(path)}?utm_medium=app&utm_source=veyra-app&utm_campaign=onboarding&utm_content=help`;
}

/**
 * `content` enters the query unescaped, so it has to be made of characters that may stand there,
 * like the letters and hyphens of `connect-to-wifi`.
 */
function portablePage(path: string, content: string): string {
  return `${page(path)}?utm_medium=app&utm_source=veyra-app&utm_campaign=kivo&utm_content=${content}`;
}

function youTubePage(path: string): string {
  // The fragment must stay last, because whatever follows a `#` is no longer part of the query.
  // For the same reason `addQueryParams`, which appends at the end, can't extend these addresses.
  return `${page(path)}?utm_source=veyra-app&utm_medium=app&utm_campaign=livestream#setupyoutubelivestream`;
}
