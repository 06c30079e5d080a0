import { getConfig } from '@/core/config/configStore';
import { isCancelled, loggedOutError } from '@/core/http/client';
import { isUnanswered } from '@/core/http/isUnanswered';
import { WAIT_LIMIT } from '@/core/http/limits';
import { poll } from '@/core/http/poll';
import { watchSession } from '@/core/http/sessionEra';
import type { AccountRecord } from '@/core/records/account';
import { type Run, save } from '@/core/store/workers';
import { getBillingCustomerId } from '@/features/customers/subscriptions/billingCustomer';
import { getAccountListAPI } from '@/features/data/accountList/api/accountList';
import { accountsListSuccess } from '@/features/data/accountList/state/accountList';
import { normalizeAccountList } from '@/features/data/accountList/state/normalizeAccountList';
import { updateKycAPI } from '../api/updateKyc';
import { hasDetails } from '../kyc/hasDetails';
import { publishKyc, publishKycFailed, publishKycSuccess, setKycCompletedStatus } from '../state/accountKyc';
import type { KycRequest } from '../types';

const ACCOUNT_READS = 5;
const READ_INTERVAL = 5000;

const hasCustomer = (account: AccountRecord) => Boolean(getBillingCustomerId(account.zoho_customers));

/**
 * Gives the account if it is as awaited. Each read goes to the account list, where screens look: with the old record they
 * would ask for the details again, and so for a second customer.
 */
async function findAccount(id: string, isAwaited: (account: AccountRecord) => boolean, { dispatch }: Run) {
  const answer = await getAccountListAPI({ accIds: [id], timeout: WAIT_LIMIT });
  dispatch(accountsListSuccess(normalizeAccountList(answer), { byId: true }));
  return answer.accounts.find(isAwaited);
}

/** Reads the account until it is as awaited. A failed read only uses up a turn. */
const awaitAccount = (id: string, isAwaited: (account: AccountRecord) => boolean, run: Run) =>
  poll(() => findAccount(id, isAwaited, run).catch(() => undefined), {
    every: READ_INTERVAL,
    reads: ACCOUNT_READS,
    isOver: run.isOver,
  });

/** Accounts whose last upload may or may not have arrived, since the network was gone for long. */
const unclear = new Set<string>();

/** Gives the updated account, also where only the answer was lost: another try would ask for a second customer. */
async function upload(request: KycRequest, run: Run): Promise<AccountRecord> {
  const accountId = getConfig().accountId ?? '';
  const hasSessionEnded = watchSession();
  const isUpdated = (account: AccountRecord) =>
    hasDetails(account, request) || (!request.id && hasCustomer(account));
  if (unclear.has(accountId)) {
    // While the account can't be read either, this throws, and the details aren't sent a second time.
    const account = await findAccount(accountId, isUpdated, run);
    unclear.delete(accountId);
    if (account) return account;
  }
  try {
    const accounts = await updateKycAPI(accountId, request);
    const account = Array.isArray(accounts) ? accounts[0] : undefined;
    if (!account) throw new Error('The answer names no account');
    return account;
  } catch (failure) {
    if (!isUnanswered(failure)) throw failure;
    const account = await awaitAccount(accountId, isUpdated, run);
    if (account) return account;
    unclear.add(accountId);
    throw hasSessionEnded() ? loggedOutError() : failure;
  }
}

async function followAccount(account: AccountRecord, run: Run) {
  /** A push may have led on to another account, whose own details are awaited by now. */
  const complete = () => {
    if (run.getState().accountKyc?.result?.id === account.id) run.dispatch(setKycCompletedStatus(true));
  };
  const isComplete = hasCustomer(account);
  if (isComplete) complete();
  const found = await awaitAccount(account.id, hasCustomer, run);
  if (!isComplete && found) complete();
}

export const uploadKycData = save(
  publishKyc,
  { failureText: "Couldn't save the billing details", oneAtATime: true },
  async ({ payload }, run) => {
    try {
      const account = await upload(payload, run);
      run.dispatch(publishKycSuccess(account));
      void followAccount(account, run);
      return account;
    } catch (failure) {
      if (!isCancelled(failure)) run.dispatch(publishKycFailed(failure));
      throw failure;
    }
  },
);
