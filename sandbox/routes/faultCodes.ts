/*
 * Serves the catalogue of fault codes and the faults that vehicles raised, and lets staff describe
 * codes. The reading routes take faults from a period, a trip or the current sighting, and most
 * turn them into records with faultRecordOf. The two writing routes go through byStaff and change
 * the region's faultCatalogue, the same one that the catalogue search and the list of undescribed
 * faults consult.
 */
import { z } from 'zod';
import { aboutTrip } from '../requests/aboutTrip';
import { aboutVehicle } from '../requests/aboutVehicle';
import { matchesSearch } from '../requests/matchesSearch';
import { pageOf, pageQuery } from '../requests/paging';
import { periodOf } from '../requests/periodOf';
import { idList, isAmong, vehiclesAsked } from '../requests/vehiclesAsked';
import { type Answer, get, noQuery, post, type SignedInCall, signedIn } from '../server/endpoint';
import { fail, ok } from '../server/envelope';
import { isNamedBy } from '../world/faultCatalogue';
import { faultRecordOf, faultsRaisedIn } from '../world/fleet/faults';
import { Sighting } from '../world/fleet/sighting';

const truth = z.enum(['true', 'false']);
const text = z.string().min(1).optional();
const withFmi = { dtc_info_with_fmi: z.literal('true').optional() };
/**
 * A request that names no page gets page 1 with 20 rows.
 */
const anyPage = { pnum: pageQuery.pnum.default('1'), psize: pageQuery.psize.default('20') };

const infoQuery = z.strictObject({
  ...withFmi,
  ...anyPage,
  codes: z.string().min(1),
  man: z.string().regex(/^\w+$/).optional(),
  protocol: text,
  vehicle_id: text,
  emission_standard: z.string().regex(/^\w+$/).optional(),
  get_mapped_causes_and_symptoms: truth,
});

/**
 * Both query shapes are strict, and each requires a key that the other refuses: "codes" there,
 * "all" here. A request can therefore fit only one of them, and the handler tells them apart by
 * the presence of "codes".
 */
const catalogueQuery = z.strictObject({
  ...anyPage,
  all: z.literal('true'),
  ids: idList,
  niyam: idList,
  utpadak: idList,
  severity: idList,
  system: idList,
  subsystem: idList,
  sae: truth.optional(),
  emissions: idList,
});

/**
 * An fmi may come as number or text and is kept as text, so 3 and "3" mean the same, while dtc_mid
 * is made a number. Unknown keys are dropped rather than refused, which keeps an "id" in the body
 * of an update from overwriting the record's own.
 */
const description = z.object({
  code: z.string().min(1),
  fmi: z.union([z.string(), z.number()]).transform(String),
  dtc_mid: z.coerce.number(),
  tags: z.array(z.string()).optional(),
  severity_level: z.number().int().min(0).max(3),
  description: z.string().min(1),
  system: z.enum(['powertrain', 'body', 'chassis', 'user_network']).optional(),
  subsystem: text,
  symptoms: z.array(z.string()).optional(),
  causes: z.array(z.string()).optional(),
  manufacturer: text,
});

/**
 * The staff check runs inside signedIn because it needs the person of the session. For anybody
 * else the wrapped handler is not called.
 */
const byStaff = <Body>(answer: (call: SignedInCall<unknown, Body>) => Answer) =>
  signedIn<unknown, Body>((call) =>
    call.person.record.is_marsolv_user ? answer(call) : fail(403, 'Only staff may describe fault codes'),
  );

export const faultCodeEndpoints = [
  get(
    'dtc/listV2',
    z.union([infoQuery, catalogueQuery]),
    signedIn(({ region, query }) => {
      // In a search by codes, one of the comma-separated codes has to name the record. A record
      // bound to a manufacturer also needs the same "man", while one without a manufacturer fits
      // any. In a catalogue search all the lists must match together.
      const records = region.faultCatalogue.records.filter((record) =>
        'codes' in query
          ? query.codes.split(',').some((codeString) => isNamedBy(record, codeString)) &&
            (!record.manufacturer || record.manufacturer === query.man)
          : isAmong(query.ids, record.id) &&
            isAmong(query.niyam, record.code) &&
            isAmong(query.utpadak, record.manufacturer) &&
            isAmong(query.severity, record.severity_level) &&
            isAmong(query.system, record.system) &&
            isAmong(query.subsystem, record.subsystem),
      );
      const { page, paging } = pageOf(records, query);
      return ok({ dtcs: page, paging });
    }),
  ),

  get(
    'dtc/vehicle/:vid/history',
    z.strictObject({ ...pageQuery, ...withFmi, start_time: z.string(), end_time: z.string(), code: text }),
    aboutVehicle((vehicle, { region, query }) => {
      const now = region.clock.now();
      const rows = faultsRaisedIn(vehicle, periodOf({ from: query.start_time, to: query.end_time }, now))
        .map((fault) => {
          // Code and fmi are joined into one type, so code 100 with fmi 4 reads "100-4", and the
          // search below has to match that joined form. The numeric status is taken out of the
          // record to be replaced by a word.
          const { code, fmi, status, ...record } = faultRecordOf(fault, now);
          return { ...record, type: `${code}-${fmi}`, status: status ? 'active' : 'removed' };
        })
        .filter(({ type }) => matchesSearch(query.code ?? '*', type))
        .reverse();
      // Only the rows of the page are sent; the paging details are dropped here.
      return ok({ result: pageOf(rows, query).page });
    }),
  ),

  get(
    'trip/:id/dtcs',
    z.strictObject(withFmi),
    aboutTrip((trip, { region }) =>
      ok({
        dtcs: faultsRaisedIn(trip.vehicle, trip).map((fault) => faultRecordOf(fault, region.clock.now())),
      }),
    ),
  ),

  get(
    'aggregation/:code/:from/:to/vehicles',
    z.strictObject({ accounts_with_access: text, __read_from_secondary: z.literal('true').optional() }),
    signedIn((call) => {
      const period = periodOf(call.params, call.region.clock.now());
      // Returning an empty array from flatMap drops a vehicle that never had the code in the
      // period, so each count sent is at least 1.
      const result = vehiclesAsked(call).flatMap((vehicle) => {
        const count = faultsRaisedIn(vehicle, period).filter(({ info }) =>
          isNamedBy(info, call.params.code ?? ''),
        ).length;
        return count > 0 ? { vehicle_id: vehicle.id, vehicle_tag: vehicle.plate, count } : [];
      });
      return ok({ result });
    }),
  ),

  get(
    'vehicle/noinfodtc/list',
    z.strictObject({
      ...pageQuery,
      noinfodtc: z.literal('true'),
      additional_info: truth,
      lang: z.literal('en'),
      accId: idList,
      plate: text,
      codes: idList,
      mid: idList,
      status: idList,
      spec_manufacturer: idList,
      spec_ids: idList,
    }),
    signedIn((call) => {
      const { region, query } = call;
      const now = region.clock.now();
      const vehicles = vehiclesAsked(call)
        .filter(
          ({ owner, plate, spec }) =>
            isAmong(query.accId, owner.id) &&
            matchesSearch(query.plate ?? '*', plate) &&
            isAmong(query.spec_manufacturer, spec.manufacturer) &&
            isAmong(query.spec_ids, spec.id),
        )
        .flatMap((vehicle) => {
          // The catalogue is asked about the fault's own info, so this check comes before
          // faultRecordOf. The code, mid and status filters then compare with the fields of the
          // finished record.
          const no_info_dtcs = new Sighting(vehicle, now).health.faults
            .filter(({ info }) => !region.faultCatalogue.describes(info))
            .map((fault) => faultRecordOf(fault, now))
            .filter(
              ({ code, mid, status }) =>
                isAmong(query.codes, code) && isAmong(query.mid, mid) && isAmong(query.status, status),
            );
          // Vehicles with no fault left are dropped before the paging, so the pages count vehicles
          // and not faults.
          return no_info_dtcs.length > 0 ? { id: vehicle.id, tag: vehicle.plate, no_info_dtcs } : [];
        });
      const { page, paging } = pageOf(vehicles, query);
      return ok({ vehicles: page, paging });
    }),
  ),

  post(
    'dtc/info/create',
    noQuery,
    z.strictObject({ dtcsList: z.array(description).min(1) }),
    byStaff(({ region: { faultCatalogue }, body: { dtcsList } }) => {
      // The whole list is checked before anything is added, so one code that is already described
      // refuses the request and leaves the catalogue as it was.
      if (dtcsList.some((info) => faultCatalogue.describes(info)))
        return fail(409, 'This code has a description already');
      for (const info of dtcsList) faultCatalogue.add(info);
      return ok();
    }),
  ),

  post(
    'dtc/info/:id/update',
    noQuery,
    description.partial(),
    byStaff(({ region, params, body }) => {
      const record = region.faultCatalogue.records.find(({ id }) => id === params.id);
      // Object.assign changes the record that was found in place. Fields left out of the body keep
      // their values, since every field of the partial schema is optional.
      return record ? ok({ result: Object.assign(record, body) }) : fail(404, 'No such description');
    }),
  ),
];
