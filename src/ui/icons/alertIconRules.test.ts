import { AppTheme } from '@/ui/theme/appTheme';
import { getIconColor, getIconName, getIconSize, isFuelTrimAlert } from './alertIconRules';
import type { AlertRecord } from './alertRecord';

const algorithm = (name: string, alert_msg?: string, health_status?: number): AlertRecord => ({
  alert_type: 'algo_output',
  alerts_meta: [{ name, alert_msg, health_status }],
});

test.each<[AlertRecord | undefined, string | undefined, large: number, small: number, color: string]>([
  [undefined, 'idling', 35, 30, 'error'],
  [{ alert_type: 7, type: null }, 'idling', 35, 30, 'error'],
  [{ alert_type: '', type: 'STOPPAGE' }, 'stoppage', 40, 32, 'error'],
  [{ alert_type: '' }, undefined, 35, 30, 'primary'],
  [{ type: 'Over Speed' }, 'alt-overspeed-3', 30, 26, 'error'],
  [{ type: 'diesel_particulate_filter' }, 'diesel_particulate_filter', 30, 25, 'primary'],
  [{ type: 'diesel particulate filter' }, 'diesel_particulate_filter', 35, 30, 'primary'],
  [{ alert_type: 'camera_inactive' }, undefined, 35, 30, 'primary'],
  [{ type: 'geofence', action: 'exit', motion: 'entry' }, 'geofence-circle-entry', 35, 30, 'primary'],
  [{ type: 'geofence', motion: 'exit' }, 'geofence-circle-exit', 35, 30, 'primary'],
  [{ type: 'geofence' }, 'GF-Other-geofence', 35, 30, 'primary'],
  [{ type: 'dtc', dtcs: [{ severity_level: 2 }] }, 'check_engine', 30, 20, 'major'],
  [{ type: 'dtc', dtcs: [{ severity_level: 0, severity: 3 }] }, 'check_engine', 30, 20, 'critical'],
  [{ type: 'dtc' }, 'check_engine', 30, 20, 'primary'],
  [{ type: 'algo_output', alerts_meta: [] }, 'check-engine-light', 30, 25, 'primary'],
  [algorithm('fuel_trim_analysis', 'Engine running critically rich', 3), 'major_rich', 35, 30, 'critical'],
  [algorithm('fuel_trim_analysis'), 'check-engine-light', 35, 30, 'good'],
  [algorithm('bat', 'Boost pressure low', 1), 'air-intake', 35, 30, 'minor'],
  [algorithm('bat', 'boost pressure low', 1), 'alt-voltage', 30, 25, 'minor'],
  [algorithm('ect', undefined, 9), 'alt-algo-output', 30, 25, 'good'],
])('%j shows as %s', (alert, name, large, small, role) => {
  expect(getIconName(alert)).toBe(name);
  expect([getIconSize(alert), getIconSize(alert, 'medium'), getIconSize(alert, 'small')]).toEqual([
    large,
    large,
    small,
  ]);
  expect(getIconColor(alert, AppTheme)).toBe(AppTheme.colors[role as 'error']);
});

test('any output about the fuel mixture makes a fuel-trim alert', () => {
  const alerts_meta = [{ name: 'bat' }, { name: 'fuel_trim_analysis' }];
  expect(isFuelTrimAlert({ alert_type: 'health', type: 'Algo_Output', alerts_meta })).toBe(true);
  expect(isFuelTrimAlert({ type: 'health', alerts_meta })).toBe(false);
});
