/*
 * Mounts two screens in a real navigator and reads what the fake phone was told to speak. The
 * texts change once with the form in front and once with the help screen over it.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { View } from 'react-native';
import { phone } from '@/platform/phone.web';
import { useSpokenChanges, useSpokenMessage } from './useSpoken';

const Stack = createStackNavigator();
const navigation = createNavigationContainerRef<{ form: undefined; help: undefined }>();

type Texts = { error?: string; progress: string };

function Form({ error, progress }: Texts) {
  useSpokenMessage(error);
  useSpokenChanges(progress);
  return null;
}

const app = (texts: Texts) => (
  <NavigationContainer ref={navigation}>
    <Stack.Navigator>
      <Stack.Screen name="form">{() => <Form {...texts} />}</Stack.Screen>
      <Stack.Screen name="help" component={View} />
    </Stack.Navigator>
  </NavigationContainer>
);

test('what comes by itself is told once, and nothing from behind another screen', () => {
  phone.reset();
  const { rerender } = render(app({ progress: 'Connecting' }));
  // Neither the first progress line nor a missing error is spoken.
  expect(phone.speech.spoken).toEqual([]);
  rerender(app({ progress: 'Almost there' }));
  rerender(app({ progress: 'Almost there', error: 'Not saved' }));
  expect(phone.speech.spoken).toEqual(['Almost there', 'Not saved']);

  act(() => navigation.navigate('help'));
  // The form stays mounted beneath the help screen, so its effects do run with both new texts.
  // Only the focus check keeps them silent.
  rerender(app({ progress: 'Connected', error: 'Not found' }));
  // Going back changes neither text, so no effect runs again and the missed messages stay unsaid.
  act(() => navigation.goBack());
  expect(phone.speech.spoken).toEqual(['Almost there', 'Not saved']);
});
