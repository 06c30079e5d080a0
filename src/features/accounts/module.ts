import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { type AccountListState, accountListReducer } from './state/accountList';
import { type AccountSearchState, accountSearchReducer } from './state/accountSearch';
import { accountWorkers } from './workers';

declare module '@/core/store/appState' {
  interface AppState {
    accountList?: AccountListState;
    accountSearch?: AccountSearchState;
  }
}

export const createAccountModule = (): FeatureModule => ({
  id: MODULE_IDS.ACCOUNT_MODULE,
  reducerMap: { accountList: accountListReducer, accountSearch: accountSearchReducer },
  workers: accountWorkers,
});
