import { getSpecsPage } from '../api/search';
import type { Reading } from '../types';

export const getSpecsByIdsAPI = ({
  specIds,
  ...options
}: Reading & { pnum?: number; psize?: number; specIds?: readonly string[] }) =>
  getSpecsPage(options, { specs: specIds });
