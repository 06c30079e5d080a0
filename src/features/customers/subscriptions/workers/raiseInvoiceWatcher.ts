import { isAnyOf } from '@reduxjs/toolkit';
import { sessionEnded } from '@/core/store/sessionEnded';
import { save } from '@/core/store/workers';
import { getUsersByIds } from '@/features/data/users/api/getUsersByIds';
import { raiseIndividualInvoice } from '../api/raiseIndividualInvoice';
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
      const answer = await raiseIndividualInvoice(await withSalesPerson(payload));
      if (!answer.result) throw answer;
      dispatch(raiseInvoiceSuccess(answer.result));
      return answer.result;
    } catch (error) {
      dispatch(raiseInvoiceFailed(error));
      throw error;
    }
  },
);
