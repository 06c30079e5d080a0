import { z } from 'zod';
import { Refusal } from '../server/refusal';
import type { AccountState, KycDetails } from '../world/accountState';
import type { RegionWorld } from '../world/regionWorld';

/** The billing system looks a business's GST number up before it makes the customer. */
const GST_LOOK_UP = 7000;
const FIRST_NEW_CUSTOMER = 460000000027000n;

const text = z.string().regex(/\S/);
const address = z.strictObject({
  address: text,
  city: text,
  state: text,
  zipcode: z.string().regex(/^\d{6}$/),
  country: text,
});
const contact = z.strictObject({ name: text, email: text, mobile: text });
const complete = z.strictObject({
  account_types: z.enum(['individual', 'business']),
  customer_billing_name: text,
  gst_no: z.string().length(15).optional(),
  pan_no: z.string().length(10).optional(),
  primary_contact: contact,
  billing_address: address,
  shipping_address: address.optional(),
});
const edit = complete.partial({ customer_billing_name: true }).extend({
  id: text,
  primary_contact: contact.partial().extend({ id: text, email: text }),
  billing_address: address.partial().optional(),
  shipping_address: address.partial().optional(),
});

export const kycRequest = z.union([complete, edit]);

export const contactPersonOf = (customerId: string) => `${customerId}1`;

export const taxNumberOf = (details?: KycDetails) =>
  details?.account_types === 'business' ? details.gst_no : details?.pan_no;

/** The account's details as they would be after the request. An edit names only what has changed. */
export function detailsAfter(account: AccountState, request: z.infer<typeof kycRequest>): KycDetails {
  const {
    zoho_customers: [customerId],
    kyc_details: old,
  } = account;
  if (!('id' in request)) {
    if (customerId) throw new Refusal(400, 'the account has a billing customer, which the request must name');
    return request;
  }
  const {
    id,
    primary_contact: { id: personId, ...person },
    ...changes
  } = request;
  if (!old || id !== customerId || personId !== contactPersonOf(id)) {
    throw new Refusal(400, "the ids aren't those of the account's billing customer");
  }
  return {
    ...old,
    ...changes,
    primary_contact: { ...old.primary_contact, ...person },
    billing_address: { ...old.billing_address, ...changes.billing_address },
    shipping_address: { ...(old.shipping_address ?? old.billing_address), ...changes.shipping_address },
  };
}

/** An individual becomes a customer at once, a business some seconds later. */
export function makeCustomer(region: RegionWorld, account: AccountState, personId: string): void {
  const effect = () => {
    account.zoho_customers = [String(FIRST_NEW_CUSTOMER + BigInt(region.accounts.indexOf(account)))];
  };
  if (account.kyc_details?.account_types === 'individual') effect();
  else region.jobs.start(personId, [{ after: GST_LOOK_UP, effect, tell: () => ({}) }]);
}

const addressRecordOf = ({ zipcode, ...place }: KycDetails['billing_address']) => ({
  ...place,
  zip: zipcode,
});

/** A customer as the billing system tells of it. */
export function customerRecordOf(id: string, details: KycDetails) {
  const { account_types, customer_billing_name, primary_contact, billing_address, shipping_address } =
    details;
  const [first_name, ...lastNames] = primary_contact.name.split(' ');
  return {
    contact_id: id,
    customer_sub_type: account_types,
    [account_types === 'business' ? 'gst_no' : 'pan_no']: taxNumberOf(details),
    first_name,
    last_name: lastNames.join(' '),
    contact_name: customer_billing_name,
    company_name: customer_billing_name,
    email: primary_contact.email,
    // A text for the person, a number for the billing system.
    mobile: Number(primary_contact.mobile.replace(/\D/g, '')),
    currency_code: 'INR',
    billing_address: addressRecordOf(billing_address),
    shipping_address: addressRecordOf(shipping_address ?? billing_address),
    contact_persons: [{ contact_person_id: contactPersonOf(id) }],
  };
}
