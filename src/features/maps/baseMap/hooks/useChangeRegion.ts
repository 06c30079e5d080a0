import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { setRegionChanged } from '@/features/data/mapState/state/map';

/** Whether the user has taken the vehicle's map elsewhere, so that it no longer follows. */
export function useChangeRegion() {
  const dispatch = useDispatch();
  const isRegionChanged = useStateAtPath('map.isRegionChanged') ?? false;
  return {
    isRegionChanged,
    setRegionChanged: (isChanged: boolean) => void dispatch(setRegionChanged(isChanged)),
  };
}
