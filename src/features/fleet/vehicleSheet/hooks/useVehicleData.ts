import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useCanAccessPage } from '@/core/access/pages';
import { useCurrentVehicleId, useVehicleValue } from '@/core/store/selectors';
import { getDriversByIds } from '@/features/data/drivers/state/driver';
import { useMapHistoryState } from '@/features/data/mapState/hooks/useMapHistoryState';
import { useCanAccessTabs } from '@/features/data/vehicle/hooks/useCanAccessTabs';
import { getAdBlueInfo } from '@/features/monitoring/adblue/state/adblue';
import { getFuelInfo } from '@/features/monitoring/fuel/state/fuel';
import { useSameContent } from '@/ui/text/useSameContent';

/** By content: every refresh of the vehicle brings a new list. */
export const useDriverIds = (vehicleId: string | undefined): readonly string[] =>
  useSameContent(useVehicleValue('drivers', vehicleId) || []);

/** The first fetch of a vehicle's fuel, AdBlue and drivers; its tabs fetch only when their own settings change. */
export function useVehicleData(): void {
  const dispatch = useDispatch();
  const vehicleId = useCurrentVehicleId();
  const accountId = useVehicleValue('account_id', vehicleId);
  // The tab follows what was known when the vehicle was opened, and waits for this fetch.
  const hasFuelTab = useCanAccessTabs()?.fuel;
  const hasFuel = Boolean(useVehicleValue('fuel_enabled', vehicleId) || hasFuelTab);
  const driverIds = useDriverIds(vehicleId);
  const mayOpenAdBlue = useCanAccessPage().canAccessPage('adblue');
  const { mapHistoryVisible } = useMapHistoryState();

  useEffect(() => {
    if (!vehicleId || mapHistoryVisible) return;
    if (hasFuel) dispatch(getFuelInfo({ vehicleId, isIgnored: false, isVerified: true, accountId }));
    if (mayOpenAdBlue) dispatch(getAdBlueInfo({ vehicleId, isIgnored: false, accountId }));
    if (driverIds.length > 0) dispatch(getDriversByIds(driverIds));
  }, [dispatch, vehicleId, accountId, hasFuel, mayOpenAdBlue, driverIds, mapHistoryVisible]);
}
