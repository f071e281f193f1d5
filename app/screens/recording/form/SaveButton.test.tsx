/*
 * Renders the button at a given screen height, with the screen reader on or off, and looks for an
 * absolute position among its ancestors as the sign that it floats. The screen reader is a shared
 * setting, so each case sets it anew before rendering.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { startSession } from '@/app/start/session.fixture';
import { phone } from '@/platform/phone.web';
import { SaveButton } from './SaveButton';

// 640 is the lowest height at which the button still floats. Each reason against floating is tried
// with the other one absent.
test.each([
  ['floats over the list', 640, false, true],
  ['takes room of its own above a keyboard, or it would hide what is typed', 615, false, false],
  ['takes room of its own for VoiceOver, which touches what lies over a row', 640, true, false],
])('%s', (_behaviour, height, isScreenReaderOn, isFloating) => {
  phone.screenReader.isOn = isScreenReaderOn;
  const metrics = {
    frame: { x: 0, y: 0, width: 360, height },
    insets: { top: 24, right: 0, bottom: 0, left: 0 },
  };
  render(
    <Provider store={startSession()}>
      <SafeAreaProvider initialMetrics={metrics}>
        <SaveButton
          text="Add New Recording"
          testID="add-button"
          save={() => {}}
          isChecking={false}
          setIsChecking={() => {}}
        />
      </SafeAreaProvider>
    </Provider>,
  );
  // Climbs from the button to the root, since the position is set on an outer view. The fade is
  // absolute as well, but lies in a branch beside this path and isn't met.
  let part = screen.getByTestId('add-button').parent;
  const positions: unknown[] = [];
  for (; part; part = part.parent) positions.push(StyleSheet.flatten(part.props.style)?.position);
  expect(positions.includes('absolute')).toBe(isFloating);
});
