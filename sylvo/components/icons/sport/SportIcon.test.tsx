/*
 * Draws SportIcon with good, missing and unknown keys, and reads from the Svg element which
 * drawing was chosen.
 */
import { render, screen } from '@testing-library/react-native';
import { Svg } from 'react-native-svg';
import SportIcon from './SportIcon.component';

// Near misses count as unknown: the lookup ignores neither case nor extra words, so
// 'swimminganddiving' doesn't get the drawing of 'swimming'.
test.each<[string, string | null | undefined, string]>([
  ['a sport by its key', 'waterpolo', 'IconWaterPolo'],
  ['the pennant without a key', undefined, 'IconOtherSport'],
  ['the pennant for a team without a sport', null, 'IconOtherSport'],
  ['the pennant for an empty key', '', 'IconOtherSport'],
  ['the pennant for a key in other letters', 'Soccer', 'IconOtherSport'],
  ['the pennant for a sport of the app without a drawing', 'swimminganddiving', 'IconOtherSport'],
  ['the pennant for a name that every object has', 'constructor', 'IconOtherSport'],
])('draws %s', (_case, sportName, title) => {
  render(<SportIcon sportName={sportName} color="#FFFFFF" />);

  // The title tells the drawings apart, as it carries the icon's name.
  expect(screen.UNSAFE_getByType(Svg).props).toMatchObject({ title, color: '#FFFFFF' });
});
