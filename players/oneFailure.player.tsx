import { phone } from '@/platform/phone.web';
import { startApp, takeNewPhone } from './app';
import { after, MINUTE, noon, SECOND } from './clock';
import { type Disturbance, disturbance, kinds, Understands } from './disturbance';
import { type Job, jobs } from './jobs';
import { simulator } from './network';
import { canPress, goBack, people, readPage, touch } from './person';
import { fault, playAll, tell } from './stories';
import { differences, type Page, press, Stuck, set, settle, shorten, worker } from './worker';

// Each job is done once undisturbed, and then again for every request and every press, with just this request failing
// once, or just one thing coming between. The person does what the app says, and begins anew when nothing works.
// Afterwards the cloud, the cameras, the phone and the page must be the same as without it.

/** A job as it goes when nothing disturbs it. */
type Usual = { places: string[]; pages: Page[]; lastPage: string[]; world: string[] };

const usual = new Map<string, Usual>();

/** The job, the place and the kind: a text each, or a pattern. */
const wanted = (process.env.PLAY ?? '').split(' > ');
const isWanted = (...parts: string[]) =>
  parts.every((part, index) => {
    const text = wanted[index] ?? '';
    return part.includes(text) || new RegExp(text).test(part);
  });

playAll({
  async *stories() {
    for (const [name, job] of Object.entries(jobs)) {
      if (!isWanted(name)) continue;
      const learnt = await work(job);
      usual.set(name, learnt);
      if (isWanted(name, 'undisturbed')) yield [`${name} > undisturbed`];
      // Those that are sent again and again fail at the beginning only.
      const places = learnt.places.filter(place => !/#([3-9]|\d\d)/.test(place));
      for (const [index, place] of places.entries()) {
        for (const kind of kindsAt(place, index)) {
          if (isWanted(name, place, kind)) yield [`${name} > ${place} > ${kind}`];
        }
      }
    }
  },

  async begin(who) {
    const [name = '', place = '', kind = ''] = who.split(' > ');
    const job = jobs[name];
    if (job) await work(job, { place, kind }, usual.get(name));
  },
});

function kindsAt(place: string, index: number) {
  if (place.startsWith('press')) return kinds.interruptions;
  if (!place.startsWith('GET')) return [...kinds.failures, ...kinds.interruptions];
  // For a question no answer and no network come to much the same: in a full round each gets one of the two.
  return wanted[1] ? ['503', 'silence', 'offline'] : ['503', index % 2 ? 'silence' : 'offline'];
}

/** Gives how it went, from the first request or press that belongs to the job. */
async function work(job: Job, next?: Disturbance, usual?: Usual): Promise<Usual> {
  await takeNewPhone(...(job.hasTour ? [] : ['skipWalkthroughs', 'skipOnboarding']));
  job.prepare?.();
  const who = job.who === 'guest' ? undefined : (job.who ?? 'coach');
  disturbance.plan(next, who);
  worker.begin(usual?.pages, /^(silence|offline|others.*)$/.test(next?.kind ?? ''));
  await startApp();
  let first = 0;
  for (let attempt = 1; ; attempt++) {
    try {
      worker.start(0, attempt > 1);
      if (who && (attempt === 1 || canPress('Log in to Ostrel'))) await logIn(people[who]);
      worker.start(who ? 4 : 0, attempt > 1);
      if (!job.isFromStart && !usual) {
        await settle();
        first = disturbance.places().length;
      }
      await job.work(attempt > 1);
      await disturbance.end();
      if (usual) await compare(usual, attempt < 3);
      break;
    } catch (error) {
      if (!(error instanceof Stuck || error instanceof Understands)) throw error;
      tell(`begins anew on ${readPage({ withMessages: true }).join(' | ')}`);
      if (error instanceof Stuck)
        fault(`${attempt === 3 ? 'never' : 'begins anew without'} "${error.message}"`);
      if (attempt === 3 || !usual) break;
      if (!who) {
        await disturbance.end();
        // An installed camera lets no guest in again.
        if (differences(readWorld(), usual.world).length === 0) break;
      }
      for (let tries = 0; tries < 30 && !canPress(/^(Log in to Ostrel|Ostrel Veyra)$/); tries++) {
        await goBack();
        await after(2 * SECOND);
      }
      // From some pages there is only a way onward.
      if (!canPress(/^(Log in to Ostrel|Ostrel Veyra)$/)) await startApp();
    }
  }
  if (!usual) await after(20 * SECOND);
  const lastPage = readPage({ withMessages: true });
  return { places: disturbance.places().slice(first), pages: worker.pages(), lastPage, world: readWorld() };
}

async function logIn([email, password]: readonly [string, string]) {
  await press('Log in to Ostrel');
  await set('Email Input', email);
  await set('Password Input', password);
  await press('OstrelAuth_Login');
}

/** The world and the page must become as usual. */
async function compare(usual: Usual, canBeginAnew: boolean) {
  for (let tries = 0; ; tries++) {
    const oddPage = differences(readPage({ withMessages: true }), usual.lastPage);
    const oddWorld = differences(readWorld(), usual.world);
    if (oddPage.length + oddWorld.length === 0) return;
    if (canBeginAnew && canPress(/^There was a problem saving/)) {
      await touch('Dismiss');
      throw new Understands();
    }
    if (tries === 75) {
      if (oddPage.length > 0) fault(`last page: ${shorten(oddPage)}`);
      if (oddWorld.length > 0) fault(`world: ${shorten(oddWorld)}`);
      return;
    }
    await after(2 * SECOND);
    await worker.overcome(undefined, usual.lastPage, tries * SECOND);
  }
}

/** What exists in the cloud, in the cameras and on the phone. */
function readWorld() {
  const { installations, livestreamAccounts, pushRegistrations, recordings } = simulator.world;
  // A second attempt may come minutes later.
  const halfHours = (ms: number) => Math.floor((ms + 5 * MINUTE) / (30 * MINUTE));
  const lines = [
    ...recordings.map(({ installationId, teamId, publishEventName: title, game, ...recording }) => {
      const { startsAt, stopsAt, streams, restreams } = recording;
      const times = [halfHours(startsAt - noon()), halfHours(stopsAt - startsAt)];
      const angles = streams.map(({ streamType }) => streamType);
      const live = restreams.map(({ authenticationId, lastKnownStatus: state }) => [authenticationId, state]);
      return ['recording', installationId, teamId, title, game?.opponentName, times, angles, live];
    }),
    ...installations.map(({ name, setupStatus, whitelistedTeamIds, picturedCameraIds, camera }) => {
      const { software, update, wifi, knownNetworks, calibration, calibratedAt, isPreviewing } = camera;
      const state = [software, update?.version, wifi, knownNetworks, calibration, calibratedAt !== null];
      return ['camera', name, setupStatus, whitelistedTeamIds, picturedCameraIds.length, state, isPreviewing];
    }),
    ...livestreamAccounts.map(({ name }) => ['account', name]),
    // Those of a phone that has given up its token reach nobody.
    ...pushRegistrations
      .filter(() => phone.push.holdsToken)
      .map(({ userId }) => ['notifications to', userId]),
    ['the phone is on', phone.wifi.current],
  ].map(String);
  return lines.sort().map((line, index) => (line === lines[index - 1] ? `${line}, doubled` : line));
}
