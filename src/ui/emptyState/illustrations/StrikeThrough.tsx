import { Line } from 'react-native-svg';
import { GREYS } from './pictogram';

interface StrikeThroughProps {
  /** Both ends lie on the diagonal of the view box. */
  from: number;
  to: number;
  width: number;
  /** What lies behind the picture shows as a rim, so that the bar stands off. */
  rim: string;
}

/** The diagonal bar that says "none of these". */
export function StrikeThrough({ from, to, width, rim }: StrikeThroughProps) {
  const ends = { x1: from, y1: from, x2: to, y2: to, strokeLinecap: 'round' as const };
  return (
    <>
      <Line {...ends} stroke={rim} strokeWidth={width * 2} />
      <Line {...ends} stroke={GREYS.dark} strokeWidth={width} />
    </>
  );
}
