/*
 * Draws the cards of a bottom sheet: a rounded box with an optional title row above its content,
 * which is a button when it has a press handler and a plain view otherwise. A small companion text
 * tells how old a reading is, measured against the time from `useNow`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Title } from '@/ui/controls/Title';
import { getLastUpdated } from '@/ui/dates/timeAgo';
import { useNow } from '@/ui/dates/useNow';
import { Typography } from '@/ui/text/Typography';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';

interface SheetCardProps {
  /** Shown as given, in capitals. */
  title?: string;
  /** At the right of the title. */
  beside?: ReactNode;
  /**
   * Left undefined, as `useShowTab` gives it for a tab that the vehicle lacks, it makes the card a
   * plain view that takes no presses.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/**
 * `beside` is drawn inside the title's row, so it doesn't appear when the title is missing or
 * empty.
 */
export function SheetCard({ title, beside, onPress, style, testID, children }: SheetCardProps) {
  const styles = useStyles();
  const content = (
    <>
      {title ? (
        <View style={styles.header}>
          <Title style={styles.title}>{title}</Title>
          {beside}
        </View>
      ) : null}
      {children}
    </>
  );
  return onPress ? (
    <TouchableOpacity
      role="button"
      activeOpacity={0.6}
      onPress={onPress}
      testID={testID}
      style={[styles.card, style]}
    >
      {content}
    </TouchableOpacity>
  ) : (
    <View testID={testID} style={[styles.card, style]}>
      {content}
    </View>
  );
}

/** How old a card's reading is. */
export function ReadingAge({ time }: { time: unknown }) {
  // `||` turns 0, null and an empty text into undefined, so they are all treated as a missing
  // time.
  return (
    <Typography size={12} color="muted_text">
      {getLastUpdated(time || undefined, useNow())}
    </Typography>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  card: {
    gap: 8,
    margin: 10,
    marginBottom: 0,
    padding: 15,
    borderRadius: 10,
    backgroundColor: colors.background,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  title: { flexShrink: 1, marginBottom: 0 },
}));
