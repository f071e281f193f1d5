/*
 * Reads from the store, with selectors typed for `RootState`.
 */
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/state/RootState';

export const useAppSelector = useSelector.withTypes<RootState>();
