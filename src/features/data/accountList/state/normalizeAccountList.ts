import type { AccountLocation } from '@/core/records/account';
import { normalizeAccounts } from '@/core/store/normalise';
import type { AccountListAnswer } from '../types';

/** Where maps put an account that names no place. */
const USUAL_LOCATION = { lat: 29, lng: 73 };

function withDegrees(location: AccountLocation | undefined): AccountLocation {
  if (!location) return USUAL_LOCATION;
  if (location.type !== 'Point') return location;
  return { ...location, lat: location.coordinates?.[0], lng: location.coordinates?.[1] };
}

export const normalizeAccountList = (answer: AccountListAnswer) =>
  normalizeAccounts({
    ...answer,
    accounts: answer.accounts.map((account) => ({ ...account, location: withDegrees(account.location) })),
  });

export type NormalisedAccounts = ReturnType<typeof normalizeAccountList>;
