/*
 * Splits a widget's grouping configuration for its record: `defaultValue` becomes
 * `groupByCriteria` and the remaining settings become `groupByConfig`. The listed settings go over
 * under their own names, with undefined for those not given.
 */
import type { WidgetConfig, WidgetSettings, WidgetState } from './types';

const COPIED = [
  'entity',
  'dataSource',
  'title',
  'localFilters',
  'globalFilters',
  'query',
  'chartType',
  'chartLibrary',
  'exportDataSource',
  'typographyProps',
  'defaultText',
  'level2key',
  'level1WidgetId',
  'level2CenterValue',
  'showBackButton',
  'timeseries',
] as const;

/** What a widget's record takes from its configuration. */
export function toRecordFields(
  config: WidgetSettings & Pick<WidgetConfig, 'groupByCriteria'>,
): Partial<WidgetState> {
  const { groupByCriteria = {}, persistedKeys = ['groupByCriteria'] } = config;
  // A plain list such as ['day'] leaves the criteria undefined and the config empty.
  const { defaultValue, ...groupByConfig } = Array.isArray(groupByCriteria) ? {} : groupByCriteria;
  return {
    ...Object.fromEntries(COPIED.map((key) => [key, config[key]])),
    groupByCriteria: defaultValue,
    groupByConfig,
    persistedKeys,
  };
}
