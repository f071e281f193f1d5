/*
 * Checks that the parts of a card can be pressed independently, that its role and section names
 * follow from its properties, and that a floating action replaces its icon's colour and obeys
 * `isDisabled`. Presses are counted with mock callbacks.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import FloatingAction from '@/sylvo/components/button/FloatingAction.component';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { IconRecord } from '@/sylvo/components/icons/application/IconRecord';
import Card from './Card.component';

test("a footer button does its own work and not the card's", () => {
  const onPress = jest.fn();
  const onShare = jest.fn();
  const onDelete = jest.fn();
  render(
    <Card
      onPress={onPress}
      footer={[
        { text: 'Teilen', onPress: onShare },
        { text: 'Löschen', onPress: onDelete, isDisabled: true },
      ]}
    >
      <Text>Spielfeld</Text>
    </Card>,
  );
  fireEvent.press(screen.getByText('Teilen'));
  // The counts stand in the order card, share: the press reached the footer button and not the
  // card.
  expect([onPress, onShare].map(callback => callback.mock.calls.length)).toEqual([0, 1]);
  // A stop of its own, beside those of the footer.
  fireEvent.press(screen.getByRole('button', { name: 'Spielfeld' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  // `isDisabled` is one of the action's properties and reaches the button with them.
  fireEvent.press(screen.getByText('Löschen'));
  expect(onDelete).not.toHaveBeenCalled();
});

test('only a card that does something is a button, and names its sections', () => {
  render(
    <Card testID="game" header={<Text>Finale</Text>}>
      {null}
    </Card>,
  );
  // Without `onPress` the content is a plain view and gets no role.
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByTestId('game-header')).toHaveTextContent('Finale');
  // The body is found although the card has no children, whereas a missing footer leaves nothing
  // behind.
  expect(screen.getByTestId('game-body')).toBeOnTheScreen();
  expect(screen.queryByTestId('game-footer')).toBeNull();
});

test('a floating action colours its icon, and rests while it is disabled', () => {
  const onPress = jest.fn();
  // Builds the same element for both states, so the second render updates the mounted button
  // instead of replacing it.
  const draw = (isDisabled: boolean) => (
    <FloatingAction
      icon={<IconRecord color="critical" testID="icon" />}
      size="large"
      isDisabled={isDisabled}
      onPress={onPress}
    />
  );
  render(draw(true));
  fireEvent.press(screen.getByRole('button', { disabled: true }));
  expect(onPress).not.toHaveBeenCalled();
  screen.rerender(draw(false));
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
  // The icon was made with `critical` and ends up with the palette's label colour.
  expect(screen.getByTestId('icon')).toHaveProp('color', ColorsLight.buttonPrimaryLabel);
});
