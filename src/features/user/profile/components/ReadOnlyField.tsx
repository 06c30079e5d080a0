/*
 * Shows a value on a single line in the frame of a disabled field, with an optional element at its
 * end.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FieldFrame } from '@/ui/controls/FieldFrame';
import { Typography } from '@/ui/text/Typography';

interface Props {
  /**
   * Shown as it is, without translation. An empty string counts as no value and gives way to the
   * placeholder.
   */
  value?: string;
  /** Translation key of what stands there without a value. */
  placeholder?: string;
  end?: ReactNode;
}

export function ReadOnlyField({ value, placeholder, end }: Props) {
  return (
    <FieldFrame end={end} look="disabled">
      {value ? (
        <Typography size={16} numberOfLines={1} style={styles.text}>
          {value}
        </Typography>
      ) : (
        <Typography translate size={16} color="muted_text" numberOfLines={1} style={styles.text}>
          {placeholder}
        </Typography>
      )}
    </FieldFrame>
  );
}

/**
 * The text takes the free width and is cut there.
 */
const styles = StyleSheet.create({ text: { flex: 1 } });
