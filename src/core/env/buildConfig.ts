/*
 * Resolves the build's settings once, on first import, for its importers to share.
 */
import { buildSettings } from '@/platform/buildSettings';
import { readSettings } from './settings';

export const buildConfig = readSettings(buildSettings);
