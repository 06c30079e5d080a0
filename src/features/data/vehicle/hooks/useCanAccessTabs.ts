import { useSelector } from 'react-redux';
import type { AppState } from '@/core/store/appState';

/** Which of its optional tabs the vehicle in focus shows. */
export const useCanAccessTabs = () =>
  useSelector(({ vehicleSlice }: AppState) => vehicleSlice?.vehicleVisibleTabs);
