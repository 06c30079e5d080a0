import { createContext, type ReactNode, useContext } from 'react';
import { chooseUnits, useEvEfficiencyUnit, useImperialUnits, useIsImperialGallon } from './accountUnits';
import { createConverters } from './converters';
import { defaultConfig } from './tables';

const UnitsContext = createContext(createConverters(defaultConfig));

/** Screens that stay open follow the account: its units are derived here, and nobody sets them. */
export function UnitsProvider({ children }: { children: ReactNode }) {
  const isImperial = useImperialUnits();
  const isImperialGallon = useIsImperialGallon();
  const { isEvAccount, evEfficiency } = useEvEfficiencyUnit();
  const units = createConverters(chooseUnits({ isImperial, isImperialGallon, isEvAccount, evEfficiency }));
  return <UnitsContext value={units}>{children}</UnitsContext>;
}

/** The account's units under `config`, and a converter for each quantity. */
export const useUnits = () => useContext(UnitsContext);
