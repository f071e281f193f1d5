/*
 * Checks what an avatar shows and how it can be used, through its wrappers for users, teams and
 * groups. The tests follow the order in which content is chosen: a picture first, then text, then
 * an icon or drawing for the kind of owner. The last two deal with screen readers, for which the
 * avatar is a button or an image depending on `onPress`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType, ReactElement } from 'react';
import { Image } from 'react-native';
import AvatarGroup from './AvatarGroup.component';
import AvatarTeam from './AvatarTeam.component';
import AvatarUser from './AvatarUser.component';
import { GroupIcon, UserIcon } from './placeholders';

/**
 * Has no sign, so the first two rows can show that both ways of writing it give the same fill,
 * `#C8102E`.
 */
const red = 'C8102E';

test.each([
  ['hexadecimal digits', red, '#C8102E', '#FFFFFF'],
  ['hexadecimal digits with their sign', `#${red}`, '#C8102E', '#FFFFFF'],
  ['a light colour in words', 'rgba(250, 250, 250, 1)', 'rgba(250, 250, 250, 1)', '#000000'],
  ['no colour', undefined, '#45515E', '#FFFFFF'],
])("initials stand out from the owner's colour: %s", (_form, primaryColor, fill, color) => {
  // The text stays `wm` in the tree; capitals come from the style alone, so the query below has to
  // use small letters.
  render(<AvatarUser initials="wm" primaryColor={primaryColor} />);
  const initials = screen.getByText('wm');
  expect(initials).toHaveStyle({ color, textTransform: 'uppercase', fontSize: 18 });
  // The fill isn't on the text but on an element two steps further up.
  expect(initials.parent?.parent).toHaveStyle({ backgroundColor: fill });
});

test('a picture stands before initials', () => {
  const picture = { uri: 'https://logos.example/1.png' };
  render(<AvatarUser initials="wm" imageUrl={picture} />);
  expect(screen.UNSAFE_getByType(Image).props.source).toBe(picture);
  expect(screen.queryByText('wm')).toBeNull();
});

test.each<[string, ReactElement, string]>([
  ['a team with a sport', <AvatarTeam key="" sport="soccer" />, '#FFFFFF'],
  ['a team without one', <AvatarTeam key="" />, 'rgba(255, 255, 255, 0.9)'],
])('%s shows a sport icon that can be seen', (_team, avatar, color) => {
  render(avatar);
  // This query throws if nothing matches, so a wrong colour fails here before the length is
  // compared.
  expect(screen.UNSAFE_getAllByProps({ color }).length).toBeGreaterThan(0);
});

test.each<[string, ReactElement, ComponentType]>([
  ['a group without people', <AvatarGroup key="" groupCount={0} />, GroupIcon],
  ['a user without a name', <AvatarUser key="" initials="" />, UserIcon],
])('%s gets a drawing', (_owner, avatar, drawing) => {
  render(avatar);
  expect(screen.UNSAFE_getByType(drawing)).toBeTruthy();
});

test('a button that shows only a picture has a name', () => {
  render(<AvatarTeam sport="soccer" onPress={jest.fn()} />);
  // No label is passed in, so the name has to come from the avatar itself.
  expect(screen.getByRole('button', { name: 'Team' })).toBeOnTheScreen();
});

test('can be pressed only if something comes of it', () => {
  const onPress = jest.fn();
  render(<AvatarGroup groupCount={12} accessibilityLabel="Mitglieder" onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Mitglieder' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  // The same avatar without `onPress` keeps its label but changes its role from button to image.
  screen.rerender(<AvatarGroup groupCount={12} accessibilityLabel="Mitglieder" />);
  expect(screen.getByRole('image', { name: 'Mitglieder' })).toBeOnTheScreen();
});
