/*
 * Guides the user from the state of a linked YouTube account to what can be done about it:
 * livestreaming is enabled, a setup issue is shown, or an alert offers to sign in again or remove
 * the account. Removal goes through a second alert that asks for confirmation, and only its
 * destructive button starts the request. A failed removal ends in a third alert, whose retry
 * button runs the same request again, so the two actions can alternate until the removal succeeds
 * or the user cancels. The alerts keep no state; the account's id and school are handed from step
 * to step.
 */
import { linkedAccountSuccess, youTubeSetupIssue } from '@/app/components/info/youTubeInfo';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { Func } from '@/app/logging/Func';
import { logError, logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import {
  REVOKE_ACCOUNT_ERROR_LOG_YOUTUBE,
  youTubeRevokeAccountErrorLog,
} from '@/app/services/api/livestreamAccountLogs';
import { YouTubeOAuthApi } from '@/app/services/api/YouTubeOAuthApi';
import type { AsyncAction } from '@/app/state/actions';
import type { LivestreamAccount } from '@/app/state/records/LivestreamAccount';
import {
  livestreamAccountHasTokenIssue,
  livestreamAccountNeedsAttention,
} from '@/app/state/rules/livestreamAccounts';
import { getBaseUrlV2 } from '@/app/state/selectors/cloudAddress';
import { getLivestreamAccountForAuthenticationId } from '@/app/state/selectors/livestreamAccounts';
import { rememberLogin } from '@/app/state/stillWanted';
import { alert } from '@/platform/alert';
import type { AlertButton } from '@/platform/alert.types';
import { os } from '@/platform/os';
import { fetchLivestreamingAccountList, whileLoading } from './livestreamAccountActions';
import { replyOrNull } from './livestreamAccountReply';
import { enableLivestreaming } from './livestreamChoiceActions';
import { readAccounts, youTubeSignIn } from './youTubeSignInActions';

const { t } = OstrelI18n;

/** Tells what follows from the state of an account that was just linked or pressed. */
export function displayYouTubeInfoModalForAccount(accountId: string): AsyncAction {
  return (dispatch, getState) => {
    const account = getLivestreamAccountForAuthenticationId(getState(), accountId);
    // An account that isn't in the state, or has no status yet, gets no message, so the accounts
    // have to be loaded before this is dispatched.
    if (!account?.status) return;
    if (!livestreamAccountNeedsAttention(account)) {
      linkedAccountSuccess();
      dispatch(enableLivestreaming(accountId));
    } else if (livestreamAccountHasTokenIssue(account)) {
      // A token issue is looked for only in accounts that need attention; whatever else needs
      // attention counts as a setup issue.
      dispatch(displayYouTubeAuthErrorAlert(account));
    } else {
      youTubeSetupIssue(account);
    }
  };
}

export function displayYouTubeAuthErrorAlert(account: LivestreamAccount): AsyncAction {
  const title = t('recordingCrud.authorizationError');
  const message = t('recordingCrud.youtubeAccountReauthorizeMessage');
  const reauthorize = t('recordingCrud.reauthorizeAccount');
  const remove = t('recordingCrud.removeAccount');
  const ignore = t('recordingCrud.ignoreForNow');
  return dispatch => {
    // Built anew on each dispatch, because reverse() changes the array in place: a shared one
    // would swap its order at every showing.
    const buttons: AlertButton[] = [
      { text: reauthorize, style: 'default', onPress: () => dispatch(youTubeSignIn(account.schoolId)) },
      { text: remove, style: 'destructive', onPress: () => dispatch(displayRemoveAccountAlert(account)) },
      { text: ignore },
    ];
    // Android gives the last one the place of the answer that it expects.
    alert.show({ title, message, buttons: os.name === 'android' ? buttons.reverse() : buttons });
  };
}

export function displayRemoveAccountAlert({ id, name, schoolId }: LivestreamAccount): AsyncAction {
  const title = t('recordingCrud.removeYoutubeAccount');
  // The parts are joined without spaces, so the translation before the name has to end with its
  // own.
  const question = `${t('recordingCrud.removeAccountConfirm')}${name}${t('recordingCrud.questionMark')}`;
  const consequence = t('recordingCrud.upcomingEventsWillNotStream');
  const cancel = t('recordingCrud.cancel');
  const remove = t('recordingCrud.removeAccount');
  return dispatch =>
    alert.show({
      title,
      message: `${question} ${consequence}`,
      buttons: [
        { text: cancel, style: 'cancel' },
        { text: remove, style: 'destructive', onPress: () => dispatch(youTubeRevokeAccount(id, schoolId)) },
      ],
    });
}

/** Afterwards the accounts of the given school are loaded. */
export function youTubeRevokeAccount(accountId: string, schoolId: string): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    const { user } = state.auth;
    if (!user) return;
    // Has to be taken before the first await, or a login that changed meanwhile would pass for the
    // same one.
    const isSameLogin = rememberLogin(getState);

    await whileLoading(dispatch, async () => {
      let isRemoved = await replyOrNull(
        signal => YouTubeOAuthApi.revokeAccount(getBaseUrlV2(state), user.token, accountId, signal),
        REVOKE_ACCOUNT_ERROR_LOG_YOUTUBE,
      );
      if (!isRemoved && isSameLogin()) {
        // The answer can be lost after the account was removed.
        const accounts = await dispatch(readAccounts(schoolId));
        // With accountId "a", a list of "b" and "c" gives true, as does an empty list; "a" and "b"
        // give false. Without a list nothing is proven, so it counts as not removed.
        isRemoved = accounts?.every(({ id }) => id !== accountId) ?? false;
      }
      // Checked again because the login may have changed during either request; then nothing is
      // logged, loaded or shown.
      if (!isSameLogin()) return;
      if (isRemoved) {
        logEvent(Func.Removed, Op.LivestreamAccount, { LivestreamAccountId: accountId });
        await dispatch(fetchLivestreamingAccountList(schoolId));
        return;
      }
      logError(`Error: ${youTubeRevokeAccountErrorLog(user.userId)}`, REVOKE_ACCOUNT_ERROR_LOG_YOUTUBE);
      dispatch(youTubeRevokeErrorAlert(accountId, schoolId));
    });
  };
}

export function youTubeRevokeErrorAlert(accountId: string, schoolId: string): AsyncAction {
  const title = t('recordingCrud.couldNotRemoveAccount');
  const message = t('recordingCrud.wouldYouLikeToTryAgain');
  const cancel = t('recordingCrud.cancel');
  const retry = t('recordingCrud.retry');
  return dispatch =>
    alert.show({
      title,
      message,
      buttons: [
        {
          text: cancel,
          style: 'cancel',
          // Cancelling loads the list too, since the removal may have taken effect without being
          // confirmed.
          onPress: () => dispatch(fetchLivestreamingAccountList(schoolId)),
        },
        {
          text: retry,
          style: 'destructive',
          // Starts from the beginning, with the user and token that the state holds by then.
          onPress: () => dispatch(youTubeRevokeAccount(accountId, schoolId)),
        },
      ],
    });
}
