/*
 * Draws one arrow image for both sides: as it stands for the right, flipped by a negative
 * horizontal scale for the left, and nothing for the centre pose.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { ARROW_GIF_URL, type Position } from '../poses';

export function FaceMoveArrow({ direction = 'right' }: { direction?: Position }) {
  if (direction === 'center') return null;
  return (
    <Image
      source={{ uri: ARROW_GIF_URL }}
      accessibilityLabel={`Arrow to the ${direction}`}
      style={[styles.arrow, direction === 'left' && styles.mirrored]}
    />
  );
}

const styles = StyleSheet.create({
  arrow: { width: 250, height: 250, opacity: 0.9 },
  mirrored: { transform: [{ scaleX: -1 }] },
});
