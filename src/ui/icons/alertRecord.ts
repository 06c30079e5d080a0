import type { AppTheme } from '@/ui/theme/appTheme';
import { getHealthColor } from '@/ui/theme/healthColor';
import type { GlyphName } from './AppIcon';

/** What icons read of an alert; alerts, exceptions and notification settings each know a part of it. */
export interface AlertRecord {
  alert_type?: unknown;
  type?: unknown;
  /** Geofence alerts: "entry" or "exit". */
  action?: string | null;
  motion?: string | null;
  alerts_meta?: readonly (AlgorithmOutput | null)[] | null;
  dtcs?: readonly { severity_level?: number | null; severity?: number | null }[] | null;
}

interface AlgorithmOutput {
  name?: string | null;
  alert_msg?: string | null;
  health_status?: number | null;
}

/** The alert's type in lower case: "" when its fields are empty, nothing when neither is a text. */
export function alertTypeKey(alert: AlertRecord | null | undefined): string | undefined {
  const texts = [alert?.alert_type, alert?.type].filter((value) => typeof value === 'string');
  return texts.length > 0 ? (texts.find(Boolean) ?? '').toLowerCase() : undefined;
}

export function geofenceGlyph({ action, motion }: AlertRecord): GlyphName {
  if (action === 'entry' || motion === 'entry') return 'geofence-circle-entry';
  if (action === 'exit' || motion === 'exit') return 'geofence-circle-exit';
  return 'GF-Other-geofence';
}

export function faultCodeColor({ dtcs }: AlertRecord, theme: AppTheme): string {
  const first = dtcs?.[0];
  return first ? getHealthColor(theme, first.severity_level || first.severity) : theme.colors.primary;
}

export function algorithmColor({ alerts_meta }: AlertRecord, theme: AppTheme): string {
  const first = alerts_meta?.[0];
  return first ? getHealthColor(theme, first.health_status) : theme.colors.primary;
}
