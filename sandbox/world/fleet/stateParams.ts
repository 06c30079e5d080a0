/*
 * Turns a sighting into the readings on filter soot, drum and driving mode that go into a
 * vehicle's record. They rest on the last report, not on the moment asked about, and one that does
 * not apply comes out undefined.
 */
import { DAY } from './calendar';
import { drawBetween } from './draw';
import { hasDrivingModes, modeSpansIn } from './drivingModes';
import { drumStateOf, rounded } from './fixRecord';
import { TRAITS } from './segments';
import type { Sighting } from './sighting';
import { backFrom } from './timeline';

/** Percent of soot that each status of the filter stands for. */
const SOOT: readonly [number, number][] = [
  [15, 80],
  [100, 135],
  [140, 185],
  [190, 240],
];

function sootOf({ vehicle, sootStatus: status, state: { report } }: Sighting) {
  const range = status === undefined ? undefined : SOOT[status];
  // Drawn by vehicle and day, so reports of the same day agree on the value; status 2 gives 140 to
  // 185.
  return (
    range && {
      status,
      value: rounded(drawBetween(range, vehicle.key, 'soot', Math.floor(report.time / DAY)), 0),
      timestamp: report.time,
      slider_config: { active_regen_start: 100, max: 250, min: 0 },
    }
  );
}

function drumOf({ vehicle, state: { report } }: Sighting) {
  const value = drumStateOf(vehicle, report.runsEngine);
  if (!value) return undefined;
  // Walks back to the latest segment with the engine in the other state. Its end is when the
  // present state began.
  for (const { activity, end } of backFrom(vehicle, report.time)) {
    if (TRAITS[activity].runsEngine !== report.runsEngine) return { value, timestamp: end };
  }
}

function modeOf({ vehicle, state: { report } }: Sighting) {
  if (!hasDrivingModes(vehicle) || !report.runsEngine) return undefined;
  // A period leaves out its end, so the extra millisecond takes in the report's own moment.
  const span = modeSpansIn(vehicle, { from: report.time - DAY, to: report.time + 1 }).at(-1);
  return span && { mode_msg: span.mode };
}

export const stateParamsOf = (sighting: Sighting) => ({
  dpf_soot_loading: sootOf(sighting),
  rmc_status: drumOf(sighting),
  drevant_mode_meta: modeOf(sighting),
});
