/*
 * Shows a card with a spinner and, once a timer has run out, adds a button that calls
 * `hideLoadingModal`. The card keeps no state of being hidden, so taking it off the screen is up
 * to the caller.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/controls/Button';
import { Typography } from '@/ui/text/Typography';
import { startCase } from '@/ui/text/textCase';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/**
 * Milliseconds, counted from mounting and not from the start of a request: a card that is mounted
 * anew waits the full 15 seconds again.
 */
const PATIENCE = 15_000;

/** Stands in front of the map while the fleet loads; after a while it can be sent away. */
export function LoadingPopup({ hideLoadingModal }: { hideLoadingModal: () => void }) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE);
    // Loading may end first, and the timer mustn't outlive the card.
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.card}>
      <ActivityIndicator size="large" color={colors.primary} />
      <Typography size={16}>{`${startCase(t('loading vehicles'))}...`}</Typography>
      {isLate && (
        <Button uppercase={false} onPress={hideLoadingModal}>
          {t('cancel')}
        </Button>
      )}
    </View>
  );
}

const useStyles = makeThemedStyles(({ colors }) => ({
  card: {
    alignSelf: 'center',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 20,
    paddingHorizontal: 28,
    borderRadius: 12,
    backgroundColor: colors.background,
  },
}));
