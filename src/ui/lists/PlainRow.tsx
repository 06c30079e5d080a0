import { StyleSheet, View } from 'react-native';
import { Plate } from '../text/Plate';

/** What is left of a row that can't be drawn. */
export const PlainRow = ({ name }: { name: string }) => (
  <View testID="plain-row" style={styles.row}>
    <Plate plate={name} />
  </View>
);

const styles = StyleSheet.create({ row: { padding: 16 } });
