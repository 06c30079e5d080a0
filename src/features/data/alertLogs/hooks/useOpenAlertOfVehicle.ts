import { navigate } from '@/core/navigation/navigation';
import type { AlertLog } from '@/core/records/alert';
import { useCurrentVehicleId, useSpecValue, useVehicleValue } from '@/core/store/selectors';

/** Opens an alert of the vehicle in focus. The logs of one vehicle don't name it, so that is added here. */
export function useOpenAlertOfVehicle() {
  const vehicleId = useCurrentVehicleId();
  const vehicle = useVehicleValue('tag', vehicleId);
  const account_name = useVehicleValue('account_name', vehicleId);
  const spec = useSpecValue({ vehicleId });
  return (alert: AlertLog) =>
    navigate('AlertDetailsScreen', {
      data: {
        ...alert,
        // Its type may be another one than in its id: a gas vehicle's theft is listed as a venting.
        alert_id: alert.id,
        vehicle,
        account_name,
        vehicle_manufacturer: spec?.manufacturer,
        vehicle_model: spec?.model,
      },
    });
}
