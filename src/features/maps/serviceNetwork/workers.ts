import { latest } from '@/core/store/workers';
import { fetchDealershipAccounts } from '@/features/data/accountList/api/dealershipAccounts';
import { getNearbyAccounts } from './getNearbyAccounts';
import {
  getNearbyRudvalenNetwork,
  getNearbyRudvalenNetworkFailed,
  getNearbyRudvalenNetworkSuccess,
} from './state/rudvalenNetwork';

export const nearbyNetworkWorker = latest(
  getNearbyRudvalenNetwork,
  async ({ payload }, { dispatch, signal }) => {
    try {
      const { accounts } = await fetchDealershipAccounts(payload, signal);
      const { location } = payload;
      dispatch(
        getNearbyRudvalenNetworkSuccess(
          location && accounts.length > 0 ? getNearbyAccounts(location, accounts) : accounts,
        ),
      );
    } catch (failure) {
      dispatch(getNearbyRudvalenNetworkFailed(failure));
    }
  },
);
