/*
 * Puts together the texts, pictures and links for the info screens about linking a YouTube
 * account: before it, after it, and when an account has a problem. The `getProps` functions build
 * the content, and the `getNavParams` functions start from that and adapt it where a screen of its
 * own needs more or less. The functions that return nothing open the modal with the result through
 * `showInfo`. Texts are looked up at each call, and nothing is kept in between.
 */
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { ModalRoutes } from '@/app/state/navigation/routes';
import type { LivestreamAccount } from '@/app/state/records/LivestreamAccount';
import {
  VEYRA_SETUP_YOUTUBE_LIVE_STREAM_INDOOR_URL,
  VEYRA_SETUP_YOUTUBE_LIVE_STREAM_OUTDOOR_URL,
} from '@/app/state/tables/constants';
import streamingIcon from '@/assets/icon-streaming.png';
import warningIcon from '@/assets/icon-warning-circle.png';
import linkedAccountPicture from '@/assets/linked-account.png';
import Colors from '@/sylvo/components/colors/Colors';
import type { InfoViewParams } from './InfoView';

/**
 * Taken off its object, `t` is called without a `this`, so it must not rely on one.
 */
const { t } = OstrelI18n;

// Before an account is linked

export function youTubeSignInInfo(signIn: () => void): void {
  // No `isOutdoor` is passed, so this modal links the indoor help.
  showInfo(getNavParamsForYouTubeAccountSetup(signIn));
}

/**
 * The button's title is there in any case, but its handler only with `signIn`. Without one the key
 * is missing altogether.
 */
export function getNavParamsForYouTubeAccountSetup(signIn?: () => void, isOutdoor?: boolean): InfoViewParams {
  const params = {
    ...getPropsForYouTubeAccountSetup(isOutdoor),
    bottomButtonTitle: t('initialization.livestreamingSetup.connectYoutubeAccount'),
  };
  if (!signIn) return params;
  return {
    ...params,
    // The info screen has to go first. If the sign-in opened a screen before `back()`, going back
    // could close that one instead.
    onBottomButtonPress() {
      NavigationService.back();
      signIn();
    },
  };
}

export function getPropsForYouTubeAccountSetup(isOutdoor?: boolean): InfoViewParams {
  return {
    title: t('initialization.livestreamingSetup.setUpLivestreaming'),
    description: t('initialization.livestreamingSetup.youtubeAccountSetupDescription'),
    ...getLearnMore(isOutdoor),
    extraInfoDescription: getExtraInfo(),
  };
}

// After an account was linked

export function linkedAccountSuccess(): void {
  showInfo(getNavParamsForLinkAccountNextSteps());
}

/**
 * Only this version sets a container, which fills the height and starts at the top. The props
 * alone leave the placing to the caller.
 */
export function getNavParamsForLinkAccountNextSteps(): InfoViewParams {
  return {
    ...getPropsForLinkAccountNextSteps(),
    containerStyle: { height: '100%', alignItems: 'center', justifyContent: 'flex-start' },
  };
}

/**
 * The parts are joined with nothing between them, so spaces have to come from the translations.
 * The result is a first sentence, an empty line, and a second one that ends in: with the "+"
 * button. A translation that loses its outer space runs two words together.
 */
export function getPropsForLinkAccountNextSteps(): InfoViewParams {
  return {
    title: t('initialization.livestreamingSetup.controlGamesLivestreamedTitle'),
    titleStyle: { marginTop: 64 },
    titleImage: linkedAccountPicture,
    titleImageStyle: { height: 229 },
    description: [
      t('initialization.livestreamingSetup.controlGamesLivestreamedDescription1'),
      '\n\n',
      t('initialization.livestreamingSetup.controlGamesLivestreamedDescription2'),
      t('initialization.livestreamingSetup.controlGamesLivestreamedDescription3'),
      '"+"',
      t('initialization.livestreamingSetup.controlGamesLivestreamedDescription4'),
    ].join(''),
  };
}

export function getNavParamsForYouTubeAccountSetupSuccess(): InfoViewParams {
  return getPropsForYouTubeAccountSetupSuccess();
}

export function getPropsForYouTubeAccountSetupSuccess(): InfoViewParams {
  return {
    title: t('initialization.livestreamingSetup.setUpLivestreaming'),
    titleImage: streamingIcon,
    titleImageStyle: { width: 24, height: 24, tintColor: Colors.leContentSubtle },
    description: t('initialization.livestreamingSetup.youtubeConnectSuccess'),
  };
}

// When an account can't be used

export function youTubeSetupIssue(account: LivestreamAccount): void {
  showInfo(getNavParamsForYouTubeSetupIssue(account));
}

/**
 * Passes `false` to leave out the note, which the props function includes by default.
 */
export function getNavParamsForYouTubeSetupIssue(
  account: LivestreamAccount,
  isOutdoor?: boolean,
): InfoViewParams {
  return getPropsForYouTubeSetupIssue(account, false, isOutdoor);
}

/**
 * Spreading `false` into an object adds no keys, so without the extra info the property is missing
 * rather than undefined.
 */
export function getPropsForYouTubeSetupIssue(
  account: LivestreamAccount,
  includeExtraInfo = true,
  isOutdoor?: boolean,
): InfoViewParams {
  return {
    ...getIssue(account, t('initialization.livestreamingSetup.errors.youtubeSetupIssueDescription3')),
    ...getLearnMore(isOutdoor),
    ...(includeExtraInfo && { extraInfoDescription: getExtraInfo() }),
  };
}

export function generalYouTubeIssue(account: LivestreamAccount): void {
  showInfo(getNavParamsForYouTubeGeneralIssue(account));
}

export function getNavParamsForYouTubeGeneralIssue(account: LivestreamAccount): InfoViewParams {
  return getPropsForYouTubeGeneralIssue(account);
}

/**
 * Brings neither a help link nor a note. What to do is told in the description alone.
 */
export function getPropsForYouTubeGeneralIssue(account: LivestreamAccount): InfoViewParams {
  return getIssue(account, t('initialization.livestreamingSetup.checkYoutubeAccountStatusToResolve'));
}

/**
 * Only the account's name is read. It stands between two translated pieces, with the advice right
 * after them: Tigers gives "There is an issue with your Tigers YouTube account." and then the
 * advice, so the space before the advice must come from a translation.
 */
function getIssue({ name }: LivestreamAccount, advice: string): InfoViewParams {
  return {
    title: t('initialization.livestreamingSetup.errors.livestreamingIssue'),
    titleImage: warningIcon,
    titleImageStyle: { width: 36, height: 36, tintColor: Colors.utilityWarning },
    description: [
      t('initialization.livestreamingSetup.errors.youtubeSetupIssueDescription1'),
      name,
      t('initialization.livestreamingSetup.errors.youtubeSetupIssueDescription2'),
      advice,
    ].join(''),
  };
}

/**
 * The same text goes with both links. Undefined counts as indoor, so a caller that doesn't know
 * the kind of camera gets the indoor help.
 */
function getLearnMore(isOutdoor?: boolean): InfoViewParams {
  return {
    learnMoreDescription:
      t('initialization.livestreamingSetup.errors.youtubeSetupIssueLearnMoreDescription1') +
      t('initialization.livestreamingSetup.errors.youtubeSetupIssueLearnMoreDescription2'),
    learnMoreLink: isOutdoor
      ? VEYRA_SETUP_YOUTUBE_LIVE_STREAM_OUTDOOR_URL
      : VEYRA_SETUP_YOUTUBE_LIVE_STREAM_INDOOR_URL,
  };
}

function getExtraInfo(): string {
  return (
    t('initialization.livestreamingSetup.errors.youtubeSetupIssueExtraInfoDescription1') +
    t('initialization.livestreamingSetup.errors.youtubeSetupIssueExtraInfoDescription2')
  );
}

/**
 * Goes through the navigation service instead of a hook, so the functions above can be called
 * outside a component. The params may carry a function, `onBottomButtonPress`, and so can't be
 * saved as JSON and restored.
 */
function showInfo(params: InfoViewParams): void {
  NavigationService.navigate(ModalRoutes.LIVESTREAMING_INFO, params);
}
