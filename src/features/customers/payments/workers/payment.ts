import { isCancelled } from '@/core/http/client';
import { latest } from '@/core/store/workers';
import { createPaymentOrderAPI } from '../api/createPaymentOrder';
import { getPaymentJobResultAPI } from '../api/getPaymentJobResult';
import { verifyPaymentAPI } from '../api/verifyPayment';
import { getJobVerdict } from '../jobVerdict';
import {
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
import { poll } from './poll';

const JOB_READS = 7;

const startPayment = latest(createOrder, async ({ payload }, { dispatch, isOver }) => {
  try {
    const order = await createPaymentOrderAPI(payload);
    if (isOver()) return;
    dispatch(createOrderSuccess(order));
    payload.onOrderSuccess?.(order);
  } catch (failure) {
    if (isOver() || isCancelled(failure)) return;
    dispatch(createOrderFailed(failure));
    payload.onOrderError?.(failure);
  }
});

const verifyPaymentSg = latest(verifyPayment, ({ payload }, { dispatch, isOver }) => {
  const fail = (failure: unknown) => {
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
  const end = await poll(JOB_READS, isOver, async () => {
    const { status, invoiceUrl } = getJobVerdict((await getPaymentJobResultAPI(payload)).result);
    dispatch(setInvoiceUrl(invoiceUrl));
    dispatch(setJobStatus(status));
    return status === 'success';
  });
  if (end === 'exhausted') dispatch(setJobStatus('pending'));
});

export const paymentWorkers = [startPayment, verifyPaymentSg, followJob];
