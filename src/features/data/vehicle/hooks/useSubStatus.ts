import { useVehicleValue } from '@/core/store/selectors';

/** Whether the vehicle's subscription has this status. */
export const useSubStatus = (status: string, vehicleId: string | undefined) =>
  useVehicleValue('subscription.status', vehicleId) === status;
