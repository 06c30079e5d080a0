import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { setMapHistoryVisible, setMultimodesVisible } from '../state/map';

export function useMapHistoryState() {
  const dispatch = useDispatch();
  const setters = {
    setMapHistoryVisible: (isVisible: boolean) => void dispatch(setMapHistoryVisible(isVisible)),
    setMultimodesVisible: (isVisible: boolean) => void dispatch(setMultimodesVisible(isVisible)),
  };
  const mapHistoryVisible = useStateAtPath('map.mapHistoryVisible') ?? false;
  const multimodesVisible = useStateAtPath('map.multimodesVisible') ?? false;
  return { mapHistoryVisible, multimodesVisible, ...setters };
}
