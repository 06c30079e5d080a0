import { buildForBrowser } from '../buildForBrowser';
import { findInspector } from './findInspector';
import { type Outcome, oneOutcome } from './outcome';

/** Makes the build that the journeys will find ready; a failure throws. As a release, it must hold no inspector. */
export async function checkBrowserBuild(workers: number): Promise<Outcome> {
  return oneOutcome(findInspector(await buildForBrowser(workers)));
}
