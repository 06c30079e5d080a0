import type { ConfigOverrides } from '@/core/config/configStore';
import type { AccountRecord } from '@/core/records/account';
import type { JobDefinition } from '@/core/shared/executeJob';

/** "inactive" is shown as safe custody. The back end may know further words. */
export type SubscriptionStatus =
  'active' | 'due' | 'overdue' | 'inactive' | 'suspended' | 'orphan' | 'ready' | (string & {});

type SubscriptionTarget = 'vehicle' | 'genset';

interface PlanInfo {
  /** Rupees a billing period, before tax; some answers write it as text. */
  subscription_rate?: number | string | null;
  /** "monthly", "quaterly" or "quarterly", "half_yearly", "yearly", "two_yearly" or "three_yearly". */
  subscription_frequency?: string | null;
  is_vendor_plan?: boolean | null;
  is_custom_plan?: boolean | null;
}

interface SubscriptionAccount extends Pick<AccountRecord, 'zoho_customers'> {
  display_name?: string | null;
  type?: string | null;
  /** User ids; the first is the account's sales person. */
  sales_users?: string[] | null;
  zoho_customers_info?:
    | { payment_terms?: number | null; contact_persons?: { contact_person_id?: string | null }[] | null }[]
    | null;
  operations_types?: string[] | null;
}

/** The subscription of one device. */
export interface SubscriptionItem {
  /** Some answers have `_id` instead: read both with `getItemId`. */
  id?: string | null;
  _id?: string | null;
  status?: SubscriptionStatus | null;
  /** The vehicle or genset that it covers. */
  target_id?: string | null;
  account_id?: string | null;
  /** The current billing period, as "YYYY-MM-DD". */
  start?: string | null;
  end?: string | null;
  vehicle?: { tag?: string | null; plate?: string | null; is_enabled?: boolean | null } | null;
  genset?: { tag?: string | null } | null;
  device?: { imei?: string | null } | null;
  device_imei?: string | null;
  account?: SubscriptionAccount | null;
  /** The last is the current plan. */
  plan_infos?: PlanInfo[] | null;
  /** The last billing document is a proforma invoice (an estimate), not a tax invoice. */
  pi_raised?: boolean | null;
  last_estimate_number?: string | null;
  last_estimate_url?: string | null;
  last_invoice_number?: string | null;
  last_invoice_url?: string | null;
  zoho_sales_channel?: string | null;
  zoho_target_type?: string | null;
  /** `from_overdue` is set on a due subscription whose cancellation has been asked for. */
  actions?: { change_status?: { from_overdue?: unknown } | null } | null;
}

export interface SubscriptionStatusCount {
  /** None for the subscriptions that have no status. */
  status?: SubscriptionStatus | null;
  count?: number | string | null;
}

export interface CountQuery extends ConfigOverrides {
  /** The counts go to the renewal selection instead of the subscriptions screen. */
  useForSelection?: boolean;
}

type Ids = readonly string[] | null;

export interface SubscriptionListQuery extends ConfigOverrides {
  psize?: number;
  pnum?: number;
  accountIds?: Ids;
  vehicleIds?: Ids;
  deviceIds?: Ids;
  deviceImeis?: Ids;
  gensetIds?: Ids;
  status?: readonly SubscriptionStatus[];
  paymentStatus?: Ids;
  accessAccountIds?: Ids;
  lastBilledIds?: Ids;
  manufacturer?: string;
  emission?: Ids;
  segment?: Ids;
  vehicle_type?: Ids;
  endDate?: string | number;
  startDate?: string | number;
  vehicleFields?: string;
  deviceFields?: string;
  additionalInfo?: boolean;
  accountFields?: string;
  targetType?: SubscriptionTarget;
  /** Directions of sorting. */
  sortEndDate?: string | number;
  sortStartDate?: string | number;
  sortStatus?: string | number;
  sortdelayInInvoice?: string | number;
  targetExists?: boolean;
  manageSubscription?: boolean;
  renewSubscription?: boolean;
  lastEsimateRaised?: string;
  lastInvoiceRaised?: string;
  paymentOrderId?: string;
  productName?: string;
  renewal?: boolean;
  getCount?: boolean;
}

export interface VisibilityChange {
  vehicles: { enable: string[]; disable: string[] };
  target?: SubscriptionTarget;
}

export interface CancellationJob extends JobDefinition {
  input: { item_ids: readonly string[]; [field: string]: unknown };
}

export interface EstimateLine {
  rate?: number | null;
  tax_percentage?: number | null;
  item_custom_fields?: { api_name?: string; value?: unknown; value_formatted?: string | null }[] | null;
}

/** The proforma invoice that the back end raises for a renewal. */
export interface RenewalEstimate {
  estimate_number?: string | null;
  /** With tax. */
  total?: number | null;
  sub_total?: number | null;
  tax_total?: number | null;
  /** The tax in the base currency; stands in for a missing `tax_total`. */
  bcy_tax_total?: number | null;
  currency_symbol?: string | null;
  estimate_url?: string | null;
  line_items?: EstimateLine[] | null;
}

export interface RaiseInvoicePayload {
  /** The invoice request, which the payments build. */
  body: object;
  accountId: string;
  /** The name of this user replaces the body's `salesperson_name`. */
  salesUserId?: string | null;
  /** Sent in the order of its keys. */
  queryParams: Record<string, string | boolean | null | undefined>;
}
