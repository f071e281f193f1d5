import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { PersistenceGate } from '@/app/components/PersistenceGate';
import { BaseAPI } from '@/app/services/api/BaseAPI';
import { LOGOUT } from '@/app/state/actionTypes';
import { createAppStore } from '@/app/state/store';
import { Welcome } from './Welcome';

// The one store of the app, made while its script loads. What was saved comes back in the background.
const { store, persistor } = createAppStore();
BaseAPI.registerStore(store, () => ({ type: LOGOUT }));

export function InnerApp() {
  return (
    <Provider store={store}>
      <PersistenceGate persistor={persistor}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <Welcome />
        </SafeAreaProvider>
      </PersistenceGate>
    </Provider>
  );
}
