import { setConfig } from '@/core/config/configStore';
import { loggedOutError, RequestError, sendRequest } from '@/core/http/client';
import { httpGet } from '@/core/http/httpGet';
import { isUnanswered } from '@/core/http/isUnanswered';
import { createAppStore } from '@/core/store/createAppStore';
import { sessionEnded } from '@/core/store/sessionEnded';
import { accountListReducer } from '@/features/data/accountList/state/accountList';
import { readRefusal } from './failures';
import { createPaymentsModule } from './module';
import { publishKyc } from './state/accountKyc';
import { checkJobStatus, createOrder, verifyPayment } from './state/payments';
import { getPaymentHistory } from './state/paymentsHistory';

jest.mock('@/core/http/client', () => ({
  ...jest.requireActual('@/core/http/client'),
  sendRequest: jest.fn(),
}));
jest.mock('@/core/http/httpGet');
jest.useFakeTimers();

const send = jest.mocked<(options: object) => Promise<{ data: unknown }>>(sendRequest);
const read = jest.mocked<(url: string) => Promise<unknown>>(httpGet);
const ok = (result?: unknown) => ({ status: { code: '200' }, result });
const pass = (milliseconds = 0) => jest.advanceTimersByTimeAsync(milliseconds);

/** The last answer is repeated; an error is thrown. */
function start(...answers: unknown[]) {
  read.mockReset();
  send.mockReset().mockImplementation(async () => {
    const data = answers.length > 1 ? answers.shift() : answers[0];
    if (data instanceof Error) throw data;
    return { data };
  });
  setConfig({ baseUrl: 'https://api/', token: 'secret', accountId: 'a' });
  const store = createAppStore(jest.fn());
  store.addModules([
    createPaymentsModule(),
    { id: 'accounts', reducerMap: { accountList: accountListReducer }, workers: [] },
  ]);
  return { dispatch: store.dispatch, state: store.getState };
}

describe('an order', () => {
  const order = async (answer: unknown) => {
    const { dispatch, state } = start(answer);
    const calls = { onOrderSuccess: jest.fn(), onOrderError: jest.fn() };
    dispatch(createOrder({ amount: 1178.82, invoiceID: 'EST-1', ...calls }));
    await pass();
    return { ...calls, payments: state().payments };
  };

  test('is for the untouched amount, is never repeated, and keeps the payment under way', async () => {
    const { onOrderSuccess, payments } = await order(ok({ status: 'created', order_id: 'o', key_id: 'k' }));
    expect(send.mock.calls.flat()).toEqual([
      {
        method: 'POST',
        url: 'https://api/finance/payment/order/razorpay/create?token=secret',
        data: { amount: 1178.82, estimate_number: 'EST-1', account_id: 'a' },
        headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
        timeout: 30_000,
      },
    ]);
    expect(onOrderSuccess).toHaveBeenCalledWith({ orderId: 'o', keyId: 'k' });
    expect(payments?.loading).toBe(true);
  });

  test("that isn't created fails", async () => {
    const { onOrderError, payments } = await order(ok({ status: 'paid', order_id: 'o', key_id: 'k' }));
    expect(onOrderError).toHaveBeenCalledWith(new Error('Error in creating order'));
    expect(payments?.loading).toBe(false);
  });

  test('that is refused tells why, and nothing of the request', async () => {
    const envelope = { status: { code: '410', name: 'payment_in_progress', message: 'Wait' } };
    const { payments } = await order(envelope);
    expect(payments?.error).toEqual({ data: envelope });
    expect(readRefusal(payments?.error)?.status).toEqual({ name: 'payment_in_progress', message: 'Wait' });
  });

  test('that a logout cancels tells nothing', async () => {
    expect((await order(loggedOutError())).onOrderError).not.toHaveBeenCalled();
  });
});

describe('a verification', () => {
  const signed = { signature: 's', orderId: 'o', paymentId: 'p' };

  test.each([
    ['no answer', new RequestError('Network Error'), true],
    ["a proxy's page", '<html>', true],
    ["a proxy's record", { message: 'Endpoint request timed out' }, true],
    ['a refusal', { status: { code: 400 } }, false],
    ['no result', ok(), false],
    ['no job', ok({}), false],
  ])('with %s fails, and tells whether the outcome is unknown', async (_, answer, isOpen) => {
    const onPaymentFailed = jest.fn();
    start(answer).dispatch(verifyPayment({ ...signed, onPaymentFailed }));
    await pass();
    expect(onPaymentFailed.mock.calls.flat().map(isUnanswered)).toEqual([isOpen]);
    expect(send).toHaveBeenCalledTimes(1);
  });

  test('stands even if its caller throws', async () => {
    const { dispatch, state } = start(ok({ job_details: { id: 'j' } }));
    const onPaymentFailed = jest.fn();
    const onPaymentSuccess = () => {
      throw new Error('No navigator');
    };
    dispatch(verifyPayment({ ...signed, onPaymentSuccess, onPaymentFailed }));
    await pass();
    expect(onPaymentFailed).not.toHaveBeenCalled();
    expect(state().payments).toMatchObject({ payment: { job_details: { id: 'j' } }, error: null });
  });
});

describe('the activation job', () => {
  const job = (...stages_result: object[]) => ok([{ stages_result }]);
  const invoice = { tag: 'estimate_to_invoice_task', output: { tax_invoice: { invoice_url: 'pdf' } } };
  const capture = { tag: 'capture_payment', status: 'completed', output: { status: 'completed' } };
  const activation = { tag: 'process_subscription_activation', status: 'completed' };

  test('is followed read by read', async () => {
    const { dispatch, state } = start(
      job(invoice, capture),
      new RequestError('Network Error'),
      job(capture, invoice),
      job({ ...capture, output: { status: 'failed' } }),
      job(capture, { ...activation, status: 'running' }),
      job(invoice, capture, activation),
    );
    dispatch(checkJobStatus({ jobId: 'j' }));
    const seen = [];
    for (const pause of [0, 5000, 5000, 5000, 5000, 5000, 60_000]) {
      await pass(pause);
      seen.push(`${state().payments?.jobStatus} ${state().payments?.invoiceUrl ?? '-'}`);
    }
    expect(seen).toEqual([
      'processing pdf',
      'processing pdf',
      'not_captured pdf',
      'not_captured -',
      'not_captured -',
      'success pdf',
      'success pdf',
    ]);
    expect(send).toHaveBeenCalledTimes(6);
  });

  test('is pending right after the seventh read', async () => {
    const { dispatch, state } = start(ok([]));
    dispatch(checkJobStatus({ jobId: 'j' }));
    await pass(29_999);
    expect(state().payments?.jobStatus).toBe('not_captured');
    await pass(1);
    expect([state().payments?.jobStatus, send.mock.calls.length]).toEqual(['pending', 7]);
  });
});

describe('a KYC upload', () => {
  const accounts = (zoho_customers: string[] | string) => ({
    ...ok(),
    accounts: [{ id: 'a', zoho_customers }],
    paging: {},
  });

  test('waits for the billing customer', async () => {
    const { dispatch, state } = start(ok([{ id: 'a' }]));
    read
      .mockResolvedValueOnce(accounts([]))
      .mockResolvedValueOnce(undefined)
      .mockResolvedValue(accounts('46'));
    dispatch(publishKyc({}));
    await pass(9999);
    expect(state().accountKyc).toMatchObject({ loaded: true, kycCompleted: false });
    await pass(1);
    expect(state().accountKyc?.kycCompleted).toBe(true);
    expect(state().accountList?.hashedAccounts.a?.zoho_customers).toBe('46');
  });

  test('that made the customer is no failure when the account must be read again', async () => {
    const { dispatch, state } = start(ok([{ id: 'a', zoho_customers: ['46'] }]));
    read.mockResolvedValueOnce(undefined).mockResolvedValue(accounts(['46']));
    dispatch(publishKyc({}));
    await pass();
    expect(state().accountKyc).toMatchObject({ kycCompleted: true, error: null });
    await pass(5000);
    expect(state().accountList?.hashedAccounts.a?.zoho_customers).toEqual(['46']);
  });

  test('that makes no customer in five reads still leaves the account with its details', async () => {
    const { dispatch, state } = start(ok([{ id: 'a' }]));
    read.mockResolvedValue({ ...ok(), accounts: [{ id: 'a', kyc_details: { pan_no: 'P' } }], paging: {} });
    dispatch(publishKyc({}));
    await pass(60_000);
    expect(read).toHaveBeenCalledTimes(5);
    expect(state().accountKyc).toMatchObject({ loaded: true, kycCompleted: false, error: null });
    expect(state().accountList?.hashedAccounts.a?.kyc_details).toEqual({ pan_no: 'P' });
  });

  test('whose answer names no account fails', async () => {
    const { dispatch, state } = start(ok([]));
    dispatch(publishKyc({}));
    await pass();
    expect(state().accountKyc).toMatchObject({ loading: false, error: expect.any(Error) });
  });
});

test("a late history isn't taken for the next customer's, and a logout leaves none", async () => {
  const { dispatch, state } = start();
  read
    .mockReturnValueOnce(new Promise((resolve) => setTimeout(resolve, 100, ok([{ amount: 1 }]))))
    .mockResolvedValue(ok([{ amount: 2 }]));
  dispatch(getPaymentHistory({ zohoCustomerId: 'first' }));
  dispatch(getPaymentHistory({ zohoCustomerId: 'second' }));
  await pass(100);
  expect(state().paymentsHistory).toMatchObject({ zohoCustomerId: 'second', result: [{ amount: 2 }] });
  dispatch(sessionEnded());
  expect(state().paymentsHistory?.result).toBeNull();
});
