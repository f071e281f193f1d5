/*
 * Starts the YouTube sign-in at the press of a button and learns the outcome from the store, not
 * from the dispatch. `useLinkedAccount` watches the last account there and hands a newly linked
 * one to the screen, which opens the page for an issue or for success. If no account turns up, the
 * page stays as it is and the user can still decline.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { infoViewContainers } from '@/app/components/info/infoViewContainers';
import { OstrelButton } from '@/app/components/info/OstrelButton';
import {
  getNavParamsForYouTubeAccountSetupSuccess,
  getNavParamsForYouTubeSetupIssue,
} from '@/app/components/info/youTubeInfo';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { youTubeSignIn } from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { Op } from '@/app/logging/Op';
import { openRoute } from '@/app/state/navigation/openRoute';
import { InstallationInitializationRoutes } from '@/app/state/navigation/routes';
import type { LivestreamAccount } from '@/app/state/records/LivestreamAccount';
import { livestreamAccountNeedsAttention } from '@/app/state/rules/livestreamAccounts';
import { getIsOutdoorInstallation } from '@/app/state/selectors/currentInstallation';
import {
  getLastAccount,
  getLastAccountId,
  getLivestreamLoading,
  isLastAccountNew,
} from '@/app/state/selectors/livestreamAccounts';
import { initialisationHeader, livestreamHelp } from './initialisationHeader';
import { SlideInfoView } from './SlideInfoView';

const { INIT_LIVESTREAMING_SUCCESS, INIT_LIVESTREAMING_SETUP_ISSUE } = InstallationInitializationRoutes;

export const LivestreamingSetupOptions = () =>
  initialisationHeader({ url: livestreamHelp, omitFor: ['kivo'], op: Op.LivestreamAccount });

/** Offers to link the school's YouTube account, and tells what came of it. */
export function LiveStreamingSetup({
  navigation,
  route,
}: ScreenProps<typeof InstallationInitializationRoutes.INIT_LIVESTREAMING>) {
  const { installationId } = route.params;
  const dispatch = useAppDispatch();
  const isOutdoor = useAppSelector(getIsOutdoorInstallation);
  const isLoading = useAppSelector(getLivestreamLoading);
  const texts = useI18n({ connect: 'initialization.livestreamingSetup.connectYoutubeAccount' });

  useLinkedAccount(account => {
    // The result may arrive after the user has moved to another page. The account already counts
    // as known by then, so it isn't handed over again when they come back.
    if (!navigation.isFocused()) return;
    const { topJustifiedContainer: containerStyle } = infoViewContainers;
    if (livestreamAccountNeedsAttention(account)) {
      const info = getNavParamsForYouTubeSetupIssue(account, isOutdoor);
      openRoute(navigation, INIT_LIVESTREAMING_SETUP_ISSUE, { ...info, installationId, containerStyle });
    } else {
      const info = getNavParamsForYouTubeAccountSetupSuccess();
      openRoute(navigation, INIT_LIVESTREAMING_SUCCESS, { ...info, installationId, containerStyle });
    }
  });

  // The sign-in button replaces the one that would open the camera, so "Not Right Now" is the way
  // on without an account.
  return (
    <SlideInfoView
      infoViewParams={route.params}
      negativeButton
      primaryButton={
        <OstrelButton
          type="primary"
          title={texts.connect}
          testID="livestream-info-signin-button"
          isLoading={isLoading}
          onPress={() => dispatch(youTubeSignIn())}
        />
      }
    />
  );
}

/** Hands over each account that is linked from now on, also one that is linked again. */
function useLinkedAccount(receive: (account: LivestreamAccount) => void) {
  // An account that was chosen for a recording can turn up with the list that is loaded for a new one.
  const linkedId = useAppSelector(state => (isLastAccountNew(state) ? getLastAccountId(state) : null));
  const account = useAppSelector(getLastAccount);
  // Starts with what is there on the first render, so an account that was linked before this page
  // opened isn't reported.
  const knownId = useRef(linkedId);
  // An effect event sees the values and the `receive` of the latest render. As a dependency,
  // `receive` would run the effect after each render, since the screen passes a new function every
  // time.
  const compare = useEffectEvent(() => {
    // The id can be there before its account. Say the id turns from null to "a" while the account
    // is missing: this returns and leaves `knownId` at null, so that the run after the account's
    // arrival still sees a change and reports it.
    if (linkedId === knownId.current || (linkedId && !account)) return;
    knownId.current = linkedId;
    // A null id is remembered above but not reported. That is what lets the same account count as
    // new again: "a", null, "a" calls `receive` for the second "a" too.
    if (linkedId && account) receive(account);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the account is what this waits for.
  useEffect(() => compare(), [linkedId, account?.id]);
}
