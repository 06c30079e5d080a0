import type { Converters } from '@/core/units/converters';
import type { createDisplayFormatter } from '@/core/units/displayFormatter';
import type { ColorRole } from '@/ui/theme/appTheme';

export type Formatters = ReturnType<typeof createDisplayFormatter>;

/** How the account reads quantities. */
export interface Quantities {
  units: Converters;
  formatters: Formatters;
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
