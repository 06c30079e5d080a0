import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { getDevieStatusRawLogs } from './portal/statusLogsWorker';
import { getFilteredIdeviceListSaga, getIdeviceAvailabilityCountSaga } from './portal/stockWorkers';
import {
  getIdeviceMcCodeSaga,
  getIdeviceUpgradeLogsSaga,
  upgradeIdviceVersionSaga,
} from './portal/upgradesWorkers';
import { getIdeviceList, type IdeviceState, ideviceReducer } from './state/idevice';
import { type IdeviceSliceState, ideviceSliceReducer } from './state/ideviceSlice';
import { getAttachDetachLogsSaga, getIdeviceRawLogsSaga } from './workers/logs';
import { getIdeviceListSaga } from './workers/stock';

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
