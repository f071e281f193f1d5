import { act } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { phone } from '@/platform/phone.web';
import { startApp } from './app';
import { after, MINUTE, SECOND } from './clock';
import { type Fate, network, simulator } from './network';
import { canPress, find, goBack, lock, type Name, type people, question, sees, tap, touch } from './person';
import { tell } from './stories';

/** What happens once, at one place: a request or a press. */
export type Disturbance = { place: string; kind: string };

/** The person begins anew because the app says so, or because the way to it was lost. */
export class Understands extends Error {}

const failures: Record<string, Fate> = { 503: 503, silence: 'silence', offline: 'offline', lost: 'lost' };

let planned: Disturbance | undefined;
let user: keyof typeof people | undefined;
let places: string[] = [];
/** Begins when the person looks at the page again. */
let interruption: string | undefined;
let isLoggedOut = false;
let isDoubled = false;
let actAsOthers = () => {};

export const disturbance = {
  /** For this user, in the world as it is now. */
  plan(next: Disturbance | undefined, who: typeof user) {
    planned = next;
    user = who;
    places = [];
    interruption = undefined;
    [isLoggedOut, isDoubled] = [false, false];
    actAsOthers = employOthers();
  },

  /** All requests and presses so far. */
  places: () => places,

  isLoggedOut: () => isLoggedOut,

  /** Tells whether something comes between before this press. */
  meet: (press: Name) => happenAt(`press ${press}`) !== undefined,

  async interrupt() {
    const happen = interruptions[interruption ?? ''];
    interruption = undefined;
    await happen?.();
  },

  /** In the end others have acted in any case. */
  async end() {
    if (planned) tell(`never came to ${planned.place}`);
    await disturbance.interrupt();
    actAsOthers();
  },
};

function happenAt(name: string) {
  const place = `${name} #${places.filter(other => other.startsWith(`${name} #`)).length + 1}`;
  places.push(place);
  const kind = planned?.place === place ? planned.kind : undefined;
  tell(`  ${place} ${kind ?? ''}`);
  if (kind === undefined) return undefined;
  planned = undefined;
  if (!(kind in failures)) interruption = kind;
  return kind;
}

network.decide(({ method, url }) => {
  const { host, pathname, port } = new URL(url);
  const server = port ? 'camera' : host.split('.')[0];
  const path = pathname.replace('/api/v2', '').replace(/[0-9a-f-]{36}/g, 'ID');
  const kind = happenAt(`${method} ${server}${path}`);
  if (path === '/authenticate') isLoggedOut = false;
  if (isLoggedOut && server !== 'camera') return { fate: 401 };
  // What comes between does so while the answer is under way.
  return { fate: kind === undefined ? kind : (failures[kind] ?? { backMs: 3 * SECOND }) };
});

/** Twice, if that is planned. */
export async function pressOnceOrTwice(name: Name) {
  // Everybody sees that a second press would take it back.
  const isTwice = isDoubled && !isSwitch(find(name));
  isDoubled = false;
  if (isTwice) {
    tap(name);
    await after(100);
    // The guard takes touches while a screen comes in.
    if (question() || sees('touch-guard')) return after(SECOND);
  }
  await touch(name);
}

/** Whatever is on or off, open or closed. */
function isSwitch(element: ReactTestInstance | null | undefined): boolean {
  if (!element) return false;
  const { checked, expanded } = element.props.accessibilityState ?? {};
  return (checked ?? expanded) !== undefined || isSwitch(element.parent);
}

const interruptions: Record<string, () => unknown> = {
  'locked 10 s': () => lock(10 * SECOND, 'background'),
  'locked 20 min': () => lock(20 * MINUTE, 'background'),
  async 'news ignored'() {
    notify();
    await touch('Ignore for Now');
  },
  async 'news viewed'() {
    notify();
    // Guests get none.
    if (!(await touch('View'))) return;
    await touch('Yes');
    await after(5 * SECOND);
    throw new Understands();
  },
  'double tap'() {
    isDoubled = true;
  },
  async back() {
    // While something is being finished there is no way back.
    if (await goBack()) throw new Understands();
  },
  'no network'() {
    const { current } = phone.wifi;
    phone.wifi.current = null;
    act(() => Object.assign(phone.network, { isOnline: false }));
    setTimeout(() => {
      phone.wifi.current ??= current;
      phone.network.isOnline = true;
    }, 15 * SECOND);
  },
  async killed() {
    await startApp();
    throw new Understands();
  },
  'logged out'() {
    isLoggedOut = user !== undefined && !canPress(/^Log in to Ostrel$|^OstrelAuth_Login$/);
  },
  'others at once': () => actAsOthers(),
  async 'others before'() {
    actAsOthers();
    // Until the app has heard of it.
    await after(15 * SECOND);
  },
};

/** What may happen to a request, and what may come between there or before a press. */
export const kinds = { failures: Object.keys(failures), interruptions: Object.keys(interruptions) };

/** About a camera that no job is about. */
function notify() {
  const [installationId, publishEventId] =
    user === 'office'
      ? ['quillhaven-away-kivo', 'quillhaven-league-game']
      : ['larkmoor-stadium', 'football-practice'];
  const data = JSON.stringify({ installationId, publishEventId });
  const _data = { notificationType: 'VeyraUpcomingRestreamInvalid', data };
  act(() => phone.push.deliver({ foreground: true, _alert: { title: 'Attention', body: '' }, _data }));
}

/** They change the recordings and cameras that there are now, though not what a job changes, and only once. */
function employOthers() {
  const { installations, recordings } = simulator.world;
  const there = [...recordings];
  const volleyball = '7104';
  let haveActed = false;
  return () => {
    if (haveActed) return;
    haveActed = true;
    for (const recording of there) {
      if (recording.startsAt < Date.now()) recording.publishEventName = 'Office';
      else recording.stopsAt += 30 * MINUTE;
    }
    for (const installation of installations) {
      installation.whitelistedTeamIds = installation.whitelistedTeamIds.filter(id => id !== volleyball);
    }
  };
}
