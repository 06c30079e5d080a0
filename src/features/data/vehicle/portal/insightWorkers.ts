/*
 * Answers the insight requests of the vehicle slice. Each worker calls one API and dispatches the
 * matching update action, with `SETTLED` and the data on success, or with the described failure
 * and an empty value. Because both ends dispatch the same action, the field leaves its waiting
 * state either way.
 */
import { getAddressAPI } from '@/core/geo/getAddress';
import { latest } from '@/core/store/workers';
import { failed } from '../failureText';
import { SETTLED } from '../state/initialSliceState';
import * as slice from '../state/vehicleSlice';
import { knownHours } from './engineHours';
import { getDtcHistoryByCodeAPI } from './getDtcHistoryByCode';
import {
  fetchEngineHourReading,
  fetchMileageWithLstFactors,
  getHealthAlgoLogsCount,
} from './insightRequests';

export const insightWorkers = [
  latest(slice.getVehicleDTCHistoryList, async ({ payload }, { dispatch, signal }) => {
    try {
      const { dtc_log } = await getDtcHistoryByCodeAPI(payload, signal);
      dispatch(slice.updateVehicleDTCHistoryList({ ...SETTLED, data: dtc_log }));
    } catch (failure) {
      const outcome = failed(failure, 'Error occured while getting DTC listing for fault code.');
      // Null sets a failed listing apart from one that was found empty.
      dispatch(slice.updateVehicleDTCHistoryList({ ...outcome, data: null }));
    }
  }),

  latest(slice.getVehicleCurrentAddress, async ({ payload: { lat, lng } }, { dispatch }) => {
    try {
      const { obj } = await getAddressAPI(lat, lng);
      dispatch(slice.updateVehicleCurrentAddress({ ...SETTLED, data: obj }));
    } catch (failure) {
      const outcome = failed(failure, 'Error occured while getting vehicle current address data.');
      dispatch(slice.updateVehicleCurrentAddress({ ...outcome, data: null }));
    }
  }),

  latest(slice.getVehicleAlgoLogsCount, async ({ payload }, { dispatch, signal }) => {
    try {
      const { status, result } = await getHealthAlgoLogsCount(payload, signal);
      // An answer with a code other than 200 counts as zero logs and not as a failure; so does a
      // 200 without a result.
      const data = status?.code === 200 ? (result ?? 0) : 0;
      dispatch(slice.updateVehicleHealthAlgoLogsCount({ ...SETTLED, data }));
    } catch (failure) {
      const outcome = failed(failure, 'error occured while getting the vehicle health algo logs count');
      dispatch(slice.updateVehicleHealthAlgoLogsCount({ ...outcome, data: 0 }));
    }
  }),

  latest(
    slice.getVehicleEngineHourValue,
    async ({ payload: { vId, startTime, endTime } }, { dispatch, signal }) => {
      // A moment without a reading counts as 0 hours.
      const readingAt = async (time: number) =>
        (await fetchEngineHourReading({ vId, time }, signal)).result?.value ?? 0;
      try {
        // The readings are fetched side by side, and if one fails the whole value fails.
        const [first, last] = await Promise.all([readingAt(startTime), readingAt(endTime)]);
        // Readings of 1200 and 1250 give 50. Readings of 1200 and 40 give a negative difference,
        // which `knownHours` turns into '--'.
        dispatch(slice.updateVehicleEngineHourValue({ ...SETTLED, value: knownHours(last - first) }));
      } catch (failure) {
        const outcome = failed(failure, 'Error occured while getting vehicle engine hour value.');
        dispatch(slice.updateVehicleEngineHourValue({ ...outcome, value: null }));
      }
    },
  ),

  latest(slice.getVehicleMileageWithLSTFactors, async ({ payload }, { dispatch, signal }) => {
    // Taken before the request so that success and failure both reach the entry of this format,
    // which the request case has set to waiting.
    const type = payload.format;
    try {
      const { result } = await fetchMileageWithLstFactors(payload, signal);
      dispatch(slice.updateVehiceMileageWithLSTFactors({ type, ...SETTLED, data: result ?? [] }));
    } catch (failure) {
      const outcome = failed(
        failure,
        `Error occured while getting vehicle mileage for ${type} with LST factors`,
      );
      dispatch(slice.updateVehiceMileageWithLSTFactors({ type, ...outcome, data: [] }));
    }
  }),
];
