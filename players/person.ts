import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactTestInstance, ReactTestRendererJSON } from 'react-test-renderer';
import type { ForegroundState } from '@/platform/foreground.types';
import { phone } from '@/platform/phone.web';
import { after, SECOND, skip } from './clock';
import { tell } from './stories';

/** What a person calls something on the page: its text, its label or its test id. */
export type Name = string | RegExp;

export const people = {
  coach: ['coach@larkmoor.example', 'kick-off-1001'],
  office: ['office@quillhaven.example', 'half-time-1002'],
  fernbrook: ['coach@fernbrook.example', 'overtime-1005'],
} as const;

// The eyes

/** The phone's own question lies over the page. */
export const question = () => phone.alert.open.at(-1);

export const findAll = (name: Name) => [
  ...screen.queryAllByTestId(name),
  ...screen.queryAllByText(name),
  ...screen.queryAllByLabelText(name),
];

/** The topmost that can be used. */
export const find = (name: Name) => findAll(name).filter(isUsable).at(-1);

function isUsable(element: ReactTestInstance | null): boolean {
  if (!element) return true;
  const { accessibilityState, disabled } = element.props;
  return !accessibilityState?.disabled && !disabled && isUsable(element.parent);
}

/** Whether it is on the page, also where it can't be used. */
export const sees = (name: Name) => findAll(name).length > 0;

export const canPress = (name: Name) => (question() ? findAnswer(name) : find(name)) !== undefined;

const findAnswer = (name: Name) =>
  question()
    ?.buttons.map(({ text = '' }) => text)
    .find(text => (typeof name === 'string' ? text === name : name.test(text)));

/** What can be seen or heard, without numbers, because the time goes on. Messages leave by themselves. */
export function readPage({ withMessages = false } = {}): string[] {
  const lines = new Set<string>();
  const read = (node: ReactTestRendererJSON | string) => {
    if (typeof node === 'string') return void lines.add(node);
    const { props, children } = node;
    const style = [props.style].flat(9).reduce((all, one) => Object.assign(all, one), {});
    if (style.display === 'none' || props.accessibilityElementsHidden || props['aria-hidden']) return;
    if (props.importantForAccessibility === 'no-hide-descendants') return;
    if (props.accessibilityRole === 'alert' && !withMessages) return;
    const { disabled, checked, selected } = props.accessibilityState ?? {};
    const isOn = checked || props.value === true;
    const state = [disabled && ' (off)', isOn && ' (chosen)', selected && ' (open)'].filter(Boolean).join('');
    const label = props.accessibilityLabel ?? props['aria-label'];
    if (label || state) lines.add(`[${label ?? props.testID ?? ''}]${state}`);
    if (typeof props.value === 'string') lines.add(`"${props.value}"`);
    children?.forEach(read);
  };
  for (const node of [screen.toJSON()].flat()) if (node) read(node);
  for (const { title, buttons } of phone.alert.open) {
    lines.add(`question: ${title} ${buttons.map(({ text }) => text)}`);
  }
  return [...lines].map(line => line.replace(/\w+day, \w+|[A-Z][a-z]{2} (?=\d)|\d+/g, '#'));
}

// The hands

/** Without a look at what it does. */
export function tap(name: Name) {
  tell(`presses ${name}`);
  const answer = findAnswer(name);
  const topmost = question() ? undefined : find(name);
  if (answer !== undefined) act(() => phone.alert.press(answer));
  if (topmost) fireEvent.press(topmost);
}

/** Presses the first of these that is there, and tells whether one was. */
export async function touch(...names: Name[]): Promise<boolean> {
  const name = names.find(canPress);
  if (name === undefined) return false;
  tap(name);
  await after(SECOND);
  return true;
}

const ways = [
  'Yes',
  'Close',
  'Cancel',
  'cancel-button',
  'livestream-selector-back-button',
  'edit-recording-back-button',
  'Back',
  'back-button',
];

/** One step, out of whatever is open. */
export const goBack = () => touch(...ways, question()?.buttons.at(-1)?.text ?? 'Continue');

export async function set(name: Name, value: string | boolean): Promise<boolean> {
  const field = question() ? undefined : find(name);
  if (!field) return false;
  tell(`sets ${name} to ${value}`);
  fireEvent(field, typeof value === 'string' ? 'changeText' : 'valueChange', value);
  await after(SECOND);
  return true;
}

/** From the first page on. */
export async function logIn([email, password]: readonly [string, string]) {
  await touch('Log in to Ostrel');
  await set('Email Input', email);
  await set('Password Input', password);
  await touch('OstrelAuth_Login');
  await after(4 * SECOND);
}

/** Lets the phone go through these states. After 5 s out of sight it halts the app. */
export async function lock(ms: number, ...states: ForegroundState[]) {
  tell(`locks the phone for ${ms / SECOND} s`);
  for (const state of [...states, 'active'] as const) {
    if (state === 'active') skip(Math.max(0, ms - 5 * SECOND));
    act(() => void Object.assign(phone.foreground, { state }));
    await after(5 * SECOND);
  }
}
