import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { subscribeToLiveLoc, unsubscribeFromLiveLoc } from '@/features/realtime/realtimeSocket';

/** Holds the vehicle's live topic exactly while its map is in front and shows the present. */
export function useFocusToVehicle(): void {
  const vehicleId = useCurrentVehicleId();
  const isFocused = useIsFocused();
  const isHistory = useStateAtPath('map.mapHistoryVisible');

  useEffect(() => {
    if (!vehicleId || !isFocused || isHistory) return;
    subscribeToLiveLoc(vehicleId);
    return () => unsubscribeFromLiveLoc(vehicleId);
  }, [vehicleId, isFocused, isHistory]);
}
