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
   * What an alert's record says that the vehicle burns; the vehicle itself may not be in the store. Only "cng" and
   * "lng" count, and win over the specification: any other word may be the account's type.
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
 * The same for lists, whose rows are of many vehicles. When the specifications arrive it returns a new function, so
 * that the rows are drawn again: until then, gas is taken for litres.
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
