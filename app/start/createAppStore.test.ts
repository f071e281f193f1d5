/*
 * Checks how the store saves its state and restores it, by creating several stores in turn on one
 * scripted phone. A later store plays the app after a restart and knows only what the phone has
 * kept. In between, the tests make reads or writes fail, separately for the saved entry and for
 * secure storage, or put texts there by hand. What counts is mostly the state that the last store
 * restores.
 */
import type { AppAction } from '@/app/state/actions';
import * as actionTypes from '@/app/state/actionTypes';
import { VEYRA_CAMERA_WIFI_PWD, VEYRA_CAMERA_WIFI_SSID } from '@/app/state/tables/constants';
import { foreground } from '@/platform/foreground';
import { phone } from '@/platform/phone.web';
import { savedState } from '@/platform/savedState';
import { secureStorage } from '@/platform/secureStorage';
import { type AppStore, createAppStore } from './createAppStore';

const login: AppAction = {
  type: actionTypes.LOGIN_SUCCESS,
  payload: { userId: 'anna', token: 'anna-token', firstName: 'Anna' },
};
const privileges: AppAction = {
  type: actionTypes.LOADED_PRIVILEGES_FOR_USER,
  payload: { tigers: [12, 660] },
};
const ownAccessPoint: AppAction = {
  type: actionTypes.ADMIN_SET_VEYRA_SSID,
  payload: { veyraSsid: 'OWN', veyraPassphrase: 'own-passphrase' },
};
const onboarded = (viewedAt: number): AppAction => ({
  type: actionTypes.PREFERENCES_VIEWED_KIVO_ONBOARDING,
  payload: { viewedAt },
});
const allowed: AppAction = { type: actionTypes.NOTIFS_UPDATE_VEYRA_PERMISSION, payload: 'allowed' };
const registered: AppAction = { type: actionTypes.NOTIFS_REGISTRATION_SUCCESS, payload: { arn: 'phone-1' } };

// The entries under these three names are removed as well, so that no test starts with what the
// one before it saved.
beforeEach(async () => {
  phone.reset();
  await savedState.remove('root');
  await secureStorage.remove('login-token');
  await secureStorage.remove('camera-passphrase');
});

afterEach(() => jest.restoreAllMocks());

test('a log-in survives a restart, and its secrets lie only in secure storage', async () => {
  await run(login, privileges, ownAccessPoint, { type: actionTypes.INSTALLATION_IN_STACK, payload: 'north' });
  const entry = await savedState.read('root');
  expect(entry).toContain('Anna');
  expect(entry).not.toMatch(/anna-token|own-passphrase/);

  const { auth, system, installation } = await run();
  // The privileges must come back as a Set. JSON.stringify turns a Set into an empty object, so
  // saving has to convert it and restoring has to rebuild it.
  expect(auth.user).toMatchObject({ token: 'anna-token', privilegesAnyTeam: new Set([12, 660]) });
  expect(system).toMatchObject({ veyraSsid: 'OWN', veyraPassphrase: 'own-passphrase' });
  // The first run set the installation to 'north'. It is not restored, while the user and the
  // Wi-Fi are.
  expect(installation.installationId).toBeNull();

  await run({ type: actionTypes.LOGOUT });
  expect(await savedState.read('root')).not.toContain('Anna');
  expect(await secureStorage.read('login-token')).toBeNull();
});

test('secrets that cannot be read are back as soon as the phone can read them', async () => {
  await run(login, ownAccessPoint);

  phone.secureStorage.canRead = false;
  // This run saves a change while the secrets are locked. It must not erase the stored user or
  // network, or the last run would find neither Anna nor 'OWN'. Meanwhile the network name falls
  // back to the built-in one, since 'OWN' is of no use without its passphrase.
  const locked = await run(onboarded(5));
  expect(locked.auth.user).toBeNull();
  expect(locked.system.veyraSsid).toBe('OSTREL-VEYRA');

  phone.secureStorage.canRead = true;
  expect(await run()).toMatchObject({
    auth: { user: { firstName: 'Anna', token: 'anna-token' } },
    system: { veyraSsid: 'OWN', veyraPassphrase: 'own-passphrase' },
    preferences: { viewedKivoOnboardingAt: 5 },
  });
});

test('an entry that cannot be read is not taken for an empty one', async () => {
  await run(login, allowed);

  phone.savedState.canRead = false;
  const store = await start();
  expect(store.getState().auth.user).toBeNull();
  store.dispatch(onboarded(5));
  await settled();

  phone.savedState.canRead = true;
  // The same store goes on after the entry has become readable. The next start must find both what
  // was saved earlier, the log-in and the permission, and the 6 from this change.
  store.dispatch(onboarded(6));
  await settled();
  expect(await run()).toMatchObject({
    auth: { user: { token: 'anna-token' } },
    notifications: { veyraPermission: 'allowed' },
    preferences: { viewedKivoOnboardingAt: 6 },
  });
});

test('an entry that can never be read again does not cost a log-in at every start', async () => {
  await run(onboarded(5));
  phone.savedState.canRead = false;
  // The old entry stays unreadable for this whole run, yet the new log-in has to last. The test
  // leaves open whether the 5 in the old entry survives.
  await run(login);
  phone.savedState.canRead = true;
  expect((await run()).auth.user).toMatchObject({ token: 'anna-token' });
});

test.each([
  ['a damaged entry', '{"version":0,"sli'],
  ['an entry of another kind', '[]'],
  ['a slice that is null', '{"version":0,"slices":{"preferences":null}}'],
])('%s gives the app a fresh start', async (_kind, text) => {
  // The text goes straight into the entry, past the store. The first run has to start in spite of
  // it, and the second shows that a readable entry has taken its place.
  await savedState.write('root', text);
  expect((await run(login)).auth.user).toMatchObject({ userId: 'anna' });
  expect((await run()).auth.user).toMatchObject({ token: 'anna-token' });
});

test('a token is never taken for that of another user', async () => {
  await run(login);
  // Ben's data can now reach the saved entry while secure storage still holds Anna's token. The
  // restart has to drop the user rather than pair Ben with 'anna-token'.
  phone.secureStorage.canWrite = false;
  await run({ type: actionTypes.BACKDOOR_SUCCESS, payload: { userId: 'ben', token: 'ben-token' } });
  phone.secureStorage.canWrite = true;
  expect((await run()).auth.user).toBeNull();
});

test('a change before the end of the restore is kept, and overwrites nothing', async () => {
  await run(login, allowed);
  const entry = await savedState.read('root');
  let answer: (text: string | null) => void = () => {};
  // Only the next read is held back, that of the store created below. The run at the end reads
  // from the phone as usual.
  jest.spyOn(savedState, 'read').mockReturnValueOnce(new Promise(resolve => (answer = resolve)));
  const write = jest.spyOn(savedState, 'write');

  const { store, persistor } = createAppStore();
  store.dispatch(registered);
  await settled();
  expect(persistor.isRestored()).toBe(false);
  // A write at this point would replace the saved entry with a state that lacks the log-in.
  expect(write).not.toHaveBeenCalled();

  // The merge goes deeper than whole slices: within notifications, the arn comes from the early
  // action and the permission from the entry.
  answer(entry);
  await settled();
  expect(await run()).toMatchObject({
    auth: { user: { token: 'anna-token' } },
    notifications: { arn: 'phone-1', veyraPermission: 'allowed' },
  });
});

test('the built-in Wi-Fi of the cameras is not kept for the next release, nor an address without https', async () => {
  const saved = { baseUrl: 'http://app.vorn.example/', recentUrls: ['http://app.vorn.example/'] };
  const slices = { system: { ...saved, veyraSsid: VEYRA_CAMERA_WIFI_SSID } };
  await savedState.write('root', JSON.stringify({ version: 0, slices }));
  // The secret is stored together with its owner, here the name of the network it opens.
  await secureStorage.write(
    'camera-passphrase',
    JSON.stringify({ owner: VEYRA_CAMERA_WIFI_SSID, secret: VEYRA_CAMERA_WIFI_PWD }),
  );

  const { system } = await run(login);
  expect(system).toMatchObject({
    baseUrl: 'https://app.vorn.example/',
    recentUrls: ['https://app.vorn.example/'],
    veyraPassphrase: VEYRA_CAMERA_WIFI_PWD,
  });
  // The passphrase in the state equals the constant although neither store keeps it any more, so
  // it comes from the app itself. A later release with other values would therefore not be
  // overruled by saved ones.
  expect(await savedState.read('root')).not.toContain(VEYRA_CAMERA_WIFI_SSID);
  expect(await secureStorage.read('camera-passphrase')).toBeNull();
});

test('an entry without a version loses its walkthroughs, and preferences gain what they lack', async () => {
  const slices = {
    walkthroughs: { anna: { getting_started: true } },
    appVersion: { anna: null },
    preferences: { viewedCalibrationInstructionsAt: 5 },
  };
  await savedState.write('root', JSON.stringify({ slices }));
  // Without a version only the walkthroughs are emptied. The appVersion slice stays, even with a
  // null inside, and the preferences keep their 5 and get 0 for the missing field.
  expect(await run()).toMatchObject({
    walkthroughs: {},
    appVersion: { anna: null },
    preferences: { viewedCalibrationInstructionsAt: 5, viewedKivoOnboardingAt: 0 },
  });
});

test('a slow write never replaces a later one', async () => {
  const store = await start();
  // Keeps the real write, which the mock calls once it is released.
  const { write } = savedState;
  let finish = () => {};
  jest.spyOn(savedState, 'write').mockImplementationOnce(async (name, text) => {
    await new Promise<void>(resolve => (finish = resolve));
    await write(name, text);
  });

  // The first write hangs until finish is called. If one with the 2 overtook it, the held text
  // would land last and could bring back the 1.
  store.dispatch(onboarded(1));
  store.dispatch(onboarded(2));
  await settled();
  finish();
  await settled();
  expect((await run()).preferences.viewedKivoOnboardingAt).toBe(2);
});

test('what could not be written is written with the next change', async () => {
  const store = await start();
  phone.savedState.canWrite = false;
  phone.secureStorage.canWrite = false;
  store.dispatch(login);
  await settled();

  phone.savedState.canWrite = true;
  phone.secureStorage.canWrite = true;
  // This change doesn't touch the user, so the store has to remember by itself that the log-in is
  // still unsaved, in both places.
  store.dispatch(onboarded(1));
  await settled();
  expect((await run()).auth.user).toMatchObject({ token: 'anna-token' });
});

test('a log-out that could not be written is written when the user leaves the app', async () => {
  await run(login);
  // The spy must be in place before the store is created, so that it records the store's listener.
  // It still calls the real subscribe.
  const subscribe = jest.spyOn(foreground, 'subscribe');
  const store = await start();
  phone.savedState.canWrite = false;
  phone.secureStorage.canWrite = false;
  store.dispatch({ type: actionTypes.LOGOUT });
  await settled();

  phone.savedState.canWrite = true;
  phone.secureStorage.canWrite = true;
  // No action follows the log-out, so going to the background is the only occasion for a second
  // attempt. The recorded listeners are called directly, as if the phone had reported it.
  for (const [listener] of subscribe.mock.calls) listener('background');
  await settled();
  expect(await secureStorage.read('login-token')).toBeNull();
  expect((await run()).auth.user).toBeNull();
});

/** Starts the app on what the phone has kept, and ends it after these actions. */
async function run(...actions: AppAction[]) {
  const store = await start();
  for (const action of actions) store.dispatch(action);
  // Nothing shuts the store down. Once its writes are done, the phone holds what the next start
  // will find.
  await settled();
  return store.getState();
}

/**
 * Checks that the restore has ended, so that a test's actions meet the restored state and not the
 * one before it.
 */
async function start(): Promise<AppStore> {
  const { store, persistor } = createAppStore();
  await settled();
  expect(persistor.isRestored()).toBe(true);
  return store;
}

/** The scripted phone answers at once, so nothing is left to do when the script thread is idle. */
const settled = () => new Promise(resolve => setImmediate(resolve));
