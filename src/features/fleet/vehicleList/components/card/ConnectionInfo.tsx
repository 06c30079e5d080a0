/*
 * Draws a small pill with the vehicle's connection text, or nothing when that text is missing or
 * says the tracker is connected.
 */
import { StyleSheet, View } from 'react-native';
import { useVehicleValue } from '@/core/store/selectors';
import { Typography } from '@/ui/text/Typography';

/**
 * Keyed by the exact text in the store. Any other text still gets a pill, but without colours of
 * its own, because the lookup then gives undefined.
 */
const LOOKS: ReadonlyMap<string, { color: string; backgroundColor: string }> = new Map([
  ['Disconnected', { color: '#d9534f', backgroundColor: '#faddd8' }],
  ['No External Power', { color: '#777777', backgroundColor: '#eaeaea' }],
]);

/** A pill on the card's top edge, for a tracker that isn't plainly connected. */
export function ConnectedConnectionInfo({ vehicleId }: { vehicleId: string }) {
  const info = useVehicleValue('connection_status.info_string', vehicleId);
  if (!info || info === 'Connected') return null;
  const look = LOOKS.get(info);
  return (
    <View style={[styles.pill, { backgroundColor: look?.backgroundColor }]}>
      <Typography translate bold size={12} style={{ color: look?.color }}>
        {info}
      </Typography>
    </View>
  );
}

/**
 * The pill takes no height in the layout: 20 - 10 - 10 = 0. Half of it hangs over the card that
 * follows, zIndex keeps it on top, and touches pass through to the card.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-end',
    justifyContent: 'center',
    height: 20,
    marginTop: -10,
    marginBottom: -10,
    marginRight: 10,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: 'white',
    zIndex: 1,
    pointerEvents: 'none',
  },
});
