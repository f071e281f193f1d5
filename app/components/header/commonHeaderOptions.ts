import type { StackNavigationOptions } from '@react-navigation/stack';
import { PixelRatio } from 'react-native';
import { os } from '@/platform/os';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';

/**
 * Holds "Help", the widest button that stands beside a long title. The word grows with the phone's letters;
 * beyond twice its size there would be no room left for the title.
 */
const SIDE_WIDTH = 32 + 40 * Math.min(PixelRatio.getFontScale(), 2);

/** What every header shares: a title in the middle that keeps clear of the buttons, however long it is. */
export const commonHeaderOptions: StackNavigationOptions = {
  headerMode: os.name === 'ios' ? 'float' : 'screen',
  headerTitleAlign: 'center',
  // Left to itself, the navigator lets a long title run under the buttons.
  headerTitleContainerStyle: { flexShrink: 1, maxWidth: '100%', marginHorizontal: SylvoSpace.quarter },
  headerLeftContainerStyle: { minWidth: SIDE_WIDTH },
  headerRightContainerStyle: { minWidth: SIDE_WIDTH },
  // The styles of the bars draw their own border, or none.
  headerShadowVisible: false,
};

/** For dark screens with a picture, which shows through: the navigator would draw a bar on it. */
export const seeThroughHeader: StackNavigationOptions = {
  headerTransparent: true,
  headerBackground: () => null,
};
