/*
 * Holds the reducers for the vehicle insights, mostly in pairs: the request case puts a field into
 * its waiting state, and the result case fills it once a worker has the answer. The helpers `asks`
 * and `stores` build the plain pairs; the written-out cases keep or merge part of the old state.
 * All of them change the draft and return nothing, as Immer rejects a reducer that changes its
 * draft and also returns another value.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import type { ReceivedVehicle } from '@/core/records/vehicle';
import type { DtcHistoryByCodeRequest } from '@/features/data/vehicle/portal/getDtcHistoryByCode';
import type {
  AlgoLogsCountRequest,
  BriefDailyReportRequest,
  BriefData,
  BriefDataRequest,
  FuelLossRequest,
  MileageFactorsRequest,
  NearbyList,
  Outcome,
  Period,
  VehicleSliceState as State,
} from '@/features/data/vehicle/types/insights';
import type { VehicleListQuery } from '@/features/data/vehicle/types/list';
import { PENDING, SETTLED, UNKNOWN_HOURS } from '../state/initialSliceState';

/** The case of a request: it lays these values over a field, and leaves its payload to a worker. */
const asks =
  <Request>() =>
  <Field extends keyof State>(field: Field, values: Partial<State[Field]>) =>
  (state: State, _: PayloadAction<Request>) =>
    void Object.assign(state[field], values);

/** The case of a result, which replaces a field whole. */
const stores =
  <Field extends keyof State>(field: Field) =>
  (state: State, { payload }: PayloadAction<State[Field]>) => {
    state[field] = payload;
  };

/**
 * Brings both accepted forms to one: ids in order, plus the vehicles by id.
 */
function toNearbyList(data: ReceivedVehicle[] | NearbyList): NearbyList {
  if (!Array.isArray(data)) {
    const { list, hashedVehicles } = data;
    // The two parts are only useful together, so if either is missing both become empty.
    return list && hashedVehicles ? { list, hashedVehicles } : { list: [], hashedVehicles: {} };
  }
  const entries = data.map((vehicle) => [vehicle.v_id ?? vehicle.id, vehicle] as const);
  // If an id occurs twice, the list keeps both entries while the lookup keeps the later vehicle.
  return { list: entries.map(([id]) => id), hashedVehicles: Object.fromEntries(entries) };
}

/** The vehicle slice's pairs of request and result. */
export const insightCases = {
  getVehicleAlgoLogsCount: asks<AlgoLogsCountRequest>()('updateVehicleHealthAlgoLogsCount', {
    ...PENDING,
    data: 0,
  }),
  updateVehicleHealthAlgoLogsCount: stores('updateVehicleHealthAlgoLogsCount'),

  getVehicleCurrentAddress: asks<{ lat: number; lng: number }>()('updateVehicleCurrentAddress', PENDING),
  updateVehicleCurrentAddress: stores('updateVehicleCurrentAddress'),

  getVehicleDTCHistoryList: asks<DtcHistoryByCodeRequest>()('updateVehicleDTCHistoryList', {
    ...PENDING,
    data: [],
  }),
  updateVehicleDTCHistoryList: stores('updateVehicleDTCHistoryList'),

  getVehicleEngineHourValue: asks<Period & { vId: string }>()('vehicleEngineHourValue', {
    ...PENDING,
    ...UNKNOWN_HOURS,
  }),
  updateVehicleEngineHourValue: stores('vehicleEngineHourValue'),

  getVehicleFuelLoss: asks<FuelLossRequest>()('vehicleFuelLoss', { ...PENDING, value: 0 }),
  updateVehicleFuelLoss: stores('vehicleFuelLoss'),

  getVehicleBriefDailyReport: asks<BriefDailyReportRequest>()('updateVehicleBriefDailyReport', {
    ...SETTLED,
    data: [],
  }),
  updateVehicleBriefDailyReport: stores('updateVehicleBriefDailyReport'),

  getVehicleBriefData: asks<BriefDataRequest>()('vehicleBriefData', {
    ...PENDING,
    data: {},
    realTimePipelineData: {},
  }),
  // The payload replaces the brief data, except for the date range. `start` and `end` are taken
  // from the state and written last, so a result can't move the range the user has chosen.
  updateVehicleBriefData(state: State, { payload }: PayloadAction<BriefData>) {
    const { start, end } = state.vehicleBriefData;
    state.vehicleBriefData = { ...payload, start, end };
  },
  updateVehicleBriefDataDateRange(
    state: State,
    { payload: { start, end } }: PayloadAction<{ start: number; end: number }>,
  ) {
    Object.assign(state.vehicleBriefData, { start, end });
  },

  // Results are kept by format, so a request resets its own entry and leaves those of other
  // formats alone.
  getVehicleMileageWithLSTFactors(state: State, { payload }: PayloadAction<MileageFactorsRequest>) {
    state.updateVehiceMileageWithLSTFactors[payload.format] = { ...PENDING, data: [] };
  },
  // `type` has to equal the `format` of the request, or the entry that is waiting would never be
  // settled. It serves as the key and is not stored in the entry.
  updateVehiceMileageWithLSTFactors(
    state: State,
    {
      payload: { type, ...result },
    }: PayloadAction<State['updateVehiceMileageWithLSTFactors'][string] & { type: string }>,
  ) {
    state.updateVehiceMileageWithLSTFactors[type] = result;
  },

  /** `vid` is the vehicle whose neighbours are wanted. */
  getNearbyVIdsForNearbyVehicleListSpecs: asks<VehicleListQuery & { vid?: string }>()('nearByVehicles', {
    ...PENDING,
    list: [],
    hashedVehicles: {},
  }),
  getNearByVehicleListSpecs: asks<{ vids: string }>()('nearByVehicles', PENDING),
  // Without `data` only the outcome changes and the known neighbours stay, because `Object.assign`
  // skips null and undefined. An empty array does count as data and empties the list.
  updateNearByVehicleList(
    state: State,
    {
      payload: { data, ...outcome },
    }: PayloadAction<Outcome & { data?: ReceivedVehicle[] | NearbyList | null }>,
  ) {
    Object.assign(state.nearByVehicles, outcome, data && toNearbyList(data));
  },
};
