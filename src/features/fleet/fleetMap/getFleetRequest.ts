import type { OTVFlags } from '@/core/access/territory';
import type { AccountLocation } from '@/core/records/account';
import type { VehicleListQuery } from '@/features/data/vehicle/types/list';

export interface FleetQuestion {
  /** Of the signed-in account. */
  flags: OTVFlags;
  /** Of the account whose fleet is shown: for a partner maker that of the chosen dealer. */
  accountId?: string;
  location?: AccountLocation;
  /** That is a chosen service or customer-care centre, which owns no vehicles. */
  isChosenCenter: boolean;
  reachesChildAccounts: boolean;
  isOTVSelected: boolean;
}

const PAGE_SIZE = 100;

/** The back end tells "false" from a key that isn't sent. */
const onlyIf = <Value>(condition: boolean, value: Value) => (condition ? value : undefined);

export function getFleetRequest(question: FleetQuestion): VehicleListQuery {
  const { flags, accountId, location, isChosenCenter, reachesChildAccounts, isOTVSelected } = question;
  const { isOemAccount, isOemDealer, isParentOem, isOTVAvailable, makeOnlyOtvVisible } = flags;
  const hasTerritory = isOTVAvailable || makeOnlyOtvVisible;
  const isMakersDealer = isParentOem && isOemDealer;
  return {
    lastLoc: true,
    getAccountNames: false,
    psize: PAGE_SIZE,
    algos_only: true,
    accountId,
    noAccount: isOemAccount,
    only_owner: !reachesChildAccounts,
    accountsWithAccess: isChosenCenter || onlyIf(!isOemDealer, reachesChildAccounts),
    otv: onlyIf(makeOnlyOtvVisible || isOTVSelected, true),
    otv_tab: makeOnlyOtvVisible || onlyIf(isOTVAvailable, isOTVSelected),
    get_otv_vehicles: onlyIf(hasTerritory && isOTVSelected, true),
    get_sale_vehicles: onlyIf(hasTerritory && !isOTVSelected, true),
    dealer_account_id: onlyIf(isMakersDealer && !isOTVSelected, accountId),
    near: onlyIf(
      isMakersDealer,
      location?.lat && location.lng ? `${location.lat},${location.lng}` : undefined,
    ),
  };
}
