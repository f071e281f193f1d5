import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { getIsLoggedIn } from '@/app/state/selectors/session';
import { AppLoading } from './AppLoading';
import { AppModeScreens, AppScreens, SharedScreens } from './screens';

const RootStack = createStackNavigator();

/** All screens of the app. It opens on the first one, and so does a log-in or a log-out. */
export function TopStack() {
  const [isStarting, setIsStarting] = useState(true);
  const isLoggedIn = useAppSelector(getIsLoggedIn);
  const end = () => setIsStarting(false);
  if (isStarting) return <AppLoading onSuccessfulLogin={end} onFailedLogin={end} />;

  const screens = [...(isLoggedIn ? AppScreens() : AppModeScreens()), ...SharedScreens()];
  return (
    // In the browser a card would otherwise grow with its content, and nothing on it could scroll.
    <RootStack.Navigator screenOptions={{ cardStyle: { flex: 1 } }}>
      {screens.map(({ name, component, options }) => (
        <RootStack.Screen key={name} name={name} component={component} options={options} />
      ))}
    </RootStack.Navigator>
  );
}
