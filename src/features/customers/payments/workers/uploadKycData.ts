import { isCancelled } from '@/core/http/client';
import type { AccountRecord } from '@/core/records/account';
import { type Run, save } from '@/core/store/workers';
import { getBillingCustomerId } from '@/features/customers/subscriptions/billingCustomer';
import { getAccountListAPI } from '@/features/data/accountList/api/accountList';
import { accountsListSuccess } from '@/features/data/accountList/state/accountList';
import { normalizeAccountList } from '@/features/data/accountList/state/normalizeAccountList';
import { updateKycAPI } from '../api/updateKyc';
import { publishKyc, publishKycFailed, publishKycSuccess, setKycCompletedStatus } from '../state/accountKyc';
import { poll } from './poll';

const ACCOUNT_READS = 5;

const hasCustomer = (account?: AccountRecord) => Boolean(getBillingCustomerId(account?.zoho_customers));

/**
 * Reads the account until it names its billing customer. Each read goes to the account list, where screens look: with
 * the old record they would ask for the details again, and so for a second customer.
 */
const awaitCustomer = ({ id }: AccountRecord, { dispatch, isOver }: Run) =>
  poll(ACCOUNT_READS, isOver, async () => {
    const answer = await getAccountListAPI({ accIds: [id] });
    dispatch(accountsListSuccess(normalizeAccountList(answer), { paging: answer.paging }));
    return hasCustomer(answer.accounts[0]);
  });

async function followAccount(account: AccountRecord, run: Run) {
  const isComplete = hasCustomer(account);
  if (isComplete) run.dispatch(setKycCompletedStatus(true));
  const end = await awaitCustomer(account, run);
  if (!isComplete && end === 'found') run.dispatch(setKycCompletedStatus(true));
}

export const uploadKycData = save(
  publishKyc,
  { failureText: "Couldn't save the billing details", oneAtATime: true },
  async ({ payload }, run) => {
    try {
      const accounts = await updateKycAPI(payload);
      const account = Array.isArray(accounts) ? accounts[0] : undefined;
      if (!account) throw new Error('The answer names no account');
      run.dispatch(publishKycSuccess(account));
      void followAccount(account, run);
      return account;
    } catch (failure) {
      if (!isCancelled(failure)) run.dispatch(publishKycFailed(failure));
      throw failure;
    }
  },
);
