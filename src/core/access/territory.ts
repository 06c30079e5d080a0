import { useAccountInConfig } from '@/core/config/ConfigProvider';
import { getConfig } from '@/core/config/configStore';
import { RUDVALEN_ID, VOZ_OEM_ID, ZELT_MOTORS_ID } from '@/core/constants/partners';
import { UserTypes } from '@/core/constants/users';
import type { SelectedAccount } from '@/core/records/account';

/** The account to describe; what is left out is taken from the one that the user works in. */
export interface TerritoryAccount {
  accountId?: string | null;
  accounts_with_access?: readonly string[] | null;
  type?: string | null;
}

export type OTVFlags = ReturnType<typeof territoryOf>;

export const isOemAccountId = (id: string | null | undefined) =>
  Boolean(id) && (id === RUDVALEN_ID || id === VOZ_OEM_ID);

export function territoryOf(given: TerritoryAccount, own: SelectedAccount | null | undefined) {
  const type = given.type || own?.type;
  const parents = given.accounts_with_access ?? own?.accounts_with_access ?? [];

  const isParentRudvalen = parents.includes(RUDVALEN_ID);
  const isParentZelt = parents.includes(ZELT_MOTORS_ID);
  // This maker's network is only ever recognised from inside.
  const isParentVOZ = own?.accounts_with_access?.includes(VOZ_OEM_ID) ?? false;
  const isParentOem = isParentRudvalen || isParentVOZ;
  const isOemAccount = isOemAccountId(given.accountId || own?.id || own?.accountId);
  const isOemDealer = type === UserTypes.OEM_DEALER;
  const isRccc = type === 'rudvalen_customer_care_center';
  const isAsc = type === 'authorised_service_center';
  return {
    isParentRudvalen,
    isParentZelt,
    isParentVOZ,
    isParentOem,
    isOemAccount,
    isOemDealer,
    isRccc,
    isAsc,
    isOTVAvailable: isParentOem && (isOemDealer || isOemAccount),
    makeOnlyOtvVisible: isParentOem && (isRccc || isAsc),
    isDealerOrServiceOrRccc: (isOemDealer && (isParentOem || isParentZelt)) || isRccc || isAsc,
  };
}

/**
 * An account's place in a partner maker's network. Beside the vehicles that it sold it may see those that others sold
 * and that are now in its area: the other-territory vehicles, OTV.
 */
export const getOTV = (account: TerritoryAccount = {}) => territoryOf(account, getConfig().account);

export function useOTV({ accountId, accounts_with_access, type }: TerritoryAccount = {}) {
  return territoryOf({ accountId, accounts_with_access, type }, useAccountInConfig());
}
