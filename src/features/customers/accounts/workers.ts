import { getOTV } from '@/core/access/territory';
import { getConfig, setConfig } from '@/core/config/configStore';
import { MAIN_MAP_PAGE } from '@/core/constants/vehicles';
import { isCancelled } from '@/core/http/client';
import type { AccountRecord, SelectedAccount } from '@/core/records/account';
import { latest } from '@/core/store/workers';
import { getAccountListAPI } from '@/features/data/accountList/api/accountList';
import {
  accountList,
  accountsListFailed,
  accountsListSuccess,
  selectOwnAccount,
} from '@/features/data/accountList/state/accountList';
import { normalizeAccountList } from '@/features/data/accountList/state/normalizeAccountList';
import { OPEN_STAGES } from '@/features/data/accountList/types';
import { setMapFilterValue } from '@/features/data/mapState/state/map';
import { getSpecsList } from '@/features/data/specList/state/specs';
import { setFilterValue } from '@/features/shared/filters/state/filters';
import { getAccountConfigAPI } from './api/accountConfig';
import {
  fetchAccountConfig,
  fetchAccountConfigFailure,
  fetchAccountConfigSuccess,
} from './state/accountConfig';
import { setSelectedAccount } from './state/accountSearch';

const toSelectedAccount = (account: AccountRecord): SelectedAccount => ({
  displayName: account.display_name,
  accountId: account.id,
  accounts_with_access: account.accounts_with_access,
  type: account.type,
  location: account.location,
  service_area_radius: account.service_area_radius,
});

export const accountWorkers = [
  latest(
    accountList,
    async ({ body: { refreshAccountState, ...query } = {} }, { dispatch, isOver, signal }) => {
      try {
        const answer = await getAccountListAPI({ stage: OPEN_STAGES, ...query, signal });
        const accounts = normalizeAccountList(answer);
        dispatch(accountsListSuccess(accounts, answer));

        const { user } = getConfig();
        if (refreshAccountState || isOver() || user?.type !== 'customer' || !user.accountId) return;
        setConfig({ accountId: user.accountId, account: accounts.entities.accounts?.[user.accountId] });
      } catch (failure) {
        if (!isCancelled(failure)) dispatch(accountsListFailed(failure));
      }
    },
  ),

  latest(selectOwnAccount, async (_action, { dispatch, isOver, signal }) => {
    const accountId = getConfig().user?.accountId;
    if (!accountId) return;
    // The operator's staff sign in without an account, so the modules have begun without one.
    if (getConfig().accountId !== accountId) {
      setConfig({ accountId });
      dispatch(getSpecsList());
      dispatch(setFilterValue('currentAccountId', accountId));
    }
    try {
      const answer = await getAccountListAPI({ accIds: [accountId], signal });
      const accounts = normalizeAccountList(answer);
      const record = accounts.entities.accounts?.[accountId];
      if (!record) throw answer;
      if (isOver()) return;

      const account = toSelectedAccount(record);
      const { isOTVAvailable, makeOnlyOtvVisible } = getOTV(account);
      dispatch(accountsListSuccess(accounts, answer));
      dispatch(setSelectedAccount([]));
      dispatch(
        setMapFilterValue(MAIN_MAP_PAGE, {
          otv: makeOnlyOtvVisible,
          showServiceArea: true,
          showGeofence: true,
          showVehicleTag: !isOTVAvailable,
        }),
      );
      setConfig({ account });
    } catch (failure) {
      if (isCancelled(failure) || isOver()) return;
      dispatch(accountsListFailed(failure));
      // The id is enough for the account's own vehicles.
      setConfig({ account: getConfig().account ?? { accountId } });
    }
  }),

  latest(fetchAccountConfig, async (_action, { dispatch, isOver, signal }) => {
    const { accountId } = getConfig();
    if (!accountId) return;
    try {
      const { result } = await getAccountConfigAPI(signal);
      if (isOver() || getConfig().accountId !== accountId) return;
      if (!result) {
        dispatch(fetchAccountConfigFailure("API response is missing 'result' or is invalid."));
        return;
      }
      setConfig({ accountConfig: result });
      dispatch(fetchAccountConfigSuccess(result));
    } catch (failure) {
      dispatch(fetchAccountConfigFailure(failure));
    }
  }),
];
