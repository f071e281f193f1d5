import { screen } from '@testing-library/react-native';
import { foreground } from '@/platform/foreground';
import { phone } from '@/platform/phone.web';
import { settings } from '@/settings';
import { startApp, takeNewPhone } from './app';
import { after, HOUR, MINUTE, SECOND } from './clock';
import { type Fate, network, simulator } from './network';
import { canPress, lock, logIn, people, question, readPage, sees, touch } from './person';
import { atRandom, fault, pick, playAll, tell } from './stories';

// A coach with a portable camera, while the internet, the camera and the phone come and go. A camera that can be
// reached in any way must be usable soon, and a phone that has internet, with the camera online, must not be drawn to
// the camera's Wi-Fi.

const limits = {
  /** A heartbeat comes every 4 s, a join takes up to 10 s, a help page is read and tried anew after 30 s. */
  still: MINUTE,
  /** Without internet only the age of the last report tells that the camera is lost: 3 minutes. */
  stillWithoutInternet: 4 * MINUTE,
  /** A phone that wakes up asks for 45 s before it gives up the internet, and a join can take 20 s. */
  awakeWithoutInternet: 80 * SECOND,
  /** The coach's own way to a saved recording: 45 s until the internet is given up, a join, and two tries. */
  record: 3 * MINUTE,
  /** The app stays away for so long from a camera whose last report told of an update. */
  lostInUpdate: 11 * MINUTE,
  /** From then on the app can know that the internet and the camera are back: four heartbeats. */
  noticeWell: 20 * SECOND,
  /** A question of the phone a minute is enough for whoever reads the help. */
  betweenJoins: MINUTE,
  /** A join that follows so soon on "Retry" and the like was asked for. */
  asked: 30 * SECOND,
};

const slow = { backMs: 3 * SECOND };
const kivoWifi = 'OSTREL-KIVO-7F3A19C2';
const camera = () => simulator.installation('larkmoor-kivo').camera;

// What the coach sees and presses

const isHelp = () => sees(/^(Troubleshoot Conn|Allow Suggested N|Manually Connect to K|Enable ).*/);
const isList = () => sees('Larkmoor Gym');
const isWaiting = () => sees(/^(Connecting to camera|This may take up to a minute)$/);

/** Presses the first of these that is there. */
async function press(...names: string[]) {
  const name = names.find(canPress);
  if (!name) return false;
  const isRetry = /^(Retry Connection|Try Again)$/.test(name);
  const isForWifi = /calibrat|wifi/i.test(name);
  // The card of an offline camera says "Connect".
  const connects = name === 'Larkmoor Kivo' && !isWell() && !isUpdating();
  if (isRetry || isForWifi || connects) askedAt = Date.now();
  if (isForWifi) wantsWifi = true;
  if (/^(Cancel|Close|Back)$/.test(name)) wantsWifi = false;
  return touch(name);
}

async function answerQuestions() {
  while (question()) await touch(question()?.buttons.at(-1)?.text ?? '');
}

async function goBack() {
  await press('Cancel', 'Close', 'Back');
  await answerQuestions();
  // Only its owner takes the phone off a network that was chosen by hand.
  if (isList() && isByHand) goHome();
}

// The conditions

/** What becomes of the requests to the cloud. */
let internet: Fate | undefined;
let losesAnswers = false;
let [isOn, isNear, isByHand] = [true, true, false];
/** When the internet or the camera last changed. */
let changedAt: number;
/** The coach's last wish for the camera's own Wi-Fi. */
let askedAt = 0;
/** For the network page or a calibration, whose help stays. */
let wantsWifi = false;
let lostInUpdateAt = 0;
let unlockedAt: number;
let joinedAt: number;

const hasInternet = () => internet === undefined || internet === slow;
const isUpdating = (time = Date.now()) => {
  const stage = camera().update?.stages.findLast(({ at }) => at <= time)?.stage;
  return stage !== undefined && stage !== 'Completed';
};
const isWell = () => hasInternet() && isOn && camera().offlineSince === null && !isUpdating();
const isOnAir = () => isOn && isNear;
function report(kind: string) {
  // A Wi-Fi that wants a log-in first is a trouble of its own.
  fault(`${kind}${internet === 'log-in page' ? '-portal' : ''}: ${where()}`);
}

const where = () => `[${phone.wifi.current}] ${readPage().slice(0, 8).join(' | ')}`;

/** Whether the last report, which may be 15 s old, told of an update. */
const hasReportedUpdate = () => isUpdating() || isUpdating(Date.now() - 15 * SECOND);

function setInternet(state: typeof internet) {
  const hadInternet = hasInternet();
  internet = state;
  if (hadInternet && !hasInternet() && hasReportedUpdate()) lostInUpdateAt = Date.now();
}

network.decide(({ url }) => {
  if (!url.includes('ostrel.example')) return {};
  return { fate: losesAnswers ? 'offline' : internet };
});

/** The camera's Wi-Fi is there or not, and a phone that loses it goes home. */
function setCamera(changes: { isOn?: boolean; isNear?: boolean; isOnline?: boolean }) {
  ({ isOn = isOn, isNear = isNear } = changes);
  const isOnline = isOn && (changes.isOnline ?? camera().offlineSince === null);
  // Without internet the phone doesn't hear of it.
  if (isOnline && hasInternet()) lostInUpdateAt = 0;
  else if (camera().offlineSince === null && hasReportedUpdate()) lostInUpdateAt = Date.now();
  if (changes.isOn) camera().clockOffsetMs = -40 * MINUTE;
  // The internet tells the time.
  if (isOnline) Object.assign(camera(), { offlineSince: null, wifi: 'Larkmoor Staff', clockOffsetMs: 0 });
  else Object.assign(camera(), { offlineSince: camera().offlineSince ?? Date.now(), wifi: null });
  const { networks } = phone.wifi;
  if (isOnAir()) networks[kivoWifi] = settings.cameraPassphrase;
  else delete networks[kivoWifi];
  if (!isOnAir() && phone.wifi.current === kivoWifi) goHome();
}

function goHome() {
  isByHand = false;
  phone.wifi.current = 'Home';
}

function countJoin() {
  const now = Date.now();
  const isAsked = wantsWifi || now - askedAt < limits.asked || sees('Connect Camera to Network');
  // Where the join began before the last change or the last lock, nobody could know better.
  const beganBefore = now - phone.wifi.joinDurationMs < Math.max(unlockedAt, changedAt);
  const isAgain = now - joinedAt < limits.betweenJoins && joinedAt > Math.max(unlockedAt, changedAt);
  joinedAt = now;
  tell(`    join ${nextOutcomes[0] ?? ''}${isAsked ? ', asked for' : ''}: ${where()}`);
  if (isAsked) return;
  if (isWell() && !beganBefore && now - changedAt > limits.noticeWell) report('drawn-back');
  // Nobody can know of an update that the camera hasn't reported.
  if (isUpdating() && !beganBefore && hasInternet() && !lostInUpdateAt) report('joins-updating');
  if (isAgain) report('joins-again');
}

foreground.subscribe(() => {
  unlockedAt = Date.now();
});

let nextOutcomes: typeof phone.wifi.nextJoins = [];
const nextJoin = (outcome: (typeof nextOutcomes)[number]) => () => {
  nextOutcomes = [outcome];
};

/** What may happen. An event that isn't possible now does nothing. Those of the world count as a change. */
const worldEvents: Record<string, () => unknown> = {
  'internet gone': () => setInternet('offline'),
  'internet fine': () => setInternet(undefined),
  'internet slow': () => setInternet(slow),
  'internet log-in page': () => setInternet('log-in page'),
  'camera offline': () => setCamera({ isOnline: false }),
  'camera online': () => setCamera({ isOnline: true }),
  'camera off': () => setCamera({ isOn: false }),
  'camera on': () => isOn || setCamera({ isOn: true, isOnline: false }),
  'camera far': () => setCamera({ isNear: false }),
  'camera near': () => setCamera({ isNear: true }),
  'somebody updates': () => {
    if (camera().offlineSince !== null || isUpdating()) return;
    simulator.moveUpdateTo('larkmoor-kivo', 'Started');
    const stage = (stage: 'Restarting' | 'Completed', ms: number) => ({ stage, at: Date.now() + ms });
    camera().update?.stages.push(stage('Restarting', 30 * SECOND), stage('Completed', 50 * SECOND));
  },
};
/** Presses something in the camera's home, and opens that first for a coach who has left it. */
const inCamera =
  (...names: string[]) =>
  async () => {
    if (isList()) await press('Larkmoor Kivo');
    for (const name of names) await press(name);
  };
async function loseAnswer() {
  losesAnswers = true;
  await after(5 * SECOND);
  losesAnswers = false;
}
const coachEvents: Record<string, () => unknown> = {
  'lose an answer': loseAnswer,
  'phone asks': () => lock(10 * SECOND, 'inactive'),
  'lock while phone asks': () => lock(10 * SECOND, 'inactive', 'background'),
  'lock 10 s': () => lock(10 * SECOND, 'background'),
  'lock 10 min': () => lock(10 * MINUTE, 'background'),
  'lock 3 h': () => lock(3 * HOUR, 'background'),
  open: inCamera(),
  back: goBack,
  form: inCamera('record-tab', 'start-recording-button'),
  calibrate: inCamera('record-tab', 'recalibrate-button'),
  continue: () => press('Continue', 'Next'),
  network: inCamera('camera-status-tab', 'wifi-block'),
  'update page': () => press('update-device-button'),
  retry: () => press('Retry Connection', 'Try Again'),
  'dismiss next join': nextJoin('dismissed'),
  'fail next join': nextJoin('failed'),
  'lose next join': nextJoin('lost'),
  'joins take 20 s': () => Object.assign(phone.wifi, { joinDurationMs: 20 * SECOND }),
  'wait 10 s': () => after(10 * SECOND),
  'wait 40 s': () => after(40 * SECOND),
  'wait 4 min': () => after(4 * MINUTE),
  check,
};
const phones = {
  iPhone: { name: 'ios' },
  'Android 12': { name: 'android', apiLevel: 31, maker: 'Samsung' },
  'Google 14': { name: 'android', apiLevel: 34, maker: 'Google' },
} as const;

// The oracle

/** Everything stays as it is for a while. Then the page has to be right, and a camera within reach of use. */
async function check() {
  nextOutcomes = [];
  await answerQuestions();
  if (isUpdating()) await after(MINUTE);
  const noticedAt = Math.max(
    changedAt + limits.stillWithoutInternet,
    unlockedAt + limits.awakeWithoutInternet,
  );
  const updateEndsAt = lostInUpdateAt && lostInUpdateAt + limits.lostInUpdate;
  const still = Math.max(updateEndsAt, hasInternet() ? 0 : noticedAt) - Date.now();
  await after(Math.max(limits.still, still));
  if (sees('Log in to Ostrel')) return report('logged-out');
  const canUse = isWell() || isOnAir();
  if (sees('Camera Ready') && !canUse) report('ready-but-lost');
  // Who wants something of the camera's own Wi-Fi may need the help all the same.
  if (isHelp() && isWell() && !wantsWifi) report('help-stays');
  if (isWaiting() && canUse) report('waits-on');
  if (screen.queryAllByRole('button').length === 0) report('no-button');
  if (isList() && phone.wifi.current === kivoWifi && !isByHand) report('left-on-wifi');
  if (canUse) await record();
}

/** The coach does what each page says until a recording is saved. */
async function record() {
  const { world } = simulator;
  world.recordings = [];
  camera().calibration = 'FINISHED';
  let saves = 0;
  let retries = 0;
  for (const until = Date.now() + limits.record; Date.now() < until; await after(2 * SECOND)) {
    await answerQuestions();
    if (sees('add-button') && saves > 0) {
      await press('add-button');
      await after(15 * SECOND);
      const isSaved = world.recordings.length > 0;
      world.recordings = [];
      // The home shows it until it asks again.
      if (isSaved) return after(5 * SECOND);
      if (++saves <= 5) continue;
      if (!isWell() && phone.wifi.current !== kivoWifi) return report('not-joined');
      return report(camera().clockOffsetMs ? 'save-fails-clock' : 'save-fails');
    } else if (await press('start-recording-button')) saves = 1;
    else if (sees('Manually Connect to Kivo Wi-Fi')) {
      phone.wifi.current = kivoWifi;
      isByHand = true;
      await press('Device Settings');
      await press('Retry Connection');
    } else if (isHelp() && retries++ % 3 < 2) await press('Retry Connection');
    else if (isList()) await press('Larkmoor Kivo');
    else if (sees('record-tab')) await press('record-tab');
    else if (!isWaiting()) await goBack();
  }
  report('never-usable');
}

playAll({
  stories: () =>
    atRandom(seed => {
      const plan = ['open'];
      const events = () => (plan.length % 5 < 2 ? worldEvents : coachEvents);
      while (plan.length < 15 + (seed % 26)) plan.push(pick(Object.keys(events())));
      return [pick(Object.keys(phones)), ...plan, 'check'];
    }),

  async begin(who) {
    await takeNewPhone('skipWalkthroughs', 'skipOnboarding');
    const { world, installation } = simulator;
    world.installations = [installation('larkmoor-gym'), installation('larkmoor-kivo')];
    world.recordings = [];
    [isOn, isNear, isByHand, wantsWifi] = [true, true, false, false];
    [internet, losesAnswers, nextOutcomes] = [undefined, false, []];
    [changedAt, unlockedAt, joinedAt] = [Date.now(), Date.now(), Date.now()];
    [askedAt, lostInUpdateAt] = [0, 0];
    Object.assign(phone.os, phones[who as keyof typeof phones]);
    phone.wifi.joinDurationMs = 2 * SECOND;
    // The phone asks it how each join ends.
    phone.wifi.nextJoins = Object.assign([], {
      shift() {
        countJoin();
        return nextOutcomes.shift();
      },
    });
    await startApp();
    await logIn(people.coach);
  },

  async take(step) {
    if (step in worldEvents) changedAt = Date.now();
    const wasForm = sees('add-button');
    await (worldEvents[step] ?? coachEvents[step])?.();
    await after(2 * SECOND);
    const isClosed = wasForm && !sees('add-button') && !['back', 'check'].includes(step);
    // An offline camera's form closes with a refused join.
    if (isClosed && !isHelp() && camera().offlineSince === null) report('form-lost');
    tell(where());
  },
});
