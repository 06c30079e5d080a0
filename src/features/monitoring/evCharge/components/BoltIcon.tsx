/*
 * Draws a small lightning bolt in the colour the caller gives.
 */
import Svg, { Path } from 'react-native-svg';

export function BoltIcon({ fillColor }: { fillColor: string }) {
  return (
    <Svg width={10} height={13}>
      <Path d="M6.2 0.4L1 7.4H4.4L3.8 12.6L9.1 5.3H5.6Z" fill={fillColor} />
    </Svg>
  );
}
