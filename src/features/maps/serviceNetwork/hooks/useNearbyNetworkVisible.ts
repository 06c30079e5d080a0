import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { setNearbyNetworkVisible } from '../state/rudvalenNetwork';

export function useNearbyNetworkVisible() {
  const dispatch = useDispatch();
  const toggleNearbyNetworkVisible = (isVisible: boolean) =>
    void dispatch(setNearbyNetworkVisible(isVisible));
  const rudvalenNetworkVisible = useStateAtPath('rudvalenNetwork.visible') ?? false;
  return { rudvalenNetworkVisible, toggleNearbyNetworkVisible };
}
