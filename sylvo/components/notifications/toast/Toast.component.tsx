/*
 * Picks the toast variant once, at load; changing the flag later has no effect.
 */
import { uiThreadAnimation } from '@/sylvo/components/motion/uiThreadAnimation';
import LegacyToast from './LegacyToast.component';
import ReToast from './ReToast.component';

export default uiThreadAnimation.isAvailable ? ReToast : LegacyToast;
