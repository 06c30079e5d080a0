import { isOrtexBuild } from '@/core/env/variants';
import { isPastDate } from '@/ui/dates/standardDates';
import type { SubscriptionItem } from './types';

export const getItemId = ({ id, _id }: SubscriptionItem) => id || _id || undefined;

/** What a subscription's card is headed by. */
export const getItemPlate = ({ vehicle, genset }: SubscriptionItem) =>
  vehicle?.plate || vehicle?.tag || genset?.tag;

/** A due subscription runs on to the end of its cycle after it has been cancelled. */
export const isCancelled = ({ status, actions }: SubscriptionItem) =>
  status === 'due' && Boolean(actions?.change_status?.from_overdue);

/** Whether the item is on a custom plan, which the first partner's build neither prices nor renews. */
export const itemToShowOrNot = (item?: SubscriptionItem | null) =>
  isOrtexBuild && Boolean(item?.plan_infos?.[0]?.is_custom_plan);

/** "YYYY-MM-DD" as local midnight; `new Date(text)` would take it for universal time. */
export function getDateFromString(value: unknown): Date | undefined {
  if (value instanceof Date) return value;
  const parts = typeof value === 'string' ? value.split('-') : [];
  return parts.length === 3 ? new Date(Number(parts[0]), Number(parts[1]) - 1, Number(parts[2])) : undefined;
}

/** What a card's "since" counts from: the end of the period if that has passed, else its start. None while due. */
export const getSinceDate = ({ status, start, end }: SubscriptionItem) =>
  status === 'due' ? undefined : [end, start].map(getDateFromString).find(isPastDate);
