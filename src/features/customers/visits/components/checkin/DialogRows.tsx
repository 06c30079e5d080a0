/*
 * Lays out the rows of the check-in and check-out dialogs: a label beside its value, and buttons
 * pushed to the right.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/text/Typography';

/** A label, shown as given, and its value beside it. */
export function FieldRow({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <View style={styles.label}>
        <Typography color="muted_text">{label}</Typography>
      </View>
      <View style={styles.value}>{children}</View>
    </View>
  );
}

export function ButtonRow({ children }: { children: ReactNode }) {
  return <View style={styles.buttons}>{children}</View>;
}

/**
 * The least height of both halves of a row, so a one-line label and value are centred at the same
 * level; a taller value grows downwards while the label stays at the top.
 */
const LINE = 35;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 6 },
  label: { flex: 3, minHeight: LINE, justifyContent: 'center' },
  value: { flex: 7, minHeight: LINE, justifyContent: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10, marginTop: 10 },
});
