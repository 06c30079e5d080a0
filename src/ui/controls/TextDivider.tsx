import { View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

/** A line with a word in the middle, shown as given. */
export function TextDivider({ text }: { text: string }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.line} />
      <Typography style={styles.text}>{text}</Typography>
      <View style={styles.line} />
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: 10 },
  line: { flex: 1, height: 1, backgroundColor: colors.disabled },
  text: { width: 50, textAlign: 'center', color: colors.colorBlack, fontSize: 15 },
}));
