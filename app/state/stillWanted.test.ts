import type { AppAction } from './actions';
import * as actionTypes from './actionTypes';
import { rootReducer } from './rootReducer';
import { rememberCamera, rememberLogin } from './stillWanted';

const logIn = (userId: string): AppAction => ({
  type: actionTypes.LOGIN_SUCCESS,
  payload: { userId, token: `token-of-${userId}` },
});
const logOut: AppAction = { type: actionTypes.LOGOUT };
const open = (payload: string): AppAction => ({ type: actionTypes.INSTALLATION_IN_STACK, payload });
const setUp = (payload: string): AppAction => ({
  type: actionTypes.INSTALLATION_BEGIN_CAMERA_SETUP,
  payload,
});

test.each<[string, AppAction[], AppAction[], { login: boolean; camera: boolean }]>([
  ['who stays', [logIn('anna'), open('gym')], [], { login: true, camera: true }],
  ['who opens another camera', [logIn('anna'), open('gym')], [open('pool')], { login: true, camera: false }],
  [
    'who opens the camera they set up',
    [logIn('anna'), setUp('gym')],
    [open('gym')],
    { login: true, camera: true },
  ],
  ['who logs out', [logIn('anna'), open('gym')], [logOut], { login: false, camera: false }],
  [
    'whose phone somebody else uses now',
    [logIn('anna'), open('gym')],
    [logOut, logIn('ben'), open('gym')],
    { login: false, camera: false },
  ],
  ['a guest who logs in', [setUp('gym')], [logIn('anna')], { login: false, camera: false }],
])('the answers for %s', (_who, before, after, expected) => {
  let state = before.reduce(rootReducer, rootReducer(undefined, logOut));
  const isSameLogin = rememberLogin(() => state);
  const isSameCamera = rememberCamera(() => state);
  state = after.reduce(rootReducer, state);
  expect({ login: isSameLogin(), camera: isSameCamera() }).toEqual(expected);
});
