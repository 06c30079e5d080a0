import { buildConfig } from '@/core/env/buildConfig';
import { ASSETS_URL } from '@/core/env/constants';
import { isOrtexBuild } from '@/core/env/variants';

export const { TERMS_URL } = buildConfig;
export const ORTEX_TERMS_URL = `${ASSETS_URL}terms-and-conditions/Website-Terms-and-Conditions.pdf`;

/** Each with the key of its label. */
export const LEGAL_DOCUMENTS = [
  { label: 'terms_and_condition', url: isOrtexBuild ? ORTEX_TERMS_URL : TERMS_URL },
  { label: 'privacy_policy', url: `${ASSETS_URL}tnc/marsolv-privacy-policy.pdf` },
  { label: 'refund_policy', url: buildConfig.REFUND_POLICY_URL },
] as const;
