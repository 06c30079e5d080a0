/*
 * Shows how the level in a vehicle's fuel or AdBlue tank went over a period, together with the
 * alerts about that tank, and lets an alert be marked as ignored. Both histories are collected in
 * the same way and differ in the alert types they take and in the keys of the answer. The marks
 * are kept in the region by alert id, apart from the alerts themselves.
 */
import { z } from 'zod';
import { aboutAlert } from '../requests/aboutAlert';
import { aboutVehicle } from '../requests/aboutVehicle';
import { isVerified, markFilters, passesMarkFilters } from '../requests/markFilters';
import { periodOf } from '../requests/periodOf';
import { get, noQuery, post, type SignedInCall } from '../server/endpoint';
import { ok } from '../server/envelope';
import { alertsBetween } from '../world/fleet/alerts';
import { entityRecordOf } from '../world/fleet/entityRecord';
import { rounded } from '../world/fleet/fixRecord';
import { levelReportsOf } from '../world/fleet/levelReports';
import { adblueOdoOf, litresOf, metresOf } from '../world/fleet/tankFacts';
import type { Vehicle } from '../world/fleet/vehicles';

/**
 * An alert shows up in the fuel history just when its type is listed here.
 */
const FUEL_EVENTS = ['fuel_bhara', 'fuel_chori', 'venting', 'fuel_sensor_open'];
const ADBLUE_EVENTS = ['def_bhara', 'def_chori'];

/** Without it the ignored events come too. */
const ignore = z.literal('false').optional();

function historyOf(
  vehicle: Vehicle,
  types: readonly string[],
  call: SignedInCall<{ ignore?: 'false' }, undefined>,
) {
  const { region, params } = call;
  // Read once, so that the period and the alerts are cut off at the same moment.
  const now = region.clock.now();
  const period = periodOf(params, now);
  // The order of the keys matters: alert_type has to follow the spread to blank the value that the
  // details may bring, and undefined then drops it from the JSON.
  const events = alertsBetween(vehicle, period.from, period.to, now)
    .filter((alert) => types.includes(alert.type) && passesMarkFilters(alert, call))
    .map((alert) => ({
      is_verified: isVerified(alert, region),
      ...entityRecordOf(alert, region).entity_details,
      alert_type: undefined,
    }));
  return { reports: levelReportsOf(vehicle, period), events };
}

/**
 * Builds an endpoint that differs from its sibling in its path and in the part of the mark it
 * writes.
 */
const ignoring = (path: string, markOf: (isIgnored: boolean) => object) =>
  post(
    path,
    noQuery,
    z.strictObject({ is_ignored: z.boolean(), reason: z.string().min(1) }),
    aboutAlert(({ id }, { region: { alertMarks }, body }) => {
      // Merged over the earlier marks, so that the two kinds of ignoring don't wipe each other
      // out: { ignore: true } stays when ignore_prob_variation is set later.
      alertMarks.set(id, { ...alertMarks.get(id), ...markOf(body.is_ignored) });
      return ok({});
    }),
  );

export const tankEndpoints = [
  get(
    'fuel/infoV2/:vid/:from/:to/',
    z.strictObject({ testIndex: z.literal('true'), ...markFilters, ignore }),
    aboutVehicle((vehicle, call) => {
      const { reports, events } = historyOf(vehicle, FUEL_EVENTS, call);
      // Levels are turned into litres for this vehicle, and the odometer into metres.
      const result = reports.map((report) => ({
        time: report.time,
        odo: metresOf(report),
        engine_hours: rounded(report.engineHours),
        fuel_level: litresOf(vehicle, report.fuel),
      }));
      return ok({ result, fuel_alerts: events });
    }),
  ),
  get(
    'adblue/info/:vid/:from/:to/',
    z.strictObject({ ignore }),
    aboutVehicle((vehicle, call) => {
      // A vehicle without this tank gets the usual shape with empty lists, so clients needn't
      // treat it apart.
      if (!vehicle.adblueTank) return ok({ result: { levels: [], alerts: { logs: [] } } });
      const { reports, events } = historyOf(vehicle, ADBLUE_EVENTS, call);
      // The same reports as for fuel, but under shorter keys and with an odometer figure of their
      // own.
      const levels = reports.map((report) => ({
        t: report.time,
        odo: adblueOdoOf(vehicle, report),
        l: rounded(report.adblue),
      }));
      return ok({ result: { levels, alerts: { logs: events } } });
    }),
  ),
  ignoring('v2/alertlog/:id/ignore', (isIgnored) => ({ ignore: isIgnored })),
  ignoring('v2/alertlog/probablevariation/:id/ignore', (isIgnored) => ({
    ignore_prob_variation: { ignore: isIgnored },
  })),
];
