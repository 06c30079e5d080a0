import type { Bundle } from './Bundle';
import type { Phone } from './Phone';

/** Lines of a stack that say nothing: how the bundler loads modules, how React walks its tree, how this check goes on. */
const MACHINERY =
  /^\s+at .*(metro-runtime|metro-require|ReactFabric-prod|\/scheduler\/|@babel\/runtime|\(<anonymous>|node:|startPhoneBundle)/;
const LONGEST_STACK = 8;
const MOST_FAULTS = 5;
const MOST_CALLS = 8;
const MOST_TEXTS = 40;

const ADVICE =
  'The native side is made up. Where a library needs an answer of it, add a row to createExpo.ts or ' +
  'createNativeModules.ts in scripts/checks/startPhoneBundle/.';

// Not `instanceof`: the app has an `Error` of its own.
const readStack = (fault: unknown) =>
  typeof fault === 'object' && fault !== null && 'stack' in fault ? String(fault.stack) : String(fault);

export function describeFaults({ faults, unanswered, screen }: Phone, bundle: Bundle): string {
  const describe = (fault: unknown) =>
    readStack(fault)
      .replace(/(?:app:\/\/\/)?[\w.]+\.(?:js)?bundle:(\d+):(\d+)/g, (_, line, column) =>
        bundle.findSource(Number(line), Number(column)),
      )
      .split('\n')
      .filter((line) => !MACHINERY.test(line))
      .slice(0, LONGEST_STACK)
      .join('\n');
  const calls = [...unanswered].reverse().slice(0, MOST_CALLS);
  return [
    ...[...new Set(faults.map(describe))].slice(0, MOST_FAULTS),
    `On the screen: ${screen.readTexts().slice(0, MOST_TEXTS).join(' | ') || 'nothing'}`,
    `Native calls that had no answer, the last first: ${calls.join(', ') || 'none'}\n${ADVICE}`,
  ].join('\n\n');
}
