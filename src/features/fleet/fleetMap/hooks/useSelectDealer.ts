/*
 * Turns a picked account into the record that the store keeps as the selection, and clears what
 * the map had open.
 */
import { useDispatch } from 'react-redux';
import type { AccountRecord } from '@/core/records/account';
import { type ChosenDealer, setSelectedAccount } from '@/features/customers/accounts/state/accountSearch';
import { setFloatingMapInfo, setSelectedGeofence } from '@/features/data/mapState/state/map';

/**
 * Without a config the key is left out altogether, not set to undefined.
 */
const toChosenDealer = (dealer: AccountRecord): ChosenDealer => ({
  ...dealer,
  accountId: dealer.id,
  displayName: dealer.display_name,
  ...(dealer.config && { config: { ...dealer.config, ui_pages: dealer.config.ui?.pages } }),
});

/** Makes the dealer of a picker's row the one whose vehicles the maps show. */
export function useSelectDealer() {
  const dispatch = useDispatch();
  return ({ result }: { result?: AccountRecord }) => {
    // A row without a result empties the selection.
    dispatch(setSelectedAccount(result ? [toChosenDealer(result)] : []));
    dispatch(setFloatingMapInfo(null));
    dispatch(setSelectedGeofence(null));
  };
}
