import { configure as configurePush } from '@/app/connectivity/user/configurePush';
import { logout } from '@/app/connectivity/user/sessionActions';
import { BaseAPI } from '@/app/services/api/BaseAPI';
import { createAppStore } from './createAppStore';

/** The one store of the app, made while its script loads. What was saved comes back in the background. */
export const { store, persistor } = createAppStore();

configurePush(store);
BaseAPI.registerStore(store, logout);
