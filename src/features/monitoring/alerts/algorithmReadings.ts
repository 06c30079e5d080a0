import { roundAsWritten } from '@/core/format/numbers';
import type { AlgorithmResult } from '@/core/records/alert';

type Result = Pick<AlgorithmResult, 'values'> | null | undefined;

/** A reading that must stay above a value has that as its minimum. */
const BOUNDS = new Map([
  ['>', 'Min'],
  ['<', 'Max'],
]);

/** A reading of a health algorithm in words: "Min 2 bar". */
export function getAIDValue(result: Result, reading: 'curr_reading' | 'threshold' = 'curr_reading'): string {
  const { prefix, value, suffix, unit } = result?.values?.description?.[reading] ?? {};
  const beforeUnit = [prefix && (BOUNDS.get(prefix) ?? prefix), value && String(Math.round(value)), suffix];
  return beforeUnit.map((piece) => (piece ? `${piece} ` : '')).join('') + (unit ?? '');
}

/** The fuel rate at which the reading was taken, where the result tells it. */
export function getFuelRate(result: Result): string {
  const { name, unit, value } = result?.values?.description?.state_context?.[0] ?? {};
  return name === 'fuel_rate' && unit && value ? `${roundAsWritten(value, 2)} ${unit}` : '';
}
