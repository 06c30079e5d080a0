import { flatAction } from '@/core/store/flatAction';
import type { QueryTemplate } from '@/features/services/dashboardQuery/types';

/** Before a widget's id, the key under which the operator's web portal saves its settings. The phone saves none. */
export const WIDGET_PERSIST_PREFIX = 'persisted-widget-config__';

/** Sets a local filter, and the widget is fetched again. */
export const setFilterValueInWidget = flatAction(
  'widget/SET_FILTER_VALUE',
  (key: string, value: unknown, widgetId: string) => ({ key, value, widgetId }),
);

export const setPagination = flatAction(
  'widget/SET_PAGINATION',
  (key: keyof Pick<QueryTemplate, 'pnum' | 'limit'>, value: number, widgetId: string) => ({
    key,
    value,
    widgetId,
  }),
);

export const removeData = flatAction('widget/REMOVE_DATA', (position: number, widgetId: string) => ({
  position,
  widgetId,
}));

export const addRemoveGroupByCriteria = flatAction(
  'widget/ADD_REMOVE_GROUP_BY_CRITERIA',
  (criteria: string, widgetId: string) => ({ criteria, widgetId }),
);

export const moveGroupByChip = flatAction(
  'widget/MOVE_GROUP_BY_CHIP',
  (sourceIndex: number, destinationIndex: number, widgetId: string) => ({
    sourceIndex,
    destinationIndex,
    widgetId,
  }),
);

export const setTooltipData = flatAction(
  'widget/SET_TOOLTIP_DATA',
  (widgetId: string, key: string, data: unknown) => ({ widgetId, key, data }),
);
