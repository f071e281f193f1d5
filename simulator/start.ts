import { setupWorker } from 'msw/browser';
import { handlers } from './handlers';
import { simulator } from './simulator';

/** Lets the browser's requests to the cloud and to cameras end in the simulated world. */
export async function startSimulator() {
  simulator.reset();
  globalThis.simulator = simulator;
  await setupWorker(...handlers).start({ onUnhandledRequest: 'bypass', quiet: true });
}
