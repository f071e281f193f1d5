/*
 * Renders the view with different optional texts and compares everything it shows, then presses
 * the link button on a fake phone.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { phone } from '@/platform/phone.web';
import { InfoView } from './InfoView';

beforeEach(() => phone.reset());

test('shows only what it is given', () => {
  render(<InfoView title="Livestreaming" description="Connect an account." />);
  expect(screen.toJSON()).toHaveTextContent('LivestreamingConnect an account.');
  screen.rerender(<InfoView title="Livestreaming" learnMoreDescription="It takes a day." />);
  expect(screen.toJSON()).toHaveTextContent('LivestreamingIt takes a day.');
  screen.rerender(<InfoView title="Livestreaming" extraInfoDescription="Nothing is streamed yet." />);
  expect(screen.toJSON()).toHaveTextContent('LivestreamingNothing is streamed yet.');
});

test('opens the link to learn more; a phone that can’t stays where it is', async () => {
  render(<InfoView title="Livestreaming" learnMoreLink="https://help.example/streams" />);
  // The press is awaited inside `act`, which gives the promise of the opener time to settle before
  // the next step.
  const press = () => act(async () => fireEvent.press(screen.getByText('Learn More')));
  await press();
  // From here on the phone refuses links of this scheme, so the second press must leave the list
  // of opened links at one.
  phone.opener.refused.push('https:');
  await press();
  expect(phone.opener.opened).toEqual(['https://help.example/streams']);
});
