import type { ConfigOverrides } from '@/core/config/configStore';

type Text = string | null;

export interface GatewayOrder {
  orderId: string;
  /** The gateway's public key, with which the checkout is opened. */
  keyId: string;
}

interface GatewayCall extends Pick<ConfigOverrides, 'token' | 'baseUrl'> {
  /** "razorpay" unless given. */
  paymentGateway?: string;
}

/** What was confirmed. The receipt reads it here, since estimate and account may have changed by then. */
export interface Charge {
  amount: number;
  symbol?: Text;
  accountId?: Text;
  accountName?: Text;
}

export interface OrderPayload extends GatewayCall, Charge {
  /** The estimate's number. */
  invoiceID: string;
}

export interface VerifiedPayment {
  /** The job that activates the subscriptions. */
  job_details?: { id?: Text } | null;
  updated_payment_order?: { payment_ids?: string[] | null } | null;
}

export interface VerificationPayload extends GatewayCall {
  signature: string;
  orderId: string;
  paymentId: string;
  onPaymentSuccess?: (payment: VerifiedPayment) => void;
  onPaymentFailed?: (failure: unknown) => void;
}

export interface JobPayload extends Pick<ConfigOverrides, 'token' | 'baseUrl'> {
  jobId: string;
}

/** "pending" is the end of a wait that saw no activation. */
export type JobStatus = 'pending' | 'not_captured' | 'processing' | 'success';

export interface JobStage {
  tag?: Text;
  status?: Text;
  output?: { status?: Text; tax_invoice?: { invoice_url?: Text } | null } | null;
}

export type JobResult = { stages_result?: JobStage[] | null }[];

export interface CustomerAddress {
  address?: Text;
  city?: Text;
  state?: Text;
  zip?: Text;
  country?: Text;
}

/** An account's customer in the billing system. */
export interface ZohoCustomer {
  contact_id?: Text;
  /** "individual" or "business". */
  customer_sub_type?: Text;
  pan_no?: Text;
  gst_no?: Text;
  first_name?: Text;
  last_name?: Text;
  contact_name?: Text;
  /** The name on its bills. */
  company_name?: Text;
  email?: Text;
  mobile?: Text;
  currency_code?: Text;
  billing_address?: CustomerAddress | null;
  shipping_address?: CustomerAddress | null;
  contact_persons?: { contact_person_id?: Text }[] | null;
}

export interface CustomerQuery {
  customerIds: string[];
  internal?: boolean;
  contact_persons?: boolean;
}

export type KycAddress = { address?: Text; city?: Text; state?: Text; zipcode?: Text; country?: Text };

/** Complete for a new customer; an edit holds the ids and little but what has changed. */
export type KycRequest = {
  id?: string;
  account_types?: Text;
  gst_no?: string;
  pan_no?: string;
  primary_contact?: { id?: string; name?: string; email?: string; mobile?: Text };
  customer_billing_name?: string;
  billing_address?: KycAddress;
  shipping_address?: KycAddress;
};

export interface TaxInvoice {
  invoice_number?: Text;
  invoice_url?: Text;
  currency_symbol?: Text;
}

export interface PaymentRow {
  customer_name?: Text;
  /** With tax. */
  amount?: number | null;
  date?: number | Text;
  invoices?: TaxInvoice[] | null;
}
