/*
 * Gives the addresses of two logo images and the names of the three driving modes by manufacturer.
 */
import { ASSETS_URL } from '@/core/env/constants';

/**
 * No slash is added here, so ASSETS_URL has to end in one.
 */
export const DREVANT_URL = `${ASSETS_URL}logo/drevant.png`;
export const ORTEX_DREVANT_URL = `${ASSETS_URL}logo/rudvalen_drevant.png`;

type ModeLabels = Partial<Record<string, string>>;

const labels = (MODE_LIGHT: string, MODE_HEAVY: string, MODE_TURBO: string): ModeLabels => ({
  MODE_LIGHT,
  MODE_HEAVY,
  MODE_TURBO,
});

/**
 * Keys match exactly and are in lower case: a capitalised name, like an unknown one, gets the
 * default labels.
 */
const BY_MANUFACTURER = new Map([
  ['rudvalen', labels('Light', 'Heavy', 'Turbo')],
  ['tata', labels('Light', 'Medium', 'Heavy')],
  ['eicher', labels('Eco+', 'Eco', 'Power')],
]);

/** What a maker calls the three driving modes. */
export const getFuelSavingModes = (manufacturer = '') =>
  BY_MANUFACTURER.get(manufacturer) ?? labels('Light', 'Heavy', 'Power');
