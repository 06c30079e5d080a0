import { type AccountFacts, chooseUnits, NO_ACCOUNT } from '@/core/units/accountUnits';
import { createConverters } from '@/core/units/converters';
import { createDisplayFormatter } from '@/core/units/displayFormatter';

/* For tests: the real units of an account that differs from a plain metric one in these facts. */

export const unitsFor = (facts?: Partial<AccountFacts>) =>
  createConverters(chooseUnits({ ...NO_ACCOUNT, ...facts }));

export const formatterFor = (facts?: Partial<AccountFacts>) =>
  createDisplayFormatter(unitsFor(facts), { ...NO_ACCOUNT, ...facts });
