import { max } from 'd3-array';
import { Fragment } from 'react';
import { Path } from 'react-native-svg';
import type { Scale } from './axis';
import type { PlacedPoint, PlacedSeries } from './series';

/** Keeps lines as thin and dots as round as they are while a zoomed chart stretches. */
export const UNSTRETCHED = 'non-scaling-stroke';
const DOT = 10;
const RING = 3;
const LARGEST_BUBBLE = 40;

interface SeriesShapeProps {
  series: PlacedSeries;
  toX: Scale;
  toY: Scale;
  barWidth: number;
  bottom: number;
}

/** Everything is a stroke: a bar is a thick one, and a dot a short one with round ends. */
export function SeriesShape({ series, toX, toY, barWidth, bottom }: SeriesShapeProps) {
  const { kind, points, color, width = 1.5, dashes, isFilled, hasDots } = series;
  // A thousandth of a pixel shows once it is stretched.
  const round = (value: number) => Math.round(value * 1000) / 1000;
  const place = ({ x, y }: PlacedPoint) => `${round(toX(x))},${round(toY(y))}`;

  if (kind === 'bar') {
    return joinByColor(series, (point) => `M${place(point)}V${round(toY(point.base))}`).map(([own, path]) => (
      <Path key={own} d={path} stroke={own} strokeWidth={barWidth} />
    ));
  }
  if (kind === 'candle') {
    const wicks = new Map(
      joinByColor(
        series,
        ({ x, y, candle }) => `M${toX(x)},${toY(candle?.low ?? y)}V${toY(candle?.high ?? y)}`,
      ),
    );
    return joinByColor(series, (point) => `M${place(point)}V${toY(point.candle?.open ?? point.y)}`).map(
      ([own, bodies]) => (
        <Fragment key={own}>
          <Path d={wicks.get(own)} stroke={own} vectorEffect={UNSTRETCHED} />
          <Path d={bodies} stroke={own} strokeWidth={barWidth} />
        </Fragment>
      ),
    );
  }
  if (kind === 'bubble') {
    const largest = max(points, ({ size }) => size) || 1;
    return points.map((point) => (
      <Path
        key={place(point)}
        d={`M${place(point)}h.001`}
        stroke={point.color ?? color}
        strokeOpacity={0.6}
        strokeWidth={LARGEST_BUBBLE * Math.sqrt((point.size ?? 0) / largest)}
        strokeLinecap="round"
        vectorEffect={UNSTRETCHED}
      />
    ));
  }
  // A line of one point would show nothing.
  const isDotted = kind === 'scatter' || hasDots || points.length === 1;
  const dots = (isDotted ? joinByColor(series, (point) => `M${place(point)}h.001`) : []).map(
    ([own, path]) => (
      <Fragment key={own}>
        <Path
          d={path}
          stroke="white"
          strokeWidth={DOT + RING}
          strokeLinecap="round"
          vectorEffect={UNSTRETCHED}
        />
        <Path d={path} stroke={own} strokeWidth={DOT} strokeLinecap="round" vectorEffect={UNSTRETCHED} />
      </Fragment>
    ),
  );
  const first = points[0];
  if (kind === 'scatter' || !first) return dots;
  const line = `M${points.map(place).join('L')}`;
  return (
    <>
      {isFilled && (
        <Path d={`${line}V${Math.min(toY(0), bottom)}H${toX(first.x)}Z`} fill={color} fillOpacity={0.25} />
      )}
      <Path
        d={line}
        fill="none"
        stroke={color}
        strokeWidth={width}
        strokeDasharray={dashes}
        strokeLinejoin="round"
        vectorEffect={UNSTRETCHED}
      />
      {dots}
    </>
  );
}

/** One path for all points of a colour: it is drawn faster than an element for each. */
function joinByColor({ points, color }: PlacedSeries, draw: (point: PlacedPoint) => string) {
  const paths = new Map<string, string>();
  for (const point of points) {
    const own = point.color ?? color;
    paths.set(own, (paths.get(own) ?? '') + draw(point));
  }
  return [...paths];
}
