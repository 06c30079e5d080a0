/*
 * Lays out a lapsed vehicle's card: plate, title and countdown on the left, a coloured chip and
 * the time since the lapse on the right. The caller supplies wording, colour and press, while the
 * two time texts are worked out here from the subscription's end in the store.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useVehicleValue } from '@/core/store/selectors';
import { ConnectedPlate } from '@/features/data/vehicle/components/ConnectedPlate';
import { describeLapse, type LapsedStatus } from '@/features/fleet/vehicleList/lapsedSubscription';
import { Typography } from '@/ui/text/Typography';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';

interface LapsedCardProps {
  vehicleId: string;
  status: LapsedStatus;
  /**
   * A plain string works as well as a Typography with its own weight, since it is nested in one
   * here.
   */
  title: ReactNode;
  /** Shown as given. */
  chipText: string;
  /** Of the chip and, thinned to `opacity`, of the card. */
  color: string;
  /**
   * Between 0 and 1. With 0.1 the card's background gets a tenth of the colour's strength, while
   * the chip keeps all of it.
   */
  opacity: number;
  /**
   * Left out, the card is disabled and loses its button role.
   */
  onPress?: () => void;
}

/** The frame of both cards that stand for a vehicle whose subscription has ended. */
export function LapsedCard({ vehicleId, status, title, chipText, color, opacity, onPress }: LapsedCardProps) {
  // Either text may be empty, and its line is then left out altogether.
  const { countdown, since } = describeLapse(status, useVehicleValue('subscription.end', vehicleId));
  return (
    <Pressable
      testID="lapsed-card"
      role={onPress && 'button'}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.card, { backgroundColor: hexToRgbA(color, opacity) }]}
    >
      <View style={styles.texts}>
        <ConnectedPlate vehicleId={vehicleId} />
        <Typography>{title}</Typography>
        {countdown ? (
          <Typography size={12} color="lightBlack">
            {countdown}
          </Typography>
        ) : null}
      </View>
      <View style={styles.state}>
        <View style={[styles.chip, { backgroundColor: color }]}>
          <Typography semiBold size={12} color="background">
            {chipText}
          </Typography>
        </View>
        {since ? (
          <Typography size={12} color="lightBlack" style={styles.since}>
            {since}
          </Typography>
        ) : null}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 14, borderRadius: 12 },
  texts: { flex: 2, gap: 3 },
  state: { flex: 1, alignItems: 'center', gap: 5 },
  chip: {
    minWidth: 90,
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 13,
  },
  since: { textAlign: 'center' },
});
