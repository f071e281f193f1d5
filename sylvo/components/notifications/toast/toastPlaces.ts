import { StyleSheet } from 'react-native';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import type { ToastDuration } from './getToastDurationMillis';
import type { ToastContentProps } from './ToastContent.component';

export type ToastProps = ToastContentProps & {
  /** Without one the toast stays. */
  duration?: ToastDuration;
  /** The close button works. Without this it lets the toast come in once more. */
  isVisible?: boolean;
  /** Called when the toast has left the screen. To take it away is up to its owner. */
  onDismiss?: () => void;
  position?: 'top' | 'bottom';
  /** Whether the toast stands above what its parent holds, or takes room in it. */
  containerPosition?: 'absolute' | 'relative';
};

export const TOAST_SLIDE_MS = 400;
export const TOAST_BOUNCINESS = 1.01;
/** From its place to where a toast at the top waits, above the screen. */
export const TOAST_TOP_OFFSET = -300;

export const toastPlaces = StyleSheet.create({
  container: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 480,
    paddingHorizontal: SylvoSpace.one,
    elevation: 9,
  },
  top: { top: 0 },
  bottom: { bottom: SylvoSpace.one, right: 0 },
});
