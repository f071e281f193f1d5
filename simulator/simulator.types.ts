export type Simulator = typeof import('./simulator').simulator;

declare global {
  /** The simulated world of the browser, for tests and for people who try things by hand. */
  var simulator: Simulator;
  var navigate: typeof import('./navigate').navigate;
}
