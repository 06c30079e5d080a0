import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import type { AppState } from '@/core/store/appState';
import { useCurrentVehicleId } from '@/core/store/selectors';
import type { VehicleListQuery } from '@/features/data/vehicle/types/list';
import { searchEntries } from '../api/searchEntries';
import { type Entry, getVehicleSelector, joinEntries } from '../entries';

const DEBOUNCE = 200;

interface Choice {
  list: readonly Entry[];
  selection: readonly Entry[];
  isSearching: boolean;
  hasFailed?: boolean;
}

/** The vehicles on offer and those chosen. On a vehicle's own map that one is chosen in advance. */
export function useVehicleChoice(isOpen: boolean, isFromFleet: boolean, base: VehicleListQuery = {}) {
  const store = useStore<AppState>();
  const accountId = useCurrentAccountIdInConfig();
  const currentId = useCurrentVehicleId();
  const [choice, setChoice] = useState<Choice>(() => ({
    list: getVehicleSelector(store.getState(), isFromFleet),
    selection: [],
    isSearching: false,
  }));
  const [searchText, setSearchText] = useState('');
  const running = useRef<AbortController>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hasChosenCurrent = useRef(false);

  const stopSearching = () => {
    clearTimeout(timer.current);
    running.current?.abort();
  };

  const search = (text: string) => {
    stopSearching();
    running.current = new AbortController();
    const { signal } = running.current;
    setChoice((old) => ({ ...old, list: [], isSearching: true, hasFailed: false }));
    searchEntries(base, text, signal, isFromFleet || hasChosenCurrent.current ? undefined : currentId).then(
      ({ found, also }) => {
        if (signal.aborted) return;
        if (also) hasChosenCurrent.current = true;
        setChoice((old) => {
          const selection = joinEntries(also ? [also] : [], old.selection);
          return { selection, list: joinEntries(selection, found), isSearching: false };
        });
      },
      () => signal.aborted || setChoice((old) => ({ ...old, isSearching: false, hasFailed: true })),
    );
  };

  // The popup opens with an empty search field, so drop the results of the last search.
  const begin = useEffectEvent((_accountId: typeof accountId) => {
    setSearchText('');
    if (isFromFleet) setChoice((old) => ({ ...old, list: getVehicleSelector(store.getState(), true) }));
    else search('');
  });
  const end = useEffectEvent(() => {
    stopSearching();
    hasChosenCurrent.current = false;
    setChoice((old) => ({ ...old, selection: [], isSearching: false }));
  });
  useEffect(() => {
    if (!isOpen) return;
    begin(accountId);
    return () => end();
  }, [isOpen, accountId]);

  return {
    ...choice,
    searchText,
    searchAgain: () => search(searchText),
    searchSoon(text: string) {
      setSearchText(text);
      clearTimeout(timer.current);
      timer.current = setTimeout(() => search(text), DEBOUNCE);
    },
    toggle: (entry: Entry) =>
      setChoice((old) =>
        old.selection.some(({ id }) => id === entry.id)
          ? { ...old, selection: old.selection.filter(({ id }) => id !== entry.id) }
          : { ...old, selection: [...old.selection, entry], list: joinEntries([entry], old.list) },
      ),
  };
}
