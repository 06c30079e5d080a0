import { useSelector } from 'react-redux';
import { useAccountInConfig, useCurrentAccountIdInConfig } from '@/core/config/ConfigProvider';
import { getConfig } from '@/core/config/configStore';
import { isOrtexBuild } from '@/core/env/variants';
import type { SelectedAccount } from '@/core/records/account';
import type { AppState } from '@/core/store/appState';
import { type OTVFlags, territoryOf } from './territory';

export const SHOW_VEHICLE_COMPARISON = true;

const listedAccount = ({ accountList }: AppState, accountId: string | null | undefined) =>
  accountList?.hashedAccounts[accountId ?? ''];

/**
 * The account whose vehicles are compared, by its record in the account list. The configured account only stands in:
 * a customer has none until the notifications were opened, and one chosen by a vehicle search names no maker.
 */
export function getComparisonAccount(state: AppState): SelectedAccount | null {
  const { accountId, account } = getConfig();
  return listedAccount(state, accountId) ?? account;
}

export const getComparisonTerritory = (state: AppState) => territoryOf({}, getComparisonAccount(state));

export function useComparisonTerritory(): OTVFlags {
  const accountId = useCurrentAccountIdInConfig();
  const configured = useAccountInConfig();
  return territoryOf({}, useSelector((state: AppState) => listedAccount(state, accountId)) ?? configured);
}

/** The first partner's app compares vehicles for a maker, its dealers and its customers, but not for its workshops. */
export function isVehicleComparisonVisible(territory: OTVFlags): boolean {
  const { isAsc, isRccc, isOemAccount, isOemDealer, isParentOem } = territory;
  return isOrtexBuild && !isAsc && !isRccc && (isOemAccount || isOemDealer || isParentOem);
}
