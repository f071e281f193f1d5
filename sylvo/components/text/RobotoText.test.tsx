/*
 * Checks the font that RobotoText puts before a text's own style: it holds for a bare text and
 * yields to a named one.
 */
import { render, screen } from '@testing-library/react-native';
import RobotoText from './RobotoText';

test('texts are in Roboto unless their style names another font', () => {
  render(
    <>
      <RobotoText>Spiel</RobotoText>
      <RobotoText style={[{ fontSize: 12 }, { fontFamily: 'monospace' }]}>12:30</RobotoText>
    </>,
  );
  expect(screen.getByText('Spiel')).toHaveStyle({ fontFamily: 'Roboto' });
  expect(screen.getByText('12:30')).toHaveStyle({ fontFamily: 'monospace', fontSize: 12 });
});
