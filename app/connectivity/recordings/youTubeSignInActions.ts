import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { Func } from '@/app/logging/Func';
import { getErrorMessage, logError, logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { fetchStoredAccountsForUser } from '@/app/services/api/fetchStoredAccountsForUser';
import { HttpError } from '@/app/services/api/HttpError';
import {
  FETCH_ACCOUNT_STATUS_ERROR_LOG,
  SIGN_IN_ERROR_LOG_YOUTUBE,
  STORE_ACCOUNT_ERROR_LOG_YOUTUBE,
  youTubeSignInErrorLog,
  youTubeSignInWebViewErrorLog,
} from '@/app/services/api/livestreamAccountLogs';
import {
  buildYouTubeOAuthStoreType,
  YouTubeOAuthApi,
  type YouTubeOAuthStoreRequest,
} from '@/app/services/api/YouTubeOAuthApi';
import type { AsyncAction, GetState } from '@/app/state/actions';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { ModalRoutes } from '@/app/state/navigation/routes';
import { LiveStreamPlatforms, type LivestreamAccount } from '@/app/state/records/LivestreamAccount';
import { TermsType } from '@/app/state/records/TermsAcceptance';
import type { User } from '@/app/state/records/User';
import { livestreamAccountHasTokenIssue } from '@/app/state/rules/livestreamAccounts';
import { getBaseUrl, getBaseUrlV2 } from '@/app/state/selectors/cloudAddress';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getLastAccountId } from '@/app/state/selectors/livestreamAccounts';
import { getSchoolId } from '@/app/state/selectors/schools';
import { getAuthToken } from '@/app/state/selectors/session';
import { getTermsAcceptance } from '@/app/state/selectors/termsAcceptance';
import { rememberCamera, rememberLogin } from '@/app/state/stillWanted';
import { alert } from '@/platform/alert';
import { googleSignIn } from '@/platform/googleSignIn';
import { os } from '@/platform/os';
import { settings } from '@/settings';
import {
  fetchLivestreamingAccountList,
  updateLastAccount,
  updateLastAccountWithNewAccount,
  whileLoading,
} from './livestreamAccountActions';
import { replyOrNull } from './livestreamAccountReply';
import { offerToTryAgain } from './offerToTryAgain';
import { createTermsAcceptance, refreshTermsAcceptance, termsError } from './termsActions';

/**
 * Linking a YouTube account to a school. The school that it begins with goes with it, through every question and
 * retry. Without one it is that for which the user acts on the current installation.
 */

const { t } = OstrelI18n;

/**
 * By school, as they were before the latest sign-in. The cloud can link an account and its answer be lost; the
 * account is found by comparing.
 */
const accountsBefore = new Map<string, Promise<LivestreamAccount[] | null>>();

/** Begins with the terms. iPhones then show Google's own pages, Android phones a page of the cloud. */
export function youTubeSignIn(givenSchoolId: string | null = null): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const isSameLogin = rememberLogin(getState);
    const isSameCamera = rememberCamera(getState);
    const isSameScreen = rememberScreen();
    let schoolId = givenSchoolId;

    async function signIn() {
      await dispatch(refreshTermsAcceptance(TermsType.LiveStreaming));
      if (!isSameCamera() || !isSameScreen()) return;
      schoolId ??= getSchoolId(getState());
      if (!schoolId) throw new Error('Cannot have a null schoolId');
      if (!getTermsAcceptance(getState(), TermsType.LiveStreaming)) {
        dispatch(displayLiveStreamingTermsAlert(schoolId));
        return;
      }
      accountsBefore.set(schoolId, dispatch(readAccounts(schoolId)));
      if (os.name === 'android') {
        NavigationService.navigate(ModalRoutes.GOOGLE_SIGNIN_WEBVIEW, { schoolId });
        return;
      }
      await googleSignInConfig();
      const code = await googleSignIn.signIn();
      if (!code || !isSameLogin()) return;
      const request = buildYouTubeOAuthStoreType(code, getBaseUrl(getState()), schoolId);
      await dispatch(youTubeStoreAccount(request));
    }

    try {
      await whileLoading(dispatch, signIn);
    } catch (error) {
      logError(getErrorMessage(error), SIGN_IN_ERROR_LOG_YOUTUBE);
      if (isSameLogin() && isSameScreen()) dispatch(youTubeSignInErrorAlert(schoolId));
    }
  };
}

/** Nothing of the sign-in opens over another screen than that on which it began. */
function rememberScreen(): () => boolean {
  const { navigatorRef } = NavigationService;
  const keyInFront = () => (navigatorRef.isReady() ? navigatorRef.getCurrentRoute()?.key : undefined);
  const key = keyInFront();
  return () => keyInFront() === key;
}

export function displayLiveStreamingTermsAlert(schoolId: string | null = null): AsyncAction {
  const title = t('livestreaming.termsAndConditions.tAndCAlert');
  const message = t('livestreaming.termsAndConditions.termsOfService');
  const continueText = t('livestreaming.termsAndConditions.continue');
  const cancel = t('livestreaming.termsAndConditions.cancel');
  return (dispatch, getState) => {
    if (!getCurrentInstallationId(getState())) throw termsError();

    async function accept() {
      const isSameCamera = rememberCamera(getState);
      const isSameScreen = rememberScreen();
      try {
        await whileLoading(dispatch, () => dispatch(createTermsAcceptance(TermsType.LiveStreaming)));
      } catch (error) {
        if (!(error instanceof HttpError)) throw error;
        logError(error.message, SIGN_IN_ERROR_LOG_YOUTUBE);
        if (isSameCamera() && isSameScreen()) dispatch(youTubeSignInErrorAlert(schoolId));
        return;
      }
      if (isSameCamera() && isSameScreen()) await dispatch(youTubeSignIn(schoolId));
    }

    alert.show({
      title,
      message,
      buttons: [
        { text: continueText, style: 'default', onPress: accept },
        { text: cancel, style: 'cancel' },
      ],
    });
  };
}

/** Lets the cloud stream to an account for which Google gave a code. */
export function youTubeStoreAccount(request: YouTubeOAuthStoreRequest): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const state = getState();
    const { user } = state.auth;
    if (!user) return;
    const isSameLogin = rememberLogin(getState);

    await whileLoading(dispatch, async () => {
      const reply = await replyOrNull(
        signal => YouTubeOAuthApi.storeAccount(getBaseUrlV2(state), user.token, request, signal),
        STORE_ACCOUNT_ERROR_LOG_YOUTUBE,
      );
      if (!isSameLogin()) return;
      if (reply) {
        await dispatch(welcomeAccount(reply.accountId, request.schoolId));
        return;
      }
      logError(`Error: ${youTubeSignInErrorLog(user.userId)}`, SIGN_IN_ERROR_LOG_YOUTUBE);
      await dispatch(checkFailedSignIn(request.schoolId));
    });
  };
}

/** Tells that nothing was linked, unless an account was. */
function checkFailedSignIn(schoolId: string | null): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const isSameLogin = rememberLogin(getState);
    const before = schoolId ? await accountsBefore.get(schoolId) : null;
    const now = schoolId && before ? await dispatch(readAccounts(schoolId)) : null;
    if (!isSameLogin()) return;
    // One that had to be authorised anew was there before.
    const worksIn = (accounts: LivestreamAccount[] | null | undefined, accountId: string) =>
      accounts?.some(account => account.id === accountId && !livestreamAccountHasTokenIssue(account));
    const linked = now?.find(
      ({ id, platform }) =>
        platform === LiveStreamPlatforms.YouTube && worksIn(now, id) && !worksIn(before, id),
    );
    if (linked) await dispatch(welcomeAccount(linked.id, schoolId));
    else dispatch(youTubeSignInErrorAlert(schoolId));
  };
}

/** Null when nobody can tell. */
export function readAccounts(schoolId: string): AsyncAction<Promise<LivestreamAccount[] | null>> {
  return async (_dispatch, getState) => {
    const state = getState();
    const request = () => fetchStoredAccountsForUser(getBaseUrlV2(state), getAuthToken(state), schoolId);
    const reply = await replyOrNull(request, FETCH_ACCOUNT_STATUS_ERROR_LOG);
    return reply?.accounts ?? null;
  };
}

export function youTubeSignInErrorAlert(schoolId: string | null = null): AsyncAction {
  return dispatch =>
    offerToTryAgain(t('recordingCrud.couldNotLinkAccount'), t('recordingCrud.errorLinkingAccount'), () =>
      dispatch(youTubeSignIn(schoolId)),
    );
}

/** Must come before each sign-in on an iPhone. */
export function googleSignInConfig(): Promise<void> {
  return googleSignIn.configure({
    scopes: ['userinfo.profile', 'youtube', 'youtube.force-ssl', 'youtube.upload'].map(
      name => `https://www.googleapis.com/auth/${name}`,
    ),
    webClientId: settings.googleWebClientId,
    iosClientId: settings.googleIosClientId,
  });
}

// How the cloud's page for Android phones ends. Each closes it.

export function youTubeSignInWebViewComplete(
  accountId: string,
  schoolId: string | null = null,
): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    getSignedInUser(getState);
    NavigationService.back();
    await dispatch(welcomeAccount(accountId, schoolId));
  };
}

export function youTubeSignInWebViewError(
  errorMessage: string | undefined,
  schoolId: string | null = null,
): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const { userId } = getSignedInUser(getState);
    logError(youTubeSignInWebViewErrorLog(userId, errorMessage ?? ''), SIGN_IN_ERROR_LOG_YOUTUBE);
    NavigationService.back();
    await whileLoading(dispatch, () => dispatch(checkFailedSignIn(schoolId)));
  };
}

export function youTubeSignInWebViewCancelled(): AsyncAction {
  return () => NavigationService.back();
}

function getSignedInUser(getState: GetState): User {
  const { user } = getState().auth;
  if (!user) throw new Error('An account can only be linked by a user');
  return user;
}

/** The account counts as new only once the list has it, where screens look for it. */
function welcomeAccount(accountId: string, schoolId: string | null): AsyncAction<Promise<void>> {
  return async (dispatch, getState) => {
    const isSameLogin = rememberLogin(getState);
    // One that is linked again, perhaps because it could not be used, becomes the new one once more.
    if (getLastAccountId(getState()) === accountId) dispatch(updateLastAccount(accountId));
    logEvent(Func.Added, Op.LivestreamAccount, { LivestreamAccountId: accountId });
    await dispatch(fetchLivestreamingAccountList(schoolId));
    // While the list loads, screens show nothing else. They must be back to see the account become the new one.
    await new Promise(resolve => setTimeout(resolve, 0));
    if (isSameLogin()) dispatch(updateLastAccountWithNewAccount(accountId));
  };
}
