import type { Converters } from '@/core/units/converters';
import type { QuantityFormatter } from '@/core/units/displayFormatter';
import type { Energy, VehicleFuel } from '@/core/units/vehicleFuel';
import type { ColorRole } from '@/ui/theme/appTheme';

/** How the account reads quantities. */
export interface Quantities {
  units: Converters;
  formatters: QuantityFormatter;
  fuelOf: (energy: Energy) => VehicleFuel;
}

/** One figure of an alert. */
export interface Fact {
  /** A translation key, as is the tooltip. */
  label: string;
  value: string;
  tooltip?: string;
  color?: ColorRole;
  /** The colour of a dot before the value. */
  bullet?: ColorRole;
}

export interface TitledFacts {
  title: string;
  facts: Fact[];
}
