/*
 * Serves read-only lists: specifications, the values that occur in them, and the fixed tables of
 * connectors and hardware configurations. CRITERIA drives the specification search from both
 * sides: its keys become the query parameters that are accepted, and its functions fetch the
 * values to compare, so a new entry is enough to add a filter. Makers, vehicle types and emission
 * standards are gathered from the region's specifications at each request and therefore follow any
 * change to them.
 */
import { z } from 'zod';
import { matchesSearch } from '../requests/matchesSearch';
import { pageOf, pageQuery } from '../requests/paging';
import { yes, yesOrNo } from '../requests/vehicleScope';
import { idList, isAmong } from '../requests/vehiclesAsked';
import { get, noQuery, signedIn } from '../server/endpoint';
import { ok } from '../server/envelope';
import { CONNECTORS, HARDWARE_CONFIGS } from '../world/hardware';
import type { RegionWorld } from '../world/regionWorld';
import type { SpecRecord } from '../world/specifications';

/**
 * The defaults are text because they are fed in before the page fields are parsed, just like
 * values from a URL.
 */
const optionalPage = { pnum: pageQuery.pnum.default('1'), psize: pageQuery.psize.default('25') };
const search = z.string().min(1).default('*');

/** The criteria of a search, each with the value of a specification that it is held against. */
const CRITERIA = {
  // Two names for the same test; a request that uses both must satisfy both.
  specs: ({ id }) => id,
  spec_id: ({ id }) => id,
  spec_manufacturer: ({ manufacturer }) => manufacturer,
  spec_model: ({ model }) => model,
  vehicle_type: ({ vehicle_type }) => vehicle_type,
  // A specification without fuel gives undefined, which is compared as the word "undefined" and so
  // doesn't match a fuel such as diesel.
  fuel: ({ fuel }) => fuel?.type,
  fuel_capacity: ({ tank_capacity }) => tank_capacity,
  emmission_standard: ({ emmission_standard }) => emmission_standard,
  engine_type: ({ engine_type }) => engine_type,
  engine_displacement: ({ cc }) => cc,
  peak_hp: ({ peak_hp }) => peak_hp,
  year: ({ year }) => year,
  axle_ratio: ({ axle_ratio }) => axle_ratio,
  transmission: ({ transmission }) => transmission,
  no_of_gears: ({ no_of_gears }) => no_of_gears,
} satisfies Record<string, (spec: SpecRecord) => unknown>;

/**
 * Each criterion becomes an optional text parameter that may not be empty, and any parameter not
 * listed is refused.
 */
const listQuery = z.strictObject({
  ...Object.fromEntries(Object.keys(CRITERIA).map((key) => [key, z.string().min(1).optional()])),
  pnum: pageQuery.pnum,
  // Whoever asks by ids asks for as many as they name, which may be none.
  psize: z.string().regex(/^\d+$/).transform(Number),
  query: search,
  sort: z.enum(['__lastupdatetime,asc', '__lastupdatetime,desc']).optional(),
  use_textsearch: yesOrNo,
  use_rangesearch: yes,
});

/**
 * Missing and other falsy values, such as an empty text or 0, are left out. Duplicates collapse
 * into the first one seen, but spellings that differ in case stay apart.
 */
const valuesOf = ({ specifications }: RegionWorld, field: string): string[] => [
  ...new Set(specifications.all.flatMap((spec) => (spec[field] ? String(spec[field]) : []))),
];

/** What specifications there are, and what they are made of. Every signed-in person may read these. */
export const specCatalogueEndpoints = [
  get(
    'specs/listV2',
    listQuery,
    signedIn(({ region, query }) => {
      // The criteria keys are computed, so the type of the query doesn't know them; this view
      // allows looking them up by name.
      const asked: Record<string, unknown> = query;
      // All criteria must hold, while within one any listed value will do. Both sides are compared
      // as lower-case text, so "Diesel" finds "diesel", and a number 60 is found by "60" but not
      // by "60.0".
      const found = region.specifications.all.filter(
        (spec) =>
          matchesSearch(query.query, spec.model, spec.manufacturer) &&
          Object.entries(CRITERIA).every(([key, valueIn]) =>
            isAmong(idList.parse(asked[key]?.toString().toLowerCase()), String(valueIn(spec)).toLowerCase()),
          ),
      );
      // No times are compared: the sort relies on the region's list running from oldest to newest
      // update. Reversing in place is harmless to that list because filter has made a new array.
      const { page, paging } = pageOf(query.sort?.endsWith('desc') ? found.reverse() : found, query);
      // Gathered from this page only, so the keys can differ from page to page.
      const keys = page.flatMap(({ additional_info }) => Object.keys(additional_info ?? {}));
      return ok({ specs: page, paging, additional_info_keys: [...new Set(keys)] });
    }),
  ),

  get(
    'manufacturers/listV2',
    z.strictObject({ psize: pageQuery.psize, query: search }),
    signedIn(({ region, query }) => {
      // The search comes before the cut, so psize limits the matches and not the names looked
      // through.
      const names = valuesOf(region, 'manufacturer').filter((name) => matchesSearch(query.query, name));
      return ok({ result: { Manufacturers: names.slice(0, query.psize).map((name) => ({ name })) } });
    }),
  ),

  get(
    'vehicle/vehicletypes',
    noQuery,
    signedIn(({ region }) =>
      ok({ result: Object.fromEntries(valuesOf(region, 'vehicle_type').map((type) => [type, type])) }),
    ),
  ),

  get(
    'vehicle/emissionstandards',
    noQuery,
    signedIn(({ region }) =>
      ok({
        result: valuesOf(region, 'emmission_standard').map((value) => ({
          display: value.toUpperCase(),
          value,
        })),
      }),
    ),
  ),

  get(
    'charging/connectors',
    z.strictObject(optionalPage),
    signedIn(({ query }) => {
      const { page, paging } = pageOf(CONNECTORS, query);
      return ok({ result: { data: page, paging } });
    }),
  ),

  get(
    'idevice/hwconfig/list',
    z.strictObject({ is_aux: yesOrNo, psize: optionalPage.psize }),
    signedIn(({ query }) => {
      // The query holds text and the table a boolean, so the boolean is turned into text; compared
      // directly they would never be equal. Without is_aux every configuration stays in.
      const found = HARDWARE_CONFIGS.filter(({ is_aux }) => !query.is_aux || query.is_aux === String(is_aux));
      // Cut to 25 when no psize is given.
      return ok({ result: found.slice(0, query.psize) });
    }),
  ),
];
