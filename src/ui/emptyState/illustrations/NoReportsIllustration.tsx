import Svg, { Path, Rect } from 'react-native-svg';
import { GREYS, type PictogramProps } from './pictogram';
import { StrikeThrough } from './StrikeThrough';

export function NoReportsIllustration(props: PictogramProps) {
  return (
    <Svg viewBox="0 0 360 360" fill="none" {...props}>
      <Path
        d="M100 44h112l64 64v192a16 16 0 0 1-16 16H100a16 16 0 0 1-16-16V60a16 16 0 0 1 16-16z"
        fill={GREYS.light}
      />
      <Path d="M212 44l64 64h-52a12 12 0 0 1-12-12z" fill={GREYS.middle} />
      <Rect x={122} y={206} width={28} height={66} rx={5} fill="white" />
      <Rect x={166} y={150} width={28} height={122} rx={5} fill="white" />
      <Rect x={210} y={180} width={28} height={92} rx={5} fill="white" />
      <StrikeThrough from={62} to={298} width={15} rim="white" />
    </Svg>
  );
}
