/*
 * Checks that CreateHeader turns a config into the right texts and working buttons. showHeader
 * puts the options on a real stack navigator around an empty screen, so what the tests find comes
 * from the header. It returns drawAgain, which sets freshly built options on the same screen.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { Op } from '@/app/logging/Op';
import { startSession } from '@/app/start/session.fixture';
import {
  CreateHeader,
  type HeaderConfig,
  HeaderLeftType,
  HeaderRightType,
  HeaderTitleType,
} from './CreateHeader';

const Stack = createStackNavigator();
/**
 * as const keeps type a literal, by which HeaderConfig tells its kinds of button apart.
 */
const help = { type: HeaderRightType.HelpButton } as const;
const support = { type: HeaderRightType.SupportButton, op: Op.WifiUnableToConnect } as const;

// The texts are expected in the order in which they are drawn. The first row shows that an empty
// config does not let the route's name, “screen”, through as a title.
test.each<[string, HeaderConfig, string[]]>([
  ['nothing is asked for', {}, []],
  ['a name', { headerTitleConfig: { type: HeaderTitleType.CameraName } }, ['Larkmoor Kivo']],
  [
    'a step',
    { headerTitleConfig: { type: HeaderTitleType.StepBreadcrumb, currentStep: 2, totalSteps: 5 } },
    ['Step 2 of 5'],
  ],
  ['help', { headerRightConfig: help }, ['Help']],
  [
    'two buttons',
    { headerRightConfig: [support, { type: HeaderRightType.NextButton, text: 'Next' }] },
    ['Help', 'Next'],
  ],
])('%s', (_case, config, texts) => {
  showHeader(config);
  // The pattern matches each text with at least one character.
  expect(screen.queryAllByText(/./).map(text => text.props.children)).toEqual(texts);
});

test('buttons on the left do what the screen says', () => {
  const onPress = jest.fn();
  showHeader({ headerLeftConfig: { type: HeaderLeftType.BackButton, onPress } });
  fireEvent.press(screen.getByTestId('troubleshooting-back-button'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('each drawing of the header asks anew whether the next step is open', () => {
  let isDisabled = true;
  const onPress = jest.fn();
  const config: HeaderConfig = {
    headerRightConfig: {
      type: HeaderRightType.NextButton,
      text: 'Next',
      onPress,
      // Reads the variable above when it is called, so the test can change the answer while the
      // config stays the same object.
      isDisabled: () => isDisabled,
    },
  };
  const header = showHeader(config);
  fireEvent.press(screen.getByText('Next'));
  expect(onPress).not.toHaveBeenCalled();
  isDisabled = false;
  // Changing the variable draws nothing by itself. The header asks again when its options are
  // built and drawn anew.
  header.drawAgain();
  fireEvent.press(screen.getByText('Next'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

function showHeader(config: HeaderConfig) {
  // Does nothing until the screen has been drawn, which puts the real function in its place.
  let drawAgain = () => {};
  render(
    <Provider store={startSession()}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="screen" options={CreateHeader(config)}>
            {({ navigation }) => {
              // The navigation object is handed to the screen's render function, so this is where
              // drawAgain can take hold of it.
              drawAgain = () => act(() => navigation.setOptions(CreateHeader(config)));
              return null;
            }}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Has to be read after render, when the screen has already replaced the empty function.
  return { drawAgain };
}
