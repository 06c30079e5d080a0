/*
 * Checks the flags of getOTV for the configured account and for one passed in. Each case first
 * puts an account into the config store, which getOTV reads for whatever its argument leaves out.
 */
import { setConfig } from '@/core/config/configStore';
import { RUDVALEN_ID, VOZ_OEM_ID, ZELT_MOTORS_ID } from '@/core/constants/partners';
import { getOTV, type TerritoryAccount } from './territory';

/**
 * Joins the names of the set flags in the order of territoryOf's returned object, so the expected
 * texts must follow that order.
 */
const flagsOf = (given?: TerritoryAccount) =>
  Object.entries(getOTV(given))
    .flatMap(([name, isSet]) => (isSet ? name : []))
    .join(' ');

test.each([
  [null, ''],
  [
    { type: 'oem_dealer', accounts_with_access: [RUDVALEN_ID] },
    'isParentRudvalen isParentOem isOemDealer isOTVAvailable isDealerOrServiceOrRccc',
  ],
  [
    { id: VOZ_OEM_ID, accounts_with_access: [VOZ_OEM_ID] },
    'isParentVOZ isParentOem isOemAccount isOTVAvailable',
  ],
  [{ accountId: VOZ_OEM_ID }, 'isOemAccount'],
  [
    { type: 'authorised_service_center', accounts_with_access: [RUDVALEN_ID] },
    'isParentRudvalen isParentOem isAsc makeOnlyOtvVisible isDealerOrServiceOrRccc',
  ],
  [
    { type: 'oem_dealer', accounts_with_access: [ZELT_MOTORS_ID] },
    'isParentZelt isOemDealer isDealerOrServiceOrRccc',
  ],
  [{ type: 'rudvalen_customer_care_center' }, 'isRccc isDealerOrServiceOrRccc'],
])('the account %j', (account, flags) => {
  setConfig({ account });
  expect(flagsOf()).toBe(flags);
});

test("another account is judged by its own facts, but for the third maker's network", () => {
  setConfig({ account: { type: 'oem_dealer', accounts_with_access: [RUDVALEN_ID] } });
  // The given list names VOZ_OEM_ID, but isParentVOZ looks at the configured account's list alone,
  // so it stays false.
  expect(flagsOf({ type: 'direct', accounts_with_access: [VOZ_OEM_ID] })).toBe('');
});
