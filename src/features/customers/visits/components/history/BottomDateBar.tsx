/*
 * Shows the period by which a widget is filtered and lets the user change it, with the applied
 * filters above. It reads startTime and endTime from the store under widgetKey and writes a picked
 * range back under the same key, so the bar and the list need no props in common. The text and the
 * calendar icon open the same picker, which is given the current range.
 */
import { memo } from 'react';
import { Pressable, View } from 'react-native';
import { IconButton } from 'react-native-paper';
import { useStore } from 'react-redux';
import { navigate } from '@/core/navigation/navigation';
import type { AppState } from '@/core/store/appState';
import { AppliedFiltersBar } from '@/features/shared/filters/components/AppliedFiltersBar';
import type { FilterName } from '@/features/shared/filters/types';
import { useWidgetState } from '@/features/shared/widgets/hooks/useWidgetState';
import { setWidgetFilters } from '@/features/shared/widgets/setWidgetFilters';
import { useTranslation } from '@/i18n';
import type { DatePickerOptions } from '@/ui/datePicker/datePickerOptions';
import { useDatePicker } from '@/ui/datePicker/useDatePicker';
import { ConfigText } from '@/ui/text/ConfigText';
import { hasSameContent } from '@/ui/text/hasSameContent';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface Props extends Pick<DatePickerOptions, 'timeEnabled' | 'customTabEnabled' | 'futureDisabled'> {
  /** The widget whose period it shows and sets. */
  widgetKey: string;
  /**
   * Passed on to the filters screen as its parameter; when empty, the filter icon is left out.
   */
  filters?: readonly FilterName[];
}

/**
 * Anything but a number, such as a filter not yet set, becomes undefined, so the picker and the
 * text get a number or nothing.
 */
const asTime = (value: unknown) => (typeof value === 'number' ? value : undefined);

/** Under a list: its period, and the ways to another period and to its filters. */
export const BottomDateBar = memo(function BottomDateBar({ widgetKey, filters = [], ...options }: Props) {
  // hasSameContent decides on a redraw in place of memo's check by identity, under which a newly
  // made filters array would count as a change. Changes in the store still come through
  // useWidgetState.
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  const store = useStore<AppState>();
  const local = useWidgetState({ widgetId: widgetKey, key: 'filters' });
  const range = { startTime: asTime(local?.startTime), endTime: asTime(local?.endTime) };
  const { openDatePicker } = useDatePicker({ ...options, passedTime: range });

  // Nothing is written until the picker calls back. The end is cut to the present: a range up to
  // 23:59 today, picked at 14:00, is stored as ending at 14:00. isPeriodPicked keeps
  // useDefaultPeriod in ActivityList from putting the default back over the choice.
  const chooseRange = () =>
    openDatePicker(({ startTime, endTime }) =>
      setWidgetFilters(store, widgetKey, {
        startTime,
        endTime: Math.min(endTime, Date.now()),
        isPeriodPicked: true,
      }),
    );

  return (
    <>
      <AppliedFiltersBar />
      <View style={styles.bar}>
        <Pressable testID="date-range" role="button" style={styles.range} onPress={chooseRange}>
          <ConfigText.DateRange
            semiBold
            size={15}
            {...range}
            onlyShow={options.timeEnabled ? undefined : 'date'}
          />
        </Pressable>
        <IconButton
          icon="calendar"
          size={23}
          iconColor={colors.primary}
          accessibilityLabel={t('select date')}
          onPress={chooseRange}
        />
        {filters.length > 0 && (
          <IconButton
            icon="filter-outline"
            size={25}
            iconColor={colors.primary}
            accessibilityLabel={t('filters')}
            onPress={() => navigate('FiltersScreen', { filters })}
          />
        )}
      </View>
    </>
  );
}, hasSameContent);

/**
 * The range stretches against the bar's centring, so the whole height of 50 beside the icons takes
 * the press, not just the line of text.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  bar: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 1,
    borderTopColor: colors.border_color,
    backgroundColor: colors.background,
  },
  range: { flex: 1, alignSelf: 'stretch', justifyContent: 'center', paddingLeft: 16 },
}));
