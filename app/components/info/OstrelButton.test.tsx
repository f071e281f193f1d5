/*
 * Renders the button once for each platform, since the two use different touch components, and
 * counts the presses that get through.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { phone } from '@/platform/phone.web';
import { OstrelButton } from './OstrelButton';

test.each(['ios', 'android'] as const)('on %s it takes presses unless it is disabled or busy', name => {
  phone.os.name = name;
  const onPress = jest.fn();
  const press = () => fireEvent.press(screen.getByTestId('stop'));
  render(<OstrelButton title="Stop" testID="stop" onPress={onPress} />);
  press();
  expect(onPress).toHaveBeenCalledTimes(1);
  screen.rerender(<OstrelButton title="Stop" testID="stop" onPress={onPress} isLoading />);
  press();
  screen.rerender(<OstrelButton title="Stop" testID="stop" onPress={onPress} disabled />);
  press();
  // Still one call: neither the busy nor the disabled button passed its press on.
  expect(onPress).toHaveBeenCalledTimes(1);
});
