/*
 * Runs the battery notices against a session's store and checks which toasts they show.
 * `followCamera` loads one camera into the store, mounts the hook and returns the handles that the
 * tests use: `report` sends in a battery status, `record` makes a recording known, and `toasts`
 * lists the test IDs of what was shown. Reports arrive as the action for a fetched status, so the
 * real selectors take part. The spy on `Toast.show` is restored after each test, so that its calls
 * don't carry over to the next.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { Toast } from '@/app/components/Toast';
import { installationId, startSession } from '@/app/start/session.fixture';
import {
  CAMERA_FETCHED_STATUS,
  HARVO_INSTALLATION_LOADED,
  HARVO_PUBLISH_EVENTS_LOADED,
} from '@/app/state/actionTypes';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { type BatteryStatus, PowerSource } from '@/app/state/records/BatteryStatus';
import { DeviceCondition } from '@/app/state/records/InstallationRecord';
import { PublishEventStatus, PublishEventType } from '@/app/state/records/PublishEvent';
import { MD2_INSTALLATION_MODEL_ID } from '@/app/state/tables/constants';
import { useBatteryStatusNotifications } from './useBatteryStatusNotifications';

const pluggedIn: BatteryStatus = { stateOfCharge: 0.5, powerSource: PowerSource.UsbC };
const unplugged = onBattery(0.5);

/**
 * Negative seconds give a time ahead: `secondsAgo(-600)` is ten minutes from now.
 */
const secondsAgo = (seconds: number) => new Date(Date.now() - seconds * 1000).toISOString();

afterEach(() => jest.restoreAllMocks());

describe('a camera that lives on its external battery', () => {
  // A null stands for a status without a battery. In the first case the opening report only sets
  // what later ones are compared with; the drop to 0.4 changes no plug and adds no toast. In the
  // second, null wipes what was remembered, so `pluggedIn` counts as a first report again.
  test.each<[string, (BatteryStatus | null)[], string[]]>([
    [
      'tells each change of plug once',
      [pluggedIn, unplugged, onBattery(0.4), pluggedIn],
      ['external-battery-disconnected-toast', 'external-battery-connected-toast'],
    ],
    ['tells nothing of the first report, nor of the first after a gap', [unplugged, null, pluggedIn], []],
  ])('%s', (_behaviour, reports, toasts) => {
    const camera = followCamera({ needsExternalBattery: true, isRecording: true });
    for (const battery of reports) camera.report(battery);
    expect(camera.toasts()).toEqual(toasts);
  });

  test('a change that happened while the notices were off is told afterwards', () => {
    const camera = followCamera({ needsExternalBattery: true });
    camera.report(pluggedIn);
    // While it is switched off, the hook leaves its remembered power alone. It still holds
    // `pluggedIn` when it is switched on again, and so notices the difference.
    camera.rerender({ enabled: false });
    camera.report(unplugged);
    expect(camera.toasts()).toEqual([]);
    camera.rerender({ enabled: true });
    expect(camera.toasts()).toEqual(['external-battery-disconnected-toast']);
  });
});

describe('any other portable camera', () => {
  test('is about to run empty while it records: one notice, which leads to the help', () => {
    const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
    const camera = followCamera({ isRecording: true });
    // 0.12 is not yet low enough, 0.09 brings the notice, and 0.08 finds the camera already
    // running out. That is why the title says 9%.
    for (const charge of [0.12, 0.09, 0.08]) camera.report(onBattery(charge));

    expect(camera.showToast.mock.calls).toEqual([
      [
        expect.objectContaining({
          title: 'Low battery: Only 9% left.',
          text: 'Plug in the external battery to keep recording.',
          duration: 0,
        }),
      ],
    ]);
    // Calls the toast's button handler directly, as no toast is drawn in this test.
    camera.showToast.mock.lastCall?.[0].onButtonPress?.();
    expect(navigate).toHaveBeenCalledWith('modal/external_battery_connection_check');
  });

  test('is almost empty before it is known to record: one notice all the same', () => {
    const camera = followCamera({});
    camera.report(onBattery(0.08));
    expect(camera.toasts()).toEqual([]);
    // The recording turns the known 8% into a reason for a notice. The report of 7% that follows
    // must not add a second one.
    camera.record();
    camera.report(onBattery(0.07));
    expect(camera.toasts()).toEqual(['low-battery-toast']);
  });

  // The first flag is what the cloud's list of recordings says, the second what the camera's own
  // status says. Where they differ, the status decides.
  test.each([
    ['records what the cloud hasn’t heard of', false, true, ['low-battery-toast']],
    ['has stopped by itself', true, false, []],
  ])('a camera that %s knows best whether it needs power', (_which, isListed, isRecording, toasts) => {
    // At 130 seconds the loaded status is too old for its battery to count, yet its `isRecording`
    // still does. The report below carries a battery alone.
    const camera = followCamera({
      isRecording: isListed,
      statusAgeInSeconds: 130,
      reportsRecording: isRecording,
    });
    camera.report(onBattery(0.09));
    expect(camera.toasts()).toEqual(toasts);
  });

  test('a notice that waits to be closed goes when the camera is left', () => {
    const close = jest.fn();
    const camera = followCamera({ isRecording: true });
    // `show` returns the function that closes the toast. The hook keeps it and calls it on
    // unmounting, so a stub in its place shows whether that happens.
    camera.showToast.mockReturnValue(close);
    camera.report(onBattery(0.09));
    expect(close).not.toHaveBeenCalled();
    camera.unmount();
    expect(close).toHaveBeenCalled();
  });

  // Each case lacks one condition. The last also shows that pulling the plug, from `pluggedIn` to
  // `unplugged`, means nothing for a camera that doesn't depend on its external battery.
  test.each<[string, boolean, BatteryStatus[]]>([
    ['without a recording', false, [onBattery(0.12), onBattery(0.09)]],
    ['on external power', true, [pluggedIn, { ...pluggedIn, stateOfCharge: 0.09 }]],
    ['with enough charge', true, [pluggedIn, unplugged]],
  ])('%s there is no notice', (_case, isRecording, reports) => {
    const camera = followCamera({ isRecording });
    for (const battery of reports) camera.report(battery);
    expect(camera.toasts()).toEqual([]);
  });

  test('nobody is warned of another camera’s battery', () => {
    const camera = followCamera({ isRecording: true });
    camera.report(onBattery(0.09), 'larkmoor-away-kivo');
    expect(camera.toasts()).toEqual([]);
  });

  // No report is sent here: the only battery is the 7% in the loaded status, and its age alone
  // decides whether a toast appears on mounting.
  test.each([
    [60, ['low-battery-toast']],
    [130, []],
  ])('until it answers, the cloud may speak for it: news of %d seconds ago', (age, toasts) => {
    const camera = followCamera({ isRecording: true, statusAgeInSeconds: age });
    expect(camera.toasts()).toEqual(toasts);
  });
});

// Switching off and unmounting both have to end the polling, so each start in the list is followed
// by its stop.
test('the camera is asked only while the notices are wanted', () => {
  const camera = followCamera({});
  camera.rerender({ enabled: false });
  camera.rerender({ enabled: true });
  camera.unmount();
  expect(camera.dispatched.map(({ type }) => type)).toEqual([
    'camera_status_polling_start',
    'camera_status_polling_stop',
    'camera_status_polling_start',
    'camera_status_polling_stop',
  ]);
});

function onBattery(stateOfCharge: number): BatteryStatus {
  return { stateOfCharge, powerSource: PowerSource.Battery };
}

/** Without `statusAgeInSeconds` the cloud knows nothing of the battery, otherwise that it is almost empty. */
function followCamera({
  needsExternalBattery = false,
  isRecording = false,
  statusAgeInSeconds,
  reportsRecording,
}: {
  needsExternalBattery?: boolean;
  /**
   * Whether the cloud lists a recording that is under way.
   */
  isRecording?: boolean;
  statusAgeInSeconds?: number;
  /**
   * What the loaded status says of recording. It has no effect without `statusAgeInSeconds`, as
   * there is no status then.
   */
  reportsRecording?: boolean;
}) {
  const session = startSession();
  // `deviceCondition` is all that differs between a camera that needs its external battery and one
  // that doesn't; the model is the same.
  session.dispatch({
    type: HARVO_INSTALLATION_LOADED,
    payload: {
      installationId,
      name: 'Larkmoor Kivo',
      schoolId: '501',
      deviceCondition: needsExternalBattery ? DeviceCondition.New : DeviceCondition.Refurbished,
      installationModelSummary: { series: 400, installationModelId: MD2_INSTALLATION_MODEL_ID },
      latestStatus: statusAgeInSeconds
        ? {
            installationId,
            createdAt: secondsAgo(statusAgeInSeconds),
            detailedStatus: { battery: onBattery(0.07), isRecording: reportsRecording },
          }
        : null,
    },
  });
  // Runs from ten minutes ago to ten minutes ahead, so that now falls inside it.
  const recording = {
    publishEventId: 'final',
    publishEventType: PublishEventType.Game,
    status: PublishEventStatus.Recording,
    startTime: secondsAgo(600),
    stopTime: secondsAgo(-600),
  };
  const record = () =>
    session.dispatch({
      type: HARVO_PUBLISH_EVENTS_LOADED,
      payload: { installationId, publishEvents: [recording] },
    });
  if (isRecording) record();
  // Drops the actions of the setup, so that `dispatched` holds just what comes after. The array is
  // emptied in place because the session keeps adding to the same one.
  session.dispatched.length = 0;
  // Has to come before the hook is mounted, since an almost empty battery in the loaded status
  // brings a toast at once. The real `show` still runs behind the spy.
  const showToast = jest.spyOn(Toast, 'show');

  const hook = renderHook(
    ({ enabled }: { enabled?: boolean }) => useBatteryStatusNotifications('screen-1', enabled),
    {
      initialProps: {},
      wrapper: ({ children }: PropsWithChildren) => <Provider store={session}>{children}</Provider>,
    },
  );

  return {
    ...hook,
    dispatched: session.dispatched,
    showToast,
    // `void` drops what dispatch returns, so that `act` sees a plain synchronous callback.
    record: () => act(() => void record()),
    toasts: () => showToast.mock.calls.map(([{ testID }]) => testID),
    // The status is dated now, so its age never rules it out. Another `reporter` makes it a
    // different camera's status.
    report(battery: BatteryStatus | null, reporter = installationId) {
      const status = { installationId: reporter, createdAt: secondsAgo(0), detailedStatus: { battery } };
      act(() => {
        session.dispatch({ type: CAMERA_FETCHED_STATUS, payload: { installationId: reporter, status } });
      });
    },
  };
}
