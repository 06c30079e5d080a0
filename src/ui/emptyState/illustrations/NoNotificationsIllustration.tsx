import Svg, { Path } from 'react-native-svg';
import { GREYS, type PictogramProps } from './pictogram';
import { StrikeThrough } from './StrikeThrough';

export function NoNotificationsIllustration(props: PictogramProps) {
  return (
    <Svg viewBox="0 0 360 360" fill="none" {...props}>
      <Path
        d="M180 52a20 20 0 0 1 20 20v5c38 9 64 42 64 85v62l24 28a10 10 0 0 1-8 17H80a10 10 0 0 1-8-17l24-28v-62c0-43 26-76 64-85v-5a20 20 0 0 1 20-20z"
        fill={GREYS.light}
      />
      <Path d="M124 176c0-30 14-52 38-62" stroke="white" strokeWidth={12} strokeLinecap="round" />
      <Path d="M146 282h68a34 34 0 0 1-68 0z" fill={GREYS.middle} />
      <StrikeThrough from={66} to={294} width={15} rim="white" />
    </Svg>
  );
}
