import { useDispatch } from 'react-redux';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { isZeltBuild } from '@/core/env/variants';
import { useIsCeAccount } from '@/core/store/selectors';
import { getCurrentPosition } from '@/features/maps/baseMap/getCurrentPosition';
import { getNetworkSearch } from '../getNetworkSearch';
import { getNearbyRudvalenNetwork } from '../state/rudvalenNetwork';

const NOWHERE = { latitude: Number.NaN, longitude: Number.NaN };

/** Searches the maker's network around the vehicle in focus. */
export function useNearbyServiceCenters() {
  const dispatch = useDispatch();
  const accountId = useCurrentAccountIdInConfig();
  const isCeAccount = useIsCeAccount();
  return {
    getNearbyServiceCenters() {
      const search = getNetworkSearch({ isZeltBuild, isCeAccount, accountId });
      dispatch(getNearbyRudvalenNetwork({ ...search, location: getCurrentPosition() ?? NOWHERE }));
    },
  };
}
