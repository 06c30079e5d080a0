import { isAnyOf } from '@reduxjs/toolkit';
import { sessionEnded } from '@/core/store/sessionEnded';
import { latest } from '@/core/store/workers';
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
export const raiseInvoiceWatcher = latest(
  { match: isAnyOf(raiseInvoice, resetRaiseInvoice, sessionEnded) },
  async (action, { dispatch }) => {
    if (!raiseInvoice.match(action)) return;
    try {
      const answer = await raiseIndividualInvoice(await withSalesPerson(action.payload));
      dispatch(answer.result ? raiseInvoiceSuccess(answer.result) : raiseInvoiceFailed(answer));
    } catch (error) {
      dispatch(raiseInvoiceFailed(error));
    }
  },
);
