/*
 * Shows the charging sessions of the chosen period under a heading with a share button. The
 * sessions are read from the alert logs in the store, and nothing here fetches them directly: a
 * retry flips `soc.reload`. The export runs through its own hook, apart from the state of the
 * list.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useStateAtPath } from '@/core/store/useStateAtPath';
import { EmptyText } from '@/features/monitoring/fuel/components/EmptyText';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { Title } from '@/ui/controls/Title';
import { FailureLine } from '@/ui/emptyState/FailureLine';
import { ExpandableList } from '@/ui/lists/ExpandableList';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useExportChargingSessionHook } from '../hooks/useExportChargingSessionHook';
import { setSocKeyValue } from '../state/soc';
import { SocAlertCard } from './SocAlertCard';

function Sessions() {
  const { colors } = useAppTheme();
  const dispatch = useDispatch();
  const logs = useStateAtPath('alert.alertLogs.results.logs') ?? [];
  // Read only to be flipped: a change of the value is the signal, whichever way it goes.
  const reload = useStateAtPath('soc.reload');
  const isLoading = useStateAtPath('alert.gettingAlerts');
  // Compared with false on purpose, since an undefined value, before any answer, is no failure.
  const hasFailed = useStateAtPath('alert.gotAlerts') === false;
  if (isLoading) return <ActivityIndicator color={colors.primary} style={styles.waiting} />;
  // Trying again loads the chart and the sessions together, up to this moment.
  if (hasFailed && logs.length === 0)
    return <FailureLine onTryAgain={() => dispatch(setSocKeyValue('reload', !reload))} />;
  // Comes after the checks for loading and failure, so that an empty list means an answer without
  // sessions. A failure with sessions still in the store passes both checks and shows them.
  if (logs.length === 0)
    return <EmptyText text="no charging sessions available within selected time range" />;
  // `reverse` works in place, so it gets a copy; the array in the store must not change.
  return (
    <ExpandableList
      data={[...logs].reverse()}
      renderItem={({ item }) => <SocAlertCard alert={item} />}
      customExpandedButtonText={`Show all ${logs.length} charging sessions`}
    />
  );
}

/** The period's charging sessions, the newest first. */
export function ChargingAlertsList() {
  const { t } = useTranslation();
  // `visible` serves as the busy flag of the export: it shows the spinner and blocks a second
  // press.
  const { exportFileHandler, visible } = useExportChargingSessionHook();
  return (
    <View style={styles.list}>
      <View style={styles.header}>
        <Title style={styles.title}>Charging Sessions</Title>
        <Button
          compact
          mode="text"
          icon="share-variant"
          loading={visible}
          disabled={visible}
          onPress={exportFileHandler}
        >
          {t('share')}
        </Button>
      </View>
      <Sessions />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 10, paddingBottom: 5, paddingHorizontal: 15 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { marginBottom: 0 },
  waiting: { padding: 30 },
});
