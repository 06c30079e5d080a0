import { isAnyOf } from '@reduxjs/toolkit';
import { withinLimit } from '@/core/http/withinLimit';
import { sessionEnded } from '@/core/store/sessionEnded';
import { save } from '@/core/store/workers';
import { getUsersByIds } from '@/features/data/users/api/getUsersByIds';
import { accountListQuery, getSubscriptionListAPI } from '../api/getSubscriptionList';
import { raiseIndividualInvoice } from '../api/raiseIndividualInvoice';
import { getBillingFields } from '../billingCustomer';
import {
  raiseInvoice,
  raiseInvoiceFailed,
  raiseInvoiceSuccess,
  resetRaiseInvoice,
} from '../state/raiseInvoice';
import type { RaiseInvoicePayload } from '../types';

async function withSalesPerson(payload: RaiseInvoicePayload): Promise<RaiseInvoicePayload> {
  const [person] = payload.salesUserId ? await getUsersByIds([payload.salesUserId]) : [];
  if (!person) return payload;
  const name = [person.firstName, person.lastName].filter(Boolean).join(' ');
  return { ...payload, body: { ...payload.body, salesperson_name: name } };
}

/** Where the selected subscriptions name no billing customer, they may have been read before there was one. */
async function withBillingCustomer(payload: RaiseInvoicePayload): Promise<RaiseInvoicePayload> {
  const { accountId, body, queryParams } = payload;
  if (queryParams.customer_id) return payload;
  const query = { ...accountListQuery(accountId), accountId, status: ['due', 'overdue'], renewal: true };
  const { result } = await withinLimit(getSubscriptionListAPI(query));
  const own = result?.find(({ account_id }) => (account_id || accountId) === accountId);
  const { payment_terms, ids } = getBillingFields(own?.account);
  return { ...payload, body: { ...body, payment_terms }, queryParams: { ...queryParams, ...ids } };
}

/**
 * Every raise is sent and runs to its end. Once a reset or a newer raise has followed, though, its outcome is dropped:
 * a late estimate would send the next visit to pay for the old selection.
 */
export const raiseInvoiceWatcher = save(
  raiseInvoice,
  {
    failureText: "Couldn't prepare the invoice",
    oneAtATime: true,
    endedBy: { match: isAnyOf(resetRaiseInvoice, sessionEnded) },
  },
  async ({ payload }, { dispatch }) => {
    try {
      const answer = await raiseIndividualInvoice(await withBillingCustomer(await withSalesPerson(payload)));
      if (!answer.result) throw answer;
      dispatch(raiseInvoiceSuccess(answer.result));
      return answer.result;
    } catch (error) {
      dispatch(raiseInvoiceFailed(error));
      throw error;
    }
  },
);
