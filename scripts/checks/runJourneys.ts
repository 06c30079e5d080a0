import { readFileSync, rmSync } from 'node:fs';
import { runTool } from '../runTool';
import { type Outcome, oneOutcome } from './outcome';

interface PlaywrightResults {
  stats: { expected: number; unexpected: number; flaky: number };
  /** Errors outside any test, such as a file that doesn't load. */
  errors: unknown[];
}

/** Drives the browser build through its journeys. */
export async function runJourneys(workers: number): Promise<Outcome> {
  const file = `.cache/journey-results-${process.pid}.json`;
  const { succeeded, output } = await runTool(
    'playwright',
    ['test', '--config=e2e', '--reporter=dot,json', `--workers=${workers}`],
    { PLAYWRIGHT_JSON_OUTPUT_FILE: file },
  );
  let results: PlaywrightResults;
  try {
    results = JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return oneOutcome(output);
  } finally {
    rmSync(file, { force: true });
  }
  const { expected, unexpected, flaky } = results.stats;
  return {
    passed: expected,
    failed: unexpected + flaky + results.errors.length,
    report: succeeded ? '' : output.trim(),
  };
}
