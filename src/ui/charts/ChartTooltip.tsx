import { useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { placeBubble } from '@/ui/controls/placeBubble';
import { Typography } from '@/ui/text/Typography';

export interface MarkerLook {
  markerColor?: string;
  textColor?: string;
  textSize?: number;
}

interface ChartTooltipProps extends MarkerLook {
  text: string;
  /** Where the point is, and how large the chart. */
  x: number;
  y: number;
  width: number;
  height: number;
}

const MARGIN = 10;

export function ChartTooltip({
  text,
  x,
  y,
  width,
  height,
  markerColor = '#242B2E',
  textColor = '#fff',
  textSize = 12,
}: ChartTooltipProps) {
  const [bubble, setBubble] = useState<LayoutRectangle>();
  const place = bubble && placeBubble({ x, y, width: 0, height: 0 }, bubble, { width, height });
  // A tall one grows upwards: what follows the chart on its page would be drawn over it.
  const corner = place && {
    left: place.corner.left,
    top: Math.min(place.corner.top, height - bubble.height),
  };
  return (
    <View
      onLayout={({ nativeEvent }) => setBubble(nativeEvent.layout)}
      // Drawn unseen first: where it goes depends on its size.
      style={[
        styles.bubble,
        corner,
        { opacity: place ? 1 : 0, backgroundColor: markerColor, maxWidth: width - 2 * MARGIN },
      ]}
    >
      <Typography size={textSize} style={{ color: textColor }}>
        {text}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: { position: 'absolute', padding: 8, borderRadius: 6, pointerEvents: 'none' },
});
