import { act, fireEvent, screen } from '@testing-library/react-native';
import { phone } from '@/platform/phone.web';
import { addRestream, removeRecording, stopRestream } from '@/simulator/cloud/recordings';
import { addRecording } from '@/simulator/newRecording';
import { startApp, takeNewPhone } from './app';
import { after, HOUR, MINUTE, SECOND } from './clock';
import { type Fate, network, simulator } from './network';
import { canPress, findAll, lock, logIn, type Name, people, question, sees, set, touch } from './person';
import { atRandom, dice, fault, pick, playAll, takeDice, tell } from './stories';

// A coach plans, changes and ends recordings, on a bad network and among other people. After each decision the
// simulated cloud must hold what the coach wanted and was told, and what others did.

// --- What the cloud holds, and what it should hold

type Texts = Record<'camera' | 'team' | 'title' | 'opponent' | 'livestream', string>;
type Recording = Texts & { start: number; minutes: number };
/** A field that is undefined may have any value; a recording that is undefined doesn't exist. */
type Wanted = Partial<Recording> | undefined;
type Wish = { id: string; make: (before?: Recording) => Wanted };

let expected = new Map<string, Recording>();
/** What others have changed since the coach began with the decision. */
let touched = '';
let decision = '';
/** When the coach last pressed the button that saves. */
let pressedAt = 0;

const endOf = (recording?: Recording) =>
  recording ? recording.start + recording.minutes * MINUTE : Number.POSITIVE_INFINITY;
const isRunning = ({ start, minutes }: Recording) =>
  start <= Date.now() && Date.now() < start + minutes * MINUTE;

function cloud() {
  const entries = simulator.world.recordings.map((recording): [string, Recording] => {
    const { publishEventId, installationId, teamId, publishEventName, startsAt, stopsAt, game } = recording;
    const live = recording.restreams.filter(({ lastKnownStatus }) => lastKnownStatus !== 4);
    const livestream = live.map(({ authenticationId }) => authenticationId).join(' and ');
    const texts = { camera: installationId, team: teamId, title: publishEventName, livestream };
    const times = { start: startsAt, minutes: (stopsAt - startsAt) / MINUTE };
    return [publishEventId ?? '', { ...texts, opponent: game?.opponentName ?? '', ...times }];
  });
  return new Map(entries);
}

const report = (what: string, details?: unknown) => fault(`${decision}: ${what} ${JSON.stringify(details)}`);

/** Holds the cloud against what the coach wanted, and was told `sinceMs` after the first attempt. */
function judge(told: string, { id, make }: Wish, sinceMs: number) {
  const found = cloud();
  const before = expected.get(id);
  const wanted = make(before);
  const done = told === 'over' ? wanted && { ...wanted, livestream: undefined } : wanted;
  const allowed = /done|over/.test(told) ? [done] : told === 'nothing' ? [before] : [before, wanted];
  // What an earlier attempt has made was right, and is no second one when it was over before the next attempt.
  const wasOver = (key: string) => endOf(found.get(key)) < pressedAt;
  const unexpected = [...found.keys()].filter(key => !expected.has(key) && !wasOver(key));
  // A recording gets a new id when it joins the schedule.
  compare(id, found.get(id) ?? found.get(unexpected.shift() ?? ''), allowed, sinceMs);
  for (const [key, other] of expected) if (key !== id) compare(key, found.get(key), [other], 0);
  for (const key of unexpected) {
    report('doubled', found.get(key));
    // It would be mistaken for the other one from now on.
    removeRecording(simulator.recording(key));
  }
  expected = cloud();
}

function compare(id: string, found: Recording | undefined, allowed: Wanted[], sinceMs: number) {
  const wishes = allowed.filter(wanted => wanted !== undefined);
  if (!found && wishes.length === allowed.length) report('lost', allowed);
  if (found && wishes.length === 0) report('unwanted', found);
  if (!found || wishes.length === 0) return;
  for (const [field, value] of Object.entries(found)) {
    const values = wishes.map(wanted => wanted[field as keyof Recording]);
    const tolerance = (MINUTE + sinceMs) / (field === 'minutes' ? MINUTE : 1);
    const isRight = (wanted?: string | number) =>
      wanted === undefined || wanted === value || Math.abs(Number(wanted) - Number(value)) <= tolerance;
    const kind = touched.includes(id + field) ? 'undone' : 'wrong';
    if (!values.some(isRight)) report(`${kind} ${field}`, { found, instead: values });
  }
}

// --- The network

let condition: Fate | undefined;

network.decide(({ method, url }) => {
  if (method === 'GET') return { fate: condition };
  const begun = [...cloud()].filter(([, recording]) => recording.start <= Date.now());
  const onDone = (status: number) => {
    tell(`  ${method} ${url.replace(/^.*\/v2/, '')} ${status}`);
    for (const [id, { start, camera: former }] of begun) {
      const now = cloud().get(id);
      if (now?.start !== start || now.camera !== former) report('moved or deleted after its start', now);
    }
  };
  return { fate: condition, onDone };
});

// --- The coach's way through the app

async function press(name: Name) {
  if (!(await touch(name))) throw new Error(`There is no ${name}`);
}

let camera = 'larkmoor-gym';
const isFixed = () => camera === 'larkmoor-gym';
const ways = [
  'Yes',
  'Cancel',
  'livestream-selector-back-button',
  'cancel-button',
  'edit-recording-back-button',
];

/** Leaves whatever is open, and waits until old messages have gone. */
async function goHome() {
  condition = undefined;
  for (let tries = 0; tries < 15; tries++) {
    const isHome = !ways.some(canPress) && sees(isFixed() ? 'record-button' : 'record-tab-view');
    if (isHome) return after(5 * SECOND);
    const name = isFixed() ? 'Larkmoor Gym' : 'Larkmoor Kivo';
    await touch(...ways, canPress('Ostrel Veyra') ? name : 'back-button');
    await after(2 * SECOND);
  }
  throw new Error('The coach has lost the way');
}

const success =
  /^(New Recording Created|Event (Updated|added|moved).*|.* deleted|.*ecording (extended|stopped))$/;

const overlapAnswer = /^(Add New|Update) Event$/;

/** What the app says, once it has nothing more to send. */
async function listen() {
  let isDrownedOut = false;
  for (let quietMs = 0; quietMs < 15 * SECOND; quietMs = network.changesUnderWay() > 0 ? 0 : quietMs + 500) {
    await after(500);
    const title = question()?.title ?? '';
    if (/^(Start|Stop) Streaming$/.test(title)) await press(title.replace(' Streaming', ''));
    if (sees(success)) return 'done';
    if (sees(/^This event is over/)) return 'over';
    if (title.startsWith('Unable')) return 'unable';
    if (quietMs >= SECOND && canPress(overlapAnswer)) return 'asked';
    if (quietMs >= SECOND && sees(/^Unable to save changes/)) return 'unable';
    // It takes the place of every other message.
    isDrownedOut ||= sees(/^There was a problem loading/);
  }
  return isDrownedOut ? 'something else' : 'nothing';
}

// --- Other people, whose changes have to stay unless the coach changes the same

const volleyball = '7104';
let names = 0;
const here = () => [...cloud()].filter(([, recording]) => recording.camera === camera);

const office: Record<string, (recording: Recording) => Partial<Recording> | undefined> = {
  renames: () => ({ title: `Office ${names}` }),
  'switches the livestream of': ({ livestream }) => ({ livestream: livestream ? '' : 'larkmoor-tv' }),
  'extends or moves': recording =>
    isRunning(recording) ? { minutes: recording.minutes + 30 } : { start: recording.start + 5 * HOUR },
  'stops or deletes': recording =>
    isRunning(recording) ? { minutes: (Date.now() - recording.start) / MINUTE } : undefined,
};

function othersAct() {
  names++;
  const isOpen = ({ start, minutes }: Recording) => Date.now() < start + minutes * MINUTE;
  const [id, recording] = pick(here().filter(([key, other]) => expected.has(key) && isOpen(other))) ?? [];
  const wanted = expected.get(id ?? '');
  if (!id || !recording || !wanted || dice() < 0.15) return addOne();
  const deed = pick(Object.keys(office));
  tell(`the office ${deed} ${recording.title}`);
  const stored = simulator.recording(id);
  const changes = office[deed]?.(recording);
  if (!changes) {
    removeRecording(stored);
    expected.delete(id);
    return;
  }
  const { title, start, minutes, livestream } = { ...recording, ...changes };
  Object.assign(stored, { publishEventName: title, startsAt: start, stopsAt: start + minutes * MINUTE });
  // One that has been on air stays in the list.
  if (!livestream && !isRunning(recording)) stored.restreams = [];
  if (!livestream)
    for (const { harvoRestreamId } of stored.restreams) stopRestream(stored, harvoRestreamId ?? '');
  if (livestream && !recording.livestream) {
    addRestream(stored, { authenticationId: livestream, cameraId: null, streamType: 3 });
  }
  // The coach's own change may be in the cloud already, though its answer was lost.
  expected.set(id, { ...wanted, ...office[deed]?.(wanted) });
  for (const field of Object.keys(changes)) touched += ` ${id}${field}`;
}

/** On the fixed camera it is in the way of the coach's own. */
function addOne() {
  tell('the office starts a recording');
  const times = { startTime: Date.now(), stopTime: Date.now() + HOUR };
  const details = { teamId: volleyball, publishEventType: 2, publishEventName: `Office ${names}` } as const;
  const { publishEventId } = addRecording('larkmoor-gym', { ...times, ...details }, []);
  const added = cloud().get(publishEventId ?? '');
  if (added) expected.set(publishEventId ?? '', added);
}

// --- The coach

const pocket = (minutes: number) => lock(minutes * MINUTE, 'background');

/** What happens while a form, a question or a failure is on the screen. */
async function meanwhile() {
  const odds = dice();
  if (odds < 0.3) othersAct();
  // The app hears of it, or not yet.
  if (odds < 0.15 || odds > 0.85) await after(12 * SECOND);
  if (odds > 0.3 && odds < 0.4) await pocket(pick([2, 15, 70]));
}

const conditions: (Fate | undefined)[] = [
  ...Array(4),
  { thereMs: 1.5 * SECOND, backMs: 1.5 * SECOND },
  { thereMs: 3 * SECOND, backMs: 3 * SECOND },
  'lost',
  500,
  'offline',
];

/** Repeats what fails, as the app asks, until it has worked or the coach has had enough. */
async function insist(attempt: (isAgain: boolean) => Promise<unknown>, wish: Wish) {
  const since = Date.now();
  let told = 'unable';
  condition = pick(conditions);
  for (let tries = 1; told === 'unable' && tries <= 3; tries++) {
    tell(`the network: ${JSON.stringify(condition)}`);
    pressedAt = Date.now();
    await attempt(tries > 1);
    told = await listen();
    // Whoever is asked, and sees that the recording is there already, leaves it at that.
    if (told === 'asked' && [...cloud().keys()].every(id => expected.has(id))) {
      await press(overlapAnswer);
      told = await listen();
    }
    tell(`is told: ${told}`);
    if (told !== 'unable' || dice() < 0.15) break;
    if (tries > 1 && (!wish.id || expected.has(wish.id))) report('refused');
    condition = undefined;
    await meanwhile();
  }
  judge(told, wish, Date.now() - since);
}

/** Each changes a row of the open form, and tells what the coach wants then: nothing if the row can't be changed. */
const rows: Record<string, () => Promise<Wanted>> = {
  async title() {
    const title = `Match ${++names}`;
    return (await set(/^(title-section|nameOptionTestID)$/, title)) ? { title } : undefined;
  },
  async start() {
    await set('start-now-switch', false);
    if (!canPress('date-picker')) return undefined;
    const start = Math.ceil(Date.now() / MINUTE + pick([3, 20, 90, 300])) * MINUTE;
    await press('date-picker');
    act(() => phone.dateTimePicker.pick(new Date(start)));
    await press('date-picker');
    return { start };
  },
  async minutes() {
    if (!canPress('recording-length-minutes-picker')) return undefined;
    const minutes = pick([30, 90, 120, 150]);
    await press('Length');
    const wheel = screen.UNSAFE_getByType('RNCPicker' as never);
    fireEvent(wheel, 'valueChange', minutes);
    fireEvent(wheel, 'requestClose');
    return { minutes };
  },
  async livestream() {
    await press('Livestream');
    const isOn = screen.getByTestId('livestream-toggle').props.value;
    const livestream = isOn && dice() < 0.5 ? '' : pick(['larkmoor-tv', 'larkmoor-youtube']);
    const name = livestream === 'larkmoor-tv' ? 'Larkmoor TV' : 'Larkmoor Athletics';
    // What is chosen already isn't changed, and others may change it.
    const isChosen =
      isOn && screen.queryAllByRole('radio', { name: new RegExp(name), checked: true }).length > 0;
    await set('livestream-toggle', livestream !== '');
    if (livestream) await press(name);
    await press('livestream-selector-back-button');
    return livestream && isChosen ? {} : { livestream };
  },
  async opponent() {
    if (canPress('Opponent')) await press('Opponent');
    const opponent = `Rival ${++names}`;
    if (!(await set('opponent-search', opponent))) return undefined;
    await press('custom-opponent');
    // The app names the recording after its opponent.
    return { opponent, title: undefined };
  },
  async camera() {
    if (canPress('Camera')) await press('Camera');
    if (!canPress('Larkmoor Stadium')) return undefined;
    await press('Larkmoor Stadium');
    return { camera: 'larkmoor-stadium' };
  },
};

async function fillIn(wish: Partial<Recording>, ...chosen: string[]) {
  for (const row of chosen) Object.assign(wish, await rows[row]?.());
  if (Object.keys(wish).length === 0) Object.assign(wish, await rows.livestream?.());
  await after(SECOND);
  tell(`wants ${JSON.stringify(wish)}`);
  await meanwhile();
}

/** Opens one of the coach's recordings that have a title of their own in the list. */
async function openAny() {
  const listed = here().filter(([, { team, title }]) => team !== volleyball && findAll(title).length === 1);
  const [id, recording] = pick(listed) ?? [];
  if (recording) await touch(recording.title);
  tell(`opens ${recording?.title}`);
  return sees('updateRecordingButton') ? id : undefined;
}

const decisions: Record<string, () => Promise<void>> = {
  async new() {
    const button = isFixed() ? 'record-button' : 'start-recording-button';
    if (!canPress(button) || here().filter(([, { start }]) => start > Date.now()).length > 5) return;
    await press(button);
    const wish: Partial<Recording> = { camera, opponent: '', livestream: '' };
    const isGame = isFixed() && dice() < 0.4;
    if (isGame) await press('Game');
    const chosen = ['start', 'minutes', 'livestream'].filter(() => dice() < 0.5);
    await fillIn(wish, isGame ? 'opponent' : '', 'title', ...chosen);
    const make = () => ({ ...wish, start: Math.max(wish.start ?? 0, Date.now()) });
    await insist(() => touch('add-button'), { id: '', make });
  },
  async change() {
    const id = await openAny();
    if (!id) return;
    const wish: Partial<Recording> = {};
    await fillIn(wish, pick(Object.keys(rows)), pick(Object.keys(rows)));
    const make = (before?: Recording) => {
      if (!before) return undefined;
      const wanted = { ...before, ...wish };
      if (before.start > Date.now()) return { ...wanted, start: Math.max(wanted.start, Date.now()) };
      // These can't be changed any more, whatever was chosen before; the network's part looks after that.
      const late = Object.keys(wish).filter(field => /start|minutes|camera/.test(field));
      return { ...wanted, ...Object.fromEntries(late.map(field => [field, undefined])) };
    };
    // Now and then the coach thinks better of it.
    if (dice() < 0.9) await insist(() => touch('updateRecordingButton'), { id, make });
  },
  async delete() {
    const id = await openAny();
    if (!id || !canPress('delete-recording')) return;
    await meanwhile();
    const attempt = async () => {
      if (!canPress('delete-recording')) return;
      await press('delete-recording');
      // On a bad network the app says instead that it can't.
      const isAnswered = () => canPress('Delete') || sees(/^Unable to save changes/);
      for (let tries = 0; !isAnswered() && tries < 30; tries++) await after(SECOND);
      await touch('Delete');
    };
    await insist(attempt, { id, make: () => undefined });
  },
  async 'extend or stop'() {
    const [[id] = [], ...more] = here().filter(([, recording]) => isRunning(recording));
    if (!id || more.length > 0 || !canPress('Extend')) return;
    const isStop = dice() < 0.4;
    await press(isStop ? 'Stop' : 'Extend');
    await meanwhile();
    const button = isStop ? 'Stop' : 'Extend by 30 Minutes';
    // The sheet closes by itself when the recording is over.
    if (!canPress(button)) return;
    const minutes = (before: Recording) =>
      isStop ? (Date.now() - before.start) / MINUTE : before.minutes + 30;
    const make = (before?: Recording) => before && { ...before, minutes: minutes(before) };
    await insist(isAgain => touch(isAgain ? 'Retry' : button), { id, make });
  },
  async pause() {
    await pocket(pick([10, 50, 180, 900]));
    if (dice() < 0.5) return;
    await press('back-button');
    camera = isFixed() ? 'larkmoor-kivo' : 'larkmoor-gym';
  },
};

let coach = 0;

playAll({
  stories: () =>
    atRandom(seed => {
      const names = [...Object.keys(decisions), 'new', 'change', 'change', 'change'];
      return [`coach ${seed}`, ...Array.from({ length: 30 }, (_, index) => `${pick(names)} ${index + 1}`)];
    }),

  async begin(who) {
    coach = Number.parseInt(who.replace('coach ', ''), 10);
    condition = undefined;
    await takeNewPhone('skipWalkthroughs', 'skipOnboarding');
    simulator.world.recordings = ['basketball-practice', 'basketball-playoff'].map(simulator.recording);
    await startApp();
    await logIn(people.coach);
    [expected, names, camera] = [cloud(), 0, 'larkmoor-gym'];
    await goHome();
  },

  async take(step) {
    // Each begins the dice anew, and so stays much the same when others are left out.
    takeDice(coach * 1000 + Number.parseInt(step.replace(/\D+/, ''), 10));
    decision = step.replace(/ \d+$/, '');
    touched = '';
    await decisions[decision]?.();
    await goHome();
    judge('nothing', { id: '', make: () => undefined }, 0);
  },
});
