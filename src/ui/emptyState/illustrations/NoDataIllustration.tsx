import Svg, { Circle, G, Path } from 'react-native-svg';
import { GREYS, type PictogramProps } from './pictogram';

export function NoDataIllustration(props: PictogramProps) {
  return (
    <Svg viewBox="0 0 128 128" fill="none" {...props}>
      <G stroke={GREYS.dark} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
        <Path d="M36 82V22a4 4 0 0 1 4-4h32l16 16v48l-8.7-6l-8.7 6l-8.7-6l-8.7 6l-8.7-6z" fill={GREYS.pale} />
        <Path d="M72 18v12a4 4 0 0 0 4 4h12" fill="white" />
        <Path d="M36 92l8.7-6l8.7 6l8.7-6l8.7 6l8.7-6l8.5 6v16H36z" fill={GREYS.pale} />
        <Path d="M53 64q9-9 18 0" />
        <Path d="M52 47v3M72 47v3" strokeWidth={3.5} />
        <Circle cx={101} cy={74} r={9} fill="white" />
        <Path d="M107.5 80.5l8 8" strokeWidth={3.5} />
        <Path d="M18 46l7 7M25 46l-7 7" />
        <Path d="M104 22v8M100 26h8M22 76v6M19 79h6M112 46l3-3" />
        <Path d="M10 108h14M30 108h64M100 108h10M116 108h3" />
      </G>
    </Svg>
  );
}
