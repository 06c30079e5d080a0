import type { OTVFlags } from '@/core/access/territory';
import type { AccountLocation } from '@/core/records/account';
import type { StatesCountQuery, VehicleListQuery } from '@/features/data/vehicle/types/list';
import { getGroupIds } from './getGroupIds';
import { getHubGeometry } from './hubGeometry';
import type { ListFilters } from './listFilters';

const PAGE_SIZE = 20;

export type SortingMethod = 'health' | 'last_state_time';

/** All that decides which vehicles the list and its counts are about. */
export interface ListScope {
  filters: ListFilters;
  accountId: string | null | undefined;
  accountLocation?: AccountLocation;
  territory: OTVFlags;
  /** The tab of other-territory vehicles is chosen. */
  isOtvTab: boolean;
  accessAllVehicles: boolean;
}

const showsOtv = ({ isOTVAvailable, makeOnlyOtvVisible }: OTVFlags) => isOTVAvailable || makeOnlyOtvVisible;
const isMakersDealer = ({ isParentOem, isOemDealer }: OTVFlags) => isParentOem && isOemDealer;
const isMaker = ({ isParentOem, isOemAccount }: OTVFlags) => isParentOem && isOemAccount;

/** What the list and the counts must agree on. */
function getSharedOptions({
  filters,
  accountId,
  accountLocation,
  territory,
  isOtvTab,
  accessAllVehicles,
}: ListScope) {
  const { lat, lng } = accountLocation ?? {};
  const hasDealerLocation = isMakersDealer(territory) && lat !== undefined && lng !== undefined;
  return {
    groups: getGroupIds(filters),
    healths: filters.healthIds,
    dpf_soot_load_status: filters.dpfHealthNumberString,
    only_owner: !territory.isDealerOrServiceOrRccc && !accessAllVehicles,
    accountId,
    otv: isOtvTab ? showsOtv(territory) : null,
    otv_tab: showsOtv(territory) ? isOtvTab : null,
    ...(hasDealerLocation ? { near: `${lat},${lng}` } : {}),
  };
}

const getAccessOptions = ({ isOtvTab, accessAllVehicles }: ListScope) => ({
  accountsWithAccess: isOtvTab ? null : accessAllVehicles,
});

/** Of a maker who looks at the vehicles of chosen dealers; nothing for anybody else. */
function getDealerOptions({ filters, territory, isOtvTab }: ListScope) {
  if (!isMaker(territory) || filters.dealer_name_ids.length === 0) return undefined;
  return { oem_selected_accounts_with_access: filters.dealer_name_ids, get_sale_vehicles: !isOtvTab };
}

/** The query of every page, before search and chips narrow it. */
export function getListOptions(
  scope: ListScope,
  { sortingMethod = 'health', isDpfEnabled }: { sortingMethod?: SortingMethod; isDpfEnabled: boolean },
): VehicleListQuery {
  const { filters, accountId, territory, isOtvTab } = scope;
  const dealers = getDealerOptions(scope);
  return {
    psize: PAGE_SIZE,
    getAccountNames: true,
    lastLoc: true,
    dpf: isDpfEnabled,
    frp: true,
    algos_only: true,
    obd_odo: true,
    spec_ids: filters.spec_ids.join(','),
    sorting: [{ property: sortingMethod, isasc: sortingMethod === 'last_state_time' }],
    ...getHubGeometry(filters.hub?.value),
    // After the hub: a dealer's own location takes the place of its centre, while its radius stays.
    ...getSharedOptions(scope),
    dealer_account_id: !isOtvTab && isMakersDealer(territory) ? accountId : null,
    ...(isMaker(territory) ? dealers && { ...dealers, noAccount: true } : getAccessOptions(scope)),
  };
}

export function getCountOptions(scope: ListScope): StatesCountQuery {
  const { filters, accountId, territory, isOtvTab } = scope;
  return {
    connectionStates: true,
    specIds: filters.spec_ids,
    ...(filters.hubId ? { hubs: filters.hubId, inside_hub: true } : {}),
    ...getSharedOptions(scope),
    isOTVAvailable: showsOtv(territory),
    dealer_account_id: !isOtvTab && territory.isOemDealer ? accountId : null,
    ...(getDealerOptions(scope) ?? getAccessOptions(scope)),
  };
}
