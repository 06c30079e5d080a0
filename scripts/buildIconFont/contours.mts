import type { SkPath } from 'pathkit-wasm';
import { PathKit } from './pathKit.mts';

type Point = [x: number, y: number];
/** From its first point to its last; the points between them pull at the curve. */
type Segment = Point[];

/** Fonts fill by winding: holes must run against the contour around them. */
export function toPathText(path: SkPath): string {
  const contours = readContours(path);
  return contours
    .map((contour) => {
      const depth = contours.filter((other) => other !== contour && isInside(contour, other)).length;
      const isClockwise = signedArea(contour) > 0;
      return contourText(isClockwise === (depth % 2 === 0) ? contour : reversed(contour));
    })
    .join('');
}

function readContours(path: SkPath): Segment[][] {
  const contours: Segment[][] = [];
  let at: Point = [0, 0];
  for (const [verb, ...numbers] of path.toCmds()) {
    const points: Point[] = [];
    for (let i = 0; i + 1 < numbers.length; i += 2) points.push([numbers[i] ?? 0, numbers[i + 1] ?? 0]);
    const end = points.at(-1);
    if (!end) continue;
    if (verb === PathKit.MOVE_VERB) contours.push([]);
    else if (verb === PathKit.CONIC_VERB)
      contours.at(-1)?.push(conicToCubic(at, points, numbers.at(-1) ?? 1));
    else contours.at(-1)?.push([at, ...points]);
    at = end;
  }
  return contours.filter((contour) => Math.abs(signedArea(contour)) > 0.001);
}

function conicToCubic(start: Point, [pull = start, end = start]: Point[], weight: number): Segment {
  const reach = (4 * weight) / (3 * (1 + weight));
  const towardsPull = ([x, y]: Point): Point => [x + reach * (pull[0] - x), y + reach * (pull[1] - y)];
  return [start, towardsPull(start), towardsPull(end), end];
}

const reversed = (contour: Segment[]) => contour.map((segment) => segment.toReversed()).toReversed();

const corners = (contour: Segment[]) => contour.flatMap((segment) => segment.slice(1));

function signedArea(contour: Segment[]): number {
  const points = corners(contour);
  return points.reduce((area, [x, y], i) => {
    const [nextX, nextY] = points[(i + 1) % points.length] ?? [x, y];
    return area + (x * nextY - nextX * y) / 2;
  }, 0);
}

/** Contours never cross but may touch, so most of the points decide. */
function isInside(contour: Segment[], other: Segment[]): boolean {
  const points = corners(contour);
  return points.filter((point) => encloses(corners(other), point)).length > points.length / 2;
}

function encloses(polygon: Point[], [x, y]: Point): boolean {
  return polygon.reduce((inside, [x1, y1], i) => {
    const [x2, y2] = polygon[(i + 1) % polygon.length] ?? [x1, y1];
    const isCrossed = y1 > y !== y2 > y && x < x1 + ((y - y1) / (y2 - y1)) * (x2 - x1);
    return isCrossed ? !inside : inside;
  }, false);
}

function contourText(contour: Segment[]): string {
  const letters = ['', '', 'L', 'Q', 'C'];
  const start = contour[0]?.[0] ?? [0, 0];
  return `M${start}${contour.map((segment) => `${letters[segment.length]}${segment.slice(1).join(' ')}`).join('')}Z`;
}
