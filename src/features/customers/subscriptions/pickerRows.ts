import { getItemId, isCancelled } from './subscriptionItem';
import type { SubscriptionItem, SubscriptionStatus } from './types';

/** "inactive" picks vehicles to enable or disable, "active" picks subscriptions to cancel. */
export type PickerType = 'inactive' | 'active';
export type PickerFilter = 'all' | SubscriptionStatus;

export const PICKER_STATUSES: Record<PickerType, readonly SubscriptionStatus[]> = {
  inactive: ['inactive', 'suspended'],
  active: ['due', 'overdue'],
};

/** The id that a row puts into the selection. */
export const getRowId = (item: SubscriptionItem, type: PickerType = 'inactive') =>
  type === 'active' ? getItemId(item) : item.target_id || undefined;

export const getRowLabel = ({ vehicle, genset }: SubscriptionItem, isGenset: boolean) =>
  (isGenset ? genset?.tag : vehicle?.tag || vehicle?.plate) ?? '';

/** Whether the item has a row under this chip. */
export const hasRow = (item: SubscriptionItem, filter: PickerFilter) =>
  Boolean(item.target_id) && !isCancelled(item) && (filter === 'all' || filter === item.status);

/** "DG 01" is found by "DG01" too. Case matters. */
export const matchesSearch = (label: string, text: string) =>
  label.includes(text) || label.replace(' ', '').includes(text);

/** What "Select All" selects: every row under the chip, whatever is searched for. */
export const getPickableIds = (
  items: readonly SubscriptionItem[],
  filter: PickerFilter,
  type?: PickerType,
) => [...new Set(items.flatMap((item) => (hasRow(item, filter) && getRowId(item, type)) || []))];
