/*
 * Turns the one row of the counts answer into chips, led by their total. Without an answer there
 * is only that total, at 0.
 */
import { isOrtexBuild } from '@/core/env/variants';
import { getShowableString } from '@/core/format/text';
import type { WidgetResult } from '@/features/shared/widgets/types';

export const ALL = 'all';

export interface CountEntry {
  /** An alert type, or `ALL`. */
  label: string;
  value: number;
  /** In English. */
  displayLabel: string;
}

const nameOf = (type: string) =>
  isOrtexBuild && type === 'unscheduled_driving' ? 'Night Driving' : getShowableString(type, false);

/** The chips of a count's answer, their total first. */
export function transformData(data: WidgetResult | undefined): CountEntry[] {
  // `account` is no alert type; left in, it would become a chip and enter the total.
  const { account: _, ...counts } = data?.output?.[0] ?? {};
  const entries = Object.entries(counts).map(([label, count]) => ({
    label,
    value: Number(count),
    displayLabel: nameOf(label),
  }));
  // Counts of 3 and 4 give 7.
  const total = entries.reduce((sum, { value }) => sum + value, 0);
  return [{ label: ALL, value: total, displayLabel: 'All' }, ...entries];
}
