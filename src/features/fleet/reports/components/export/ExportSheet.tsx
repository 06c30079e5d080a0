import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useExportHook } from '@/features/fleet/reports/hooks/useExportHook';
import { useReportModalHook } from '@/features/fleet/reports/hooks/useReportModalHook';
import { REPORT_TABS, type ReportTabName } from '@/features/fleet/reports/reportTabs';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { CheckBox } from '@/ui/controls/CheckBox';
import { CustomModal } from '@/ui/controls/CustomModal';
import { Title } from '@/ui/controls/Title';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

const HANDLERS = {
  VehicleDailyScreen: 'exportFileHandler',
  HubToHubReportScreen: 'exportFileHandlerH2H',
  VehicleOdoScreen: 'exportFileHandlerOdo',
  VehicleHubStoppageScreen: 'exportFileHandlerStoppage',
} as const;

/** Exports the report in view. It stays open until the user closes it. */
export function ExportSheet({ tabName }: { tabName: ReportTabName }) {
  const { t } = useTranslation();
  const styles = useStyles(useSafeAreaInsets().bottom);
  const { modalVisible, setModalVisible } = useReportModalHook();
  const { downloading, exportFormat, setExportToExcel, setExportToPdf, ...handlers } = useExportHook();
  const { exportTitle, hasFormats } = REPORT_TABS[tabName];
  const close = () => setModalVisible(false);

  // Close it on unmounting: its flag is in the store, and would open it in the next account's reports.
  const end = useEffectEvent(close);
  useEffect(() => () => end(), []);

  return (
    <CustomModal animation="slide" isVisible={modalVisible} onBackdropPress={close} onBackButtonPress={close}>
      <View testID="export-sheet" style={styles.sheet}>
        <Title translate>{exportTitle}</Title>
        {hasFormats && (
          <View style={styles.formats}>
            <CheckBox
              title="Excel"
              value={exportFormat === 'excel'}
              onValueChange={setExportToExcel}
              disabled={downloading}
            />
            <CheckBox
              title="PDF"
              value={exportFormat === 'pdf'}
              onValueChange={setExportToPdf}
              disabled={downloading}
            />
          </View>
        )}
        <Button
          mode="contained"
          icon="share-variant"
          loading={downloading}
          disabled={downloading}
          onPress={handlers[HANDLERS[tabName]]}
          contentStyle={styles.button}
        >
          {t('share')}
        </Button>
      </View>
    </CustomModal>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  sheet: {
    gap: 14,
    padding: 20,
    paddingBottom: (bottomInset: number) => 20 + bottomInset,
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    backgroundColor: colors.white,
  },
  formats: { flexDirection: 'row', gap: 28, marginLeft: -8 },
  button: { height: 46 },
}));
