import { runTool } from '../runTool';
import { type Outcome, oneOutcome } from './outcome';
import { takeResults } from './takeResults';

interface PlaywrightResults {
  stats: { expected: number; unexpected: number; flaky: number };
  /** Errors outside any test, such as a file that doesn't load. */
  errors: unknown[];
}

/** Drives the browser build through its journeys. One that fails gets a second try; its first failure is printed. */
export async function runJourneys(workers: number): Promise<Outcome> {
  const file = `.cache/journey-results-${process.pid}.json`;
  const { succeeded, output } = await runTool(
    'playwright',
    ['test', '--config=e2e', '--reporter=dot,json', '--retries=1', `--workers=${workers}`],
    { PLAYWRIGHT_JSON_OUTPUT_FILE: file },
  );
  const results = takeResults<PlaywrightResults>(file);
  if (!results) return oneOutcome(output.trim() || 'The runner left no results.');
  const { expected, unexpected, flaky } = results.stats;
  return {
    passed: expected + flaky,
    failed: unexpected + results.errors.length,
    report: succeeded && flaky === 0 ? '' : output.trim(),
  };
}
