/*
 * Reads the period from useReportsFilters and writes the picker's choice back through
 * setReportsTime, so the text follows the shared filters and the bar keeps no copy. Filtering and
 * exporting only open something else: the filters screen and the report modal.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { IconButton } from 'react-native-paper';
import { navigate } from '@/core/navigation/navigation';
import { useTranslation } from '@/i18n';
import { useDatePicker } from '@/ui/datePicker/useDatePicker';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useReportModalHook } from '../hooks/useReportModalHook';
import { useReportsFilters } from '../hooks/useReportsFilters';
import type { ReportTab } from '../reportTabs';
import { PeriodText } from './PeriodText';

/** Under the row of tabs: the period, and the ways to change it, to filter and to export. */
export function ReportsBottomBar({
  timeEnabled,
  filterArray,
}: Pick<ReportTab, 'timeEnabled' | 'filterArray'>) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  const { reportsTime, setReportsTime } = useReportsFilters();
  const { setModalVisible } = useReportModalHook();
  // The picker opens on the current period. timeEnabled goes to the text below as well, so that
  // the two agree on whether times matter.
  const { openDatePicker } = useDatePicker({ timeEnabled, customTabEnabled: false, passedTime: reportsTime });
  // Shared by the period text and the calendar button, which do the same.
  const changePeriod = () => openDatePicker(setReportsTime);

  // The icon doubles as the React key, so no two actions may share one. The label is a translation
  // key, and is spoken by screen readers rather than shown.
  const actions = [
    { icon: 'calendar', label: 'Select Date Range', onPress: changePeriod },
    {
      icon: 'filter-outline',
      label: 'filters',
      // The current tab decides which filters the screen is given.
      onPress: () => navigate('FiltersScreen', { filters: filterArray }),
    },
    { icon: 'share-variant', label: 'export', onPress: () => setModalVisible(true) },
  ];
  return (
    <View style={styles.bar}>
      <Pressable testID="report-period" role="button" onPress={changePeriod} style={styles.period}>
        <PeriodText
          startTime={reportsTime.startTime}
          endTime={reportsTime.endTime}
          hasTimes={timeEnabled}
          semiBold
          size={15}
        />
      </Pressable>
      {actions.map(({ icon, label, onPress }) => (
        <IconButton
          key={icon}
          icon={icon}
          size={25}
          iconColor={colors.primary}
          accessibilityLabel={t(label)}
          onPress={onPress}
          style={styles.action}
        />
      ))}
    </View>
  );
}

/**
 * The period takes the width that the buttons leave: three of 44 and 4 of padding make 136, so a
 * bar 360 wide leaves it 224, or 204 inside its own padding. A fourth action would narrow it by
 * another 44.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 55,
    paddingRight: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.border,
    backgroundColor: colors.white,
  },
  period: { flex: 1, alignSelf: 'stretch', justifyContent: 'center', paddingLeft: 16, paddingRight: 4 },
  action: { width: 44, height: 44, borderRadius: 22, margin: 0 },
}));
