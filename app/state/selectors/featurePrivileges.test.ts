/*
 * Reads the same five answers before the privileges load, after they load and after logout, to
 * show that logging out closes what loading opened.
 */
import { startSession } from '@/app/start/session.fixture';
import { LOADED_PRIVILEGES_FOR_USER, LOGOUT } from '@/app/state/actionTypes';
import { getMutedVideoEnabled, getRtmpPreviewEnabled, getYouTubeAuthEnabled } from './featurePrivileges';

test('muted recordings go by team, other features by the user', () => {
  const { dispatch, getState } = startSession();
  const open = () => [
    getMutedVideoEnabled(getState(), '7101'),
    getMutedVideoEnabled(getState(), '7102'),
    getMutedVideoEnabled(getState(), 'unknown'),
    getRtmpPreviewEnabled(getState()),
    getYouTubeAuthEnabled(getState()),
  ];
  expect(open()).toEqual([false, false, false, false, false]);
  dispatch({ type: LOADED_PRIVILEGES_FOR_USER, payload: { 7101: [660], 7102: [12, 10068] } });
  // Team 7101 holds 660 alone and is muted, 7102 isn't. The YouTube answer needs just one team
  // with its privilege.
  expect(open()).toEqual([true, false, false, false, true]);
  dispatch({ type: LOGOUT });
  expect(open()).toEqual([false, false, false, false, false]);
});
