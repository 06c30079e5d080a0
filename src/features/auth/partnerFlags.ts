/*
 * Exposes two build variant constants as PartnerFlags, fixed at load.
 */
import { isOrtexBuild, isZeltBuild } from '@/core/env/variants';
import type { PartnerFlags } from './types';

export const PARTNER_FLAGS: PartnerFlags = { isRudvalen: isOrtexBuild, isZelt: isZeltBuild };
