/*
 * Checks that a data card passes presses on to its owner and follows only the viewMode it is
 * given. One card is drawn closed, pressed in both places, then drawn again in another mode.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import DataCard from './DataCard.component';
import ExpandButton from './ExpandButton.component';

test('shows its content in every mode but one, and leaves the mode to its owner', () => {
  const onTitlePress = jest.fn();
  const onExpand = jest.fn();
  // Called without a mode, it tests the default, which is collapsed.
  const card = (viewMode?: 'collapsed' | 'preview') => (
    <DataCard
      id="plays"
      viewMode={viewMode}
      headerTitle="Spielzüge"
      onHeaderTitlePress={onTitlePress}
      headerControls={<ExpandButton dataCardId="plays" onPress={onExpand} />}
    >
      <Text>Torschüsse</Text>
    </DataCard>
  );
  render(card());
  fireEvent.press(screen.getByRole('button', { name: 'Spielzüge', expanded: false }));
  fireEvent.press(screen.getByTestId('DataCard_Expand_plays'));
  // One call each: the button in the header doesn't set off the title beside it.
  expect([onTitlePress, onExpand].map(callback => callback.mock.calls.length)).toEqual([1, 1]);
  // Still closed after two presses, because viewMode hasn't changed.
  expect(screen.queryByText('Torschüsse')).toBeNull();
  screen.rerender(card('preview'));
  expect(screen.getByText('Torschüsse')).toBeOnTheScreen();
});
