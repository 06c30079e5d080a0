import { setConfig } from '@/core/config/configStore';
import { RequestError, sendRequest } from '@/core/http/client';
import { httpGet } from '@/core/http/httpGet';
import { createAppStore } from '@/core/store/createAppStore';
import { sessionEnded } from '@/core/store/sessionEnded';
import { accountListReducer } from '@/features/data/accountList/state/accountList';
import { isRefused, readRefusal } from './failures';
import { createPaymentsModule } from './module';
import { publishKyc } from './state/accountKyc';
import { checkJobStatus, createOrder, verifyPayment } from './state/payments';
import { getPaymentHistory } from './state/paymentsHistory';
import { startPayment } from './workers/payment';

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
    const action = createOrder({ amount: 1178.82, symbol: '₹', accountId: 'a', invoiceID: 'EST-1' });
    dispatch(action);
    const outcome = startPayment.runOf(action)?.catch((failure: unknown) => ({ failure }));
    await pass();
    return { outcome: await outcome, payments: state().payments };
  };

  test('is for the untouched amount, is never repeated, and keeps the payment under way', async () => {
    const { outcome, payments } = await order(ok({ status: 'created', order_id: 'o', key_id: 'k' }));
    expect(send.mock.calls.flat()).toEqual([
      {
        method: 'POST',
        url: 'https://api/finance/payment/order/razorpay/create?token=secret',
        data: { amount: 1178.82, estimate_number: 'EST-1', account_id: 'a' },
        headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
        timeout: 30_000,
      },
    ]);
    expect(outcome).toEqual({ orderId: 'o', keyId: 'k' });
    expect(payments).toMatchObject({
      loading: true,
      charge: { amount: 1178.82, symbol: '₹', accountId: 'a' },
    });
  });

  test("that isn't created fails", async () => {
    const { outcome, payments } = await order(ok({ status: 'paid', order_id: 'o', key_id: 'k' }));
    expect(outcome).toEqual({ failure: new Error('Error in creating order') });
    expect(payments?.loading).toBe(false);
  });

  test('that is refused tells why, and nothing of the request', async () => {
    const envelope = { status: { code: '410', name: 'payment_in_progress', message: 'Wait' } };
    const { payments } = await order(envelope);
    expect(payments?.error).toEqual({ data: envelope });
    expect(readRefusal(payments?.error)?.status).toEqual({ name: 'payment_in_progress', message: 'Wait' });
  });
});

describe('a verification', () => {
  const signed = { signature: 's', orderId: 'o', paymentId: 'p' };

  test.each([
    ['no answer', new RequestError('Network Error'), false],
    ["a proxy's page", '<html>', false],
    ["a proxy's record", { message: 'Endpoint request timed out' }, false],
    ['trouble of its own', { status: { code: '500' } }, false],
    ['an ended session', { status: { code: 12000 } }, false],
    ['no result', ok(), false],
    ['no job', ok({}), false],
    ['a refusal', { status: { code: '400' } }, true],
  ])('answered with %s fails, and tells whether the payment was refused', async (_, answer, isNo) => {
    const onPaymentFailed = jest.fn();
    start(answer).dispatch(verifyPayment({ ...signed, onPaymentFailed }));
    await pass();
    expect(onPaymentFailed.mock.calls.flat().map(isRefused)).toEqual([isNo]);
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

  const sent = { gst_no: 'G', billing_address: { city: 'Pune' } };
  const kyc_details = { gst_no: 'G', billing_address: { city: 'Pune', state: 'Goa' } };

  test('that was lost with the network is looked for before the next', async () => {
    const { dispatch, state } = start(new RequestError('Network Error'));
    read.mockResolvedValue(undefined);
    dispatch(publishKyc(sent));
    await pass(20_000);
    dispatch(publishKyc(sent));
    await pass();
    expect(state().accountKyc).toMatchObject({ loading: false, error: expect.any(Error) });

    read.mockResolvedValue(accounts('46'));
    dispatch(publishKyc(sent));
    await pass();
    expect(state().accountKyc).toMatchObject({ loaded: true, kycCompleted: true });
    expect(send).toHaveBeenCalledTimes(1);
  });

  test('whose answer names no account fails', async () => {
    const { dispatch, state } = start(ok([]));
    dispatch(publishKyc({}));
    await pass();
    expect(state().accountKyc).toMatchObject({ loading: false, error: expect.any(Error) });
  });

  test.each([
    ['a new customer', sent, { zoho_customers: '46' }, true],
    ['details that are being checked', sent, { kyc_details }, true],
    ['the edit', { ...sent, id: '46' }, { kyc_details, zoho_customers: '46' }, true],
    [
      'the details from before the edit',
      { gst_no: 'H', id: '46' },
      { kyc_details, zoho_customers: '46' },
      false,
    ],
  ])('without an answer counts by what the account has: %s', async (_, request, account, isSaved) => {
    const { dispatch, state } = start(new RequestError('Network Error'));
    read.mockResolvedValue({ ...ok(), accounts: [{ id: 'a', ...account }], paging: {} });
    dispatch(publishKyc(request));
    await pass(20_000);
    expect(state().accountKyc).toMatchObject({ loaded: isSaved, loading: false });
    expect(send).toHaveBeenCalledTimes(1);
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
