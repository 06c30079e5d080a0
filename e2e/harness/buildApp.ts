import { buildForBrowser } from '../../scripts/buildForBrowser';

/** The workers, which start afterwards, find the build by this variable; whoever sets it brings a build along. */
export default async function buildApp(): Promise<void> {
  process.env.BROWSER_BUILD ??= await buildForBrowser();
}
