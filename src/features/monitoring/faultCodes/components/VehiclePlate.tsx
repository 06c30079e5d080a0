import { useCurrentVehicleId } from '@/core/store/selectors';
import { ConnectedPlate } from '@/features/data/vehicle/components/ConnectedPlate';

interface VehiclePlateProps {
  /** The vehicle in focus unless given. */
  dataVehicleId?: string;
  /** Wins over the plate of a stored vehicle. */
  vehicle_tag?: string | null;
}

export function VehiclePlate({ dataVehicleId, vehicle_tag }: VehiclePlateProps) {
  const currentVehicleId = useCurrentVehicleId();
  const vehicleId = dataVehicleId || currentVehicleId;
  if (vehicle_tag) return <ConnectedPlate plate={vehicle_tag} />;
  return vehicleId ? <ConnectedPlate vehicleId={vehicleId} /> : null;
}
