import { StyleSheet, View } from 'react-native';
import { isRecord } from '@/core/shared/isRecord';
import { Plate } from '../text/Plate';

/** By which people know a record, the best first. */
const NAMES = [
  'plate',
  'vehicle_plate',
  'vehicle_tag',
  'display_name',
  'name',
  'title',
  'label',
  'tag',
  'account_name',
  'id',
];

function nameOf(item: unknown): string {
  const names = isRecord(item) ? NAMES.map((field) => item[field]) : [item];
  return String(names.find((name) => name && ['string', 'number'].includes(typeof name)) ?? '');
}

/** What is left of a row that can't be drawn. */
export const PlainRow = ({ item }: { item: unknown }) => (
  <View testID="plain-row" style={styles.row}>
    <Plate plate={nameOf(item)} />
  </View>
);

const styles = StyleSheet.create({ row: { padding: 16 } });
