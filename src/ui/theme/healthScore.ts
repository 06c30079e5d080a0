import type { ColorRole } from './appTheme';

const LEVELS = ['good', 'minor', 'major', 'critical'] as const;

/** The name of a vehicle's health score from 0 to 3, which is also the role of its colour. */
export const getHealthLevel = (score: unknown) => (typeof score === 'number' ? LEVELS[score] : undefined);

export const getHealthText = (score: unknown) => getHealthLevel(score)?.toUpperCase() ?? 'N/A';

/** Grey for a vehicle whose health isn't known, where `getHealthColor` would call it good. */
export const getHealthScoreRole = (score: unknown): ColorRole => getHealthLevel(score) ?? 'offline';
