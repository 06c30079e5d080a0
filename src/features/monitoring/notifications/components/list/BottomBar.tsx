import { StyleSheet, View } from 'react-native';
import { IconButton, TouchableRipple } from 'react-native-paper';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { FilterFAB } from '@/features/shared/filters/components/FilterFAB';
import type { FilterName } from '@/features/shared/filters/types';
import { useTranslation } from '@/i18n';
import type { DateRangeValue } from '@/ui/datePicker/datePickerOptions';
import { useDatePicker } from '@/ui/datePicker/useDatePicker';
import { getDateRangeString, getStandardDateFormat } from '@/ui/dates/standardDates';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** Where the period takes two lines, it breaks between its ends. */
const UNBROKEN = getStandardDateFormat().replaceAll(' ', '\u00a0');

interface Props {
  /** Where the store has the period. */
  valueKey: 'pushNotifications.filters.timeRange';
  onValueChange: (period: DateRangeValue) => void;
  filters?: readonly FilterName[];
}

/** The period and the filters of the list. */
export function BottomBar({ valueKey, onValueChange, filters }: Props) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  const analytics = useMixpanel();
  const { startTime, endTime } = useStateAtPath(valueKey) ?? {};
  const { openDatePicker } = useDatePicker({
    timeEnabled: true,
    customTabEnabled: false,
    passedTime: { startTime, endTime },
  });

  const choosePeriod = () => {
    analytics?.track('AppV2: Notifications Screen - Date Picker is selected.');
    openDatePicker(onValueChange);
  };

  return (
    <View style={styles.bar}>
      <TouchableRipple
        role="button"
        testID="notifications-period"
        onPress={choosePeriod}
        style={styles.period}
      >
        <Typography semiBold size={15}>
          {startTime && endTime ? getDateRangeString(startTime, endTime, { format: UNBROKEN }) : ''}
        </Typography>
      </TouchableRipple>
      <IconButton
        icon="calendar"
        iconColor={colors.primary}
        accessibilityLabel={t('Select Date')}
        onPress={choosePeriod}
        style={styles.icon}
      />
      <FilterFAB buttonType="button" filters={filters} />
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 4,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.border,
    backgroundColor: colors.white,
  },
  period: { flex: 1, minHeight: 56, justifyContent: 'center', paddingLeft: 15 },
  icon: { width: 44, height: 44, margin: 0, borderRadius: 22 },
}));
