import { FMSRudvalenLogo, FMSSavingLogo } from '@/core/constants/vehicles';
import { useCurrentVehicleId, useSpecValue } from '@/core/store/selectors';
import { getModeNames } from '../modeBreakdown';

function useManufacturer(vehicleId?: string): string | undefined {
  const manufacturer = useSpecValue({ vehicleId, key: 'manufacturer' });
  return typeof manufacturer === 'string' ? manufacturer : undefined;
}

/** The title and the three labels of a maker's driving modes; the vehicle tells the maker where none is given. */
export function useDRVforVehicle({ vehicleId, manufacturer }: { vehicleId?: string; manufacturer?: string }) {
  const ofVehicle = useManufacturer(vehicleId);
  return getModeNames(manufacturer ?? ofVehicle);
}

/** The same for the vehicle in focus, with the logo. */
export function useCurrentVehicleDRVImage() {
  const manufacturer = useManufacturer(useCurrentVehicleId());
  const uri = manufacturer?.toLowerCase() === 'rudvalen' ? FMSRudvalenLogo : FMSSavingLogo;
  return { ...getModeNames(manufacturer), logoSource: { uri } };
}
