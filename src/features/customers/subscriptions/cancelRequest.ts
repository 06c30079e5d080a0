/*
 * Turns the cancellation form of the subscriptions state into the fields of a request.
 * `readContacts` cleans and checks the contacts, and `getCancelFields` builds on it, refusing a
 * form that lacks a reason or a valid contact. The reasons offered to the user and the terms sent
 * along are constants of this module.
 */
import { buildConfig } from '@/core/env/buildConfig';
import { isEmail, toInternationalNumber } from '@/core/format/contacts';
import { removeSpaces } from '@/core/format/text';
import type { SubscriptionsState } from './state/subscriptions';

export const ReasonValue = {
  VEHICLE_SOLD: 'vehicle-sold',
  LIMITED_OPERATIONS: 'limited-operations',
  DEVICE_ISSUE: 'device-issue',
  SERVICE_ISSUE: 'service-issue',
  EXPENSIVE_COST: 'expensive-cost',
  OTHER: 'other',
} as const;

/**
 * The choices in the order of the list. Each takes its value from `ReasonValue`, so code that
 * compares a chosen reason uses the same constants.
 */
export const ReasonTypes = [
  { value: ReasonValue.VEHICLE_SOLD, label: 'Vehicle Sold / Non-operational' },
  { value: ReasonValue.LIMITED_OPERATIONS, label: 'Limited Operations' },
  { value: ReasonValue.DEVICE_ISSUE, label: 'Device issues' },
  { value: ReasonValue.SERVICE_ISSUE, label: 'Service issues' },
  { value: ReasonValue.EXPENSIVE_COST, label: 'Expensive cost' },
  { value: ReasonValue.OTHER, label: 'Other' },
];

type Form = SubscriptionsState['cancelSubscriptions'];

/** The contacts as they are sent; one that isn't valid is missing. */
export function readContacts({ email, phoneNo, countryCode }: Form['contactInfo']) {
  // Spaces go before the check, so an address typed with a trailing blank still passes, and is
  // sent without it.
  const address = removeSpaces(email);
  return {
    email: isEmail(address) ? address : undefined,
    phone: toInternationalNumber(phoneNo, countryCode),
  };
}

/**
 * Built once when the module loads. The configured charges are converted by `Number`, so that the
 * amounts are sent as numbers and not as text.
 */
const ACCEPTED_TERMS = {
  reactivation_charges: [
    {
      charge: 'SUBSCRIPTION_RENEWAL',
      amount: Number(buildConfig.SUBSCRIPTION_RENEWAL_CHARGE),
      tags: ['per_device'],
      duration: '1_YEAR',
    },
    { charge: 'SIM_REACTIVATION', amount: Number(buildConfig.SIM_REACTIVATION_CHARGE), tags: ['per_device'] },
    {
      charge: 'FIELD_ENGINEER_VISIT',
      amount: Number(buildConfig.FIELD_ENGINEER_VISIT_CHARGE),
      tags: ['per_device'],
    },
    { charge: 'COURIER', amount: Number(buildConfig.COURIER_CHARGE), tags: ['one_time'] },
  ],
  currency: 'INR',
};

/** What the form adds to a cancellation's job; nothing while it is incomplete. */
export function getCancelFields(form: Form, itemIds: readonly string[]) {
  const { email, phone } = readContacts(form.contactInfo);
  // Both contacts are needed: a form with a reason and a valid email but an invalid phone number
  // gives undefined. The comment and the choice to disable vehicles aren't checked.
  if (!form.cancelReason || !email || !phone) return undefined;
  return {
    item_ids: itemIds,
    accepted_terms: ACCEPTED_TERMS,
    disable: form.alsoDisableVehicles,
    reason: form.cancelReason,
    comment: form.cancelComment,
    recipients: [email],
    phones: [phone],
    cc: [],
  };
}
