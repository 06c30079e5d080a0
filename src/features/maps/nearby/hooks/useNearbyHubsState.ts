/*
 * Reads and sets the store's flag for showing the nearby hubs; as long as the store holds no
 * value, they count as hidden.
 */
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { setNearbyHubsVisible } from '@/features/data/mapState/state/map';

export function useNearbyHubsState() {
  const dispatch = useDispatch();
  const setVisible = (isVisible: boolean) => void dispatch(setNearbyHubsVisible(isVisible));
  const nearbyHubsVisible = useStateAtPath('map.nearbyHubsVisible') ?? false;
  return { nearbyHubsVisible, setNearbyHubsVisible: setVisible };
}
