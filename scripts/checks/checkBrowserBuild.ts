import { buildForBrowser } from '../buildForBrowser';
import { type Outcome, oneOutcome } from './outcome';

/** Makes the build that the journeys will find ready; a failure throws. */
export async function checkBrowserBuild(workers: number): Promise<Outcome> {
  await buildForBrowser(workers);
  return oneOutcome('');
}
