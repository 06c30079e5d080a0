import { StyleSheet } from 'react-native';
import { Typography, type TypographyProps } from '@/ui/text/Typography';

/** Stands where a period has nothing to show. */
export function EmptyText(props: TypographyProps) {
  return <Typography translatable capitalize color="muted_text" style={styles.text} {...props} />;
}

const styles = StyleSheet.create({ text: { paddingVertical: 12, textAlign: 'center' } });
