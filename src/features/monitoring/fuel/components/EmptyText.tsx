/*
 * Draws one muted, centred text; the flags are spread last, so a caller's own win over the
 * defaults set before them.
 */
import { StyleSheet } from 'react-native';
import type { TextFlags } from '@/ui/text/shownText';
import { Typography } from '@/ui/text/Typography';

/** Stands where a period has nothing to show. */
export function EmptyText({ text, ...flags }: TextFlags & { text: string }) {
  return (
    <Typography translatable capitalize color="muted_text" style={styles.text} {...flags}>
      {text}
    </Typography>
  );
}

const styles = StyleSheet.create({ text: { paddingVertical: 12, textAlign: 'center' } });
