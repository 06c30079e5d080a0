import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { getIdeviceList, type IdeviceState, ideviceReducer } from './state/idevice';
import { type IdeviceSliceState, ideviceSliceReducer } from './state/ideviceSlice';
import { getAttachDetachLogsSaga, getDevieStatusRawLogs, getIdeviceRawLogsSaga } from './workers/logs';
import {
  getFilteredIdeviceListSaga,
  getIdeviceAvailabilityCountSaga,
  getIdeviceListSaga,
} from './workers/stock';
import {
  getIdeviceMcCodeSaga,
  getIdeviceUpgradeLogsSaga,
  upgradeIdviceVersionSaga,
} from './workers/upgrades';

declare module '@/core/store/appState' {
  interface AppState {
    idevice?: IdeviceState;
    ideviceSlice?: IdeviceSliceState;
  }
}

export const createIdeviceModule = (fetchOnLoad = true): FeatureModule => ({
  id: MODULE_IDS.IDEVICE_MODULE,
  reducerMap: { idevice: ideviceReducer, ideviceSlice: ideviceSliceReducer },
  workers: [
    getIdeviceListSaga,
    getIdeviceRawLogsSaga,
    getAttachDetachLogsSaga,
    getIdeviceUpgradeLogsSaga,
    upgradeIdviceVersionSaga,
    getIdeviceAvailabilityCountSaga,
    getIdeviceMcCodeSaga,
    getFilteredIdeviceListSaga,
    getDevieStatusRawLogs,
  ],
  initialActions: fetchOnLoad ? [getIdeviceList()] : [],
});
