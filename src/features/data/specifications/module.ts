import type { Action } from '@reduxjs/toolkit';
import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { getSpecsList, type SpecsListOptions } from '@/features/data/specList/state/specs';
import type { AttachSpecState } from './state/attachSpecSlice';
import {
  getAllConnectors,
  getAllSpecifications,
  getEmissionStandards,
  getHwConfigList,
  getHwPartList,
  getManufacturersList,
  getVehicleTypes,
} from './state/catalogues';
import { type SpecsState, specsReducer } from './state/specs';
import { type SummariesState, summariesReducer } from './state/summaries';
import type { AllSpecsOptions, SpecCriteria } from './types';
import { attachSpecSaga, detachSpecSaga, getSpecAttachDetachLogsSaga } from './workers/attachment';
import { catalogueWorkers } from './workers/catalogues';
import { getNormailzedSpecsByIdSaga, getVehicleSpecDetailsSaga } from './workers/details';
import { getSpecListSaga } from './workers/list';
import { createSpecConfigSaga, registerSpecsSaga, updateSpecsSaga } from './workers/saving';
import { vehicleSpecModelSummarySaga, vehicleSummaryMileageSaga } from './workers/summaries';

declare module '@/core/store/appState' {
  interface AppState {
    specs?: SpecsState;
    specsSlice?: SummariesState;
    attachSpec?: AttachSpecState;
  }
}

interface AllSpecsRequest {
  body?: SpecCriteria;
  options?: AllSpecsOptions;
}

export const catalogueFetches = ({ body = {}, options = {} }: AllSpecsRequest = {}): Action[] => [
  getManufacturersList(),
  getAllSpecifications(body, options),
  getVehicleTypes(),
  getEmissionStandards(),
  getAllConnectors(),
];

/** `getsManufacturers` counts only without `fetchOnLoad`, the arguments after it only with it. */
export function createSpecsModule(
  fetchOnLoad = true,
  getsManufacturers = false,
  getsHardware = false,
  listOptions: SpecsListOptions = {},
  removeInitialListItems = false,
  allSpecsRequest: AllSpecsRequest = {},
): FeatureModule {
  function initialActions(): Action[] {
    if (!fetchOnLoad) return getsManufacturers ? [getManufacturersList()] : [];
    return [
      ...(removeInitialListItems ? [] : [getSpecsList(listOptions)]),
      ...catalogueFetches(allSpecsRequest),
      ...(getsHardware ? [getHwConfigList({ pSize: 500 }), getHwPartList()] : []),
    ];
  }

  return {
    id: MODULE_IDS.SPECS_MODULE,
    reducerMap: { specs: specsReducer, specsSlice: summariesReducer },
    workers: [
      getSpecListSaga,
      ...catalogueWorkers,
      registerSpecsSaga,
      updateSpecsSaga,
      getSpecAttachDetachLogsSaga,
      vehicleSummaryMileageSaga,
      vehicleSpecModelSummarySaga,
      createSpecConfigSaga,
      getVehicleSpecDetailsSaga,
      getNormailzedSpecsByIdSaga,
      detachSpecSaga,
      attachSpecSaga,
    ],
    initialActions: initialActions(),
  };
}
