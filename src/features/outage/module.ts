import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { every } from '@/core/store/workers';
import { getInfraStatusAPI } from './api/infraStatus';
import {
  getInfraStatus,
  getInfraStatusFailed,
  getInfraStatusSuccess,
  type InfraStatusState,
  infraStatusReducer,
} from './state/infraStatus';

declare module '@/core/store/appState' {
  interface AppState {
    infraStatus?: InfraStatusState;
  }
}

const watchGetInfraStatus = every(getInfraStatus, async ({ payload }, { dispatch }) => {
  try {
    const data = await getInfraStatusAPI(payload.service);
    dispatch(getInfraStatusSuccess(data));
    payload.onSuccess?.(data);
  } catch (error) {
    dispatch(getInfraStatusFailed(error));
    payload.onFailure?.(error);
  }
});

export const createInfraStatusModule = (): FeatureModule => ({
  id: MODULE_IDS.INFRA_STATUS_MODULE,
  reducerMap: { infraStatus: infraStatusReducer },
  workers: [watchGetInfraStatus],
});
