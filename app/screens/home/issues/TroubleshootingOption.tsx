/*
 * Draws one row to choose from, a picture beside its title, and reports a press to the caller. The
 * row carries its own TroubleshootingState and hands it back to onPress, so one handler can serve
 * several rows.
 */
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import type { TroubleshootingState } from '@/app/state/records/TroubleshootingState';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';

type TroubleshootingOptionProps = {
  imageSource: ImageSourcePropType;
  title: string;
  option: TroubleshootingState;
  onPress: (option: TroubleshootingState) => void;
  /**
   * Comes after the row's own box style in the style array, so it wins wherever both set the same
   * property.
   */
  containerStyle?: StyleProp<ViewStyle>;
  testID: string;
};

export function TroubleshootingOption({
  imageSource,
  title,
  option,
  onPress,
  containerStyle,
  testID,
}: TroubleshootingOptionProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      testID={testID}
      onPress={() => onPress(option)}
      style={[styles.box, containerStyle]}
    >
      <Image source={imageSource} resizeMode="contain" style={styles.picture} />
      <Text style={styles.title}>{title}</Text>
    </TouchableOpacity>
  );
}

/**
 * The picture keeps its fixed size and the title takes the width that is left, so a long title
 * wraps within its own column.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    padding: SylvoSpace.half,
    borderWidth: 1,
    borderColor: ColorsLight.divider,
    borderRadius: 4,
    backgroundColor: ColorsLight.bgLevel1,
  },
  picture: { width: 119, height: 76 },
  title: { flex: 1, marginLeft: SylvoSpace.one },
});
