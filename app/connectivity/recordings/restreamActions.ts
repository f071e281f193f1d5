/*
 * Loads the state of livestreams into the store and shares their addresses with other apps.
 * Loading asks the cloud with the address and token of the current state and stores the answer if
 * the login is still the same. Sharing takes two steps: generateShareData builds the system's own
 * form of the invitation, and shareRestream hands it to the phone and then logs a completed share.
 */
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { Func } from '@/app/logging/Func';
import { getErrorMessage, logError, logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { RestreamApi } from '@/app/services/api/RestreamApi';
import type { AsyncAction } from '@/app/state/actions';
import { SET_RESTREAMS } from '@/app/state/actionTypes';
import { FormattedAttributesBuilder } from '@/app/state/FormattedAttributesBuilder';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import { getOpponentNameMatchupInSentence } from '@/app/state/rules/publishEventTexts';
import { getBaseUrlV2 } from '@/app/state/selectors/cloudAddress';
import { getAuthToken } from '@/app/state/selectors/session';
import { rememberLogin } from '@/app/state/stillWanted';
import { alert } from '@/platform/alert';
import { opener } from '@/platform/opener';
import type { ShareContent, ShareOptions, ShareResult } from '@/platform/opener.types';
import { os } from '@/platform/os';

type ShareData = { shareContent: ShareContent; shareOptions: ShareOptions };

const { t } = OstrelI18n;

/** Loads what the livestreaming service says of these restreams. What is stored stays when that fails. */
export function fetchRestreamDetails(restreamIds: string[]): AsyncAction<Promise<void>> {
  // The promise resolves also when the request fails, so callers that await several parts at once
  // go on with the loading of recordings.
  return async (dispatch, getState) => {
    const state = getState();
    const isSameLogin = rememberLogin(getState);
    try {
      const payload = await RestreamApi.getRestreams(getBaseUrlV2(state), getAuthToken(state), restreamIds);
      // An answer that arrives after a logout belongs to the former user and must not enter the
      // store.
      if (isSameLogin()) dispatch({ type: SET_RESTREAMS, payload });
    } catch (error) {
      logError(String(error), 'Restream data fetch error');
    }
  };
}

/** Invites parents and fans to a recording's livestream. Each system wants the address in a place of its own. */
export function generateShareData(
  installationName: string,
  publishEvent: PublishEvent,
  watchUrl: string,
): ShareData {
  const matchup = getOpponentNameMatchupInSentence(installationName, publishEvent);
  const subject = `${matchup} ${t('recordingCrud.livestreaming')}`;
  const message = `${t('recordingCrud.checkOut')} ${subject} ${t('recordingCrud.nowAt')}`;
  // iOS gets the address in a field of its own. Elsewhere it is appended to the message, and the
  // subject becomes the title. For a game against Central the subject is 'vs Central
  // livestreaming'.
  if (os.name === 'ios') return { shareContent: { message, url: watchUrl }, shareOptions: { subject } };
  return {
    shareContent: { title: subject, message: `${message} ${watchUrl}` },
    shareOptions: { dialogTitle: t('recordingCrud.shareYourLivestreamWithPAndF') },
  };
}

/** Offers the livestream to the phone's other apps. */
export function shareRestream(
  { shareContent, shareOptions }: ShareData,
  installationId: string,
  publishEvent: PublishEvent,
): AsyncAction<Promise<void>> {
  return async () => {
    // Assigned inside the try block but used after it, so an error in the logging below isn't
    // taken for a failed share.
    let result: ShareResult;
    try {
      result = await opener.share(shareContent, shareOptions);
    } catch (error) {
      logError(getErrorMessage(error), 'shareRestream');
      alert.show({
        title: t('alerts.sharingFailed'),
        message: t('alerts.sharingFailedDetails'),
      });
      // Without a result there is nothing to count, so a failed share ends with the alert.
      return;
    }
    logShareRestream(result, installationId, publishEvent);
  };
}

export function logShareRestream(
  { isShared, app }: ShareResult,
  installationId: string,
  publishEvent: PublishEvent,
): void {
  // Closing the share dialog without choosing an app also resolves, but with isShared false.
  if (!isShared) return;
  const attributes = new FormattedAttributesBuilder()
    .installationId(installationId)
    .publishEvent(publishEvent, true)
    .eventTimestamp(new Date());
  // The chosen app isn't always told, and the attribute is then left out.
  if (app) attributes.selectedApp(app);
  logEvent(Func.Shared, Op.Livestream, attributes.format());
}
