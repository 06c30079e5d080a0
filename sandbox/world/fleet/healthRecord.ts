import type { CheckUp, Finding } from './health';

export const SEVERITY_WORDS = ['good', 'minor', 'major', 'critical'] as const;

export const sentenceOf = ({ check, severity }: Finding): string => (severity === 0 ? check.good : check.bad);

/** The result of one health algorithm, in the form in which the back end tells it. */
export function healthRecordOf(finding: Finding, time: number) {
  const { check, severity } = finding;
  const { unit, idealRange } = check;
  return {
    time,
    severity: SEVERITY_WORDS[severity],
    algos: {
      health_status: severity,
      [check.tellsMessage ? 'alert_msg' : 'alert']: sentenceOf(finding),
      symptoms: severity === 0 ? [] : check.symptoms,
      causes: severity === 0 ? [] : check.causes,
      values: {
        description: {
          curr_reading: { prefix: '', value: check.readings[severity], suffix: '', unit },
          ideal_range: idealRange,
          threshold: { prefix: '>', value: idealRange[0], suffix: '', unit },
          state_context: check.context ? [check.context] : [],
        },
      },
    },
  };
}

export const healthRecordsOf = ({ findings, time }: CheckUp) =>
  Object.fromEntries(findings.map((finding) => [finding.check.key, healthRecordOf(finding, time)]));
