import { StyleSheet, View } from 'react-native';
import { hasUagTag } from '@/features/data/alertLogs/hasUagTag';
import type { TankEvent } from '@/features/monitoring/fuel/types';
import { useTranslation } from '@/i18n';
import { AlertTagChip } from '@/ui/controls/AlertTagChip';
import { useAppTheme } from '@/ui/theme/useAppTheme';

const isUAG = ({ vehicle_tags }: TankEvent) => hasUagTag(vehicle_tags);

/** How people have judged an event. */
export function AlertTags({ data }: { data: TankEvent }) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  return (
    <View style={styles.row}>
      {data.ignore ? <AlertTagChip label={t('ignored')} /> : null}
      {data.verified || data.is_verified ? (
        <AlertTagChip label={t('verified')} icon="check" textColor={colors.white} color={colors.good} />
      ) : null}
      {isUAG(data) ? <AlertTagChip label={t('#UAG')} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // The chips bring a margin above them.
  row: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', marginTop: -5 },
});
