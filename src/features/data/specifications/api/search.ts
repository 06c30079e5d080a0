import { getConfig } from '@/core/config/configStore';
import { requireSuccess } from '@/core/http/envelope';
import { httpGet } from '@/core/http/httpGet';
import { withQuery } from '@/core/http/query';
import { addQueryParams } from '@/core/shared/addQueryParams';
import type { SpecsAnswer } from '@/features/data/specList/api/specs';
import type { Fields, SpecCriteria } from '../types';

export async function getSpecsPage(options: SpecCriteria, query: Fields) {
  const { baseUrl, token, accountId } = getConfig(options);
  const page = withQuery(`${baseUrl}specs/listV2?`, { psize: options.psize ?? 25, pnum: options.pnum ?? 1 });
  const url = new URL(page + (options.searchQuery ?? ''));
  for (const [key, value] of Object.entries(query)) addQueryParams(url, key, value);
  // The back end splits values at commas before it decodes them.
  const address = url.href.replaceAll('%2C', ',');
  return requireSuccess(await httpGet<SpecsAnswer>(address, { token, accountId, signal: options.signal }));
}

const RANGES = ['axle_ratio', 'year', 'peak_hp', 'fuel_capacity', 'engine_displacement'] as const;

export const getAllSpecificationsAPI = (criteria: SpecCriteria = {}) =>
  getSpecsPage(criteria, {
    use_textsearch: criteria.use_textsearch,
    sort: criteria.sort && `__lastupdatetime,${criteria.sort === 'desc' ? 'desc' : 'asc'}`,
    spec_manufacturer: criteria.manufacturer,
    vehicle_type: criteria.vehicleType,
    fuel_capacity: criteria.fuel_capacity,
    fuel: criteria.fuelType,
    emmission_standard: criteria.emissionStandards,
    spec_id: criteria.spec_id,
    spec_model: criteria.display_model,
    engine_type: criteria.engine_type,
    peak_hp: criteria.peak_hp,
    year: criteria.year,
    axle_ratio: criteria.axle_ratio,
    transmission: criteria.transmission,
    no_of_gears: criteria.no_of_gears,
    query: criteria.query,
    engine_displacement: criteria.engine_displacement,
    use_rangesearch: RANGES.some((field) => criteria[field]) || undefined,
  });
