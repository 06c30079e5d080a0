/*
 * Lays out the bar of the alerts screen, where the period is chosen, vehicles are filtered and the
 * export is opened. The period is read from and written to useAlertsFiltersTime, while the export
 * sheet's visibility is state of this component.
 */
import { useState } from 'react';
import { useMixpanel } from '@/core/analytics/MixpanelProvider';
import { FilterFAB } from '@/features/shared/filters/components/FilterFAB';
import { useTranslation } from '@/i18n';
import { PeriodBar, PeriodBarButton, UNBROKEN_DATE } from '@/ui/datePicker/PeriodBar';
import { useDatePicker } from '@/ui/datePicker/useDatePicker';
import { ConfigText } from '@/ui/text/ConfigText';
import { useAlertsFiltersTime } from '../hooks/useAlertsFiltersTime';
import { ExportSheet } from './ExportSheet';

/** The period, the vehicles and the export of the alerts screen. */
export function BottomBar() {
  const { t } = useTranslation();
  const analytics = useMixpanel();
  const { alertsTime, setAlertsTime } = useAlertsFiltersTime();
  // The picker is given the current period, so it follows what the bar shows.
  const { openDatePicker } = useDatePicker({ timeEnabled: true, passedTime: alertsTime });
  const [isExportOpen, setExportOpen] = useState(false);

  const choosePeriod = () =>
    openDatePicker((period) => {
      // Tracked in the picker's callback, so merely opening the picker isn't counted. Without an
      // analytics client the call is skipped and the period is still set.
      analytics?.track('AppV2: Alerts Screen - Submit button is selected in date picker');
      setAlertsTime(period);
    });

  return (
    <PeriodBar
      testID="alerts-period"
      onChoosePeriod={choosePeriod}
      period={
        <ConfigText.DateRange
          semiBold
          size={15}
          dateFormat={UNBROKEN_DATE}
          startTime={alertsTime?.startTime}
          endTime={alertsTime?.endTime}
        />
      }
    >
      <FilterFAB buttonType="button" filters={['vehicles']} />
      <PeriodBarButton icon="share-variant" label={t('Export Alerts')} onPress={() => setExportOpen(true)} />
      <ExportSheet isVisible={isExportOpen} onClose={() => setExportOpen(false)} />
    </PeriodBar>
  );
}
