/*
 * Wraps its children in a rounded, themed card that centres them.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

/** A centred message inside a `CustomModal`. */
export function NoticeCard({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return <View style={styles.card}>{children}</View>;
}

/**
 * Fills the width it is given up to 420, so the message stays compact on a wide screen.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  card: {
    alignSelf: 'center',
    alignItems: 'center',
    width: '100%',
    maxWidth: 420,
    gap: 8,
    padding: 20,
    borderRadius: 14,
    backgroundColor: colors.background,
  },
}));
