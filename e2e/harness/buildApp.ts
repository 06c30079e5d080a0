import { buildForBrowser } from '../../scripts/buildForBrowser';

/** The workers, which start afterwards, find the build by this variable. */
export default function buildApp(): void {
  process.env.BROWSER_BUILD = buildForBrowser();
}
