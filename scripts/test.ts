import { checkImports } from './checks/checkImports';
import { checkLint } from './checks/checkLint';
import { checkNativeProjects } from './checks/checkNativeProjects';
import { checkPhoneBundle } from './checks/checkPhoneBundle';
import { checkTypes } from './checks/checkTypes';
import { type Outcome, oneOutcome } from './checks/outcome';
import { runJourneys } from './checks/runJourneys';
import { runUnitTests } from './checks/runUnitTests';
import { findChromium } from './findChromium';

/** What must hold. The stages run side by side; the long ones share the processor's cores by their workers. */
const STAGES: Record<string, () => Promise<Outcome>> = {
  'types for phones': () => checkTypes('tsconfig.json'),
  'types for browsers': () => checkTypes('tsconfig.web.json'),
  'types for tools': () => checkTypes('tsconfig.node.json'),
  'lint and format': () => checkLint(),
  imports: () => checkImports(),
  'unit and component tests': () => runUnitTests(3),
  'Android bundle': () => checkPhoneBundle('android'),
  'iOS bundle': () => checkPhoneBundle('ios'),
  'native projects': () => checkNativeProjects(),
  'browser journeys': () => runJourneys(3),
};

async function runStage(name: string, run: () => Promise<Outcome>): Promise<Outcome> {
  const start = Date.now();
  let outcome = await run().catch((error: Error) => oneOutcome(error.stack ?? error.message));
  if (outcome.passed + outcome.failed === 0) outcome = oneOutcome('Nothing was checked.');
  const { passed, failed, report } = outcome;
  const seconds = Math.round((Date.now() - start) / 1000);
  if (report) console.log(`\n${report}\n`);
  console.log(
    `${failed ? '✗' : '✓'} ${name}: ${failed ? `${failed} failed` : `${passed} passed`}, ${seconds} s`,
  );
  return outcome;
}

export async function main(): Promise<void> {
  findChromium();
  const outcomes = await Promise.all(Object.entries(STAGES).map(([name, run]) => runStage(name, run)));
  const total = (count: 'passed' | 'failed') => outcomes.reduce((sum, outcome) => sum + outcome[count], 0);
  console.log(`\n${total('passed')} passed, ${total('failed')} failed`);
  if (total('failed') > 0) process.exitCode = 1;
}
