/*
 * Draws a status as a tinted picture with a translated label for screen readers. All three come
 * from `statusLooks`, looked up by the status.
 */
import { Image, StyleSheet } from 'react-native';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { DisplayStatus } from '@/app/state/records/DisplayStatus';
import criticalIcon from '@/assets/icon-critical.png';
import successIcon from '@/assets/icon-success.png';
import warningIcon from '@/assets/icon-warning-circle.png';
import Colors from '@/sylvo/components/colors/Colors';

type StatusIconProps = { itemStatus?: DisplayStatus; testID?: string };

/**
 * A missing status is looked up as `Unknown`, which has the look of success.
 */
export function StatusIcon({ itemStatus = DisplayStatus.Unknown, testID }: StatusIconProps) {
  // `statusLooks` is declared further down, which works because this runs only at render, after
  // the module has loaded.
  const { picture, color, label } = statusLooks[itemStatus];
  return (
    <Image
      accessibilityLabel={OstrelI18n.t(label)}
      source={picture}
      tintColor={color}
      testID={testID}
      style={styles.icon}
    />
  );
}

/**
 * Shared by two statuses, and declared first because `statusLooks` reads it while the module
 * loads.
 */
const success = { picture: successIcon, color: Colors.utilityConfirmation, label: 'labels.ready' } as const;

/** How a status is drawn, and the key of what a screen reader says. */
export const statusLooks = {
  [DisplayStatus.Unknown]: success,
  [DisplayStatus.Success]: success,
  [DisplayStatus.Warning]: {
    picture: warningIcon,
    color: Colors.utilityWarning,
    label: 'labels.needsAttention',
  },
  [DisplayStatus.Critical]: {
    picture: criticalIcon,
    color: Colors.utilityCritical,
    label: 'labels.needsSignIn',
  },
} as const;

const styles = StyleSheet.create({ icon: { width: 32, height: 32 } });
