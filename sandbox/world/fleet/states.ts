import { DAY } from './calendar';
import { lastReportIn, type Report } from './reports';
import { type Activity, type Segment, TRAITS } from './segments';
import { backFrom } from './timeline';
import type { Vehicle } from './vehicles';

export type Status =
  | 'MOVING'
  | 'IDLING'
  | 'STOPPED'
  | 'PARKED'
  | 'CHARGING'
  | 'NO_FIX'
  | 'OUT_OF_NETWORK'
  | 'OFFLINE'
  | 'ON'
  | 'OFF';

export interface VehicleState {
  status: Status;
  /** When the status began. */
  since: number;
  /** The last that was heard from the vehicle. */
  report: Report;
}

const STATUSES: Record<Activity, Status> = {
  driving: 'MOVING',
  speeding: 'MOVING',
  crawling: 'MOVING',
  freerunning: 'MOVING',
  idling: 'IDLING',
  // A status goes by speed and engine alone.
  digging: 'IDLING',
  stopped: 'STOPPED',
  refuelling: 'STOPPED',
  refillingAdblue: 'STOPPED',
  charging: 'CHARGING',
  parked: 'PARKED',
  losingFuel: 'PARKED',
  venting: 'PARKED',
  losingAdblue: 'PARKED',
};

/** Of machines that work where they stand, only the engine is told. */
const tellsEngineOnly = ({ owner, spec }: Vehicle): boolean =>
  owner.config.ui.account_type === 'ce' || spec.vehicle_type === 'genset';

function statusIn(vehicle: Vehicle, { activity, signal }: Segment): Status {
  if (signal === 'lost') return 'OUT_OF_NETWORK';
  if (signal === 'noFix') return 'NO_FIX';
  if (tellsEngineOnly(vehicle)) return TRAITS[activity].runsEngine ? 'ON' : 'OFF';
  return STATUSES[activity];
}

/** A vehicle's status at a moment, and the last that was heard from it until then. */
export function stateAt(vehicle: Vehicle, time: number): VehicleState {
  let status: Status | undefined;
  let since = time;
  let report: Report | undefined;
  for (const segment of backFrom(vehicle, time)) {
    const statusThen = statusIn(vehicle, segment);
    status ??= statusThen;
    if (segment.signal !== 'lost') report ??= lastReportIn(segment, time);
    if (report && statusThen !== status) {
      const isLongGone = status === 'OUT_OF_NETWORK' && time - since > DAY;
      return { status: isLongGone ? 'OFFLINE' : status, since, report };
    }
    since = segment.start;
  }
  throw new Error(`${vehicle.id} was never heard from`);
}
