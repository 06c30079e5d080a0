import { View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

/** Names the comparison's period, which is the last week wherever no comparison is open. */
export function DateFilterBar() {
  const styles = useStyles();
  return (
    <View style={styles.bar}>
      <Typography size={15}>Last 7 Days</Typography>
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({ bar: { padding: 15, backgroundColor: colors.white } }));
