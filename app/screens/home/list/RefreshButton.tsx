/*
 * Renders a refresh button on the web and nothing on other platforms.
 */
import { StyleSheet, View } from 'react-native';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import Button from '@/sylvo/components/button/Button.component';
import { IconSync } from '@/sylvo/components/icons/device/IconSync';

/**
 * While `isRefreshing` is true the button both spins and is disabled, so a second press can't
 * start another refresh.
 */
type RefreshButtonProps = { isRefreshing: boolean; onRefresh: () => void };

/** For browsers, where a list can't be pulled down. */
export function RefreshButton({ isRefreshing, onRefresh }: RefreshButtonProps) {
  if (process.env.EXPO_OS !== 'web') return null;
  return (
    <View style={styles.place}>
      <Button
        accessibilityLabel={OstrelI18n.t('labels.refresh')}
        buttonStyle="minimal"
        buttonType="subtle"
        size="small"
        icon={<IconSync />}
        status={isRefreshing ? 'spinning' : undefined}
        isDisabled={isRefreshing}
        staysReadable
        onPress={onRefresh}
      />
    </View>
  );
}

/**
 * The negative margin draws whatever follows 16 units up, into the room below the button.
 */
const styles = StyleSheet.create({ place: { alignItems: 'center', marginBottom: -16 } });
