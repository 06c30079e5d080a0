import { createContext, type ReactNode, useContext } from 'react';
import { type AccountFacts, chooseUnits, NO_ACCOUNT, useAccountFacts } from './accountUnits';
import { createConverters } from './converters';
import { createDisplayFormatter, type QuantityFormatter } from './displayFormatter';
import { createVehicleFuel, type Energy, type VehicleFuel } from './vehicleFuel';

export function createUnits(account: AccountFacts) {
  const converters = createConverters(chooseUnits(account));
  const formatter: QuantityFormatter = createDisplayFormatter(converters, account);
  const fuels = new Map<Energy, VehicleFuel>();
  return {
    converters,
    formatter,
    /** Made once for each kind of vehicle that comes up. */
    fuelOf(energy: Energy): VehicleFuel {
      const fuel = fuels.get(energy) ?? createVehicleFuel(account, energy);
      fuels.set(energy, fuel);
      return fuel;
    },
  };
}

export const UnitsContext = createContext(createUnits(NO_ACCOUNT));

/**
 * Derives the units from the account, so that screens that stay open follow a switch. It gathers the facts once for
 * all: every card of a list prints quantities.
 */
export function UnitsProvider({ children }: { children: ReactNode }) {
  return <UnitsContext value={createUnits(useAccountFacts())}>{children}</UnitsContext>;
}

/** The account's units under `config`, and a converter for each quantity. */
export const useUnits = () => useContext(UnitsContext).converters;

export const useFuelOf = () => useContext(UnitsContext).fuelOf;
