/*
 * Checks what an icon finally draws: its size, margins, colour, title and fill rule. Two sample
 * icons with the same outline serve for this, one plain and one with a fixed size and fill. Most
 * tests find the icon by its test id and read its props or styles.
 */
import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { ColorsDark, ColorsLight } from '@/sylvo/components/colors/palettes';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { createIcon } from './createIcon';
import UtilityIcon from './UtilityIcon.component';

const outline = 'M0 0h32v32h-32Z';
const Plain = createIcon({ name: 'IconPlain', layers: [{ d: outline }] });
const Fixed = createIcon({ name: 'IconFixed', size: 'large', layers: [{ d: outline, fill: '#195FA6' }] });

/**
 * The icon passed in must carry the test id 'icon', or the query throws.
 */
function draw(icon: ReactElement) {
  render(icon);
  return screen.getByTestId('icon');
}

// The nested style replaces the width only, so the height of the small size stays at 16. Only the
// properties named in a row are compared: `{ width: 32 }` says nothing about the height.
test.each<[string, ReactElement, object]>([
  ['medium by itself', <Plain key="" testID="icon" />, { width: 24, height: 24 }],
  ['small', <Plain key="" testID="icon" size="small" />, { width: 16, height: 16 }],
  [
    "the caller's width wins",
    <Plain key="" testID="icon" size="small" style={[[{ width: 20 }]]} />,
    { width: 20, height: 16 },
  ],
  ['fixed, unless the caller says', <Fixed key="" testID="icon" />, { width: 32 }],
  ['fixed, in a small button', <Fixed key="" testID="icon" size="small" />, { width: 16 }],
  [
    'margins by name',
    <Plain key="" testID="icon" space={['oneRight', 'quarterRight']} />,
    { marginRight: 4 },
  ],
])('size: %s', (_size, icon, style) => {
  expect(draw(icon)).toHaveStyle(style);
});

// Default parameters step in for undefined only, so null keeps the medium size of 24 from being
// filled in.
test('null is a size too: none', () => {
  expect(draw(<Plain testID="icon" size={null} style={{ marginTop: 3 }} />)).not.toHaveStyle({ width: 24 });
});

// The same name gives a different colour in each environment, while a colour code comes through
// unchanged.
test.each([
  ['default', 'light', ColorsLight.contentDefault],
  ['default', 'dark', ColorsDark.contentDefault],
  ['#123456', 'dark', '#123456'],
] as const)('colour %s in the %s environment', (name, environment, color) => {
  const icon = draw(
    <EnvironmentProvider envOverride={environment}>
      <Plain testID="icon" color={name} />
    </EnvironmentProvider>,
  );
  expect(icon).toHaveProp('color', color);
});

test('an empty title falls back to the name', () => {
  expect(draw(<Plain testID="icon" title="" />)).toHaveProp('title', 'IconPlain');
});

test('every layer states the fill rule, which phones do not inherit', () => {
  render(<Plain />);
  // The drawing library passes the rule on as a number, with 0 for 'evenodd'.
  const evenOdd = 0;
  // Outline and rule must meet on the same node, so the rule on the surrounding drawing surface is
  // not enough.
  expect(
    screen.UNSAFE_root.findAll(node => node.props.d === outline && node.props.fillRule === evenOdd),
  ).not.toHaveLength(0);
});

test('an unknown kind of message gets the information icon', () => {
  // @ts-expect-error: the name may come from a server.
  render(<UtilityIcon utilityName="rumour" />);
  expect(screen.UNSAFE_getByProps({ title: 'IconInformation' })).toBeTruthy();
});
