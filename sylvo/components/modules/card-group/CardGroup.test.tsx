/*
 * Checks which cards and buttons a card group shows, and in which order, as its header and its
 * section buttons are pressed. The tests share one mixed list of cards, draw all or some of it,
 * and compare the texts below the header with a plain list. The last test reloads the modules to
 * reach the case without animations.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { setTextLookup } from '@/sylvo/components/texts/texts';
import CardGroup from './CardGroup.component';

/**
 * The marks are there for the group, which reads them from the element; the card itself ignores
 * them.
 */
type CardProps = { name: string; isHidden?: boolean; isEmpty?: boolean };

const Card = ({ name }: CardProps) => <Text testID="content">{name}</Text>;

/**
 * Marked and plain cards are mixed on purpose, so that the tests can see them being sorted. The
 * null must vanish without being counted. Three cards have data (a, hidden, b) and two are empty.
 */
const cards = [
  <Card key="a" name="a" />,
  <Card key="hidden" name="hidden" isHidden />,
  null,
  <Card key="empty" name="empty" isEmpty />,
  <Card key="both" name="both" isHidden isEmpty />,
  <Card key="b" name="b" />,
];

function draw(properties: ComponentProps<typeof CardGroup>) {
  render(<CardGroup id="plays" headerTitle="Angriffe" {...properties} />);
}

/** What stands below the header, from top to bottom. */
function content() {
  // The pattern finds every text that isn't blank. The first two are the title and the count in
  // the header, hence the slice.
  return screen
    .queryAllByText(/./)
    .map(text => text.props.children)
    .slice(2);
}

const press = (text: string) => fireEvent.press(screen.getByText(text));

test('keeps hidden and empty cards back until they are asked for', () => {
  // The fragment has to be opened up, or the group would see one child without marks instead of
  // the cards.
  draw({ children: <>{cards}</> });
  expect(screen.getByTestId('CardGroup_plays_Header')).toHaveTextContent('Angriffe3 cards');
  expect(content()).toEqual(['a', 'b', 'More Angriffe']);
  press('More Angriffe');
  // The card that is both hidden and empty counts as empty, so it still waits behind the second
  // button.
  expect(content()).toEqual(['a', 'b', 'Fewer Angriffe', 'hidden', '2 cards with no data']);
  press('2 cards with no data');
  expect(content()).toEqual(['a', 'b', 'Fewer Angriffe', 'hidden', 'empty', 'both']);
  press('Fewer Angriffe');
  // Putting the others away also forgets that the empty ones were asked for.
  expect(content()).toEqual(['a', 'b', 'More Angriffe']);
});

test.each([
  [
    'shows hidden cards at once if it should',
    { showHidden: true, children: cards },
    ['a', 'b', 'hidden', '2 cards with no data'],
  ],
  ['shows hidden cards at once if there are no others', { children: cards[1] }, ['hidden']],
  ['offers what has no data if there is nothing else', { children: cards[3] }, ['1 card with no data']],
])('%s', (_behaviour, properties, expected) => {
  draw(properties);
  expect(content()).toEqual(expected);
});

test('a group without ordinary cards can put the empty ones away again', () => {
  draw({ children: cards[3] });
  press('1 card with no data');
  // No ordinary card stands above the button here, and it is offered only because the empty card
  // is out.
  expect(content()).toEqual(['Fewer Angriffe', 'empty']);
  press('Fewer Angriffe');
  expect(content()).toEqual(['1 card with no data']);
});

test('folds and unfolds', () => {
  draw({ defaultCollapsed: true, children: cards[0] });
  expect(content()).toEqual([]);
  fireEvent.press(screen.getByRole('button', { expanded: false }));
  expect(content()).toEqual(['a']);
  fireEvent.press(screen.getByRole('button', { expanded: true }));
  expect(content()).toEqual([]);
});

test("speaks the app's language", () => {
  // Answers with the key and whichever value came along, so the test sees both what was asked for
  // and with what.
  setTextLookup((key, { count, groupName }) => `${key} ${count ?? groupName}`);
  draw({ children: cards });
  expect(screen.getByText('sylvo.cardGroup.numberOfCards 3')).toBeOnTheScreen();
  expect(screen.getByText('sylvo.cardGroup.moreCards Angriffe')).toBeOnTheScreen();
});

test('shows nothing where the UI thread has no animations, and says so', () => {
  const warn = jest.spyOn(console, 'warn');
  // CardGroup makes its choice while loading. A registry of its own lets the flag be changed
  // before that, and keeps the change from the modules the other tests use.
  jest.isolateModules(() => {
    require('@/sylvo/components/motion/uiThreadAnimation').uiThreadAnimation.isAvailable = false;
    const { default: Unavailable }: typeof import('./CardGroup.component') = require('./CardGroup.component');
    expect(Unavailable({ children: cards })).toBeNull();
  });
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('UI thread'));
  warn.mockRestore();
});
