import {
  DRIVING_MODES,
  type ModeColors,
  type ModeInstance,
  type ModeMarker,
  type PathPoint,
  type Position,
  type TimedPosition,
  whole,
} from '../modeInstances';

const positionOf = ({ lat, lng }: Position): Position => ({ lat, lng });
const labelOf = (mode = '') => DRIVING_MODES[mode]?.label ?? '';

function colorsOf({ to = '' }: ModeInstance): ModeColors {
  const mode = DRIVING_MODES[to];
  return { stroke: mode?.stroke, border: mode?.border };
}

const markerOf = ({ from, to }: ModeInstance, point: Position): ModeMarker => ({
  text: `${labelOf(from)} to ${labelOf(to)}`,
  loc: positionOf(point),
});

type Path<Point> = readonly (Point | readonly Point[])[];

const isSubPath = <Point>(step: Point | readonly Point[]): step is readonly Point[] => Array.isArray(step);
const hasPosition = <Point extends Partial<Position>>(point: Point): point is Point & Position =>
  typeof point.lat === 'number' && point.lng !== null;

/** One list of a path's points and of those of its sub-paths; points without a position drop out. */
export const flattenPath = <Point extends Partial<Position>>(path: Path<Point>) =>
  path.flatMap((step) => (isSubPath(step) ? step : [step]).filter(hasPosition));

type LoosePoint = Partial<Position> & Omit<PathPoint, keyof Position>;
type DetailedPosition = Position & Pick<PathPoint, 'sp' | 'rmc_status'> & { t: number };

export function simplifyPath(path: Path<LoosePoint>, withDetails: true): DetailedPosition[];
export function simplifyPath(path: Path<LoosePoint>, withDetails?: boolean): Position[];
export function simplifyPath(path: Path<LoosePoint>, withDetails = false) {
  return flattenPath(path).map(({ lat, lng, timestamp, sp, rmc_status }) =>
    withDetails ? { lat, lng, t: timestamp, sp, rmc_status } : { lat, lng },
  );
}

/** How many points fall into the light, the heavy and the turbo mode; the bounds of a span don't count. */
export const processMultiModeData = (
  points: readonly Pick<TimedPosition, 't'>[],
  instances: readonly ModeInstance[],
): number[] =>
  Object.keys(DRIVING_MODES).map((mode) =>
    instances
      .filter(({ to }) => to === mode)
      .reduce((count, { start_time, end_time }) => {
        const [start, end] = [whole(start_time), whole(end_time)];
        return count + points.filter(({ t }) => start < whole(t) && whole(t) < end).length;
      }, 0),
  );

/**
 * Cuts a track where the mode changes: a line and its colours for each span, and a marker at each change and at both
 * ends. The spans come sorted by their start.
 */
export function processPolylinePaths(
  points: readonly TimedPosition[],
  instances: readonly ModeInstance[],
): [lines: Position[][], colors: ModeColors[], markers: ModeMarker[]] {
  const [first] = points;
  let [engaged] = instances;
  if (!first || !engaged) return [[], [], []];

  let line = [positionOf(first)];
  const lines = [line];
  const colors = [colorsOf(engaged)];
  const markers = [markerOf(engaged, first)];
  for (const point of points.slice(1)) {
    line.push(positionOf(point));
    const next = instances[lines.length];
    if (!next || whole(point.t) < whole(next.start_time)) continue;
    engaged = next;
    line = [positionOf(point)];
    lines.push(line);
    colors.push(colorsOf(engaged));
    markers.push(markerOf(engaged, point));
  }
  if (lines.length === instances.length) markers.push(markerOf(engaged, points.at(-1) ?? first));
  return [lines, colors, markers];
}
