/*
 * Presses the help button and checks which number the phone was asked to dial. Each case starts
 * its own session, loads privileges into it or leaves them out, and compares the links that the
 * opener recorded.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Op } from '@/app/logging/Op';
import { startSession } from '@/app/start/session.fixture';
import { LOADED_PRIVILEGES_FOR_USER } from '@/app/state/actionTypes';
import { phone } from '@/platform/phone.web';
import { CallSupportNavButton } from './CallSupportNavButton';

// The last two cases differ only in the entry 12 under team 7102, so one team that has it is
// enough to change the line.
test.each([
  ['general', 'before the privileges are known', undefined, 'tel:+15550100100'],
  ['general', 'with other privileges', { 7101: [660] }, 'tel:+15550100100'],
  ['platinum', 'with the privilege on one of the teams', { 7101: [660], 7102: [12] }, 'tel:+15550100199'],
])('calls the %s support line %s', async (_line, _privileges, payload, call) => {
  phone.reset();
  const session = startSession();
  if (payload) session.dispatch({ type: LOADED_PRIVILEGES_FOR_USER, payload });
  render(
    <Provider store={session}>
      <CallSupportNavButton op={Op.WifiUnableToConnect} />
    </Provider>,
  );
  await act(async () => fireEvent.press(screen.getByText('Help')));
  expect(phone.opener.opened).toEqual([call]);
});
