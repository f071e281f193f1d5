import { phone } from '@/platform/phone.web';
import { settings } from '@/settings';
import { endFailures, fail } from './failures';
import { createHeads } from './world/cameraHeads';
import { moveUpdateTo } from './world/cameraReports';
import type { UpdateStage } from './world/model';
import { resetWorld, world } from './world/world';

export const simulator = {
  world,
  fail,
  endFailures,

  /** One of the world's installations, with its camera. */
  installation(installationId: string) {
    return found(
      world.installations.find(installation => installation.installationId === installationId),
      installationId,
    );
  },

  /** Makes it a camera with one to six heads. */
  giveHeads(installationId: string, count: number) {
    simulator.installation(installationId).camera.heads = createHeads(installationId, count);
  },

  /** An update that was asked for goes on by itself, until this holds it at a stage. */
  moveUpdateTo(installationId: string, stage: UpdateStage) {
    moveUpdateTo(simulator.installation(installationId).camera, stage);
  },

  /** A recording by its `publishEventId`. */
  recording(publishEventId: string) {
    return found(
      world.recordings.find(recording => recording.publishEventId === publishEventId),
      publishEventId,
    );
  },

  /** Begins the default world anew, without failures, and with the cameras' Wi-Fi in the phone's range. */
  reset() {
    resetWorld();
    endFailures();
    for (const { camera } of world.installations) {
      phone.wifi.networks[camera.accessPoint] = settings.cameraPassphrase;
    }
  },
};

function found<Thing>(thing: Thing | undefined, id: string): Thing {
  if (!thing) throw new Error(`There is no "${id}" in the simulated world`);
  return thing;
}
