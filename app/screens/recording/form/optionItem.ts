import type { LivestreamAccount } from '@/app/state/records/LivestreamAccount';
import type { OverlappingPublishEvent } from '@/app/state/records/OverlappingPublishEvent';
import type { PublishEventType } from '@/app/state/records/PublishEvent';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import type { Team } from '@/app/state/records/Team';
import type { SectionTopPadding } from './SectionTopPadding';

// The recording forms and their choosers describe their content as sections of rows. What kind of row it is says
// its type.

export const DELETE_RECORDING = 'DELETE_RECORDING';
export const ERROR_TEXT_OPTION = 'ERROR_TEXT_OPTION';
export const HOME_TEAM_OPTION = 'HOME_TEAM';
export const HOME_TEAM_OPTION_BY_SCHOOL = 'HOME_TEAM_BY_SCHOOL';
export const INFORMATION_TEXT_OPTION = 'INFORMATION_TEXT_OPTION';
export const LENGTH_OPTION = 'LENGTH';
export const LIST_ITEM_TYPE_TEXT_BUTTON = 'LIST_ITEM_TYPE_TEXT_BUTTON';
export const LIST_ITEM_TYPE_WARNING_ICON_BUTTON = 'LIST_ITEM_TYPE_WARNING_ICON_BUTTON';
export const LIVE_STREAM_ACCOUNT_OPTION = 'LIVE_STREAM_ACCOUNT';
export const LIVE_STREAM_ANGLE_TO_STREAM = 'LIVE_STREAM_ANGLE_TO_STREAM';
export const LIVE_STREAM_CONNECT = 'LIVE_STREAM_CONNECT';
export const LIVE_STREAM_CONNECT_SUBTITLE = 'LIVE_STREAM_CONNECT_SUBTITLE';
export const LIVE_STREAM_HELPER_TEXT_OPTION = 'LIVE_STREAM_HELPER_TEXT';
export const LIVE_STREAM_YOUTUBE_STATE_OPTION = 'LIVE_STREAM_YOUTUBE_STATE';
export const NAME_OPTION = 'NAME';
export const OSTREL_TV_HELPER_OPTION = 'OSTREL_TV_HELPER_OPTION';
export const PADDING_OPTION = 'PADDING_OPTION';
export const PUBLISH_EVENT_TYPE_OPTION = 'PUBLISH_EVENT_TYPE';
export const RECORDING_ANGLE_OPTION = 'RECORDING_ANGLE';
export const WARNING_TEXT_OPTION = 'WARNING_TEXT_OPTION';

export type OptionsListSection = {
  title?: string;
  /** Only for a section without a title. */
  topPadding?: SectionTopPadding;
  subtitle?: string;
  data: readonly OptionItem[];
};

/** A row. It holds no state: its screen builds it anew at every draw. */
export type OptionItem = {
  /** What tells the row from its neighbours. Without one its place does. */
  key?: string;
  testID?: string;
} & (
  | TextOption
  | ButtonOption
  | { type: typeof PUBLISH_EVENT_TYPE_OPTION; publishEventType: PublishEventType }
  | { type: typeof HOME_TEAM_OPTION; selectedTeam: Team; isNew: boolean; disabled: boolean }
  | { type: typeof HOME_TEAM_OPTION_BY_SCHOOL; teams: readonly Team[]; selectedTeam?: Team }
  | { type: typeof NAME_OPTION; name: string }
  | {
      type: typeof LENGTH_OPTION;
      /** Null: at once. */
      startDateTime: Date | null;
      lengthInMinutes: number;
      canEdit: boolean;
      canStartNow: boolean;
      overlappingEvents: readonly OverlappingPublishEvent[];
    }
  | { type: typeof RECORDING_ANGLE_OPTION; recordingStreams?: readonly RecordingStream[] }
  | { type: typeof LIVE_STREAM_ANGLE_TO_STREAM; recordingStreams?: readonly RecordingStream[] }
  | {
      type: typeof LIVE_STREAM_ACCOUNT_OPTION;
      accounts: readonly LivestreamAccount[];
      selectedAccountId?: string | null;
    }
  | {
      type: typeof LIVE_STREAM_YOUTUBE_STATE_OPTION;
      accounts: readonly LivestreamAccount[];
      /** The school that gets a linked account. Absent: that for which the user acts on the current camera. */
      schoolId?: string;
    }
  | {
      type: typeof DELETE_RECORDING;
      connectedToLocalDevice: boolean;
      startDateTime: Date;
      publishEventType: PublishEventType;
      hasStarted: (start: Date) => boolean;
      getPublishEventTypeString: (type: PublishEventType) => keyof typeof PublishEventType | undefined;
      enableDeleteScheduleEntrySheet: () => void;
    }
  | { type: typeof PADDING_OPTION }
);

/** Tells something, and can't be pressed. */
type TextOption = {
  type:
    | typeof ERROR_TEXT_OPTION
    | typeof INFORMATION_TEXT_OPTION
    | typeof LIVE_STREAM_CONNECT_SUBTITLE
    | typeof WARNING_TEXT_OPTION;
  text: string;
};

/** Opens another screen. */
export type ButtonOption = {
  type:
    | typeof LIST_ITEM_TYPE_TEXT_BUTTON
    | typeof LIST_ITEM_TYPE_WARNING_ICON_BUTTON
    | typeof OSTREL_TV_HELPER_OPTION;
  buttonText: string;
  /** What is chosen now. A row with a warning shows its icon instead. */
  subtleText?: string;
  disabled?: boolean;
  onPress: () => void;
};
