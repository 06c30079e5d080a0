/*
 * Holds the search text in a provider, so that the field that writes it and the list that filters
 * by it stay in step. It starts empty and is lost when the provider unmounts.
 */
import { createContext, type ReactNode, use, useState } from 'react';

interface HubSearchValue {
  searchText: string;
  setSearchText: (text: string) => void;
}

/**
 * Null means that no provider is above, which the hook turns into an error.
 */
const HubSearchContext = createContext<HubSearchValue | null>(null);

export function HubsListHelper({ children }: { children: ReactNode }) {
  const [searchText, setSearchText] = useState('');
  return <HubSearchContext value={{ searchText, setSearchText }}>{children}</HubSearchContext>;
}

export function useHubSearchContext(): HubSearchValue {
  const value = use(HubSearchContext);
  if (!value) throw new Error('The list of geofences needs a HubsListHelper.');
  return value;
}
