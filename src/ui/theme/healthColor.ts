import type { AppTheme } from './appTheme';

const HEALTH_ROLES = ['good', 'minor', 'major', 'critical'] as const;

/** The colour of a health or severity level from 0 to 3; anything else, the text "2" too, counts as good. */
export function getHealthColor({ colors }: AppTheme, level: unknown): string {
  const role = typeof level === 'number' ? HEALTH_ROLES[level] : undefined;
  return colors[role ?? 'good'];
}
