/** A reminder about the account's subscriptions; the strip above all screens shows the account's first. */
export interface BadgeInfoRecord {
  /** 1 is due, 2 and 3 are critical. */
  severity?: number | null;
  /** The reminder in one line. */
  header?: string | null;
  title?: string | null;
  body?: string | null;
  note?: string | null;
  /** The whole reminder as sentences, for a record without those parts. */
  message?: string | null;
  /** The viewer may only read the reminder. */
  customer_staff?: boolean | null;
  /** A renewal has been paid and is being processed. */
  ongoing_payment?: boolean | null;
  data?: {
    total_amount?: number | null;
    last_invoice_number?: string | null;
    last_estimate_number?: string | null;
    contact?: { phone?: string | null } | null;
  } | null;
}
