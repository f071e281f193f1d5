/*
 * Gives components the store's dispatch, typed as the app's `Dispatch`.
 */
import { useDispatch } from 'react-redux';
import type { Dispatch } from '@/app/state/actions';

export const useAppDispatch = useDispatch.withTypes<Dispatch>();
