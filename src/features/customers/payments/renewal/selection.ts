import { removeSpaces } from '@/core/format/text';
import { isRenewable } from '@/features/customers/subscriptions/statuses';
import {
  getItemId,
  getItemPlate,
  itemToShowOrNot,
} from '@/features/customers/subscriptions/subscriptionItem';
import type { SubscriptionItem, SubscriptionStatus } from '@/features/customers/subscriptions/types';

export type Items = readonly SubscriptionItem[];
export type Ids = readonly string[];

/** In the list's order. */
export function itemsAmong(list: Items, ids: Ids): SubscriptionItem[] {
  const wanted = new Set<string | undefined>(ids);
  return list.filter((item) => wanted.has(getItemId(item)));
}

export const isTextInPlate = (plate: string, text: string) =>
  removeSpaces(plate.toLowerCase()).includes(removeSpaces(text.toLowerCase()));

export const isByStatusVisible = (status: SubscriptionStatus, statuses: readonly SubscriptionStatus[]) =>
  statuses.includes(status);

export const getIsVehicleVisible = (
  item: SubscriptionItem,
  text: string,
  statuses: readonly SubscriptionStatus[],
) => isTextInPlate(getItemPlate(item) ?? '', text) && isByStatusVisible(item.status ?? '', statuses);

interface View {
  selectedIds: Ids;
  showOnlySelected: boolean;
  searchText: string;
  currentFilterStatus: readonly SubscriptionStatus[];
}

export const getListedItems = (list: Items, view: View) =>
  view.showOnlySelected
    ? itemsAmong(list, view.selectedIds)
    : list.filter(
        (item) =>
          isRenewable(item.status) && getIsVehicleVisible(item, view.searchText, view.currentFilterStatus),
      );

export function withoutCustomPlans(list: Items, ids: Ids): string[] {
  const custom = new Set(list.filter(itemToShowOrNot).map(getItemId));
  return ids.filter((id) => !custom.has(id));
}

/** "Select All" takes what runs on. Beside that, cancelled subscriptions may be ticked by hand. */
export function isAllSelected(ids: Ids, all: Ids): boolean {
  const held = new Set(ids);
  return all.length > 0 && all.every((id) => held.has(id));
}

export const withAllSelected = (ids: Ids, all: Ids) => [...new Set([...all, ...ids])];

export function countStatuses(list: Items, ids: Ids) {
  const statuses = itemsAmong(list, ids).map(({ status }) => status);
  return {
    dueSelected: statuses.filter((status) => status === 'due').length,
    overdueSelected: statuses.filter((status) => status === 'overdue').length,
  };
}
