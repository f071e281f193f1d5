import { setupWorker } from 'msw/browser';
import { handlers } from './handlers';
import { simulator } from './simulator';

/** Lets the browser's requests to the cloud and to cameras end in the simulated world. */
export async function startSimulator() {
  simulator.reset();
  await setupWorker(...handlers).start({ onUnhandledRequest: 'bypass', quiet: true });
  // Whoever waits for the simulator may send requests at once, so it shows only when they end here.
  globalThis.simulator = simulator;
}
