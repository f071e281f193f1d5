import { cleanupAsync, render } from '@testing-library/react-native';
import { createBrowserStorage } from '@/platform/browserStorage';
import { foreground } from '@/platform/foreground';
import { phone } from '@/platform/phone.web';
import { savedState } from '@/platform/savedState';
import { secureStorage } from '@/platform/secureStorage';
import { after, clearTimers, goToNoon, SECOND } from './clock';
import { network, simulator } from './network';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
// Otherwise an animation has a thousand frames a second.
jest.mock('react-native-worklets/lib/module/runLoop/uiRuntime/mockedRequestAnimationFrame', () => ({
  mockedRequestAnimationFrame: (draw: (time: number) => void) =>
    setTimeout(() => draw(performance.now()), 100),
}));

let phones = 0;
let endApp = async () => {};
/** The phone tells a dead app nothing. */
const subscriptions: (() => void)[] = [];

/** A phone that the app was just installed on, in a new world. */
export async function takeNewPhone(...launchArguments: string[]) {
  await endApp();
  goToNoon();
  phone.reset();
  simulator.reset();
  phones++;
  const { savedState: entries, secureStorage: secrets } = phone;
  Object.assign(savedState, createBrowserStorage(`${phones}.`, entries));
  Object.assign(secureStorage, createBrowserStorage(`${phones}.secure.`, secrets));
  phone.launchArguments.names = ['automated', ...launchArguments];
}

/** Starts the app. One that runs is killed before. */
export async function startApp() {
  await endApp();
  phone.foreground.state = 'active';
  const Veyra = loadApp();
  render(<Veyra />);
  endApp = async () => {
    await cleanupAsync();
    for (const unsubscribe of subscriptions.splice(0)) unsubscribe();
    network.forgetApp();
    phone.network.endRequests();
    clearTimers();
    // They would keep it in memory by what it has told them.
    jest.clearAllMocks();
    phone.alert.closeAll();
    endApp = async () => {};
  };
  await after(5 * SECOND);
}

const ownFolder = /^(app|sylvo|quorvel)\//;
const root = __dirname.replace(/players$/, '');

/** Runs the app's files anew, since much of what it knows lies outside its store. All else stays as it is. */
function loadApp() {
  const paths = Object.keys(require.cache).filter(path => !ownFolder.test(path.replace(root, '')));
  const kept = paths.map(path => [path, require(path)]);
  jest.resetModules();
  for (const [path, module] of kept) jest.doMock(path, () => module);
  return (require('@/app/start/Veyra') as typeof import('@/app/start/Veyra')).Veyra;
}

beforeAll(() => {
  // Not as a mock, which would keep hours of the app's log.
  console.error = () => {};
  const { subscribe } = foreground;
  foreground.subscribe = listener => {
    const unsubscribe = subscribe(listener);
    subscriptions.push(unsubscribe);
    return unsubscribe;
  };
});
