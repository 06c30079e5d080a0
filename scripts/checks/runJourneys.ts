import { runTool } from '../runTool';
import { findUnopenedScreens } from './findUnopenedScreens';
import { type Outcome, oneOutcome } from './outcome';
import { takeResults } from './takeResults';

/** A file or group of journeys. */
interface Suite {
  suites?: Suite[];
  specs?: { tests: { annotations: { type: string; description?: string }[] }[] }[];
}

interface PlaywrightResults extends Suite {
  stats: { expected: number; unexpected: number; flaky: number };
  /** Errors outside any test, such as a file that doesn't load. */
  errors: unknown[];
}

/** The harness notes the screens that each journey has opened. */
const listOpened = ({ suites = [], specs = [] }: Suite): string[] => [
  ...specs
    .flatMap(({ tests }) => tests.flatMap(({ annotations }) => annotations))
    .flatMap(({ type, description }) => (type === 'screen' && description ? description : [])),
  ...suites.flatMap(listOpened),
];

/**
 * Drives the browser build through its journeys, which must open every screen between them. One that fails gets a second
 * try; its first failure is printed.
 */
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
  const unopened = findUnopenedScreens(new Set(listOpened(results)));
  return {
    passed: expected + flaky,
    failed: unexpected + results.errors.length + unopened.length,
    report: [
      succeeded && flaky === 0 ? '' : output.trim(),
      ...unopened.map((name) => `No journey opens ${name}.`),
    ]
      .filter(Boolean)
      .join('\n'),
  };
}
