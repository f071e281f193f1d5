import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { SetSyncedTeamSchedules } from '@/app/components/syncedTeams/SetSyncedTeamSchedules';
import { Toast } from '@/app/components/Toast';
import { initializeInstallation } from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getDefaultSportsForInstallation, getInstallation } from '@/app/state/selectors/installations';
import { getUserTeamsForInstallation } from '@/app/state/selectors/teams';

/** The user chooses which of their teams' games the camera records by itself. */
export function TeamSelection({ onComplete }: { onComplete?: () => void }) {
  const dispatch = useAppDispatch();
  const installationId = useAppSelector(getCurrentInstallationId);
  const installation = useAppSelector(state => getInstallation(state, installationId));
  const sports = useAppSelector(state => getDefaultSportsForInstallation(state, installationId));
  const userTeams = useAppSelector(state => getUserTeamsForInstallation(state, installationId));
  const texts = useI18n({ notSaved: 'syncedTeamSchedules.toastErrorMessage' });

  const skip = useEffectEvent(() => onComplete?.());
  const hasCamera = installation !== null;
  useEffect(() => {
    if (!hasCamera) skip();
  }, [hasCamera]);
  if (!installation) return null;

  const teams = userTeams.filter(({ sportId }) => sportId && sports.includes(sportId));
  const syncedTeamIds = teams
    .map(({ teamId }) => teamId)
    .filter(teamId => installation.whitelistedTeamIds?.includes(teamId));

  const initialize = (id: string) =>
    dispatch(
      initializeInstallation(id, {
        onSuccess() {
          // The message about an earlier try would stay until it is closed.
          Toast.hide();
          onComplete?.();
        },
        onError: () => Toast.show({ text: texts.notSaved, position: 'top', mode: 'critical', duration: 0 }),
      }),
    );

  return (
    <View style={styles.page}>
      <SetSyncedTeamSchedules
        installationId={installation.installationId}
        teams={teams}
        defaultSelectedTeamIds={syncedTeamIds}
        edges={['left', 'right']}
        onComplete={() => initialize(installation.installationId)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The form begins as far down as the other pages.
  page: { width: '100%', height: '100%', paddingTop: 24 },
});
