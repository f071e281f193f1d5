import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { ACTIVE_OPACITY } from '@/sylvo/components/motion/activeOpacity';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import { type ButtonLook, useButtonLook } from './useButtonLook';

export type ButtonProps = Omit<TouchableOpacityProps, 'children' | 'disabled' | 'activeOpacity'> &
  ButtonLook & {
    isDisabled?: boolean;
    /** Doesn't fade while disabled: for a button at work, or a label that tells what came of the press. */
    staysReadable?: boolean;
  };

/** Holds no state: what it shows and whether it can be pressed follows from its properties alone. */
function Button({
  buttonStyle,
  buttonType,
  size,
  text,
  icon,
  iconAlignment,
  status,
  isBlock,
  overflowStyle,
  isDisabled = false,
  staysReadable = false,
  onPress,
  style,
  ...others
}: ButtonProps) {
  const { box, content } = useButtonLook({
    buttonStyle,
    buttonType,
    size,
    text,
    icon,
    iconAlignment,
    status,
    isBlock,
    overflowStyle,
    isFaded: isDisabled && !staysReadable,
  });

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-busy={status === 'spinning'}
      {...others}
      disabled={isDisabled}
      activeOpacity={ACTIVE_OPACITY}
      onPress={onPress}
      style={[style, box]}
    >
      {content}
    </TouchableOpacity>
  );
}

export default withSpace(Button);
