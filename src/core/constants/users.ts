export const UserTypes = {
  SI: 'system_integrator',
  /** The operator's own staff. */
  MARSOLV: 'marsolv',
  CUSTOMER: 'customer',
  CUSTOMER_PARENT: 'customer_parent',
  OEM: 'oem',
  OEM_DEALER: 'oem_dealer',
} as const;

/** Users who work across several accounts, and so start at the account list. */
export const ParentUserTypes: readonly string[] = [
  UserTypes.MARSOLV,
  UserTypes.SI,
  UserTypes.CUSTOMER_PARENT,
  UserTypes.OEM,
  UserTypes.OEM_DEALER,
];

/** Types of accounts, not of users. */
export const onlyCustomersTypes: readonly string[] = [
  'direct',
  'indirect',
  'customer_parent',
  'customer_child',
];
