import { getConfig } from '@/core/config/configStore';
import { getCommonHeaders } from '@/core/http/headers';
import { pathOf } from '@/core/http/pathOf';
import type { AccountRecord } from '@/core/records/account';
import type { KycRequest } from '../types';
import { sendBillingRequest } from './sendBillingRequest';

/** Gives a list that holds the updated account. */
export const updateKycAPI = ({ id, ...details }: KycRequest) =>
  sendBillingRequest<AccountRecord[]>(pathOf`account/${getConfig().accountId ?? ''}/updatekyc`, {
    body: { id: id || undefined, ...details },
    headers: getCommonHeaders(),
  });
