/*
 * Lays a filled block with one translated line over the top of its parent, for a period without a
 * track.
 */
import { View } from 'react-native';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

/** Covers the controls, which have nothing to play. */
export function EmptyHistoryText() {
  const styles = useStyles();
  return (
    <View style={styles.cover}>
      <Typography translatable capitalize size={16} color="muted_text" style={styles.text}>
        no history available within selected time range
      </Typography>
    </View>
  );
}

/**
 * Absolute, so the controls below keep their place; without `zIndex` siblings drawn later would
 * cover it.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  cover: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    height: 300,
    paddingTop: 50,
    paddingHorizontal: 20,
    backgroundColor: colors.background,
  },
  text: { textAlign: 'center' },
}));
