import { documentPdf } from '../files/documentPdf';
import type { RegionWorld } from '../world/regionWorld';
import { contactPersonOf } from './customers';
import type { SubscriptionItem } from './subscriptions';

/** Where an estimate or invoice can be fetched. One that nobody has stored under its number is a plain sample. */
export function documentUrl({ objects }: RegionWorld, origin: string, number: string): string {
  const name = `billing/${number}.pdf`;
  if (!objects.get(name)) objects.put(name, { contentType: 'application/pdf', body: documentPdf(number) });
  return origin + objects.presign('GET', name);
}

function accountRecordOf(region: RegionWorld, { owner }: SubscriptionItem) {
  const customers = region.accountById(owner.id)?.zoho_customers ?? [];
  const salesPerson = region.people.find(({ record }) => record.role === 'account_manager');
  return {
    name: owner.name,
    display_name: owner.display_name,
    type: owner.type,
    sales_users: salesPerson ? [salesPerson.record.id] : [],
    operations_types: [],
    zoho_customers: customers,
    zoho_customers_info: customers.map((id) => ({
      payment_terms: 15,
      contact_persons: [{ contact_person_id: contactPersonOf(id) }],
    })),
  };
}

function targetRecordOf({ owner, vehicle }: SubscriptionItem) {
  if (!vehicle) return { target_id: null };
  const { id, plate, isEnabled } = vehicle;
  return owner.isGenset
    ? { target_id: id, genset: { tag: `DG ${id.slice(-2)}` }, vehicle: { is_enabled: isEnabled } }
    : { target_id: id, vehicle: { tag: plate, plate, is_enabled: isEnabled } };
}

/** Some of them come as texts. */
const rateOf = ({ status, plan: { subscription_rate: rate } }: SubscriptionItem) =>
  status === 'overdue' ? String(rate) : rate;

/** A subscription in the form in which the back end lists it, with its additional information. */
export function subscriptionRecordOf(region: RegionWorld, origin: string, item: SubscriptionItem) {
  const { id, status, owner, imei, plan, isCancelled, estimateNumber, invoiceNumber } = item;
  return {
    id,
    status,
    account_id: owner.id,
    ...region.subscriptions.periodOf(item),
    ...targetRecordOf(item),
    device: { imei },
    device_imei: imei,
    account: accountRecordOf(region, item),
    plan_infos: [{ ...plan, subscription_rate: rateOf(item) }],
    pi_raised: estimateNumber !== undefined,
    last_estimate_number: estimateNumber ?? null,
    last_estimate_url: estimateNumber ? documentUrl(region, origin, estimateNumber) : null,
    last_invoice_number: invoiceNumber ?? null,
    last_invoice_url: invoiceNumber ? documentUrl(region, origin, invoiceNumber) : null,
    actions: isCancelled ? { change_status: { from_overdue: 'inactive' } } : null,
  };
}
