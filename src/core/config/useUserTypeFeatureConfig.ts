import type { FeatureSwitches } from '@/core/records/featureSwitches';
import { useConfig } from './ConfigProvider';

/** All that can be told of a fault code or a finding. */
export const ALL_SUMMARY_FIELDS: readonly string[] = ['description', 'symptoms', 'causes'];

const ON = { is_enabled: true };
const ALGORITHM = { graph: ON, results: ON };

const EVERYTHING: FeatureSwitches = {
  export_vehicles: ON,
  dtc: {
    inactive_codes: ON,
    allowed_faults: ['critical'],
    dtc_code_summary: { allowed_fields: ALL_SUMMARY_FIELDS },
    history: ON,
    dtc_code_info: ON,
  },
  predictive_alerts: { chart: ON, summary: { allowed_fields: ALL_SUMMARY_FIELDS } },
  obd_params: ON,
  daily_fuel_efficiency_report: ON,
  live_incidents: {
    allowed_incidents: [
      'device_disconnected',
      'device_connected',
      'predictive_alerts',
      'def_bhara',
      'def_chori',
      'def_low_level',
    ],
    exports: ON,
    status: ON,
  },
  // "etc" is how the back end spells "ect" here.
  algorithms: {
    fuel_trim_analysis: ALGORITHM,
    etc: ALGORITHM,
    bat: ALGORITHM,
    aid: ALGORITHM,
    dpf: ALGORITHM,
  },
  trips: {
    ...ON,
    allowed_fields: [
      'start_time',
      'end_time',
      'duration',
      'gps_distance',
      'odo_distance',
      'fuel_consumption',
    ],
  },
};

/** The switches of the user's type. An entry isn't merged with the default, so each reader has its own fallback. */
export function useUserTypeFeatureConfig() {
  const config = useConfig();
  const switches = config?.userTypeFeatureConfig?.[config.user?.type ?? ''] ?? EVERYTHING;
  return {
    exportVehicles: switches.export_vehicles,
    dtc: switches.dtc,
    predictiveAlerts: switches.predictive_alerts,
    obdParams: switches.obd_params,
    dailyFuelEfficiencyReport: switches.daily_fuel_efficiency_report,
    liveIncidents: switches.live_incidents,
    algorithms: switches.algorithms,
    trips: switches.trips,
  };
}
