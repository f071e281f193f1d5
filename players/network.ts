import { simulateServers } from '@/simulator/simulateServers';

// Before the network below, which lies between the app and its servers.
export const simulator = simulateServers();

/** What becomes of a request. A number is the status that it gets instead of an answer. */
export type Fate =
  | number
  | 'offline'
  /** Never answered. */
  | 'silence'
  /** Done, but the answer doesn't come. */
  | 'lost'
  /** A Wi-Fi that wants a log-in first. */
  | 'log-in page'
  /** How long the way to the server takes, and the way back. */
  | { thereMs?: number; backMs?: number };

type Treatment = { fate?: Fate; onDone?: (status: number) => void };

/** A phone gives up a little later than the app. */
const SILENCE_MS = 80_000;
/** What fails at once has never left the phone. */
const LOSS_MS = 2000;

const atServers = new Set<Request>();
let changes = 0;
let apps = 0;
let treat = (_request: Request): Treatment => ({});

export const network = {
  /** How many requests are under way that change something. */
  changesUnderWay: () => changes,

  /** Decides about every request. */
  decide(treatment: typeof treat) {
    treat = treatment;
  },

  /** The app that has asked so far gets no answers any more. */
  forgetApp() {
    apps++;
    changes = 0;
  },

  /** Until the servers have answered, and the app has read it. A camera out of reach never answers. */
  async settle() {
    for (let quiet = 0, turn = 0; quiet < 6 && turn < 300; turn++) {
      await new Promise(resolve => setImmediate(resolve));
      quiet = atServers.size > 0 ? 0 : quiet + 1;
    }
    atServers.clear();
  },
};

beforeAll(() => {
  // The one for phones takes most of the time that a request needs.
  Object.assign(globalThis, { URL: jest.requireActual('node:url').URL });
  const send = globalThis.fetch;

  globalThis.fetch = async (input, init) => {
    const request = new Request(input, init);
    const app = apps;
    const isChange = request.method !== 'GET';
    if (isChange) changes++;
    try {
      return await pass(request, treat(request));
    } finally {
      if (app !== apps) await new Promise(() => {});
      if (isChange) changes--;
    }
  };

  async function pass(request: Request, { fate, onDone }: Treatment) {
    const { thereMs = 0, backMs = 0 } = typeof fate === 'object' ? fate : {};
    if (fate === 'silence') await Promise.race([sleep(SILENCE_MS), end(request.signal)]);
    if (fate === 'silence' || fate === 'offline') throw new TypeError('Network request failed');
    if (fate === 'log-in page') return new Response('<h1>Log in</h1>');
    if (typeof fate === 'number') return new Response('{}', { status: fate });
    await sleep(thereMs);
    atServers.add(request);
    const response = await send(request).finally(() => atServers.delete(request));
    onDone?.(response.status);
    await sleep(fate === 'lost' ? LOSS_MS : backMs);
    if (fate === 'lost') throw new TypeError('Network request failed');
    return response;
  }
});

/** When the app gives up. */
function end(signal: AbortSignal) {
  return new Promise(resolve => signal.addEventListener('abort', resolve));
}

function sleep(ms: number) {
  return ms > 0 && new Promise(resolve => setTimeout(resolve, ms));
}
