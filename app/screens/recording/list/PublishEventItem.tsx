/*
 * Draws one row of the list: the recording's team, names, state and livestream, and below them the
 * buttons for a recording under way. Its parent hands in the recording and the facts that all rows
 * share, while team, rights and restream are selected from the store here. Two answers steer most
 * of the row: whether the recording is under way, and whether the camera really records it. The
 * row is memoised, so it skips a drawing only as long as its parent passes the very same objects
 * again.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { fontWeight } from '@/app/components/AppStyles';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { showEditRecording, showInProgressEditRecording } from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { openRoute } from '@/app/state/navigation/openRoute';
import { SlideFromRightModalRoutes } from '@/app/state/navigation/routes';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { LivestreamAccount } from '@/app/state/records/LivestreamAccount';
import { type PublishEvent, PublishEventStatus } from '@/app/state/records/PublishEvent';
import { isKivo } from '@/app/state/rules/installationKind';
import { getLivestreamAccount } from '@/app/state/rules/livestreamAccounts';
import { getKey, getTeamSportNameForPublishEvent, isUploading } from '@/app/state/rules/publishEvents';
import { getHomeName, getOpponentNameMatchup } from '@/app/state/rules/publishEventTexts';
import { isAnyVeyraStreamMuted } from '@/app/state/rules/recordedStreams';
import { activeRestreamsForEvent } from '@/app/state/rules/restreams';
import { getInstallation, getSchoolIdsForInstallation } from '@/app/state/selectors/installations';
import { getIsLivestreamingAllowed } from '@/app/state/selectors/livestreaming';
import { getIsCoachOrAdminForTeam } from '@/app/state/selectors/recordingTeams';
import { getRestream } from '@/app/state/selectors/restreams';
import { getTeam } from '@/app/state/selectors/teams';
import chevron from '@/assets/icon-chevron-right.png';
import AvatarTeam from '@/sylvo/components/avatar/AvatarTeam.component';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { IconAudioOff } from '@/sylvo/components/icons/media/IconAudioOff';
import { IconWarning } from '@/sylvo/components/icons/utility/IconWarning';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { RecordingControls } from './RecordingControls';
import { RecordingStatus } from './RecordingStatus';
import { RestreamLine } from './RestreamLine';
import { useIsUnderWay } from './useIsUnderWay';
import { useRecordingControls } from './useRecordingControls';

type PublishEventItemProps = {
  installationId: string;
  installationName: string;
  /** The camera records, this recording or another one. */
  isInstallRecording: boolean;
  /** The phone isn't on the camera's own Wi-Fi. */
  liveStreamEnabled: boolean;
  /** At least one of the accounts that the recording streams to is in order. */
  livestreamValid: boolean;
  /**
   * Compared by identity: a new object with equal contents still draws the row again.
   */
  publishEvent: PublishEvent;
  /**
   * Searched for the account that the restream belongs to; the row shows that account's name.
   */
  livestreamAccounts: readonly LivestreamAccount[];
  /**
   * While true, an account that isn't found may simply not have arrived yet.
   */
  livestreamLoading: boolean;
};

const { t } = OstrelI18n;

/** One recording: what it is, what becomes of it, and while it runs what can be done about it. */
export const PublishEventItem = memo(function PublishEventItem({
  installationId,
  installationName,
  isInstallRecording,
  liveStreamEnabled,
  livestreamValid,
  publishEvent,
  livestreamAccounts,
  livestreamLoading,
}: PublishEventItemProps) {
  const { teamId, publishEventType } = publishEvent;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const team = useAppSelector(state => getTeam(state, teamId));
  // A plain yes or no, so the row isn't drawn again for changes that leave the answer as it was.
  // It also decides which buttons a recording under way gets.
  const isManaged = useAppSelector(state => getIsCoachOrAdminForTeam(state, teamId, installationId));
  // Not the camera itself, which changes with every report.
  const isEditable = useAppSelector(
    state => isManaged && canBeEdited(publishEvent, getInstallation(state, installationId)),
  );
  // Goes into the wording of the home name. An installation without schools counts like one with a
  // single school.
  const hasOneSchool = useAppSelector(
    state => getSchoolIdsForInstallation(state, installationId).length <= 1,
  );

  const isUnderWay = useIsUnderWay(publishEvent);
  // The camera's flag may concern another recording, and a recording may be under way though the
  // camera has stopped. Only both together mean that this one is being recorded.
  const isRecording = isInstallRecording && isUnderWay;
  // Recording wins over uploading, so a recording whose upload has begun while it runs gets the
  // recording colour. The value is also the key into the bar colours; null means a plain row
  // without a bar.
  const tone = (isRecording && 'recording') || (isUploading(publishEvent) && 'uploading') || null;

  // Only the first active restream is shown. Without one this is undefined, and the lookups below
  // are made with an undefined id.
  const [restream] = activeRestreamsForEvent(publishEvent);
  const restreamDetail = useAppSelector(state => getRestream(state, restream?.restreamId));
  const isLivestreamingAllowed = useAppSelector(state => getIsLivestreamingAllowed(state, publishEventType));
  const account = getLivestreamAccount(restream?.authenticationId, livestreamAccounts);
  // An upload alone doesn't end the stream: a recording can be uploading and still under way. Only
  // when its time is over as well does the livestream line go.
  const isStreamOver = isUploading(publishEvent) && !isUnderWay;
  // An account that isn't found hides the line once loading has ended, since the stream then
  // belongs to none of the known accounts. During loading the line stays, so it doesn't vanish and
  // come back.
  const isRestreamShown =
    liveStreamEnabled && isLivestreamingAllowed && !isStreamOver && (livestreamLoading || account !== null);

  const controls = useRecordingControls(installationId, installationName, publishEvent);
  // A copy that carries the team, for the helpers that look for sport and home name on the
  // recording itself. It is new on every drawing, so it would defeat a memoised child.
  const recordingOfTeam = { ...publishEvent, team };

  // The recording goes to the store before the screen opens, so that the editor finds it there. A
  // recording in progress has an action of its own. The route gets just ids, not the recording.
  function edit() {
    dispatch(isRecording ? showInProgressEditRecording(publishEvent) : showEditRecording(publishEvent));
    const publishEventKey = getKey(publishEvent);
    openRoute(navigation, SlideFromRightModalRoutes.EDIT_RECORDING, { installationId, publishEventKey });
  }

  // The coloured bar is positioned absolutely, so texts don't shift when it comes or goes. The
  // touchable part is also disabled during sharing, so a press that misses the share button
  // doesn't open the editor.
  return (
    <View style={[styles.row, tone && styles.busy]}>
      {tone && <View style={[styles.bar, bars[tone]]} />}
      {/* The buttons stand beside it, not in it: a screen reader would find none of them. */}
      <TouchableOpacity
        testID="edit-recording-button"
        accessibilityRole={isEditable ? 'button' : undefined}
        disabled={!isEditable || controls.isSharing}
        onPress={edit}
        style={styles.recording}
      >
        <AvatarTeam
          size="medium"
          imageUrl={team?.logoUrl ? { uri: team.logoUrl } : undefined}
          sport={getTeamSportNameForPublishEvent(recordingOfTeam) ?? ''}
        />
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text level="small" style={styles.title}>
              {getOpponentNameMatchup(installationName, publishEvent)}
            </Text>
            {Boolean(publishEvent.overlappingEvents?.length) && (
              <IconWarning
                size="small"
                color="warning"
                accessibilityLabel={t('recordingCrud.overlappingEvents')}
              />
            )}
          </View>
          <RecordingStatus publishEvent={publishEvent} isRecording={isRecording} />
          <Text level="micro" color="subtle" numberOfLines={1}>
            {getHomeName(recordingOfTeam, hasOneSchool)}
          </Text>
          {isAnyVeyraStreamMuted(publishEvent.streams) && (
            <View style={styles.line}>
              <IconAudioOff size="small" color="subtle" />
              <Text level="micro" color="subtle">
                {t('recordingCrud.micMuted')}
              </Text>
            </View>
          )}
          {restream && isRestreamShown && (
            <RestreamLine
              restream={restream}
              restreamDetail={restreamDetail}
              accountName={account?.name}
              isRecording={isRecording}
              livestreamValid={livestreamValid}
              livestreamLoading={livestreamLoading}
            />
          )}
        </View>
        {isEditable && <Image source={chevron} tintColor={ColorsDark.divider} />}
      </TouchableOpacity>
      {/* Also for a camera that has stopped by itself: it is kept from the next recording until this one is over. */}
      {isUnderWay && (
        <RecordingControls
          {...controls}
          isManaged={isManaged}
          watchUrl={(isRecording && isLivestreamingAllowed && restreamDetail?.destinationWatchUrl) || null}
        />
      )}
    </View>
  );
});

/**
 * Looks at the state alone; the user's rights are checked by the caller. An uploading recording is
 * closed for both kinds of camera. A Kivo's recording is open just while scheduled or recording,
 * whereas other cameras allow every state except uploading. An unknown camera allows nothing.
 */
function canBeEdited({ status }: PublishEvent, installation: InstallationRecord | null): boolean {
  if (!installation) return false;
  if (!isKivo(installation)) return status !== PublishEventStatus.Uploading;
  return status === PublishEventStatus.Scheduled || status === PublishEventStatus.Recording;
}

const styles = StyleSheet.create({
  row: { backgroundColor: ColorsDark.bgLevel1 },
  busy: { backgroundColor: ColorsDark.bgLevel1Accent },
  bar: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 4 },
  recording: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SylvoSpace.half,
    paddingVertical: SylvoSpace.threeQuarter,
    paddingHorizontal: SylvoSpace.one,
  },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SylvoSpace.quarter },
  title: { flexShrink: 1, fontWeight: fontWeight.medium },
});

/**
 * The keys have to match the values of the row's tone, which looks its colour up here.
 */
const bars = StyleSheet.create({
  recording: { backgroundColor: ColorsDark.utilityConfirmation },
  uploading: { backgroundColor: ColorsDark.bgLevel3Accent },
});
