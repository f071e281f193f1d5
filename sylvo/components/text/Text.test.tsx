import { render, screen } from '@testing-library/react-native';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import Headline from './Headline.component';
import ItemTitle from './ItemTitle.component';
import Text from './Text.component';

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

test('margins: the later name wins, and the caller over all', () => {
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
