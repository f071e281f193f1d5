import { Image, StyleSheet } from 'react-native';
import { DisplayStatus } from '@/app/state/records/DisplayStatus';
import criticalIcon from '@/assets/icon-critical.png';
import successIcon from '@/assets/icon-success.png';
import warningIcon from '@/assets/icon-warning-circle.png';
import Colors from '@/sylvo/components/colors/Colors';

type StatusIconProps = { itemStatus?: DisplayStatus; testID?: string };

export function StatusIcon({ itemStatus = DisplayStatus.Unknown, testID }: StatusIconProps) {
  const { picture, color } = looks[itemStatus];
  return <Image source={picture} tintColor={color} testID={testID} style={styles.icon} />;
}

const success = { picture: successIcon, color: Colors.utilityConfirmation };

const looks = {
  [DisplayStatus.Unknown]: success,
  [DisplayStatus.Success]: success,
  [DisplayStatus.Warning]: { picture: warningIcon, color: Colors.utilityWarning },
  [DisplayStatus.Critical]: { picture: criticalIcon, color: Colors.utilityCritical },
};

const styles = StyleSheet.create({ icon: { width: 32, height: 32 } });
