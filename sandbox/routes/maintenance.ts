/*
 * Keeps service tasks, the programs that combine them, and the log of services done, all in the
 * region's maintenance store. Handlers first settle which account is meant, from the body or from
 * the call, and look tasks and programs up under that account. Updates are assigned onto the
 * object found. Deletion has no endpoint here: deletePrograms checks the request and returns a
 * stage for the job endpoint to start.
 */
import { z } from 'zod';
import { pageOf, pageQuery } from '../requests/paging';
import { yes } from '../requests/vehicleScope';
import { idList, isAmong } from '../requests/vehiclesAsked';
import { get, noQuery, post, type SignedInCall, signedIn } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { Refusal } from '../server/refusal';
import { mayUse, vehiclesOpenTo } from '../world/access';
import type { JobStage } from '../world/jobs';
import type { Program } from '../world/maintenance';

/** By so many milliseconds a phone's clock may be ahead. */
const CLOCK_TOLERANCE = 5 * 60_000;

/**
 * Used for dates, meters and costs alike: 0 passes, while 12.5 and -1 are refused.
 */
const whole = z.number().int().nonnegative();
const historyEntry = z.strictObject({
  end_date: whole,
  complete_odo: whole,
  account_id: z.string(),
  accounts_with_access: z.array(z.string().min(1)),
  entity_id: z.string(),
  entity_type: z.literal('vehicle'),
  spec_id: z.string(),
  reminders_done: z.tuple([z.string()]),
  complete_engine_hours: whole,
  service_cost: z.strictObject({ value: whole, currency: z.string().regex(/^[A-Z]{3}$/) }),
  comment: z.string(),
});

// Not strict: clients post their forms whole.
const named = { name: z.string().min(1), description: z.string().optional() };
/**
 * Keys that the schema doesn't know are dropped, not refused, so surplus form fields never reach
 * the store.
 */
const task = z.object({ ...named, account_id: z.string() });
const program = z.object({
  ...named,
  entity_type: z.enum(['vehicle', 'genset']).default('vehicle'),
  task_ids: z.array(z.string()).min(1),
  subscribers: z.array(z.string().email()).default([]),
});
const deletion = z.strictObject({
  recipients: z.array(z.string().email()).min(1),
  definition_ids: z.array(z.string()).min(1),
  delete_history_logs: z.boolean().optional(),
  account_id: z.string(),
});

/** With its double quotes. */
const description = z.literal('"true"').optional();

type AnyCall = SignedInCall<unknown, unknown>;

/**
 * For requests whose body names no account. The account of the call goes before the person's own.
 */
const accountOf = ({ accountId, person }: AnyCall) => accountId ?? person.record.accountId;

/**
 * Has to run before an account id from a body is used, because the store is asked by account and
 * not by person. It throws, so callers have no result to check.
 */
function requireAccess({ person }: AnyCall, accountId: string) {
  if (!mayUse(person, accountId))
    throw new Refusal(403, 'the body names an account that is closed to the caller');
}

function requireSameId({ params }: AnyCall, id: string) {
  if (params.id !== id) throw new Refusal(400, 'path and body name different ids');
}

/**
 * Gives one message for each task id that the account doesn't hold, in the order sent, and an
 * empty list when all are known. Adding a program reports the whole list inside an ok answer with
 * valid: false; updating one fails with the first message.
 */
const errorsOf = (call: SignedInCall<unknown, Program>) =>
  call.body.task_ids
    .filter((id) => !call.region.maintenance.tasks.find(accountOf(call), id))
    .map((id) => `Unknown task "${id}"`);

/**
 * The input and the access are checked at once, while the caller still waits for an answer. The
 * removal itself sits in effect, and happens when the job's stage is carried out.
 */
export function deletePrograms(call: SignedInCall<unknown, { input: unknown }>): JobStage[] {
  const { data: input, error } = deletion.safeParse(call.body.input);
  if (!input) throw new Refusal(400, error.message);
  requireAccess(call, input.account_id);
  const { programs } = call.region.maintenance;
  // Ids that aren't found under the account are passed over in silence, so the job reports
  // "completed" even if none is left.
  const ids = input.definition_ids.filter((id) => programs.find(input.account_id, id));
  return [{ after: 0, effect: () => programs.remove(ids), tell: () => ({ status: 'completed' }) }];
}

export const maintenanceEndpoints = [
  post(
    'maintenanceHistory/add',
    noQuery,
    historyEntry,
    signedIn(({ region: { clock, maintenance, vehicles }, person, body }) => {
      // A phone that runs four minutes fast gets through; one that runs six minutes fast is
      // refused.
      if (body.end_date > clock.now() + CLOCK_TOLERANCE)
        throw new Refusal(400, 'the service lies in the future');
      const vehicle = vehiclesOpenTo(person, vehicles).find(({ id }) => id === body.entity_id);
      // A vehicle that wasn't found fails the first comparison, as undefined never equals the
      // required account_id. That is why the second can read the spec without a check of its own.
      if (vehicle?.owner.id !== body.account_id || vehicle.spec.id !== body.spec_id)
        throw new Refusal(403, 'no such vehicle is open to the caller');
      const [reminderId] = body.reminders_done;
      // Somebody else may have logged it since the list was fetched.
      if (!maintenance.remindersOf(vehicle).some(({ id }) => id === reminderId))
        return fail(409, 'This reminder is no longer open');
      // Keyed by reminder, so one reminder holds at most one log.
      maintenance.logs.set(reminderId, body);
      return ok({ result: body });
    }),
  ),

  post(
    'maintenanceTasks/add',
    noQuery,
    task,
    signedIn((call) => {
      requireAccess(call, call.body.account_id);
      return ok({ result: [call.region.maintenance.tasks.add(call.body.account_id, call.body)] });
    }),
  ),

  post(
    'maintenanceTasks/:id/update',
    noQuery,
    task.extend({ taskId: z.string() }),
    signedIn((call) => {
      // taskId is split off, or Object.assign would write it into the task as a field.
      const { taskId, ...fields } = call.body;
      requireSameId(call, taskId);
      requireAccess(call, fields.account_id);
      // Object.assign changes the object that find gives, and no save follows. A description
      // missing from the body leaves the old one standing.
      const held = call.region.maintenance.tasks.find(fields.account_id, taskId);
      return held ? ok({ result: Object.assign(held, fields) }) : fail(404, 'No such task');
    }),
  ),

  get(
    'maintenanceTasks/list',
    z.strictObject({ description, ids: idList }),
    signedIn((call) =>
      ok({
        result: call.region.maintenance.tasks
          .of(accountOf(call))
          .filter(({ _id }) => isAmong(call.query.ids, _id))
          .map((held) => ({ ...held, description: call.query.description && held.description })),
      }),
    ),
  ),

  post(
    'maintenanceDefinition/add',
    noQuery,
    program,
    signedIn((call) => {
      const errors = errorsOf(call);
      if (errors.length > 0) return ok({ result: { valid: false, errors } });
      const added = call.region.maintenance.programs.add(accountOf(call), call.body);
      return ok({ result: { valid: true, errors, ...added } });
    }),
  ),

  post(
    'maintenanceDefinition/:id/update',
    noQuery,
    program.extend({ programId: z.string() }),
    signedIn((call) => {
      // The schema's defaults apply to updates too, so clients have to send the whole program: a
      // body without subscribers leaves it with none.
      const { programId, ...fields } = call.body;
      requireSameId(call, programId);
      const held = call.region.maintenance.programs.find(accountOf(call), programId);
      if (!held) return fail(404, 'No such program');
      // The tasks are checked before the assignment, so a refused update leaves the program as it
      // was.
      const [error] = errorsOf(call);
      return error ? fail(400, error) : ok({ result: Object.assign(held, fields) });
    }),
  ),

  get(
    'maintenanceDefinition/list',
    z.strictObject({
      description,
      get_subscriber_info: yes,
      get_task_info: yes,
      pnum: pageQuery.pnum.default('1'),
      psize: pageQuery.psize.default('20'),
    }),
    signedIn((call) => {
      const { query, region } = call;
      const { programs, tasks } = region.maintenance;
      // Paging comes before the lookups below, so tasks and subscribers are sought just for the
      // programs on the page.
      const { page, paging } = pageOf(programs.of(accountOf(call)), query);
      // The spread makes a new object, so hiding the description doesn't touch the stored program.
      // Without its flag the field is undefined, and JSON leaves it out. A subscriber whom the
      // region doesn't know still appears, with an address but no name.
      const definitions = page.map((held) => ({
        ...held,
        id: held._id,
        description: query.description && held.description,
        task_info: query.get_task_info && held.task_ids.map((id) => tasks.find(held.account_id, id)),
        subscriber_info:
          query.get_subscriber_info &&
          held.subscribers.map((email) => ({ email, name: region.personByUsername(email)?.record.name })),
      }));
      return ok({ result: { definitions, paging } });
    }),
  ),
];
