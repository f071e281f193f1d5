import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { WalkthroughKey } from '@/app/state/records/WalkthroughKey';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getAreLivestreamAccountsMissing } from '@/app/state/selectors/livestreamAccounts';
import { getIsLivestreamingAvailable } from '@/app/state/selectors/livestreaming';
import { isPermissionGranted } from '@/app/state/selectors/notifications';
import { getSchoolId } from '@/app/state/selectors/schools';
import { getUserTeamsForInstallation } from '@/app/state/selectors/teams';
import {
  GetStarted,
  LivestreamToOstrelTV,
  OnTheFly,
  RecordEveryGame,
  StartUsingVeyra,
} from './gettingStartedPages';
import { LiveStreamPage } from './LiveStreamPage';
import { NotificationsPage } from './NotificationsPage';
import { Pager } from './Pager';
import { TeamSelection } from './TeamSelection';
import { useFinishWalkthrough } from './useFinishWalkthrough';

/** The first walkthrough of a fixed camera. Who has seen it needn't see the others. */
export function GettingStarted() {
  const hasSchool = useAppSelector(state => getSchoolId(state) !== null);
  // Nobody is told that the school has no account when only the answer was lost.
  const canLivestream = useAppSelector(
    state => getIsLivestreamingAvailable(state) && !getAreLivestreamAccountsMissing(state),
  );
  const hasTeams = useAppSelector(
    state => getUserTeamsForInstallation(state, getCurrentInstallationId(state)).length > 0,
  );
  const hasNotifications = useAppSelector(isPermissionGranted);
  const finish = useFinishWalkthrough(
    WalkthroughKey.GettingStarted,
    WalkthroughKey.PracticeMode,
    WalkthroughKey.CameraControls,
  );

  return (
    <Pager onComplete={finish}>
      <GetStarted key="getStarted" />
      <RecordEveryGame key="recordEveryGame" />
      <OnTheFly key="onTheFly" />
      <LivestreamToOstrelTV key="livestreamToOstrelTV" />
      {hasSchool && canLivestream && <LiveStreamPage key="liveStreamPage" testID="live-stream-page" />}
      {hasSchool && hasTeams && <TeamSelection key="coachSyncedTeamSchedulesPage" />}
      {!hasNotifications && <NotificationsPage key="notificationsPage" />}
      <StartUsingVeyra key="startUsingVeyra" />
    </Pager>
  );
}
