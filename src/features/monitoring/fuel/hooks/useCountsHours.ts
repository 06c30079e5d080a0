import { useCurrentVehicleId, useIsCeAccount, useSpecValue } from '@/core/store/selectors';

/** Whether the vehicle in focus works where it stands, as construction equipment and gensets do: its odometer tells nothing. */
export function useCountsHours(): boolean {
  const isCeAccount = useIsCeAccount();
  const type = useSpecValue({ vehicleId: useCurrentVehicleId(), key: 'vehicle_type' });
  return isCeAccount || type === 'genset';
}
