import { runTool } from '../runTool';
import { type Outcome, oneOutcome } from './outcome';

export async function checkLint(folders = ['.']): Promise<Outcome> {
  const { succeeded, output } = await runTool('biome', [
    'check',
    '--diagnostic-level=warn',
    '--error-on-warnings',
    '--max-diagnostics=100',
    ...folders,
  ]);
  return oneOutcome(succeeded ? '' : output);
}
