import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { updateUserSaga } from './portal/workers';
import {
  getUserAccessTypes,
  getUserInfoByToken,
  getUsersList,
  type UserState,
  userReducer,
} from './state/user';
import { type UserSliceState, userSliceReducer } from './state/userSlice';
import { userWorkers } from './workers';

declare module '@/core/store/appState' {
  interface AppState {
    user?: UserState;
    userSlice?: UserSliceState;
  }
}

/** What is fetched when the module enters the store; the first wins. */
interface Wanted {
  getUser?: boolean;
  getUsersList?: boolean;
}

function firstFetches(wanted: Wanted) {
  if (wanted.getUser) return [getUserInfoByToken(), getUserAccessTypes()];
  return wanted.getUsersList ? [getUsersList()] : [];
}

export const createUserModule = (wanted: Wanted = {}): FeatureModule => ({
  id: MODULE_IDS.USER_MODULE,
  reducerMap: { user: userReducer, userSlice: userSliceReducer },
  workers: [...userWorkers, updateUserSaga],
  initialActions: firstFetches(wanted),
});
