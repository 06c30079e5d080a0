/*
 * Builds the configs of widgets that show how much an account uses the app: a score, a daily bar
 * chart and two pies. The queries hold placeholders such as '<currentAccountId>' and '<timeRange>'
 * in place of values, and the configs name the filters they follow. The score and the bars come
 * from functions, as they take the account as a local filter, while the pies are constants.
 */
import { onlyCustomersTypes } from '@/core/constants/users';
import type { ChartType, WidgetConfig } from '@/features/shared/widgets/types';
import { ACCOUNT_AND_PERIOD, type AccountId, toLocalFilters } from './scope';

/** The back end names a column without an alias by its function and its path. */
export const SCORE_COLUMN = 'avg-daily_engagement_level.level';

/**
 * The selected column has no alias, so its value comes under SCORE_COLUMN; giving it one would
 * break what reads that key. Different windows need a widgetId each, as a widget keeps its first
 * query.
 */
export const getAggregateScoreConfig = (
  currentAccountId: AccountId,
  startTime: number,
  endTime: number,
  widgetId = 'customer-engagement/aggregate-score-summary',
  chartType: ChartType = 'stat',
): WidgetConfig => ({
  widgetId,
  chartType,
  title: 'Aggregate Engagement Score',
  chartProps: { dontRound: true },
  menuEnabled: false,
  globalFilters: ACCOUNT_AND_PERIOD,
  localFilters: toLocalFilters({ currentAccountId, startTime, endTime }),
  query: {
    filter: [
      {
        'daily_engagement_level.timestamp': '<timeRange>',
        // In small letters here, unlike in the account list.
        'account.stage': ['live', 'poc', 'paid_pilot'],
        'account.type': onlyCustomersTypes,
        'account.id': '<currentAccountId>',
      },
    ],
    select: { 'daily_engagement_level.level': { avg: true, round: 1 } },
  },
});

/**
 * Sorting and grouping go by the alias 'time', so it has to change in all three places at once.
 */
export const getDailyEngagementConfig = (currentAccountId: AccountId): WidgetConfig => ({
  widgetId: 'customer-engagement/daily-engagement-level',
  chartType: 'bar',
  title: 'Daily engagement level',
  showTitle: false,
  menuEnabled: false,
  globalFilters: ACCOUNT_AND_PERIOD,
  localFilters: toLocalFilters({ currentAccountId }),
  query: {
    filter: [
      {
        'daily_engagement_level.entity_type': 'account_id',
        'daily_engagement_level.entity_id': '<currentAccountId>',
        'daily_engagement_level.timestamp': '<timeRange>',
      },
    ],
    select: {
      'daily_engagement_level.level': { value: true, as: 'level' },
      'daily_engagement_level.entity_id': { value: true, as: 'account_id' },
      'daily_engagement_level.timestamp': { value: true, as: 'time' },
    },
    order_by: { time: 1 },
    group_by: ['time'],
  },
});

/**
 * The field decides what a slice stands for and has to be the same in select and group_by. The
 * largest counts come first, so a limit keeps those.
 */
const usagePie = (
  widgetId: string,
  title: string,
  field: 'page_group' | 'page',
  limit?: number,
): WidgetConfig => ({
  widgetId,
  title,
  chartType: 'pie',
  live: false,
  menuEnabled: false,
  percentEnabled: false,
  nFormatMarker: true,
  sliceSpace: 0,
  percentOnLegend: true,
  globalFilters: ['currentAccountId', 'accountId', 'startTime', 'endTime'],
  query: {
    filter: [{ 'usage_data.entity_id': '<currentAccountId>' }, { 'usage_data.timestamp': '<timeRange>' }],
    select: { 'usage_data.data': { count: { sum: true, as: 'count' }, [field]: true } },
    group_by: [`usage_data.data.${field}`],
    order_by: { count: -1 },
    limit,
  },
});

export const mostUsedCountWidgetId = 'app-customer-engagement/page_group-count';
export const mostUsedPagesWidgetId = 'app-customer-engagement/page_detail-count';

export const mostUsedFeaturesConfig = usagePie(mostUsedCountWidgetId, 'Most Used Features', 'page_group');
export const mostUsedPagesConfig = usagePie(mostUsedPagesWidgetId, 'Most Used Pages', 'page', 10);
