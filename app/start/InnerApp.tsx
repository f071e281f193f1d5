/*
 * Nests the app's providers in the order in which they depend on each other: the store outermost,
 * then the gate that holds everything back until the saved state is restored, then navigation. The
 * navigation service gets the store only once the container is ready.
 */
import { NavigationContainer } from '@react-navigation/native';
import { Provider } from 'react-redux';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { App } from './App';
import { PersistenceGate } from './PersistenceGate';
import { persistor, store } from './store';

export function InnerApp() {
  return (
    <Provider store={store}>
      <PersistenceGate persistor={persistor}>
        <NavigationContainer
          ref={NavigationService.navigatorRef}
          onReady={() => NavigationService.registerStore(store)}
          documentTitle={{ enabled: false }}
        >
          <App />
        </NavigationContainer>
      </PersistenceGate>
    </Provider>
  );
}
