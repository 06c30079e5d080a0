/*
 * Loads a vehicle's daily figures into the slice: one worker for the brief overview with engine
 * hours and health, the other for a daily report on a span that the action names. The first
 * fetches its sources side by side, stores the engine hours, starts the fuel loss request and then
 * stores the rows. Failures end as an error message with the data cleared.
 */
import { isLocationOriginForBlueEnv } from '@/core/env/portal';
import { latest } from '@/core/store/workers';
import { failed } from '../failureText';
import { initialSliceState, SETTLED } from '../state/initialSliceState';
import * as slice from '../state/vehicleSlice';
import {
  type DailyRow,
  getBriefDailyReport,
  getVehicleDailyHealthLogs,
  getVehicleDailyReport,
} from './briefReportRequests';
import { sumEngineHours } from './engineHours';

/**
 * Copies each row and repeats its timestamp as time, leaving the answer untouched. Anything but a
 * list gives an empty one, so the sums and charts below need no check.
 */
const withTimes = (rows: DailyRow[] | undefined): DailyRow[] =>
  Array.isArray(rows) ? rows.map((row) => ({ ...row, time: row.timestamp })) : [];

export const briefReportWorkers = [
  latest(slice.getVehicleBriefData, async ({ payload }, { dispatch, getState, signal }) => {
    const { vId: vehicleId, getMeanMileage, minThreshold } = payload;
    // The span comes from the state, not from the action, and is read once before waiting. All
    // requests and the fuel loss thus cover the same days even if the state changes meanwhile.
    const { start, end } = (getState().vehicleSlice ?? initialSliceState).vehicleBriefData;
    const isBlue = isLocationOriginForBlueEnv();
    try {
      // A failed health or real-time request rejects the whole group and leads to the catch. A
      // failed brief request only gives undefined. Outside the blue environment the third place is
      // undefined without any request.
      const [health, brief, pipeline] = await Promise.all([
        getVehicleDailyHealthLogs(
          { vid: vehicleId, start_time: start, end_time: end, getDayWiseDtcHealthAlgoCount: true },
          signal,
        ),
        getBriefDailyReport({ vehicleId, start, end, getMeanMileage: true }, signal),
        isBlue ? getVehicleDailyReport({ vehicleId, start, end, getMeanMileage }, signal) : undefined,
      ]);
      const briefRows = withTimes(brief?.result);
      const pipelineRows = withTimes(pipeline?.result);
      dispatch(
        slice.updateVehicleEngineHourValue({
          ...SETTLED,
          value: sumEngineHours(briefRows),
          realTimeEngineHourSumValue: sumEngineHours(pipelineRows),
        }),
      );
      // Comes after the wait, so a rejected group starts no fuel loss request.
      dispatch(slice.getVehicleFuelLoss({ startTime: start, endTime: end, vehicleId, minThreshold }));
      if (!brief && !pipeline) return;
      dispatch(
        slice.updateVehicleBriefData({
          ...SETTLED,
          data: { reports: briefRows },
          realTimePipelineData: { reports: pipelineRows },
          healthChartData: health.result?.report_result,
        }),
      );
    } catch (failure) {
      const outcome = failed(failure, 'Error occured while getting vehicle six days report.');
      dispatch(slice.updateVehicleBriefData({ ...outcome, data: null, realTimePipelineData: null }));
    }
  }),

  latest(slice.getVehicleBriefDailyReport, async ({ payload: { vId, start, end } }, { dispatch, signal }) => {
    try {
      const answer = await getBriefDailyReport({ vehicleId: vId, start, end }, signal);
      if (answer)
        dispatch(
          slice.updateVehicleBriefDailyReport({ ...SETTLED, data: withTimes(answer.result?.[0]?.reports) }),
        );
    } catch (failure) {
      const outcome = failed(failure, 'Error occured while getting vehicle daily report data');
      dispatch(slice.updateVehicleBriefDailyReport({ ...outcome, data: null }));
    }
  }),
];
