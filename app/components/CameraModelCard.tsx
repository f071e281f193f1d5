import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native';
import Button, { type ButtonType } from '@/sylvo/components/button/Button.component';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import Subhead from '@/sylvo/components/text/Subhead.component';

type CameraModelCardProps<Param> = {
  titleText: string;
  buttonText: string;
  buttonType?: ButtonType;
  imageUri: ImageSourcePropType;
  onPress: (param: Param) => void;
  onPressParam: Param;
};

/** A camera that can be installed. A press anywhere on it counts as one on its button. */
export function CameraModelCard<Param>({
  titleText,
  buttonText,
  buttonType,
  imageUri,
  onPress,
  onPressParam,
}: CameraModelCardProps<Param>) {
  const press = () => onPress(onPressParam);
  return (
    <TouchableOpacity style={styles.card} onPress={press}>
      <View style={styles.pictureArea}>
        <Image source={imageUri} style={styles.picture} />
      </View>
      <View style={styles.row}>
        <View style={styles.title}>
          <Subhead level="small">{titleText}</Subhead>
        </View>
        <Button text={buttonText} buttonType={buttonType} size="small" isBlock={false} onPress={press} />
      </View>
    </TouchableOpacity>
  );
}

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
