import { ALL_SUMMARY_FIELDS, useUserTypeFeatureConfig } from '@/core/config/useUserTypeFeatureConfig';

/** What the user's type may read of a finding. */
export function useVehicleHealthSummaryDataViewHook() {
  const { predictiveAlerts } = useUserTypeFeatureConfig();
  return { allowedFieldsSummary: predictiveAlerts?.summary?.allowed_fields ?? ALL_SUMMARY_FIELDS };
}
