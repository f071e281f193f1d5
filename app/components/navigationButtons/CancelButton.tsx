/*
 * Draws a cross on iOS and an arrow elsewhere, on top of IconButton, which does the layout and
 * takes the press.
 */
import { View } from 'react-native';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import iconBack from '@/assets/icon-back.png';
import iconClose from '@/assets/icon-close.png';
import { os } from '@/platform/os';
import { IconButton, type IconButtonProps } from './IconButton';

/** Leaves a form the way the phone's own apps do. */
export function CancelButton(props: Partial<IconButtonProps>) {
  // The caller's props are spread last, so they can replace the icon, side and label chosen here.
  return (
    <View testID="cancel-button">
      <IconButton
        {...(os.name === 'ios' ? cross : arrow)}
        buttonPosition="left"
        accessibilityLabel={OstrelI18n.t('labels.cancel')}
        {...props}
      />
    </View>
  );
}

const cross = { iconSource: iconClose, iconSize: { width: 24, height: 24 } };
const arrow = { iconSource: iconBack };
