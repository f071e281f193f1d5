import { StyleSheet, Switch, TouchableOpacity, View } from 'react-native';
import { SectionListItemSeparator } from '@/app/components/list/SectionListItemSeparator';
import { useI18n } from '@/app/i18n/useI18n';
import { getErrorMessage, logError } from '@/app/logging/logging';
import { opener } from '@/platform/opener';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';

type NotificationsListItemProps = {
  systemPermissionAllowed: boolean;
  systemPermissionRequested: boolean;
  veyraPermissionAllowed: boolean;
  onVeyraPermissionChange: (isAllowed: boolean) => void;
};

/** The user's choice, unless the phone itself refuses notifications: then the way to its settings. */
export function NotificationsListItem({
  systemPermissionAllowed,
  systemPermissionRequested,
  veyraPermissionAllowed,
  onVeyraPermissionChange,
}: NotificationsListItemProps) {
  const texts = useI18n({
    choice: 'settings.sendMeUpdatesAndAlerts',
    openSettings: 'settings.openAppSettings',
  });
  return (
    <View style={styles.block}>
      <SectionListItemSeparator />
      {systemPermissionAllowed || !systemPermissionRequested ? (
        <View style={styles.choice}>
          <Text color="contrast" style={styles.text}>
            {texts.choice}
          </Text>
          <Switch
            accessibilityLabel={texts.choice}
            value={veyraPermissionAllowed}
            onValueChange={onVeyraPermissionChange}
          />
        </View>
      ) : (
        <TouchableOpacity accessibilityRole="button" onPress={openAppSettings} style={styles.button}>
          <Text alignment="center" color="action">
            {texts.openSettings}
          </Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

function openAppSettings() {
  opener.openSettings('app').catch(error => logError(getErrorMessage(error), 'NotificationsListItem'));
}

const styles = StyleSheet.create({
  block: { paddingBottom: 14, backgroundColor: ColorsLight.bgLevel0 },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SylvoSpace.half,
    marginTop: 14,
    marginHorizontal: SylvoSpace.one,
  },
  text: { flex: 1 },
  button: { paddingTop: 14 },
});
