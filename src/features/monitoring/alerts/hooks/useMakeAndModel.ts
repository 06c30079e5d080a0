import { getShowableString } from '@/core/format/text';
import { useSpecValue } from '@/core/store/selectors';

interface Vehicle {
  vehicleId?: string;
  specId?: string;
  /** What the alert itself says, for a vehicle whose specification isn't in the store. */
  manufacturer?: string | null;
  model?: string | number | null;
}

/** Nothing unless both are known. */
export function useMakeAndModel(
  { vehicleId, specId, ...told }: Vehicle,
  lowerFirst: boolean,
): string | undefined {
  const spec = useSpecValue({ vehicleId, specId });
  const manufacturer = spec?.manufacturer || told.manufacturer;
  const model = spec?.model || told.model;
  return manufacturer && model ? `${getShowableString(manufacturer, lowerFirst)} ${model}` : undefined;
}
