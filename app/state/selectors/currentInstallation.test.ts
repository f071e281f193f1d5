/*
 * Checks which installation the app takes as the one in use, and what follows from it: the kind of
 * camera, the Wi-Fi that the phone joins and the cloud addresses. Each case plays actions through
 * the real rootReducer and asks the selectors about the resulting state.
 */
import type { AppAction } from '@/app/state/actions';
import {
  ADMIN_SET_BASE_URL,
  ADMIN_SET_VEYRA_SSID,
  HARVO_INSTALLATIONS_LOADED,
  INSTALLATION_BEGIN_CAMERA_SETUP,
  INSTALLATION_IN_STACK,
  INSTALLATION_OVERRIDE_IS_OUTDOOR,
  LOGOUT,
  NAVIGATION_STARTED,
} from '@/app/state/actionTypes';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { rootReducer } from '@/app/state/rootReducer';
import { getVeyraWifiCredentials } from './cameraAccessPoint';
import { getBaseAdminUrl, getBaseUrlV2 } from './cloudAddress';
import {
  getCurrentInstallation,
  getCurrentInstallationId,
  getIsKivoInstallation,
  getIsOutdoorInstallation,
} from './currentInstallation';

/**
 * The deviceId is longer than a network name can hold. "OSTREL-" takes 7 of the 32 characters that
 * Wi-Fi allows, so the name expected below has only the first 25, in capitals.
 */
const record = (installationId: string, series: number): InstallationRecord => ({
  installationId,
  name: installationId,
  schoolId: 'central',
  installationModelSummary: { series },
  deviceId: 'abcdefghijklmnopqrstuvwxyz0123456789abcd',
});

/**
 * The series decides the kind: 100 stands for a fixed camera, 400 for a portable one. "gone" is
 * left out on purpose, as the id without a record.
 */
const loaded: AppAction = {
  type: HARVO_INSTALLATIONS_LOADED,
  payload: [record('hall', 100), record('portable', 400)],
};
const open = (payload: string): AppAction => ({ type: INSTALLATION_IN_STACK, payload });
const setUp = (payload: string): AppAction => ({ type: INSTALLATION_BEGIN_CAMERA_SETUP, payload });
const journeyWith = (installationId: string): AppAction => ({
  type: NAVIGATION_STARTED,
  payload: { journeyParams: { installationId } },
});
const chooseOutdoor: AppAction = { type: INSTALLATION_OVERRIDE_IS_OUTDOOR, payload: true };

/**
 * The records are loaded before the actions of the case, so each case can refer to them.
 */
const stateAfter = (...actions: AppAction[]) =>
  [loaded, ...actions].reduce(rootReducer, rootReducer(undefined, { type: LOGOUT }));

// An open id wins even when it has no record: "gone" gives no installation and doesn't fall back
// to hall, which is in set-up. The journey's id doesn't count here.
test.each<[string, AppAction[], string | null, string | undefined]>([
  ['the one that is open', [open('hall'), setUp('portable')], 'hall', 'hall'],
  ['the one in set-up', [setUp('portable')], 'portable', 'portable'],
  ['unknown while an unknown one is open', [open('gone'), setUp('hall')], 'gone', undefined],
  ['none', [journeyWith('hall')], null, undefined],
])('the current installation is %s', (_which, actions, id, known) => {
  const state = stateAfter(...actions);
  expect(getCurrentInstallationId(state)).toBe(id);
  expect(getCurrentInstallation(state)?.installationId).toBe(known);
});

// Here the journey does count, but only when nothing is open or in set-up. The chosen model comes
// last: it is ignored for hall and used for "gone", which has no record.
test.each<[string, AppAction[], { isKivo: boolean; isOutdoor: boolean }]>([
  [
    'the open one',
    [open('hall'), journeyWith('portable'), chooseOutdoor],
    { isKivo: false, isOutdoor: false },
  ],
  ["the journey's", [journeyWith('portable')], { isKivo: true, isOutdoor: false }],
  ['the chosen model', [journeyWith('gone'), chooseOutdoor], { isKivo: false, isOutdoor: true }],
])('the kind of camera is that of %s', (_which, actions, kind) => {
  const state = stateAfter(...actions);
  expect({ isKivo: getIsKivoInstallation(state), isOutdoor: getIsOutdoorInstallation(state) }).toEqual(kind);
});

const setWifi: AppAction = {
  type: ADMIN_SET_VEYRA_SSID,
  payload: { veyraSsid: 'lab', veyraPassphrase: 'lab-secret' },
};

// A network name set by an administrator goes before the portable camera's own. The last case sets
// the standard name, which doesn't count as a choice: only the password is taken over.
test.each<[string, AppAction[], { veyraSsid: string; veyraPassphrase: string }]>([
  ['a fixed camera', [open('hall')], { veyraSsid: 'OSTREL-VEYRA', veyraPassphrase: 'cold-hands-2026' }],
  [
    'a portable camera',
    [open('portable')],
    { veyraSsid: 'OSTREL-ABCDEFGHIJKLMNOPQRSTUVWXY', veyraPassphrase: 'cold-hands-2026' },
  ],
  [
    "an administrator's network",
    [open('portable'), setWifi],
    { veyraSsid: 'lab', veyraPassphrase: 'lab-secret' },
  ],
  [
    'a portable camera by its own name also when an administrator has set another password',
    [
      open('portable'),
      {
        type: ADMIN_SET_VEYRA_SSID,
        payload: { veyraSsid: 'OSTREL-VEYRA', veyraPassphrase: 'lab-secret' },
      },
    ],
    { veyraSsid: 'OSTREL-ABCDEFGHIJKLMNOPQRSTUVWXY', veyraPassphrase: 'lab-secret' },
  ],
])('the phone joins %s', (_which, actions, credentials) => {
  expect(getVeyraWifiCredentials(stateAfter(...actions))).toEqual(credentials);
});

// The third address contains the test domain's name but no dot before it, so there is nothing to
// replace. The fourth has neither that name nor "www" and stays as it is too.
test.each([
  ['https://www.ostrel.example/', 'https://admin.ostrel.example/'],
  ['https://app.vorn.example/', 'https://app.admin.vorn.example/'],
  ['https://vorn.example/', 'https://vorn.example/'],
  ['https://cloud.example/', 'https://cloud.example/'],
])('%s is administered at %s', (baseUrl, adminUrl) => {
  const state = stateAfter({ type: ADMIN_SET_BASE_URL, payload: { baseUrl } });
  expect(getBaseAdminUrl(state)).toBe(adminUrl);
  expect(getBaseUrlV2(state)).toBe(`${baseUrl}api/v2`);
});
