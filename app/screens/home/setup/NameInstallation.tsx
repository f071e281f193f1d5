/*
 * Lets the user name the camera and then chooses the page that follows. Saving and "not now" both
 * end in `goOn`, which decides by the kind of camera, by whether livestreaming is available and by
 * whether the onboarding was seen. It leads to the livestreaming step, the tripod onboarding, the
 * team selection or straight to the camera.
 */
import { useStore } from 'react-redux';
import { SetName } from '@/app/components/cameraName/SetName';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { getNavParamsForYouTubeAccountSetup } from '@/app/components/info/youTubeInfo';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { useI18n } from '@/app/i18n/useI18n';
import { Op } from '@/app/logging/Op';
import { navigateNextByInstallationFilter } from '@/app/state/navigation/navigateNextByInstallationFilter';
import { navigateToInstallation } from '@/app/state/navigation/navigateToInstallation';
import { InstallationInitializationRoutes, OnboardingRoutes } from '@/app/state/navigation/routes';
import type { RootState } from '@/app/state/RootState';
import { isKivo, isOutdoor } from '@/app/state/rules/installationKind';
import { getInstallation } from '@/app/state/selectors/installations';
import { getIsLivestreamingAvailable } from '@/app/state/selectors/livestreaming';
import { hasViewedKivoOnboarding } from '@/app/state/selectors/onboarding';
import Button from '@/sylvo/components/button/Button.component';
import { activationHelp, initialisationHeader } from './initialisationHeader';

export const InitSetNameOptions = () => initialisationHeader({ url: activationHelp, op: Op.NameVenue });

export function NameInstallation({
  navigation,
  route,
}: ScreenProps<typeof InstallationInitializationRoutes.INIT_NAME_INSTALLATION>) {
  const { installationId } = route.params;
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const texts = useI18n({ save: 'initialization.start.save', notNow: 'initialization.notRightNowButton' });

  function goOn() {
    // One snapshot serves all the checks below. It is taken when the user goes on, not on render,
    // so the record is the one that the store holds after saving.
    const state = getState();
    const installation = getInstallation(state, installationId);
    // Saving takes a while. Whoever has gone elsewhere stays there.
    if (!installation || !navigation.isFocused()) return;
    const canLivestream = getIsLivestreamingAvailable(state);
    // Nothing is left to show to the owner of a portable camera who can't livestream and has seen
    // the onboarding, so the camera opens at once.
    if (isKivo(installation) && !canLivestream && hasViewedKivoOnboarding(state)) {
      dispatch(navigateToInstallation(installation, { resetStack: true }));
      return;
    }
    // The entries go from the narrowest to the widest. A portable camera with livestreaming meets
    // the filters of the first two, so the livestreaming step has to stand before the tripod page.
    // One without it gets here just when the onboarding wasn't seen yet, as the case above has
    // returned otherwise. The last entry has no filters and takes the fixed cameras.
    navigateNextByInstallationFilter(installation, [
      {
        filters: [isKivo, () => canLivestream],
        navigateParams: {
          routeName: InstallationInitializationRoutes.INIT_LIVESTREAMING,
          params: {
            ...getNavParamsForYouTubeAccountSetup(undefined, isOutdoor(installation)),
            installationId,
          },
        },
      },
      {
        filters: [isKivo],
        navigateParams: {
          routeName: OnboardingRoutes.ONBOARDING_KIVO_TRIPOD_SETUP,
          params: { installationId },
        },
        resetStack: true,
      },
      {
        navigateParams: {
          routeName: InstallationInitializationRoutes.INIT_TEAM_SELECTION,
          params: { installationId },
        },
      },
    ]);
  }

  // The second button calls `goOn` directly, so nothing is saved, but the next page is chosen by
  // the same rules.
  return (
    <SetName
      installationId={installationId}
      buttonText={texts.save}
      onComplete={goOn}
      secondaryButton={
        <Button
          buttonType="subtle"
          buttonStyle="minimal"
          size="medium"
          text={texts.notNow}
          testID="allow-notifications-not-yet-button"
          onPress={goOn}
        />
      }
    />
  );
}
