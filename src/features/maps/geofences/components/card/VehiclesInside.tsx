import { useStateAtPath } from '@/core/store/useStateAtPath';
import { useTranslation } from '@/i18n';
import { Typography } from '@/ui/text/Typography';

const FEW = ['No vehicles inside', 'nearby_hubs.one_vehicle_inside'];

/** Counts among the vehicles that the fleet map has loaded. */
export function VehiclesInside({ geofenceId }: { geofenceId: string }) {
  const { t } = useTranslation();
  const ids = useStateAtPath('vehicle.allVehicles.allVehicles');
  const records = useStateAtPath('vehicle.allVehicles.hashedVehicles');
  const inside = ids?.filter((id) => {
    const hub = records?.[id]?.geofence;
    return hub?.inhub && hub.id === geofenceId;
  });
  const count = inside?.length ?? 0;
  return (
    <Typography color="muted_text">{t(FEW[count] ?? 'nearby_hubs.vehicles_inside', { count })}</Typography>
  );
}
