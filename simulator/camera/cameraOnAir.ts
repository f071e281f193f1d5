import { phone } from '@/platform/phone.web';
import { world } from '@/simulator/world/world';

/** The camera that the phone reaches: one whose Wi-Fi it has joined. */
export function cameraOnAir() {
  const { isOn, current, ssidForRequests } = phone.wifi;
  // Android sends requests over the mobile network while its Wi-Fi has no internet, unless the app insists.
  const isAsked = isOn && (phone.os.name === 'ios' || ssidForRequests === current);
  const joined = isAsked ? current : null;
  const reachable = world.installations.filter(({ camera }) => camera.accessPoint === joined);
  return reachable.find(({ installationId }) => installationId === world.phoneStandsAt) ?? reachable[0];
}
