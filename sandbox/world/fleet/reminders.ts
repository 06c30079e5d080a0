import { stateAt } from './states';
import type { Vehicle } from './vehicles';

/** `every` is the kilometres from one service to the next. */
const TASKS = [
  { task: 'engine_oil', name: 'Engine Oil Change', every: 40_000 },
  { task: 'brake_linings', name: 'Brake Linings', every: 60_000 },
  { task: 'tyre_rotation', name: 'Tyre Rotation', every: 25_000 },
];

/** Workshops are late: a service that nobody logs is done this many kilometres after it was due. */
const DONE_AFTER = 1500;
const DUE_WITHIN = 2000;

function statusOf(kmLeft: number) {
  if (kmLeft < 0) return 'over_due';
  return kmLeft < DUE_WITHIN ? 'due' : 'up_coming';
}

/** The next service of each kind by the odometer, past those that were logged, as the back end tells it. */
export function remindersOf(vehicle: Vehicle, now: number, isLogged: (reminderId: string) => boolean) {
  const { id, plate, owner, spec } = vehicle;
  const { odometer, engineHours } = stateAt(vehicle, now).report;
  const odo = Math.round(odometer);
  return TASKS.filter(({ task }) => task !== 'engine_oil' || spec.fuel.type !== 'ev').map(
    ({ task, name, every }) => {
      const idOf = (service: number) => `${id}-${task}-${service}`;
      let service = Math.ceil((odo - DONE_AFTER) / every);
      while (isLogged(idOf(service))) service += 1;
      const due = service * every;
      return {
        id: idOf(service),
        account_id: owner.id,
        accounts_with_access: vehicle.accountsWithAccess,
        entity_id: id,
        entity_type: 'vehicle',
        spec_id: spec.id,
        service_number: service,
        account_info: { name: owner.display_name },
        vehicle_info: { id, plate, tag: plate, odo, engine_hours: Math.round(engineHours * 10) / 10 },
        spec_info: { manufacturer: spec.manufacturer, model: spec.model },
        task_info: { name },
        status_info: { status: statusOf(due - odo) },
        due_info: { due_by_odo: due, km_left: due - odo },
      };
    },
  );
}
