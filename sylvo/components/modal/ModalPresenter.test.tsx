/*
 * Renders two modals side by side and checks that they take turns: the second stays off the screen
 * until the first has gone, and a withdrawn wish blocks nobody. Fake timers drive both the
 * movements and the pause between turns.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import ModalPresenter from './ModalPresenter.component';

// Motions wait for immediates as well.
beforeEach(() => jest.useFakeTimers({ doNotFake: [] }));
afterEach(() => jest.useRealTimers());

type Tutorial = 'open' | 'closed' | 'removed';

const modals = (tutorial: Tutorial, isAsking: boolean) => (
  <>
    {tutorial !== 'removed' && (
      <ModalPresenter isOpen={tutorial === 'open'} presentation="card">
        <Text>How to drag a pin</Text>
      </ModalPresenter>
    )}
    <ModalPresenter isOpen={isAsking} presentation="card">
      <Text>Keep trying?</Text>
    </ModalPresenter>
  </>
);

/**
 * 500 ms in all, enough for a card to enter (400) or for an exit and the pause after it (200 +
 * 100). The small steps let React run its effects in between, as these start the next timer.
 */
function wait() {
  for (let step = 0; step < 10; step++) act(() => jest.advanceTimersByTime(50));
}
const shown = () => ['How to drag a pin', 'Keep trying?'].filter(text => screen.queryByText(text) !== null);

test.each<Tutorial>(['closed', 'removed'])('a second modal opens once the first one is %s', end => {
  render(modals('open', false));
  wait();
  screen.rerender(modals('open', true));
  wait();
  expect(shown()).toEqual(['How to drag a pin']);
  screen.rerender(modals(end, true));
  // Even a removed modal, which has no exit movement, hands on its turn only after the pause.
  expect(shown()).not.toContain('Keep trying?');
  wait();
  expect(shown()).toEqual(['Keep trying?']);
});

test('one that is no longer wanted when its turn comes holds up nobody', () => {
  render(modals('open', true));
  wait();
  // The second modal is withdrawn while still queued. Its exit runs unseen, and the end of that
  // takes it out of the queue.
  screen.rerender(modals('open', false));
  wait();
  screen.rerender(modals('closed', false));
  wait();
  expect(shown()).toEqual([]);
  screen.rerender(modals('closed', true));
  wait();
  expect(shown()).toEqual(['Keep trying?']);
});
