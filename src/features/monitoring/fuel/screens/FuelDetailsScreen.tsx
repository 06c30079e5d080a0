/*
 * Draws the fuel details of the current vehicle inside a loader for the vehicle and fuel modules,
 * and leaves the loader empty while no vehicle is chosen.
 */
import { ModuleLoader } from '@/core/store/ModuleLoader';
import { useCurrentVehicleId } from '@/core/store/selectors';
import { createVehicleModule } from '@/features/data/vehicle/module';
import { FuelDetails } from '../components/FuelDetails';
import { createFuelModule } from '../module';

export function FuelDetailsScreen() {
  const vehicleId = useCurrentVehicleId();
  return (
    <ModuleLoader modules={[createVehicleModule(), createFuelModule()]}>
      {vehicleId ? <FuelDetails vehicleId={vehicleId} /> : null}
    </ModuleLoader>
  );
}
