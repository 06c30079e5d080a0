import { pagesPdf, pdfText } from '../files/documentPdf';
import type { AccountState } from '../world/accountState';
import { accountNamed } from '../world/accounts';
import { DAY } from '../world/fleet/calendar';
import type { JobStage } from '../world/jobs';
import type { RegionWorld } from '../world/regionWorld';
import { documentUrl } from './subscriptionRecord';
import { isRenewable, type Period, type SubscriptionItem } from './subscriptions';

export const GST_PERCENT = 18;
/** The gateway's public key. */
export const GATEWAY_KEY = 'rzp_test_sandbox';

/** Milliseconds from the verification. */
const CAPTURED_AFTER = 3000;
const ACTIVATED_AFTER = 8000;
/** The gateway reports each payment by itself too, so one that no app has had verified still counts. */
const REPORTED_AFTER = 60_000;
const LINES_A_PAGE = 40;

export interface EstimateLine {
  item: SubscriptionItem;
  period: Period;
}

export interface Estimate {
  number: string;
  account: AccountState;
  lines: EstimateLine[];
  subTotal: number;
  tax: number;
  total: number;
}

export interface Order {
  id: string;
  estimate: Estimate;
  personId: string;
  paymentId?: string;
  jobId?: string;
}

interface Payment {
  accountId: string;
  amount: number;
  date: number;
  invoiceNumbers: string[];
}

/** What the sample customers have paid before: with several invoices, with one, and on account. */
const PAST_PAYMENTS = (['sahyadri', 'konkan', 'vidarbha'] as const).flatMap((name, place) =>
  [
    { daysAgo: 41, amount: 14_868, invoices: ['A', 'B', 'C'] },
    { daysAgo: 160, amount: 1178.82, invoices: ['D'] },
    { daysAgo: 300, amount: 5000, invoices: [] },
  ].map(({ invoices, ...payment }) => ({
    ...payment,
    accountId: accountNamed(name).id,
    invoiceNumbers: invoices.map((letter) => `INV-700${place}${letter}`),
  })),
);

const toPaise = (amount: number) => Math.round(amount * 100) / 100;

/** Estimates, the gateway's orders for them, and what paying one sets off. */
export class Renewals {
  readonly estimates = new Map<string, Estimate>();
  readonly orders = new Map<string, Order>();
  /** The newest first. */
  readonly payments: Payment[];

  constructor(private readonly region: RegionWorld) {
    const now = region.clock.now();
    this.payments = PAST_PAYMENTS.map(({ daysAgo, ...payment }) => ({
      ...payment,
      date: now - daysAgo * DAY,
    }));
  }

  raise(
    account: AccountState,
    lines: EstimateLine[],
    number = `EST-${90_001 + this.estimates.size}`,
  ): Estimate {
    const subTotal = toPaise(lines.reduce((sum, { item }) => sum + item.plan.subscription_rate, 0));
    const tax = toPaise((subTotal * GST_PERCENT) / 100);
    const estimate = { number, account, lines, subTotal, tax, total: toPaise(subTotal + tax) };
    this.estimates.set(number, estimate);
    for (const { item } of lines) item.estimateNumber = number;
    this.print('Proforma Invoice', number, estimate);
    return estimate;
  }

  /** Why an estimate can't be paid, in the back end's words; nothing when it can. */
  obstacleTo({ account, lines }: Pick<Estimate, 'account' | 'lines'>) {
    if (this.region.subscriptions.paymentsUnderWay.has(account.id)) {
      return { name: 'payment_in_progress', message: 'Your last payment is still being processed' };
    }
    if (lines.every(({ item }) => isRenewable(item))) return undefined;
    return { name: 'already_renewed', message: 'Some of these subscriptions are no longer due' };
  }

  order(estimate: Estimate, personId: string): Order {
    const order = { id: this.newId('order'), estimate, personId };
    this.orders.set(order.id, order);
    return order;
  }

  /** The gateway takes the money. */
  pay(order: Order): void {
    order.paymentId = this.newId('pay');
    this.region.subscriptions.paymentsUnderWay.add(order.estimate.account.id);
    this.region.jobs.start(order.personId, [
      { after: REPORTED_AFTER, effect: () => this.activate(order), tell: () => ({}) },
    ]);
  }

  signatureOf({ id, paymentId }: Order): string {
    return this.region.secrets.sign(`${id}|${paymentId}`);
  }

  /** Gives the id of the order's one job, however often it is asked for. */
  activate(order: Order): string {
    order.jobId ??= this.region.jobs.start(order.personId, this.stagesOf(order.estimate));
    return order.jobId;
  }

  private stagesOf(estimate: Estimate): JobStage[] {
    const { region } = this;
    const { account, lines, total } = estimate;
    const number = `INV-${90_001 + this.payments.length}`;
    const tell =
      (capture: string, ...later: object[]) =>
      (origin: string) => ({
        stages_result: [
          {
            tag: 'estimate_to_invoice_task',
            status: 'completed',
            output: { tax_invoice: { invoice_url: documentUrl(region, origin, number) } },
          },
          { tag: 'capture_payment', status: capture, output: { status: capture } },
          ...later,
        ],
      });
    const renew = () => {
      for (const { item, period } of lines) region.subscriptions.renew(item, period, number);
      region.subscriptions.paymentsUnderWay.delete(account.id);
    };

    this.print('Tax Invoice', number, estimate);
    this.payments.unshift({
      accountId: account.id,
      amount: total,
      date: region.clock.now(),
      invoiceNumbers: [number],
    });
    return [
      { after: 0, tell: tell('running') },
      { after: CAPTURED_AFTER, tell: tell('completed') },
      {
        after: ACTIVATED_AFTER,
        effect: renew,
        tell: tell('completed', { tag: 'process_subscription_activation', status: 'completed' }),
      },
    ];
  }

  private newId(kind: string): string {
    return `${kind}_${this.region.secrets.token(kind).replace(/[-_]/g, '').slice(0, 14)}`;
  }

  private print(title: string, number: string, { account, lines, tax, total }: Estimate): void {
    const rupees = (amount: number) => `Rs ${amount.toFixed(2)}`;
    const texts = [
      `${title} ${number}`,
      `Bill to: ${account.kyc_details?.customer_billing_name}`,
      ...lines.map(
        ({ item, period }) =>
          `${item.vehicle?.plate ?? item.imei}, ${period.start} to ${period.end}: ${rupees(item.plan.subscription_rate)}`,
      ),
      `${GST_PERCENT}% GST: ${rupees(tax)}`,
      `Total: ${rupees(total)}`,
    ];
    const pages = Array.from({ length: Math.ceil(texts.length / LINES_A_PAGE) }, (_, page) =>
      texts
        .slice(page * LINES_A_PAGE, (page + 1) * LINES_A_PAGE)
        .map((text, line) => pdfText(text, 12, 72, 780 - 18 * line)),
    );
    this.region.objects.put(`billing/${number}.pdf`, {
      contentType: 'application/pdf',
      body: pagesPdf(pages, [595, 842]),
    });
  }
}
