import { createContext, type ReactNode, useContext, useState } from 'react';
import type { SortingMethod } from '../listOptions';

interface SortChoice {
  currentSortingMethod: SortingMethod;
  setCurrentSortingMethod: (method: SortingMethod) => void;
}

const SortContext = createContext<SortChoice | undefined>(undefined);

export function SortContextProvider({ children }: { children: ReactNode }) {
  const [currentSortingMethod, setCurrentSortingMethod] = useState<SortingMethod>('health');
  return <SortContext value={{ currentSortingMethod, setCurrentSortingMethod }}>{children}</SortContext>;
}

/** Nothing outside the provider. */
export const useSortContext = () => useContext(SortContext);
