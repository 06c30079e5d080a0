import { getConfig } from '@/core/config/configStore';
import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { type AccountListState, accountListReducer } from '@/features/data/accountList/state/accountList';
import { portalWorkers } from './portal/workers';
import {
  type AccountState,
  accountReducer,
  getCurrentFromLocalStorage,
  setCurrentAccount,
} from './state/account';
import { type AccountSearchState, accountSearchReducer } from './state/accountSearch';
import { type AlertConfigState, alertConfigReducer } from './state/alertConfig';
import { type NotifyAccountState, notifyAccount } from './state/notifyAccount';
import { submitAlertConfig } from './submitAlertConfig';
import { accountWorkers } from './workers';

declare module '@/core/store/appState' {
  interface AppState {
    account?: AccountState;
    accountList?: AccountListState;
    accountSearch?: AccountSearchState;
    alertConfig?: AlertConfigState;
    notifyAccount?: NotifyAccountState;
  }
}

export const createAccountModule = (): FeatureModule => ({
  id: MODULE_IDS.ACCOUNT_MODULE,
  reducerMap: {
    account: accountReducer,
    accountList: accountListReducer,
    accountSearch: accountSearchReducer,
    alertConfig: alertConfigReducer,
    notifyAccount: notifyAccount.reducer,
  },
  workers: [...accountWorkers, submitAlertConfig, ...portalWorkers],
  initialActions: [getCurrentFromLocalStorage(), setCurrentAccount(getConfig().accountId)],
});
