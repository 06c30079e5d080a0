import { useSelector } from 'react-redux';
import {
  useAccountConfigInConfig,
  useBaseUrlInConfig,
  useCurrentAccountIdInConfig,
} from '@/core/config/ConfigProvider';
import { isAmericanUrl } from '@/core/env/regions';
import { isOrtexBuild } from '@/core/env/variants';
import type { AccountRecord } from '@/core/records/account';
import type { VehicleSpec } from '@/core/records/specification';
import type { VehicleRecord } from '@/core/records/vehicle';
import type { AppState } from './appState';
import { getAtPath, type KnownPath, type PathValue } from './path';
import { useStateAtPath } from './useStateAtPath';

type Id = string | null | undefined;

/** One object for every empty answer: components compare what they select by identity. */
const EMPTY_RECORD: Readonly<Record<string, never>> = Object.freeze({});
type EmptyRecord = typeof EMPTY_RECORD;

/** A missing record reads as an empty text, a missing field of a known record as no value. */
function readRecord<Item, Path extends string>(
  records: Record<string, Item> | undefined,
  id: Id,
  path: Path,
): PathValue<Item, Path> | '' {
  const record = id ? records?.[id] : undefined;
  return record ? (getAtPath(record, path) as PathValue<Item, Path>) : '';
}

export const useAccountConfigValue = <Path extends string>(
  path: KnownPath<AccountRecord, Path>,
  accountId: Id,
) =>
  useSelector(({ accountList }: AppState) =>
    readRecord<AccountRecord, Path>(accountList?.hashedAccounts, accountId, path),
  );

export const useVehicleValue = <Path extends string>(path: KnownPath<VehicleRecord, Path>, vehicleId: Id) =>
  useSelector(({ vehicle }: AppState) =>
    readRecord<VehicleRecord, Path>(vehicle?.vehicleList?.hashedVehicles, vehicleId, path),
  );

export const useCurrentVehicleId = () => useStateAtPath('vehicle.currentVehicle');

interface SpecSelection {
  vehicleId?: Id;
  /** Wins over the vehicle. */
  specId?: Id;
}

/**
 * A specification or, with a key, its property of just that name: a dot is part of the name. The default stands in
 * for the specification of a known vehicle that isn't loaded.
 */
export function useSpecValue<Key extends keyof VehicleSpec, Default = EmptyRecord>(
  selection: SpecSelection & { key: Key },
  defaultValue?: Default,
): VehicleSpec[Key] | Default | EmptyRecord | undefined;
export function useSpecValue<Default = EmptyRecord>(
  selection: SpecSelection,
  defaultValue?: Default,
): VehicleSpec | Default | EmptyRecord | undefined;
export function useSpecValue(
  { vehicleId, specId, key }: SpecSelection & { key?: keyof VehicleSpec },
  defaultValue: unknown = EMPTY_RECORD,
): unknown {
  return useSelector(({ specs, vehicle }: AppState) => {
    if (!specId && !vehicleId) return undefined;
    const owner = vehicleId ? vehicle?.vehicleList?.hashedVehicles?.[vehicleId] : undefined;
    const spec = specs?.hashedSpecs?.[specId || owner?.spec_id || ''];
    if (!spec) return specId || !owner ? EMPTY_RECORD : defaultValue;
    return key ? spec[key] : spec;
  });
}

/** Whether the first partner made the vehicle; its code counts only in small letters. */
export function useIsRudvalenVehicle(selection: SpecSelection, otherwise = false): boolean {
  const manufacturer = useSpecValue({ ...selection, key: 'manufacturer' });
  return Boolean(selection.specId || selection.vehicleId) && (manufacturer === 'rudvalen' || otherwise);
}

/**
 * Of the account that the user works in. The account list may be slow, fail or not name it; until it does, the account's
 * own configuration, which is fetched apart, tells the same settings.
 */
export function useOwnAccountValue<Path extends string>(path: KnownPath<AccountRecord, Path>) {
  const listed = useAccountConfigValue(path, useCurrentAccountIdInConfig());
  const loaded = useAccountConfigInConfig()?.ui_config;
  if (listed !== '' || !loaded) return listed;
  const config = { ui: { ...loaded.config, ...loaded.ui_config_all } };
  return readRecord<Pick<AccountRecord, 'config'>, Path>({ own: { config } }, 'own', path) ?? '';
}

export const useIsEvAccount = () => useOwnAccountValue('config.ui.account_type') === 'ev';
/** Construction equipment. */
export const useIsCeAccount = () => useOwnAccountValue('config.ui.account_type') === 'ce';

export const useIsMileageInLitresPer100Km = () => ({
  isMileageInLitresPer100Km: useOwnAccountValue('config.ui.imperial_mileage') || false,
});

export function useIsVideoTelematicsEnabled() {
  const isEnabled = Boolean(useOwnAccountValue('config.ui.video_telematics.is_enabled'));
  return { isVideoTelematicsEnabled: isEnabled && !isOrtexBuild };
}

export const useIsAmericanApi = () => isAmericanUrl(useBaseUrlInConfig());
