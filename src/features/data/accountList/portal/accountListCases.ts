import { casesOf } from '@/core/store/caseReducer';
import type { AccountListState } from '../state/accountList';
import { setCurrentServiceAccount, setMapServiceAccount, setServiceAccountType } from './accountListActions';

const on = casesOf<AccountListState>();

export const portalCases = [
  on(setServiceAccountType, (_state, { body }) => ({ type: body })),
  on(setMapServiceAccount, (_state, { body }) => ({ mapAccounts: body })),
  on(setCurrentServiceAccount, (_state, { body }) => ({ currentService: body })),
];
