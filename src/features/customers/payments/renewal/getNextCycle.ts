import { addDays, addMonths, endOfMonth } from 'date-fns';
import type { SubscriptionItem } from '@/features/customers/subscriptions/types';

const toMonthsEnd = (months: number) => (end: Date) => endOfMonth(addMonths(end, months));
const toSameDay = (years: number) => (end: Date) => addMonths(end, 12 * years);

const NEXT_ENDS = new Map<unknown, (end: Date) => Date>([
  ['monthly', toMonthsEnd(1)],
  ['quaterly', toMonthsEnd(3)],
  ['quarterly', toMonthsEnd(3)],
  ['half_yearly', toMonthsEnd(6)],
  ['yearly', toSameDay(1)],
  ['two_yearly', toSameDay(2)],
  ['three_yearly', toSameDay(3)],
]);

export interface Cycle {
  start?: Date | string | null;
  end?: Date | string | null;
}

/** A subscription's next billing period, or its own; null for a frequency that we don't know. */
export function getNextCycle(
  { start, end, plan_infos }: SubscriptionItem,
  isNext = true,
  byLastPlan = false,
): Cycle | null {
  if (!isNext) return { start, end };
  const nextEnd = NEXT_ENDS.get(plan_infos?.at(byLastPlan ? -1 : 0)?.subscription_frequency);
  if (!nextEnd) return null;
  if (!end) return { start: null, end: null };
  // Unlike the cards, the back end takes a day for its midnight in universal time.
  const lastDay = new Date(end);
  return { start: addDays(lastDay, 1), end: nextEnd(lastDay) };
}
