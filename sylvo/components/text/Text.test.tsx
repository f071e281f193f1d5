/*
 * Checks the styles that the text components end up with: which of level, margin names and
 * caller's style wins, and the line heights per system. No provider is set up, so the colours are
 * those of the light palette.
 */
import { render, screen } from '@testing-library/react-native';
import type { Os } from '@/platform/os.types';
import { phone } from '@/platform/phone.web';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import Headline from './Headline.component';
import ItemTitle from './ItemTitle.component';
import Subhead from './Subhead.component';
import Text from './Text.component';

// Width is the one thing here that no level or option sets, so it alone comes through from
// `style`. The tight form replaces micro's line height of 17 with 13.
test('a text looks as its level says, whatever the caller styles', () => {
  render(
    <Text
      level="micro"
      isTight
      color="critical"
      style={{ color: 'red', fontSize: 40, lineHeight: 50, textAlign: 'right', width: 100 }}
    >
      Akku leer
    </Text>,
  );
  expect(screen.getByText('Akku leer')).toHaveStyle({
    fontSize: 12,
    lineHeight: 13,
    color: ColorsLight.utilityCriticalText,
    textAlign: 'left',
    width: 100,
  });
});

test('a large text has no tight form', () => {
  render(
    <Text level="large" isTight>
      Akku leer
    </Text>,
  );
  expect(screen.getByText('Akku leer')).toHaveStyle({ lineHeight: 26 });
});

// Subhead's default size is 16, and 16 × 1.2 = 19.2 is rounded up to 20 on Android.
test.each<[string, Os['name'], number]>([
  ['are cut off by Android, unless the line has room for them', 'android', 20],
  ['reach out of a line on iOS', 'ios', 16],
])('the tails of letters %s', (_behaviour, system, lineHeight) => {
  // Has to come before the render, since the line height is worked out while the component draws.
  phone.os.name = system;
  render(<Subhead>Larkmoor Gym</Subhead>);
  expect(screen.getByText('Larkmoor Gym')).toHaveStyle({ fontSize: 16, lineHeight });
});

test('margins: the later name wins, and the caller over all', () => {
  // twoLeft gives 32 and quarterLeft then 4; the 0 from `style` beats the 16 for all sides.
  render(
    <ItemTitle isCaps space={['one', 'halfTop', 'twoLeft', 'quarterLeft']} style={{ marginBottom: 0 }}>
      Platz
    </ItemTitle>,
  );
  expect(screen.getByText('Platz')).toHaveStyle({
    margin: 16,
    marginTop: 8,
    marginLeft: 4,
    marginBottom: 0,
    textTransform: 'uppercase',
  });
});

test('a screen reader can jump from headline to headline', () => {
  render(<Headline>Aufzeichnungen</Headline>);
  expect(screen.getByRole('header')).toHaveTextContent('Aufzeichnungen');
});
