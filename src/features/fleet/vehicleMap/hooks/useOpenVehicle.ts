import { Keyboard } from 'react-native';
import { useDispatch } from 'react-redux';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { getConfig } from '@/core/config/configStore';
import { navigate } from '@/core/navigation/navigation';
import type { RouteParams } from '@/core/navigation/routeParams';
import type { ReceivedVehicle } from '@/core/records/vehicle';
import { getCurrentVehicleId, getVehicleByIdFromStore } from '@/core/store/accessors';
import { setCurrentVehicle } from '@/features/data/vehicle/state/actions/records';
import { setVehicleVisibleTabs } from '@/features/data/vehicle/state/vehicleSlice';
import { getVisibleTabs } from '@/features/data/vehicle/visibleTabs';
import { getNearbyGeofencesToVehicles } from '@/features/maps/geofences/state/nearbyGeofences';
import { unsubscribeFromLiveLoc } from '@/features/services/realtime/realtimeSocket';

/** Puts a vehicle in focus and opens its tabs. `vehicle` is for one that the home list doesn't hold. */
export function useOpenVehicle(analyticsEvent: string) {
  const dispatch = useDispatch();
  const analytics = useMixpanel();

  return (
    entry: NonNullable<RouteParams['VehicleTabsNavigator']> & { vehicleId: string },
    vehicle?: ReceivedVehicle,
  ) => {
    const { vehicleId } = entry;
    analytics?.track(analyticsEvent);
    // The map page subscribes the new vehicle.
    const previous = getCurrentVehicleId();
    if (previous) unsubscribeFromLiveLoc(previous);

    dispatch(setCurrentVehicle(vehicleId));
    dispatch(
      setVehicleVisibleTabs(getVisibleTabs(vehicle ?? getVehicleByIdFromStore(vehicleId), getConfig().user)),
    );
    dispatch(getNearbyGeofencesToVehicles({ vehicleIds: [vehicleId], append: true, lastloc: true }));
    Keyboard.dismiss();
    // The time makes each entry a new one, also for the same vehicle.
    const { accountId } = getConfig();
    navigate('VehicleTabsNavigator', { ...entry, accountId, timestamp: Date.now() });
  };
}
