import type { AccountRecord } from '@/core/records/account';
import { isRecord } from '@/core/shared/isRecord';
import type { KycRequest } from '../types';
import { removeMatchingProperties } from './removeMatchingProperties';

/** Whether the account's billing details say all that a request says. */
export function hasDetails({ kyc_details: details }: AccountRecord, request: KycRequest): boolean {
  if (!isRecord(details)) return false;
  const { id: _customerId, primary_contact, billing_address, shipping_address, ...facts } = request;
  const { id: _personId, ...contact } = primary_contact ?? {};
  // Copies, since what matches is deleted.
  const sent = {
    ...facts,
    primary_contact: contact,
    billing_address: { ...billing_address },
    shipping_address: { ...shipping_address },
  };
  return Object.keys(removeMatchingProperties(details, sent)).length === 0;
}
