import { endOfDay, startOfDay, subDays } from 'date-fns';
import { StyleSheet, View } from 'react-native';
import type { VisitRow } from '@/features/customers/visits/types';
import { userActivityQuery, userActivityWidgetId } from '@/features/customers/visits/userActivityQuery';
import { useFilterValues } from '@/features/shared/filters/hooks/useFilterValues';
import { Widget } from '@/features/shared/widgets/components/Widget';
import type { WidgetConfig } from '@/features/shared/widgets/types';
import { CheckinCard, CheckinPlaceholder } from './CheckinCard';

const FOLLOWED = ['accountIds', 'intUserIds'] as const;

const styles = StyleSheet.create({ fill: { flex: 1 }, cards: { paddingBottom: 12 } });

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
    { filterKey: 'startTime', style: 'none', defaultValue: startOfDay(subDays(Date.now(), 7)).getTime() },
    { filterKey: 'endTime', style: 'none', defaultValue: endOfDay(Date.now()).getTime() },
  ],
};

/** Unticking the last option leaves an empty list, which is no condition. */
const ifChosen = (ids: string[] | null | undefined) => (ids?.length ? ids : undefined);

export function ActivityList() {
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
