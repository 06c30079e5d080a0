import { cumsum } from 'd3-array';
import Svg, { Circle } from 'react-native-svg';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export interface RingSlice {
  value: number;
  color: string;
}

interface DonutRingProps {
  /** Each with a value above zero. */
  slices: readonly RingSlice[];
  /** The side of the square in which the other lengths are measured. */
  size: number;
  /** The ring's; it fills the square unless given. */
  radius?: number;
  /** How much of the radius the hole takes. */
  hole?: number;
  /** Between two slices. */
  gap?: number;
  /** The slice that stands out. */
  raised?: RingSlice;
}

/** How far a raised slice stands out. */
export const SHIFT = 5;

/** Clockwise from the top, each slice a dash on a thick circle. It takes no touch, and scales to its container. */
export function DonutRing({ slices, size, radius: given, hole = 0.4, gap = 2, raised }: DonutRingProps) {
  const { colors } = useAppTheme();
  const radius = given ?? size / 2;
  const ends = cumsum(slices, ({ value }) => value);
  const total = ends.at(-1) ?? 1;

  const ring = (outer: number) =>
    ({
      cx: size / 2,
      cy: size / 2,
      r: (outer + hole * radius) / 2,
      strokeWidth: outer - hole * radius,
      fill: 'none',
    }) as const;

  return (
    <Svg width="100%" height="100%" viewBox={`0 0 ${size} ${size}`}>
      {slices.length === 0 && <Circle {...ring(radius)} stroke={colors.border_color} />}
      {slices.map((slice, index) => {
        const circle = ring(slice === raised ? radius + SHIFT : radius);
        const length = 2 * Math.PI * circle.r;
        const start = ((ends[index] ?? 0) - slice.value) / total;
        const dash = Math.max(0.5, (slice.value / total) * length - (slices.length > 1 ? gap : 0));
        return (
          <Circle
            key={start}
            {...circle}
            stroke={slice.color}
            strokeDasharray={[dash, length - dash]}
            // A circle begins at three o'clock.
            strokeDashoffset={(1.25 - start) * length}
          />
        );
      })}
    </Svg>
  );
}
