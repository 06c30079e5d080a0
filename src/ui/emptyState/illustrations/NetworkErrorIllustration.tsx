import Svg, { Circle, Path } from 'react-native-svg';
import { GREYS, type PictogramProps } from './pictogram';

export function NetworkErrorIllustration(props: PictogramProps) {
  return (
    <Svg viewBox="0 0 360 360" fill="none" {...props}>
      <Path d="M104 262a62 62 0 0 1-8-123.5a92 92 0 0 1 176-6a66 66 0 0 1-4 129.5z" fill={GREYS.light} />
      <Path d="M120 158a66 66 0 0 1 42-46" stroke="white" strokeWidth={12} strokeLinecap="round" />
      <Circle cx={262} cy={250} r={58} fill="white" />
      <Circle cx={262} cy={250} r={46} fill={GREYS.dark} />
      <Path d="M245 233l34 34M279 233l-34 34" stroke="white" strokeWidth={11} strokeLinecap="round" />
    </Svg>
  );
}
