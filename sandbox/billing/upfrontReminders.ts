/*
 * Builds the renewal reminder for one account from the region's subscriptions. It picks the unpaid
 * ones, words a header, sums the plan rates into an amount with tax, and shapes the result in one
 * of three ways depending on the account. The result is a list with one reminder, or an empty one
 * when nothing waits.
 */
import { accountNamed } from '../world/accounts';
import type { Person } from '../world/people';
import { REGIONS } from '../world/regions';
import type { RegionWorld } from '../world/regionWorld';
import { isRenewable } from './subscriptions';

const WITH_GST = 1.18;

/** Not every account's reminder comes in parts. */
const IN_SENTENCES = accountNamed('godavari').id;
const AS_NOTE = accountNamed('deccanNorth').id;

const counted = (count: number) => `${count} ${count === 1 ? 'subscription is' : 'subscriptions are'}`;

/** One reminder while any of an account's own subscriptions waits for its renewal. */
export function upfrontRemindersOf(region: RegionWorld, accountId: string, { record }: Person): object[] {
  // Compares the owner directly, so subscriptions of accounts below this one don't count. A
  // cancelled one is left to run out without a reminder.
  const unpaid = region.subscriptions.items.filter(
    (item) => item.owner.id === accountId && isRenewable(item) && !item.isCancelled,
  );
  if (unpaid.length === 0) return [];

  const overdue = unpaid.filter(({ status }) => status === 'overdue').length;
  // Overdue ones take over the header: with one overdue and two due it says "1 subscription is
  // overdue", while the amount below still covers all three.
  const header = overdue > 0 ? `${counted(overdue)} overdue` : `${counted(unpaid.length)} due`;
  const body = 'Renew now to keep tracking your fleet without a break.';
  const phone = `${REGIONS[region.id].callingCode}8005550100`;
  const amount = unpaid.reduce((sum, { plan }) => sum + plan.subscription_rate, 0);
  // Rounds to two decimals after tax: rates that sum to 999 give 1178.82.
  const data = {
    total_amount: Math.round(amount * WITH_GST * 100) / 100,
    last_estimate_number: unpaid[0]?.estimateNumber,
  };
  const reminder = {
    severity: overdue > 0 ? 2 : 1,
    customer_staff: !record.is_marsolv_user && record.role !== 'admin',
    ongoing_payment: region.subscriptions.paymentsUnderWay.has(accountId),
    message: `${header}. ${body} For help, call ${phone}.`,
    data,
  };
  if (accountId === IN_SENTENCES) return [reminder];
  if (accountId === AS_NOTE) return [{ ...reminder, note: `${header} for renewal` }];
  const title = overdue > 0 ? 'Subscriptions Overdue' : 'Subscriptions Due';
  return [{ ...reminder, title, header, body, data: { ...data, contact: { phone: `+${phone}` } } }];
}
