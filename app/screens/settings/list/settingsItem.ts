import type { ReactElement } from 'react';
import type { ColorValue, ImageSourcePropType } from 'react-native';
import type { MultiselectOption } from '@/app/components/syncedTeams/MultiselectGroup';
import type { LivestreamAccount } from '@/app/state/records/LivestreamAccount';

// The settings' screens describe their content as sections of rows, as the recording forms do, but with kinds of
// their own.

export const LIST_ITEM_PADDING = 'type_padding';
export const LIST_ITEM_TYPE_BROADCAST_URL = 'type_broadcast_url';
export const LIST_ITEM_TYPE_DESCRIPTION = 'type_description';
export const LIST_ITEM_TYPE_ELEMENT = 'type_element';
export const LIST_ITEM_TYPE_LIVESTREAMING = 'type_livestreaming';
export const LIST_ITEM_TYPE_LIVE_STREAM_ACCOUNT = 'type_live_stream_account';
export const LIST_ITEM_TYPE_LIVE_STREAM_LOADING = 'type_live_stream_loading';
export const LIST_ITEM_TYPE_MULTISELECT_GROUP = 'type_multiselect_group';
export const LIST_ITEM_TYPE_NETWORK_INFORMATION = 'LIST_ITEM_TYPE_NETWORK_INFORMATION';
export const LIST_ITEM_TYPE_NETWORK_INFORMATION_GREYED = 'LIST_ITEM_TYPE_NETWORK_GREYED';
export const LIST_ITEM_TYPE_NOTIFICATIONS = 'type_notifications';
export const LIST_ITEM_TYPE_SPACER = 'type_spacer';
export const LIST_ITEM_TYPE_TEXT = 'type_text';
export const LIST_ITEM_TYPE_TEXT_BUTTON = 'type_text_button';
export const LIST_ITEM_TYPE_TEXT_BUTTON_DESTRUCTIVE = 'type_text_button_destructive';
export const LIST_ITEM_TYPE_TEXT_BUTTON_WARNING_ICON = 'type_text_button_warning_icon';
export const LIST_ITEM_TYPE_TEXT_WARNING = 'type_text_warning';
export const LIST_ITEM_TYPE_WARNING_ICON_BUTTON = 'LIST_ITEM_TYPE_WARNING_ICON_BUTTON';
export const LIST_ITEM_TYPE_WARNING_SUBTITLE = 'LIST_ITEM_TYPE_WARNING_SUBTITLE';
export const LIST_ITEM_TYPE_YOUTUBE_LIVE_STREAM_CONNECT = 'type_youtube_live_stream_connect';
export const LIST_ITEM_TYPE_YOUTUBE_LIVE_STREAM_PLATFORM = 'type_youtube_live_stream_platform';
export const LIST_ITEM_TYPE_YOUTUBE_LIVE_STREAM_SIGN_IN = 'type_youtube_live_stream_sign_in';
export const LIST_ITEM_TYPE_YOUTUBE_NEEDS_ATTENTION_TEXT = 'type_youtube_needs_attention_text';

export type SettingsSection = {
  title?: string;
  /** Before the title. */
  titleIcon?: ImageSourcePropType;
  titleIconTint?: ColorValue;
  /** Under the title. */
  description?: string;
  /** After the rows, in place of the line that ends the section. */
  footer?: string;
  hideSeparator?: boolean;
  /** Of the header. */
  testID?: string;
  data: readonly SettingsItem[];
};

/** A row. It holds no state: its screen builds it anew at every draw. */
export type SettingsItem = {
  /** What tells the row from its neighbours. Without one its place does. */
  key?: string;
  testID?: string;
} & (
  | {
      type:
        | typeof LIST_ITEM_TYPE_TEXT
        | typeof LIST_ITEM_TYPE_DESCRIPTION
        | typeof LIST_ITEM_TYPE_TEXT_WARNING
        | typeof LIST_ITEM_TYPE_WARNING_SUBTITLE
        | typeof LIST_ITEM_TYPE_YOUTUBE_LIVE_STREAM_CONNECT;
      text: string;
    }
  | {
      type: typeof LIST_ITEM_TYPE_TEXT_BUTTON | typeof LIST_ITEM_TYPE_TEXT_BUTTON_WARNING_ICON;
      buttonText: string;
      disabled?: boolean;
      onPress: () => void;
    }
  | { type: typeof LIST_ITEM_TYPE_TEXT_BUTTON_DESTRUCTIVE; buttonText: string; onPress: () => void }
  | { type: typeof LIST_ITEM_TYPE_SPACER; height: number }
  | {
      type: typeof LIST_ITEM_TYPE_NOTIFICATIONS;
      veyraNotificationAllowed: boolean;
      systemNotificationAllowed: boolean;
      systemPermissionRequested: boolean;
      onVeyraNotificationPermissionChange: (isAllowed: boolean) => void;
    }
  | {
      type: typeof LIST_ITEM_TYPE_YOUTUBE_LIVE_STREAM_SIGN_IN;
      accounts: readonly LivestreamAccount[];
      schoolId: string;
    }
  | { type: typeof LIST_ITEM_TYPE_LIVE_STREAM_ACCOUNT; account: LivestreamAccount; deletable: boolean }
  | { type: typeof LIST_ITEM_TYPE_BROADCAST_URL; url: string; label?: string }
  | {
      type: typeof LIST_ITEM_TYPE_MULTISELECT_GROUP;
      options: readonly MultiselectOption[];
      selectedMap: Readonly<Record<string, boolean>>;
      onSelectOption: (key: string) => void;
    }
  | { type: typeof LIST_ITEM_TYPE_ELEMENT; element: ReactElement; visible?: boolean }
  | { type: typeof LIST_ITEM_TYPE_NETWORK_INFORMATION; text: string; icon?: ReactElement }
  | {
      type: typeof LIST_ITEM_TYPE_NETWORK_INFORMATION_GREYED;
      text: string;
      description?: string;
      icon?: ReactElement;
    }
  | {
      type:
        | typeof LIST_ITEM_PADDING
        | typeof LIST_ITEM_TYPE_LIVESTREAMING
        | typeof LIST_ITEM_TYPE_LIVE_STREAM_LOADING
        | typeof LIST_ITEM_TYPE_WARNING_ICON_BUTTON
        | typeof LIST_ITEM_TYPE_YOUTUBE_LIVE_STREAM_PLATFORM
        | typeof LIST_ITEM_TYPE_YOUTUBE_NEEDS_ATTENTION_TEXT;
    }
);
