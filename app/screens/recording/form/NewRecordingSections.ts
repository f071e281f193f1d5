/*
 * Turns the state of a new recording into the ordered list of sections that its form shows. It is
 * a plain function of its inputs: it reads no store and changes nothing, and presses go to the
 * callbacks it was given. Some sections appear every time, others depend on the team, the kind of
 * camera, the type of event or the chosen streams, and the order of the pushes is the order on the
 * screen.
 */
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { PublishEventType } from '@/app/state/records/PublishEvent';
import type { Team } from '@/app/state/records/Team';
import { isKivo } from '@/app/state/rules/installationKind';
import type { NewRecordingState } from '@/app/state/slices/newRecording';
import {
  broadcastSection,
  cameraOption,
  livestreamOption,
  missingOpponentOption,
  missingSeasonOption,
  mutedMicrophoneOption,
  opponentOptions,
} from './formSections';
import {
  HOME_TEAM_OPTION,
  LENGTH_OPTION,
  NAME_OPTION,
  type OptionItem,
  type OptionsListSection,
  PADDING_OPTION,
  PUBLISH_EVENT_TYPE_OPTION,
  RECORDING_ANGLE_OPTION,
} from './optionItem';
import { SectionTopPadding } from './SectionTopPadding';

/**
 * The form is narrowed to the fields used here, so the screen can pass its stand-by form as well
 * as the real one.
 */
type NewRecordingInputs = {
  form: Pick<
    NewRecordingState,
    | 'lengthInMinutes'
    | 'publishEventName'
    | 'publishEventType'
    | 'recordingStreams'
    | 'selectedOpponent'
    | 'showOpponentRequired'
    | 'startDateTime'
  >;
  team: Team | null;
  installation: InstallationRecord | null;
  /**
   * Becomes the key of the name row. The screen joins the team id with the key from the opponent
   * hook, so a change of either gives that row a new identity.
   */
  titleKey: string;
  isMuted: boolean;
  isLivestreamingAllowed: boolean;
  livestreamAccountName: string | undefined;
  /** Whether the camera is on a cable, where broadcast software can find it. */
  isWired: boolean;
  openOpponentSelector: () => void;
  openLivestreamSelector: () => void;
  openBroadcast: () => void;
};

const { t } = OstrelI18n;

export function newRecordingSections({
  form,
  team,
  installation,
  titleKey,
  isMuted,
  isLivestreamingAllowed,
  livestreamAccountName,
  isWired,
  openOpponentSelector,
  openLivestreamSelector,
  openBroadcast,
}: NewRecordingInputs): OptionsListSection[] {
  const { lengthInMinutes, publishEventName, publishEventType, recordingStreams, startDateTime } = form;
  const sections: OptionsListSection[] = [
    { data: [{ type: PUBLISH_EVENT_TYPE_OPTION, testID: 'publishEventTypeTestID', publishEventType }] },
  ];

  if (team) {
    const data: OptionItem[] = [{ type: HOME_TEAM_OPTION, selectedTeam: team, isNew: true, disabled: false }];
    // The row describes a particular camera, so a muted team without a known camera gets no such
    // row.
    if (installation && isMuted) data.push(mutedMicrophoneOption(installation));
    sections.push({ title: t('recordingCrud.playingSectionHeader'), data });
  }

  // A practice has no opponent, so the warnings about a missing opponent or season can't appear
  // for it either.
  if (!isKivo(installation) && publishEventType === PublishEventType.Game) {
    const { selectedOpponent, showOpponentRequired } = form;
    const data = opponentOptions(selectedOpponent, { disabled: false, onPress: openOpponentSelector });
    // Both conditions count: a fresh form without an opponent stays quiet until the flag is set,
    // and choosing an opponent removes the row even if the flag remains set.
    if (!selectedOpponent && showOpponentRequired) data.push(missingOpponentOption());
    if (team && !team.currentSeason) data.push(missingSeasonOption());
    sections.push({ data });
  }

  sections.push(
    {
      title: t('recordingCrud.nameSectionHeader'),
      data: [{ type: NAME_OPTION, key: titleKey, testID: 'title-section', name: publishEventName }],
    },
    {
      title: t('recordingCrud.lengthSectionHeader'),
      data: [
        {
          type: LENGTH_OPTION,
          testID: 'recording-length-section',
          startDateTime,
          lengthInMinutes,
          canEdit: true,
          canStartNow: true,
          overlappingEvents: [],
        },
      ],
    },
    {
      title: t('recordingCrud.angleSectionHeader'),
      data: [{ type: RECORDING_ANGLE_OPTION, recordingStreams }],
    },
    {
      title: t('recordingCrud.liveStreamingSectionHeader'),
      data: [livestreamOption(isLivestreamingAllowed, livestreamAccountName, openLivestreamSelector)],
    },
  );

  // One and the same stream must have both flags. If one stream only records and another only has
  // includeRtmp, the section stays away.
  if (isWired && recordingStreams.some(({ shouldRecord, includeRtmp }) => shouldRecord && includeRtmp)) {
    sections.push(broadcastSection(openBroadcast));
  }
  if (!isKivo(installation)) {
    sections.push({
      title: t('recordingCrud.installationSelectionHeader'),
      // It only tells where the recording will be made.
      data: [cameraOption(installation, { disabled: true, onPress() {} })],
    });
  }
  // Pushed last, so that the padding stays below whichever optional sections came before.
  sections.push({ topPadding: SectionTopPadding.Medium, data: [{ type: PADDING_OPTION }] });
  return sections;
}
