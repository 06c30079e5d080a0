import type { Alert } from '../world/fleet/alerts';
import type { RegionWorld } from '../world/regionWorld';
import { yesOrNo } from './vehicleScope';

/** An event counts as verified once the level that it left has held for this long. */
const VERIFIED_AFTER = 15 * 60_000;

export const isVerified = ({ end }: Alert, { clock }: RegionWorld): boolean =>
  clock.now() - end >= VERIFIED_AFTER;

/** Without them every event comes; `ignore=false` leaves out the ignored, `verified=true` those not yet verified. */
export const markFilters = { ignore: yesOrNo, verified: yesOrNo };

export const passesMarkFilters = (
  alert: Alert,
  { region, query }: { region: RegionWorld; query: { ignore?: string; verified?: string } },
): boolean =>
  !(query.ignore === 'false' && region.alertMarks.get(alert.id)?.ignore) &&
  (query.verified !== 'true' || isVerified(alert, region));
