import { runTool } from '../runTool';
import { type Outcome, oneOutcome } from './outcome';

/** What the tool says of a fault that it can mend by itself. */
const MENDABLE = /Formatter would have printed|Safe fix:/;

export async function checkLint(folders = ['.']): Promise<Outcome> {
  const { succeeded, output } = await runTool('biome', [
    'check',
    '--diagnostic-level=warn',
    '--error-on-warnings',
    '--max-diagnostics=100',
    ...folders,
  ]);
  if (succeeded) return oneOutcome('');
  const advice = `Formatting is mended by: npx biome check --write ${folders.join(' ')}`;
  return oneOutcome(MENDABLE.test(output) ? `${output.trim()}\n\n${advice}` : output);
}
