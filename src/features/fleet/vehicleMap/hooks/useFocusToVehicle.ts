import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useCurrentVehicleId, useVehicleValue } from '@/core/store/selectors';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { subscribeToLiveLoc, unsubscribeFromLiveLoc } from '@/features/services/realtime/realtimeSocket';

/** Holds the vehicle's live topic exactly while its map is in front and shows the present. */
export function useFocusToVehicle(): void {
  const vehicleId = useCurrentVehicleId();
  const isFocused = useIsFocused();
  const isHistory = useStateAtPath('map.mapHistoryVisible');
  const followedId = useVehicleValue('location_vehicle_id', vehicleId) || vehicleId;

  // biome-ignore lint/correctness/useExhaustiveDependencies: only its record, which may come late, tells whom a demo vehicle follows
  useEffect(() => {
    if (!vehicleId || !isFocused || isHistory) return;
    subscribeToLiveLoc(vehicleId);
    return () => unsubscribeFromLiveLoc(vehicleId);
  }, [vehicleId, isFocused, isHistory, followedId]);
}
