/*
 * Chooses the spinner once, when the module loads, and gives it margins by name through withSpace.
 */
import { uiThreadAnimation } from '@/sylvo/components/motion/uiThreadAnimation';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import LegacySpinner from './LegacySpinner.component';
import ReSpinner from './ReSpinner.component';

export default withSpace(uiThreadAnimation.isAvailable ? ReSpinner : LegacySpinner);
