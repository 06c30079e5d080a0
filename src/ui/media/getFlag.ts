import { ASSETS_URL } from '@/core/env/constants';

/** A country's flag by its two letters; "eu" has one too. */
export const getFlag = (country: string) => ({
  uri: `${ASSETS_URL}flags/w160/${country.toLowerCase()}.png`,
});
