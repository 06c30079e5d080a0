import type { AppTheme } from '@/ui/theme/appTheme';
import { getHealthLevel } from '@/ui/theme/healthScore';

/** The scale of all findings and fault codes; a status is the place of its step. */
const STEPS = [
  { value: 'good', textStyle: { good: true } },
  { value: 'minor', textStyle: { minor: true } },
  { value: 'major', textStyle: { major: true } },
  { value: 'critical', textStyle: { danger: true } },
] as const;

export const healthIcons = ['check-circle', 'alert', 'alert', 'alert-circle'] as const;

interface SeverityStep {
  value: (typeof STEPS)[number]['value'];
  color: string;
  textStyle: Partial<Record<'good' | 'minor' | 'major' | 'danger', true>>;
}

export function healthColorsGenerator(theme: AppTheme): SeverityStep[];
export function healthColorsGenerator(theme: AppTheme, status: number): SeverityStep | undefined;
export function healthColorsGenerator(
  { colors }: AppTheme,
  status?: number,
): SeverityStep[] | SeverityStep | undefined {
  const steps = STEPS.map((step) => ({ ...step, color: colors[step.value] }));
  return status === undefined ? steps : steps[status];
}

/** The word for a status; empty for whatever is no step of the scale. */
export const getHealthSeverity = (status: unknown) => getHealthLevel(status) ?? '';

/** The same, but an absent status counts as good. */
export const returnSeverity = (status: unknown = 0) => getHealthSeverity(status);

/** The status that a word in any case stands for; one beyond the scale for other words. */
export function getStatusOfWord(word: string | null | undefined): number {
  const status = STEPS.findIndex(({ value }) => value === word?.toLowerCase());
  return status < 0 ? STEPS.length : status;
}
