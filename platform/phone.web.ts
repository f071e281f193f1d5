/*
 * Joins the scripts of the platform modules into one phone that the browser and tests can steer,
 * and makes the app run on it. While it loads, it copies the settings of each script, puts the
 * phone on globalThis, wraps fetch and takes over the timers. A reset ends what is still open,
 * then writes the copies back into the same script objects, because the platform modules hold on
 * to those.
 */
import { alertScript } from './alert.web';
import { applicationScript } from './application.web';
import { backKeyScript } from './backKey.web';
import { cookiesScript } from './cookies.web';
import { crashReporterScript } from './crashReporter.web';
import { dateTimePickerScript } from './dateTimePicker.web';
import { devMenuScript } from './devMenu.web';
import { filesScript } from './files.web';
import { foregroundScript } from './foreground.web';
import { googleSignInScript } from './googleSignIn.web';
import { keepAwakeScript } from './keepAwake.web';
import { languagesScript } from './languages.web';
import { launchArgumentsScript } from './launchArguments.web';
import { locationScript } from './location.web';
import { nativeLoggerScript } from './nativeLogger.web';
import { networkScript, sendingLikeThePhone } from './network.web';
import { openerScript } from './opener.web';
import { orientationScript } from './orientation.web';
import { osScript } from './os.web';
import { picturesScript } from './pictures.web';
import { pushScript } from './push.web';
import { rtmpPlayerScript } from './rtmpPlayer.web';
import { savedStateScript } from './savedState.web';
import { screenScript } from './screen.web';
import { screenReaderScript } from './screenReader.web';
import { secureStorageScript } from './secureStorage.web';
import { speechScript } from './speech.web';
import { wifiScript } from './wifi.web';

const scripts = {
  alert: alertScript,
  application: applicationScript,
  backKey: backKeyScript,
  cookies: cookiesScript,
  crashReporter: crashReporterScript,
  dateTimePicker: dateTimePickerScript,
  devMenu: devMenuScript,
  files: filesScript,
  foreground: foregroundScript,
  googleSignIn: googleSignInScript,
  keepAwake: keepAwakeScript,
  languages: languagesScript,
  launchArguments: launchArgumentsScript,
  location: locationScript,
  nativeLogger: nativeLoggerScript,
  network: networkScript,
  opener: openerScript,
  orientation: orientationScript,
  os: osScript,
  pictures: picturesScript,
  push: pushScript,
  rtmpPlayer: rtmpPlayerScript,
  savedState: savedStateScript,
  screen: screenScript,
  screenReader: screenReaderScript,
  secureStorage: secureStorageScript,
  speech: speechScript,
  wifi: wifiScript,
};

/**
 * Taken before anybody can change the phone. What the page's address has set in osScript belongs
 * to the start, so a reset keeps it.
 */
const atStart = Object.values(scripts).map(script => ({ script, data: dataOf(script) }));

/**
 * The phone that the app runs on in the browser and in tests. Change it, and the app sees a changed phone:
 * `phone.wifi.current = null`, `phone.location.permission = 'refused'`, `phone.foreground.state = 'background'`.
 */
export const phone = {
  ...scripts,

  /** Puts everything back as it was at the start. What listens to the phone goes on listening. */
  reset() {
    alertScript.closeAll();
    networkScript.endRequests();
    // Comes before the state is put back, or the return to the foreground would let the waiting
    // work go on.
    foregroundScript.endWaiting();
    // Clones again each time, or a push to opener.opened would change the stored copy and outlast
    // the next reset. The assignment runs setters, so network.isOnline also reports to its
    // listeners.
    for (const { script, data } of atStart) Object.assign(script, structuredClone(data));
  },
};

// The argument is the fetch from before the assignment, so the wrapper does not call itself.
Object.assign(globalThis, { phone, fetch: sendingLikeThePhone(fetch) });
foregroundScript.takeTimers();

/** A copy of all that can be set, without the script's own functions. */
function dataOf(script: object): object {
  // structuredClone throws on functions. Getters are read here and stored as plain values.
  const data = Object.entries(script).filter(([, value]) => typeof value !== 'function');
  return structuredClone(Object.fromEntries(data));
}
