/*
 * Offers a button that exports the alerts within the current scope and shows a spinner until the
 * export reports back. The export runs through a dispatched widget action, which gets the
 * callbacks for success and failure along with the scope.
 */
import { useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { exportWidgetData } from '@/features/shared/widgets/state/actions';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { CustomModal } from '@/ui/controls/CustomModal';
import { showSnackbar } from '@/ui/controls/snackbar';
import { Title } from '@/ui/controls/Title';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAlertScope } from '../hooks/useAlertScope';
import { LOG_WIDGET } from '../list/widgetIds';

interface ExportSheetProps {
  /**
   * The sheet doesn't close itself after an export; only the backdrop and the back button call
   * onClose.
   */
  isVisible: boolean;
  onClose: () => void;
}

/** Shares all that the log would list as a spreadsheet. */
export function ExportSheet({ isVisible, onClose }: ExportSheetProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const dispatch = useDispatch();
  const scope = useAlertScope();
  // Local to the sheet, so it outlasts hiding as long as the parent keeps the sheet mounted.
  // Reopened during an export, it still shows the spinner.
  const [isExporting, setExporting] = useState(false);

  const exportAlerts = () => {
    const finish = () => setExporting(false);
    // Set before the dispatch, so that a callback which runs during the dispatch can still clear
    // it. The other way round, the button would stay disabled.
    setExporting(true);
    // The scope is spread first, so the export's own settings win over fields of the same name.
    dispatch(
      exportWidgetData(LOG_WIDGET, {
        ...scope,
        removeLimit: true,
        alertExport: true,
        onExportSuccess: finish,
        // Frees the button as well as telling the user, so that the export can be tried again.
        onExportFailed() {
          finish();
          showSnackbar(t('something went wrong'));
        },
      }),
    );
  };

  return (
    <CustomModal
      animation="slide"
      isVisible={isVisible}
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
    >
      <SafeAreaView edges={['bottom']} style={styles.sheet}>
        <Title translate>Export Alerts</Title>
        <Button
          mode="contained"
          icon="share-variant"
          loading={isExporting}
          disabled={isExporting}
          onPress={exportAlerts}
          contentStyle={styles.button}
        >
          {t('share')}
        </Button>
      </SafeAreaView>
    </CustomModal>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  sheet: {
    gap: 10,
    padding: 20,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.white,
  },
  button: { height: 44 },
}));
