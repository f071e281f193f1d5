import { phone } from '@/platform/phone.web';
import { settings } from '@/settings';
import { endFailures, fail } from './failures';
import { resetWorld, world } from './world/world';

export const simulator = {
  world,
  fail,
  endFailures,

  /** Begins the default world anew, without failures, and with the cameras' Wi-Fi in the phone's range. */
  reset() {
    resetWorld();
    endFailures();
    for (const { camera } of world.installations) {
      phone.wifi.networks[camera.accessPoint] = settings.cameraPassphrase;
    }
  },
};
