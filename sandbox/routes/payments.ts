/*
 * Carries a renewal from billing details to activation. One endpoint stores the details and makes
 * the customer, the next turns subscriptions into an estimate, another opens a gateway order for
 * that estimate's total, and the last activates the order once the payment's signature fits.
 * Estimates and orders are held in region.renewals, where each step finds by number or id what an
 * earlier one left. Two more endpoints list customers and past payments.
 */
import { z } from 'zod';
import {
  contactPersonOf,
  customerRecordOf,
  detailsAfter,
  kycRequest,
  makeCustomer,
  taxNumberOf,
} from '../billing/customers';
import { type Estimate, type EstimateLine, GATEWAY_KEY, GST_PERCENT } from '../billing/renewals';
import { documentUrl } from '../billing/subscriptionRecord';
import { get, noQuery, post, type SignedInCall, signedIn } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { Refusal } from '../server/refusal';
import { mayUse } from '../world/access';
import { DAY } from '../world/fleet/calendar';

type AnyCall = SignedInCall<unknown, unknown>;

const noAccess = () => fail(403, 'No access to this account');

/** A refusal whose words are meant for the user. */
const decline = (reason: { name: string; message: string }) => ({
  status: { code: 410, msg: 'Gone', ...reason },
});

/**
 * Gives undefined for an account that is closed to the caller and for one that doesn't exist, so
 * handlers answer both alike. A missing path parameter counts as an empty id.
 */
const openAccount = ({ region, person }: AnyCall, id = '') =>
  mayUse(person, id) ? region.accountById(id) : undefined;

/**
 * Access is tested inside the search, so an account that holds the customer but is closed to the
 * caller is passed over.
 */
const accountOfCustomer = ({ region, person }: AnyCall, customerId = '') =>
  region.accounts.find(({ id, zoho_customers }) => zoho_customers.includes(customerId) && mayUse(person, id));

const text = z.string().min(1);
const invoiceLine = z.strictObject({
  id: text,
  deviceImeiOnlyForError: z.string(),
  start: z.string().datetime(),
  end: z.string().datetime(),
});

const invoiceQuery = z.strictObject({
  customer_id: z.string(),
  contact_person_id: z.string(),
  proforma: z.literal('true'),
  send: z.literal('true'),
  ignore_auto_number_generation: z.enum(['true', 'false']),
});

const invoiceRequest = z.strictObject({
  items: z.array(invoiceLine).nonempty(),
  subscription_type: z.literal('Subscription - Renew'),
  salesperson_name: z.string(),
  salesperson_id: text,
  proforma: z.literal('true'),
  payment_terms: z.number(),
  region: z.literal('India'),
  sales_channel: z.string().regex(/^[A-Z]/),
  target_type: z.enum(['Bus', 'Truck', 'Off-Highway', 'Gensets']),
  accountDisplayName: z.string().optional(),
  accountId: text,
  invoice_number: text.optional(),
});

/**
 * Trades a line's id for the subscription it names. The subscription's owner decides about access,
 * not the account id that the body gives.
 */
function readLine(
  { region, person }: AnyCall,
  { id, start, end }: z.infer<typeof invoiceLine>,
): EstimateLine {
  const item = region.subscriptions.byId(id);
  if (!item || !mayUse(person, item.owner.id)) throw new Refusal(400, `no subscription for "${id}"`);
  // The first ten characters of an ISO time are its day. They're cut from the text as sent, with
  // no shift to a local time zone.
  return { item, period: { start: start.slice(0, 10), end: end.slice(0, 10) } };
}

/**
 * The new period has to start exactly one day after the current one ends: an end on the 30th of a
 * month with 31 days asks for a start on the 31st. The second test compares text, which sorts like
 * dates in this format, and refuses an end on or before the start.
 */
const followsOn = ({ region }: AnyCall, { item, period }: EstimateLine) =>
  Date.parse(period.start) - Date.parse(region.subscriptions.periodOf(item).end) === DAY &&
  period.end > period.start;

/**
 * The plan's frequency goes out twice, raw and in words for display: half_yearly becomes Half
 * Yearly.
 */
const estimateRecordOf = (
  { region, origin }: AnyCall,
  { number, lines, subTotal, tax, total }: Estimate,
) => ({
  estimate_number: number,
  estimate_url: documentUrl(region, origin, number),
  currency_symbol: '₹',
  sub_total: subTotal,
  tax_total: tax,
  total,
  line_items: lines.map(({ item: { plan } }) => ({
    rate: plan.subscription_rate,
    tax_percentage: GST_PERCENT,
    item_custom_fields: [
      {
        api_name: 'cf_subscription_plan',
        value: plan.subscription_frequency,
        value_formatted: plan.subscription_frequency
          .replace('_', ' ')
          .replace(/\b\w/g, (initial) => initial.toUpperCase()),
      },
    ],
  })),
});

export const paymentEndpoints = [
  post(
    'account/:id/updatekyc',
    noQuery,
    kycRequest,
    signedIn((call) => {
      const { region, person, params, body } = call;
      const account = openAccount(call, params.id);
      if (!account) return noAccess();
      const details = detailsAfter(account, body);
      // The tax number may belong to one account only. The account itself is left out of the
      // comparison, so sending the same details again passes.
      const taxNumber = taxNumberOf(details);
      if (!taxNumber) throw new Refusal(400, "the billing type's tax number is missing");
      if (
        region.accounts.some((other) => other !== account && taxNumberOf(other.kyc_details) === taxNumber)
      ) {
        return fail(410, 'Gone', { message: 'This tax number belongs to another customer' });
      }
      // Assigned after both checks, so a refused request doesn't replace the account's details.
      account.kyc_details = details;
      // A customer is made once; later updates change the details and keep the customer. The
      // details are set first, so makeCustomer gets an account that already has them.
      if (account.zoho_customers.length === 0) makeCustomer(region, account, person.record.id);
      // The account's region stays out of the answer. It's renamed because the region from the
      // call already has that name here.
      const { region: _region, ...record } = account;
      return ok({ result: [record] });
    }),
  ),

  get(
    'account/zoho/customers/getbyids',
    z.strictObject({ ids: text }),
    signedIn((call) => {
      // An id that is unknown, closed to the caller or without billing details yields nothing, so
      // the answer can be shorter than the list asked for.
      const result = call.query.ids.split(',').flatMap((id) => {
        const details = accountOfCustomer(call, id)?.kyc_details;
        return details ? [customerRecordOf(id, details)] : [];
      });
      return ok({ result });
    }),
  ),

  get(
    'finance/customerpayments/history/:id',
    noQuery,
    signedIn((call) => {
      const { region, params, origin } = call;
      // Payments are held by account, so the customer id in the path is first traded for its
      // account.
      const account = accountOfCustomer(call, params.id);
      if (!account) return noAccess();
      const result = region.renewals.payments
        .filter(({ accountId }) => accountId === account.id)
        .map(({ amount, date, invoiceNumbers }) => ({
          customer_name: account.kyc_details?.customer_billing_name,
          amount,
          date,
          invoices: invoiceNumbers.map((number) => ({
            invoice_number: number,
            invoice_url: documentUrl(region, origin, number),
            currency_symbol: '₹',
          })),
        }));
      return ok({ result });
    }),
  ),

  post(
    'account/:id/invoice/raise',
    invoiceQuery,
    invoiceRequest,
    signedIn((call) => {
      const { region, params, query, body } = call;
      const account = openAccount(call, params.id);
      if (!account) return noAccess();
      const [customerId] = account.zoho_customers;
      // An account without a customer and a request with an empty customer id get the same
      // decline, in words for the user. Ids that are present but wrong are refused below.
      if (!customerId || !query.customer_id) {
        return decline({ name: 'no_customer', message: 'Your billing details are still being checked' });
      }
      if (query.customer_id !== customerId || query.contact_person_id !== contactPersonOf(customerId)) {
        throw new Refusal(400, "the ids aren't those of the account's billing customer");
      }
      const lines = body.items.map((line) => readLine(call, line));
      // Comes before the check of the periods, so an obstacle is explained to the user instead of
      // ending in a 400.
      const obstacle = region.renewals.obstacleTo({ account, lines });
      if (obstacle) return decline(obstacle);
      // One line that doesn't follow on refuses them all, and no estimate is raised.
      if (!lines.every((line) => followsOn(call, line)))
        throw new Refusal(400, "a period doesn't follow the current one");
      return ok({
        result: estimateRecordOf(call, region.renewals.raise(account, lines, body.invoice_number)),
      });
    }),
  ),

  post(
    'finance/payment/order/razorpay/create',
    noQuery,
    z.strictObject({ amount: z.number().positive().max(500_000), estimate_number: text, account_id: text }),
    signedIn((call) => {
      const { region, person, body } = call;
      const estimate = region.renewals.estimates.get(body.estimate_number);
      if (!estimate) throw new Refusal(400, `no estimate "${body.estimate_number}"`);
      // Both accounts have to be open to the caller: the one in the body and the one that the
      // estimate is for.
      if (!openAccount(call, body.account_id) || !openAccount(call, estimate.account.id)) return noAccess();
      // The comparison is exact, so a client has to send the total just as the estimate gave it; a
      // rounded amount is refused.
      if (body.amount !== estimate.total)
        throw new Refusal(400, `the estimate is for ${estimate.total}, not ${body.amount}`);
      // Asked again, because an obstacle may have come up since the estimate was raised.
      const obstacle = region.renewals.obstacleTo(estimate);
      if (obstacle) return decline(obstacle);
      const { id } = region.renewals.order(estimate, person.record.id);
      return ok({ result: { status: 'created', order_id: id, key_id: GATEWAY_KEY } });
    }),
  ),

  post(
    'finance/payment/order/razorpay/status',
    noQuery,
    z.strictObject({ signature: text, order_id: text, payment_id: text }),
    signedIn(({ region: { renewals }, person, body }) => {
      const order = renewals.orders.get(body.order_id);
      // An unknown order has no paymentId, and undefined never equals the required payment_id, so
      // signatureOf isn't reached without an order.
      if (order?.paymentId !== body.payment_id || renewals.signatureOf(order) !== body.signature) {
        throw new Refusal(400, "the gateway hasn't signed this payment");
      }
      // An order belongs to the person who opened it; a colleague with access to the same account
      // is turned away.
      if (order.personId !== person.record.id) return noAccess();
      // The subscriptions are activated while this answer is built, so it has to stay below the
      // checks.
      const result = {
        job_details: { id: renewals.activate(order) },
        updated_payment_order: { payment_ids: [order.paymentId] },
      };
      return ok({ result });
    }),
  ),
];
