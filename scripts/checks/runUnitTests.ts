import { runTool } from '../runTool';
import { type Outcome, oneOutcome } from './outcome';
import { takeResults } from './takeResults';

interface JestResults {
  numPassedTests: number;
  numFailedTests: number;
  numRuntimeErrorTestSuites: number;
  testResults: { message: string }[];
}

/** Runs the tests whose path contains one of the `patterns`, or all. */
export async function runUnitTests(workers: number, patterns: string[] = []): Promise<Outcome> {
  const file = `.cache/jest-results-${process.pid}.json`;
  const options = [
    '--json',
    `--outputFile=${file}`,
    `--maxWorkers=${workers}`,
    '--passWithNoTests',
    // A worker grows with every file that it runs.
    '--workerIdleMemoryLimit=1GB',
    // Other checks run beside them, and a busy processor is no failure.
    '--testTimeout=60000',
  ];
  const { output } = await runTool('jest', [...options, ...patterns]);
  const results = takeResults<JestResults>(file);
  if (!results) return oneOutcome(output.trim() || 'The runner left no results.');
  return {
    passed: results.numPassedTests,
    failed: results.numFailedTests + results.numRuntimeErrorTestSuites,
    report: results.testResults
      .map(({ message }) => message)
      .join('\n')
      .trim(),
  };
}
