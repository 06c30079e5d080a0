import type { CheckUp, Finding } from './health';
import type { Sighting } from './sighting';

export const SEVERITY_WORDS = ['good', 'minor', 'major', 'critical'] as const;

export const sentenceOf = ({ check, severity }: Finding): string => (severity === 0 ? check.good : check.bad);

/** The result of one health algorithm, in the form in which the back end tells it. */
export function healthRecordOf(
  finding: Finding,
  time: number,
  reading = finding.check.readings[finding.severity],
) {
  const { check, severity } = finding;
  const { unit, idealRange } = check;
  const threshold = { prefix: '>', value: idealRange[0], suffix: '', unit };
  return {
    time,
    severity: SEVERITY_WORDS[severity],
    algos: {
      health_status: severity,
      [check.tellsMessage ? 'alert_msg' : 'alert']: sentenceOf(finding),
      symptoms: severity === 0 ? [] : check.symptoms,
      causes: severity === 0 ? [] : check.causes,
      aid_dpf_bulletin: severity === 0 ? undefined : check.bulletin,
      values: {
        ri: check.context && { boost_minimum: threshold, fuel_rate: check.context },
        frp_type: check.key === 'frp' ? (severity === 0 ? 'good' : 'low') : undefined,
        description: {
          curr_reading: { prefix: '', value: reading, suffix: '', unit },
          ideal_range: idealRange,
          threshold,
          state_context: check.context ? [check.context] : [],
        },
      },
    },
  };
}

export const healthRecordsOf = ({ findings }: CheckUp) =>
  Object.fromEntries(findings.map((finding) => [finding.check.key, healthRecordOf(finding, finding.time)]));

/** MPa that the rail gains with each km/h. */
const PRESSURE_BY_SPEED = 1.2;

/** The rail pressure of the last report, which rises with the load. A failing pump reads as it did at the check-up. */
export function liveRailPressureOf({ health, state: { report } }: Sighting) {
  const finding = health.checkUp?.findings.find(({ check }) => check.key === 'frp');
  if (!finding) return undefined;
  const [idling, highest] = finding.check.idealRange;
  const healthy = Math.min(highest, idling + 5 + report.speed * PRESSURE_BY_SPEED);
  return healthRecordOf(finding, report.time, finding.severity === 0 ? healthy : undefined);
}
