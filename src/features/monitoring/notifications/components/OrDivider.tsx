/*
 * Draws a divider with the word "or" and no margin above it.
 */
import { StyleSheet } from 'react-native';
import { Divider } from '@/ui/controls/Divider';

/** Between two pickers of users. */
export function OrDivider() {
  return <Divider title="or" style={styles.divider} />;
}

const styles = StyleSheet.create({ divider: { marginTop: 0 } });
