/*
 * Answers two actions, one for customer details and one for a payment history, with a single
 * request each, and turns the outcome into a success or a failure action. Both handlers hand the
 * run's signal to the request and stay silent about a failure that `isCancelled` recognises, so a
 * cancelled request leaves no error in the state.
 */
import { isCancelled } from '@/core/http/client';
import { latest } from '@/core/store/workers';
import { getPaymentHistory as requestPaymentHistory } from '../api/getPaymentHistory';
import { getZohoCustomersByIdsAPI } from '../api/getZohoCustomersByIds';
import {
  getPaymentHistory,
  getPaymentHistoryFailed,
  getPaymentHistorySuccess,
} from '../state/paymentsHistory';
import {
  getAccountZohoDetails,
  getAccountZohoDetailsFailed,
  getAccountZohoDetailsSuccess,
} from '../state/zohoCustomers';

const fetchData = latest(getAccountZohoDetails, async ({ payload }, { dispatch, signal }) => {
  try {
    const customers = await getZohoCustomersByIdsAPI(payload, signal);
    // Gives pairs of id and customer in the order asked for. An id without a match adds an empty
    // array, which `flatMap` drops: for ids A and B with only B found, the stored object has the
    // key B alone.
    const found = payload.customerIds.flatMap((id) => {
      const customer = customers.find(({ contact_id }) => contact_id === id);
      return customer ? [[id, customer] as const] : [];
    });
    dispatch(getAccountZohoDetailsSuccess(Object.fromEntries(found)));
  } catch (failure) {
    if (!isCancelled(failure)) dispatch(getAccountZohoDetailsFailed(failure));
  }
});

const getInvoiceHistoryHandler = latest(getPaymentHistory, async ({ payload }, { dispatch, signal }) => {
  try {
    const answer = await requestPaymentHistory(payload.zohoCustomerId, signal);
    // An answer without a result counts as a failure, and the whole answer goes along as its
    // reason.
    dispatch(answer.result ? getPaymentHistorySuccess(answer.result) : getPaymentHistoryFailed(answer));
  } catch (failure) {
    if (!isCancelled(failure)) dispatch(getPaymentHistoryFailed(failure));
  }
});

export const billingWorkers = [fetchData, getInvoiceHistoryHandler];
