import Svg, { Circle, Path } from 'react-native-svg';
import { GREYS, type PictogramProps } from './pictogram';

export function NoSearchResultsIllustration(props: PictogramProps) {
  return (
    <Svg viewBox="0 0 360 360" fill="none" {...props}>
      <Path d="M222 222l26 26" stroke={GREYS.middle} strokeWidth={18} />
      <Path d="M252 252l48 48" stroke={GREYS.dark} strokeWidth={38} strokeLinecap="round" />
      <Circle cx={154} cy={154} r={92} fill={GREYS.pale} stroke={GREYS.middle} strokeWidth={20} />
      <Path d="M122 122l64 64M186 122l-64 64" stroke={GREYS.dark} strokeWidth={16} strokeLinecap="round" />
    </Svg>
  );
}
