import type { Action } from '@reduxjs/toolkit';
import { messageOf } from '@/core/http/failure';
import { normalizeSpecs } from '@/core/store/normalise';
import { latest, type Run } from '@/core/store/workers';
import { getSpecsListSuccess } from '@/features/data/specList/state/specList';
import * as api from '../api/catalogues';
import { getAllSpecificationsAPI } from '../api/search';
import { setSnackBar } from '../portal/formActions';
import * as actions from '../state/catalogues';

const HARDWARE_PART_QUERY = {
  select: {
    'ihw_component.marsolv_part_code': { value: true, as: 'Marsolv_part_code' },
    'ihw_component.description': { value: true, as: 'Description' },
    'live_ihw_component.last_purchase_price': { value: true, as: 'Last_purchase_price' },
    'live_ihw_component.avg_cost': { value: true, as: 'AvgCost' },
    'live_ihw_component.count': { value: true, as: 'main store count' },
  },
  filter: [{}, {}],
  options: {},
  order_by: {},
};

interface LookUp<Start, Found> {
  request: (action: Start, run: Run) => Promise<Found>;
  success: (found: Found) => Action;
  failed: (error: unknown) => Action;
  /** Its failure doesn't open the form's snackbar. */
  isQuiet?: boolean;
}

const lookUp = <Start extends Action, Found>(
  start: { match: (action: Action) => action is Start },
  { request, success, failed, isQuiet }: LookUp<Start, Found>,
) =>
  latest(start, async (action, run) => {
    try {
      run.dispatch(success(await request(action, run)));
    } catch (failure) {
      run.dispatch(failed(failure));
      if (!isQuiet) run.dispatch(setSnackBar(true, messageOf(failure) ?? 'Something went wrong', 'error'));
    }
  });

export const catalogueWorkers = [
  lookUp(actions.getHwConfigList, {
    request: ({ options = { is_aux: 'false' } }, { signal }) =>
      api.getHwConfigListAPI({ ...options, signal }),
    success: actions.getHwConfigListSuccess,
    failed: actions.getHwConfigListFailed,
  }),
  lookUp(actions.getHwPartList, {
    request: () => api.getHwPartListAPI({ body: HARDWARE_PART_QUERY }),
    success: actions.getHwPartListSuccess,
    failed: actions.getHwPartListFailed,
    isQuiet: true,
  }),
  lookUp(actions.getManufacturersList, {
    request: (_, { signal }) => api.getManufacturersListAPI({ psize: 200, signal }),
    success: actions.getManufacturersListSuccess,
    failed: actions.getManufacturersListFailed,
  }),
  lookUp(actions.getAllSpecifications, {
    async request({ body, options }, { dispatch, signal }) {
      const answer = await getAllSpecificationsAPI({ ...body, signal });
      if (!options?.normalize) return answer;
      const page = normalizeSpecs(answer);
      dispatch(getSpecsListSuccess(page, options.retainList ?? false));
      return page;
    },
    success: actions.getAllSpecificationsSuccess,
    failed: actions.getAllSpecificationsFailed,
  }),
  lookUp(actions.getVehicleTypes, {
    request: (_, { signal }) => api.getVehicleTypesAPI({ signal }),
    success: actions.getVehicleTypesSuccess,
    failed: actions.getVehicleTypesFailed,
  }),
  lookUp(actions.getEmissionStandards, {
    request: (_, { signal }) => api.getEmissionStandardsAPI({ signal }),
    success: actions.getEmissionStandardsSuccess,
    failed: actions.getEmissionStandardsFailed,
  }),
  lookUp(actions.getAllConnectors, {
    request: async (_, { signal }) => (await api.getAllConnectorsAPI({ signal })).result,
    success: actions.getAllConnectorsSuccess,
    failed: actions.getAllConnectorsFailed,
  }),
];
