import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { GREYS, type PictogramProps } from './pictogram';
import { StrikeThrough } from './StrikeThrough';

export function NoAlertsIllustration(props: PictogramProps) {
  return (
    <Svg viewBox="0 0 360 360" fill="none" {...props}>
      <Rect x={40} y={40} width={280} height={280} rx={36} fill={GREYS.pale} />
      <Path
        d="M144 92h72a12 12 0 0 1 8.5 3.5l40 40a12 12 0 0 1 3.5 8.5v72a12 12 0 0 1-3.5 8.5l-40 40a12 12 0 0 1-8.5 3.5h-72a12 12 0 0 1-8.5-3.5l-40-40a12 12 0 0 1-3.5-8.5v-72a12 12 0 0 1 3.5-8.5l40-40a12 12 0 0 1 8.5-3.5z"
        fill={GREYS.middle}
      />
      <Rect x={169} y={126} width={22} height={68} rx={11} fill="white" />
      <Circle cx={180} cy={222} r={13} fill="white" />
      <StrikeThrough from={78} to={282} width={14} rim={GREYS.pale} />
    </Svg>
  );
}
