/*
 * Shows a row of chips with the number of alerts per type and lets a tap choose the type for the
 * log. AlertCount puts the query and the scope into the counts widget, and Chips, rendered inside
 * that widget, reads the data and the fetching state back. The selection lives in the shared alert
 * filters rather than here, which is how the chips and the log stay in step.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import type { AppState } from '@/core/store/appState';
import { useAlertScope } from '@/features/monitoring/alerts/hooks/useAlertScope';
import { useAlertsFilters } from '@/features/monitoring/alerts/hooks/useAlertsFilters';
import { useWidgetFilters } from '@/features/monitoring/alerts/hooks/useWidgetFilters';
import { getCountConfig, getQuery } from '@/features/monitoring/alerts/list/countQuery';
import { ALL, transformData } from '@/features/monitoring/alerts/list/transformData';
import { COUNTS_WIDGET } from '@/features/monitoring/alerts/list/widgetIds';
import { setAlertsFilters } from '@/features/monitoring/alerts/state/actions';
import { Widget } from '@/features/shared/widgets/components/Widget';
import { useWidgetData } from '@/features/shared/widgets/hooks/useWidgetData';
import { useWidgetState } from '@/features/shared/widgets/hooks/useWidgetState';
import { setWidgetState } from '@/features/shared/widgets/state/actions';
import { CountPlaceholderList } from '@/ui/placeholders/CountPlaceholderList';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { CountChip } from './CountChip';

interface AlertCountProps {
  /** Only these are counted and listed. */
  alertTypes?: readonly string[];
}

/** How many alerts of each type there were; a tap narrows the log to one type. */
export function AlertCount({ alertTypes }: AlertCountProps) {
  const styles = useStyles();
  const store = useStore<AppState>();
  const scope = useAlertScope();
  useWidgetFilters(COUNTS_WIDGET, scope);

  // Without alertTypes only the query is set and the filters are left alone. With them, the
  // filters are narrowed to these types and emptied again on leaving. The array is a dependency,
  // so callers should pass a stable one: a new array on each render would clear and set the
  // filters every time.
  useEffect(() => {
    store.dispatch(setWidgetState({ query: getQuery(alertTypes) }, COUNTS_WIDGET));
    if (!alertTypes) return;
    store.dispatch(setAlertsFilters(alertTypes));
    // The void discards what dispatch returns, since an effect's cleanup should return nothing.
    return () => void store.dispatch(setAlertsFilters([]));
  }, [store, alertTypes]);

  return (
    <View style={styles.bar}>
      <Widget config={getCountConfig(alertTypes)}>
        <Chips alertTypes={alertTypes} />
      </Widget>
    </View>
  );
}

function Chips({ alertTypes }: AlertCountProps) {
  const styles = useStyles();
  const data = useWidgetData();
  const entries = transformData(data);
  // Before the widget has any state, it counts as fetching, so the placeholders show from the
  // first render.
  const isFetching = useWidgetState({ key: 'fetchingData' }) ?? true;
  const { selectedFilters, setSelectedFilters } = useAlertsFilters(alertTypes);
  // One chip can be marked at a time. With no filter, or with several, that is the one for all
  // alerts.
  const selected = selectedFilters.length === 1 ? selectedFilters[0] : ALL;

  // Placeholders appear only while there is a single entry. During a later fetch with more
  // entries, the chips stay in place instead of flickering.
  if (isFetching && entries.length === 1) return <CountPlaceholderList />;
  // Tapping the selected chip changes nothing, because the handler compares the labels first.
  return (
    <ScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {entries.map((entry) => (
        <CountChip
          key={entry.label}
          item={entry}
          isKnown={Boolean(data)}
          isSelected={entry.label === selected}
          onPress={() => entry.label !== selected && setSelectedFilters(entry.label)}
        />
      ))}
    </ScrollView>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  bar: {
    height: 50,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.border,
    backgroundColor: colors.background,
  },
  row: { alignItems: 'center', gap: 8, paddingHorizontal: 12 },
}));
