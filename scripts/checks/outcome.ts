export interface Outcome {
  passed: number;
  failed: number;
  /** What a developer needs to mend the failures, and nothing else. */
  report: string;
}

/** The outcome of a check that counts as one: it failed when there is something to report. */
export const oneOutcome = (report: string): Outcome =>
  report ? { passed: 0, failed: 1, report } : { passed: 1, failed: 0, report };

/** The outcome of several such checks. */
export function countReports(reports: string[]): Outcome {
  const failures = reports.filter(Boolean);
  return { passed: reports.length - failures.length, failed: failures.length, report: failures.join('\n\n') };
}
