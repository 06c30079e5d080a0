import type { ReceivedVehicle } from '@/core/records/vehicle';
import { loadVehicles } from '@/features/shared/filters/catalogue/optionLoaders';
import { useOptionSearch } from '@/features/shared/filters/hooks/useOptionSearch';
import type { OptionsByFilter } from '@/features/shared/filters/types';
import { useTranslation } from '@/i18n';
import { SearchableSelect } from '@/ui/controls/SearchableSelect';
import { startCase } from '@/ui/text/textCase';

interface Props {
  accountId: string;
  disabled?: boolean;
  setSelectedVehicle?: (vehicle: ReceivedVehicle | null) => void;
  onChange?: (option: OptionsByFilter['vehicles']) => void;
  setSelectedVehicleLabel?: (label: string) => void;
}

/** Picks one of an account's vehicles, whose record names its cameras. */
export function VehicleListDropDown({
  accountId,
  disabled,
  setSelectedVehicle,
  onChange,
  setSelectedVehicleLabel,
}: Props) {
  const { t } = useTranslation();
  const search = useOptionSearch(
    (text) => loadVehicles(text.toLowerCase(), { accountId, projection: ['auxiliary_devices'] }),
    accountId,
  );
  return (
    <SearchableSelect
      {...search}
      searchable
      disabled={disabled}
      placeholder={startCase(t('Select Vehicle'))}
      searchablePlaceholder={startCase(t('Search Vehicles'))}
      onChangeItem={(option) => {
        setSelectedVehicle?.(option.value ?? null);
        onChange?.(option);
        setSelectedVehicleLabel?.(option.label);
      }}
    />
  );
}
