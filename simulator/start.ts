import { setupWorker } from 'msw/browser';
import { handlers } from './handlers';
import { signalling } from './liveView/signalling';
import { navigate } from './navigate';
import { simulator } from './simulator';

/** Lets the browser's requests to the cloud and to cameras end in the simulated world. */
export async function startSimulator() {
  simulator.reset();
  await setupWorker(...handlers, signalling).start({ onUnhandledRequest: 'bypass', quiet: true });
  // Whoever waits for the simulator may send requests at once, so it shows only when they end here.
  globalThis.simulator = simulator;
  // The app's own modules must not run before the servers answer, so this one waits for its first use.
  globalThis.navigate = (...target) => navigate(...target);
}
