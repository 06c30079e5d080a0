import { useSelector, useStore } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useOwnAccountValue, useSpecValue } from '@/core/store/selectors';
import { useFuelOf } from './UnitsProvider';
import { energyOf, type VehicleFuel } from './vehicleFuel';

interface Selection {
  vehicleId?: string | null;
  /** Wins over the vehicle, which may not be in the store. */
  specId?: string | null;
}

interface VehicleInRecord extends Selection {
  /**
   * The gas that an alert's record names: it wins, since the vehicle needn't be in the store. Any other word may be its
   * account's and say nothing about the vehicle.
   */
  fuelType?: string | null;
}

/** How to write what this vehicle burns. */
export function useVehicleFuel({ fuelType, ...selection }: VehicleInRecord): VehicleFuel {
  const fuel = useSpecValue({ ...selection, key: 'fuel' });
  const accountType = useOwnAccountValue('config.ui.account_type');
  const namesGas = energyOf({ fuel: { type: fuelType ?? undefined } }) === 'gas';
  return useFuelOf()(namesGas ? 'gas' : energyOf({ fuel }, accountType || undefined));
}

/**
 * The same for whoever writes the rows of many vehicles. It gives another function once the specifications have come, so
 * that rows are drawn anew: gas would go on as litres.
 */
export function useVehicleFuelOf(): (selection: Selection) => VehicleFuel {
  const store = useStore<AppState>();
  const fuelOf = useFuelOf();
  const accountType = useOwnAccountValue('config.ui.account_type');
  const hashedSpecs = useSelector(({ specs }: AppState) => specs?.hashedSpecs);
  return ({ vehicleId, specId }) => {
    const ownSpecId = store.getState().vehicle?.vehicleList.hashedVehicles[vehicleId ?? '']?.spec_id;
    return fuelOf(energyOf(hashedSpecs?.[specId || ownSpecId || ''], accountType || undefined));
  };
}
