/*
 * Checks how counts become whole percentages and ranks, and that the bar reports presses and marks
 * the selection.
 */
import { fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import SegmentedBar from './SegmentedBar.component';
import { useBarItemsProps } from './useBarItemsProps';

const itemsOf = (counts: number[]) => counts.map((count, index) => ({ label: `${index}`, count }));

// Each case is counts, percentages, ranks. Three equal thirds still add up to 100, so the first
// gets the spare point, and ties rank in their given order. A share of 0.1 percent shows as 1, not
// 0.
test.each([
  [
    [3, 1],
    [75, 25],
    [1, 2],
  ],
  [
    [1, 3],
    [25, 75],
    [2, 1],
  ],
  [
    [1, 1, 1],
    [34, 33, 33],
    [1, 2, 3],
  ],
  [
    [1, 999],
    [1, 99],
    [2, 1],
  ],
  [
    [0, 0],
    [0, 0],
    [1, 2],
  ],
])('counts %j are %j percent, in the order of size %j', (counts, percentages, levels) => {
  const { result } = renderHook(() => useBarItemsProps(itemsOf(counts), []));
  expect(result.current.map(item => item.percentage)).toEqual(percentages);
  expect(result.current.map(item => item.level)).toEqual(levels);
});

test('reports the pressed segment and marks the selected one', () => {
  const onToggleItem = jest.fn();
  render(<SegmentedBar items={itemsOf([3, 1])} selectedLabels={['1']} onToggleItem={onToggleItem} />);
  fireEvent.press(screen.getByTestId('SegmentedBarItem_0'));
  expect(onToggleItem.mock.calls).toEqual([['0']]);
  // The text is the percentage directly followed by the label, which is "1".
  expect(screen.getByRole('checkbox', { checked: true })).toHaveTextContent('25%1');
});
