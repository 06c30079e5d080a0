import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { setLiveInfoWindow } from '@/features/data/mapState/state/map';

export function useLiveInfoWindow() {
  const dispatch = useDispatch();
  const showLiveInfoWindow = useStateAtPath('map.showLiveInfoWindow') ?? false;
  return {
    showLiveInfoWindow,
    setLiveInfoWindow: (isOpen: boolean) => void dispatch(setLiveInfoWindow(isOpen)),
  };
}
