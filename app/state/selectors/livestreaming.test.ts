/*
 * Replays actions through the root reducer and tests the livestreaming selectors and account rules
 * on the resulting state. The first table covers the camera's connection; the later tests cover
 * the choice of an account, the state of a recording's livestreams and the last account. Small
 * builders make the actions, so a row names little more than what matters to it.
 */
import type { AppAction } from '@/app/state/actions';
import * as actionTypes from '@/app/state/actionTypes';
import type { RootState } from '@/app/state/RootState';
import { type DetailedStatus, NetworkInterfaceType } from '@/app/state/records/DeviceStatus';
import { FeatureFlags } from '@/app/state/records/InstallationRecord';
import {
  LiveStreamPlatforms,
  type LivestreamAccount,
  LivestreamAccountStatus,
} from '@/app/state/records/LivestreamAccount';
import { PublishEventType } from '@/app/state/records/PublishEvent';
import { rootReducer } from '@/app/state/rootReducer';
import { livestreamAuthenticationIdSelection } from '@/app/state/rules/livestreamAccounts';
import { restreamStatusValid } from '@/app/state/rules/restreams';
import {
  getLastAccount,
  getLivestreamAccounts,
  getlivestreamAuthenticationIds,
  getYouTubeNeedsAttentionIds,
} from './livestreamAccounts';
import { getIsLivestreamingAllowed } from './livestreaming';

/**
 * Starts from the state that a logout gives on an empty store, then applies the actions from left
 * to right.
 */
const after = (...actions: AppAction[]) =>
  actions.reduce<RootState>(rootReducer, rootReducer(undefined, { type: actionTypes.LOGOUT }));

/**
 * Loads the camera and puts it in the stack. The cellular rows need this because the flag for full
 * cellular access is on the installation record, not in the camera's report.
 */
const opened = (featureFlags = FeatureFlags.None): AppAction[] => [
  {
    type: actionTypes.HARVO_INSTALLATION_LOADED,
    payload: { installationId: 'gym', name: 'Gym', schoolId: 'central', featureFlags },
  },
  { type: actionTypes.INSTALLATION_IN_STACK, payload: 'gym' },
];
const reports = (detailedStatus: DetailedStatus): AppAction => ({
  type: actionTypes.CAMERA_FETCHED_STATUS,
  payload: {
    installationId: 'gym',
    status: { installationId: 'gym', createdAt: '2026-05-01T12:00:00Z', detailedStatus },
  },
});
/**
 * Adds a successful ping; the row with a cable that leads nowhere calls reports directly to leave
 * it out.
 */
const online = (defaultNetworkInterface: NetworkInterfaceType, version = '12.12.0-ostrel2') =>
  reports({ canPingOstrel: true, defaultNetworkInterface, version });

const { Ethernet, Wireless, Sim } = NetworkInterfaceType;

// The last two columns are the answers for games and practices; only paid cellular separates them.
// Once the phone has joined the camera, even a good cable doesn't help, since availability is
// checked before the connection.
test.each<[string, AppAction[], boolean, boolean]>([
  ['on a cable', [online(Ethernet)], true, true],
  ['on a cable that leads nowhere', [reports({ defaultNetworkInterface: Ethernet })], false, false],
  ['on Wi-Fi', [online(Wireless)], true, true],
  ['on Wi-Fi with software that can’t use it', [online(Wireless, '10.12.0-ostrel2')], false, false],
  ['on paid cellular', [...opened(FeatureFlags.AllowFullCellularAccess), online(Sim)], true, false],
  ['on free cellular', [...opened(), online(Sim)], false, false],
  ['that the phone has joined', [online(Ethernet), { type: actionTypes.CONNECTED_TO_DEVICE }], false, false],
  ['that tells nothing', [], false, false],
])('whether a camera %s may livestream', (_connection, actions, games, practices) => {
  const state = after(...actions);

  // No type is passed, so the default, a game, is tested too.
  expect(getIsLivestreamingAllowed(state)).toBe(games);
  expect(getIsLivestreamingAllowed(state, PublishEventType.Practice)).toBe(practices);
});

const account = (id: string, status?: LivestreamAccountStatus): LivestreamAccount => ({
  id,
  name: id,
  platform: LiveStreamPlatforms.YouTube,
  schoolId: 'central',
  status,
});
const accounts: AppAction = {
  type: actionTypes.LOAD_ACCOUNTS_LIVESTREAM,
  payload: [
    account('silent'),
    account('expired', LivestreamAccountStatus.Error),
    account('first', LivestreamAccountStatus.Valid),
    account('second', LivestreamAccountStatus.Valid),
  ],
};

// "silent" comes first in the list but has no status, so the fallback passes over it and "expired"
// and takes "first", the earliest valid one. "second" is kept because it is valid itself.
test.each([
  ['second', 'second'],
  ['expired', 'first'],
  ['gone', 'first'],
  [null, 'first'],
])('preferring account %s chooses %s', (preferredId, chosen) => {
  expect(livestreamAuthenticationIdSelection(getLivestreamAccounts(after(accounts)), preferredId)).toBe(
    chosen,
  );
});

// One account in order is enough, as "expired" with "first" shows, and an empty list passes too.
// An account without a status fails like an expired one.
test.each([
  [[], true],
  [['first'], true],
  [['expired', 'first'], true],
  [['expired', 'gone'], false],
  [['silent'], false],
])('livestreams to %j are in order: %s', (ids, isValid) => {
  const state = after(accounts);
  const restreams = ids.map(authenticationId => ({
    authenticationId,
    platform: LiveStreamPlatforms.YouTube,
  }));
  const event = { publishEventType: PublishEventType.Game, startTime: '', stopTime: '', restreams };

  expect(
    restreamStatusValid(event, getYouTubeNeedsAttentionIds(state), getlivestreamAuthenticationIds(state)),
  ).toBe(isValid);
});

test('the last account is forgotten when another school’s accounts are loaded', () => {
  const chosen: AppAction = { type: actionTypes.LAST_STORED_ACCOUNT_LIVESTREAM, payload: 'first' };
  const others: AppAction = { type: actionTypes.LOAD_ACCOUNTS_LIVESTREAM, payload: [account('other')] };

  expect(getLastAccount(after(accounts, chosen))?.id).toBe('first');
  // The second load holds just "other", so "first" no longer leads to an account.
  expect(getLastAccount(after(accounts, chosen, others))).toBeNull();
});
