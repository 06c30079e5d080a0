/*
 * Carries a payment through three separate runs: creating its order, verifying it, and following
 * the job that completes it. None of them starts the next; each reports through the payments
 * state, and the first two also give their outcome to whoever asked, by a returned order or by the
 * payload's callbacks. Requests that were cancelled are never reported as failures by the first
 * two.
 */
import { isAnyOf } from '@reduxjs/toolkit';
import { isCancelled } from '@/core/http/client';
import { poll } from '@/core/http/poll';
import { watchSession } from '@/core/http/sessionEra';
import { sessionEnded } from '@/core/store/sessionEnded';
import { latest, save } from '@/core/store/workers';
import { createPaymentOrderAPI } from '../api/createPaymentOrder';
import { getPaymentJobResultAPI } from '../api/getPaymentJobResult';
import { verifyPaymentAPI } from '../api/verifyPayment';
import { getJobVerdict } from '../jobVerdict';
import {
  cancelPayment,
  checkJobStatus,
  createOrder,
  createOrderFailed,
  createOrderSuccess,
  setInvoiceUrl,
  setJobStatus,
  verifyPayment,
  verifyPaymentFailed,
  verifyPaymentSuccess,
} from '../state/payments';

const JOB_READS = 7;
const READ_INTERVAL = 5000;

/** If the payment is cancelled before the order comes, its sender never hears of the order, and opens no checkout. */
export const startPayment = save(
  createOrder,
  {
    failureText: "Couldn't start the payment",
    oneAtATime: true,
    endedBy: { match: isAnyOf(cancelPayment, sessionEnded) },
  },
  async ({ payload }, { dispatch }) => {
    try {
      const order = await createPaymentOrderAPI(payload);
      dispatch(createOrderSuccess(order));
      return order;
    } catch (failure) {
      if (!isCancelled(failure)) dispatch(createOrderFailed(failure));
      // Thrown on after the dispatch, since swallowing it here would let the run end as if it had
      // succeeded, with no order.
      throw failure;
    }
  },
);

const verifyPaymentSg = latest(verifyPayment, ({ payload }, { dispatch, isOver }) => {
  // Serves two cases: a rejected request, and an answer that came but names no job. The state
  // hears of the failure before the callback does.
  const fail = (failure: unknown) => {
    // Once the run is over, neither the state nor the callback may be touched by its late outcome.
    if (isOver() || isCancelled(failure)) return;
    dispatch(verifyPaymentFailed(failure));
    payload.onPaymentFailed?.(failure);
  };
  // Only the request can fail the verification: a throw in `onPaymentSuccess` mustn't disown a verified payment.
  return verifyPaymentAPI(payload).then((answer) => {
    if (!answer.result.job_details) return fail(answer);
    if (isOver()) return;
    dispatch(verifyPaymentSuccess(answer.result));
    payload.onPaymentSuccess?.(answer.result);
  }, fail);
});

const followJob = latest(checkJobStatus, async ({ payload }, { dispatch, isOver }) => {
  const hasSessionEnded = watchSession();
  const read = async () => {
    // The invoice's url is stored before the status, so code that reacts to the status finds the
    // url already there.
    const { status, invoiceUrl } = getJobVerdict((await getPaymentJobResultAPI(payload)).result);
    dispatch(setInvoiceUrl(invoiceUrl));
    dispatch(setJobStatus(status));
    // Only a success ends the reading early. Any other status is stored too, but leaves the poll
    // going until its turns are used up.
    return status === 'success' ? status : undefined;
  };
  // A failed read only uses up a turn.
  const success = await poll(() => read().catch(() => undefined), {
    every: READ_INTERVAL,
    reads: JOB_READS,
    isOver,
  });
  // Without a success the status ends as 'pending', whatever the last read stored. After the
  // session has ended nothing more is written.
  if (!success && !hasSessionEnded()) dispatch(setJobStatus('pending'));
});

export const paymentWorkers = [startPayment, verifyPaymentSg, followJob];
