import { stateAt } from './states';
import type { Vehicle } from './vehicles';

/** Kilometres from one service to the next. */
const TASKS = { engine_oil: 40_000, brake_linings: 60_000, tyre_rotation: 25_000 };

/** Workshops are late: a service is done this many kilometres after it was due. */
const DONE_AFTER = 1500;
const DUE_WITHIN = 2000;

function statusOf(kmLeft: number) {
  if (kmLeft < 0) return 'over_due';
  return kmLeft < DUE_WITHIN ? 'due' : 'up_coming';
}

/** The next service of each kind by the odometer, in the form in which the back end tells it. */
export function remindersOf(vehicle: Vehicle, now: number) {
  const { id, plate, owner, spec } = vehicle;
  const odo = Math.round(stateAt(vehicle, now).report.odometer);
  return Object.entries(TASKS)
    .filter(([name]) => name !== 'engine_oil' || spec.fuel.type !== 'ev')
    .map(([name, every]) => {
      const due = Math.ceil((odo - DONE_AFTER) / every) * every;
      return {
        id: `${id}-${name}-${due}`,
        account_info: { name: owner.display_name },
        vehicle_info: { id, tag: plate, odo },
        spec_info: { model: spec.model },
        task_info: { name },
        status_info: { status: statusOf(due - odo) },
        due_info: { due_by_odo: due, km_left: due - odo },
      };
    });
}
