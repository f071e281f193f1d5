/*
 * Drives the app through everyday tasks the way a person would, against the simulated cloud and
 * cameras. The player of single failures takes a job, runs its preparation, starts the app, logs
 * in unless the job is a guest's, and then calls its work. When a step gets stuck, the work is
 * called again from the first page, so most jobs look first at what the earlier attempt has
 * achieved. The steps from the worker carry the script, while those from the person act once and
 * report whether they could.
 */
import { act } from '@testing-library/react-native';
import { phone } from '@/platform/phone.web';
import { after, HOUR, MINUTE, noon, SECOND } from './clock';
import { simulator } from './network';
import { canPress, type people, readPage, sees, set as setField, touch } from './person';
import { choose, press, see, set } from './worker';

/**
 * Whichever attempt gets through, the work must end with the same world and on the same last page,
 * since the player compares both with those of the undisturbed run.
 */
export type Job = {
  /** The coach of Larkmoor High, unless somebody else is named. */
  who?: keyof typeof people | 'guest';
  /** The log-in and the first requests may fail too. */
  isFromStart?: boolean;
  /**
   * Without it the player takes the new phone with the walkthroughs and the onboarding skipped, so
   * the work meets no tour.
   */
  hasTour?: boolean;
  /**
   * Runs once, after the new phone is taken and before the app starts. It isn't repeated for a
   * further attempt.
   */
  prepare?: () => void;
  /** From the list of cameras on. After a failed attempt the person begins anew, and what was done stays. */
  work: (isAgain: boolean) => Promise<void>;
};

/** One at another camera is what the news are about. */
const keepOnly = (...ids: string[]) => {
  simulator.world.recordings = ['football-practice', ...ids].map(simulator.recording);
};
/**
 * With no ids given, only the football practice is left.
 */
const removeRecordings = () => keepOnly();

async function rename(name: string) {
  // These are pressed one after another, unlike the names given to touch, which presses just the
  // first that is there.
  await press('Settings Button', 'camera-name-button');
  await set('Camera Name', name);
  await press('Done');
  // The settings stay open, and a caller that wants the home has to go back itself.
  await see('camera-name-button');
}

/**
 * The key is the first part of a story's name, which is split at " > ", so no key may contain
 * that.
 */
export const jobs: Record<string, Job> = {
  'first start': {
    isFromStart: true,
    hasTour: true,
    async work(isAgain) {
      // Who comes back may still be in the tour.
      if (!isAgain || sees('Larkmoor Stadium')) await press('Larkmoor Stadium');
      // Narrower than the pattern awaited in the loop: "record-button" ends the waiting there but
      // is no way onward, so at home the loop only lets seconds pass. Each pass counts one second,
      // with a press or without, which makes 15 passes.
      const onward =
        /^(Continue|get-started-button|.*-(continue|done)-button|notifications-button|start-using-.*)$/;
      // The tour may open late.
      for (let quietMs = 0; quietMs < 15 * SECOND; quietMs += SECOND) {
        await see(/^(Continue|.*-button)$/);
        if (canPress(onward)) await press(onward);
        else await after(SECOND);
      }
      await see('record-button');
    },
  },
  'home of a camera': {
    isFromStart: true,
    async work() {
      await press('Larkmoor Gym');
      await see('record-button');
    },
  },
  'only one camera': {
    who: 'fernbrook',
    isFromStart: true,
    async work() {
      // Its home opens by itself, unless the list of cameras came late.
      await see(/^(record-button|Fernbrook Field)$/);
      // A touch merely returns false if the home has opened in the meantime, where a required
      // press could get stuck.
      if (!sees('record-button')) await touch('Fernbrook Field');
      await press('record-button');
      await see('add-button');
    },
  },
  'new recording': {
    prepare: removeRecordings,
    async work(isAgain) {
      await press('Larkmoor Gym');
      await see('record-button');
      // The request may have been carried out although its answer got lost. Adding once more would
      // leave a second recording in the world.
      if (isAgain && sees('Larkmoor Gym Recording')) return;
      await press('record-button', 'Livestream');
      await set('livestream-toggle', true);
      await choose('Larkmoor TV');
      await press('livestream-selector-back-button', 'add-button');
      await see('Larkmoor Gym Recording');
    },
  },
  'new game': {
    prepare: removeRecordings,
    async work(isAgain) {
      await press('Larkmoor Gym');
      await see('record-button');
      if (isAgain && sees(/Northgate/)) return;
      await press('record-button');
      await choose('Game');
      await set('start-now-switch', false);
      await press('date-picker');
      // 26 hours after noon is 14:00 on the next day. The world is compared in half hours from
      // noon, here (26 h + 5 min) / 30 min, rounded down to 52, so a fixed start gives the same
      // number however late the attempt comes. The picker is called from outside the page, hence
      // the act.
      act(() => phone.dateTimePicker.pick(new Date(noon() + 26 * HOUR)));
      await press('date-picker', 'Opponent');
      await set('opponent-search', 'Northgate');
      await press(/Northgate High/);
      await press('add-button');
      // The opponent's name was already on the pages before, so it proves nothing until the home
      // is back.
      await see('record-button');
      await see(/Northgate/);
    },
  },
  'change a recording': {
    prepare() {
      keepOnly('basketball-practice');
    },
    async work(isAgain) {
      await press('Larkmoor Gym');
      await see('record-button');
      // The title and the livestream are saved by the same press, so the new title stands for
      // both.
      if (isAgain && sees('Night drills')) return;
      await press('Basketball practice');
      await set('Title of Recording', 'Night drills');
      await press('Livestream');
      await set('livestream-toggle', true);
      await choose('Larkmoor TV');
      await press('livestream-selector-back-button', 'updateRecordingButton');
      await see('Night drills');
    },
  },
  'extend and stop': {
    prepare() {
      // Otherwise it rises by itself.
      simulator.recording('basketball-rivals').percentUploaded = 50;
    },
    async work(isAgain) {
      await press('Larkmoor Gym');
      // The check below looks just once. Before the page has loaded, a missing "Stop" would pass
      // for a recording already stopped.
      if (isAgain) await after(5 * SECOND);
      if (isAgain && !canPress('Stop')) return;
      await press('Extend');
      await choose('Extend by 30 Minutes');
      await press('Stop');
      await choose('Stop');
      await see('record-button');
    },
  },
  'delete a recording': {
    async work(isAgain) {
      await press('Larkmoor Gym');
      await see('record-button');
      if (isAgain && !sees('Basketball practice')) return;
      await press('Basketball practice', 'delete-recording', 'Delete');
      await see('record-button');
    },
  },
  'move a game': {
    prepare() {
      keepOnly('basketball-playoff');
    },
    async work(isAgain) {
      await press('Larkmoor Gym');
      await see('record-button');
      // Once moved, the game is no longer at this camera, so its absence means that the job is
      // done.
      if (isAgain && !sees(/Northgate/)) return;
      await press(/Northgate/, 'Camera');
      await choose('Larkmoor Stadium');
      await press('updateRecordingButton');
      await see('record-button');
    },
  },
  'portable camera records': {
    isFromStart: true,
    prepare: removeRecordings,
    async work(isAgain) {
      await press('Larkmoor Kivo');
      if (isAgain) await after(5 * SECOND);
      if (isAgain && canPress('Stop')) return;
      await press('start-recording-button', 'add-button');
      await see('Stop');
    },
  },
  'records on its own Wi-Fi': {
    prepare: removeRecordings,
    async work(isAgain) {
      await press('Away Game Kivo');
      // Either button shows that the state of the camera has arrived, so the check after it needs
      // no fixed pause.
      if (isAgain) await see(/^(Stop|start-recording-button)$/);
      if (isAgain && canPress('Stop')) return;
      await press('start-recording-button', 'add-button');
      await see('Stop');
    },
  },
  'new portable camera': {
    isFromStart: true,
    who: 'office',
    prepare() {
      const { camera } = simulator.installation('quillhaven-new-kivo');
      Object.assign(camera, {
        software: '12.4.0-ostrel1',
        offlineSince: null,
        wifi: 'Larkmoor Staff',
        battery: { stateOfCharge: 0.8, isPluggedIn: true },
      });
    },
    async work(isAgain) {
      // The entry's name depends on how far the earlier attempt came.
      await press(!isAgain ? 'New Veyra Kivo Camera' : /^(New Veyra Kivo Camera|Veyra Kivo|Bench Kivo)$/);
      if (isAgain) await after(5 * SECOND);
      if (isAgain && sees('Calibrate Camera')) {
        // It counts as set up since its first steps. What it lacks is in its settings.
        if (sees('Bench Kivo')) return;
        // Leaves the settings open, where the next switch is. Turning it on makes up for "Turn On
        // Notifications" in the first steps, so that the phone ends up registered either way.
        await rename('Bench Kivo');
        await set('Send me updates and alerts', true);
        return press('Back');
      }
      await press('get-started-button');
      await press('Continue', 'Turn On Notifications', 'Continue');
      await set('Camera Name', 'Bench Kivo');
      await press('Save');
      // The page before has a "Not Right Now" as well.
      await see('Connect Youtube Account');
      await press('Not Right Now');
      await see('Calibrate Camera');
    },
  },
  calibration: {
    prepare() {
      removeRecordings();
      simulator.installation('larkmoor-kivo').camera.calibration = 'NOT_STARTED';
    },
    async work(isAgain) {
      await press('Larkmoor Kivo');
      if (isAgain) await after(5 * SECOND);
      // "Recalibrate" is offered in place of the first calibration once that has been done.
      if (isAgain && canPress('Recalibrate')) return;
      await press('Calibrate Camera', 'Continue', 'Continue', 'Continue');
      // The hint comes only once.
      await see('Next');
      // The first attempt insists on the hint. A later one presses it only if it is there, and
      // "Next" has been awaited so that this look doesn't come too early.
      if (!isAgain || canPress('Got it')) await press('Got it');
      await press('Next', 'Next', 'Next', 'Next');
      await see('Camera Ready');
    },
  },
  installation: {
    who: 'guest',
    // Needs no check for a further attempt: for a guest the player itself compares the world
    // first, and stops if the camera is already installed.
    async work() {
      await press('Install a Camera');
      await choose('Outdoor Camera');
      await press('Get Started', 'Continue', 'Continue', 'Continue', 'Continue', 'Connect to Wi-Fi');
      for (let page = 0; page < 7; page++) await press('Continue');
      for (const statement of [/clear view/, /field lines are/, /sidelines are/, /view is not/])
        await choose(statement);
      await press('Complete Setup');
      await see('Ostrel Has Been Notified');
    },
  },
  'new name': {
    async work(isAgain) {
      // The list shows the new name if the first attempt got through. Giving the same name again
      // changes nothing.
      await press(!isAgain ? 'Larkmoor Gym' : /^(Larkmoor Gym|Main Hall)$/);
      await rename('Main Hall');
    },
  },
  'synced teams': {
    async work(isAgain) {
      await press('Larkmoor Gym', 'Settings Button', 'synced-team-schedules-button');
      // Chosen so far, unless the first attempt has succeeded without a word.
      const isChosen = readPage().some(line => line.endsWith('(chosen)'));
      // The choice is a toggle, and this job takes it away. With no line left that ends in
      // "(chosen)", another press would put the team back.
      if (!isAgain || isChosen) await choose('Varsity Boys Basketball');
      await press('Back');
      await see('camera-name-button');
    },
  },
  'YouTube account': {
    async work(isAgain) {
      await press('Larkmoor Gym', 'Settings Button', 'YouTube Live');
      if (isAgain) await after(5 * SECOND);
      if (isAgain && sees('New channel')) return;
      await press('Link a YouTube Account');
      await press('Connect Youtube Account');
      // The terms are asked for only once.
      if (isAgain) await after(5 * SECOND);
      if (!isAgain || canPress('Continue')) await press('Continue');
      // Without a list of the accounts at first, the app says no more than that the account is there.
      await see(/^(Okay|New channel)$/);
      // The new channel may be seen before the question comes. Left open, "Okay" would lie over
      // the last page and make it differ from the usual one.
      await after(2 * SECOND);
      if (canPress('Okay')) await press('Okay');
      await see('New channel');
    },
  },
  notifications: {
    // The switch is set to a given value, not turned over, so a repeat from the beginning also
    // ends with it off.
    async work() {
      await press('Larkmoor Gym', 'Settings Button');
      await set('Send me updates and alerts', true);
      await press('Back', 'Settings Button');
      await set('Send me updates and alerts', false);
      await press('Back');
      await see('record-button');
    },
  },
  'network pages': {
    // Only looks at pages and changes nothing, so it can be repeated as it is.
    async work() {
      await press('Larkmoor Gym', 'Settings Button', 'network-information-button');
      await see('ethernet-mac-info');
      await press('Back');
      await see('network-information-button');
    },
  },
  'a Wi-Fi for the camera': {
    prepare() {
      removeRecordings();
      Object.assign(simulator.installation('larkmoor-kivo').camera, { wifi: null, knownNetworks: [] });
    },
    async work(isAgain) {
      await press('Larkmoor Kivo', 'camera-status-tab');
      // Has to be asked before the list of networks opens, because the name stands there whether
      // the camera has joined or not.
      if (isAgain && sees('Larkmoor Staff')) return;
      await press('wifi-block');
      await choose(/Larkmoor Staff/);
      await press('Connect Kivo to Wi-Fi Network');
      await set('Password', 'chalk-and-cheese');
      await press('Connect Kivo to Wi-Fi Network');
      // At most four rounds. Each sends the password again if its field is there, waits up to 60
      // steps of a second while the app is checking, and then expects either the status page,
      // which ends the loop, or the field again, which leads to the next round.
      for (let tries = 0; tries < 4 && !sees('wifi-block'); tries++) {
        // After a failure the app wants to know the password again.
        if (await setField('Password', 'chalk-and-cheese')) await touch('Connect Kivo to Wi-Fi Network');
        // A camera may need a minute to join.
        for (let waitedMs = 0; waitedMs < MINUTE && sees(/^We are checking/); waitedMs += SECOND) {
          await after(SECOND);
        }
        await see(/^(wifi-block|Password)$/);
      }
      // Gets stuck here if the fourth round has failed too, and the player begins anew.
      await see('wifi-block');
    },
  },
};
