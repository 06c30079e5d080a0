import type { AppState } from '@/core/store/appState';
import { EMPTY_PAGING } from './initialState';

/** 'reset': the list has been emptied, and its first page isn't requested yet. */
type ListPhase = 'reset' | 'loading' | 'loaded' | 'failed';

/** Where the home list stands. */
export function selectListPhase({ vehicle }: AppState): ListPhase {
  if (!vehicle || vehicle.vehicleList.paging === EMPTY_PAGING) return 'reset';
  const { loading, loaded } = vehicle.vehicleList;
  if (loading) return 'loading';
  return loaded ? 'loaded' : 'failed';
}
