/*
 * Renders a header button inside a real navigator and store, so that tests can watch it move
 * between screens.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { startSession } from '@/app/start/session.fixture';
import { AppRoutes, SettingsRoutes } from '@/app/state/navigation/routes';
import { EmptyScreen, StillStack } from '@/app/state/navigation/StillStack.fixture';

/** Opens three screens on top of each other: "first", "second", and "third" with the button. */
export function showOnThirdScreen(button: ReactElement, session = startSession()) {
  const navigation = createNavigationContainerRef<ParamListBase>();
  // The stack starts with these three routes, the last one on top. The home and the user settings
  // are only registered, so that the button or a test can navigate to them.
  const routes = ['first', 'second', 'third'].map(name => ({ name }));
  render(
    <Provider store={session}>
      <NavigationContainer ref={navigation} initialState={{ routes }}>
        <StillStack.Navigator>
          {['first', 'second', AppRoutes.HOME, SettingsRoutes.USER_SETTINGS].map(name => (
            <StillStack.Screen key={name} name={name} component={EmptyScreen} />
          ))}
          <StillStack.Screen name="third">{() => button}</StillStack.Screen>
        </StillStack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Reads the route at each call, so it can be asked again after every step.
  return { navigation, shownScreen: () => navigation.getCurrentRoute()?.name };
}
