import { ALL_SUMMARY_FIELDS, useUserTypeFeatureConfig } from '@/core/config/useUserTypeFeatureConfig';

/** What the user's type may see of fault codes. */
export function useIsDtcDataVisibityHook() {
  const { dtc } = useUserTypeFeatureConfig();
  return {
    isHistoryEnabled: dtc?.history?.is_enabled ?? true,
    isInactiveCodesEnabled: dtc?.inactive_codes?.is_enabled ?? true,
    allowedFields: dtc?.dtc_code_summary?.allowed_fields ?? ALL_SUMMARY_FIELDS,
  };
}
