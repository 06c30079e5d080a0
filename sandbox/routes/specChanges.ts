/*
 * Creates and changes specifications, attaches them to vehicles, and reports distance and fuel for
 * each. Attaching or detaching leaves the vehicle object alone and appends an entry to
 * specifications.changes, the list that the log route reads back; idOn tells which specification a
 * vehicle has. Everything but the report goes through forStaff. The report is for any signed-in
 * person, but counts only the vehicles open to them.
 */
import { z } from 'zod';
import { forStaff } from '../requests/forStaff';
import { periodOf } from '../requests/periodOf';
import { idList } from '../requests/vehiclesAsked';
import { get, noBody, noQuery, post, signedIn } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { vehiclesOpenTo } from '../world/access';
import { rounded } from '../world/fleet/fixRecord';
import { ratioOf, sumOf, totalsIn } from '../world/fleet/totals';

const text = z.string().min(1);

/** A specification may hold any further field, but ids are the back end's to give. */
const specBody = z
  .object({
    manufacturer: text,
    model: text,
    vehicle_type: text,
    fuel: z.object({ type: text }).optional(),
    id: z.undefined(),
    _id: z.undefined(),
  })
  .passthrough();

/**
 * The section and name decide what a value may be: anything for scale_params, a number or null for
 * the other two fuel_algo entries, and a wrapped boolean for allow_code_clear, which takes no
 * name.
 */
const configEntry = z.union([
  z.strictObject({ section: z.literal('fuel_algo'), name: z.literal('scale_params'), value: z.unknown() }),
  z.strictObject({
    section: z.literal('fuel_algo'),
    name: z.enum(['sensor_calibration_tank_capacity', 'consumption_reset_lower_bound']),
    value: z.number().nullable(),
  }),
  z.strictObject({ section: z.literal('allow_code_clear'), value: z.strictObject({ value: z.boolean() }) }),
]);

const noSuchSpec = () => fail(404, 'No such specification');
const conflict = (err: string) => ({ ...fail(409, err), err });

/**
 * Builds the route for either direction; did_attach sets both the check and what is recorded.
 */
const attachment = (step: string, did_attach: boolean) =>
  post(
    `vehicle/:vid/${step}/:id`,
    noQuery,
    noBody,
    forStaff(({ region: { vehicles, specifications, clock }, params, person }) => {
      const vehicle = vehicles.find(({ id }) => id === params.vid);
      const spec = specifications.find(params.id);
      if (!vehicle) return fail(404, 'No such vehicle');
      if (!spec) return noSuchSpec();
      // Refuses a step that would change nothing: attaching what is on the vehicle (true and true)
      // or detaching what isn't (false and false). Attaching over a different specification
      // passes, with no detaching needed first.
      if (did_attach === (specifications.idOn(vehicle) === spec.id)) {
        return conflict(did_attach ? 'It is attached already' : 'It is not attached to this vehicle');
      }
      // Entries are added at the end, which keeps the list oldest first; the log route depends on
      // this order.
      specifications.changes.push({
        vehicle_id: vehicle.id,
        spec_id: spec.id,
        did_attach,
        user: { email: person.record.email },
        timestamp: clock.now(),
      });
      return ok();
    }),
  );

/** Keeping specifications, and what their vehicles have done. */
export const specChangeEndpoints = [
  post(
    'specs/createV2',
    noQuery,
    specBody,
    forStaff(({ region: { specifications }, body }) => ({
      status: { code: 201, msg: 'Created' },
      specs: specifications.save({ ...body, id: specifications.nextId() }),
    })),
  ),

  post(
    'v2/specs/:id/update',
    noQuery,
    specBody.partial(),
    forStaff(({ region: { specifications }, params, body }) => {
      const spec = specifications.find(params.id);
      // Later spreads win: the body overrides the stored fields, and the id comes last so that it
      // can't change. A nested field such as fuel is replaced whole.
      return spec ? ok({ result: specifications.save({ ...spec, ...body, id: spec.id }) }) : noSuchSpec();
    }),
  ),

  post(
    'specs/config/createV2',
    noQuery,
    z.strictObject({ specification_id: text.optional(), configs: z.array(configEntry) }),
    forStaff(({ region: { specifications }, body: { specification_id, configs } }) => {
      const spec = specifications.find(specification_id);
      if (!spec) return noSuchSpec();
      // The configs sent replace the earlier ones, they aren't merged. The config id is derived
      // from the specification's, so it stays the same on every save: "a1" gives "config-a1".
      return ok({ result: specifications.save({ ...spec, spec_config_id: `config-${spec.id}`, configs }) });
    }),
  ),

  attachment('attachspecV2', true),
  attachment('detachspecV2', false),

  get(
    // Clients put this slash after the one that ends the base URL.
    '/vehicle/:vid/get_spec_attach_detach_logs',
    noQuery,
    forStaff(({ region, params }) => {
      // The filter makes a copy, so reversing it to put the newest first leaves the shared list in
      // order. An unknown vehicle gets an empty log, not an error.
      const logs = region.specifications.changes.filter(({ vehicle_id }) => vehicle_id === params.vid);
      return ok({ result: { logs: logs.reverse() } });
    }),
  ),

  get(
    'reports/model/:from/:to',
    z.strictObject({ spec_id: idList.refine((ids) => ids.length > 0) }),
    signedIn(({ region, person, params, query }) => {
      const period = periodOf(params, region.clock.now());
      // Worked out once and used for each specification asked about.
      const open = vehiclesOpenTo(person, region.vehicles);
      const result = query.spec_id.flatMap((spec_id) => {
        // A vehicle counts under the specification that idOn gives for it, with its totals for the
        // whole period.
        const totals = open
          .filter((vehicle) => region.specifications.idOn(vehicle) === spec_id)
          .map((vehicle) => totalsIn(vehicle, period));
        // A specification with no open vehicle is left out of the result, where it would otherwise
        // show as a row of zeros.
        if (totals.length === 0) return [];
        const km = sumOf(totals, (total) => total.km);
        // A vehicle whose fuel is unknown adds nothing here, though its distance is counted above.
        const fuel = sumOf(totals, (total) => total.fuel ?? 0);
        // Taken from the unrounded sums, not as an average over vehicles: 100 km on 10 and 300 km
        // on 20 make 400 over 30, about 13.3, where the average of 10 and 15 would be 12.5. It is
        // 0 when there is no ratio.
        const mileage = rounded(ratioOf(km, fuel) ?? 0);
        return { spec_id, total_distance: rounded(km), total_fuel: rounded(fuel), mileage };
      });
      return ok({ result });
    }),
  ),
];
