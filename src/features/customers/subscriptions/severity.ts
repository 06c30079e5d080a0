/*
 * Ranks a severity: 1 to 3 count as due, 2 and 3 also as critical, and whatever isn't critical
 * gets the due colour.
 */
import type { BadgeInfoRecord } from '@/core/records/badgeInfo';
import type { AppTheme } from '@/ui/theme/appTheme';

export type Severity = BadgeInfoRecord['severity'];

export const isCritical = (severity: Severity) => severity === 2 || severity === 3;

export const checkIfSeverityDue = (severity: Severity) => severity === 1 || isCritical(severity);

export const getSeverityColor = (severity: Severity, colors: AppTheme['colors']) =>
  isCritical(severity) ? colors.critical : colors.due;
