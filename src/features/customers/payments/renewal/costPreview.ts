import { calculateGSTAmount, calculateTotalAmount, getAmountWithCurrency } from '@/core/format/money';
import { roundAsWritten } from '@/core/format/numbers';
import { itemToShowOrNot } from '@/features/customers/subscriptions/subscriptionItem';
import { type Ids, type Items, itemsAmong } from './selection';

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
