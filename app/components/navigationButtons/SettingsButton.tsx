/*
 * Draws the button that opens the user settings, with a small red mark over its corner if asked.
 * The caller decides about the mark: TabbedSettingsButton derives it from the software versions.
 * Nothing is kept here, and showing or hiding the mark doesn't change what a press does.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { openRoute } from '@/app/state/navigation/openRoute';
import { SettingsRoutes } from '@/app/state/navigation/routes';
import Button from '@/sylvo/components/button/Button.component';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { IconSettings } from '@/sylvo/components/icons/application/IconSettings';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';

type SettingsButtonProps = {
  /** Tells that something in the settings waits for the user. */
  showBadge?: boolean;
};

export function SettingsButton({ showBadge = false }: SettingsButtonProps) {
  const navigation = useNavigation();
  // The View around both is what the badge is positioned against. The badge's "1" is fixed text
  // and no count, and it doesn't grow with the user's font size because its box has a fixed size.
  return (
    <View>
      <Button
        testID="settings-button"
        accessibilityLabel={OstrelI18n.t('labels.settings')}
        buttonStyle="minimal"
        buttonType="secondary"
        size="large"
        icon={<IconSettings />}
        onPress={() => openRoute(navigation, SettingsRoutes.USER_SETTINGS)}
      />
      {showBadge && (
        <View style={styles.badge}>
          <Text
            accessibilityLabel={OstrelI18n.t('labels.needsAttention')}
            level="micro"
            isTight
            color="white"
            alignment="center"
            allowFontScaling={false}
          >
            1
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * Being absolute, the badge takes no room in the layout, so the button stays in place when it
 * appears. The zIndex keeps it above the button.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 6,
    right: 6,
    zIndex: 1,
    width: SylvoSpace.one,
    height: SylvoSpace.one,
    borderRadius: SylvoSpace.half,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ColorsDark.utilityCritical,
    // A press on it is meant for the button below.
    pointerEvents: 'none',
  },
});
