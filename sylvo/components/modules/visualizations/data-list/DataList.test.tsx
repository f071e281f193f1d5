/*
 * Tests the list from its rows up to the finished components: which items and dividers shownRows
 * picks, which wishes the list reports, how its height moves, and what the bar and number lists
 * write beside each item. Items are written as strings with one letter per label, which keeps the
 * tables short.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import Animated, { getAnimatedStyle } from 'react-native-reanimated';
import BarList from './bar-list/BarList.component';
import DataList from './DataList.component';
import NumberList from './NumberList.component';
import { shownRows } from './shownRows';

/**
 * "abc" becomes three items, and an empty string an empty group.
 */
const items = (labels: string) => [...labels].map(label => ({ label, count: 1 }));

// Spaces part the groups; in the result | is a line between groups and ~ a fold where items are
// left out. In "ab cd e" with e selected, the preview takes a, b and c, skips d and adds e. The
// fold then stands in for the line between the groups. The last case shows that an empty first
// group still leaves its line.
test.each([
  ['abcde', '', 'preview', 'abc'],
  ['abcde', 'ed', 'preview', 'abc~de'],
  ['abcde', 'e', 'expanded', 'abcde'],
  ['ab cd e', 'e', 'preview', 'ab|c~e'],
  ['ab cd e', 'e', 'expanded', 'ab|cd|e'],
  ['abcd ef', 'df', 'preview', 'abc~df'],
  [' ab', '', 'preview', '|ab'],
])('of the groups "%s", with "%s" selected, the %s shows %s', (groups, selected, viewMode, expected) => {
  const rows = shownRows(groups.split(' ').map(items), viewMode === 'expanded', [...selected]);
  const signs = { group: '|', fold: '~' };
  expect(rows.map(row => ('label' in row ? row.label : signs[row.divider])).join('')).toBe(expected);
});

test('reports every wish and changes nothing by itself', () => {
  const onToggleItem = jest.fn();
  const onViewModeChange = jest.fn();
  const list = (properties: Partial<ComponentProps<typeof DataList>>) => (
    <DataList
      items={items('abcde')}
      onToggleItem={onToggleItem}
      onViewModeChange={onViewModeChange}
      {...properties}
    />
  );
  render(list({ selectedLabels: ['b'] }));
  expect(screen.getByRole('checkbox', { checked: true })).toHaveTextContent('b');
  fireEvent.press(screen.getByTestId('ListItem_b'));
  fireEvent.press(screen.getByText('View All'));
  // Still the preview of three, although "View All" was pressed: the mode given to the list hasn't
  // changed.
  expect(screen.getAllByRole('checkbox')).toHaveLength(3);

  screen.rerender(list({ viewMode: 'expanded' }));
  fireEvent.press(screen.getByText('View Less'));
  expect(onToggleItem.mock.calls).toEqual([['b']]);
  expect(onViewModeChange.mock.calls).toEqual([['expanded'], ['preview']]);

  // Three items fit into a preview, so there is nothing to unfold and nothing to fold away.
  screen.rerender(list({ items: items('abc'), viewMode: 'expanded' }));
  expect(screen.queryByText(/^View/)).toBeNull();
});

test('grows with its rows', () => {
  jest.useFakeTimers();
  const list = (viewMode: 'preview' | 'expanded') => (
    <DataList items={items('abcdefgh')} viewMode={viewMode} />
  );
  // The animated style sits on the native view, not on the component around it, so the first node
  // whose type is a string is taken.
  function height() {
    const [rowsBox] = screen.UNSAFE_getByType(Animated.View).findAll(node => typeof node.type === 'string');
    return rowsBox && getAnimatedStyle(rowsBox).height;
  }
  render(list('preview'));
  // Three rows of 44; all eight make the 352 expected at the end.
  expect(height()).toBe(132);
  screen.rerender(list('expanded'));
  act(() => jest.advanceTimersByTime(75));
  // After 75 ms the box is on its way between the two heights, which a jump would not be.
  expect(height()).toBeGreaterThan(200);
  expect(height()).toBeLessThan(300);
  act(() => jest.advanceTimersByTime(100));
  expect(height()).toBe(352);
  jest.useRealTimers();
});

// Shares are rounded to the nearest percent, 2.5 to 3 and 12.4 to 12, except near the ends: 1 of
// 300 is "<1%" rather than 0%, and 299 of 300 is 99% rather than 100%. A total of zero gives 0%
// instead of a division by zero.
test.each([
  [
    [1, 1, 2],
    ['25%', '25%', '50%'],
  ],
  [
    [1, 299],
    ['<1%', '99%'],
  ],
  [
    [0, 7],
    ['0%', '100%'],
  ],
  [
    [25, 124, 851],
    ['3%', '12%', '85%'],
  ],
  [
    [0, 0],
    ['0%', '0%'],
  ],
])('a bar list shows the shares of %j', (counts, shares) => {
  // Groups of one: the total runs over all of them.
  render(
    <BarList viewMode="expanded" items={counts.map((count, index) => [{ label: `${index}`, count }])} />,
  );
  for (const [index, share] of shares.entries()) {
    expect(screen.getByTestId(`BarListItemValue_${index}`)).toHaveTextContent(share);
  }
});

test('a number list shows the counts', () => {
  render(<NumberList items={[{ label: 'Fouls', count: 12 }]} />);
  // The label and the count are separate texts in one row, and are compared joined together.
  expect(screen.getByTestId('ListItem_Fouls')).toHaveTextContent('Fouls12');
});
