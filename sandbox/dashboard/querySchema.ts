/*
 * Checks the body of a dashboard query and brings its shorthands into one form, so that later code
 * has fewer cases to tell apart. Strict objects refuse keys that they don't know instead of
 * ignoring them. The exported types describe the result, after transforms and defaults, not what a
 * client sends.
 */
import { z } from 'zod';

/** A placeholder that was not filled would quietly match nothing. */
const text = z.string().refine((value) => !/^<.*>$/.test(value), 'placeholder was not filled');
const plain = z.union([text, z.number(), z.boolean()]);
/** Times come as milliseconds or as ISO texts. */
const bound = z.union([z.number(), z.string().datetime({ offset: true }).transform(Date.parse)]).optional();

/**
 * A single value becomes a list of one, which leaves three forms: a list, null, or an object of
 * bounds and tests.
 */
const condition = z.union([
  plain.transform((value) => [value]),
  z.array(plain),
  z.null(),
  z.strictObject({
    gt: bound,
    gte: bound,
    lt: bound,
    lte: bound,
    not_null: z.literal(true).optional(),
    like: z.array(text).optional(),
    notIn: z.array(text).optional(),
  }),
]);

/**
 * Only true or absence passes; false is refused.
 */
const flag = z.literal(true).optional();
/**
 * A number gives the decimals, and true means none.
 */
const decimals = z.union([z.number().int().min(0), z.literal(true)]).optional();

const aggregation = z.strictObject({
  value: flag,
  geography: flag,
  sum: flag,
  count: flag,
  avg: flag,
  max: flag,
  per_time: z.literal('day').optional(),
  fill_gap: z.boolean().optional(),
  as: z.string().optional(),
  div: z.number().positive().optional(),
  round: decimals,
  time_format: z.literal('epoch').optional(),
  /** Of the driver whom the column names. */
  props: z.record(z.literal('driver.name'), z.strictObject({ value: flag, as: z.string() })).optional(),
});

/**
 * A bare true becomes an aggregation without flags, which is a plain value.
 */
const selection = z.union([z.literal(true).transform((): Aggregation => ({})), aggregation]);

/**
 * The params name two outputs, dividend first, and not columns.
 */
const seriesProperty = z.strictObject({
  name: z.string(),
  compute_type: z.literal('div'),
  round: decimals,
  params: z.tuple([z.string(), z.string()]),
});

/**
 * In select the strict aggregation is tried first; an object keyed by field names fails there and
 * is then read as the fields of a JSON column. An empty object passes as a plain selection. Pages
 * count from 1.
 */
export const querySchema = z.strictObject({
  category: z.enum(['timeseries', 'utilization', 'electric_efficiency']).optional(),
  report: z.enum(['default', 'fleet_statistics_summary', 'downsampled_efficiency']).optional(),
  filter: z.array(z.record(condition)).default([]),
  select: z.record(
    z.union([
      selection.transform((whole) => ({ whole })),
      // The fields of a JSON column.
      z.record(selection).transform((fields) => ({ fields })),
    ]),
  ),
  options: z.record(z.boolean()).optional(),
  group_by: z.array(z.string()).default([]),
  order_by: z.record(z.union([z.literal(1), z.literal(-1)])).default({}),
  limit: z.number().int().min(0).optional(),
  pnum: z.number().int().min(1).default(1),
  timeseries: z.boolean().optional(),
  pagination: z.boolean().optional(),
  is_alert_export: z.boolean().optional(),
  series: z
    .strictObject({
      ignore_non_series_props: z.boolean().optional(),
      series_info: z.array(z.strictObject({ property: seriesProperty })),
    })
    .optional(),
});

/**
 * Lists with a default, such as group_by, are present here even if the client left them out.
 */
export type Query = z.output<typeof querySchema>;
export type Condition = z.output<typeof condition>;
export type Aggregation = z.output<typeof aggregation>;
