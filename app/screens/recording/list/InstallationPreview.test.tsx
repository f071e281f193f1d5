/*
 * Tests the camera preview with a still picture, with a live stream and with no address at all.
 * `phone` plays the device: a test sets its system, foreground state or player, and reads from
 * `rtmpPlayer.shown` what the preview has put on the screen. `show` draws the preview inside a
 * navigator, and `report` sends it the player's events.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { phone } from '@/platform/phone.web';
import { InstallationPreview } from './InstallationPreview';

const Stack = createStackNavigator();
const rtmp = 'rtmp://camera.example/live/tactical';

// The fixed time makes the running time predictable, and the reset undoes what an earlier test has
// set on the shared `phone`.
beforeEach(() => {
  jest.useFakeTimers({ now: Date.parse('2026-05-01T18:00:00Z') });
  phone.reset();
});
afterEach(() => jest.useRealTimers());

function show(props: Parameters<typeof InstallationPreview>[0]) {
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="camera">{() => <InstallationPreview {...props} />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // The test renderer lays nothing out, so the width has to be reported by hand.
  fireEvent(screen.getByTestId('live-preview-kivo'), 'layout', { nativeEvent: { layout: { width: 360 } } });
}

const isSpinning = () => screen.queryByTestId('loading-indicator') !== null;
/**
 * `act` lets the redraw finish before the next check. With no player shown, nothing is reported.
 */
const report = (event: Parameters<NonNullable<typeof phone.rtmpPlayer.shown>['report']>[0]) =>
  act(() => phone.rtmpPlayer.shown?.report(event));

test('a still picture is loaded again and again, and fills a box of 16 to 9', () => {
  show({ url: 'https://camera.example/still', fillFrame: true });
  const picture = screen.getByTestId('current-url');
  expect(picture.props.source.uri).toMatch(/^https:\/\/camera\.example\/still\?/);
  // 360 * 9 / 16 = 202.5.
  expect(StyleSheet.flatten(picture.props.style)).toMatchObject({ width: 360, height: 202.5 });
  expect(phone.rtmpPlayer.shown).toBeUndefined();
});

test.each([
  ['android', true],
  ['ios', false],
] as const)('on %s a live stream waits for its first picture (spinning: %p)', (name, spinsAtFirst) => {
  phone.os.name = name;
  // Keeps the player from starting by itself, so the first check sees the preview before any
  // event.
  phone.rtmpPlayer.playsAtOnce = false;
  show({ url: rtmp });
  expect(phone.rtmpPlayer.shown?.address).toBe(rtmp);
  expect(isSpinning()).toBe(spinsAtFirst);
  // Each round plays first, so the spinner that follows can only come from that round's
  // interruption.
  for (const interruption of ['onPaused', 'onStopped', 'onEnded'] as const) {
    report('onPlaying');
    expect(isSpinning()).toBe(false);
    report(interruption);
    expect(isSpinning()).toBe(true);
  }
});

test('nobody streams in the background', () => {
  show({ url: rtmp });
  act(() => {
    phone.foreground.state = 'background';
  });
  // The player is taken away altogether, not just paused, and comes back with the same address.
  expect(phone.rtmpPlayer.shown).toBeUndefined();
  act(() => {
    phone.foreground.state = 'active';
  });
  expect(phone.rtmpPlayer.shown?.address).toBe(rtmp);
  expect(isSpinning()).toBe(false);
});

test('counts how long a recording has been running, also without a picture', () => {
  // From 17:58:30 to the fixed 18:00:00 are 90 seconds, hence 00:01:30.
  show({ startTime: '2026-05-01T17:58:30Z' });
  expect(screen.getByText('00:01:30')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('00:01:31')).toBeOnTheScreen();
});
