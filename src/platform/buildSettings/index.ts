/*
 * Takes the settings from Expo's config, or an empty record without any.
 */
import Constants from 'expo-constants';
import type { BuildSettings } from './types';

export const buildSettings: BuildSettings = Constants.expoConfig?.extra?.settings ?? {};
