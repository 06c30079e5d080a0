import { getCommonHeaders } from '@/core/http/headers';
import { WAIT_LIMIT } from '@/core/http/limits';
import { pathOf } from '@/core/http/pathOf';
import type { AccountRecord } from '@/core/records/account';
import type { KycRequest } from '../types';
import { sendBillingRequest } from './sendBillingRequest';

/** Gives a list that holds the updated account. */
export const updateKycAPI = (accountId: string, { id, ...details }: KycRequest) =>
  sendBillingRequest<AccountRecord[]>(pathOf`account/${accountId}/updatekyc`, {
    body: { id: id || undefined, ...details },
    headers: getCommonHeaders(),
    timeout: WAIT_LIMIT,
  });
