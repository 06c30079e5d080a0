/*
 * Assembles the feature module that gives the store its specification state, its background
 * workers and its first requests. Callers choose through flags what gets fetched; the reducers and
 * workers are the same for each choice. The first actions are worked out once, while the module is
 * being created, and handed over as plain data, so nothing is dispatched here.
 */
import type { Action } from '@reduxjs/toolkit';
import type { FeatureModule } from '@/core/store/featureModule';
import { MODULE_IDS } from '@/core/store/moduleIds';
import { getSpecsList, type SpecsListOptions } from '@/features/data/specList/state/specList';
import { attachSpecSaga, detachSpecSaga, getSpecAttachDetachLogsSaga } from './portal/attachmentWorkers';
import type { AttachSpecState } from './portal/attachSpecSlice';
import { getNormailzedSpecsByIdSaga, getVehicleSpecDetailsSaga } from './portal/detailsWorkers';
import { createSpecConfigSaga, registerSpecsSaga, updateSpecsSaga } from './portal/saving';
import { type SummariesState, summariesReducer } from './portal/summariesState';
import { vehicleSpecModelSummarySaga, vehicleSummaryMileageSaga } from './portal/summariesWorkers';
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
import type { AllSpecsOptions, SpecCriteria } from './types';
import { catalogueWorkers } from './workers/catalogues';
import { getSpecListSaga } from './workers/list';

/**
 * Each key is optional because its state exists only once a reducer for it is registered. The
 * module below supplies reducers for `specs` and `specsSlice` but not for `attachSpec`, so readers
 * of that one must cope with undefined.
 */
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

/**
 * Omitted criteria and options become empty objects, so a bare call still yields all five
 * requests.
 */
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
    // With `fetchOnLoad` false, the result is the manufacturers request or nothing. With the
    // defaults it is six actions: the list and five catalogues. `getsHardware` makes it eight, and
    // `removeInitialListItems` takes one away.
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
