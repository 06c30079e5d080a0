/*
 * Shows chips for what has been decided about an alert: ignored, verified, its approval status and
 * the UAG tag. Marks are looked up on the record itself or in its nested notificationData, so one
 * component serves the different shapes of record.
 */
import { StyleSheet, View } from 'react-native';
import { hasUagTag } from '@/features/data/alertLogs/hasUagTag';
import { useTranslation } from '@/i18n';
import { AlertTagChip } from '@/ui/controls/AlertTagChip';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { findApprovalBadge } from '../approvalBadges';

/** An alert, a row of the alerts list or a notification. */
type Tagged = Record<string, unknown>;

/**
 * The second check is needed because typeof null is "object" too, and Reflect.get throws on
 * anything that isn't an object.
 */
function notifiedField({ notificationData }: Tagged, field: string): unknown {
  return typeof notificationData === 'object' && notificationData
    ? Reflect.get(notificationData, field)
    : undefined;
}

const isUAG = (data: Tagged) => hasUagTag(notifiedField(data, 'vehicle_tags'));

/** The marks that reviews have left on an alert. */
export function AlertTags({ data }: { data: Tagged }) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const badge = findApprovalBadge(data);
  // Either place is enough: verified on the record, or is_verified in its notification data.
  const isVerified = Boolean(data.verified || notifiedField(data, 'is_verified'));
  return (
    <View style={styles.row}>
      {data.ignore ? <AlertTagChip label={t('ignored')} /> : null}
      {isVerified && (
        <AlertTagChip label={t('verified')} icon="check" textColor={colors.white} color={colors.good} />
      )}
      {badge && (
        <AlertTagChip label={badge.text} icon={badge.icon} textColor={colors.white} color={badge.bgColor} />
      )}
      {isUAG(data) && <AlertTagChip label="#UAG" />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', marginBottom: 10 },
});
