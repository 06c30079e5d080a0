import type { AppTheme } from './appTheme';
import { getHealthLevel } from './healthScore';

/** The colour of a health or severity level from 0 to 3; anything else, the text "2" too, counts as good. */
export const getHealthColor = ({ colors }: AppTheme, level: unknown): string =>
  colors[getHealthLevel(level) ?? 'good'];
