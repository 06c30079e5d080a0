import { readFileSync, rmSync } from 'node:fs';
import { runTool } from '../runTool';
import { type Outcome, oneOutcome } from './outcome';

interface JestResults {
  numPassedTests: number;
  numFailedTests: number;
  numRuntimeErrorTestSuites: number;
  testResults: { message: string }[];
}

/** Runs the tests whose path contains `pattern`. */
export async function runUnitTests(workers: number, pattern = ''): Promise<Outcome> {
  const file = `.cache/jest-results-${process.pid}.json`;
  const options = [
    '--json',
    `--outputFile=${file}`,
    `--maxWorkers=${workers}`,
    '--passWithNoTests',
    // A worker grows with every file that it runs.
    '--workerIdleMemoryLimit=1GB',
    // Other checks run beside them, and a busy processor is no failure.
    '--testTimeout=30000',
  ];
  const { output } = await runTool('jest', pattern ? [...options, pattern] : options);
  let results: JestResults;
  try {
    results = JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return oneOutcome(output);
  } finally {
    rmSync(file, { force: true });
  }
  return {
    passed: results.numPassedTests,
    failed: results.numFailedTests + results.numRuntimeErrorTestSuites,
    report: results.testResults
      .map(({ message }) => message)
      .join('\n')
      .trim(),
  };
}
