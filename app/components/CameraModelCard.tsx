/*
 * Draws a card with a picture above a row of title and button, and reports a press on it. The
 * button is only a face that gets no handler: the touchable around the whole card calls onPress
 * with onPressParam. isBusy goes no further than the face, as its spinning status.
 */
import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native';
import ButtonFace from '@/sylvo/components/button/ButtonFace.component';
import type { ButtonType } from '@/sylvo/components/button/useButtonLook';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import Subhead from '@/sylvo/components/text/Subhead.component';

type CameraModelCardProps<Param> = {
  titleText: string;
  buttonText: string;
  buttonType?: ButtonType;
  imageUri: ImageSourcePropType;
  /** The press has still to lead somewhere. */
  isBusy?: boolean;
  /**
   * Param is inferred from this and onPressParam together, so a handler that expects something
   * else than the card hands over doesn't compile.
   */
  onPress: (param: Param) => void;
  onPressParam: Param;
};

/** A camera that can be installed. The whole card is the button. */
export function CameraModelCard<Param>({
  titleText,
  buttonText,
  buttonType,
  imageUri,
  isBusy = false,
  onPress,
  onPressParam,
}: CameraModelCardProps<Param>) {
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.card} onPress={() => onPress(onPressParam)}>
      <View style={styles.pictureArea}>
        <Image source={imageUri} style={styles.picture} />
      </View>
      <View style={styles.row}>
        <View style={styles.title}>
          <Subhead level="small">{titleText}</Subhead>
        </View>
        <ButtonFace
          text={buttonText}
          buttonType={buttonType}
          size="small"
          isBlock={false}
          status={isBusy ? 'spinning' : undefined}
        />
      </View>
    </TouchableOpacity>
  );
}

/**
 * The title takes the width that the button leaves, so a long one wraps instead of pushing the
 * button out. The picture is scaled to fit whole into its height of 135.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 16,
    marginHorizontal: 16,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: ColorsLight.bgLevel1Accent,
    backgroundColor: ColorsLight.bgLevel1,
    overflow: 'hidden',
  },
  pictureArea: { paddingTop: 8, alignItems: 'center' },
  picture: { width: '100%', height: 135, resizeMode: 'contain' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: 8,
    marginLeft: 16,
    marginRight: 8,
  },
  title: { flex: 1 },
});
