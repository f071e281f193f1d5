/*
 * Renders a step in a session where a camera install has started but the step's data is missing,
 * then reads the phone's log to see what was reported.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { Op } from '@/app/logging/Op';
import { startSession } from '@/app/start/session.fixture';
import { NAVIGATION_STARTED } from '@/app/state/actionTypes';
import { Journey } from '@/app/state/records/Journey';
import { phone } from '@/platform/phone.web';
import { JourneyComponentValidator } from './JourneyComponentValidator';

beforeEach(() => phone.reset());

test('a step that lacks its data is shown all the same, and reports it', () => {
  const session = startSession();
  session.dispatch({ type: NAVIGATION_STARTED, payload: { journeyType: Journey.CameraInstall } });
  // Builds a new element at each call. React could skip the rerender if it got the same element
  // twice.
  const step = () => (
    <Provider store={session}>
      <JourneyComponentValidator componentJourneyProps={{ op: Op.CheckPictures }}>
        <Text>Check the pictures</Text>
      </JourneyComponentValidator>
    </Provider>
  );

  render(step());
  screen.rerender(step());
  screen.getByText('Check the pictures');
  const missing = expect.stringContaining('Component is not satisfying the Journey Validation Props');
  // The display is logged on mount only, but the check runs after both renders, hence one usage
  // record and two errors.
  expect(phone.nativeLogger.records).toMatchObject([
    { kind: 'usage', func: 'Displayed', op: 'CheckPictures' },
    { kind: 'error', text: missing },
    { kind: 'error', text: missing },
  ]);
});
