import { type StyleProp, View, type ViewStyle } from 'react-native';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import { type ButtonLook, useButtonLook } from './useButtonLook';

type ButtonFaceProps = ButtonLook & { style?: StyleProp<ViewStyle>; testID?: string };

/**
 * What a button looks like, for a card that does the same wherever it is pressed. A real button in it would be a
 * second stop for screen readers and the keyboard, and browsers allow no button in a button.
 */
function ButtonFace({ style, testID, ...look }: ButtonFaceProps) {
  const { box, content } = useButtonLook(look);
  return (
    <View testID={testID} style={[style, box]}>
      {content}
    </View>
  );
}

export default withSpace(ButtonFace);
