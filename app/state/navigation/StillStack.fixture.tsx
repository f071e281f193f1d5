import {
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import { NavigationService } from './NavigationService';

/** Screens on top of each other, without headers and motion. */
export const StillStack = createNavigatorFactory(ScreenStack)();

export const EmptyScreen = () => null;

/** Gives the navigation service a stack of empty screens. The first one is open. */
export function openEmptyScreens(
  store: Parameters<typeof NavigationService.registerStore>[0],
  names: readonly string[],
) {
  render(
    <NavigationContainer
      ref={NavigationService.navigatorRef}
      onReady={() => NavigationService.registerStore(store)}
    >
      <StillStack.Navigator>
        {names.map(name => (
          <StillStack.Screen key={name} name={name} component={EmptyScreen} />
        ))}
      </StillStack.Navigator>
    </NavigationContainer>,
  );
}

function ScreenStack(props: Parameters<typeof useNavigationBuilder>[1]) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  return <NavigationContent>{state.routes.map(({ key }) => descriptors[key]?.render())}</NavigationContent>;
}
