import type { RegionWorld } from '../regionWorld';
import type { Alert } from './alerts';
import { driverAt, driversOf } from './drivers';
import { healthRecordOf, SEVERITY_WORDS, sentenceOf } from './healthRecord';
import { addressOf } from './roads';

/** Alerts whose own record tells in seconds what the alert tables tell in milliseconds. */
const TOLD_IN_SECONDS = new Set(['stoppage', 'unscheduled_driving', 'over_speed']);

const times = (factor: number, value: unknown) => (typeof value === 'number' ? value * factor : undefined);

/** The facts under the names and in the units of an alert's own record, where those aren't the tables'. */
function figuresOf({ type, facts }: Alert) {
  const { idletime, ...others } = facts;
  const km = facts.distance_covered ?? facts.total_km_travelled;
  return {
    ...others,
    idle_time: idletime,
    // A camera tells it among its own values.
    duration: facts.alert_values
      ? undefined
      : times(TOLD_IN_SECONDS.has(type) ? 1 / 1000 : 1, facts.duration ?? facts.dur),
    max_speed: facts.max_speed ?? facts.high_speed,
    distance: facts.distance ?? times(1000, km),
    ...(type === 'geofence' && {
      action: facts.motion,
      fence_name: facts.motion === 'exit' ? facts.source_zone : facts.target_zone,
    }),
    ...(type === 'def_low_level' && { def_level: facts.amount }),
  };
}

/** A gas account's alerts say themselves how they are to be counted. */
function gasConfigOf({ spec, owner }: Alert['vehicle']) {
  const { account_type, ng_unit } = owner.config.ui;
  return ['cng', 'lng'].includes(spec.fuel.type)
    ? { ng_type: spec.fuel.type, account_type, ng_unit }
    : undefined;
}

function subjectOf({ fault, finding, time }: Alert) {
  if (fault) return { dtc_info: [fault], dtcs: [fault] };
  if (!finding) return {};
  const { algos } = healthRecordOf(finding, time);
  return {
    algo_name: finding.check.key,
    alerts: sentenceOf(finding),
    severity: SEVERITY_WORDS[finding.severity],
    alerts_meta: [{ name: finding.check.key, ...algos }],
  };
}

/** What a link to an alert, a fault code or a health finding stands for. */
export function entityRecordOf(alert: Alert, { alertMarks }: Pick<RegionWorld, 'alertMarks'>) {
  const { id, type, vehicle, time, lat, lng } = alert;
  return {
    entity_id: id,
    entity_details: {
      id,
      type,
      alert_type: type,
      vehicle_id: vehicle.id,
      vehicle_tag: vehicle.plate,
      plate: vehicle.plate,
      manufacturer: vehicle.spec.manufacturer,
      vehicle_manufacturer: vehicle.spec.manufacturer,
      vehicle_model: vehicle.spec.model,
      account_id: vehicle.owner.id,
      account_display_name: vehicle.owner.display_name,
      timestamp: time,
      location: { lat, lng },
      address: addressOf(alert),
      driver_ids: driversOf(vehicle).map((driver) => driver.id),
      active_driver: driverAt(vehicle, time)?.id,
      ng_config: gasConfigOf(vehicle),
      ...figuresOf(alert),
      ...alertMarks.get(id),
      ...subjectOf(alert),
    },
  };
}
