/*
 * Lays out a reminder: its text in a part that can scroll, the actions beneath, and a countdown or
 * a close icon at the top. The record decides the text, the colours and the actions. Whether the
 * card is open is the parent's affair: with `autoClose` no timer runs out here, so the parent has
 * to close it in time.
 */
import { ScrollView, View } from 'react-native';
import { IconButton } from 'react-native-paper';
import type { BadgeInfoRecord } from '@/core/records/badgeInfo';
import { useTranslation } from '@/i18n';
import { makeThemedStyles } from '@/ui/theme/makeThemedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { CountdownProgressBar } from './CountdownProgressBar';
import { RazorpayAction } from './RazorpayAction';
import { SubscriptionText } from './SubscriptionText';

interface Props {
  data?: BadgeInfoRecord | null;
  hideModal: () => void;
  /** A countdown takes the place of the close icon. */
  autoClose?: boolean;
  /** Shows neither a countdown nor a close icon. */
  disableHideActions?: boolean;
}

/** A reminder's card. */
export function SubscriptionData({ data, hideModal, autoClose = false, disableHideActions = false }: Props) {
  const { t } = useTranslation();
  const { colors } = useAppTheme();
  const styles = useStyles();
  // Stands after the hooks, which must run in the same order at each render, with or without a
  // record.
  if (!data) return null;

  // `disableHideActions` wins over `autoClose`: with both set, the countdown is built but not
  // drawn.
  const hideAction = autoClose ? (
    <CountdownProgressBar severity={data.severity} />
  ) : (
    <IconButton
      icon="close"
      iconColor={colors.backdrop}
      accessibilityLabel={t('close')}
      onPress={hideModal}
      style={styles.close}
    />
  );
  // The key ties the card to its message. A record with another message mounts a new card, so the
  // scroll position, the flashing note and the countdown start afresh; one with the same message
  // keeps them.
  return (
    <View key={data.message} testID="reminder-card" style={styles.card}>
      {/* A long text must not push the close icon, which is the only way out, off the screen. */}
      <ScrollView alwaysBounceVertical={false} style={styles.text}>
        <SubscriptionText record={data} />
      </ScrollView>
      <RazorpayAction badgeInfo={data} hideModal={hideModal} />
      {!disableHideActions && hideAction}
    </View>
  );
}

/**
 * A ScrollView grows by default; `flexGrow: 0` keeps the card low when the text is short, and the
 * card's `flexShrink` makes a long one scroll.
 */
const useStyles = makeThemedStyles(({ colors }) => ({
  card: {
    flexShrink: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: 480,
    gap: 18,
    overflow: 'hidden',
    paddingTop: 36,
    paddingHorizontal: 28,
    paddingBottom: 16,
    borderRadius: 14,
    backgroundColor: colors.white,
  },
  text: { flexGrow: 0 },
  close: { position: 'absolute', top: 0, right: 0, margin: 2 },
}));
