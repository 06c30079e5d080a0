import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton, TouchableRipple } from 'react-native-paper';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { FilterFAB } from '@/features/shared/filters/components/FilterFAB';
import { useTranslation } from '@/i18n';
import { useDatePicker } from '@/ui/datePicker/useDatePicker';
import { getStandardDateFormat } from '@/ui/dates/standardDates';
import { ConfigText } from '@/ui/text/ConfigText';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useAlertsFiltersTime } from '../hooks/useAlertsFiltersTime';
import { ExportSheet } from './ExportSheet';

/** Where the period takes two lines, it breaks between its ends. */
const UNBROKEN = getStandardDateFormat().replaceAll(' ', '\u00a0');

/** The period, the vehicles and the export of the alerts screen. */
export function BottomBar() {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  const analytics = useMixpanel();
  const { alertsTime, setAlertsTime } = useAlertsFiltersTime();
  const { openDatePicker } = useDatePicker({ timeEnabled: true, passedTime: alertsTime });
  const [isExportOpen, setExportOpen] = useState(false);

  const choosePeriod = () =>
    openDatePicker((period) => {
      analytics?.track('AppV2: Alerts Screen - Submit button is selected in date picker');
      setAlertsTime(period);
    });
  const look = { iconColor: colors.primary, style: styles.icon };

  return (
    <View style={styles.bar}>
      <TouchableRipple role="button" testID="alerts-period" onPress={choosePeriod} style={styles.period}>
        <ConfigText.DateRange
          semiBold
          size={15}
          dateFormat={UNBROKEN}
          startTime={alertsTime?.startTime}
          endTime={alertsTime?.endTime}
        />
      </TouchableRipple>
      <IconButton {...look} icon="calendar" accessibilityLabel={t('Select Date')} onPress={choosePeriod} />
      <FilterFAB buttonType="button" filters={['vehicles']} />
      <IconButton
        {...look}
        icon="share-variant"
        accessibilityLabel={t('Export Alerts')}
        onPress={() => setExportOpen(true)}
      />
      <ExportSheet isVisible={isExportOpen} onClose={() => setExportOpen(false)} />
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
