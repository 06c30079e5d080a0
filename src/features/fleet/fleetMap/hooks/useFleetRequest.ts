/*
 * Collects what getFleetRequest needs from the signed-in account, the chosen territory and the
 * access flags. useOTV is read twice: bare for the flags, then with the account's own facts to
 * learn whether a chosen dealer is a center.
 */
import { useCanAccessAllVehiclesUsingUIConfig } from '@/core/access/accountFlags';
import { useOTV } from '@/core/access/territory';
import { useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { useTerritory } from '@/features/maps/baseMap/hooks/useTerritory';
import { useSameContent } from '@/ui/text/useSameContent';
import { getFleetRequest } from '../getFleetRequest';

/** The request for the fleet that the map is to show. It stays the same record until it asks for something else. */
export function useFleetRequest(isOTVSelected: boolean) {
  const flags = useOTV();
  const ownId = useCurrentAccountIdInConfig() ?? undefined;
  const { account, hasChosenDealer } = useTerritory();
  const { canAccessAllVehiclesUsingUIConfig } = useCanAccessAllVehiclesUsingUIConfig();
  // An OEM account looks at the account chosen in the territory, any other at its own.
  const accountId = flags.isOemAccount ? account?.id : ownId;
  const target = useOTV({
    accountId,
    accounts_with_access: account?.accounts_with_access,
    type: account?.type,
  });

  const request = getFleetRequest({
    flags,
    accountId,
    location: account?.location,
    isChosenCenter: hasChosenDealer && target.makeOnlyOtvVisible,
    reachesChildAccounts: canAccessAllVehiclesUsingUIConfig,
    isOTVSelected,
  });
  // useFleet's effect depends on the request: an equal but new record would stop its fetches and
  // start over.
  return useSameContent(request);
}
