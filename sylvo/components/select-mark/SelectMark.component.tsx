/*
 * Picks one of the two marks once, as the module loads, and gives it withSpace's wrapping.
 */
import { uiThreadAnimation } from '@/sylvo/components/motion/uiThreadAnimation';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import LegacySelectMark from './LegacySelectMark.component';
import ReSelectMark from './ReSelectMark.component';

export default withSpace(uiThreadAnimation.isAvailable ? ReSelectMark : LegacySelectMark);
