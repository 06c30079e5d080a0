import type { PartnerFlags } from '../types';

/** The back end expects these parameters with an "&" before each, right after the "?" too. */
export const getPartnerQuery = ({ isRudvalen, isZelt }: PartnerFlags) =>
  `${isRudvalen ? '&is_rudvalen=true' : ''}${isZelt ? '&is_zelt=true' : ''}`;
