import { useStore } from 'react-redux';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useGoOn } from '@/app/components/hooks/useGoOn';
import { infoViewContainers } from '@/app/components/info/infoViewContainers';
import { getNavParamsForYouTubeAccountSetup } from '@/app/components/info/youTubeInfo';
import { LoadingContainer } from '@/app/components/layout/LoadingContainer';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { SetSyncedTeamSchedules } from '@/app/components/syncedTeams/SetSyncedTeamSchedules';
import { Toast } from '@/app/components/Toast';
import { initializeInstallation } from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { Op } from '@/app/logging/Op';
import { navigateToInstallation } from '@/app/state/navigation/navigateToInstallation';
import { InstallationInitializationRoutes } from '@/app/state/navigation/routes';
import type { RootState } from '@/app/state/RootState';
import { isOutdoor } from '@/app/state/rules/installationKind';
import { getInstallation } from '@/app/state/selectors/installations';
import { getIsLivestreamingAvailable } from '@/app/state/selectors/livestreaming';
import { getDefaultTeamsForInstallation } from '@/app/state/selectors/teams';
import { activationHelp, initialisationHeader } from './initialisationHeader';

export const InitTeamSelectionOptions = () =>
  initialisationHeader({ url: activationHelp, omitFor: ['kivo'], op: Op.SelectTeamsFromOnboarding });

/** The teams whose games a fixed camera records by itself. With them its set-up is complete in the cloud. */
export function TeamSelection({
  navigation,
  route,
}: ScreenProps<typeof InstallationInitializationRoutes.INIT_TEAM_SELECTION>) {
  const { installationId } = route.params;
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const goOn = useGoOn();
  const teams = useAppSelector(state => getDefaultTeamsForInstallation(state, installationId));
  const texts = useI18n({ notSaved: 'syncedTeamSchedules.toastErrorMessage' });

  const initialize = () =>
    dispatch(
      initializeInstallation(installationId, {
        onSuccess() {
          // The message about an earlier try would stay until it is closed.
          Toast.hide();
          openNext();
        },
        onError: () => Toast.show({ text: texts.notSaved, position: 'top', mode: 'critical', duration: 0 }),
      }),
    );

  function openNext() {
    const state = getState();
    const installation = getInstallation(state, installationId);
    // Saving takes a while. Whoever has gone elsewhere stays there.
    if (!installation || !navigation.isFocused()) return;
    if (!getIsLivestreamingAvailable(state)) {
      dispatch(navigateToInstallation(installation, { resetStack: true }));
      return;
    }
    goOn({
      op: Op.InitTeamSelection,
      navigateNext: InstallationInitializationRoutes.INIT_LIVESTREAMING,
      navigationParams: {
        ...getNavParamsForYouTubeAccountSetup(undefined, isOutdoor(installation)),
        installationId,
        containerStyle: infoViewContainers.topJustifiedContainer,
      },
    });
  }

  // Saved without its teams, the camera would record none of their games.
  if (!teams) return <LoadingContainer loading />;
  return (
    <SetSyncedTeamSchedules
      installationId={installationId}
      teams={teams}
      defaultSelectedTeamIds={teams.map(({ teamId }) => teamId)}
      onComplete={initialize}
    />
  );
}
