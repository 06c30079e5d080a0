export type MenuEntry =
  'Payment History' | 'Renew Subscriptions' | 'Enable/Disable Vehicles' | 'Cancel Subscriptions';

interface MenuViewer {
  /** A customer's admin, or the operator's staff. */
  isAdminOrOperator: boolean;
  canManageVehicles: boolean;
  /** As the account's first reminder says. */
  isCustomerStaff: boolean;
  /** The account may pay online and has something to renew. */
  canRenew: boolean;
}

/** The entries of the subscriptions' menu, which may be none; nothing for somebody who has no menu at all. */
export function getMenuEntries({
  isAdminOrOperator,
  canManageVehicles,
  isCustomerStaff,
  canRenew,
}: MenuViewer): MenuEntry[] | undefined {
  if (isCustomerStaff && !isAdminOrOperator && !canManageVehicles) return undefined;
  const entries: [MenuEntry, isOffered: boolean][] = [
    ['Payment History', isAdminOrOperator],
    ['Renew Subscriptions', canRenew && !isCustomerStaff],
    ['Enable/Disable Vehicles', canManageVehicles],
    ['Cancel Subscriptions', isAdminOrOperator],
  ];
  return entries.flatMap(([entry, isOffered]) => (isOffered ? entry : []));
}
