import { buildConfig } from '@/core/env/buildConfig';
import { UserTypes } from './users';

/** Parent accounts of the partner makers, as they stand in an account's `accounts_with_access`. */
export const { RUDVALEN_ID, ZELT_MOTORS_ID, VOZ_OEM_ID } = buildConfig;

/** Metres around a workshop that it serves when its account names no radius. */
export const OTV_RADIUS = 50_000;

/** Whether a request for specifications includes those of child accounts. */
export const getChildSpecsCondition = (presetCondition = false, accountType = '', otvSelected = false) =>
  presetCondition || accountType === UserTypes.OEM || accountType === UserTypes.OEM_DEALER || otvSelected;
