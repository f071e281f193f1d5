/*
 * Picks the component once, when the module loads: the real card group, or one that draws nothing
 * where the UI thread has no animations.
 */
import { uiThreadAnimation } from '@/sylvo/components/motion/uiThreadAnimation';
import ReCardGroup from './ReCardGroup.component';

export default uiThreadAnimation.isAvailable ? ReCardGroup : NoCardGroup;

function NoCardGroup(_props: Parameters<typeof ReCardGroup>[0]) {
  if (__DEV__) console.warn('CardGroup needs animations on the UI thread, and shows nothing without them.');
  return null;
}
