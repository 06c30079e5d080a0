import type { Action } from '@reduxjs/toolkit';
import { isParentUser } from '@/core/access/users';
import { getConfig } from '@/core/config/configStore';
import type { AppState } from '@/core/store/appState';
import { fetchAccountConfig } from '@/features/customers/accounts/state/accountConfig';
import { accountList } from '@/features/data/accountList/state/accountList';
import { getGeofenceList } from '@/features/data/geofenceList/state/geofence';
import { getGroupList } from '@/features/data/groups/state/groups';
import { getSpecsList } from '@/features/data/specList/state/specList';
import { getVehicleStateCount } from '@/features/data/vehicle/state/actions/list';
import { getUptimeFilters } from '@/features/shared/filters/state/filters';

interface Catalogue {
  hasFailed: (state: AppState) => boolean;
  fetch: (state: AppState) => Action;
}

/**
 * Whether the account list has come without the current account, whose record decides the units and the state chips.
 */
function lacksOwnAccount({ accountList: held }: AppState): boolean {
  const { accountId } = getConfig();
  if (!held || !accountId) return false;
  return !held.fetching && !held.hashedAccounts[accountId];
}

function fetchOwnAccount() {
  const { user, accountId } = getConfig();
  // An account that was reached through one of its vehicles may lie on any page of a parent's list.
  return accountList({
    refreshAccountState: true,
    ...(isParentUser(user) && { accountId, getCheckedInUser: true }),
  });
}

/** What is fetched once and read everywhere. */
const CATALOGUES: Catalogue[] = [
  { hasFailed: lacksOwnAccount, fetch: fetchOwnAccount },
  { hasFailed: ({ account }) => Boolean(account?.hasConfigFailed), fetch: () => fetchAccountConfig() },
  { hasFailed: ({ specs }) => Boolean(specs?.hasListFailed), fetch: () => getSpecsList({}) },
  { hasFailed: ({ geofence }) => Boolean(geofence?.error), fetch: () => getGeofenceList() },
  { hasFailed: ({ group }) => Boolean(group?.error), fetch: ({ group }) => getGroupList(group?.query) },
  { hasFailed: ({ filters }) => Boolean(filters?.error), fetch: () => getUptimeFilters() },
  {
    hasFailed: ({ vehicle }) => Boolean(vehicle?.statesCounts.error),
    fetch: ({ vehicle }) => getVehicleStateCount(vehicle?.statesCounts.query),
  },
];

/** Asks again for whatever has failed: when the network returns, with each first page of the vehicles, and as their list is left. */
export const getMissingCatalogues = (state: AppState): Action[] =>
  CATALOGUES.flatMap(({ hasFailed, fetch }) => (hasFailed(state) ? [fetch(state)] : []));
