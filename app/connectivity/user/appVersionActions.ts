/*
 * Asks the cloud for the newest app version and, when it is newer than the running one, shows an
 * alert that leads to the store. What was offered is kept in the store under the user's id, which
 * is how a repeated offer is held back. The alert and the answer to it are logged with the
 * version.
 */
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { HarvoApi } from '@/app/services/api/HarvoApi';
import type { AsyncAction } from '@/app/state/actions';
import { PROMPTED_LATEST_APP_VERSION } from '@/app/state/actionTypes';
import type { LatestAppVersion } from '@/app/state/records/LatestAppVersion';
import { isLatestVersionNewer, parseVersion } from '@/app/state/rules/versions';
import { getBaseUrlV2 } from '@/app/state/selectors/cloudAddress';
import { getAuthToken } from '@/app/state/selectors/session';
import { getUser } from '@/app/state/selectors/user';
import { rememberLogin } from '@/app/state/stillWanted';
import { alert } from '@/platform/alert';
import { application } from '@/platform/application';
import { opener } from '@/platform/opener';
import { os } from '@/platform/os';
import { settings } from '@/settings';

const { t } = OstrelI18n;

/** Offers a newer version of the app, to each user of the phone once. */
export function checkForUpdatedAppVersion(): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    const userId = getUser(state)?.userId;
    if (!userId) return;
    // Taken before the request: by the time the answer comes another user may be logged in, and
    // `userId` would be the wrong one to tell.
    const isSameLogin = rememberLogin(getState);
    const latest = await HarvoApi.getLatestAppVersion(getBaseUrlV2(state), getAuthToken(state));
    if (!latest || !isSameLogin()) return;

    const version = withNumbers(latest);
    const running = parseVersion(application.version);
    // The tag is blanked for this comparison only; the version that is remembered keeps it.
    if (!isLatestVersionNewer(running, { ...version, preReleaseTag: null })) return;
    // Looked up only now: two checks may be under way at once.
    if (getState().appVersion[userId]?.full === version.full) return;
    // Nothing may be awaited between the lookup above and the dispatch below. Otherwise two
    // overlapping checks could both find no record and show two alerts.
    alertForAppVersionUpdate(version.full);
    dispatch({ type: PROMPTED_LATEST_APP_VERSION, payload: { version, userId } });
  };
}

function alertForAppVersionUpdate(version: string) {
  const attributes = { veyraAppVersion: version };
  logEvent(Func.Displayed, Op.VeyraAppUpdate, attributes);
  alert.show({
    title: t('alerts.updateAvailable'),
    message: t('alerts.updateAvailableDetails'),
    buttons: [
      { text: t('installation.card.update'), onPress: () => openAppStoreLink(version) },
      {
        text: t('recordingCrud.cancel'),
        style: 'cancel',
        // Only logs. The version was recorded when the alert appeared, so cancelling does not
        // bring it back at the next check.
        onPress: () => logEvent(Func.Dismissed, Op.VeyraAppUpdate, attributes),
      },
    ],
    isDismissable: false,
  });
}

async function openAppStoreLink(version: string) {
  logEvent(Func.Clicked, Op.VeyraAppUpdate, { veyraAppVersion: version });
  const { appStoreLink, appStorePage, playStoreLink, playStorePage } = settings;
  // The order matters: the store's app comes first, its web page only if that link fails. If both
  // fail, the loop just ends.
  for (const link of os.name === 'ios' ? [appStoreLink, appStorePage] : [playStoreLink, playStorePage]) {
    try {
      await opener.open(link);
      return;
    } catch {
      // A phone without the store's app still has its web page.
    }
  }
}

function withNumbers(version: LatestAppVersion): LatestAppVersion {
  const { major, minor, patch } = version;
  return { ...version, major: toNumber(major), minor: toNumber(minor), patch: toNumber(patch) };
}

/** The cloud may send texts. What is no number must not make a version newer. */
function toNumber(part: number | string): number {
  // `parseInt` reads leading digits, so `'41'` gives 41, while `'next'` gives NaN and then -1,
  // lower than any real part.
  const number = Number.parseInt(String(part), 10);
  return Number.isNaN(number) ? -1 : number;
}
