import { useOTV } from '@/core/access/territory';
import { useAccountInConfig } from '@/core/config/ConfigProvider';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { getAccountCenter } from '../dealers';

/** Whose territory the maps show: for a partner maker that of the dealer it has chosen, for all others their own. */
export function useTerritory() {
  const { isOemAccount, isParentOem, isOTVAvailable, makeOnlyOtvVisible } = useOTV();
  const own = useAccountInConfig() ?? undefined;
  const picked = useStateAtPath('accountSearch.selectedAccounts.0');
  const filtered = useStateAtPath('filters.dealer_name');

  const chosen = picked ?? filtered ?? undefined;
  const account = isOemAccount ? chosen : own;
  const hasServiceArea = isOTVAvailable || makeOnlyOtvVisible;
  return {
    account,
    /** Somebody has chosen a dealer, whether or not it counts. */
    hasChosenDealer: Boolean(chosen),
    /** The dealer whose circle and card stand in for the account's own. */
    dealer: isOemAccount && isParentOem ? chosen : undefined,
    hasServiceArea,
    center: hasServiceArea ? getAccountCenter(account) : undefined,
  };
}
