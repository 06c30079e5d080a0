import { useAccountConfigInConfig, useUserInConfig } from '@/core/config/ConfigProvider';
import type { AccountUiConfig } from '@/core/records/account';
import { useIsEvAccount, useOwnAccountValue } from '@/core/store/selectors';
import {
  defaultConfig,
  IMPERIAL_CONFIG,
  imperialConfig,
  imperialGallonConfig,
  type UnitEntry,
  type UnitsConfig,
} from './tables';

export const useImperialUnits = () => useOwnAccountValue('config.ui.imperial_units') || false;
export const useIsImperialGallon = () => useOwnAccountValue('config.ui.gallon_unit') === 'imperialGallon';

export const AccountTypeEnum = { LNG: 'lng', CNG: 'cng', EV: 'ev', VOZ: 'ce' } as const;

/** What the account's vehicles run on; the flags that don't hold are null. */
export function useAccountType() {
  const accountType = useOwnAccountValue('config.ui.account_type');
  return {
    accountType,
    isLNGaccount: accountType === AccountTypeEnum.LNG || null,
    isCNGaccount: accountType === AccountTypeEnum.CNG || null,
    isEVaccount: accountType === AccountTypeEnum.EV || null,
    isCEVaccount: accountType === AccountTypeEnum.VOZ || null,
  };
}

/** Energy for a distance unless the account wants distance for a charge or for energy. */
export function chooseEvEfficiency(settings: AccountUiConfig | undefined, isImperial: boolean): UnitEntry {
  const units = isImperial ? IMPERIAL_CONFIG : defaultConfig;
  if (settings?.distance_soc) return units.ev_efficiency_in_soc;
  return (settings?.kwh_distance ?? true) ? units.ev_efficiency : units.ev_efficiency_in_distance_kwh;
}

/** A user's own wish for imperial units reaches no other quantity than this one. */
export function useEvEfficiencyUnit() {
  const accountSettings = useAccountConfigInConfig()?.ui_config?.ui_config_all;
  const listedSettings = useOwnAccountValue('config.ui');
  const isAccountImperial = useImperialUnits();
  const isUserImperial = useUserInConfig()?.access_config?.imperial_units;
  return {
    isEvAccount: useIsEvAccount(),
    evEfficiency: chooseEvEfficiency(
      accountSettings || listedSettings || undefined,
      Boolean(isAccountImperial || isUserImperial),
    ),
  };
}

export interface AccountFacts {
  isImperial: boolean;
  isImperialGallon: boolean;
  isEvAccount: boolean;
  evEfficiency: UnitEntry;
}

export function chooseUnits({
  isImperial,
  isImperialGallon,
  isEvAccount,
  evEfficiency,
}: AccountFacts): UnitsConfig {
  const base: UnitsConfig = isImperial ? imperialConfig : defaultConfig;
  return {
    ...base,
    fuel: isImperial && isImperialGallon ? imperialGallonConfig : base.fuel,
    ev_efficiency: isEvAccount ? evEfficiency : base.ev_efficiency,
  };
}
