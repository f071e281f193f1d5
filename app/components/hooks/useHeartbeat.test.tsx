/*
 * Follows one screen through the changes that start and stop the watching of the heartbeat, with
 * the real loop running on a fake clock. `heartbeatsAfter` makes a change, lets ten seconds pass
 * and counts the requests. The steps build on each other, as the phone's Wi-Fi and the hook's
 * props carry over from one to the next.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { connectionToLocalDeviceFailed } from '@/app/connectivity/camera/connectionActions';
import { setInstallationInStack } from '@/app/connectivity/installation/installationActions';
import { heartbeatSagaWatcher } from '@/app/connectivity/loops/heartbeatLoop';
import { HeartbeatService } from '@/app/services/device/heartbeat/HeartbeatService';
import { startSession } from '@/app/start/session.fixture';
import { VEYRA_CAMERA_WIFI_PWD, VEYRA_CAMERA_WIFI_SSID } from '@/app/state/tables/constants';
import { phone } from '@/platform/phone.web';
import { useHeartbeat } from './useHeartbeat';

test('a screen watches the heartbeat while it wants to and the phone is off the camera’s Wi-Fi', async () => {
  jest.useFakeTimers();
  phone.reset();
  // Puts the camera's Wi-Fi within the phone's reach, so that joining it can succeed later on.
  phone.wifi.networks[VEYRA_CAMERA_WIFI_SSID] = VEYRA_CAMERA_WIFI_PWD;
  // The answer stays offline throughout, so the changes in the counts come from the screen and the
  // Wi-Fi, not from the heartbeat.
  const fetchHeartbeat = jest
    .spyOn(HeartbeatService.prototype, 'getLatest')
    .mockResolvedValue({ lastHeartbeat: '2026-05-01T18:00:00Z', isOnline: false, lastChecked: '' });
  const session = startSession();
  const loop = session.runLoop(heartbeatSagaWatcher);
  const screen = renderHook(
    ({ enabled, mayJoin }: { enabled?: boolean; mayJoin?: boolean }) => useHeartbeat(enabled, mayJoin),
    {
      initialProps: { enabled: false },
      wrapper: ({ children }: PropsWithChildren) => <Provider store={session}>{children}</Provider>,
    },
  );
  // Earlier requests are cleared first, so the number covers only the ten seconds after `change`.
  // The async form of advancing the timers also lets the promises between two requests settle.
  const heartbeatsAfter = async (change: () => void) => {
    fetchHeartbeat.mockClear();
    act(change);
    await act(() => jest.advanceTimersByTimeAsync(10_000));
    return fetchHeartbeat.mock.calls.length;
  };

  expect(await heartbeatsAfter(() => {})).toBe(0);
  expect(await heartbeatsAfter(() => screen.rerender({ mayJoin: false }))).toBe(3);
  expect(phone.wifi.current).toBe('Home');

  // Once joining is allowed, the phone moves to the camera's Wi-Fi and the requests stop after
  // one, against three in the same time before.
  expect(await heartbeatsAfter(() => screen.rerender({ mayJoin: true }))).toBe(1);
  expect(phone.wifi.current).toBe(VEYRA_CAMERA_WIFI_SSID);

  // Joining is switched off again first, so that the lost connection below is followed by
  // heartbeats and not by another way onto the Wi-Fi.
  screen.rerender({ mayJoin: false });
  const leaveCamera = () => {
    session.dispatch(connectionToLocalDeviceFailed());
  };
  expect(await heartbeatsAfter(leaveCamera)).toBe(3);
  const openOther = () => {
    session.dispatch(setInstallationInStack('quillhaven-kivo'));
  };
  expect(await heartbeatsAfter(openOther)).toBe(3);
  // The second argument of `getLatest` is the installation's id. All three requests have to ask
  // for the newly opened one, with none left over for the camera before it.
  expect(fetchHeartbeat.mock.calls.map(([, id]) => id)).toEqual(Array(3).fill('quillhaven-kivo'));
  expect(await heartbeatsAfter(screen.unmount)).toBe(0);
  // The loop was started by the test, not by the screen, so unmounting doesn't end it.
  loop.cancel();
});
