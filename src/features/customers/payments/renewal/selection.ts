import { calculateGSTAmount, calculateTotalAmount, getAmountWithCurrency } from '@/core/format/money';
import { roundAsWritten } from '@/core/format/numbers';
import { removeSpaces } from '@/core/format/text';
import { isRenewable } from '@/features/customers/subscriptions/statuses';
import {
  getItemId,
  getItemPlate,
  itemToShowOrNot,
} from '@/features/customers/subscriptions/subscriptionItem';
import type { SubscriptionItem, SubscriptionStatus } from '@/features/customers/subscriptions/types';

type Items = readonly SubscriptionItem[];
type Ids = readonly string[];

/** In the list's order. */
function itemsAmong(list: Items, ids: Ids): SubscriptionItem[] {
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

export function hasSameIds(one: Ids, other: Ids): boolean {
  const held = new Set(one);
  return one.length === other.length && other.every((id) => held.has(id));
}

export function countStatuses(list: Items, ids: Ids) {
  const statuses = itemsAmong(list, ids).map(({ status }) => status);
  return {
    dueSelected: statuses.filter((status) => status === 'due').length,
    overdueSelected: statuses.filter((status) => status === 'overdue').length,
  };
}

/** Amounts before tax. */
interface PlanSummary {
  totalAmount: number;
  selectedCount: number;
  individualAmount: number;
}

export function getPlanSummary(list: Items, ids: Ids): PlanSummary {
  const selectedCount = list.length > 0 ? ids.length : 0;
  const totalAmount = itemsAmong(list, ids)
    .filter((item) => !itemToShowOrNot(item))
    .reduce((sum, { plan_infos }) => sum + (Number(plan_infos?.at(-1)?.subscription_rate) || 0), 0);
  return { totalAmount, selectedCount, individualAmount: selectedCount && totalAmount / selectedCount };
}

/** What the selection will cost, as texts. Only the total is raised to a whole amount; the estimate is what is charged. */
export function getPreview({ totalAmount, individualAmount }: PlanSummary) {
  // Sums carry noise: ten times 349.9 is 3499.0000000000005, which would pass for a fraction.
  const write = (amount: number, isRaised = false) =>
    getAmountWithCurrency(roundAsWritten(amount, 2), null, isRaised);
  return {
    subtotal: write(totalAmount),
    each: write(individualAmount),
    tax: write(calculateGSTAmount(totalAmount)),
    total: write(calculateTotalAmount(totalAmount), true),
  };
}
