import { phone } from '@/platform/phone.web';
import { world } from '@/simulator/world/world';

/** The camera that the phone reaches: one whose Wi-Fi it has joined. */
export function cameraOnAir() {
  const joined = phone.wifi.isOn ? phone.wifi.current : null;
  const reachable = world.installations.filter(({ camera }) => camera.accessPoint === joined);
  return reachable.find(({ installationId }) => installationId === world.phoneStandsAt) ?? reachable[0];
}
