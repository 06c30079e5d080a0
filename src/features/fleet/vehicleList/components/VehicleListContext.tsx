import { createContext, type ReactNode, useContext, useState } from 'react';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import type { StateSelection } from '../vehicleStates';

interface VehicleListChoices {
  selectedState: StateSelection;
  setState: (selection: StateSelection) => void;
  /** As typed, with its blanks. */
  searchText: string;
  setSearchText: (text: string) => void;
}

const VehicleListContext = createContext<VehicleListChoices | undefined>(undefined);

/** What the chips, the search field and the list share. Another account begins with all states and no search. */
export function VehicleProvider({ children }: { children: ReactNode }) {
  const accountId = useCurrentAccountIdInConfig();
  const [selectedState, setState] = useState<StateSelection>(['ALL']);
  const [searchText, setSearchText] = useState('');

  // While rendering, so that no request pairs the new account with the old selection.
  const [accountOfSelection, setAccountOfSelection] = useState(accountId);
  if (accountOfSelection !== accountId) {
    setAccountOfSelection(accountId);
    setState(['ALL']);
    setSearchText('');
  }

  return (
    <VehicleListContext value={{ selectedState, setState, searchText, setSearchText }}>
      {children}
    </VehicleListContext>
  );
}

export function useVehicleListContext(): VehicleListChoices {
  const choices = useContext(VehicleListContext);
  if (!choices) throw new Error('useVehicleListContext must be used within a VehicleProvider');
  return choices;
}
