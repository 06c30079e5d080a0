import { StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { HealthIcon } from '../HealthIcon';

/** What is wrong, beside the icon of how bad it is. The text is shown as given. */
export function Headline({
  health_status,
  children,
}: {
  health_status?: number | null;
  children?: string | null;
}) {
  return (
    <View style={styles.row}>
      <HealthIcon health_status={health_status} />
      <Typography bold size={15} style={styles.text}>
        {children}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  text: { flex: 1, lineHeight: 20 },
});
