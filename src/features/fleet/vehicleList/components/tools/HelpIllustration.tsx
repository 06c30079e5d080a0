/*
 * Draws a small fixed picture from vector shapes, in its own colours and not the theme's.
 */
import Svg, { Circle, Path } from 'react-native-svg';

const BROWN = '#c66a28';
/**
 * Widths are in viewBox units: 400 units fill 40 points, so a stroke of 20 comes out 2 points
 * wide. A `strokeWidth` written after the spread overrides this one, as the outlined bubble does
 * with 14.
 */
const LINE = { strokeWidth: 20, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** Two speech bubbles: a question and its answer. */
export function HelpIllustration() {
  return (
    <Svg width={40} height={40} viewBox="0 0 400 400" aria-hidden>
      <Path
        d="M210 150h130a45 45 0 0 1 45 45v95a45 45 0 0 1-45 45v50l-60-50h-70a45 45 0 0 1-45-45v-95a45 45 0 0 1 45-45Z"
        fill="white"
        stroke={BROWN}
        {...LINE}
        strokeWidth={14}
      />
      <Path d="M305 195v55" stroke={BROWN} {...LINE} />
      <Circle cx={305} cy={290} r={13} fill={BROWN} />
      <Path
        d="M60 20h145a50 50 0 0 1 50 50v110a50 50 0 0 1-50 50h-80l-65 58v-58a50 50 0 0 1-50-50V70a50 50 0 0 1 50-50Z"
        fill={BROWN}
      />
      <Path d="M98 92a35 35 0 1 1 54 30c-13 9-19 14-19 28" fill="none" stroke="white" {...LINE} />
      <Circle cx={133} cy={188} r={13} fill="white" />
    </Svg>
  );
}
