import { useAccountConfigInConfig, useUserInConfig } from '@/core/config/ConfigProvider';
import type { AccountUiConfig } from '@/core/records/account';
import {
  useIsAmericanApi,
  useIsCeAccount,
  useIsEvAccount,
  useIsMileageInLitresPer100Km,
  useOwnAccountValue,
} from '@/core/store/selectors';
import { getFuelAndMileageMultipliers, type NaturalGasUnits, useNGUnits } from './naturalGas';
import {
  defaultConfig,
  IMPERIAL_CONFIG,
  imperialConfig,
  imperialGallonConfig,
  type UnitEntry,
  type UnitsConfig,
} from './tables';

/** The region decides while nothing is known of the account: most Americans would see kilometres turn into miles. */
export function useImperialUnits(): boolean {
  const isAmerican = useIsAmericanApi();
  const settings = useOwnAccountValue('config.ui');
  return settings === '' ? isAmerican : Boolean(settings?.imperial_units);
}

export const useIsImperialGallon = () => useOwnAccountValue('config.ui.gallon_unit') === 'imperialGallon';

/** What the account's vehicles run on; the flags that don't hold are null. */
export function useAccountType() {
  const accountType = useOwnAccountValue('config.ui.account_type');
  return {
    accountType,
    isLNGaccount: accountType === 'lng' || null,
    isCNGaccount: accountType === 'cng' || null,
    isEVaccount: accountType === 'ev' || null,
    isCEVaccount: accountType === 'ce' || null,
  };
}

/** kWh per km, unless the account's settings ask for km per percent of charge or km per kWh. */
function chooseEvEfficiency(settings: AccountUiConfig | undefined, isImperial: boolean): UnitEntry {
  const units = isImperial ? IMPERIAL_CONFIG : defaultConfig;
  if (settings?.distance_soc) return units.ev_efficiency_in_soc;
  return (settings?.kwh_distance ?? true) ? units.ev_efficiency : units.ev_efficiency_in_distance_kwh;
}

/** The user's own setting for imperial units changes this one quantity; all others follow the account alone. */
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

/** All that decides how an account reads its quantities. */
export interface AccountFacts {
  isImperial: boolean;
  isImperialGallon: boolean;
  isEvAccount: boolean;
  evEfficiency: UnitEntry;
  /** Construction equipment. */
  isCeAccount: boolean;
  isMileageInLitresPer100Km: boolean;
  isAmericanApi: boolean;
  naturalGas: NaturalGasUnits;
}

export const NO_ACCOUNT: AccountFacts = {
  isImperial: false,
  isImperialGallon: false,
  isEvAccount: false,
  evEfficiency: defaultConfig.ev_efficiency,
  isCeAccount: false,
  isMileageInLitresPer100Km: false,
  isAmericanApi: false,
  naturalGas: getFuelAndMileageMultipliers(),
};

export const useAccountFacts = (): AccountFacts => ({
  isImperial: useImperialUnits(),
  isImperialGallon: useIsImperialGallon(),
  ...useEvEfficiencyUnit(),
  isCeAccount: useIsCeAccount(),
  ...useIsMileageInLitresPer100Km(),
  isAmericanApi: useIsAmericanApi(),
  naturalGas: useNGUnits(),
});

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
