/*
 * Lays a half-transparent sheet over its parent and cuts the hole with an SVG mask, in which white
 * keeps the sheet and black removes it. Touches pass through to what lies beneath.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, Mask, Rect } from 'react-native-svg';
import type { Box } from '@/platform/camera/types';
import { hexToRgbA } from '@/ui/theme/hexToRgbA';

interface Props {
  /** The hole. */
  rect: Box;
  /**
   * SVG caps it at half of each side, so 1000 makes an ellipse.
   */
  radius?: number;
  /** A "#" colour. */
  color?: string;
}

/** Dims everything but a hole with round corners. */
export const CameraMaskedView = ({ rect, radius = 10, color = '#000000' }: Props) => (
  <View pointerEvents="none" style={StyleSheet.absoluteFill}>
    <Svg width="100%" height="100%">
      <Defs>
        <Mask id="mask">
          <Rect width="100%" height="100%" fill="white" />
          <Rect {...rect} rx={radius} ry={radius} fill="black" />
        </Mask>
      </Defs>
      <Rect width="100%" height="100%" fill={hexToRgbA(color, 0.5)} mask="url(#mask)" />
    </Svg>
  </View>
);
