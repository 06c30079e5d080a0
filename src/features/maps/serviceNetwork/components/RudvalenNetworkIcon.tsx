import Svg, { Path } from 'react-native-svg';

/** Three posts of one network, leaning towards their middle. */
const SHAPES = [
  'M114 4 160 84 114 110 68 84Z',
  'M6 196 54 112 100 138V192L52 219Z',
  'M222 196 174 112 128 138V192L176 219Z',
];

export const RudvalenNetworkIcon = () => (
  <Svg width={25} height={25} viewBox="0 0 228.53 223.14">
    {SHAPES.map((shape) => (
      <Path key={shape} d={shape} fill="#58595b" />
    ))}
  </Svg>
);
