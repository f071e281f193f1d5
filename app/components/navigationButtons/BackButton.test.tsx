/*
 * Places the back button on the third screen and checks where a press leads. With `confirm` an
 * alert comes first and only Yes goes on; without it the press acts at once. The simulated phone
 * answers the alert.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppRoutes } from '@/app/state/navigation/routes';
import { phone } from '@/platform/phone.web';
import { BackButton } from './BackButton';
import { showOnThirdScreen } from './headerButton.fixture';

const onPress = jest.fn();

// A reset phone has no alerts left over, which the check for an empty list relies on.
beforeEach(() => {
  phone.reset();
  onPress.mockReset();
});

test.each([
  ['to the previous screen', {}, 'second', 0],
  ['to a screen of its own', { navigationScreenKey: AppRoutes.HOME }, 'home', 0],
  ['where the screen decides', { navigationScreenKey: AppRoutes.HOME, onPress }, 'third', 1],
])('leads %s, once the changes may be lost', (_where, properties, target, presses) => {
  const { shownScreen } = showOnThirdScreen(<BackButton confirm {...properties} />);
  fireEvent.press(screen.getByTestId('back-button'));
  act(() => phone.alert.press('No'));
  // No must change nothing, and must leave the button ready to ask again.
  expect([shownScreen(), onPress.mock.calls.length]).toEqual(['third', 0]);

  fireEvent.press(screen.getByTestId('back-button'));
  act(() => phone.alert.press('Yes'));
  expect([shownScreen(), onPress.mock.calls.length]).toEqual([target, presses]);
});

test('asks nothing when there is nothing to lose', () => {
  const { shownScreen } = showOnThirdScreen(<BackButton />);
  fireEvent.press(screen.getByTestId('back-button'));
  expect([shownScreen(), phone.alert.shown]).toEqual(['second', []]);
});

test('who agrees when the screen has closed by itself goes no further', () => {
  const { navigation, shownScreen } = showOnThirdScreen(<BackButton confirm />);
  fireEvent.press(screen.getByTestId('back-button'));
  // The alert outlives its screen. If Yes still went back, it would leave the second screen too.
  act(() => navigation.goBack());
  act(() => phone.alert.press('Yes'));
  expect(shownScreen()).toBe('second');
});
