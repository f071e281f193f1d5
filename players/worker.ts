import { after, MINUTE, noon, SECOND } from './clock';
import { disturbance, pressOnceOrTwice, Understands } from './disturbance';
import { canPress, type Name, question, readPage, sees, set as setField } from './person';
import { fault } from './stories';

/** How a page looked when the job was done undisturbed, when that was, and how long it took to come. */
export type Page = { lines: string[]; atMs: number; waitedMs: number };

/** Nothing goes on, whatever the person tries. */
export class Stuck extends Error {}

let pages: Page[] = [];
let usual: Page[] | undefined;
let step = 0;
let isAgain = false;
let isInHurry = false;
let lastPresses: Name[] = [];

/** Somebody who does a job, and knows how its pages look when nothing goes wrong. */
export const worker = {
  /** Without the usual pages the worker learns them. One in a hurry goes on also while a page isn't as usual. */
  begin(usualPages: Page[] | undefined, inHurry: boolean) {
    [pages, usual, isInHurry] = [[], usualPages, inHurry];
  },

  /** From this page of the job on. */
  start(page: number, again: boolean) {
    [step, isAgain] = [page, again];
  },

  pages: () => pages,

  /** Does what a sensible person would after so long. */
  overcome,
};

/** Waits until something is there, and the page as usual. Does what the app says when it isn't. */
export async function see(name: Name, isPressed = false) {
  const isThere = () => (isPressed ? canPress(name) : sees(name));
  const before = usual?.[step];
  // A pattern stands for several pages, and what an earlier attempt has done may be seen.
  const isCompared = isPressed && !isAgain && typeof name === 'string';
  step++;
  const usualMs = before?.waitedMs ?? MINUTE;
  let thereMs = 0;
  for (let waitedMs = 0; ; waitedMs += SECOND) {
    await disturbance.interrupt();
    if (!isThere() && waitedMs === usualMs + 45 * SECOND) {
      const odd = differences(readPage({ withMessages: true }), before?.lines ?? []);
      fault(`long without "${name}": ${shorten(odd)}`);
    }
    if (!isThere() && waitedMs > usualMs + 90 * SECOND) throw new Stuck(String(name));
    if (isThere() && !usual) {
      await settle();
      pages.push({ lines: readPage(), atMs: Date.now() - noon(), waitedMs });
      return;
    }
    // At the same time as usual, so that requests are counted alike.
    if (isThere() && (isAgain || !before || Date.now() - noon() >= before.atMs)) {
      const odd = isCompared ? shorten(differences(readPage(), before?.lines ?? [])) : '';
      if (!odd || isInHurry) return;
      thereMs += SECOND;
      if (thereMs > 100 * SECOND) return fault(`left: ${odd}`);
    }
    await after(SECOND);
    if (usual) await overcome(name, before?.lines ?? [], waitedMs);
  }
}

/** Until the page stays as it is. */
export async function settle() {
  for (let lines = '', next = readPage().join(), tries = 0; next !== lines && tries < 20; tries++) {
    lines = next;
    await after(2 * SECOND);
    next = readPage().join();
  }
}

async function overcome(wanted: Name | undefined, usualLines: string[], waitedMs: number) {
  // Perhaps below a question, which the app can't take back.
  if (disturbance.isLoggedOut() && sees('Log in to Ostrel')) throw new Understands();
  if (canPress(/^(Add New|Update) Event$/) && !usualLines.includes('Overlapping Events'))
    throw new Understands();
  const buttons = question()?.buttons.map(({ text = '' }) => text) ?? [];
  if (question() && !buttons.some(text => text === wanted)) {
    const answer = buttons.find(text => /retry|try again/i.test(text) || lastPresses.includes(text));
    return pressOnceOrTwice(answer ?? buttons.at(-1) ?? '');
  }
  const again = ['Retry', 'Try Again', 'Retry Connection', 'Retry Calibration'].find(
    name => waitedMs % (3 * SECOND) === 0 && canPress(name) && !usualLines.includes(name),
  );
  if (again) return pressOnceOrTwice(again);
  const isIgnored = wanted && waitedMs > 0 && waitedMs % (20 * SECOND) === 0 && !canPress(wanted);
  const before = isIgnored && lastPresses.findLast(canPress);
  if (before) await pressOnceOrTwice(before);
}

export async function press(...names: Name[]) {
  for (const name of names) {
    await see(name, true);
    if (disturbance.meet(name)) {
      step--;
      await see(name, true);
    }
    await pressOnceOrTwice(name);
    lastPresses = [...lastPresses.slice(-1), name];
  }
}

/** Not pressed again, which would undo it. */
export async function choose(...names: Name[]) {
  await press(...names);
  lastPresses = [];
}

export async function set(name: Name, value: string | boolean) {
  await see(name);
  // A question may lie over the field.
  while (!(await setField(name, value))) {
    if (!question()) throw new Stuck(String(name));
    await overcome(undefined, [], 0);
  }
  lastPresses = [];
}

/** What is there and usually isn't, and what is missing. */
export function differences(now: string[], before: string[]) {
  const added = now.filter(line => !before.includes(line)).map(line => `+${line}`);
  const missing = before.filter(line => !now.includes(line)).map(line => `-${line}`);
  return [...added, ...missing];
}

export const shorten = (lines: string[]) =>
  lines.length > 12 ? `${lines.slice(0, 12).join(' ')} and ${lines.length - 12} more` : lines.join(' ');
