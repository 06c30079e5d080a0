/*
 * Draws the card that the sheet's sections share, in the theme's colours. The caller's style comes
 * after the card's own, so it can override single values and keep the rest.
 */
import { ActivityIndicator, View, type ViewProps } from 'react-native';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export const CARD_MARGIN = 15;
export const CARD_RADIUS = 10;

/** A flat white card on the sheet's grey. */
export function SheetCard({ style, ...props }: ViewProps) {
  const styles = useStyles();
  return <View {...props} style={[styles.card, style]} />;
}

/**
 * The height includes the card's padding of 15 above and below: 100 leaves 70 for the spinner.
 */
export function LoadingCard({ height }: { height: number }) {
  const { colors } = useAppTheme();
  return (
    <SheetCard style={{ height, justifyContent: 'center' }}>
      <ActivityIndicator size="large" color={colors.primary} />
    </SheetCard>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  card: {
    marginTop: CARD_MARGIN,
    marginHorizontal: CARD_MARGIN,
    padding: 15,
    borderRadius: CARD_RADIUS,
    backgroundColor: colors.white,
  },
}));
