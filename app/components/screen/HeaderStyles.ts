import { StyleSheet } from 'react-native';
import { ColorsDark, ColorsLight } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';

const lightBar = {
  backgroundColor: ColorsLight.bgLevel0,
  elevation: 0,
  shadowOpacity: 0,
  borderBottomWidth: 1,
  borderBottomColor: ColorsLight.bgLevel3,
} as const;

/** The looks of the bars above the screens, and the boxes that stand in them. */
export const HeaderStyles = StyleSheet.create({
  leTitleText: { color: ColorsLight.contentContrast },
  leHeader: lightBar,
  deHeader: { backgroundColor: ColorsDark.baseBlack, elevation: 0, shadowOpacity: 0 },
  // For bars that lie over the screen's content. They are opaque all the same.
  transparent: lightBar,
  header: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  /** Keeps a centred title in the middle where there is no button on the right. */
  emptyRightButton: { width: SylvoSpace.two, marginHorizontal: SylvoSpace.threeQuarter },
  multipleRightButtonsContainer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  multipleRightButtonsSpacer: { width: SylvoSpace.quarter, height: '100%' },
});
