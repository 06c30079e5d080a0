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
    /** One for each kind of fuel, made when the first such vehicle is drawn. */
    fuelOf(energy: Energy): VehicleFuel {
      const fuel = fuels.get(energy) ?? createVehicleFuel(account, energy);
      fuels.set(energy, fuel);
      return fuel;
    },
  };
}

export const UnitsContext = createContext(createUnits(NO_ACCOUNT));

/**
 * Works out the account's units once for all screens, since every card of a list prints quantities. When the user
 * switches accounts, open screens are redrawn in the new units.
 */
export function UnitsProvider({ children }: { children: ReactNode }) {
  return <UnitsContext value={createUnits(useAccountFacts())}>{children}</UnitsContext>;
}

/** The account's units under `config`, and a converter for each quantity. */
export const useUnits = () => useContext(UnitsContext).converters;

export const useFuelOf = () => useContext(UnitsContext).fuelOf;
