import { isOrtexBuild, isZeltBuild } from '@/core/env/variants';
import type { PartnerFlags } from './types';

/** The partners' builds share most of what sets them apart from the operator's. */
export const isPartnerBuild = isOrtexBuild || isZeltBuild;

export const PARTNER_FLAGS: PartnerFlags = { isRudvalen: isOrtexBuild, isZelt: isZeltBuild };
