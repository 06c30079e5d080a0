import type { QueryRow } from '@/features/services/dashboardQuery/types';
import type { WidgetResult } from '@/features/shared/widgets/types';
import type { Translate } from '@/i18n/createI18n';
import { startCase } from '@/ui/text/textCase';
import { BACKHOE_MODES } from './queries/performance';

export interface Share {
  label: string;
  /** Percent; the pie leaves out what is no finite number. */
  value: number;
}

type Part = [label: string, amount: unknown];

const addUp = (parts: Part[]) => parts.reduce((sum, [, amount]) => sum + Number(amount), 0);

const toShares = (parts: Part[], total = addUp(parts)): Share[] =>
  parts.map(([label, amount]) => ({ label, value: (Number(amount) / total) * 100 }));

/** Makes a widget's data strategy, which turns the one row of sums into a row for each slice. */
export const asPie =
  (sharesOf: (row: QueryRow) => Share[]) =>
  ({ output: [row] = [], ...result }: WidgetResult): WidgetResult<Share> => {
    if (!row) return { ...result, output: [] };
    const output = sharesOf(row);
    return {
      ...result,
      output,
      fields: output.map(({ label }) => label),
      group_by: ['label'],
      valueKey: 'value',
    };
  };

export const getGearShares = (row: QueryRow) =>
  toShares(
    Object.entries(row)
      .filter(([column, amount]) => column.includes('duration') && Number(amount))
      .map(([column, amount]) => [column.replace(/_duration/gi, ''), amount]),
  );

export const getStandstillShares = (row: QueryRow) =>
  toShares([
    ['1st Gear', row.first_gear_count],
    ['2nd Gear', row.second_gear_count],
    ['3rd Gear or Above', row.third_or_higher_gear_count],
  ]);

export const getPeakTorqueShares = (row: QueryRow, t: Translate) =>
  toShares([
    [startCase(t('inside peak torque range')), row.between_ptr_duration],
    [startCase(t('above peak torque range')), row.above_ptr_duration],
    [startCase(t('below peak torque range')), row.below_ptr_duration],
  ]);

/**
 * Each mode's share of all hours or of all fuel. The engine also runs outside the modes, so the shares may add up to
 * less than 100.
 */
export const getModeShares = (row: QueryRow, ending: 'dur' | 'fc') =>
  toShares(
    BACKHOE_MODES.map(({ name, label }) => [label, row[`mode_${name}_${ending}`]]),
    Number(row[`total_${ending}`]),
  );
