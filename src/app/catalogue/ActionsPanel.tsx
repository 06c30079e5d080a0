import { format } from 'date-fns';
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import type { LoggedAction } from './actionLog';

export function ActionsPanel({ entries }: { entries: readonly LoggedAction[] }) {
  if (entries.length === 0) return <Typography color="muted_text">Nothing has been called yet.</Typography>;
  return entries.map(({ number, name, time }) => (
    <View key={number} testID="logged-action" style={styles.line}>
      <Typography color="muted_text">{format(time, 'HH:mm:ss')}</Typography>
      <Typography>{name}</Typography>
    </View>
  ));
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', gap: 12 } });
