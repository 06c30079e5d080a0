import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { GREYS, type PictogramProps } from './pictogram';
import { StrikeThrough } from './StrikeThrough';

export function NoVehiclesIllustration(props: PictogramProps) {
  return (
    <Svg viewBox="0 0 256 256" fill="none" {...props}>
      <Rect x={24} y={24} width={208} height={208} rx={28} fill={GREYS.pale} />
      <Rect x={46} y={82} width={96} height={80} rx={8} fill={GREYS.middle} />
      <Path d="M148 104h28a10 10 0 0 1 8 4l22 28a10 10 0 0 1 2 6v20h-60z" fill={GREYS.middle} />
      <Path d="M160 114h14l17 22h-31z" fill="white" />
      <Rect x={46} y={156} width={164} height={12} rx={4} fill={GREYS.dark} />
      {[84, 174].map((x) => (
        <Circle key={x} cx={x} cy={170} r={14} fill="white" stroke={GREYS.dark} strokeWidth={9} />
      ))}
      <StrikeThrough from={56} to={200} width={10} rim={GREYS.pale} />
    </Svg>
  );
}
