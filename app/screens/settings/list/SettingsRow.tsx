import type { ReactNode } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { LIGHT, LoadingContainer } from '@/app/components/layout/LoadingContainer';
import { SectionListItemSeparator } from '@/app/components/list/SectionListItemSeparator';
import { YouTubeSignInListItem } from '@/app/components/livestream/YouTubeSignInListItem';
import { MultiselectGroup } from '@/app/components/syncedTeams/MultiselectGroup';
import { useI18n } from '@/app/i18n/useI18n';
import chevron from '@/assets/icon-chevron-right.png';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { IconWarning } from '@/sylvo/components/icons/utility/IconWarning';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { BroadcastUrlListItem } from './BroadcastUrlListItem';
import { NotificationsListItem } from './NotificationsListItem';
import {
  LIST_ITEM_TYPE_BROADCAST_URL,
  LIST_ITEM_TYPE_DESCRIPTION,
  LIST_ITEM_TYPE_ELEMENT,
  LIST_ITEM_TYPE_LIVE_STREAM_ACCOUNT,
  LIST_ITEM_TYPE_LIVE_STREAM_LOADING,
  LIST_ITEM_TYPE_MULTISELECT_GROUP,
  LIST_ITEM_TYPE_NETWORK_INFORMATION,
  LIST_ITEM_TYPE_NETWORK_INFORMATION_GREYED,
  LIST_ITEM_TYPE_NOTIFICATIONS,
  LIST_ITEM_TYPE_SPACER,
  LIST_ITEM_TYPE_TEXT,
  LIST_ITEM_TYPE_TEXT_BUTTON,
  LIST_ITEM_TYPE_TEXT_BUTTON_DESTRUCTIVE,
  LIST_ITEM_TYPE_TEXT_BUTTON_WARNING_ICON,
  LIST_ITEM_TYPE_TEXT_WARNING,
  LIST_ITEM_TYPE_WARNING_SUBTITLE,
  LIST_ITEM_TYPE_YOUTUBE_LIVE_STREAM_CONNECT,
  LIST_ITEM_TYPE_YOUTUBE_LIVE_STREAM_PLATFORM,
  LIST_ITEM_TYPE_YOUTUBE_LIVE_STREAM_SIGN_IN,
  LIST_ITEM_TYPE_YOUTUBE_NEEDS_ATTENTION_TEXT,
  type SettingsItem,
} from './settingsItem';
import { YouTubeAccountInfoItem } from './YouTubeAccountInfoItem';
import { YouTubePlatformListItem } from './YouTubePlatformListItem';

/** One row of a settings page. Kinds that only keep a place draw nothing. */
export function SettingsRow({ item }: { item: SettingsItem }) {
  const { testID } = item;
  switch (item.type) {
    case LIST_ITEM_TYPE_TEXT:
      return (
        <Text testID={testID} color="contrast" style={styles.inset}>
          {item.text}
        </Text>
      );
    case LIST_ITEM_TYPE_DESCRIPTION:
      return (
        <Text testID={testID} level="small" color="subtle" style={styles.inset}>
          {item.text}
        </Text>
      );
    case LIST_ITEM_TYPE_SPACER:
      return <View style={{ height: item.height }} />;
    case LIST_ITEM_TYPE_TEXT_BUTTON:
      return <TextButton item={item} icon={<Image source={chevron} tintColor={ColorsLight.divider} />} />;
    case LIST_ITEM_TYPE_TEXT_BUTTON_WARNING_ICON:
      return <TextButton item={item} icon={<IconWarning color="warning" size="medium" />} />;
    case LIST_ITEM_TYPE_TEXT_WARNING:
      return (
        <View style={[styles.row, styles.level0]}>
          <IconWarning color="warning" size="medium" />
          <Text color="contrast" style={styles.fill}>
            {item.text}
          </Text>
        </View>
      );
    case LIST_ITEM_TYPE_TEXT_BUTTON_DESTRUCTIVE:
      return (
        <>
          <SectionListItemSeparator />
          <TouchableOpacity
            accessibilityRole="button"
            onPress={item.onPress}
            style={[styles.row, styles.level0]}
          >
            <Text testID={testID} color="critical" alignment="center" style={styles.fill}>
              {item.buttonText}
            </Text>
          </TouchableOpacity>
        </>
      );
    case LIST_ITEM_TYPE_NOTIFICATIONS:
      return (
        <NotificationsListItem
          systemPermissionAllowed={item.systemNotificationAllowed}
          systemPermissionRequested={item.systemPermissionRequested}
          veyraPermissionAllowed={item.veyraNotificationAllowed}
          onVeyraPermissionChange={item.onVeyraNotificationPermissionChange}
        />
      );
    case LIST_ITEM_TYPE_YOUTUBE_LIVE_STREAM_CONNECT:
    case LIST_ITEM_TYPE_WARNING_SUBTITLE:
      return (
        <View testID={testID} style={styles.warning}>
          <IconWarning color="warning" size="small" />
          <Text level="small" color="warning" style={styles.fill}>
            {item.text}
          </Text>
        </View>
      );
    case LIST_ITEM_TYPE_YOUTUBE_LIVE_STREAM_PLATFORM:
      return <YouTubePlatformListItem />;
    case LIST_ITEM_TYPE_YOUTUBE_LIVE_STREAM_SIGN_IN:
      return <YouTubeSignInListItem livestreamAccounts={item.accounts} schoolId={item.schoolId} />;
    case LIST_ITEM_TYPE_LIVE_STREAM_ACCOUNT:
      return <YouTubeAccountInfoItem account={item.account} deletable={item.deletable} />;
    case LIST_ITEM_TYPE_LIVE_STREAM_LOADING:
      return (
        <View style={styles.loading}>
          <LoadingContainer loading mode={LIGHT} />
        </View>
      );
    case LIST_ITEM_TYPE_YOUTUBE_NEEDS_ATTENTION_TEXT:
      return <NeedsAttention />;
    case LIST_ITEM_TYPE_BROADCAST_URL:
      return <BroadcastUrlListItem broadcastUrl={item.url} label={item.label} />;
    case LIST_ITEM_TYPE_MULTISELECT_GROUP:
      return (
        <>
          <SectionListItemSeparator />
          <MultiselectGroup
            showDivider
            options={item.options}
            selectedMap={item.selectedMap}
            onSelectOption={item.onSelectOption}
            style={styles.group}
          />
        </>
      );
    case LIST_ITEM_TYPE_ELEMENT:
      if (item.visible === false) return null;
      return (
        <>
          <SectionListItemSeparator />
          <View style={styles.level0}>{item.element}</View>
        </>
      );
    case LIST_ITEM_TYPE_NETWORK_INFORMATION:
    case LIST_ITEM_TYPE_NETWORK_INFORMATION_GREYED:
      return <NetworkValue item={item} />;
    default:
      return null;
  }
}

type ButtonType = typeof LIST_ITEM_TYPE_TEXT_BUTTON | typeof LIST_ITEM_TYPE_TEXT_BUTTON_WARNING_ICON;
type TextButtonProps = { item: Extract<SettingsItem, { type: ButtonType }>; icon: ReactNode };

const TextButton = ({ item: { buttonText, disabled, onPress, testID }, icon }: TextButtonProps) => (
  <>
    <SectionListItemSeparator />
    <TouchableOpacity
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, styles.level0]}
    >
      <Text testID={testID} color="contrast" style={styles.fill}>
        {buttonText}
      </Text>
      {icon}
    </TouchableOpacity>
  </>
);

type NetworkType =
  typeof LIST_ITEM_TYPE_NETWORK_INFORMATION | typeof LIST_ITEM_TYPE_NETWORK_INFORMATION_GREYED;

function NetworkValue({ item }: { item: Extract<SettingsItem, { type: NetworkType }> }) {
  const { text, icon, testID } = item;
  const isGreyed = item.type === LIST_ITEM_TYPE_NETWORK_INFORMATION_GREYED;
  return (
    <>
      <SectionListItemSeparator />
      <View testID={testID} style={[styles.row, styles.level0]}>
        <Text selectable color={isGreyed ? 'nonessential' : 'contrast'} style={styles.fill}>
          {text}
        </Text>
        {isGreyed && item.description ? <Text color="nonessential">{item.description}</Text> : null}
        {icon}
      </View>
    </>
  );
}

function NeedsAttention() {
  const { text } = useI18n({ text: 'recordingCrud.youtubeAttention' });
  return (
    <Text level="small" color="critical" style={styles.attention}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  inset: { marginHorizontal: SylvoSpace.one, marginVertical: SylvoSpace.quarter },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SylvoSpace.half,
    minHeight: 50,
    paddingHorizontal: SylvoSpace.one,
    paddingVertical: SylvoSpace.half,
  },
  level0: { backgroundColor: ColorsLight.bgLevel0 },
  fill: { flex: 1 },
  warning: {
    flexDirection: 'row',
    gap: SylvoSpace.half,
    marginHorizontal: SylvoSpace.one,
    marginBottom: SylvoSpace.one,
  },
  attention: { marginHorizontal: SylvoSpace.one, marginBottom: SylvoSpace.one },
  loading: { height: 100 },
  group: { width: '100%', backgroundColor: ColorsLight.bgLevel0 },
});
