import type { Alert } from './alerts';
import { healthRecordOf, SEVERITY_WORDS, sentenceOf } from './healthRecord';
import { addressOf } from './roads';

/** Alerts whose own record tells in seconds what the alert tables tell in milliseconds. */
const TOLD_IN_SECONDS = new Set(['stoppage', 'unscheduled_driving']);

function figuresOf({ type, facts }: Alert) {
  const { duration, idletime, ...others } = facts;
  if (typeof idletime === 'number') return { ...others, idle_time: idletime, duration: idletime };
  if (typeof duration === 'number' && TOLD_IN_SECONDS.has(type))
    return { ...others, duration: duration / 1000 };
  return facts;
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
export function entityRecordOf(alert: Alert) {
  const { id, type, vehicle, time, lat, lng } = alert;
  return {
    entity_id: id,
    entity_details: {
      id,
      type,
      alert_type: type,
      vehicle_id: vehicle.id,
      vehicle_tag: vehicle.plate,
      manufacturer: vehicle.spec.manufacturer,
      vehicle_model: vehicle.spec.model,
      account_id: vehicle.owner.id,
      account_display_name: vehicle.owner.display_name,
      timestamp: time,
      location: { lat, lng },
      address: addressOf(alert),
      ...figuresOf(alert),
      ...subjectOf(alert),
    },
  };
}
