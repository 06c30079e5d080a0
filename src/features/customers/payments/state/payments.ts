/*
 * Holds one payment from order to activation. createOrder opens it, verifyPayment follows the
 * checkout, and checkJobStatus with setJobStatus tracks the job that activates the subscriptions.
 * The reducers only record these steps.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { sessionEnded } from '@/core/store/sessionEnded';
import type {
  Charge,
  GatewayOrder,
  JobPayload,
  JobStatus,
  OrderPayload,
  VerificationPayload,
  VerifiedPayment,
} from '../types';

interface PaymentsState {
  /**
   * Both ids are null together until an order has been made.
   */
  order: GatewayOrder | { orderId: null; keyId: null };
  /** Of the order that was made last. */
  charge: Charge | null;
  /** From the order until the verification ends, the time in the checkout included. */
  loading: boolean;
  payment: VerifiedPayment | null;
  error: unknown;
  jobStatus: JobStatus;
  invoiceUrl?: string | null;
}

declare module '@/core/store/appState' {
  interface AppState {
    payments?: PaymentsState;
  }
}

const initialState: PaymentsState = {
  order: { orderId: null, keyId: null },
  charge: null,
  loading: false,
  payment: null,
  error: null,
  jobStatus: 'pending',
  invoiceUrl: null,
};

/**
 * Shared by a failed order and a failed verification. Order and charge are kept, and only loading
 * and error change.
 */
const fail = (state: PaymentsState, { payload }: PayloadAction<unknown>) => ({
  ...state,
  loading: false,
  error: payload,
});

const slice = createSlice({
  name: 'payments',
  initialState,
  reducers: {
    createOrder(state, { payload }: PayloadAction<OrderPayload>) {
      const { amount, symbol, accountId, accountName } = payload;
      state.loading = true;
      // Drops the previous order, so its id cannot be paired with the new charge while the new
      // order is on its way.
      state.order = initialState.order;
      // Copies just these four fields, which keeps the token and the rest of the payload out of
      // the store.
      state.charge = { amount, symbol, accountId, accountName };
    },
    createOrderSuccess(state, { payload }: PayloadAction<GatewayOrder>) {
      state.order = payload;
    },
    createOrderFailed: fail,
    verifyPayment(state, _action: PayloadAction<VerificationPayload>) {
      state.payment = null;
    },
    verifyPaymentSuccess(state, { payload }: PayloadAction<VerifiedPayment>) {
      state.payment = payload;
      state.loading = false;
    },
    verifyPaymentFailed: fail,
    checkJobStatus(state, _action: PayloadAction<JobPayload>) {
      state.jobStatus = 'not_captured';
    },
    setJobStatus(state, { payload }: PayloadAction<JobStatus>) {
      state.jobStatus = payload;
    },
    // Ends loading too, as it starts over from the initial state. Only the invoice link is carried
    // across.
    cancelPayment: ({ invoiceUrl }): PaymentsState => ({
      ...initialState,
      jobStatus: 'not_captured',
      invoiceUrl,
    }),
    setInvoiceUrl(state, { payload }: PayloadAction<string | null | undefined>) {
      state.invoiceUrl = payload;
    },
  },
  extraReducers: (builder) => builder.addCase(sessionEnded, () => initialState),
});

export const paymentsReducer = slice.reducer;
export const {
  createOrder,
  createOrderSuccess,
  createOrderFailed,
  verifyPayment,
  verifyPaymentSuccess,
  verifyPaymentFailed,
  checkJobStatus,
  setJobStatus,
  cancelPayment,
  setInvoiceUrl,
} = slice.actions;
