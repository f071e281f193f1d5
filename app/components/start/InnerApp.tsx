/*
 * Puts the Redux store around the persistence gate and the app, so that both can reach it.
 */
import { Provider } from 'react-redux';
import { PersistenceGate } from '@/app/components/PersistenceGate';
import { App } from './App';
import { persistor, store } from './store';

export function InnerApp() {
  return (
    <Provider store={store}>
      <PersistenceGate persistor={persistor}>
        <App />
      </PersistenceGate>
    </Provider>
  );
}
