/*
 * Turns the values of a recording form into plain rows and sections for its list. Each function
 * picks the row's type, its texts and its handler from its arguments, and translates the texts at
 * the call. Nothing is kept between calls. Whether the rows for something missing or muted are due
 * is up to the caller, since those functions return them unconditionally.
 */
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { OpponentTeam } from '@/app/state/records/OpponentTeam';
import { isOutdoor } from '@/app/state/rules/installationKind';
import {
  ERROR_TEXT_OPTION,
  INFORMATION_TEXT_OPTION,
  LIST_ITEM_TYPE_TEXT_BUTTON,
  LIST_ITEM_TYPE_WARNING_ICON_BUTTON,
  type OptionItem,
  type OptionsListSection,
  WARNING_TEXT_OPTION,
} from './optionItem';

// What the forms of new and of edited recordings have in common.

const { t } = OstrelI18n;

export function opponentOptions(
  opponent: OpponentTeam | null,
  { disabled, onPress }: { disabled: boolean; onPress: () => void },
): OptionItem[] {
  // The school's name comes before the team's own. `||` lets an empty name fall through to the
  // next, down to the invitation to select an opponent.
  const options: OptionItem[] = [
    {
      type: LIST_ITEM_TYPE_TEXT_BUTTON,
      key: 'opponentSelector',
      testID: 'opponentSelector',
      buttonText: t('recordingCrud.opponentText'),
      subtleText: opponent?.teamSchoolName || opponent?.teamName || t('recordingCrud.selectOpponentText'),
      disabled,
      onPress,
    },
  ];
  // A name without an id marks an opponent that was typed in, not picked from the results: `{
  // teamName: 'Elm & Oak' }` gets the warning as a second row, a listed team or null does not.
  if (opponent?.teamName && !opponent.teamId) {
    options.push({
      type: WARNING_TEXT_OPTION,
      testID: 'warningTextTestID',
      text: t('recordingCrud.NonOstrelOpponentWarningText'),
    });
  }
  return options;
}

export function missingOpponentOption(): OptionItem {
  return {
    type: ERROR_TEXT_OPTION,
    testID: 'errorTextTestID',
    text: t('recordingCrud.pleaseSelectOpponentText'),
  };
}

export function missingSeasonOption(): OptionItem {
  return { type: ERROR_TEXT_OPTION, testID: 'missing-season', text: t('recordingCrud.teamWithoutSeason') };
}

export function mutedMicrophoneOption(installation: InstallationRecord): OptionItem {
  return {
    type: INFORMATION_TEXT_OPTION,
    testID: 'informationTextTestID',
    text: isOutdoor(installation)
      ? t('recordingCrud.veyraVideoMutedWithExternalMic')
      : t('recordingCrud.veyraVideoMuted'),
  };
}

/**
 * A livestream that isn't allowed changes the row's type and hides the account, but the row keeps
 * its handler and isn't disabled. An allowed one with a missing or empty account name says that
 * none is selected.
 */
export function livestreamOption(
  isAllowed: boolean,
  accountName: string | undefined,
  onPress: () => void,
): OptionItem {
  return {
    type: isAllowed ? LIST_ITEM_TYPE_TEXT_BUTTON : LIST_ITEM_TYPE_WARNING_ICON_BUTTON,
    key: 'livestreamSelector',
    testID: 'livestream-selector',
    buttonText: t('recordingCrud.livestreamText'),
    subtleText: isAllowed ? accountName || t('recordingCrud.livestreamNoneSelected') : undefined,
    onPress,
  };
}

export function broadcastSection(onPress: () => void): OptionsListSection {
  return {
    title: t('settings.broadcast.broadcast'),
    data: [
      {
        type: LIST_ITEM_TYPE_TEXT_BUTTON,
        key: 'connectToBroadcastSoftware',
        testID: 'connect-to-broadcast-software-button',
        buttonText: t('settings.connectToBroadcastSoftware'),
        onPress,
      },
    ],
  };
}

/**
 * `subtleText` takes no null, so a missing camera and a camera whose name is null both become
 * undefined.
 */
export function cameraOption(
  installation: InstallationRecord | null,
  { disabled, onPress }: { disabled: boolean; onPress: () => void },
): OptionItem {
  return {
    type: LIST_ITEM_TYPE_TEXT_BUTTON,
    key: 'installationSelector',
    testID: 'installationSelectorTestID',
    buttonText: t('recordingCrud.camera'),
    subtleText: installation?.name ?? undefined,
    disabled,
    onPress,
  };
}
