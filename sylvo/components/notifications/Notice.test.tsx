/*
 * Checks the two kinds of press in a notice: the cross removes it and calls the owner, an action
 * runs its handler and changes nothing else.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import Notice from './Notice.component';

test('closing hides the notice, then tells the owner', () => {
  const onDismiss = jest.fn();
  render(<Notice testID="news" header="Neu" text="Live-Übertragung" onDismiss={onDismiss} />);
  // The space between the words is the one drawn after the header, as both stand in one text.
  expect(screen.getByTestId('news-text')).toHaveTextContent('Neu Live-Übertragung');
  fireEvent.press(screen.getByRole('button', { name: 'Dismiss' }));
  // The outermost view is looked for, so this fails if the notice is merely emptied.
  expect(screen.queryByTestId('news')).toBeNull();
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('an action does its work and leaves the notice', () => {
  const onPress = jest.fn();
  render(
    <Notice testID="news" isTight={false} text="Überschneidung" actions={[{ text: 'Ansehen', onPress }]} />,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Ansehen' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('news-tight-text')).toHaveTextContent('Überschneidung');
});
