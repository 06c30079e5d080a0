/*
 * Draws one attach or detach event as a card with labels on the left, values on the right and the
 * time below. The two columns are matched by order alone, so a label and its value have to be
 * added at the same place in both.
 */
import { View } from 'react-native';
import type { AttachDetachLog } from '@/features/monitoring/devices/types';
import { useTranslation } from '@/i18n';
import { ConfigText } from '@/ui/text/ConfigText';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

const MISSING = '--';

/**
 * Checks for a boolean first so that an unknown action is not shown as a detachment: true gives
 * 'Attached', false 'Detached', null or undefined '--'.
 */
function actionOf({ did_attach }: AttachDetachLog): string {
  if (typeof did_attach !== 'boolean') return MISSING;
  return did_attach ? 'Attached' : 'Detached';
}

/**
 * `||` lets an empty string fall through like a missing one: the IMEI comes from the log, then
 * from its device, then is '--'. A timestamp of 0 or none draws no time.
 */
export function DeviceLogCard({ log }: { log: AttachDetachLog }) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View testID="device-log-card" style={styles.card}>
      <View style={styles.row}>
        <View style={styles.column}>
          <Typography color="muted_text">IMEI</Typography>
          <Typography translatable capitalize color="muted_text">
            User
          </Typography>
          <Typography translatable capitalize color="muted_text">
            Action
          </Typography>
        </View>
        <View style={[styles.column, styles.values]}>
          <Typography semiBold selectable numberOfLines={1}>
            {log.idevice_imei || log.idevice?.imei || MISSING}
          </Typography>
          <Typography numberOfLines={1}>{log.user?.email || log.user?.username || MISSING}</Typography>
          <Typography semiBold toUpper color={log.did_attach === true ? 'good' : 'backdrop'}>
            {t(actionOf(log))}
          </Typography>
        </View>
      </View>
      {log.timestamp ? (
        <ConfigText.Date size={12} color="muted_text" style={styles.time}>
          {log.timestamp}
        </ConfigText.Date>
      ) : null}
    </View>
  );
}

/**
 * `values` takes the width that the labels leave, so a long email is cut to its single line.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  card: { padding: 14, borderRadius: 8, backgroundColor: colors.white },
  row: { flexDirection: 'row', gap: 24 },
  column: { gap: 6 },
  values: { flex: 1 },
  time: { marginTop: 4, textAlign: 'right' },
}));
