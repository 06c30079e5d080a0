import { buildConfig } from '@/core/env/buildConfig';

/** A country's flag by its two letters; "eu" has one too. */
export const getFlag = (country: string) => ({
  uri: `${buildConfig.FLAGS_URL}w160/${country.toLowerCase()}.png`,
});
