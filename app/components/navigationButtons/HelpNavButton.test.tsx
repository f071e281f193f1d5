/*
 * Checks which page the help button opens for each kind of camera, or that it isn't drawn at all.
 * Every case brings the store to the wanted camera, renders the button with the case's props,
 * presses it if it is there and compares the opened links.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { setInstallationOutOfStack, setOverrideInstallationIsOutdoor } from '@/app/connectivity';
import { installationId, startSession } from '@/app/start/session.fixture';
import { phone } from '@/platform/phone.web';
import { HelpNavButton } from './HelpNavButton';

const url = { indoor: 'https://help.example/indoor', outdoor: 'https://help.example/outdoor' };
const generalHelp = 'https://www.ostrel.example/support/veyra/indoor/prep-for-install/what-youll-need';

type Camera = 'portable' | 'indoor' | 'outdoor';

// An empty list means that the button was drawn but opened no page, while 'hidden' means that
// there was no button.
test.each<[string, Camera, ComponentProps<typeof HelpNavButton>, string[] | 'hidden']>([
  ['an outdoor camera has its own page', 'outdoor', { url }, [url.outdoor]],
  ['an indoor camera has its own page', 'indoor', { url }, [url.indoor]],
  ['a portable camera shares the indoor one', 'portable', { url }, [url.indoor]],
  [
    'without a page for the camera there is general help',
    'outdoor',
    { url: { ...url, outdoor: '' } },
    [generalHelp],
  ],
  ['without any page there is general help', 'indoor', {}, [generalHelp]],
  ['the screen may help by itself', 'indoor', { url, onPress: () => {} }, []],
  ['no help is offered that is not for the camera', 'portable', { omitFor: ['kivo'] }, 'hidden'],
  ['an outdoor camera can be left out before it is installed', 'outdoor', { omitFor: ['outdoor'] }, 'hidden'],
  ['other cameras keep their help', 'outdoor', { url, omitFor: ['kivo', 'indoor'] }, [url.outdoor]],
])('%s', async (_behaviour, camera, properties, opened) => {
  phone.reset();
  const session = startSession();
  // The fixture's session stands for the portable camera as it starts. The others need that
  // installation closed first, and then the override decides between indoor and outdoor.
  if (camera !== 'portable') {
    session.dispatch(setInstallationOutOfStack(installationId));
    session.dispatch(setOverrideInstallationIsOutdoor(camera === 'outdoor'));
  }
  render(
    <Provider store={session}>
      <HelpNavButton {...properties} />
    </Provider>,
  );
  // A query gives null where a get would throw, which lets the hidden cases go through the same
  // steps.
  const button = screen.queryByText('Help');
  if (button) await act(async () => fireEvent.press(button));
  expect(button ? phone.opener.opened : 'hidden').toEqual(opened);
});
