import { availableParallelism } from 'node:os';
import { checkBrowserBuild } from './checks/checkBrowserBuild';
import { checkCompiler } from './checks/checkCompiler';
import { checkImports } from './checks/checkImports';
import { checkLint } from './checks/checkLint';
import { checkNativeProjects } from './checks/checkNativeProjects';
import { checkPhoneBundle } from './checks/checkPhoneBundle';
import { checkTranslations } from './checks/checkTranslations';
import { checkTypes } from './checks/checkTypes';
import { type Outcome, oneOutcome } from './checks/outcome';
import { runJourneys } from './checks/runJourneys';
import { runUnitTests } from './checks/runUnitTests';
import { findChromium } from './findChromium';
import { UserError } from './UserError';
import { withLock } from './withLock';

/** Stages by name, in the order in which they run. */
type Lane = Record<string, () => Promise<Outcome>>;

/** Each of the two long lanes has half of the processor: with more workers than cores, waits run out. */
const WORKERS = Math.max(1, Math.floor(availableParallelism() / 2));

/** What must hold. The lanes run side by side; the last is over before the journeys begin. */
const LANES: Lane[] = [
  {
    'browser build': () => checkBrowserBuild(WORKERS),
    'browser journeys': () => runJourneys(WORKERS),
  },
  {
    'unit and component tests': () => runUnitTests(WORKERS),
    'Android bundle': () => checkPhoneBundle('android', WORKERS),
    'iOS bundle': () => checkPhoneBundle('ios', WORKERS),
    'native projects': () => checkNativeProjects(),
  },
  {
    imports: () => checkImports(),
    translations: () => checkTranslations(),
    'types for phones': () => checkTypes('tsconfig.json'),
    'types for browsers': () => checkTypes('tsconfig.web.json'),
    'types for tools': () => checkTypes('tsconfig.node.json'),
    'lint and format': () => checkLint(),
    'React Compiler': () => checkCompiler(),
  },
];

async function runStage(name: string, run: () => Promise<Outcome>): Promise<Outcome> {
  const start = Date.now();
  let outcome = await run().catch((error: Error) =>
    oneOutcome(error instanceof UserError ? error.message : (error.stack ?? error.message)),
  );
  if (outcome.passed + outcome.failed === 0) outcome = oneOutcome('Nothing was checked.');
  const { passed, failed, report } = outcome;
  const seconds = Math.round((Date.now() - start) / 1000);
  if (report) console.log(`\n${report}\n`);
  console.log(
    `${failed ? '✗' : '✓'} ${name}: ${failed ? `${failed} failed` : `${passed} passed`}, ${seconds} s`,
  );
  return outcome;
}

async function runLanes(isWanted: (stage: string) => boolean): Promise<Outcome[]> {
  const outcomes: Outcome[] = [];
  await Promise.all(
    LANES.map(async (lane) => {
      for (const [name, run] of Object.entries(lane))
        if (isWanted(name)) outcomes.push(await runStage(name, run));
    }),
  );
  return outcomes;
}

/** Runs all stages, or those with one of the given words in their name: npm test -- bundle types */
export async function main(words: string[]): Promise<void> {
  const stages = LANES.flatMap(Object.keys);
  const fits = (stage: string, word: string) => stage.toLowerCase().includes(word.toLowerCase());
  if (!words.every((word) => stages.some((stage) => fits(stage, word)))) {
    throw new UserError(`The stages are: ${stages.join(', ')}`);
  }
  findChromium();
  const outcomes = await (words.length > 0
    ? runLanes((stage) => words.some((word) => fits(stage, word)))
    : withLock('test', 'Waiting for another "npm test" on this machine.', () => runLanes(() => true)));
  const total = (count: 'passed' | 'failed') => outcomes.reduce((sum, outcome) => sum + outcome[count], 0);
  console.log(`\n${total('passed')} passed, ${total('failed')} failed`);
  if (total('failed') > 0) process.exitCode = 1;
}
