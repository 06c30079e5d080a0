/*
 * Lists the visits of a period in a Widget, narrowed by accounts and users. The two id filters
 * come from the shared filter values and are passed as props, while the period lives in the
 * widget's own filters in the store. useDefaultPeriod moves that period along with the day until
 * isPeriodPicked is set there, as BottomDateBar does.
 */
import { endOfDay, startOfDay, subDays } from 'date-fns';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import type { VisitRow } from '@/features/customers/visits/types';
import { userActivityQuery, userActivityWidgetId } from '@/features/customers/visits/userActivityQuery';
import { useFilterValues } from '@/features/shared/filters/hooks/useFilterValues';
import { Widget } from '@/features/shared/widgets/components/Widget';
import { setWidgetFilters } from '@/features/shared/widgets/setWidgetFilters';
import type { WidgetConfig } from '@/features/shared/widgets/types';
import { useToday } from '@/ui/dates/useToday';
import { CheckinCard, CheckinPlaceholder } from './CheckinCard';

const FOLLOWED = ['accountIds', 'intUserIds'] as const;

const styles = StyleSheet.create({ fill: { flex: 1 }, cards: { paddingBottom: 12 } });

/**
 * Counts whole days in local time: at noon on the 15th it runs from 0:00 on the 8th to the last
 * millisecond of the 15th.
 */
const getLastSevenDays = (now: number) => ({
  startTime: startOfDay(subDays(now, 7)).getTime(),
  endTime: endOfDay(now).getTime(),
});
/**
 * Computed once, as the module loads. It also stands in for the stored endTime in useDefaultPeriod
 * when the store has none yet.
 */
const DEFAULT_PERIOD = getLastSevenDays(Date.now());

const userActivityConfig: WidgetConfig<VisitRow> = {
  widgetId: userActivityWidgetId,
  title: '',
  query: userActivityQuery,
  chartType: 'component-list',
  normalizingKey: 'id',
  emptyIconEnabled: true,
  pullToRefreshEnabled: true,
  RenderComponent: CheckinCard,
  PlaceholderComponent: CheckinPlaceholder,
  listProps: { contentContainerStyle: styles.cards },
  globalFilters: FOLLOWED,
  localFilters: [
    { filterKey: 'startTime', style: 'none', defaultValue: DEFAULT_PERIOD.startTime },
    { filterKey: 'endTime', style: 'none', defaultValue: DEFAULT_PERIOD.endTime },
  ],
};

/** Unticking the last option leaves an empty list, which is no condition. */
const ifChosen = (ids: string[] | null | undefined) => (ids?.length ? ids : undefined);

/** The widget keeps its first configuration for the app's run, so the default period is renewed beside it. */
function useDefaultPeriod() {
  const store = useStore<AppState>();
  const today = useToday();
  // A layout effect runs before the screen is painted, so an outdated period is replaced ahead of
  // that.
  useLayoutEffect(() => {
    // With the app loaded on the 15th and today now the 16th, the stored end differs from the new
    // one and the period is written again. On the same day the ends are equal and nothing is
    // written, which spares a needless change of filters.
    const { isPeriodPicked, endTime = DEFAULT_PERIOD.endTime } =
      store.getState().widgets?.[userActivityWidgetId]?.filters ?? {};
    const period = getLastSevenDays(today);
    if (!isPeriodPicked && endTime !== period.endTime) setWidgetFilters(store, userActivityWidgetId, period);
  }, [store, today]);
}

export function ActivityList() {
  useDefaultPeriod();
  const { accountIds, intUserIds } = useFilterValues(FOLLOWED);
  return (
    <View style={styles.fill}>
      <Widget
        config={userActivityConfig}
        filters={{ accountIds: ifChosen(accountIds), intUserIds: ifChosen(intUserIds) }}
      />
    </View>
  );
}
