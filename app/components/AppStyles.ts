import { StyleSheet } from 'react-native';
import { os } from '@/platform/os';

// Looks that the screens share. None of them depends on the environment.

export const Environments = {
  light: 'light',
  dark: 'dark',
  // Only the buttons in a screen's header know these two.
  action: 'action',
  orange: 'orange',
} as const;

export const fontWeight = {
  thin: '100',
  ultraLight: '200',
  light: '300',
  regular: '400',
  medium: os.name === 'ios' ? '600' : '500',
  semibold: '600',
  bold: '700',
  heavy: '800',
  black: '900',
} as const;

/** How far a touch may miss a small control. */
export const defaultHitSlop = 10;
export const squareDefaultHitSlop = {
  left: defaultHitSlop,
  top: defaultHitSlop,
  right: defaultHitSlop,
  bottom: defaultHitSlop,
};

/** Pictures and what goes with them grow no wider, also on a tablet. */
export const maxUIWidth = 700;

export const AppStyles = StyleSheet.create({
  /** For texts, fields and buttons: on a tablet they would otherwise be too wide to read and to reach. */
  readableWidth: { alignSelf: 'center', width: '100%', maxWidth: 560 },
  backgroundImage: {
    flex: 1,
    position: 'absolute',
    width: '100%',
    height: '100%',
    justifyContent: 'center',
    resizeMode: 'cover',
  },
  fullWidthButtonContainer: { width: '100%' },
  safeArea: { flex: 1, width: '100%' },
  fitParentV: { flex: 1, width: '100%' },
  fitParentH: { flex: 1, height: '100%' },
  centerContent: { alignItems: 'center', justifyContent: 'center' },
  marginH32: { marginHorizontal: 32 },
  paddingH16: { paddingHorizontal: 16 },
  paddingH32: { paddingHorizontal: 32 },
  paddingBottom32: { paddingBottom: 32 },
  marginBottom32: { marginBottom: 32 },
  marginBottom16: { marginBottom: 16 },
  marginTop16: { marginTop: 16 },
});
