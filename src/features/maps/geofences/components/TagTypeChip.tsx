import { StyleSheet, View } from 'react-native';
import { getShowableString } from '@/core/format/text';
import type { GeofenceRecord } from '@/features/data/geofenceList/types';
import { useTranslation } from '@/i18n';
import { AlertTagChip } from '@/ui/controls/AlertTagChip';
import { readTagType } from '../tagTypes';

export function TagTypeChip({ type }: { type: GeofenceRecord['fence_tag_type'] }) {
  const { t } = useTranslation();
  const label = readTagType(type, 'label');
  if (!label) return null;
  return (
    <View style={styles.row}>
      <AlertTagChip label={t(getShowableString(label))} textStyle={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, text: { fontSize: 12 } });
