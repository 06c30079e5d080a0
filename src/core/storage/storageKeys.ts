/** What the phone keeps from one start to the next. Phones in use hold these names, so none may change. */
export const STORAGE_KEYS = {
  TOKEN: 'UserToken',
  USER: 'User',
  LOGIN_TIME: 'UserTokenDate',
  /** Of the region that was chosen on this phone. */
  BASE_URL: 'baseUrl',
  LANGUAGE: 'language',
  EXISTING_USERS: 'existing-users',
  SUBSCRIPTION_LAST_VISIBLE: 'subscriptionLastVisible',
  /** Is read, and never written. */
  CURRENT_ACCOUNT: 'CurrentAccount',
  DAY_COUNT: 'dayCount',
  SCROLL_COUNT: 'scrollCount',
  UNVERIFIED_DRIVERS_VIEW_TYPE: 'unverifiedDriversViewType',
} as const;

/** Those that belong to one person: they leave the phone with the session. */
export const PERSON_KEYS = [
  STORAGE_KEYS.TOKEN,
  STORAGE_KEYS.USER,
  STORAGE_KEYS.LOGIN_TIME,
  STORAGE_KEYS.SUBSCRIPTION_LAST_VISIBLE,
  STORAGE_KEYS.DAY_COUNT,
  STORAGE_KEYS.SCROLL_COUNT,
];
