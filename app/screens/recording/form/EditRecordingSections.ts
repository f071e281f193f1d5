import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { type PublishEvent, PublishEventType } from '@/app/state/records/PublishEvent';
import type { Team } from '@/app/state/records/Team';
import { isKivo } from '@/app/state/rules/installationKind';
import { getIsGame, getPublishEventTypeString, hasStarted } from '@/app/state/rules/publishEvents';
import { isAnyVeyraStreamMuted } from '@/app/state/rules/recordedStreams';
import { type EditRecordingState, readPublishEvent } from '@/app/state/slices/editRecording';
import {
  broadcastSection,
  cameraOption,
  livestreamOption,
  missingSeasonOption,
  mutedMicrophoneOption,
  opponentOptions,
} from './formSections';
import {
  DELETE_RECORDING,
  HOME_TEAM_OPTION,
  LENGTH_OPTION,
  NAME_OPTION,
  type OptionItem,
  type OptionsListSection,
} from './optionItem';
import { SectionTopPadding } from './SectionTopPadding';

type EditRecordingInputs = {
  form: EditRecordingState;
  /** As it is stored. */
  recording: PublishEvent | null;
  /** The recording has not begun. */
  canEdit: boolean;
  team: Team | null;
  /** The team has no schedule that the recording could join. */
  isSeasonMissing: boolean;
  installation: InstallationRecord | null;
  titleKey: string;
  isOnCameraWifi: boolean;
  isLivestreamingAllowed: boolean;
  livestreamAccountName: string | undefined;
  /** Whether the camera is on a cable, where broadcast software can find it. */
  isWired: boolean;
  openOpponentSelector: () => void;
  openLivestreamSelector: () => void;
  openBroadcast: () => void;
  openInstallationSelector: () => void;
  askToDelete: () => void;
};

const { t } = OstrelI18n;

export function editRecordingSections({
  form,
  recording,
  canEdit,
  team,
  isSeasonMissing,
  installation,
  titleKey,
  isOnCameraWifi,
  isLivestreamingAllowed,
  livestreamAccountName,
  isWired,
  openOpponentSelector,
  openLivestreamSelector,
  openBroadcast,
  openInstallationSelector,
  askToDelete,
}: EditRecordingInputs): OptionsListSection[] {
  const { lengthInMinutes, overlappingEvents, publishEventName, publishEventType, startDateTime } = form;
  const isPortable = isKivo(installation);
  // Overlaps were found for the time and camera that are saved. The save looks for others.
  const opened = form.openedRecording && readPublishEvent(form.openedRecording);
  const isMoved =
    form.installationId !== form.openedInstallationId ||
    startDateTime.getTime() !== opened?.startDateTime.getTime() ||
    lengthInMinutes < opened.lengthInMinutes;
  const sections: OptionsListSection[] = [];

  if (!isPortable && publishEventType === PublishEventType.Game) {
    const data = opponentOptions(form.selectedOpponent, {
      disabled: !canEdit,
      onPress: openOpponentSelector,
    });
    if (canEdit && isSeasonMissing) data.push(missingSeasonOption());
    sections.push({ topPadding: SectionTopPadding.Small, data });
  }
  if (!getIsGame(recording)) {
    sections.push({
      title: t('recordingCrud.nameSectionHeader'),
      data: [{ type: NAME_OPTION, key: titleKey, testID: 'nameOptionTestID', name: publishEventName }],
    });
  }
  sections.push({
    title: t('recordingCrud.lengthSectionHeader'),
    data: [
      {
        type: LENGTH_OPTION,
        testID: 'lengthOptionTestID',
        startDateTime,
        lengthInMinutes,
        canEdit,
        canStartNow: false,
        overlappingEvents: isMoved ? [] : overlappingEvents,
      },
    ],
  });

  if (team) {
    const data: OptionItem[] = [{ type: HOME_TEAM_OPTION, selectedTeam: team, isNew: false, disabled: true }];
    if (installation && isAnyVeyraStreamMuted(recording?.streams)) {
      data.push(mutedMicrophoneOption(installation));
    }
    sections.push({ title: t('recordingCrud.whichTeam'), data });
  }
  sections.push({
    title: ' ',
    data: [livestreamOption(isLivestreamingAllowed, livestreamAccountName, openLivestreamSelector)],
  });
  if (isWired && form.recordingStreams.some(({ includeRtmp }) => includeRtmp)) {
    sections.push(broadcastSection(openBroadcast));
  }

  // Only the schedule can move a game to another camera.
  const canMove = getIsGame(recording) && canEdit;
  if (!isOnCameraWifi && installation && (!isPortable || canMove)) {
    sections.push({
      topPadding: SectionTopPadding.Small,
      data: [cameraOption(installation, { disabled: !canMove, onPress: openInstallationSelector })],
    });
    if (canEdit && !isPortable) {
      sections.push({
        topPadding: SectionTopPadding.Small,
        data: [
          {
            type: DELETE_RECORDING,
            connectedToLocalDevice: isOnCameraWifi,
            startDateTime,
            publishEventType,
            hasStarted,
            getPublishEventTypeString,
            enableDeleteScheduleEntrySheet: askToDelete,
          },
        ],
      });
    }
    sections.push({ topPadding: SectionTopPadding.Medium, data: [] });
  }
  return sections;
}
