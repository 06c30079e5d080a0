/*
 * Sends the first list request as soon as the user is known: account pages for a parent user,
 * vehicle pages for a user with an accountId. A missing user, a user without either role or id,
 * and the isBrismarInstaller variant send nothing.
 */
import { territoryOf } from '@/core/access/territory';
import { isParentUser } from '@/core/access/users';
import { isBrismarInstaller, isOrtexBuild } from '@/core/env/variants';
import type { UserRecord } from '@/core/records/user';
import { accountPages } from '@/features/data/accountList/api/accountList';
import { OPEN_STAGES } from '@/features/data/accountList/types';
import { homePages } from '@/features/data/vehicle/api/getVehicleList';
import { toListFilters } from '@/features/fleet/vehicleList/listFilters';
import { getListOptions } from '@/features/fleet/vehicleList/listOptions';

/** Asks for the first page as its list will when it is drawn: without filters, and before the account's settings. */
export function askForFirstCards(user: UserRecord | undefined): void {
  if (!user || isBrismarInstaller) return;
  if (isParentUser(user)) {
    accountPages.sendAhead({ stage: OPEN_STAGES, getCheckedInUser: true });
    return;
  }
  if (!user.accountId) return;
  // With an empty account and no own one, territoryOf returns false for each flag.
  const scope = {
    filters: toListFilters({}),
    accountId: user.accountId,
    territory: territoryOf({}, null),
    isOtvTab: false,
    accessAllVehicles: false,
  };
  // This isDpfEnabled equals what useIsDpfEnabled gives while the account's setting is absent.
  homePages.sendAhead({ ...getListOptions(scope, { isDpfEnabled: !isOrtexBuild }), lastLoc: true });
}
