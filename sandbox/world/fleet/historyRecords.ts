import { draw } from './draw';
import { rounded, trackerRecordOf } from './fixRecord';
import { type Report, reportsBetween } from './reports';
import type { Vehicle } from './vehicles';

/** Share of the trackers that take two positions for each report. */
const SAMPLING_TWICE = 1 / 3;

const halfway = (from: Report, to: Report) => ({
  lat: rounded((from.lat + to.lat) / 2, 6),
  lng: rounded((from.lng + to.lng) / 2, 6),
});

/** The records of a vehicle's history from one moment up to, but not including, another. */
export function historyRecordsBetween(vehicle: Vehicle, from: number, to: number) {
  const samplesTwice = draw(vehicle.key, 'tracker') < SAMPLING_TWICE;
  return reportsBetween(vehicle, from, to).map((report, index, reports) => {
    const record = trackerRecordOf(vehicle, report);
    const before = reports[index - 1];
    if (!samplesTwice || !before?.speed || !report.speed) return record;
    return { ...record, multi_geo: [halfway(before, report), record.loc].map((geocode) => ({ geocode })) };
  });
}
