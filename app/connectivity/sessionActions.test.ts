/*
 * Runs the real reducer with thunk and a mocked `fetch`, to see which requests a change of server
 * sends and what it leaves in the store.
 */
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { thunk } from 'redux-thunk';
import type { Dispatch } from '@/app/state/actions';
import { LOGIN_SUCCESS } from '@/app/state/actionTypes';
import { rootReducer } from '@/app/state/rootReducer';
import { registrationSuccess } from './notificationActions';
import { setBaseUrl } from './sessionActions';

test('an administrator who changes the server takes leave of the old one, and the new one gets no token', () => {
  const fetchMock = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());
  const store = createStore(rootReducer, applyMiddleware(thunk));
  const dispatch: Dispatch = store.dispatch;
  dispatch({ type: LOGIN_SUCCESS, payload: { userId: '1003', token: 's3cret', isSysAdmin: true } });
  // Must come before the change of address: `arn:1` is what the DELETE has to name.
  dispatch(registrationSuccess('arn:1'));

  dispatch(setBaseUrl('https://app.vorn.example'));

  // The whole list of calls is compared, so one request to the new server would fail this too.
  expect(fetchMock.mock.calls).toEqual([
    [
      'https://www.ostrel.example/api/v2/push-notifications/registration',
      expect.objectContaining({ method: 'DELETE', body: '{"endpointArn":"arn:1"}' }),
    ],
  ]);
  // The address was given without a slash at its end and is kept with one.
  expect(store.getState()).toMatchObject({
    auth: { user: null },
    system: { baseUrl: 'https://app.vorn.example/' },
  });
});
