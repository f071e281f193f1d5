/*
 * Drives both sheets through their real modal with fake timers, so that each closing motion can be
 * checked before and after it has run. The bottom sheet's tests play the caller by rendering again
 * with another `isOpen`. The action sheet's tests mount a host first and then make offers through
 * `ActionSheet.show`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, Text } from 'react-native';
import { ActionSheet, ActionSheetHost } from './ActionSheet';
import { BottomSheet } from './BottomSheet';

// Motions wait for immediates as well.
beforeEach(() => jest.useFakeTimers({ doNotFake: [] }));
afterEach(() => jest.useRealTimers());

const pressBackKey = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
/**
 * One second of fake time lets an opening or closing motion finish.
 */
const waitForMovement = () => act(() => jest.advanceTimersByTime(1000));

describe('a bottom sheet tells once that it has closed', () => {
  const onLeave = jest.fn();
  const onClosed = jest.fn();
  const sheet = (isOpen: boolean) => (
    <BottomSheet isOpen={isOpen} height={300} onLeave={onLeave} onClosed={onClosed}>
      <Text>Delete this recording?</Text>
    </BottomSheet>
  );
  beforeEach(() => jest.clearAllMocks());

  test('after it has left the screen, and again after the next time', () => {
    // Starts closed, so that a sheet that has never been open would be caught reporting a close.
    render(sheet(false));
    waitForMovement();
    for (const times of [1, 2]) {
      screen.rerender(sheet(true));
      waitForMovement();
      pressBackKey();
      expect(onLeave).toHaveBeenCalledTimes(times);
      // The back key only asks to leave; the content stays until the caller closes the sheet.
      expect(screen.getByText('Delete this recording?')).toBeOnTheScreen();

      screen.rerender(sheet(false));
      // Closing has begun but not ended: the count is still 0 in the first round and 1 in the
      // second.
      expect(onClosed).toHaveBeenCalledTimes(times - 1);
      waitForMovement();
      expect(onClosed).toHaveBeenCalledTimes(times);
      expect(screen.queryByText('Delete this recording?')).toBeNull();
    }
    // Both openings were already reported, so the unmount must not add a third call.
    screen.unmount();
    expect(onClosed).toHaveBeenCalledTimes(2);
  });

  test('when its screen goes away below it', () => {
    // Unmounts without ever passing `isOpen` false, so only the cleanup effect can report it.
    render(sheet(true));
    screen.unmount();
    expect(onClosed).toHaveBeenCalledTimes(1);
  });
});

describe('an action sheet', () => {
  const onChoose = jest.fn();
  // Builds a new object on each call, so two offers with the same texts are still told apart.
  const offer = () =>
    ActionSheet.show({ title: 'Recording', options: ['90 Minutes', 'Cancel'], cancelIndex: 1, onChoose });
  beforeEach(() => {
    jest.clearAllMocks();
    render(<ActionSheetHost />);
  });

  test.each<[string, () => void, number[][]]>([
    ['reports the choice', () => fireEvent.press(screen.getByText('90 Minutes')), [[0]]],
    ['counts as cancelled when it is left', pressBackKey, [[1]]],
  ])('%s, and goes', (_behaviour, act, choices) => {
    show();
    // The row's own step, which hides the library's `act` inside this callback.
    act();
    expect(onChoose.mock.calls).toEqual(choices);
    waitForMovement();
    expect(screen.queryByText('Recording')).toBeNull();
  });

  test('goes without a choice when the offer is taken back, and leaves a newer one alone', () => {
    const takeBack = show();
    show();
    // Takes back the first offer after the second has replaced it, so nothing may change.
    act(takeBack);
    waitForMovement();
    expect(screen.getByText('Recording')).toBeOnTheScreen();
    // `show` returns the function that takes back its own offer, and here `act` runs it at once.
    act(show());
    waitForMovement();
    expect(screen.queryByText('Recording')).toBeNull();
    expect(onChoose).not.toHaveBeenCalled();
  });

  function show() {
    // The real function is assigned inside `act`, which does not hand on the callback's result.
    let takeBack = () => {};
    act(() => {
      takeBack = offer();
    });
    waitForMovement();
    return takeBack;
  }
});
