import { roundAsWritten } from '@/core/format/numbers';
import type { createDisplayFormatter } from '@/core/units/displayFormatter';
import type { VehicleFuel } from '@/core/units/vehicleFuel';
import type { HistorySummary } from '@/features/data/vehicle/types/summaries';

export const DISTANCE_SOURCES = ['Odometer', 'GPS'] as const;
export type DistanceSource = (typeof DISTANCE_SOURCES)[number];

export interface SummaryContext {
  formatter: Pick<ReturnType<typeof createDisplayFormatter>, 'getDistance'>;
  isBranchManager?: boolean;
  isElectricVehicle?: boolean;
  fuel: Pick<VehicleFuel, 'getFuel' | 'getMileage' | 'getEfficiency'>;
  /** Of an electric vehicle. */
  efficiency?: number | null;
  /** Only a partner's vehicle in that partner's build has one, and only its heavy lorries offer the choice. */
  source?: DistanceSource;
  hasOdometerChoice?: boolean;
}

export interface SummaryFigure {
  /** A translation key. */
  title: string;
  textContent: string;
}

type Rule = (summary: HistorySummary, context: SummaryContext) => SummaryFigure | undefined;

const isFigure = (value: unknown): value is number => Number.isFinite(value);
const kilowattHours = (energy: number) => `${roundAsWritten(energy, 2)} kWh`;
const DISTANCE_TITLES = { Odometer: 'Odometer Distance', GPS: 'Gps Distance' };

const distance: Rule = (summary, { formatter, source, hasOdometerChoice }) => {
  if (!isFigure(summary.distance)) return undefined;
  const kilometres = hasOdometerChoice && source === 'Odometer' ? summary.distance_obd : summary.distance;
  return {
    title: source ? DISTANCE_TITLES[source] : 'Distance',
    textContent: formatter.getDistance(kilometres),
  };
};

const consumption: Rule = ({ calibrated_kwh_consumed: energy, fuel_consumed }, context) => {
  if (context.isElectricVehicle && energy)
    return { title: 'Energy Consumed', textContent: kilowattHours(energy) };
  if (!isFigure(fuel_consumed)) return undefined;
  return {
    title: 'fuel consumed',
    textContent: context.fuel.getFuel(fuel_consumed),
  };
};

const hours: Rule = ({ engine_hours }, { isElectricVehicle }) => {
  if (!isFigure(engine_hours)) return undefined;
  return {
    title: isElectricVehicle ? 'Utilization Hours' : 'Engine Running Hours',
    textContent: `${roundAsWritten(engine_hours, 2)} ${engine_hours > 1 ? 'hrs' : 'hr'}`,
  };
};

const economy: Rule = (summary, context) => {
  const { mileage, distance_obd, fuel_consumed } = summary;
  const { fuel, source, isElectricVehicle, efficiency, hasOdometerChoice } = context;
  if (source === 'GPS') return undefined;
  if (isElectricVehicle && isFigure(efficiency))
    return { title: 'Efficiency', textContent: fuel.getMileage(efficiency) };
  if (!isFigure(mileage)) return undefined;
  // Without fuel the quotient is no figure, and shows as dashes.
  const shown = hasOdometerChoice ? (distance_obd ?? 0) / (fuel_consumed ?? 0) : mileage;
  return { title: 'Mileage', textContent: fuel.getEfficiency({ ...summary, mileage: shown }) };
};

const regeneration: Rule = ({ total_regeneration }, { isElectricVehicle }) =>
  isElectricVehicle && total_regeneration
    ? { title: 'Total_Regeneration', textContent: kilowattHours(total_regeneration) }
    : undefined;

const ROWS = [[distance, consumption], [hours, economy], [regeneration]];
const ROWS_OF_BRANCH_MANAGERS = [[distance], [regeneration]];

/** The figures of the summary card, row by row; none for a summary that tells nothing. */
export function getSummaryFigures(summary: HistorySummary, context: SummaryContext): SummaryFigure[][] {
  if (!Object.values(summary).some(Boolean)) return [];
  return (context.isBranchManager ? ROWS_OF_BRANCH_MANAGERS : ROWS)
    .map((rules) => rules.flatMap((rule) => rule(summary, context) ?? []))
    .filter((figures) => figures.length > 0);
}
