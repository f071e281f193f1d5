import { StyleSheet } from 'react-native';
import { ColorsDark, ColorsLight } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';

/** What the cards share with `CameraModelCard`, which stands among them. */
export const cardStyles = StyleSheet.create({
  card: {
    marginTop: SylvoSpace.one,
    marginHorizontal: SylvoSpace.one,
    borderRadius: 2,
    backgroundColor: ColorsLight.bgLevel1,
    overflow: 'hidden',
  },
});

/** Of a portable camera's card. All take the same room, so that nothing moves when a camera comes or goes. */
export const kivoFrames = StyleSheet.create({
  offline: { borderWidth: 1, padding: 1, paddingBottom: 9, borderColor: ColorsLight.bgLevel1Accent },
  online: { borderWidth: 2, paddingBottom: 8, borderColor: ColorsDark.utilityInformationBg },
  recording: { borderWidth: 2, paddingBottom: 8, borderColor: ColorsLight.taggingGreen },
});
