/*
 * Builds the request for the subscription list out of a typed query and tidies the items that come
 * back. `accountListQuery` gives the common starting point, which callers spread and extend with
 * filters of their own. `getSubscriptionListAPI` then maps each field to its parameter, and passes
 * every item through `tidy`, on whose small-letter statuses other code relies.
 */
import { getConfig } from '@/core/config/configStore';
import { dropNulls } from '@/core/http/dropNulls';
import type { ResponseEnvelope } from '@/core/http/envelope';
import { getOwn } from '@/core/http/getOwn';
import { flag, ifAny, ifSet, type QueryEntry } from '@/core/http/query';
import type { StoredPaging } from '@/core/shared/usePagination';
import type { SubscriptionItem, SubscriptionListQuery } from '../types';

interface Answer extends ResponseEnvelope<SubscriptionItem[] | null> {
  paging?: StoredPaging | null;
}

/** What every list of the app asks for: one account's subscriptions, with their vehicles and plans. */
export const accountListQuery = (accountId: string | null | undefined) => ({
  vehicleFields: 'tag,plate',
  additionalInfo: true,
  accountIds: accountId ? [accountId] : [],
  accountFields: 'zoho_customers,name,display_name',
});

/**
 * `sortBy('end', 'asc')` gives `['sort', ['end', 'asc']]`. Without a direction the value is
 * undefined; 0 and an empty string count as no direction too.
 */
const sortBy = (field: string, direction?: string | number) =>
  ['sort', direction ? [field, direction] : undefined] as const;

/**
 * Works on a copy, so the received item stays as it came. An item without a status ends up with
 * undefined there.
 */
const tidy = (item: SubscriptionItem): SubscriptionItem => ({
  ...item,
  // In small letters, as everything compares it: what is selected for a renewal must be in its list too.
  status: item.status?.toLowerCase(),
  // The last plan tells the price: a null in its place would make the renewal free.
  plan_infos: dropNulls(item.plan_infos),
});

/**
 * Unless the query says otherwise, the first page of 300 items is asked for, so a caller with a
 * longer list has to page through it.
 */
export async function getSubscriptionListAPI(
  query: SubscriptionListQuery,
  signal?: AbortSignal,
): Promise<Answer> {
  const { accountId } = getConfig(query);
  // Only an explicit null in `accountIds`, together with a manufacturer, means all accounts. An
  // undefined or empty list doesn't, so `accountListQuery` without an account never leads here.
  const isAcrossAccounts = Boolean(query.manufacturer) && query.accountIds === null;
  // A list of pairs and not an object, because names such as 'sort', 'renewal' and 'target_exists'
  // occur more than once, and an object would keep only the last of each.
  const parameters: QueryEntry[] = [
    ['psize', query.psize ?? 300],
    ['pnum', query.pnum ?? 1],
    ['account_ids', ifAny(query.accountIds)],
    ['target_ids', ifAny(query.vehicleIds)],
    ['device_ids', ifAny(query.deviceIds)],
    ['device_imeis', ifAny(query.deviceImeis)],
    ['genset_ids', ifAny(query.gensetIds)],
    ['status', ifAny(query.status)],
    ['payment_status', ifAny(query.paymentStatus)],
    ['accounts_with_access', ifAny(query.accessAccountIds)],
    ['last_bill_to', ifAny(query.lastBilledIds)],
    ['specs.manufacturer', ifSet(query.manufacturer)],
    ['specs.emmission_standard', ifAny(query.emission)],
    ['specs.platform', ifAny(query.segment)],
    ['specs.vehicle_type', ifAny(query.vehicle_type)],
    ['to_end_date', ifSet(query.endDate)],
    ['from_end_date', ifSet(query.startDate)],
    ['vehicle_fields', ifSet(query.vehicleFields)],
    ['device_fields', ifSet(query.deviceFields)],
    ['additional_info', flag(query.additionalInfo)],
    ['account_fields', ifSet(query.accountFields)],
    ['targetType', query.targetType],
    sortBy('end', query.sortEndDate),
    sortBy('start', query.sortStartDate),
    sortBy('status', query.sortStatus),
    sortBy('delay_in_invoice', query.sortdelayInInvoice),
    ['target_exists', flag(query.targetExists)],
    ['target_exists', flag(query.manageSubscription)],
    ['renewal', flag(query.renewSubscription)],
    ['last_estimate_number', ifSet(query.lastEsimateRaised)],
    ['last_invoice_number', ifSet(query.lastInvoiceRaised)],
    ['last_payment_order', ifSet(query.paymentOrderId)],
    ['product_name', ifSet(query.productName)],
    ['renewal', query.renewal],
    ['accounts_with_access', ifSet(accountId)],
    ['get_count', query.getCount === false ? false : undefined],
    ['acc_id', isAcrossAccounts ? '' : undefined],
  ];
  // The `without` here and the empty `acc_id` above depend on the same condition and belong
  // together.
  const answer = await getOwn<Answer>('subscription/dashboard/list', parameters, {
    as: query,
    without: isAcrossAccounts ? 'account' : undefined,
    signal,
  });
  // An answer without a list gives an undefined result and not an empty array, so callers bring
  // their own fallback, as `readItems` does.
  return { ...answer, result: dropNulls(answer.result)?.map(tidy) };
}
