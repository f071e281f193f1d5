/*
 * Checks that presses in one toggle don't reach the handler of its neighbour, and that a child of
 * another kind makes the render throw.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import Toggle from './Toggle.component';
import ToggleList from './ToggleList.component';

test('each toggle reports its own presses; what counts nothing cannot be pressed', () => {
  const onHalf = jest.fn();
  const onQuarter = jest.fn();
  render(
    <ToggleList>
      <Toggle
        items={[
          { label: 'H1', count: 0 },
          { label: 'H2', count: 3 },
        ]}
        selectedLabels={['H1']}
        onToggleItem={onHalf}
      />
      {false}
      <Toggle label="Viertel" items={[{ label: 'Q1', count: 1 }]} onToggleItem={onQuarter} />
    </ToggleList>,
  );
  // H1 is selected though it counts 0, so it has to be announced as checked and disabled at once.
  expect(screen.getByRole('checkbox', { name: 'H1', checked: true, disabled: true })).toBeOnTheScreen();
  fireEvent.press(screen.getByText('H1'));
  fireEvent.press(screen.getByText('H2'));
  // Both items were pressed, but H2 with its count of 3 alone gets through: a single call with the
  // label as its argument.
  expect(onHalf.mock.calls).toEqual([['H2']]);
  expect(onQuarter).not.toHaveBeenCalled();
});

test('a list takes toggles alone', () => {
  // React logs errors thrown while rendering, so the console is kept quiet until the end of the
  // test.
  const error = jest.spyOn(console, 'error').mockImplementation();
  expect(() =>
    render(
      <ToggleList>
        <View />
      </ToggleList>,
    ),
  ).toThrow("is not type 'Toggle'");
  error.mockRestore();
});
