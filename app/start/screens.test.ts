import * as routes from '@/app/state/navigation/routes';
import { getScreens } from './screens';

// Nothing leads there: these names only belong to what the app has stored or logged.
const withoutScreen: string[] = [
  routes.ModalRoutes.INSTALLATION_ISSUES,
  routes.SettingsRoutes.LIVE_STREAMING_SETTINGS_GOOGLE,
];

test('every route leads to a screen, for guests or for users', () => {
  const screens = { ...getScreens(false), ...getScreens(true) };
  const names: string[] = Object.values(routes).flatMap(table => Object.values(table));
  expect(names.filter(name => !(name in screens))).toEqual(withoutScreen);
});
