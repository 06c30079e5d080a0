import { StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/text/Typography';

/** A figure of an event under its title, a translation key; nothing without a value. */
export function StatItem({ title = '', value = '' }: { title?: string; value?: string }) {
  if (!value) return null;
  return (
    <View style={styles.item}>
      <Typography translate size={12} color="muted_text">
        {title}
      </Typography>
      <Typography>{value}</Typography>
    </View>
  );
}

const styles = StyleSheet.create({ item: { flexGrow: 1, flexShrink: 1, marginVertical: 5 } });
